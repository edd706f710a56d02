/*
 * Gives the shared ride model the outfit system through `commonInit`, so what it does beyond that
 * is inherited; one instance serves all callers.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { RideCommonModel } from "../ride/RideCommonModel";
import { type AppearanceSystem, systems } from "../ride/systems";

/** The player's clothes. */
export class OutfitModel extends RideCommonModel {
  static get instance(): OutfitModel {
    return ModulesUtil.getInstance(OutfitModel);
  }

  protected commonInit(): AppearanceSystem {
    return systems.outfit;
  }
}
