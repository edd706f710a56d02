/*
 * Runs the page of either plate; which one is settled by the window's id on opening. Taps and long
 * presses turn into requests to the controller, and each result comes back as an event with the
 * rewards lying in the model. From there rewards wait in `collected` while a long press gathers
 * them, then in `falling` while the balls are in the air, and landed() finally shows them. Closing
 * the page pushes both through the same end, so no reward goes untold.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { delayedPutInBag, openLackPropAlert, showWon } from "../bag/BagUtil";
import { ruleHelp } from "../common/alerts";
import { getPropCountById } from "../common/costs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getIconById, getNameById } from "../common/items";
import { BaopanCfg, PLATE_POOLS } from "../config/BaopanCfg";
import { WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { BtnGroup } from "../widgets/BtnGroup";
import { ActivityBaoPanCtrl } from "./ActivityBaoPanCtrl";
import { ActivityBaoPanModel, QIANKUN, TIANYUAN } from "./ActivityBaoPanModel";
import { dropBalls } from "./balls";
import type { PlateReward } from "./messages";
import { BaoPanViewUI, PlatePoolUI, POOLS_Y } from "./ui/BaoPanViewUI";

const RULES = 902521;
const SECOND_PLATE = 902522;
const TASKS = 902523;
const BAR = 504;
const [ENOUGH, SHORT] = ["#50ff28", "#ff5028"];
const [TEN, FIFTY, FROM_HUNDRED] = [10, 50, 100];
/** A finger that stays on the button for so long draws again and again. */
const HOLD_MS = 500;
/**
 * Five draws a second, the first of them at the end of the hold.
 */
const REPEAT_MS = 200;
/**
 * The wait after a long press, in which answers still under way can join the collected rewards.
 */
const SETTLE_MS = 300;
/**
 * Pool numbers start at 1, so pool 3 begins at 27 + 2 * 112 = 251.
 */
const [POOL_X, POOL_STEP] = [27, 112];

/** Balls fall over a plate into one of six pools. */
export class BaoPanPanel extends BaoPanViewUI {
  /**
   * Everything shown or drawn depends on this, so onOpened sets it first.
   */
  private type = QIANKUN;
  private readonly lists = new BtnGroup();
  private readonly pools: PlatePoolUI[] = [];
  /** What a long press has brought; null while nobody presses. */
  private collected: PlateReward[] | null = null;
  /** What the balls bring that still fall. */
  private readonly falling: PlateReward[] = [];
  private isPressed = false;
  /**
   * An index into the great prizes of the present plate; it can only be read together with `type`.
   */
  private shownGreat = 0;

  private get model(): ActivityBaoPanModel {
    return ActivityBaoPanModel.instance;
  }

  /**
   * 0 when the plate has no cost in the tables.
   */
  private get material(): number {
    return BaopanCfg.instance.getCfg(this.type)?.cost[0]?.[0] ?? 0;
  }

  private get held(): number {
    return getPropCountById(this.material);
  }

  protected override initialize(): void {
    super.initialize();
    // The cells are stored in the order of the pool numbers, so pool n is found at index n - 1
    // later on.
    for (const pool of PLATE_POOLS) {
      const cell = PlatePoolUI.create();
      cell.pos(POOL_X + (pool - 1) * POOL_STEP, POOLS_Y);
      cell.item.needTip = false;
      cell.on("click", this, this.showPool, [pool]);
      this.pools.push(this.plateBox.addChild(cell));
    }
    this.lists.setBtns(this.allBtn, this.ownBtn);
    this.btnWish1.on("mousedown", this, this.pressed);
    this.btnWish1.on("mouseup", this, this.released);
    // Leaving the button ends a long press but, unlike letting go on it, doesn't count as a tap.
    this.btnWish1.on("mouseout", this, this.stopLongPressDraw);
    // The batch is read at the click, as it changes with the material held.
    this.btnWish10.on("click", this, () => this.draw(this.batch));
    this.btnReward.on("click", this, () => WindowManager.instance.openDialog(TASKS));
    this.btnRuler.on("click", this, () => ruleHelp(RULES));
    this.bgImg.on("click", this, () => {
      this.reward.visible = false;
    });
    this.bigreward.leftBtn.on("click", this, this.turnGreat, [-1]);
    this.bigreward.rightBtn.on("click", this, this.turnGreat, [1]);
    this.bigreward.closeBtn.on("click", this, () => {
      this.bigreward.visible = false;
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "BAOPAN_INFO_UPDATE", this, this.refreshView);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.refreshView);
    this.addAutoListener(dispatcher, "BAOPAN_SERVER_LOG_UPDATE", this, this.updateSeverList);
    this.addAutoListener(dispatcher, "QIAN_KUN_BAO_PAN_DRAW_RESULT", this, this.handleDrawResult);
    this.addAutoListener(this.lists, "change", this, this.updateSeverList);
  }

  override onOpened(): void {
    super.onOpened();
    this.type = WindowConfig.instance.getFuncIDByPanelId(this.panelId) === SECOND_PLATE ? TIANYUAN : QIANKUN;
    this.titleTxt.text = this.type === TIANYUAN ? "天元宝盘" : "乾坤宝盘";
    this.btnReward.visible = this.type === TIANYUAN;
    this.reward.visible = false;
    this.lists.selectedIndex = 0;
    // Turning back by its own value returns the index to 0, for instance 2 - 2, and redraws the
    // great prize for the plate just chosen.
    this.turnGreat(-this.shownGreat);
    this.refreshView();
    ActivityBaoPanCtrl.instance.ReqGetPlateInfo();
    ActivityBaoPanCtrl.instance.ReqGetPlateServerRecord(this.type);
  }

  /** What has been won is told, whether he has seen the balls land or not. */
  protected override onCloseed(): void {
    // All three timers have to go, or draws and results would go on behind a closed page.
    this.clearTimer(this, this.startLongPressDraw);
    this.clearTimer(this, this.executeLongPressDraw);
    this.clearTimer(this, this.showCollected);
    this.isPressed = false;
    this.ballsBox.destroyChildren();
    // Rewards of a long press that were not shown yet join those whose balls still fall, so the
    // one call of landed() covers both.
    this.falling.push(...(this.collected ?? []));
    this.collected = null;
    this.landed();
    super.onCloseed();
  }

  // ---- what the page shows

  private refreshView(): void {
    const prizes = BaopanCfg.instance.prizesOf(this.type);
    for (const [i, cell] of this.pools.entries()) {
      // The third part of a reward is its pool, counted from 1, while `i` counts from 0.
      const own = prizes.filter(({ reward }) => reward[2] === i + 1);
      // A great prize stands for its pool if there is one, otherwise the first prize does; an
      // empty pool gives id 0 and clears the cell.
      const [itemId, count] = (own.find(({ isGreat }) => isGreat) ?? own[0])?.reward ?? [0, 0];
      cell.item.dataSource = itemId > 0 ? [itemId, count, 0, null] : null;
      cell.remain.text = this.type === TIANYUAN ? `剩余：${this.model.leftOf(i + 1)}` : "";
    }
    this.showBar();
    const { held, batch } = this;
    this.btnWish10.label = `探宝${batch}次`;
    this.cost0.skin = this.cost1.skin = getIconById(this.material, true);
    this.labHasCount.text = `${held}/1`;
    this.labHasCount0.text = `${held}/${TEN}`;
    this.labHasCount.color = held >= 1 ? ENOUGH : SHORT;
    this.labHasCount0.color = held >= TEN ? ENOUGH : SHORT;
    this.oneDot.visible = held >= 1;
    this.tenDot.visible = held >= TEN;
  }

  /**
   * Steps by -1 or 1 from the arrows. Past the ends there is no prize and the box hides; with
   * three great prizes the left arrow goes at index 0 and the right one at index 2.
   */
  private turnGreat(by: number): void {
    const great = BaopanCfg.instance.prizesOf(this.type).filter(({ isGreat }) => isGreat);
    this.shownGreat += by;
    const { reward } = great[this.shownGreat] ?? {};
    const { bigreward } = this;
    bigreward.visible = reward !== undefined;
    if (reward) bigreward.item.dataSource = [reward[0], reward[1], 0, null];
    bigreward.leftBtn.visible = this.shownGreat > 0;
    bigreward.rightBtn.visible = this.shownGreat < great.length - 1;
  }

  /**
   * The first plate measures luck against luckyPool, the second its spirit against the next task.
   * With 30 of 100 the bar is 504 * 0.3 = 151.2 wide and 70 are left; the luck text then says 71,
   * one draw more than fills the bar. Without a next task `need` is undefined: the bar is full and
   * its text empty.
   */
  private showBar(): void {
    const { model } = this;
    const isLuck = this.type === QIANKUN;
    const need = isLuck ? (BaopanCfg.instance.getCfg(QIANKUN)?.luckyPool ?? 0) : model.nextTask?.rewardCount;
    const value = isLuck ? model.progress : model.extraVal;
    this.imgProgress.width = BAR * (need ? Math.min(1, value / need) : 1);
    this.imgProgress.visible = this.imgProgress.width > 0;
    const name = isLuck ? "幸运值" : "灵力值";
    this.labProgress.text = need === undefined ? "" : `${name}: ${value} / ${need}`;
    const left = Math.max(0, (need ?? 0) - value);
    const promise = need === undefined ? "已获得全部奖励" : `再探宝${left}次可获得奖励`;
    this.times.text = isLuck ? `再探宝${left + 1}次必得大奖` : promise;
    this.taskDot.visible = model.isTaskDue;
  }

  /**
   * With 100 of the material the first plate offers 50 draws at once, with 99 still 10; the second
   * plate stays at 10.
   */
  private get batch(): number {
    return this.type === QIANKUN && this.held >= FROM_HUNDRED ? FIFTY : TEN;
  }

  /** All that lies in a pool, above it. */
  private showPool(pool: number): void {
    const cell = this.pools[pool - 1];
    if (!cell) return;
    const prizes = BaopanCfg.instance.prizesOf(this.type).filter(({ reward }) => reward[2] === pool);
    this.poolList.array = prizes.map(({ reward: [itemId, count] }) => [itemId, count, 0, null]);
    // Centres the box over the pool; the next lines then keep it on the page, 10 from the edge it
    // would cross.
    const x = cell.x + cell.width / 2 - this.reward.width / 2;
    const last = this.width - this.reward.width - 10;
    this.reward.pos(x < 0 ? 10 : Math.min(x, last), this.plateBox.y + cell.y - this.reward.height);
    this.reward.visible = true;
  }

  private updateSeverList(): void {
    // Reverses a copy, since the list belongs to the model.
    const wins = this.model.winsOf(this.type, this.lists.selectedIndex === 1).toReversed();
    if (wins.length === 0) return;
    this.ticker.texts = wins.flatMap(([name, items]) =>
      items.map(([itemId, count]) => {
        // The ticker's texts are html, so the player's name is escaped before the colour is put
        // round it; otherwise a "<" in a name would be read as markup.
        const who = formatHtmlStrByColor("#ffd592", escapeHtml(name));
        return `${who}获得${formatHtmlStrByColor(getColorById(itemId), `${getNameById(itemId)}x${count}`)}`;
      }),
    );
  }

  // ---- drawing

  /** As many as there is material for; the second plate holds no more than is left on it. */
  private draw(wanted: number): void {
    const { held } = this;
    const left = PLATE_POOLS.reduce((sum, pool) => sum + this.model.leftOf(pool), 0);
    // On the second plate a batch shrinks to what can be had: 10 wanted, 7 left and 4 held make 4.
    // The first plate doesn't shrink it, so 10 wanted with 4 held leads to the alert.
    const most = this.type === TIANYUAN && wanted > 1 ? Math.min(wanted, left, held) : wanted;
    // The lower bound of 1 sends a player with nothing held to the alert, even where the batch has
    // shrunk to 0.
    if (held < Math.max(1, most)) openLackPropAlert(this.material, 1);
    else ActivityBaoPanCtrl.instance.ReqReward(most, this.type);
  }

  private pressed(): void {
    this.isPressed = true;
    this.timerOnce(HOLD_MS, this, this.startLongPressDraw);
  }

  private released(): void {
    // A tap is a press let go before the hold ran out, so `collected` is still null. This must be
    // asked before the stop below, which clears isPressed.
    if (this.isPressed && !this.collected) this.draw(1);
    this.stopLongPressDraw();
  }

  private startLongPressDraw(): void {
    if (this.held < 1) {
      // Forgets the press, so that letting go afterwards doesn't count as a tap and open the alert
      // a second time.
      this.isPressed = false;
      openLackPropAlert(this.material, 1);
      return;
    }
    // Set before the first request, because handleDrawResult tells by it whether a result belongs
    // to a long press.
    this.collected = [];
    this.executeLongPressDraw();
    this.timerLoop(REPEAT_MS, this, this.executeLongPressDraw);
  }

  private executeLongPressDraw(): void {
    // The count is taken anew at each beat, so the press ends by itself when the material has run
    // out.
    if (this.held < 1) this.stopLongPressDraw();
    else ActivityBaoPanCtrl.instance.ReqReward(1, this.type);
  }

  private stopLongPressDraw(): void {
    this.clearTimer(this, this.startLongPressDraw);
    this.clearTimer(this, this.executeLongPressDraw);
    // Reached by letting go, by leaving the button and by running out of material, often one after
    // another. isPressed is cleared just below, so a later call doesn't start the wait again.
    if (this.isPressed && this.collected) this.timerOnce(SETTLE_MS, this, this.showCollected);
    this.isPressed = false;
  }

  /** Equal things from the same pool together. */
  private showCollected(): void {
    // The key holds the item and the pool: 2 and 3 of an item from pool 1 become 5, while the same
    // item from pool 2 stays apart, since its ball falls elsewhere.
    const sums = new Map<string, PlateReward>();
    for (const [itemId, count, pool] of this.collected ?? []) {
      const key = `${itemId} ${pool}`;
      sums.set(key, [itemId, count + (sums.get(key)?.[1] ?? 0), pool]);
    }
    // Cleared before showing, so any result that comes from now on is shown by itself.
    this.collected = null;
    this.showResult([...sums.values()]);
  }

  /**
   * During a long press the balls fall for each result, but nothing is told yet; the rewards are
   * only gathered. Otherwise the result goes the whole way at once.
   */
  private handleDrawResult(): void {
    const { rewardList } = this.model;
    if (this.collected) {
      this.collected.push(...rewardList);
      if (!this.selectjump.selected) this.drop(rewardList);
    } else this.showResult(rewardList);
  }

  private showResult(rewards: readonly PlateReward[]): void {
    // Stored before the balls start, so closing the page in mid-fall still finds the rewards.
    this.falling.push(...rewards);
    if (this.selectjump.selected) this.landed();
    else this.drop(rewards, () => this.landed());
  }

  private landed(): void {
    delayedPutInBag();
    // Empties the list while taking it. When several drops overlap, the first to end shows
    // everything and the later ones find nothing, so no reward is shown twice.
    const rewards = this.falling.splice(0);
    if (rewards.length === 0) return;
    showWon(rewards);
    // The player's new wins are not in the lists held so far, so they are asked for again.
    ActivityBaoPanCtrl.instance.ReqGetPlateServerRecord(this.type);
  }

  private drop(rewards: readonly PlateReward[], end = (): void => {}): void {
    // One ball for each pool hit, however many rewards came from it.
    const pools = [...new Set(rewards.map(([, , pool]) => pool))];
    dropBalls(this.ballsBox, pools, (pool) => this.landingOf(pool), end);
  }

  private landingOf(pool: number): { readonly x: number; readonly y: number } {
    // Aims at the middle of the pool, less 21 to the left: for pool 1 that is 27 + 56 - 21 = 62,
    // for pool 3 it is 286.
    return { x: POOL_X + (pool - 1) * POOL_STEP + POOL_STEP / 2 - 21, y: POOLS_Y - 40 };
  }
}
