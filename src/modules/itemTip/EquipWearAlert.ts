import { BagModel } from "../bag/BagModel";
import { canWear } from "../bag/bestGear";
import { getPartById } from "../common/itemIds";
import { getBaseAtt } from "../item/ItemUtil";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { TipCompAttri } from "./comp/TipCompAttri";
import { TipCompDesc } from "./comp/TipCompDesc";
import { TipCompGetWay } from "./comp/TipCompGetWay";
import { TipCompItemTopEquip } from "./comp/TipCompItemTopEquip";
import { TipCompWear } from "./comp/TipCompWear";
import { bestAttributes, gemsIn, refinedAttributes } from "./equipTexts";
import { ItemTip } from "./ItemTip";

const EQUIPMENT_BAG = 1;

/** The tip of a piece of equipment; one from the bag is weighed against what is worn, and can be put on. */
export class ItemTipEquip extends ItemTip {
  private readonly head = TipCompItemTopEquip.create();
  private readonly attri = TipCompAttri.create();
  private readonly best = TipCompDesc.create();
  private readonly refined = TipCompDesc.create();
  private readonly gems = TipCompDesc.create();
  private readonly getWay = TipCompGetWay.create();
  private readonly wear = TipCompWear.create();

  protected override initialize(): void {
    super.initialize();
    this.attri.setTitleLbl("基础属性");
    this.best.setTitleLbl("极品属性");
    this.refined.setTitleLbl("洗炼属性");
    this.gems.setTitleLbl("镶嵌宝石");
    for (const part of [this.attri, this.best, this.refined, this.gems]) part.showTitle(true);
    this.wear.on("worn", this, this.close);
  }

  protected override setOpenParam(record: ItemRecord | null): void {
    if (!record) return;
    const [id, , uid, detail] = record;
    const worn = PlayerModel.instance.getEquipByPart(getPartById(id));
    this.head.setData(record, worn === record ? null : worn);
    const [, names, values] = getBaseAtt(record);
    this.attri.setDesc(names, values);
    for (const [part, text] of [
      [this.best, bestAttributes(detail)],
      [this.refined, refinedAttributes(detail)],
      [this.gems, gemsIn(detail)],
    ] as const) {
      part.visible = text !== "";
      part.setDesc(text);
    }
    this.getWay.setData(id);
    this.wear.setData(record);
    this.wear.visible = BagModel.instance.getItemByBagIdUid(EQUIPMENT_BAG, uid) !== null && canWear(record);
    this.show(this.head, [this.attri, this.best, this.refined, this.gems, this.getWay], [this.wear]);
  }

  /** Parts that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    const { head, attri, best, refined, gems, getWay, wear } = this;
    for (const part of [head, attri, best, refined, gems, getWay, wear]) part.destroy();
    super.onDestroy();
  }
}
