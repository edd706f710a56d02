/*
 * Ties the shared ride controller to the outfit system, passed to the parent's constructor, and to
 * the outfit model; one instance is shared through `instance`.
 */
import { BaseCtrl } from "../common/BaseCtrl";
import { RideCommonCtrl } from "../ride/RideCommonCtrl";
import { systems } from "../ride/systems";
import { OutfitModel } from "./OutfitModel";

export class OutfitCtrl extends RideCommonCtrl {
  static get instance(): OutfitCtrl {
    return BaseCtrl.single(OutfitCtrl);
  }

  constructor() {
    super(systems.outfit);
  }

  get model(): OutfitModel {
    return OutfitModel.instance;
  }
}
