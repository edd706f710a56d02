/*
 * Draws one piece of equipment with its frame, icon, name, stars and news dot.
 */
import { getIconById, getItemQualityById } from "../common/items";
import { getIconQualityBG } from "../common/qualityPictures";
import type { DivineEquip } from "../config/CompanionCfg";
import { EquipSlotUI } from "./ui/EquipSlotUI";

/** A piece of divine equipment on its owner. */
export class EquipSlot extends EquipSlotUI {
  show({ costItemId, equipName, star: top }: DivineEquip, star: number, hasNews: boolean): void {
    this.frameImg.skin = getIconQualityBG(getItemQualityById(costItemId));
    this.iconImg.skin = getIconById(costItemId);
    this.frameImg.gray = this.iconImg.gray = star === 0;
    // The row's own star serves as the top. With a top of 5, star 0 shows no text, 3 shows "3星"
    // and 5 shows "满星".
    this.starTxt.text = star === 0 ? "" : star < top ? `${star}星` : "满星";
    this.nameTxt.text = equipName;
    this.dotImg.visible = hasNews;
  }
}
