/*
 * Fills the head of an item tip with name, quality, picture, power and up to two labelled values.
 * setData places the label rows according to whether there is a power to show, and showLabels then
 * fills them from the top.
 */
import { fitLine } from "../../common/fitLine";
import { getItemTypeById } from "../../common/itemIds";
import { getColorById, getNameById } from "../../common/items";
import { pownerNumToString } from "../../common/numbers";
import { getBgImgById } from "../../common/qualityPictures";
import { getItemPower } from "../../item/ItemUtil";
import { getHeldCount } from "../../item/ownCounts";
import type { ItemRecord } from "../../player/messages";
import { TipCompItemTopMatUI } from "../ui/TipCompItemTopMatUI";
import { NAME_ROOM, NAME_SIZE } from "../ui/tipNodes";

const RUNE = 7;
/** Nobody owns these; they are used up as they come. */
const NEVER_OWNED = [94650001, 94650002, 94650003, 94850001, 94850002, 94850003];
const FIRST_ROW = 80;
const ROW = 45;
const LABEL_ROW = 34;

/** The head of the tip of anything but equipment. */
export class TipCompItemTopMat extends TipCompItemTopMatUI {
  override setData(record: ItemRecord | null): void {
    super.setData(record);
    if (!record) return;
    const [id, , uid, detail] = record;
    // Config mistakes can yield a record without an id. It is logged, and the head stays as it
    // was.
    if (!id) {
      console.error("羁绊道具配置错误,没有道具ID，检查配置中是否读取了正确的星级。");
      return;
    }
    const power = getItemPower(record);
    this.goPower.visible = power > 0;
    this.scoreTxt.value = pownerNumToString(power);
    // With power the labels stand at 125 and 159, without it they move up to 80 and 114.
    this.goLabel1.y = FIRST_ROW + (power > 0 ? ROW : 0);
    this.goLabel2.y = this.goLabel1.y + LABEL_ROW;
    this.item.dataSource = [id, 0, uid, detail];
    this.qualityBG.skin = getBgImgById(id);
    fitLine(this.nameTxt, getNameById(id), NAME_ROOM, NAME_SIZE);
    this.nameTxt.color = getColorById(id);
    this.showLabels(id);
  }

  private showLabels(id: number): void {
    const labels: (readonly [label: string, value: string])[] = [];
    // The last four digits of a rune's id are its level: an id ending in 0012 gives 12.
    if (getItemTypeById(id) === RUNE) labels.push(["使用等级：", `${id % 10_000}`]);
    if (!NEVER_OWNED.includes(id)) labels.push(["拥有数量：", `${getHeldCount(id)}`]);
    // Labels are collected first so that a lone one takes the upper row. Missing ones become empty
    // texts, which clear what an earlier item left there.
    const [first = ["", ""], second = ["", ""]] = labels;
    [this.txtLabel1.text, this.txtValue1.text] = first;
    [this.txtLabel2.text, this.txtValue2.text] = second;
  }
}
