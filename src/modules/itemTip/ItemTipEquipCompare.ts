/*
 * Sets a piece of equipment beside the one worn in the same part, in two columns. Opening looks up
 * the worn piece, fills the head and the rank line, and lets the pairs of blocks write their texts
 * for both records before show stacks them. Nothing worn is a normal case: the right column then
 * has empty texts and the rank line says so. No bottom parts are handed to show, so the tip has no
 * buttons.
 */
import { Box } from "../../engine/ui/Box";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getPartById, getStageById, getStarById } from "../common/itemIds";
import { getColorById } from "../common/items";
import { getBaseAtt } from "../item/ItemUtil";
import type { EquipDetail, ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { TipCompAttri } from "./comp/TipCompAttri";
import { TipCompDesc } from "./comp/TipCompDesc";
import { TipCompItemTopEquip } from "./comp/TipCompItemTopEquip";
import { bestAttributes, refinedAttributes, strengthening } from "./equipTexts";
import { ItemTip } from "./ItemTip";

/**
 * Width of one column, and so also the x of the right one.
 */
const COLUMN = 300;
const FONT_SIZE = 24;
/** Above other dialogs, which may have opened it. */
const DRAW_ORDER = 3;

type Texts = readonly [names: string, values: string];

/** The same block for the piece looked at and for the worn one, side by side. */
class PairOfBlocks extends Box {
  /**
   * The two blocks are parameters only to become fields; their defaults run for each new pair, so
   * pairs don't share blocks.
   */
  constructor(
    title: string,
    private readonly textsOf: (record: ItemRecord) => Texts,
    private readonly other = TipCompAttri.create(),
    private readonly mine = TipCompAttri.create(),
  ) {
    super();
    this.addChildren(other, mine);
    mine.x = COLUMN;
    for (const block of [other, mine]) {
      block.setWidth(COLUMN);
      block.setDescFontSize(FONT_SIZE);
      block.setTitleLbl(title);
      block.showTitle(true);
    }
  }

  compare(other: ItemRecord, mine: ItemRecord | null): void {
    const texts = [this.textsOf(other), mine ? this.textsOf(mine) : (["", ""] as const)] as const;
    // One side with text is enough to show the pair. If only the worn piece has refined
    // attributes, the left block stays empty and the right one keeps its column.
    this.visible = texts.some(([names]) => names !== "");
    this.other.setDesc(...texts[0]);
    this.mine.setDesc(...texts[1]);
  }
}

/**
 * Turns a function that gives one text into one that gives two columns. The whole text goes into
 * the names, because compare looks only at these to decide whether the pair shows.
 */
const lines =
  (textOf: (detail: EquipDetail | null) => string) =>
  ([, , , detail]: ItemRecord): Texts => [textOf(detail), ""];

/** A piece of equipment beside the one that the player wears in its place. */
export class ItemTipEquipCompare extends ItemTip {
  private readonly head = TipCompItemTopEquip.create();
  private readonly ranks = new Box();
  private readonly compNameOther = TipCompDesc.create();
  private readonly compNameMine = TipCompDesc.create();
  private readonly compDesc = TipCompDesc.create();
  /**
   * Order on screen. The flag that getBaseAtt gives first is dropped, as compare judges by the
   * names.
   */
  private readonly pairs = [
    new PairOfBlocks("基础属性", (record) => {
      const [, names, values] = getBaseAtt(record);
      return [names, values];
    }),
    new PairOfBlocks("极品属性", lines(bestAttributes)),
    new PairOfBlocks("强化属性", strengthening),
    new PairOfBlocks("洗炼属性", lines(refinedAttributes)),
  ];

  protected override initialize(): void {
    super.initialize();
    this.ranks.addChildren(this.compNameOther, this.compNameMine);
    this.compNameMine.x = COLUMN;
    for (const name of [this.compNameOther, this.compNameMine]) {
      name.setWidth(COLUMN);
      name.showTitle(false);
    }
    this.compDesc.showTitle(false);
    this.compDesc.setDescFontSize(FONT_SIZE);
    // This note is the same for all pieces, so it is set once here and not on opening.
    this.compDesc.setDesc(formatHtmlStrByColor("#b8bfc9", "强化、宝石与洗炼跟随部位，更换装备后依然生效。"));
  }

  protected override setOpenParam(param: readonly [record: ItemRecord, occ?: number] | null): void {
    if (!param) return;
    // An occ that is left out reaches the head as -1.
    const [record, occ = -1] = param;
    const mine = PlayerModel.instance.getEquipByPart(getPartById(record[0]));
    this.head.setData(record, mine, occ);
    this.compNameOther.setDesc(this.getItemRankStr(record[0], false));
    // Id 0 stands for an empty part and makes getItemRankStr write the text for nothing worn.
    this.compNameMine.setDesc(this.getItemRankStr(mine?.[0] ?? 0, true));
    for (const pair of this.pairs) pair.compare(record, mine);
    this.show(this.head, [this.ranks, ...this.pairs, this.compDesc]);
  }

  override onOpened(): void {
    super.onOpened();
    this.zOrder = DRAW_ORDER;
  }

  getItemRankStr(id: number, isMine: boolean): string {
    // A piece of stage 5 with 2 stars reads [5阶2星] in the colour of the item. The mark for the
    // player's own column is added even when nothing is worn.
    const rank =
      id > 0
        ? formatHtmlStrByColor(getColorById(id), `[${getStageById(id)}阶${getStarById(id)}星]`)
        : formatHtmlStrByColor("#fe4444", "[未装备]");
    return rank + (isMine ? `&nbsp;&nbsp;${formatHtmlStrByColor("#2be45e", "我的装备")}` : "");
  }

  /** Parts that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    // The two rank texts are missing from this list because they are children of ranks, as the
    // blocks are of their pairs.
    for (const part of [this.head, this.ranks, ...this.pairs, this.compDesc]) part.destroy();
    super.onDestroy();
  }
}
