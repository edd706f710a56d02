/*
 * Gives the tianZhu growth line its controller: LineCtrl brings the behaviour, TianZhuModel the
 * data.
 */
import { BaseCtrl } from "../common/BaseCtrl";
import { LineCtrl } from "../growthLine/LineCtrl";
import { TianZhuModel } from "./TianZhuModel";

export class TianZhuCtrl extends LineCtrl {
  static get instance(): TianZhuCtrl {
    return BaseCtrl.single(TianZhuCtrl);
  }

  get model(): TianZhuModel {
    return TianZhuModel.instance;
  }
}
