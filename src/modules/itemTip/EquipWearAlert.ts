import { BagModel } from "../bag/BagModel";
import { canWear } from "../bag/bestGear";
import { getPartById } from "../common/itemIds";
import { getItemQualityById } from "../common/items";
import { ItemEquipCfg } from "../config/itemTables";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { TipCompAttri } from "./comp/TipCompAttri";
import { TipCompDesc } from "./comp/TipCompDesc";
import { TipCompGetWay } from "./comp/TipCompGetWay";
import { TipCompItemTopEquip } from "./comp/TipCompItemTopEquip";
import { TipCompWear } from "./comp/TipCompWear";
import { baseAttributes, bestAttributes, gemsIn, refinedAttributes, soulAttributes } from "./equipTexts";
import { ItemTip } from "./ItemTip";
import { FinestFrameUI } from "./ui/FinestFrameUI";

const EQUIPMENT_BAG = 1;
const FINEST = 6;

/** The tip of a piece of equipment; one from the bag is weighed against what is worn, and can be put on. */
export class EquipWearAlert extends ItemTip {
  private readonly head = TipCompItemTopEquip.create();
  private readonly attri = TipCompAttri.create();
  private readonly best = this.section("极品属性");
  private readonly gems = this.section("镶嵌宝石");
  private readonly refined = this.section("洗炼属性");
  private readonly soul = this.section("铸魂属性");
  private readonly rank = TipCompDesc.create();
  private readonly getWay = TipCompGetWay.create();
  private readonly wear = TipCompWear.create();
  private readonly frame = FinestFrameUI.create();

  protected override initialize(): void {
    super.initialize();
    this.attri.setTitleLbl("基础属性");
    this.attri.showTitle(true);
    this.rank.showTitle(false);
    this.head.isOtherPlayer = true;
    this.addChild(this.frame);
    this.wear.on("worn", this, this.close);
  }

  protected override setOpenParam(record: ItemRecord | null): void {
    if (!record) return;
    const [id, , uid, detail] = record;
    const worn = PlayerModel.instance.getEquipByPart(getPartById(id));
    this.head.setData(record, worn === record ? null : worn);
    this.attri.setDesc(...baseAttributes(record));
    for (const [part, text] of [
      [this.best, bestAttributes(detail)],
      [this.gems, gemsIn(detail)],
      [this.refined, refinedAttributes(detail)],
      [this.soul, soulAttributes(record)],
    ] as const) {
      part.visible = text !== "";
      part.setDesc(text);
    }
    this.rank.setDesc(`装备阶位：${ItemEquipCfg.instance.getItemCfgById(id)?.rank ?? ""}`);
    this.getWay.setData(id);
    this.wear.setData(record);
    this.wear.visible = BagModel.instance.getItemByBagIdUid(EQUIPMENT_BAG, uid) !== null && canWear(record);
    this.show(this.head, this.middle, [this.wear]);
    this.frame.visible = getItemQualityById(id) === FINEST;
  }

  private get middle() {
    return [this.attri, this.best, this.gems, this.refined, this.soul, this.rank, this.getWay];
  }

  private section(title: string): TipCompDesc {
    const part = TipCompDesc.create();
    part.setTitleLbl(title);
    part.showTitle(true);
    return part;
  }

  /** Parts that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    for (const part of [this.head, ...this.middle, this.wear]) part.destroy();
    super.onDestroy();
  }
}
