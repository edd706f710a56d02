/*
 * Fills the head of an equipment tip and, when given a second piece, shows the difference in base
 * power. Name, level and powers come from the record and its config row; showGain turns the
 * difference into arrow, number and colour. isOtherPlayer has to be set before setData, which
 * reads it to decide whether the total power shows.
 */
import { COLOR_RED } from "../../common/colours";
import { fitLine } from "../../common/fitLine";
import { getPartById } from "../../common/itemIds";
import { getColorById } from "../../common/items";
import { pownerNumToString } from "../../common/numbers";
import { getBgImgById } from "../../common/qualityPictures";
import { ItemEquipCfg } from "../../config/itemTables";
import { getItemPower } from "../../item/ItemUtil";
import type { ItemRecord } from "../../player/messages";
import { PlayerModel } from "../../player/PlayerModel";
import { EQUIP_NAME_SIZE, TipCompItemTopEquipUI } from "../ui/TipCompItemTopEquipUI";
import { NAME_ROOM } from "../ui/tipNodes";

const UP = "common/icon_zongzi_jiantougreen.png";
const DOWN = "common/icon_zongzi_jiantoured.png";
const GAIN = "#2be45e";
const STRENGTHENED = 5;

/** The head of the tip of a piece of equipment. */
export class TipCompItemTopEquip extends TipCompItemTopEquipUI {
  isOtherPlayer = false;

  /** With a second piece it shows what the first is worth against it; `occ` -1 is the player's own occupation. */
  override setData(record: ItemRecord | null, compared: ItemRecord | null = null, occ = -1): void {
    super.setData(record);
    const row = record && ItemEquipCfg.instance.getItemCfgById(record[0]);
    if (!record || !row) return;
    const [id, , uid, detail] = record;
    // The cell gets 0 for an occ of -1.
    this.item.occ = Math.max(0, occ);
    this.item.dataSource = [id, 0, uid, detail];
    const strengthened = detail?.[STRENGTHENED] ?? 0;
    // Era 0 at level 0 or 1 reads "[无级别]"; era 2 at level 30 reads "[2转30级]".
    this.lvTxt.text = row.era === 0 && row.level <= 1 ? "[无级别]" : `[${row.era}转${row.level}级]`;
    const name = row.name + (strengthened > 0 ? ` +${strengthened}` : "");
    // The level text must already be set, because its width is taken from the room left for the
    // name.
    fitLine(this.nameTxt, name, NAME_ROOM - this.lvTxt.width - this.conName.space, EQUIP_NAME_SIZE);
    this.nameTxt.color = getColorById(id);
    this.qualityBG.skin = getBgImgById(id);
    const base = getItemPower(record, false);
    this.powerBase.value = pownerNumToString(base);
    this.powerTotal.value = pownerNumToString(getItemPower(record));
    // Only the very piece that is worn, not one like it.
    this.goPowerTotal.visible = this.isOtherPlayer || PlayerModel.instance.getEquipByPart(getPartById(id)) === record;
    this.goUpBase.visible = compared !== null;
    // Both sides leave out the same share of power by passing false, so like is compared with
    // like.
    if (compared) this.showGain(base - getItemPower(compared, false));
  }

  private showGain(gain: number): void {
    // The arrow tells the sign, so the number goes without one: 1200 against 1500 gives a red
    // arrow down and 300. Equal pieces count as a gain of 0 with the arrow up.
    this.imgUpBase.skin = gain < 0 ? DOWN : UP;
    this.txtUpBase.text = pownerNumToString(Math.abs(gain));
    this.txtUpBase.color = gain < 0 ? COLOR_RED : GAIN;
  }
}
