/*
 * Binds the shared growth-line controller to the fashion model; all other behaviour is inherited
 * from LineCtrl.
 */
import { BaseCtrl } from "../common/BaseCtrl";
import { LineCtrl } from "../growthLine/LineCtrl";
import { FashionModel } from "./FashionModel";

export class FashionCtrl extends LineCtrl {
  static get instance(): FashionCtrl {
    return BaseCtrl.single(FashionCtrl);
  }

  get model(): FashionModel {
    return FashionModel.instance;
  }
}
