/*
 * Builds the sections of an equipment tip and fills them with texts made from the record.
 * Subclasses call the setters and then hand head and sections to show, in this order, because show
 * leaves out what is invisible at that moment. The parts are created once and filled again for the
 * next piece.
 */
import { getPartById } from "../common/itemIds";
import { getItemQualityById } from "../common/items";
import { ItemEquipCfg } from "../config/itemTables";
import type { EquipDetail, ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { TipCompAttri } from "./comp/TipCompAttri";
import { TipCompDesc } from "./comp/TipCompDesc";
import { TipCompItemTopEquip } from "./comp/TipCompItemTopEquip";
import { baseAttributes, bestAttributes, gemsIn, refinedAttributes, soulAttributes } from "./equipTexts";
import { ItemTip } from "./ItemTip";
import { FinestFrameUI } from "./ui/FinestFrameUI";

const FINEST = 6;

/** All that a piece of equipment carries, section by section; one that carries nothing of a kind has no section for it. */
export abstract class EquipBaseAlert extends ItemTip {
  protected readonly head = TipCompItemTopEquip.create();
  private readonly baseAttrBox = TipCompAttri.create();
  private readonly bestAttrBox = section("极品属性");
  private readonly stoneBox = section("镶嵌宝石");
  private readonly xiLianBox = section("洗炼属性");
  private readonly zhuHunBox = section("铸魂属性");
  private readonly rankTxt = TipCompDesc.create();
  private readonly frame = FinestFrameUI.create();

  protected override initialize(): void {
    super.initialize();
    this.baseAttrBox.setTitleLbl("基础属性");
    this.baseAttrBox.showTitle(true);
    this.rankTxt.showTitle(false);
    this.head.isOtherPlayer = true;
    // The frame is a child of the tip itself, not of the containers that show empties. So it
    // survives a refill and needs no place in onDestroy.
    this.addChild(this.frame);
  }

  /** From top to bottom. */
  protected get sections() {
    // This order is the one on screen, and onDestroy goes through the same list: a new section
    // belongs in here to be both shown and ended.
    return [this.baseAttrBox, this.bestAttrBox, this.stoneBox, this.xiLianBox, this.zhuHunBox, this.rankTxt];
  }

  /** What it is, and what it is worth beside the piece that is worn. */
  protected setBaseInfo(record: ItemRecord): void {
    const worn = PlayerModel.instance.getEquipByPart(getPartById(record[0]));
    // A piece isn't compared with itself. The test is by identity, so a copy of the worn record
    // would be compared.
    this.head.setData(record, worn === record ? null : worn);
    this.frame.visible = getItemQualityById(record[0]) === FINEST;
  }

  protected setBaseAttr(record: ItemRecord): void {
    // Set directly and not through fill, so this section stays visible even without text.
    this.baseAttrBox.setDesc(...baseAttributes(record));
  }

  protected setBestAttr(detail: EquipDetail | null): void {
    fill(this.bestAttrBox, bestAttributes(detail));
  }

  protected setStoneTxts(detail: EquipDetail | null): void {
    fill(this.stoneBox, gemsIn(detail));
  }

  protected setXiLian(detail: EquipDetail | null): void {
    fill(this.xiLianBox, refinedAttributes(detail));
  }

  protected setZhuHun(record: ItemRecord): void {
    fill(this.zhuHunBox, soulAttributes(record));
  }

  protected setRank(id: number): void {
    // An id without a row leaves the label with nothing behind it.
    this.rankTxt.setDesc(`装备阶位：${ItemEquipCfg.instance.getItemCfgById(id)?.rank ?? ""}`);
  }

  /** Parts that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    for (const part of [this.head, ...this.sections]) part.destroy();
    super.onDestroy();
  }
}

function section(title: string): TipCompDesc {
  const part = TipCompDesc.create();
  part.setTitleLbl(title);
  part.showTitle(true);
  return part;
}

/**
 * An empty text hides the section, title included, and show then leaves no gap for it.
 */
function fill(part: TipCompDesc, text: string): void {
  part.visible = text !== "";
  part.setDesc(text);
}
