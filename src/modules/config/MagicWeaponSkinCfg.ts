/*
 * Finds a "weapon_skin" row by id and level together, in that key order, and answers null when
 * told so.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** Weapons that can be raised by stars. */
export class MagicWeaponSkinCfg {
  static get instance(): MagicWeaponSkinCfg {
    return accessor(MagicWeaponSkinCfg);
  }

  getHuanhuaCfgByIdAndLev(id: number, level: number): RowOf<"weapon_skin"> | null {
    return DataCfg.getCfgByKeys("weapon_skin", id, level);
  }
}
