/*
 * Shows one of three collections of another player as a scrolling list. The kind number in the
 * opening parameter picks an entry of the table, and that entry gives the title, the row class,
 * the columns and the function that pulls the list out of the card.
 */
import type { Make } from "../../engine/layout/blueprint";
import type { ItemRender } from "../core/ItemRender";
import { CustomList } from "../widgets/CustomList";
import { CollectedCardItem } from "./CollectedCardItem";
import { collectedCards } from "./collectedCards";
import type { CardTuple } from "./messages";
import { OtherPlayerPsychicItem } from "./OtherPlayerPsychicItem";
import { OtherPlayerListAlertUI } from "./ui/OtherPlayerListAlertUI";

const [WIDTH, HEIGHT] = [580, 710];

interface Kind {
  readonly title: string;
  readonly row: Make<ItemRender>;
  readonly perLine: number;
  /**
   * A part of the card that is null gives an empty list, so the window opens with its title and no
   * rows.
   */
  readonly of: (card: CardTuple) => readonly unknown[];
}
/** By the buttons that lead here. */
const kinds: Readonly<Record<number, Kind>> = {
  0: { title: "缘戒", row: CollectedCardItem, perLine: 3, of: (card) => collectedCards(card[20]?.[1] ?? [], false) },
  1: { title: "福娃", row: CollectedCardItem, perLine: 3, of: (card) => collectedCards(card[9]?.[2] ?? [], false) },
  3: { title: "通灵", row: OtherPlayerPsychicItem, perLine: 2, of: (card) => card[8]?.[2] ?? [] },
};

/** The rings, the children or the spirit companions of another player. */
export class OtherPlayerListAlert extends OtherPlayerListAlertUI {
  private list: CustomList | null = null;

  protected override setOpenParam(param: readonly [kind: number, card: CardTuple] | null): void {
    const kind = kinds[param?.[0] ?? 0];
    // A kind without an entry, such as 2, leaves the window as it was.
    if (!param || !kind) return;
    this.txtTitle.text = kind.title;
    // Row class and columns are handed over at creation, so each opening builds a new list and
    // first removes the old one.
    this.list?.destroy();
    this.list = this.listBox.addChild(
      CustomList.create<CustomList>("v", 0, 0, WIDTH, HEIGHT, kind.row, 12, kind.perLine),
    );
    this.list.fadeInTween = false;
    this.list.datas = kind.of(param[1]);
  }
}
