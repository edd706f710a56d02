/*
 * Shows what a multiple draw has brought in a dialog that is lower for ten items than for other
 * counts, and draws again at a click. Opening it fills the list, the labels and the costs, then
 * lets the items fly by way of XUNBAO_EFFECT. News of the bag renews the costs, and clicks pass a
 * throttle before they reach press.
 */
import { GlobalData } from "../../base/GlobalData";
import type { BaseItem } from "../item/BaseItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { StoreModel } from "../store/StoreModel";
import { costOf, press } from "./drawing";
import { hunts, RUNE_HUNT, wordOf } from "./hunts";
import { TreasureAlertUI } from "./ui/TreasureAlertUI";

const TEN = 10;
const THROTTLE_MS = 500;
const [ENOUGH, SHORT] = ["#68da8a", "#ec7171"];
const CELL = 50;

/** What many draws have brought, with buttons for as many again. */
export class TreasureAlert extends TreasureAlertUI {
  private type = 0;
  private _cdFlag = false;

  protected override initialize(): void {
    super.initialize();
    this.tenBtn.on("click", this, this.xunBaoHandler, [1]);
    this.fiftyBtn.on("click", this, this.xunBaoHandler, [2]);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.updateCost);
    this.addAutoListener(GlobalData.dispatcher, "PURCHASE_REPLY", this, this.puchaseReply);
  }

  protected override setOpenParam(param: readonly [items: readonly number[], type: number] | null): void {
    if (!param) return;
    const [items, type] = param;
    this.type = type;
    const isShort = items.length === TEN;
    this.height = isShort ? 550 : 807;
    if (this.bgImg) this.bgImg.height = this.height;
    this.list.height = isShort ? 280 : 530;
    this.btnBox.y = this.list.y + this.list.height + 28;
    this.hintTxt.y = this.height + 20;
    this.list.array = items.map((id) => [id, 0, 0, null]);
    this.list.scrollTo(0);
    // Grade 0 is skipped, as the buttons stand for grades 1 and 2. A type without an entry gives
    // two zeros.
    const [, some = 0, many = 0] = hunts[type]?.draws ?? [];
    const word = wordOf(type);
    const labelOf = (count: number): string => (type === RUNE_HUNT ? `${count}连抽` : `${word}${count}次`);
    this.titleTxt.text = `${word}所得`;
    this.tenBtn.label = labelOf(some);
    this.fiftyBtn.label = labelOf(many);
    this.updateCost();
    // Put off because showFinds reads the list's cells, not the items given here.
    this.callLater(this.showFinds);
  }

  /** What can be seen of them flies to the bag. */
  private showFinds(): void {
    for (const cell of this.list.cells) {
      const id = (cell as BaseItem).itemData?.[0];
      if (id) GlobalData.dispatcher.event("XUNBAO_EFFECT", [id, cell.localToGlobal({ x: CELL, y: CELL }), this.height]);
    }
  }

  private updateCost(): void {
    for (const grade of [1, 2] as const) {
      const { icon, text, isEnough } = costOf(this.type, grade, "results");
      this[`costImg${grade}`].skin = icon;
      this[`costTxt${grade}`].text = text;
      this[`costTxt${grade}`].color = isEnough ? ENOUGH : SHORT;
    }
  }

  private xunBaoHandler(grade: number): void {
    if (this._cdFlag) {
      SystemNoticeManager.instance.addNotice("操作过于频繁", true);
      return;
    }
    this._cdFlag = true;
    // The lock lasts half a second: a second click after 300 ms brings the notice and no draw.
    this.timerOnce(THROTTLE_MS, this, this.setFlag);
    press(this.type, grade, "results");
  }

  private setFlag(): void {
    this._cdFlag = false;
  }

  /** The keys are there: the counter closes by itself, and the hunt goes on where it was. */
  private puchaseReply(): void {
    // A missing reply gives undefined, which isn't 0, so the window stays open then too.
    if (StoreModel.instance.PurchaseReply?.[0] === 0) this.close();
  }

  override onClosed(type?: string): void {
    // Lifts the lock at once, so that a window opened again within the half second takes clicks.
    this.setFlag();
    super.onClosed(type);
  }
}
