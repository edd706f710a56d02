import { selectTarget } from "../bossDungeon/selectTarget";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";

const FEW_CELLS = 901202;

/** The holy domain. */
export class ShengYuBossModel {
  static get instance(): ShengYuBossModel {
    return ModulesUtil.getInstance(ShengYuBossModel);
  }

  /** With so few cells left for spoils, or fewer, the player is warned. */
  get tipsNum(): number {
    return BlendCfg.instance.getIntParam(FEW_CELLS)?.[0] ?? 0;
  }

  setSelectTarget(id: number, isBoss: boolean): void {
    selectTarget(id, isBoss);
  }
}
