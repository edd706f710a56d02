/*
 * Chooses, from the window's open parameter, which growth model buys the missing material, then
 * passes the four item fields on to the inherited display. A skinFuncId without a growth entry
 * falls back to RideModel, and a null parameter leaves buyer unchanged.
 */
import type { ItemRecord } from "../player/messages";
import type { GrowthModel } from "../ride/GrowthModel";
import { growthOf } from "../ride/growth";
import { RideModel } from "../ride/RideModel";
import { AutomaticPayAlert } from "./AutomaticPayAlert";

/** The material, and the system that eats it; without one it is the mount. */
type AutomaticPayParam = readonly [...ItemRecord, skinFuncId?: number];

export class MagicWeaponAutomaticPayAlert extends AutomaticPayAlert {
  protected buyer: GrowthModel = RideModel.instance;
  protected readonly decided = "MAGIC_WEAPON_ZIDONG";

  protected override setOpenParam(param: AutomaticPayParam | null): void {
    if (!param) return;
    const [itemId, count, uid, detail, skinFuncId = 0] = param;
    this.buyer = growthOf(skinFuncId)?.model ?? RideModel.instance;
    this.showMaterial([itemId, count, uid, detail]);
  }
}
