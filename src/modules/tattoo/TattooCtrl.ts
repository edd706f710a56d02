/*
 * Binds the shared ride controller to the tattoo system; the subclass supplies only the system's
 * description and the matching model.
 */
import { BaseCtrl } from "../common/BaseCtrl";
import { RideCommonCtrl } from "../ride/RideCommonCtrl";
import { systems } from "../ride/systems";
import { TattooModel } from "./TattooModel";

export class TattooCtrl extends RideCommonCtrl {
  static get instance(): TattooCtrl {
    return BaseCtrl.single(TattooCtrl);
  }

  constructor() {
    super(systems.tattoo);
  }

  get model(): TattooModel {
    return TattooModel.instance;
  }
}
