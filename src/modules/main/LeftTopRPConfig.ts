import type { RedPoint } from "../../base/GameEvents";
import { ActionOpenCfg, MAIN_OF_TEMPLATES } from "../config/ActionOpenCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { entryRule } from "./entryRules";

/** The red points behind the entries of the upper left corner. */
export class LeftTopRPConfig {
  /** An activity made of templates has those of its templates. */
  static getRps(funcId: number): readonly RedPoint[] {
    const cfg = ActionOpenCfg.instance;
    const row = cfg.getCfgById(funcId);
    if (row?.clientType !== MAIN_OF_TEMPLATES) {
      return entryRule(funcId).redPoints ?? RedPointCtrl.instance.getPropertysByFuncID(funcId);
    }
    return row.group.slice(1).flatMap((id) => cfg.templateOf(id)?.rp || []);
  }
}
