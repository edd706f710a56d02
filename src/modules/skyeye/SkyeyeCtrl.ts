/*
 * Ties the shared controller for rides to the sky eye: the constructor passes its system, the
 * getter its model.
 */
import { BaseCtrl } from "../common/BaseCtrl";
import { RideCommonCtrl } from "../ride/RideCommonCtrl";
import { systems } from "../ride/systems";
import { SkyeyeModel } from "./SkyeyeModel";

export class SkyeyeCtrl extends RideCommonCtrl {
  static get instance(): SkyeyeCtrl {
    return BaseCtrl.single(SkyeyeCtrl);
  }

  constructor() {
    super(systems.skyeye);
  }

  get model(): SkyeyeModel {
    return SkyeyeModel.instance;
  }
}
