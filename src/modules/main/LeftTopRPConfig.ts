import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { entryRule } from "./entryRules";

const MAIN_OF_TEMPLATES = 1;

/** The red points behind the entries of the upper left corner. */
export class LeftTopRPConfig {
  /** An activity made of templates has those of its templates. */
  static getRps(funcId: number): readonly string[] {
    const cfg = ActionOpenCfg.instance;
    const row = cfg.getCfgById(funcId);
    if (row?.clientType !== MAIN_OF_TEMPLATES) {
      return entryRule(funcId).redPoints ?? RedPointCtrl.instance.getPropertysByFuncID(funcId);
    }
    return row.group.slice(1).flatMap((id) => {
      const template = cfg.getCfgById(id)?.templateId ?? 0;
      return (template > 0 && DataCfg.getCfgById("activity_common_base", template)?.rp) || [];
    });
  }
}
