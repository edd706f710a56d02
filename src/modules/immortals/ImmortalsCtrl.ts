/*
 * Gives the shared line controller its immortals model; the panels of this line reach their data
 * through this single instance.
 */
import { BaseCtrl } from "../common/BaseCtrl";
import { LineCtrl } from "../growthLine/LineCtrl";
import { ImmortalsModel } from "./ImmortalsModel";

export class ImmortalsCtrl extends LineCtrl {
  static get instance(): ImmortalsCtrl {
    return BaseCtrl.single(ImmortalsCtrl);
  }

  get model(): ImmortalsModel {
    return ImmortalsModel.instance;
  }
}
