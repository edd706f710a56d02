/*
 * Lets the player pick one of the things a gift can turn into and opens the gifts with that
 * choice. The parameters bring the gift's record and how many to open; the grid, the button and
 * the window's height are then laid out from the number of choices. Each selection refreshes the
 * button, and a tap on it sends the choice through BagCtrl and closes the window.
 */
import { getNameById } from "../common/items";
import type { ItemRecord } from "../player/messages";
import { BagCtrl } from "./BagCtrl";
import { contentOf } from "./gifts";
import { ManualGiftItem } from "./ManualGiftItem";
import { type Content, ManualGiftAlertUI } from "./ui/ManualGiftAlertUI";

/**
 * Sizes in pixels, from which setOpenParam works out the layout.
 */
const MOST_COLUMNS = 4;
const CELL = 140;
const LINE = 144;
const TOP = 144;
const BUTTON = 74;
const BOTTOM = 40;
const HINT_GAP = 20;

/** The player chooses what gifts give him. */
export class ManualGiftAlert extends ManualGiftAlertUI {
  private gift: ItemRecord | null = null;
  private count = 0;

  protected override initialize(): void {
    super.initialize();
    this.list.cell = ManualGiftItem;
    this.list.selectHandler = () => this.showChoice();
    this.okBtn.on("click", this, this.take);
  }

  protected override setOpenParam(param: readonly [gift: ItemRecord, count: number] | null): void {
    if (!param) return;
    [this.gift, this.count] = param;
    const [id] = this.gift;
    const content = contentOf(id);
    const columns = Math.min(MOST_COLUMNS, content.length);
    this.titleTxt.text = getNameById(id);
    this.list.repeatX = columns;
    // Six choices make 4 columns and 2 rows, so the list is 560 by 288, the button stands at 432
    // and the window is 546 high.
    this.list.size(columns * CELL, Math.ceil(content.length / MOST_COLUMNS) * LINE);
    this.list.x = (this.width - this.list.width) / 2;
    this.list.array = content;
    // Nothing is chosen beforehand, so the button stays disabled until the player picks.
    this.list.selectedIndex = -1;
    this.okBtn.y = TOP + this.list.height;
    this.height = this.okBtn.y + BUTTON + BOTTOM;
    this.hintTxt.y = this.height + HINT_GAP;
    this.showChoice();
  }

  private showChoice(): void {
    this.okBtn.disabled = this.list.selectedIndex < 0;
    this.okBtn.label = this.count > 1 ? `领取×${this.count}` : "领取";
  }

  private take(): void {
    const chosen = this.list.selectedItem as Content | null;
    if (!chosen || !this.gift) return;
    // Sends the gift's unique id, then the chosen item's id with the number of gifts, not the
    // amount one gift yields.
    BagCtrl.instance.openGift(this.gift[2], [[chosen[0], this.count]]);
    this.close();
  }
}
