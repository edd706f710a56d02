/*
 * Hands the magicweapon system record to the shared ride model through commonInit; apart from the
 * instance getter, all behaviour is inherited.
 */
import { ModulesUtil } from "../common/ModulesUtil";
import { RideCommonModel } from "../ride/RideCommonModel";
import { type AppearanceSystem, systems } from "../ride/systems";

/** The magic weapon in the player's hand. */
export class MagicWeaponModel extends RideCommonModel {
  static get instance(): MagicWeaponModel {
    return ModulesUtil.getInstance(MagicWeaponModel);
  }

  protected commonInit(): AppearanceSystem {
    return systems.magicweapon;
  }
}
