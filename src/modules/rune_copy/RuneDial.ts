/*
 * Runs the dial: a click sends the request, the stored result starts the light, and a timer moves
 * it from slot to slot until it rests on the prize. isSpinning spans the whole way from click to
 * rest; during it, updates are held back. stop ends each path, whether prize, error or a fresh
 * opening, by unlocking the button, handing over delayed items and redrawing.
 */
import { GlobalData } from "../../base/GlobalData";
import { delayedPutInBag } from "../bag/BagUtil";
import { formatItemData } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { BaseItem } from "../item/BaseItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RuneCopyCtrl } from "./RuneCopyCtrl";
import { RuneCopyModel } from "./RuneCopyModel";
import { RuneDialUI } from "./ui/RuneDialUI";

const PRIZES = 8;
/**
 * The centre is half of prizeBox, which is 560 wide and high.
 */
const [CENTRE, RADIUS, SLOT] = [280, 204, 100];
const LIGHT = 120;
const ROUNDS = 3;
/** Each step takes a little longer than the one before. */
const [FIRST_MS, SLOWER_MS] = [40, 9];

/** The dial of the rune tower: a light runs around the prizes and stays on the one that is won. */
export class RuneDial extends RuneDialUI {
  private readonly slots = Array.from({ length: PRIZES }, () => BaseItem.create());
  /**
   * Set at the click, not at the reply, so a second click can't send another request meanwhile.
   */
  private isSpinning = false;
  /**
   * Moves still to be made by the light.
   */
  private steps = 0;
  /**
   * Where the light stands, counted from 0. It is kept after a spin, so the next run starts there.
   */
  private place = 0;

  protected override initialize(): void {
    super.initialize();
    for (const [i, slot] of this.slots.entries()) {
      // Slot 0 is at the top and the rest follow clockwise: slot 0 lands at x 230, y 26, slot 2 at
      // 434, 230.
      const angle = (i / PRIZES) * 2 * Math.PI - Math.PI / 2;
      slot.pos(CENTRE + RADIUS * Math.cos(angle) - SLOT / 2, CENTRE + RADIUS * Math.sin(angle) - SLOT / 2);
      slot.nameVisible = false;
      this.prizeBox.addChild(slot);
    }
    // The light is drawn over the prizes and would otherwise catch their clicks.
    this.lightImg.mouseEnabled = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    // Redrawing during a spin would grey the prize and give it away before the light arrives; stop
    // catches up on it.
    this.addAutoListener(dispatcher, "RUNE_COPY_UPDATE", this, () => this.isSpinning || this.update());
    this.addAutoListener(dispatcher, "DIAL_RESULT_UPDATE", this, this.run);
    this.addAutoListener(dispatcher, "DIAL_RESULT_ERROR", this, this.stop);
    this.addAutoListener(this.spinBtn, "click", this, this.spin);
  }

  override onOpened(): void {
    super.onOpened();
    this.lightImg.visible = false;
    this.stop();
  }

  /**
   * Closing in mid-spin stops the timer and hands over the delayed items at once, as stop will not
   * be reached.
   */
  override onClosed(type?: string): void {
    this.clearTimer(this, this.step);
    delayedPutInBag();
    super.onClosed(type);
  }

  private update(): void {
    const { round, dialCount, alreadList } = RuneCopyModel.instance;
    // The order of the rows sets the slots. A slot without a row is emptied, and drawn prizes are
    // matched by row id, not by slot.
    const prizes = DataCfg.rows("rune_dial").filter((row) => row.round === round);
    for (const [i, slot] of this.slots.entries()) {
      const row = prizes[i];
      slot.dataSource = formatItemData(row?.prize ?? [])[0] ?? null;
      slot.gray = row !== undefined && alreadList.includes(row.id);
    }
    this.roundTxt.text = `第${round}轮`;
    this.countTxt.text = `剩余${dialCount}次`;
    this.spinBtn.gray = dialCount <= 0;
  }

  private spin(): void {
    if (this.isSpinning) return;
    if (RuneCopyModel.instance.dialCount <= 0) {
      SystemNoticeManager.instance.addNotice("继续登塔，可获得转动次数", true);
      return;
    }
    this.isSpinning = true;
    RuneCopyCtrl.instance.startRuneDial();
  }

  /** Prizes count from 1, clockwise. */
  private run(): void {
    const goal = RuneCopyModel.instance.dialResult - 1;
    // Three full rounds plus the way to the goal. From place 0 with result 4 the goal is 3, so 24
    // + 3 = 27 moves. Adding PRIZES keeps the rest from going negative: from 6 to 1 it is (1 - 6 +
    // 8) % 8 = 3.
    this.steps = ROUNDS * PRIZES + ((goal - this.place + PRIZES) % PRIZES);
    this.lightImg.visible = true;
    this.step();
  }

  private step(): void {
    const slot = this.slots[this.place];
    if (slot) {
      const { x, y } = this.prizeBox;
      // The light is a sibling of prizeBox, so the box's position is added. Being 20 larger than a
      // slot, it moves 10 left and up to sit centred.
      this.lightImg.pos(x + slot.x - (LIGHT - SLOT) / 2, y + slot.y - (LIGHT - SLOT) / 2);
    }
    // Checked after the light is placed, so the last slot is lit before the spin ends.
    if (this.steps === 0) {
      this.stop();
      return;
    }
    this.steps--;
    this.place = (this.place + 1) % PRIZES;
    // The extra moves run at 40 ms each; then every move adds 9 ms, up to 40 + 9 * 24 = 256 ms
    // before the light rests.
    this.timerOnce(FIRST_MS + SLOWER_MS * Math.max(0, ROUNDS * PRIZES - this.steps), this, this.step);
  }

  private stop(): void {
    this.isSpinning = false;
    delayedPutInBag();
    this.update();
  }
}
