/*
 * Holds what the draw pages have in common: two draw buttons with their costs, the running prizes,
 * the lines about wins and the countdown. A subclass supplies the row, the end and the wins, and
 * says how to ask, draw and show. A press leaves the draw in pending, may wait for an animation,
 * and then fire() makes it; pending and askedUntil together keep a second tap from drawing twice.
 * refresh() follows changes of the bag and whatever events the subclass listens to, and does
 * nothing while there is no row.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { timer } from "../../engine/time/Timer";
import { ActivityCizhouModel } from "../activity_cizhou/ActivityCizhouModel";
import { openLackPropAlert } from "../bag/BagUtil";
import { ruleHelp } from "../common/alerts";
import { getPropCountById } from "../common/costs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getIconById, getItemNameById } from "../common/items";
import { updateCdTxt } from "../common/timeFormats";
import { type DrawRow, showOdds } from "../commonAlert/odds";
import type { Prize } from "../commonAlert/openAlert";
import { WindowConfig } from "../core/WindowConfig";
import type { Win } from "./messages";
import { RewardCell } from "./RewardCell";
import { FestivalDrawUI } from "./ui/FestivalDrawUI";

const [ENOUGH, SHORT] = ["#50ff28", "#ff5028"];
const [TEXT_OF_DRAW, SECOND, SHOWN] = [2, 1000, 6];
/**
 * Both the usual batch and the number of tickets from which the second button counts as
 * affordable.
 */
const TEN = 10;
/** Until the answer has come, a second tap is part of the first. */
const ANSWER_MS = 1000;

/**
 * One line for each item, so a win of two items gives two. The name is escaped because the line is
 * HTML and a "<" in it would be read as markup.
 */
const linesOf = ([name, items]: Win): string[] =>
  items.map(
    ([id, count]) =>
      formatHtmlStrByColor("#ffd592", escapeHtml(name)) +
      formatHtmlStrByColor("#ffffff", "获得") +
      formatHtmlStrByColor(getColorById(id), `${getItemNameById(id)}x${count}`),
  );

/** A draw of the festival. Its kinds say what is drawn, for what, and what stands in the middle. */
export abstract class FestivalDrawPage extends FestivalDrawUI {
  protected abstract readonly title: string;
  protected abstract readonly rule: number;
  protected abstract readonly background: string;
  /** What can be won now. */
  protected abstract get row():
    | (DrawRow & { readonly cost: readonly (readonly [itemId: number, count: number])[] })
    | null;
  protected abstract get end(): number;
  protected abstract get wins(): readonly Win[];
  /**
   * The pool that was last put into the strip, kept only for comparison.
   */
  private running: readonly Prize[] | null = null;
  /** A draw that waits for the end of its animation. */
  private pending: (() => void) | null = null;
  /**
   * Time on the timer's clock before which presses are ignored.
   */
  private askedUntil = 0;

  protected abstract draw(count: number): void;
  protected abstract ask(): void;
  protected abstract show(): void;

  protected showChances(): void {
    if (this.row) showOdds(this.row);
  }

  /** How long the draw is shown before it is made. */
  protected animate(_count: number): number {
    // 0 means no wait: the draw is made within the press.
    return 0;
  }

  protected batchOf(held: number): number {
    // From 100 tickets on it is 50; with 99 it is 10, and with 3 it is 10 too, so that press()
    // reports the lack.
    return held >= 100 ? 50 : TEN;
  }

  protected get funcId(): number {
    return WindowConfig.instance.getFuncIDByPanelId(this.panelId);
  }

  /** What the second button says that it takes. */
  protected askedFor(batch: number): number {
    return batch;
  }

  protected get ticket(): number {
    // Item id of the first cost, or 0 without a row.
    return this.row?.cost[0]?.[0] ?? 0;
  }

  protected override initialize(): void {
    super.initialize();
    this.rewards.setItemRender(RewardCell);
    Object.assign(this.rewards, { scrollDir: 2, count: SHOWN, space: 8 });
    this.imgBg.skin = this.background;
    this.btnRuler.on("click", this, () => ruleHelp(this.rule));
    this.btnReward.on("click", this, this.showChances);
    this.btnWish1.on("click", this, () => this.press(1));
    // The batch is worked out at the tap from the tickets then held, by the same rule that labels
    // the button in refresh().
    this.btnWish10.on("click", this, () => this.press(this.batchOf(getPropCountById(this.ticket))));
    // Parts that only some pages need. They start hidden, and the subclass or ModelShow turns them
    // on.
    for (const part of [this.btnLeft, this.btnRight, this.bubbleBox, this.imgSton, this.selectjump])
      part.visible = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.refresh);
    this.timerLoop(SECOND, this, this.showEnd);
  }

  /** Whoever leaves during the animation has drawn all the same. */
  protected override removeListeners(): void {
    this.clearTimer(this, this.showEnd);
    this.fire();
    super.removeListeners();
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = this.title;
    super.onOpened();
    // The answer comes later by an event, so the lines below show what the model already holds.
    this.ask();
    this.refresh();
    this.showWins();
    this.showEnd();
  }

  protected refresh(): void {
    const { row, ticket } = this;
    if (!row) return;
    this.show();
    const held = getPropCountById(ticket);
    const batch = this.batchOf(held);
    for (const icon of [this.cost0, this.cost1]) icon.skin = getIconById(ticket, true);
    this.labHasCount.text = `${held}/1`;
    this.labHasCount.color = held >= 1 ? ENOUGH : SHORT;
    this.labHasCount0.text = `${held}/${this.askedFor(batch)}`;
    // TEN is right for a batch of 50 as well, since that is offered only from 100 tickets on.
    this.labHasCount0.color = held >= TEN ? ENOUGH : SHORT;
    this.rp1.visible = held >= 1;
    this.rp10.visible = held >= TEN;
    const labelOf = (count: number): string =>
      ActivityCizhouModel.instance.getActivityFormatStr(this.funcId, TEXT_OF_DRAW, count);
    this.btnWish1.label = labelOf(1);
    this.btnWish10.label = labelOf(batch);
  }

  /** All that can be won now, running by. It goes on where it was while that stays the same. */
  protected showRewards({ bigaward, pool }: DrawRow): void {
    // Compares the array itself and not its contents, so a subclass must hand over the same pool
    // each time. A fresh copy would fill the strip anew at each refresh.
    if (this.running === pool) return;
    this.running = pool;
    this.rewards.datas = [...bigaward, ...pool];
  }

  protected showWins(): void {
    // The last win in the list is shown first. toReversed() makes a copy, so the model's list
    // keeps its order.
    const texts = this.wins.toReversed().flatMap(linesOf);
    // Without wins the ticker keeps what it had.
    if (texts.length > 0) this.ticker.texts = texts;
  }

  private press(count: number): void {
    // The first test covers the animation, the second the time after the request has gone out.
    if (this.pending || timer.now < this.askedUntil) return;
    // Checked before the animation, so that nothing plays for a draw that can't be paid. One draw
    // takes one ticket.
    if (getPropCountById(this.ticket) < count) {
      openLackPropAlert(this.ticket, 1);
      return;
    }
    // Set before the wait is known, because fire() makes only what it finds here.
    this.pending = () => this.draw(count);
    // Whoever ticked the box for skipping gets no wait, and the animation isn't even started.
    const wait = this.selectjump.selected ? 0 : this.animate(count);
    if (wait > 0) this.timerOnce(wait, this, this.fire);
    else this.fire();
  }

  /** Makes the draw that waits. */
  protected fire(): void {
    // fire() may be called before its time, on leaving for instance. A timer left running could
    // then cut short the animation of a later press.
    this.clearTimer(this, this.fire);
    const draw = this.pending;
    // Emptied before the draw is made, so a second call finds nothing and one press gives one
    // draw.
    this.pending = null;
    if (!draw) return;
    this.askedUntil = timer.now + ANSWER_MS;
    draw();
  }

  private showEnd(): void {
    const { end } = this;
    // An end of 0 means that no state has come yet, and the label stays hidden.
    this.labTime.visible = end > 0;
    const isOver = end < GlobalData.serverTime;
    // Must come before the text is read below: it writes the bare time, to which the words are
    // then added. Otherwise they would pile up second by second.
    updateCdTxt(this.labTime, end);
    this.labTime.text = isOver ? "活动已结束" : `活动倒计时：${this.labTime.text}`;
    this.labTime.color = isOver ? SHORT : ENOUGH;
  }
}
