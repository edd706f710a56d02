/*
 * Shows an item record as a tip made of parts that are created once with the tip and refilled at
 * each opening. The record goes to each part's setData or is first turned into names, values or
 * text, and parts with nothing to tell are hidden. At the end show receives one head, a middle
 * list and a bottom list; subclasses can override it to add parts of their own.
 */
import { getItemCfgById } from "../common/items";
import { checkItemRewardList, checkItemShowGo, checkItemShowUseNum, getBaseAtt } from "../item/ItemUtil";
import type { ItemRecord } from "../player/messages";
import { TipCompAttri } from "./comp/TipCompAttri";
import { TipCompDesc } from "./comp/TipCompDesc";
import { TipCompGetWay } from "./comp/TipCompGetWay";
import { TipCompGo } from "./comp/TipCompGo";
import { TipCompImage } from "./comp/TipCompImage";
import { TipCompItemTopMat } from "./comp/TipCompItemTopMat";
import { TipCompitemList } from "./comp/TipCompitemList";
import { TipCompUse } from "./comp/TipCompUse";
import { ItemTip } from "./ItemTip";

/** The tip of anything but equipment. */
export class ItemTipMat extends ItemTip {
  private readonly head = TipCompItemTopMat.create();
  private readonly attri = TipCompAttri.create();
  private readonly image = TipCompImage.create();
  private readonly desc = TipCompDesc.create();
  private readonly rewards = TipCompitemList.create();
  private readonly getWay = TipCompGetWay.create();
  private readonly use = TipCompUse.create();
  private readonly go = TipCompGo.create();

  protected override initialize(): void {
    super.initialize();
    this.attri.setTitleLbl("基础属性");
    this.desc.setTitleLbl("道具说明");
    this.attri.showTitle(true);
    this.desc.showTitle(true);
  }

  protected override setOpenParam(record: ItemRecord | null): void {
    // Without a record the parts keep what they had and show is not reached.
    if (!record) return;
    this.head.setData(record);
    const [hasAttributes, names, values] = getBaseAtt(record);
    this.attri.visible = hasAttributes;
    this.attri.setDesc(names, values);
    this.image.setData(record);
    // Both a missing row and a row without a desc field give an empty text, which hides the
    // description together with its title.
    const row = getItemCfgById(record[0]);
    const text = row && "desc" in row ? row.desc : "";
    this.desc.visible = text !== "";
    this.desc.setDesc(text);
    this.rewards.setData(checkItemRewardList(record) ? record : null);
    this.getWay.setData(record[0]);
    this.use.visible = checkItemShowUseNum(record);
    this.use.setData(record);
    this.go.visible = checkItemShowGo(record);
    this.go.setData(record);
    // Comes last, when the parts are filled and their visibility is decided. The arrays set the
    // order of the parts.
    this.show(this.head, [this.image, this.attri, this.desc, this.rewards, this.getWay], [this.use, this.go]);
  }

  /** Parts that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    const { head, image, attri, desc, rewards, getWay, use, go } = this;
    for (const part of [head, image, attri, desc, rewards, getWay, use, go]) part.destroy();
    super.onDestroy();
  }
}
