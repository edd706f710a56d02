/*
 * Fills the cell laid out in GainItemUI from one item record: frame and name colour by quality,
 * then icon, count and name. Cells can be reused, so every part is written on each call, for null
 * too.
 */
import { getColorByQuality } from "../common/colours";
import { getIconById, getItemQualityById, getNameById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { getIconQualityBG } from "../common/qualityPictures";
import type { ItemRecord } from "../player/messages";
import { GainItemUI } from "./ui/GainItemUI";

/** A gained item with its name. */
export class GainItem extends GainItemUI {
  override setData(item: ItemRecord | null): void {
    super.setData(item);
    const [id, count] = item ?? [0, 0];
    const quality = item ? getItemQualityById(id) : 0;
    this.frameImg.skin = item ? getIconQualityBG(quality) : "";
    this.iconImg.skin = item ? getIconById(id) : "";
    // A single item shows no number; only counts from 2 up are written.
    this.countTxt.text = count > 1 ? bigNumToString(count) : "";
    this.nameTxt.text = item ? getNameById(id) : "";
    this.nameTxt.color = getColorByQuality(quality);
  }
}
