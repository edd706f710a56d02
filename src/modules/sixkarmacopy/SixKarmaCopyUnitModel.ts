import type { UnitStatus } from "../bossMaps/unitTypes";
import { ModulesUtil } from "../common/ModulesUtil";
import type { Unit } from "../config/SceneCopySixKarmaCfg";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";

/** Who of the six paths lives, and when the others come back. */
export class SixKarmaCopyUnitModel {
  static get instance(): SixKarmaCopyUnitModel {
    return ModulesUtil.getInstance(SixKarmaCopyUnitModel);
  }

  getBossStatus(mapId: number, unit: Unit): UnitStatus {
    return SixKarmaCopyModel.instance.getBossStatus(mapId, unit);
  }
}
