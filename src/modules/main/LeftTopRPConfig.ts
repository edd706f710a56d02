import type { RedPoint } from "../../base/GameEvents";
import { BottomTabConfig } from "../bottomTab/BottomTabConfig";
import { ActionOpenCfg, MAIN_OF_TEMPLATES } from "../config/ActionOpenCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { entryRule } from "./entryRules";

/** The red points behind the entries of the upper left corner: those of a function, and of all tabs that it leads to. */
export class LeftTopRPConfig {
  /** An activity made of templates has those of its templates. */
  static getRps(funcId: number): readonly RedPoint[] {
    const cfg = ActionOpenCfg.instance;
    const row = cfg.getCfgById(funcId);
    if (row?.clientType !== MAIN_OF_TEMPLATES) {
      const tabs = BottomTabConfig.instance.getTabInfoByEnterId(funcId)?.[2].flat(2) ?? [];
      const own = RedPointCtrl.instance.getPropertysByFuncID(funcId);
      return entryRule(funcId).redPoints ?? [...new Set([...own, ...tabs])];
    }
    return row.group.slice(1).flatMap((id) => cfg.templateOf(id)?.rp || []);
  }
}
