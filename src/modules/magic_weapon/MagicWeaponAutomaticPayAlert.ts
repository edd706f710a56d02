import type { ItemRecord } from "../player/messages";
import { memberOf } from "../ride/members";
import type { RideCommonModel } from "../ride/RideCommonModel";
import { RideModel } from "../ride/RideModel";
import { AutomaticPayAlert } from "./AutomaticPayAlert";

/** The material, and the system that eats it; without one it is the mount. */
type AutomaticPayParam = readonly [...ItemRecord, skinFuncId?: number];

export class MagicWeaponAutomaticPayAlert extends AutomaticPayAlert {
  protected buyer: RideCommonModel = RideModel.instance;
  protected readonly decided = "MAGIC_WEAPON_ZIDONG";

  protected override setOpenParam(param: AutomaticPayParam | null): void {
    if (!param) return;
    const [itemId, count, uid, detail, skinFuncId = 0] = param;
    this.buyer = memberOf(skinFuncId)?.model ?? RideModel.instance;
    this.showMaterial([itemId, count, uid, detail]);
  }
}
