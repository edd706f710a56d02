/*
 * Fills the head of a beast gear tip with name, quality, picture and power. The slot id decides
 * the lower row: above 0 it shows a total power that includes the slot's strengthening, at 0 it
 * can show how many the player owns. Both kinds of row are placed below the base power, or in its
 * stead when the item has no attributes.
 */
import { Attr } from "../../../utils/attr/Attr";
import { BagModel } from "../../bag/BagModel";
import { fitLine } from "../../common/fitLine";
import { getColorById } from "../../common/items";
import { pownerNumToString } from "../../common/numbers";
import { getBgImgById } from "../../common/qualityPictures";
import { ItemBeastCfg } from "../../config/itemTables";
import { getBaseAtt, getItemPower } from "../../item/ItemUtil";
import type { ItemRecord } from "../../player/messages";
import { beastSlots } from "../beastSlots";
import { TipCompItemTopBeastUI } from "../ui/TipCompItemTopBeastUI";
import { NAME_ROOM, NAME_SIZE } from "../ui/tipNodes";

const STRENGTHENED = 5;
const FIRST_ROW = 78;
const ROW = 45;

/** The head of the tip of beast gear; in a beast's slot it counts with the slot's strengthening. */
export class TipCompItemTopBeast extends TipCompItemTopBeastUI {
  isOtherPlayer = false;

  /**
   * Pass slotId 0 for an item that is in no slot. An item without a row leaves the earlier content
   * in place.
   */
  setBeastData(record: ItemRecord, slotId: number): void {
    super.setData(record);
    const [id, , uid, detail] = record;
    const row = ItemBeastCfg.instance.getItemCfgById(id);
    if (!row) return;
    this.item.dataSource = [id, 0, uid, detail];
    const strengthened = detail?.[STRENGTHENED] ?? 0;
    fitLine(this.nameTxt, row.name + (strengthened > 0 ? ` +${strengthened}` : ""), NAME_ROOM, NAME_SIZE);
    this.nameTxt.color = getColorById(id);
    this.qualityBG.skin = getBgImgById(id);
    // An inlayNumber above 0 marks gear and also names the part whose strengthening is looked up.
    const isGear = row.inlayNumber > 0;
    const [hasAttributes] = getBaseAtt(record);
    const base = hasAttributes ? getItemPower(record, false) : 0;
    this.goPowerBase.visible = hasAttributes;
    this.powerBase.value = pownerNumToString(base);
    this.powerBaseBg.skin = isGear ? "tips/txt_tips_zhuangbeizhanli.png" : "common/txt_common_zl.png";
    this.goPowerTotal.visible = slotId > 0;
    const strong = new Attr();
    if (slotId > 0) {
      for (const [attrId, value] of beastSlots.strongAttrs(slotId, row.inlayNumber)) strong.addAttrValue(attrId, value);
    }
    // Without a slot the Attr stays empty, so nothing is added for strengthening.
    this.powerTotal.value = pownerNumToString(base + strong.convertFight());
    this.goLabel.visible = slotId === 0 && !isGear;
    this.txtValue.text = `${BagModel.instance.getItemCountById(id)}`;
    this.goPowerBase.y = FIRST_ROW;
    // Total and label can share a row since one needs a slot and the other none. It is at 78 + 45
    // = 123 with base power, at 78 without.
    this.goPowerTotal.y = this.goLabel.y = FIRST_ROW + (hasAttributes ? ROW : 0);
  }
}
