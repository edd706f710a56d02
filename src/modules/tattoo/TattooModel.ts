/*
 * Binds the shared ride model to the tattoo system, which the base class learns through
 * commonInit.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { RideCommonModel } from "../ride/RideCommonModel";
import { type AppearanceSystem, systems } from "../ride/systems";

/** The tattoo that shines behind the player. */
export class TattooModel extends RideCommonModel {
  static get instance(): TattooModel {
    return ModulesUtil.getInstance(TattooModel);
  }

  protected commonInit(): AppearanceSystem {
    return systems.tattoo;
  }
}
