/*
 * Binds the shared ride model to the back system, which `commonInit` hands to the base class; the
 * rest is inherited.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { RideCommonModel } from "../ride/RideCommonModel";
import { type AppearanceSystem, systems } from "../ride/systems";

/** What the player wears on his back. */
export class BackModel extends RideCommonModel {
  static get instance(): BackModel {
    return ModulesUtil.getInstance(BackModel);
  }

  protected commonInit(): AppearanceSystem {
    return systems.back;
  }
}
