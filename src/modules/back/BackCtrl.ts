/*
 * Binds the shared ride controller to `systems.back` and to `BackModel`; its behaviour is
 * otherwise inherited from `RideCommonCtrl`.
 */
import { BaseCtrl } from "../common/BaseCtrl";
import { RideCommonCtrl } from "../ride/RideCommonCtrl";
import { systems } from "../ride/systems";
import { BackModel } from "./BackModel";

export class BackCtrl extends RideCommonCtrl {
  static get instance(): BackCtrl {
    return BaseCtrl.single(BackCtrl);
  }

  constructor() {
    super(systems.back);
  }

  get model(): BackModel {
    return BackModel.instance;
  }
}
