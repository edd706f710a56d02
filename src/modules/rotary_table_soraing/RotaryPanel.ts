/*
 * Runs the page that all treasure wheels share: prices, points, countdown, lucky winners and the
 * course of a draw. Subclasses name the wheel, arrange the prizes and show a single draw. A click
 * passes the cool-down and the currency confirmation, then the controller asks the server; the
 * answer comes back as the model's drawn event. The notes wait in a field until showGains takes
 * them, whether after the show, at once for several prizes, or on closing. Each way ends in
 * endDrawing, which allows the next draw.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { timer } from "../../engine/time/Timer";
import { delayedPutInBag, showWon } from "../bag/BagUtil";
import { buttonLight } from "../common/buttonLight";
import { CustomClip } from "../common/CustomClip";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { formatItemData, getColorById, getIconById, getNameById } from "../common/items";
import { msToDayHourMin } from "../common/timeFormats";
import { openAlert } from "../commonAlert/openAlert";
import { DuobaoWeightCfg, type WheelPrize } from "../config/DuobaoWeightCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ClaimState } from "../widgets/Claimable";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import type { Note } from "./messages";
import { RotaryViewUI } from "./ui/wheelViews";
import type { WheelKind } from "./wheels";

/**
 * The least time between two clicks: one at 10000 blocks others until 10500.
 */
const COOL_DOWN_MS = 500;
/** Without an answer by then the line has gone. */
const ANSWER_MS = 5000;
const SECOND = 1000;
const LUCKY_SHOWN = 10;
const BOX_LIGHT = { x: -63, y: -63, scale: 0.8 };
const [PLAIN, SHORT] = ["#ffffff", "#ef432c"];

const refuse = (words: string): void => SystemNoticeManager.instance.addNotice(words, true);

/** A wheel that is turned for ingots: each draw brings points, and the points bring rewards. */
export abstract class RotaryPanel extends RotaryViewUI {
  protected abstract get wheel(): WheelKind;
  protected abstract get title(): string;
  protected abstract showPrizes(prizes: readonly WheelPrize[]): void;
  /** Shows where the luck has fallen, then goes on. */
  protected abstract play(ended: () => void): void;

  private bar!: ProgressBarCtrl;
  /**
   * In the order one, ten; showPrices finds them by that index.
   */
  private lights!: readonly ((isLit: boolean) => void)[];
  private readonly boxLight = CustomClip.createClip("qlfhAward", null, false);
  private lockedUntil = 0;
  /**
   * Stays true from the request until the gains are told or the wait runs out.
   */
  private isDrawing = false;
  /** What the wheel has yet to tell. */
  private won: readonly Note[] = [];

  protected override initialize(): void {
    super.initialize();
    this.bar = new ProgressBarCtrl(this.blessImg, this.blessImg.width, this.blessTxt);
    this.lights = [buttonLight(this.oneBtn), buttonLight(this.tenBtn)];
    this.boxLight.pos(BOX_LIGHT.x, BOX_LIGHT.y).scale(BOX_LIGHT.scale, BOX_LIGHT.scale);
    this.boxLight.mouseEnabled = false;
    // Index 0 puts the light behind the button's other children.
    this.caiQiReceiveBtn.addChildAt(this.boxLight, 0);
    const windows = WindowManager.instance;
    this.oneBtn.on("click", this, this.xunBaoHandler, [0]);
    this.tenBtn.on("click", this, this.xunBaoHandler, [1]);
    // The dialog gets a function, not the wheel itself, so it can ask for the wheel anew whenever
    // it needs it.
    this.caiQiReceiveBtn.on("click", this, () => windows.openDialog(this.wheel.windows.rewards, [() => this.wheel]));
    this.rankBtn.on("click", this, () => windows.openDialog(this.wheel.windows.ranking));
    this.myRecordBtn.on("click", this, () => this.wheel.ctrl.GetDuobaoNotes());
  }

  protected override addListeners(): void {
    super.addListeners();
    const { update, drawn, record, lucky } = this.wheel.model.events;
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, update, this, this.updateUI);
    // Money changes nothing but what can be paid, so the prices alone are drawn again.
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_MONEY", this, this.showPrices);
    this.addAutoListener(dispatcher, drawn, this, this.PayRewardRunReply);
    this.addAutoListener(dispatcher, record, this, this.openMyRecord);
    this.addAutoListener(dispatcher, lucky, this, this.updateSeverList);
    this.timerLoop(SECOND, this, this.activityHandler);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.activityHandler);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.wheel.ctrl.GetDuobaoInfo();
    this.wheel.ctrl.GetDuobaoServerBroadcast();
    // Shows what the model already holds; the answers to the two requests redraw it later through
    // their events.
    this.updateUI();
    this.updateSeverList();
  }

  /** What has been won is told even when nobody waits for the wheel. */
  protected override onCloseed(): void {
    // Closing may cut the show short, so the waiting notes are told here.
    this.showGains();
    for (const light of this.lights) light(false);
    this.boxLight.stop();
    super.onCloseed();
  }

  protected updateUI(): void {
    const { model, milestones, windows } = this.wheel;
    const [grade, state] = model.getgRade;
    this.titleTxt.text = this.title;
    this.showPrizes(DuobaoWeightCfg.instance.getDate(model.type, model.param));
    // A grade that the wheel's milestones don't list gives a need of 0, as before the first state,
    // when the grade is 0.
    this.bar.setProgress(model.score, milestones.find((row) => row.grade === grade)?.need ?? 0);
    this.boxDot.visible = this.boxLight.visible = state === ClaimState.ready;
    if (this.boxLight.visible) this.boxLight.play();
    else this.boxLight.stop();
    this.rankBtn.visible = windows.ranking > 0;
    this.showPrices();
    this.activityHandler();
  }

  private showPrices(): void {
    const { model, currency } = this.wheel;
    const held = getPropCountById(currency);
    this.oneImg.skin = this.tenImg.skin = getIconById(currency, true);
    for (const [i, [text, price]] of [
      [this.oneMoneytext, model._oneMoney] as const,
      [this.tenMoneytext, model._tenMoney] as const,
    ].entries()) {
      text.text = `${price}`;
      text.color = held >= price ? PLAIN : SHORT;
      // Before the first state the price is 0, which anyone could pay; the first condition keeps
      // the button dark then.
      this.lights[i]?.(price > 0 && held >= price);
    }
  }

  private activityHandler(): void {
    // restTm is the moment of the end, not a duration, so the time left is computed anew each
    // second.
    const left = this.wheel.model.restTm - GlobalData.serverTime;
    this.activityText.text = left > 0 ? `活动倒计时：${msToDayHourMin(left)}` : "活动已结束";
    this.activityText.color = left > 0 ? "#2be45c" : SHORT;
  }

  private updateSeverList(): void {
    // Takes the last ten rows and turns them round: of twelve rows, index 11 comes first and index
    // 2 last.
    const rows = (this.wheel.model.svrBroadcastList ?? []).slice(-LUCKY_SHOWN).reverse();
    // Without rows the ticker keeps what it shows.
    if (rows.length === 0) return;
    this.ticker.texts = rows.map(([name, itemId, count]) => {
      const item = formatHtmlStrByColor(getColorById(itemId), `${getNameById(itemId)}*${count}`);
      // The name was chosen by a player and goes into HTML, so it must be escaped.
      return `天赐鸿福,${formatHtmlStrByColor("#ffd592", escapeHtml(name))}获得了${item}`;
    });
  }

  private openMyRecord(): void {
    const { model, windows } = this.wheel;
    const notes = model.PayRewardNoteList ?? [];
    if (notes.length === 0) refuse("暂无记录");
    else WindowManager.instance.openDialog(windows.record, [notes]);
  }

  // ---- drawing

  private xunBaoHandler(kind: 0 | 1): void {
    // The first of two guards: this one slows down clicks, the one in the confirmation's callback
    // keeps a second draw from starting during the first.
    if (timer.now < this.lockedUntil) {
      refuse("操作过于频繁");
      return;
    }
    this.lockedUntil = timer.now + COOL_DOWN_MS;
    const { model, ctrl, currency } = this.wheel;
    useCurrencyConfirm(currency, kind === 0 ? model._oneMoney : model._tenMoney, () => {
      // Checked in the callback and not at the click, since another draw may have begun by the
      // time the player confirms.
      if (this.isDrawing) return;
      this.isDrawing = true;
      // If no answer comes, this releases the lock after five seconds; otherwise the button would
      // stay dead.
      this.timerOnce(ANSWER_MS, this, this.endDrawing);
      ctrl.DuobaoRun(kind);
    });
  }

  private endDrawing(): void {
    // Called by the timer itself as well as by showGains, so a timer still waiting must not fire
    // into a later draw.
    this.clearTimer(this, this.endDrawing);
    this.isDrawing = false;
    delayedPutInBag();
  }

  private PayRewardRunReply(): void {
    // The answer is here, so the time limit ends, but isDrawing stays true: a show may take longer
    // than the limit, and no other draw may start during it.
    this.clearTimer(this, this.endDrawing);
    this.won = this.wheel.model.getNoteList;
    // Several prizes go straight to the list; only a single one, or none, is played.
    if (this.won.length > 1) this.showGains();
    else this.play(() => this.showGains());
  }

  private showGains(): void {
    const { model, currency } = this.wheel;
    const { won } = this;
    // Emptied before anything is shown, so that a second call, such as the end of a show after
    // closing, doesn't tell the same prizes again.
    this.won = [];
    // Must come before the alert, whose buttons can start the next draw.
    this.endDrawing();
    if (won.length > 1) {
      // Its two buttons go through the same click handler, so cool-down and confirmation hold for
      // them too.
      openAlert(315, [
        formatItemData(won),
        [
          { label: "抽奖一次", cost: [currency, model._oneMoney], draw: () => this.xunBaoHandler(0) },
          { label: "抽奖十次", cost: [currency, model._tenMoney], draw: () => this.xunBaoHandler(1) },
        ],
      ]);
    } else showWon(won);
  }
}
