/*
 * Ties the shared appearance controller to the ride system and its single model, and also passes
 * the worn mount on to the illusion model.
 */
import { BaseCtrl } from "../common/BaseCtrl";
import { IllusionModel } from "../illusion/IllusionModel";
import type { AppearanceRecord } from "./messages";
import { RideCommonCtrl } from "./RideCommonCtrl";
import { RideModel } from "./RideModel";
import { systems } from "./systems";

const MOUNTS = 12;

export class RideCtrl extends RideCommonCtrl {
  static get instance(): RideCtrl {
    return BaseCtrl.single(RideCtrl);
  }

  constructor() {
    // The data is asked for again when function 12 opens, instead of the rank function used by
    // default.
    super(systems.ride, MOUNTS);
  }

  get model(): RideModel {
    return RideModel.instance;
  }

  protected override keep(record: AppearanceRecord): void {
    const [, , worn] = record;
    // Set before super.keep, which sends the update event, so that listeners already find the new
    // id.
    IllusionModel.instance.rideMagicShowId = worn;
    super.keep(record);
  }
}
