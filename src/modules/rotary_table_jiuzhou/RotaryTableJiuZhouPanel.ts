/*
 * Shows fourteen prizes in a ring around the jackpot and lets a highlight run to the cell that was
 * won. The base panel calls showPrizes when the state changes and play when a single draw is
 * answered; play runs the spin and must call its callback, for that tells the gains and frees the
 * next draw. The pool's text is refreshed both with the prizes and by an event of its own.
 */
import { GlobalData } from "../../base/GlobalData";
import { Image } from "../../engine/ui/Image";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { BlendCfg } from "../config/BlendCfg";
import type { WheelPrize } from "../config/DuobaoWeightCfg";
import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { RotaryPanel } from "../rotary_table_soraing/RotaryPanel";
import { jackpotWheel } from "../rotary_table_soraing/wheels";
import { LapSpin } from "../widgets/LapSpin";
import { JackpotUI } from "./ui/JackpotUI";

const POOL_SHARE = 41004;
const BEST_ITEM = 95;
/**
 * Must match the number of places below: 5 + 2 + 5 + 2.
 */
const CELLS = 14;
/** Where a prize flies from. */
const FROM = { x: 300, y: 550 };
/**
 * Left edge, column width and row height: cell 7, the corner at the right bottom, lies at 42 + 4 *
 * 134 = 578 and 3 * 163 = 489.
 */
const [LEFT, COLUMN, ROW] = [42, 134, 163];
/** The ring begins at the left top and runs clockwise: five above, two at each side, five below. */
const PLACES = [
  ...[0, 1, 2, 3, 4].map((column) => [column, 0]),
  ...[1, 2].map((row) => [4, row]),
  ...[4, 3, 2, 1, 0].map((column) => [column, 3]),
  ...[2, 1].map((row) => [0, row]),
].map(([column = 0, row = 0]) => [LEFT + column * COLUMN, row * ROW] as const);
/** The corners wear a frame. */
const CORNERS = [0, 4, 7, 11];

/** A ring of prizes around a jackpot that all draws fill. */
export class RotaryTableJiuZhouPanel extends RotaryPanel {
  private readonly cells: BaseItem[] = [];
  private readonly highlight = new Image();
  private readonly middle = JackpotUI.create();
  private readonly spin = new LapSpin({ count: CELLS, from: 5, slowFrom: 8 }, (cell) => this.point(cell));

  protected get wheel() {
    return jackpotWheel();
  }

  protected readonly title = "九州夺宝";

  protected override initialize(): void {
    super.initialize();
    this.bgImg.skin = "rotary/bg_jiuzhou.png";
    this.middle.pos(230, 140);
    this.prizesBox.addChild(this.middle);
    // Frames go in before the cells and so lie behind them. A frame of 124 set off by 12 surrounds
    // a square of 100 evenly.
    for (const corner of CORNERS) {
      const [x, y] = PLACES[corner] ?? [0, 0];
      const frame = new Image();
      frame.skin = "pay_plate/frame_jzdb_zsk.png";
      this.prizesBox.addChild(frame.size(124, 124).pos(x - 12, y - 12));
    }
    for (const [x, y] of PLACES) {
      const cell = BaseItem.create();
      cell.pos(x, y);
      this.cells.push(this.prizesBox.addChild(cell));
    }
    Object.assign(this.highlight, { skin: "common/frame_common_xianzhong.png", sizeGrid: "20,20,20,20" });
    this.highlight.size(112, 112);
    // It lies above the cells, so it must let the mouse through to them.
    this.highlight.visible = this.highlight.mouseEnabled = false;
    this.prizesBox.addChild(this.highlight);
    // The parameter holds a fraction: 0.05 is shown as 5%. A missing one is shown as 0%.
    const share = (BlendCfg.instance.getIntParam(POOL_SHARE)?.[0] ?? 0) * 100;
    Object.assign(this.middle.StatementHTML.style, { fontSize: 18, align: "center", color: "#ffffff", wordWrap: true });
    this.middle.StatementHTML.innerHTML = `抽奖一次抽成${formatHtmlStrByColor("#ffd592", `${share}%`)}元宝注入奖池<br/>抽中首格另得奖池的一成`;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ROTARYTABLE_JIUZHOU_UPDATE_JACKPOT", this, this.setCionNumText);
  }

  protected override onCloseed(): void {
    // The spin must not move the highlight after closing. What was won is still told, by the base
    // class.
    this.spin.stop();
    this.highlight.visible = false;
    super.onCloseed();
  }

  protected showPrizes(prizes: readonly WheelPrize[]): void {
    // With fewer than fourteen prizes the cells left over are hidden; prizes beyond the fourteenth
    // are not shown.
    for (const [i, cell] of this.cells.entries()) {
      const prize = prizes[i];
      cell.visible = prize !== undefined;
      if (prize) cell.dataSource = [prize.itemId, prize.count, 0, null];
    }
    this.setCionNumText();
  }

  protected play(ended: () => void): void {
    // Both lists are taken before the spin, so its end speaks of this draw even if the model
    // changes meanwhile.
    const { getNoteList, getNoteListGj } = this.wheel.model;
    const [itemId, , number] = getNoteList.at(-1) ?? [0, 0, 1];
    // The note counts cells from 1 and the ring from 0: number 8 stops at cell 7. Without a note
    // it is cell 0.
    this.spin.run(Math.max(0, number - 1), () => {
      GlobalData.dispatcher.event("ROTARYTABLE_JIUZHOU_EFFECT", [[itemId, FROM, this.height]]);
      ended();
      // Comes after the callback, so the gains are told before this dialog opens.
      if (getNoteListGj.length > 0) WindowManager.instance.openDialog(BEST_ITEM, getNoteListGj);
    });
  }

  private setCionNumText(): void {
    this.middle.poolTxt.text = `${this.wheel.model.pool}`;
  }

  private point(cell: number): void {
    const [x = 0, y = 0] = PLACES[cell] ?? [];
    // The highlight is 112 wide, so an offset of 6 centres it on the same square of 100 as the
    // frames.
    this.highlight.pos(x - 6, y - 6);
    this.highlight.visible = true;
  }
}
