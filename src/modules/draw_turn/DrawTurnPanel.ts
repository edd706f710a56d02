/*
 * Shows one of the two wheels and turns a click into a draw. A click passes the checks for haste,
 * price and a free wheel, then goes to the server; the answer comes back through the model as an
 * event, the light runs to the prize, and the reward is shown when it stops. Whether a draw is
 * under way follows from `askedAt` and the spin together, and as long as it is, the marks on won
 * prizes stay frozen. `turnId` has to be set on opening before anything is placed or asked, since
 * positions, prices and requests depend on it.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { timer } from "../../engine/time/Timer";
import { BagModel } from "../bag/BagModel";
import { delayedPutInBag, openLackPropAlert, showWon } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getIconById, getNameById } from "../common/items";
import { openAlert } from "../commonAlert/openAlert";
import { DrawTurnUnitCfg } from "../config/DrawTurnUnitCfg";
import { WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { LapSpin } from "../widgets/LapSpin";
import { DrawTurnCtrl } from "./DrawTurnCtrl";
import { DrawTurnModel, PETS, ROUNDS } from "./DrawTurnModel";
import type { Reward } from "./messages";
import { DrawTurnViewUI, MIDDLE_X, MIDDLE_Y, RADIUS, SLOTS } from "./ui/DrawTurnViewUI";

type Unit = RowOf<"draw_turn_unit">;

const [WISH, LOG] = [902519, 902520];
const PET_WHEEL = 902518;
const TEN = 10;
/**
 * Two clicks on the draw buttons must lie at least this far apart, whether or not the first led to
 * a draw.
 */
const THROTTLE_MS = 500;
/**
 * How long a draw counts as unanswered; after that the wheel accepts clicks again.
 */
const WAIT_MS = 2000;
/** A wheel that has been emptied is seen for a moment. */
const EMPTY_MS = 2000;
const [ENOUGH, SHORT] = ["#6bda8d", "#ef432c"];
const STEP = 360 / SLOTS;
/**
 * Has to equal the width of `_costProcessBar` in the layout, or a full bar would miss the end of
 * its background.
 */
const BAR = 380;
/**
 * Literal numbers rather than a range, so that names such as `slot${number}` are checked against
 * the layout's fields.
 */
const NUMBERS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const;

const recordOf = ([itemId, count]: Reward): ItemRecord => [itemId, count, 0, null];

/**
 * A wheel of twelve prizes that goes round by round: once all its big prizes have been won, the next round begins. The
 * pets' wheel gives each of its prizes once, and goes on by itself.
 */
export class DrawTurnPanel extends DrawTurnViewUI {
  private turnId = ROUNDS;
  /** Since when a draw waits for its answer: marks stay as they are until the wheel has shown it. */
  private askedAt = Number.NEGATIVE_INFINITY;
  private lockedUntil = 0;
  private readonly spin = new LapSpin({ count: SLOTS, from: 5, slowFrom: 7 }, (place) => this.point(place));

  private get model(): DrawTurnModel {
    return DrawTurnModel.instance;
  }

  private get round(): number {
    return this.model.roundOf(this.turnId);
  }

  /**
   * Rows without an item are dropped before slots are counted, so the index here is the slot's
   * number less one. Both the display and the search for the light's target rely on this same
   * order.
   */
  private get units(): readonly Unit[] {
    return (DrawTurnUnitCfg.instance.getCfg(this.turnId, this.round) ?? []).filter(({ item }) => item.length > 0);
  }

  /**
   * The click handlers read `turnId` and `round` when they run, so they follow whichever wheel the
   * page was opened for.
   */
  protected override initialize(): void {
    super.initialize();
    const windows = WindowManager.instance;
    this.oneBtn.on("click", this, this.xunBaoHandler, [0]);
    this.tenBtn.on("click", this, this.xunBaoHandler, [1]);
    this.nextroundBtn.on("click", this, () => DrawTurnCtrl.instance.DrawTurnJumpReq(this.turnId));
    this.selItemBgImg.on("click", this, () => windows.openDialog(WISH, { turnid: this.turnId, round: this.round }));
    this.LogBtn.on("click", this, () => windows.openDialog(LOG, [this.turnId]));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of ["DRAW_TURN_UPDATE", "DRAW_TURN_NEXT_ROUND", "BAG_UPDATE"] as const) {
      this.addAutoListener(dispatcher, event, this, this.updateUI);
    }
    this.addAutoListener(dispatcher, "DRAW_TURN_RUNREPLY", this, this.PayRewardRunReply);
    this.addAutoListener(dispatcher, "DRAW_TURN_LOG_UPDATE", this, this.updateSeverList);
  }

  override onOpened(): void {
    super.onOpened();
    // Comes first: the angles, the requests and the updates below depend on it.
    this.turnId = WindowConfig.instance.getFuncIDByPanelId(this.panelId) === PET_WHEEL ? PETS : ROUNDS;
    this.titleTxt.text = this.turnId === PETS ? "灵宠转盘" : "夺宝转盘";
    for (const number of NUMBERS) {
      const { x, y } = this.placeOf(number - 1);
      this[`slot${number}`].pos(x, y);
    }
    this.xuanZhonImg.visible = false;
    this.pointerImg.rotation = this.angleOf(0);
    DrawTurnCtrl.instance.DrawTurnRecordReq(this.turnId);
    // Draws what the model already holds, without waiting for the record that has just been
    // requested.
    this.updateUI();
    this.updateSeverList();
    // A pets' wheel that is already known to be empty asks for its next round at once.
    this.toNextRound();
  }

  /** What has been won is told even when nobody waits for the wheel. */
  protected override onCloseed(): void {
    // The spin has to end first, because `endWaiting` returns early while the light is running.
    this.spin.skip();
    this.endWaiting();
    this.toNextRound();
    super.onCloseed();
  }

  /** The first slot of the rounds stands below, that of the pets above; all others follow clockwise. */
  private angleOf(place: number): number {
    // Twelve slots lie 30 degrees apart. Place 3 is at 90 degrees on the pets' wheel, to the
    // right, and at 270 on the other, to the left.
    return (place * STEP + (this.turnId === PETS ? 0 : 180)) % 360;
  }

  /**
   * Angles count clockwise from the top while y grows downwards, hence sine for x and minus cosine
   * for y. Place 0 of the pets gives (360, 213), that of the rounds (360, 737).
   */
  private placeOf(place: number): { readonly x: number; readonly y: number } {
    const angle = (this.angleOf(place) * Math.PI) / 180;
    return { x: MIDDLE_X + RADIUS * Math.sin(angle), y: MIDDLE_Y - RADIUS * Math.cos(angle) };
  }

  private point(place: number): void {
    const { x, y } = this.placeOf(place);
    this.xuanZhonImg.pos(x, y);
    this.xuanZhonImg.visible = true;
    this.pointerImg.rotation = this.angleOf(place);
  }

  // ---- what the page shows

  private get isBusy(): boolean {
    // With `askedAt` at minus infinity the difference is infinite, so no draw counts as waiting.
    return this.spin.isRunning || timer.now - this.askedAt < WAIT_MS;
  }

  private updateUI(): void {
    const [, , wish = 0] = this.model.getDatabyid(this.turnId) ?? [];
    const [wished] = DrawTurnUnitCfg.instance.getCfgById(wish)?.item ?? [];
    this.roundTxt.text = `第${this.round}轮`;
    this.selItemTxt.text = wished ? "心愿概率+30%" : "选择心愿up";
    this.seliconImg.skin = wished ? getIconById(wished[0]) : "";
    this.showCost();
    this.showReward();
  }

  /**
   * The pets' wheel has no draw of ten, and swaps its button for a progress bar while the player
   * holds too little.
   */
  private showCost(): void {
    const { oneItem, oneCount, tenItem, tenCount } = this.model.getCostinfo(this.turnId, this.round);
    const held = getPropCountById(oneItem);
    const isPets = this.turnId === PETS;
    const isShort = isPets && held < oneCount;
    this.oneMoneyImg.skin = getIconById(oneItem, true);
    this.tenMoneyImg.skin = getIconById(tenItem, true);
    // With 7 held at a price of 3, the pets' wheel announces 2 draws. A price of 0 takes the other
    // branch, which avoids dividing by it.
    this.oneMoneytext.text = isPets && oneCount > 0 ? `可抽奖${Math.floor(held / oneCount)}次` : `${held}/${oneCount}`;
    this.tenMoneytext.text = `${held}/${tenCount}`;
    this.oneMoneytext.color = held >= oneCount ? ENOUGH : SHORT;
    this.tenMoneytext.color = held >= tenCount ? ENOUGH : SHORT;
    this.oneDot.visible = held >= oneCount;
    this.tenBtn.visible = this.tenMoneyImg.visible = this.tenMoneytext.visible = !isPets;
    this.oneBtn.visible = this.oneMoneyImg.visible = this.oneMoneytext.visible = !isShort;
    this.oneBtn.x = isPets ? 260 : 120;
    this.oneMoneyImg.x = this.oneBtn.x + (isPets ? 20 : 40);
    this.oneMoneytext.x = this.oneMoneyImg.x + 40;
    this.costBox.visible = isShort;
    if (!isShort) return;
    this.costItem.dataSource = [oneItem, 0, 0, null];
    this.desc.text = `集齐${oneCount}个${getNameById(oneItem)}可进行一次抽奖！`;
    // Holding 3 of 5 gives 380 * 3 / 5 = 228. The bar can't overrun, as this point is reached only
    // with less than the price in hand.
    this._costProcessBar.width = (BAR * held) / Math.max(1, oneCount);
    this._costProcessBar.visible = held > 0;
    this.costTxt.text = `${held}/${oneCount}`;
  }

  /**
   * Ids of the units won at least once in this round; entries with a count of 0 don't qualify, and
   * without a record the set is empty.
   */
  private get won(): ReadonlySet<number> {
    const [, , , counts = []] = this.model.getDatabyid(this.turnId) ?? [];
    return new Set(counts.flatMap(([unitId, count]) => (count > 0 ? [unitId] : [])));
  }

  private get isFull(): boolean {
    const { units, won } = this;
    const big = units.filter(({ isDrop }) => isDrop > 0);
    // `every` is true for an empty list, so without the length check a wheel with no configured
    // big prizes would count as finished.
    return big.length > 0 && big.every(({ unitId }) => won.has(unitId));
  }

  private showReward(): void {
    const { units, won, isBusy } = this;
    for (const number of NUMBERS) {
      const unit = units[number - 1];
      this[`slot${number}`].visible = unit !== undefined;
      if (!unit) continue;
      const [reward = [0, 0]] = unit.item;
      const item = this[`item${number}`];
      item.data = recordOf(reward);
      item.setShowBigPrize(this.turnId === PETS ? unit.startLimit > 0 : unit.isDrop > 0);
      // Left untouched during a draw, so that a record arriving early doesn't give the result
      // away, and the last free slot can still be found by its missing mark.
      if (!isBusy) this[`stateImg${number}`].visible = unit.isDrop > 0 && won.has(unit.unitId);
    }
    this.nextroundBtn.visible = !isBusy && this.isFull && this.turnId !== PETS;
  }

  /**
   * Names the first reward of a win and leaves out wins without one. The player's name is escaped
   * because the line is built as HTML.
   */
  private updateSeverList(): void {
    this.ticker.texts = this.model.getLogDate(this.turnId).flatMap(([, , name, [reward]]) => {
      if (!reward) return [];
      const item = formatHtmlStrByColor(getColorById(reward[0]), `${getNameById(reward[0])}*${reward[1]}`);
      const [greeting, got] = ["天赐鸿福,", "获得了"].map((words) => formatHtmlStrByColor("#ffce7c", words));
      return [`${greeting}${formatHtmlStrByColor("#ffffff", escapeHtml(name))}${got}${item}`];
    });
  }

  // ---- drawing

  private xunBaoHandler(kind: 0 | 1): void {
    if (timer.now < this.lockedUntil) {
      SystemNoticeManager.instance.addNotice("操作过于频繁", true);
      return;
    }
    this.lockedUntil = timer.now + THROTTLE_MS;
    const { oneItem, oneCount, tenCount } = this.model.getCostinfo(this.turnId, this.round);
    const price = kind === 0 ? oneCount : tenCount;
    const missing = price - getPropCountById(oneItem);
    if (missing > 0) openLackPropAlert(oneItem, missing);
    else if (!this.isBusy && !this.isEmpty) {
      // Set before the request goes out, so that a further click finds the wheel busy.
      this.askedAt = timer.now;
      // Without an answer the line has gone, and the page goes on as the server has it.
      this.timerOnce(WAIT_MS, this, this.endWaiting);
      DrawTurnCtrl.instance.DrawTurnRollReq(this.turnId, kind === 0 ? 1 : TEN);
    }
  }

  /**
   * Runs when the answer fails to come, and on closing. If the light is still running, releasing
   * the items and refreshing is left to `anend`.
   */
  private endWaiting(): void {
    this.clearTimer(this, this.endWaiting);
    this.askedAt = Number.NEGATIVE_INFINITY;
    if (this.spin.isRunning) return;
    delayedPutInBag();
    this.updateUI();
  }

  /** The light runs to what was drawn last; the last prize of a round is the one that was left. */
  private PayRewardRunReply(): void {
    // Taking the roll also tells the model that this page will show it; a roll left there is
    // announced at once. A draw on the other wheel yields null here.
    const roll = this.model.takeRoll(this.turnId);
    if (!roll) return;
    const [, units, rewards] = roll;
    this.clearTimer(this, this.endWaiting);
    this.askedAt = Number.NEGATIVE_INFINITY;
    const isLast = units.length === 0;
    // The last prize comes without a unit, so its slot is the visible one that has no mark yet.
    // Otherwise the last unit drawn decides, which for ten draws is the tenth.
    const place = isLast
      ? NUMBERS.findIndex((number) => this[`slot${number}`].visible && !this[`stateImg${number}`].visible)
      : this.units.findIndex(({ unitId }) => unitId === units.at(-1));
    const end = (): void => this.anend(rewards, isLast);
    // A prize that has no slot on this wheel is still handed out, just without the light.
    if (place < 0) end();
    else {
      this.spin.run(place, end);
      if (this.backClipRadio.selected) this.spin.skip();
    }
  }

  /**
   * Closes a draw: releases the items held back, refreshes the page and shows the rewards. Ten or
   * more open a window whose buttons lead back through `xunBaoHandler`, so its checks apply there
   * too.
   */
  private anend(rewards: readonly Reward[], isLast: boolean): void {
    const bag = BagModel.instance;
    // Pets that can be activated say themselves that they were won.
    const pets = this.turnId === PETS ? bag.clearDelayedItems() : [];
    const offered = pets.filter(([, , record]) => bag.checkShowActiveItem(record));
    delayedPutInBag();
    this.updateUI();
    if (rewards.length >= TEN) {
      const { oneItem, oneCount, tenCount } = this.model.getCostinfo(this.turnId, this.round);
      openAlert(315, [
        rewards.map(recordOf),
        [
          { label: "抽奖一次", cost: [oneItem, oneCount], draw: () => this.xunBaoHandler(0) },
          { label: "抽奖十次", cost: [oneItem, tenCount], draw: () => this.xunBaoHandler(1) },
        ],
      ]);
    } else if (offered.length === 0) showWon(rewards);
    // Has an effect on the pets' wheel alone, since `toNextRound` asks for nothing unless
    // `isEmpty` holds.
    if (isLast) this.timerOnce(EMPTY_MS, this, this.toNextRound);
  }

  /** Nothing is left on the pets' wheel. */
  private get isEmpty(): boolean {
    // The other wheel is never empty in this sense: even when full it accepts draws until the
    // player moves on.
    return this.turnId === PETS && this.isFull;
  }

  /** The pets' wheel goes on by itself, also when its page was closed meanwhile. */
  private toNextRound(): void {
    // Closing the page calls this before the timer is due; without clearing it, the next round
    // could be requested twice.
    this.clearTimer(this, this.toNextRound);
    if (this.isEmpty) DrawTurnCtrl.instance.DrawTurnJumpReq(this.turnId);
  }
}
