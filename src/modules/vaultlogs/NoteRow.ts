/*
 * Draws one note as a row with picture, name, text and state, and opens its details on a click.
 * The fixed parts are set once with the data; the state is worked out again each second, so a
 * countdown turns into a claim without any message.
 */
import { GlobalData } from "../../base/GlobalData";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import type { Note } from "./notes";
import { NoteRowUI } from "./ui/NoteRowUI";

const INFO = 1284;
const SECOND = 1000;
const [GREEN, WHITE, GREY] = ["#2be45c", "#ffffff", "#8795a3"];

export class NoteRow extends NoteRowUI {
  protected override addListeners(): void {
    super.addListeners();
    this.timerLoop(SECOND, this, this.showState);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.showState);
  }

  override setData(value: Note | null): void {
    super.setData(value);
    if (!value) return;
    // A lockedUntil above 0 is the level to pass first; until then name and text stay hidden.
    const isLocked = value.lockedUntil > 0;
    this.pictureImg.skin = `resources/ui/lanyuan/${value.picture}_row.png`;
    this.pictureImg.gray = isLocked;
    this.nameTxt.text = isLocked ? "？？？" : value.name;
    this.descTxt.text = isLocked ? `通过${value.lockedUntil}号墓后，才会听说这件事。` : value.desc;
    this.showState();
  }

  override clickHandler(): void {
    super.clickHandler();
    // Locked notes take no click, so their details can't be opened early.
    if (this.data && this.data.lockedUntil === 0) WindowManager.instance.openDialog(INFO, this.data.param);
  }

  private showState(): void {
    if (!this.data) return;
    const [text, colour] = stateOf(this.data);
    this.stateTxt.text = text;
    this.stateTxt.color = colour;
    this.dotImg.visible = colour === GREEN;
  }
}

/**
 * The first match wins, so the order matters: a claimed note stays claimed though its time is long
 * over. With a time of 500, the row counts down at server time 499 and can be claimed at 500.
 */
function stateOf({ lockedUntil, isClaimed, isReady, time, need, done }: Note): readonly [text: string, colour: string] {
  if (lockedUntil > 0) return ["未解锁", GREY];
  if (isClaimed) return ["已领取", GREY];
  if (isReady || (time > 0 && time <= GlobalData.serverTime)) return ["可领取", GREEN];
  if (time > 0) return [timeStampToHHMMSS(time), WHITE];
  return [need > 0 ? `${done}/${need}` : "前往查看", WHITE];
}
