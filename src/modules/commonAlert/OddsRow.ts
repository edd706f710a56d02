/*
 * Draws one group of odds as a title above a grid of prizes. OddsRow hands the group's odds to its
 * inner list, where OddsItem draws each prize with its chance, and then sizes itself by the number
 * of lines.
 */
import { getColorById } from "../common/items";
import { getItemTipModelInfo } from "../item/ItemUtil";
import type { OddsGroup } from "./odds";
import { HEAD, LINE, OddsItemUI, OddsRowUI, ROW_WIDTH } from "./ui/OddsRowUI";

const COLUMNS = 5;

/** A prize and its chance. */
export class OddsItem extends OddsItemUI {
  /** Long names don't reach into the next ones. */
  protected override initialize(): void {
    super.initialize();
    this.item.namePos(-8, 104, undefined, 116);
  }

  override setData(odds: OddsGroup["odds"][number] | null): void {
    super.setData(odds);
    if (!odds) return;
    const [[id, count], chance] = odds;
    this.item.data = [id, count, 0, null];
    this.chanceTxt.text = chance;
    this.chanceTxt.color = getColorById(id);
    // Shown when the model info says false outright; an item without model info gives undefined
    // here and stays unmarked.
    this.activeImg.visible = getItemTipModelInfo([id, 1, 0, null])?.isActive === false;
  }
}

/** Prizes that are drawn from together, five in a line. */
export class OddsRow extends OddsRowUI {
  protected override initialize(): void {
    super.initialize();
    this.list.cell = OddsItem;
  }

  override setData(group: OddsGroup | null): void {
    super.setData(group);
    if (!group) return;
    // Seven prizes need Math.ceil(7 / 5) = 2 lines, the second one partly filled; an empty group
    // leaves the row HEAD high.
    const lines = Math.ceil(group.odds.length / COLUMNS);
    this.titleText.text = group.title;
    this.list.height = lines * LINE;
    this.list.array = group.odds;
    this.size(ROW_WIDTH, HEAD + lines * LINE);
  }
}
