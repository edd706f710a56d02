/*
 * Ties the shared growth line controller to the wing, through one controller and one WingModel.
 */
import { BaseCtrl } from "../common/BaseCtrl";
import { LineCtrl } from "../growthLine/LineCtrl";
import { WingModel } from "./WingModel";

export class WingCtrl extends LineCtrl {
  static get instance(): WingCtrl {
    return BaseCtrl.single(WingCtrl);
  }

  get model(): WingModel {
    return WingModel.instance;
  }
}
