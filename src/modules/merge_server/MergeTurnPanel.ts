/*
 * Runs the prize wheel: a press on a draw button confirms the price and sends the draw through
 * MergeCtrl, and the reply sends a light round to the field won. The result is shown when the
 * light has arrived or the window closes. Draws don't overlap, as isAsked covers the wait for the
 * reply and spin.isRunning the lap after it. Without a wish in MergeModel a press opens the wish
 * window instead of drawing.
 */
import { GlobalData } from "../../base/GlobalData";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { updateCdTxt } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { INGOT } from "../player/currencies";
import { LapSpin } from "../widgets/LapSpin";
import { MergeCtrl } from "./MergeCtrl";
import { MergeModel } from "./MergeModel";
import { askTurn } from "./messages";
import { FIELDS, MergeTurnViewUI, placeOfField, WheelFieldUI } from "./ui/MergeXunBaoUI";

const WISH = 902471;
const PRICES = 773001;
const SECOND = 1000;
/**
 * Indexed by way, like the buttons, the cost texts and the prices: way 0 draws once, way 1 ten
 * times.
 */
const TIMES = [1, 10] as const;

/** The wheel of merged servers. */
export class MergeTurnPanel extends MergeTurnViewUI {
  private readonly fields: WheelFieldUI[] = [];
  private readonly spin = new LapSpin({ count: FIELDS }, (field) => this.light(field));
  private isAsked = false;

  protected override initialize(): void {
    super.initialize();
    for (const [i, { reward }] of DataCfg.rows("merge_turn").entries()) {
      const field = WheelFieldUI.create();
      const [itemId, count] = reward[0] ?? [0, 0];
      field.pos(...placeOfField(i));
      // A field without a reward gets no item here; show puts the wish on it.
      if (itemId > 0) field.item.dataSource = [itemId, count, 0, null];
      this.wheelBox.addChild(field);
      this.fields.push(field);
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MERGE_TURN_INFO_REPLY", this, this.told);
    this.addAutoListener(GlobalData.dispatcher, "MERGE_TURN_GIVE_REPLY", this, this.turned);
    // The colour of the prices depends on the ingots held, so it has to follow the money.
    this.addAutoListener(GlobalData.dispatcher, "PLAYER_UPDATE_MONEY", this, this.show);
    this.addAutoListener(this.wishBtn, "click", this, () => WindowManager.instance.open(WISH));
    for (const [i, button] of [this.goBtn0, this.goBtn1].entries())
      this.addAutoListener(button, "click", this, this.draw, [i]);
    this.timerLoop(SECOND, this, this.showEnd);
  }

  protected override removeListeners(): void {
    // Ends the loop begun in addListeners, with the same caller and method; otherwise the
    // countdown would go on being written each second.
    this.clearTimer(this, this.showEnd);
    super.removeListeners();
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = "心愿转盘";
    super.onOpened();
    // A draw still unanswered at the last closing would otherwise keep the buttons blocked.
    this.isAsked = false;
    MergeCtrl.instance.ask(askTurn);
    // No field has the index -1, so all of them get the plain skin.
    this.light(-1);
    this.show();
  }

  /** What was won is told even when nobody waits for the light. */
  protected override onCloseed(): void {
    this.spin.stop();
    MergeCtrl.instance.showTurned();
    super.onCloseed();
  }

  private priceOf = (way: number): number => BlendCfg.instance.getIntParam(PRICES)?.[way] ?? 0;

  private show(): void {
    const { wish } = MergeModel.instance;
    this.wishItem.visible = wish > 0;
    if (wish > 0) this.wishItem.dataSource = [wish, 1, 0, null];
    // One field brings the wish.
    for (const [i, { reward }] of DataCfg.rows("merge_turn").entries()) {
      // The fields were made in the order of this same table, so row i belongs to field i.
      const field = this.fields[i];
      if (!field || reward.length > 0) continue;
      field.item.visible = wish > 0;
      if (wish > 0) field.item.dataSource = [wish, 1, 0, null];
    }
    for (const [way, text] of [this.costTxt0, this.costTxt1].entries()) {
      text.text = `${this.priceOf(way)}元宝`;
      text.color = getPropCountById(INGOT) >= this.priceOf(way) ? COLOR_GREEN : COLOR_RED;
    }
    this.showEnd();
  }

  /** Comes also when a lost line is back, with which an answer may have gone. */
  private told(): void {
    this.isAsked = false;
    this.show();
  }

  private showEnd(): void {
    // Writes the bare countdown first, then reads it back to put the label in front. In the other
    // order the label would be lost.
    updateCdTxt(this.txtCd, MergeModel.instance.turnEnd);
    this.txtCd.text = `活动倒计时：${this.txtCd.text}`;
  }

  private light(at: number): void {
    for (const [i, field] of this.fields.entries()) {
      field.groundImg.skin = `common/img_claim_${i === at ? "ready" : "row"}.png`;
    }
  }

  private draw(way: number): void {
    if (this.isAsked || this.spin.isRunning) return;
    if (MergeModel.instance.wish <= 0) {
      WindowManager.instance.open(WISH);
      return;
    }
    useCurrencyConfirm(INGOT, this.priceOf(way), () => {
      // Set inside the callback, so a purchase that isn't confirmed leaves the buttons usable.
      this.isAsked = true;
      MergeCtrl.instance.drawTurn(TIMES[way] ?? 1);
    });
  }

  private turned(): void {
    this.isAsked = false;
    // After several draws the light runs to the last field only: for [3, 7, 1] it stops at 1. An
    // empty list leads to field 0, and without a stored result nothing runs.
    const [fields] = MergeCtrl.instance.turned ?? [];
    if (fields) this.spin.run(fields.at(-1) ?? 0, () => MergeCtrl.instance.showTurned());
  }
}
