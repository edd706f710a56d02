/*
 * Gives the shared appearance model the settings of the ride system; callers share the one
 * instance from ModulesUtil.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { RideCommonModel } from "./RideCommonModel";
import { type AppearanceSystem, systems } from "./systems";

/** What the player rides. */
export class RideModel extends RideCommonModel {
  static get instance(): RideModel {
    return ModulesUtil.getInstance(RideModel);
  }

  protected commonInit(): AppearanceSystem {
    return systems.ride;
  }
}
