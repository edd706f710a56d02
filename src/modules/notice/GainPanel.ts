/*
 * Collects gains in a queue and shows them in batches of up to ten, each batch floating upwards
 * before the next appears. Opening adds to the queue, showNext lays out a batch and sets a timer,
 * leave reports currencies and starts the float, and its end calls showNext again until the queue
 * is empty and the panel closes. If a fight's result opens or the scene is left, the gains still
 * unread go back to DropNoticeManager. Closing must stop the timers and the float, since both
 * would call back into the panel.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import { centerChainArr } from "../common/arrange";
import { TweenUtil } from "../common/TweenUtil";
import { windowRules } from "../core/windowRules";
import { BaseItem } from "../item/BaseItem";
import { BOUND_INGOT, COPPER, INGOT } from "../player/currencies";
import type { ItemRecord } from "../player/messages";
import { DropNoticeManager } from "./DropNoticeManager";
import { GainPanelUI } from "./ui/GainPanelUI";

type GainParam = readonly [items?: readonly ItemRecord[] | null, title?: string | null, showMs?: number];
/** Some callers hand over the bare list of items. */
const isBareList = (param: GainParam | readonly ItemRecord[]): param is readonly ItemRecord[] =>
  typeof param[0]?.[0] === "number";

const PER_ROW = 5;
const MOST_ROWS = 2;
const ROW_HEIGHT = 150;
const GAP = 38;
/** Long names keep clear of each other. */
const NAME = { x: -15, y: 104, width: 130 };
const ABOVE_ROWS = 206;
const BELOW_ROWS = 40;
const STEP_MS = 50;
const SHOW_MS = 1500;
const AWAY_MS = 300;
const AWAY = 90;
const NOTICE_LAYER = 5;
const RESULT = 0;
const PURSE = [
  [INGOT, "PANEL_GET_ITEM_DIAMOND"],
  [BOUND_INGOT, "PANEL_GET_ITEM_YUANBAO"],
  [COPPER, "PANEL_GET_ITEM_BLUEDIAMOND"],
] as const;

/** Shows what the player has gained in the middle of the screen, as many as fit at a time, and floats away. */
export class GainPanel extends GainPanelUI {
  private waiting: ItemRecord[] = [];
  private showing: ItemRecord[] = [];
  private readonly cells: BaseItem[] = [];
  private showMs = SHOW_MS;
  private leaving: Tween<GainPanel> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.layer = NOTICE_LAYER;
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
  }

  /** Also called while gains are showing: the new ones wait for their turn. */
  protected override setOpenParam(param: GainParam | readonly ItemRecord[] | null): void {
    // A bare list has a number at param[0][0], the id of its first item; in the full form param[0]
    // is the list itself or null, so that place never holds a number.
    const [items, title, showMs] = !param ? [] : isBareList(param) ? [param] : param;
    this.waiting.push(...(items ?? []), ...DropNoticeManager.instance.getDropRewards());
    // The title is the skin of a heading picture; without one the written heading shows instead.
    this.headImg.skin = title ?? "";
    this.headTxt.visible = !title;
    this.showMs = showMs ?? SHOW_MS;
  }

  override onOpened(): void {
    super.onOpened();
    // What comes at the same moment shows together.
    this.callLater(this.showNext);
  }

  protected override addListeners(): void {
    super.addListeners();
    // How a fight has ended is told first.
    this.addAutoListener(GlobalData.dispatcher, "PANEL_OPEN", this, (windowId: number) => {
      if (windowRules.of(windowId).rank === RESULT) this.comeLater();
    });
    this.addAutoListener(GlobalData.dispatcher, "SCENE_LEAVE", this, this.comeLater);
  }

  /** What can't be read beneath a result or the doors to the next scene shows again afterwards. */
  private comeLater(): void {
    // Both lists are copied before closing: the batch on screen comes first, so the order of the
    // gains is kept.
    const items = [...this.showing, ...this.waiting];
    this.waiting = [];
    this.close();
    DropNoticeManager.instance.addItems(items);
  }

  protected override onCloseed(): void {
    // Without this a pending showNext or leave could still run on the closed panel.
    for (const waiting of [this.showNext, this.leave]) this.clearTimer(this, waiting);
    this.leaving?.stop();
    this.leaving = null;
    super.onCloseed();
  }

  private showNext(): void {
    const items = this.waiting.splice(0, PER_ROW * MOST_ROWS);
    this.showing = items;
    if (items.length === 0) {
      this.close();
      return;
    }
    // Seven items need two rows, so the height becomes 206 + 2 * 150 + 40 = 546; five items need
    // one row and 396.
    const rows = Math.ceil(items.length / PER_ROW);
    this.height = this.groundImg.height = ABOVE_ROWS + rows * ROW_HEIGHT + BELOW_ROWS;
    this.y = (CommonConfig.viewHeight - this.height) >> 1;
    this.alpha = 1;
    this.itemBox.removeChildren();
    for (const [i, item] of items.entries()) {
      // Cells are kept by position and filled again for each batch, so at most ten are ever made.
      const cell = (this.cells[i] ??= BaseItem.create());
      cell.namePos(NAME.x, NAME.y, undefined, NAME.width);
      cell.nameVisible = true;
      cell.data = item;
      cell.y = Math.floor(i / PER_ROW) * ROW_HEIGHT;
      this.itemBox.addChild(cell);
      TweenUtil.PlayItemIn(cell, i * STEP_MS);
    }
    for (let row = 0; row < rows; row++) {
      // The end is capped at the batch's size because cells may hold more from an earlier, larger
      // batch. With seven items the rows are 0 to 5 and 5 to 7.
      centerChainArr(this.width, this.cells.slice(row * PER_ROW, Math.min(items.length, (row + 1) * PER_ROW)), GAP);
    }
    // Cells come in 50 ms apart, so the batch stays longer the more it holds: seven items wait
    // 1500 + 350 = 1850 ms.
    this.timerOnce(this.showMs + items.length * STEP_MS, this, this.leave, [items]);
  }

  private leave(items: readonly ItemRecord[]): void {
    // From here the batch counts as seen; if comeLater runs during the float, only the waiting
    // items are handed back.
    this.showing = [];
    for (const [currency, event] of PURSE) {
      // Each currency raises its event once per batch, however many records of it there are.
      if (items.some(([id]) => id === currency)) GlobalData.dispatcher.event(event);
    }
    this.leaving = new Tween<GainPanel>(this)
      .to({ y: this.y - AWAY, alpha: 0 }, AWAY_MS)
      .onComplete(() => this.showNext())
      .start();
  }

  protected override onDestroy(): void {
    // Cells outside the current batch are not in itemBox, so they are destroyed from the list.
    for (const cell of this.cells) cell.destroy();
    super.onDestroy();
  }
}
