import { selectTarget } from "../bossDungeon/selectTarget";
import { ModulesUtil } from "../common/ModulesUtil";
import { RideCommonModel } from "../ride/RideCommonModel";
import { type AppearanceSystem, systems } from "../ride/systems";

/** The sky eye that floats beside the player. */
export class SkyeyeModel extends RideCommonModel {
  static get instance(): SkyeyeModel {
    return ModulesUtil.getInstance(SkyeyeModel);
  }

  /** What the last of its dungeons has brought, as the server told it. */
  TianyanDungeonAward: unknown = null;

  protected commonInit(): AppearanceSystem {
    return systems.skyeye;
  }

  /** Chooses whom the role attacks in the sky eye's scene; -1 for nobody. */
  setSelectTarget(id: number, isBoss: boolean): void {
    selectTarget(id, isBoss);
  }
}
