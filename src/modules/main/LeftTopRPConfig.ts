import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";

const MAIN_OF_TEMPLATES = 1;

/** Functions whose entries don't light for all that is tied to them. */
const own: ReadonlyMap<number, readonly string[]> = new Map([
  [390, ["entry390RP"]],
  [81000, ["entry81000RP"]],
]);

/** The red points behind the entries of the upper left corner. */
export class LeftTopRPConfig {
  /** An activity made of templates has those of its templates. */
  static getRps(funcId: number): readonly string[] {
    const cfg = ActionOpenCfg.instance;
    const row = cfg.getCfgById(funcId);
    if (row?.clientType !== MAIN_OF_TEMPLATES) {
      return own.get(funcId) ?? RedPointCtrl.instance.getPropertysByFuncID(funcId);
    }
    return row.group.slice(1).flatMap((id) => {
      const template = cfg.getCfgById(id)?.templateId ?? 0;
      return (template > 0 && DataCfg.getCfgById("activity_common_base", template)?.rp) || [];
    });
  }
}
