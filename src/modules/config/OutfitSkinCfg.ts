/*
 * Finds an "outfit_skin" row by id and level together, in that key order; the answer can be null.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** Clothes that can be raised by stars. */
export class OutfitSkinCfg {
  static get instance(): OutfitSkinCfg {
    return accessor(OutfitSkinCfg);
  }

  getHuanhuaCfgByIdAndLev(id: number, level: number): RowOf<"outfit_skin"> | null {
    return DataCfg.getCfgByKeys("outfit_skin", id, level);
  }
}
