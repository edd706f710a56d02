/*
 * Draws one adventure event as a button with an icon, a line of state and a dot. A new event sets
 * the icon and draws its state at once; if it carries a time, the state is then drawn again each
 * second until the listeners go.
 */
import { timeStampToMMSS } from "../common/timeFormats";
import { DataCfg } from "../config/DataCfg";
import type { AdventureEvent } from "./messages";
import { AdventureButtonUI } from "./ui/AdventureButtonUI";

const SECOND = 1000;

/** Something that has happened to the player, and how it stands. */
export class AdventureButton extends AdventureButtonUI {
  override setData(value: AdventureEvent | null): void {
    super.setData(value);
    if (!value) return;
    const row = DataCfg.getCfgById("adventure_child", value[2]);
    this.iconImg.skin = `resources/ui/lanyuan/${row?.picture ?? ""}_icon.png`;
    // The last event may have left its timer running; clearing it first means an event without a
    // time ends up with none.
    this.clearTimer(this, this.showState);
    this.showState();
    if (value[3] > 0) this.timerLoop(SECOND, this, this.showState);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.showState);
  }

  private showState(): void {
    if (!this.data) return;
    const [, , childId, time, ready, done, need] = this.data;
    const left = time > 0 ? timeStampToMMSS(time) : "";
    // A countdown that reads 00:00 counts as ready even while the flag isn't 1. Without a time the
    // text falls back to progress, such as 2/5, or to the row's name when need is 0.
    const isReady = ready === 1 || left === "00:00";
    const progress = need > 0 ? `${done}/${need}` : (DataCfg.getCfgById("adventure_child", childId)?.name ?? "");
    this.stateTxt.text = isReady ? "可领取" : left || progress;
    this.stateTxt.color = isReady ? "#2be45c" : "#ffffff";
    this.dotImg.visible = isReady;
  }
}
