/*
 * Shows one item with its name in its colour, and closes after ten seconds unless the button does
 * so earlier. Opening takes the first id and keeps the others; closing opens dialog 95 with those,
 * so the list gets shorter by one until it is empty.
 */
import { GlobalData } from "../../base/GlobalData";
import { getItemTypeById } from "../common/itemIds";
import { getColorById, getNameById } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { TreasureGetAlertUI } from "./ui/TreasureGetAlertUI";

const SECONDS = 10;
const RUNE = 7;

/** Praises the best that has been found, one thing after the other. */
export class TreasureGetAlert extends TreasureGetAlertUI {
  private rest: readonly number[] = [];
  private secondsLeft = 0;

  protected override initialize(): void {
    super.initialize();
    this.item.nameVisible = false;
    this.okBtn.on("click", this, this.close, ["ok"]);
  }

  protected override setOpenParam(items: readonly number[] | null): void {
    const [itemId, ...rest] = items ?? [];
    this.rest = rest;
    this.item.dataSource = itemId ? [itemId, 0, 0, null] : null;
    // The last four digits of a rune's id are its level: an id ending in 0015 gives Lv.15.
    const level = itemId && getItemTypeById(itemId) === RUNE ? ` Lv.${itemId % 10_000}` : "";
    this.itemNameTxt.text = itemId ? getNameById(itemId) + level : "";
    this.itemNameTxt.color = getColorById(itemId ?? 0);
    this.secondsLeft = SECONDS;
    this.okBtn.label = "确定";
    // Without an item nothing counts down, and the button keeps its plain label.
    if (!itemId) return;
    this.showLeft();
    this.timerLoop(1000, this, this.count);
  }

  /** The next one opens when this one has really gone. */
  override onClosed(type?: string): void {
    // Cleared whether the button or the count has closed the window, so that the loop can't run
    // into the next item's countdown.
    this.clearTimer(this, this.count);
    super.onClosed(type);
    GlobalData.dispatcher.event("DIAL_UPDATE");
    if (this.rest.length > 0) WindowManager.instance.openDialog(95, this.rest);
  }

  private count(): void {
    this.secondsLeft--;
    if (this.secondsLeft <= 0) this.close();
    else this.showLeft();
  }

  private showLeft(): void {
    this.okBtn.label = `确定(${this.secondsLeft})`;
  }
}
