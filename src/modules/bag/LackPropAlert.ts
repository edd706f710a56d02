import { GlobalData } from "../../base/GlobalData";
import { getItemTypeById } from "../common/itemIds";
import { getItemCfgById } from "../common/items";
import { StoreCfg } from "../config/StoreCfg";
import type { Ware } from "../store/wares";
import { BuyAlert } from "./BuyAlert";

type LackPropParam = readonly [itemId: number, count?: number, unused?: boolean, remindId?: number];

const MATERIAL = 1;
const GEM = 4;

/** Sells what the player lacks, if a shop has it, and shows where to get it. */
export class LackPropAlert extends BuyAlert {
  /** By remind id, whether the player wants to pay for what is missing without being asked. */
  private static readonly _remindData = new Map<number, boolean>();

  static remindChecked(remindId: number): boolean {
    return LackPropAlert._remindData.get(remindId) ?? false;
  }

  private remindId = 0;

  protected override setOpenParam(param: LackPropParam | null): void {
    if (!param) return;
    const [itemId, count = 1, , remindId = 0] = param;
    this.offer(itemId, count, this.shortBuy(itemId), remindId > 0);
    this.remindId = remindId;
  }

  /** The player doesn't want to be asked again, or does. */
  protected override remind(isTicked: boolean): void {
    LackPropAlert._remindData.set(this.remindId, isTicked);
    GlobalData.dispatcher.event("LACK_PROP_REMIND_CHANGE");
  }

  /** The ware that sells the item, for the kinds that can be bought on the spot. */
  private shortBuy(itemId: number): Ware | null {
    const row = getItemCfgById(itemId);
    const isSold = [MATERIAL, GEM].includes(getItemTypeById(itemId));
    const mallId = isSold && row && "mallId" in row ? row.mallId : 0;
    if (!mallId) return null;
    const ware = StoreCfg.instance.getCfgByitemId(mallId);
    if (!ware?.price[1]) {
      console.error(
        "itemmaterial表配置了一个mall表不存在的ID。检查道具",
        itemId,
        "shortcutBuy或者shortcutUse配置是否正确",
      );
      return null;
    }
    return ware;
  }
}
