/*
 * Ties the shared ride controller to the magicweapon system and its model; callers get the shared
 * controller through instance, which goes through BaseCtrl.single.
 */
import { BaseCtrl } from "../common/BaseCtrl";
import { RideCommonCtrl } from "../ride/RideCommonCtrl";
import { systems } from "../ride/systems";
import { MagicWeaponModel } from "./MagicWeaponModel";

export class MagicWeaponCtrl extends RideCommonCtrl {
  static get instance(): MagicWeaponCtrl {
    return BaseCtrl.single(MagicWeaponCtrl);
  }

  constructor() {
    super(systems.magicweapon);
  }

  get model(): MagicWeaponModel {
    return MagicWeaponModel.instance;
  }
}
