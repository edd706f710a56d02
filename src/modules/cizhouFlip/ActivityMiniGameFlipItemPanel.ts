/*
 * Shows the board of cards and turns taps, or a chain of automatic turns, into requests to the
 * controller. Nothing is turned over locally: the answer changes the model, its event redraws the
 * board, and a delayed second event picks the next card while automatic turning is on. When the
 * big reward is found, the panel reveals the rest and ignores updates until the gains window
 * closes, then draws whatever the model holds by then. What was drawn last is remembered per card,
 * so that only newly opened cards are shown as new.
 */
import { GlobalData } from "../../base/GlobalData";
import type { CheckBox } from "../../engine/ui/CheckBox";
import type { ActivityItemRewardPreviewDialogPanelVO, ItemRewardChoosePanelVO } from "../activity_cizhou/rewardDialogs";
import { openBagItemTip, openLackPropAlert } from "../bag/BagUtil";
import { ruleHelp } from "../common/alerts";
import { getPropCountById } from "../common/costs";
import { formatItemData, getIconById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { updateCdTxt } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { getItemTipModelInfo } from "../item/ItemUtil";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ActivityGameFlipCtl } from "./ActivityGameFlipCtl";
import { ActivityGameFlipModel } from "./ActivityGameFlipModel";
import { FlipCell } from "./FlipCell";
import type { OpenCell } from "./messages";
import { ActivityMiniGameFlipItemUI } from "./ui/ActivityMiniGameFlipItemUI";

/**
 * CHOICE and GAINS must equal the ids in ActivityGameFlipCtl, which closes the one and opens the
 * other; panelClosed would otherwise never recognise the gains.
 */
const [CHOICE, PREVIEW, GAINS, RULE, SECOND] = [2671, 2672, 212, 20093, 1000];
const [ENOUGH, SHORT] = ["#2be45e", "#ef432c"];
/**
 * BEST_LAYER is the layer whose big award is advertised. GAP lies between cards, and CELL is the
 * side of an unscaled card, by which the wanted size is divided.
 */
const [BEST_LAYER, GAP, CELL] = [15, 8, 120];
const NOT_WOKEN = "common/img_odds_weijihuo.png";

/**
 * What was last drawn for one card; null stands for face down.
 */
type Shown = readonly [isNew: boolean, opened: OpenCell | null];

/** The player chooses what he wants, then turns cards until he has found it. */
export class ActivityMiniGameFlipItemPanel extends ActivityMiniGameFlipItemUI {
  /**
   * Empty means that this layer has not been drawn yet, so the next drawing shows no card as new.
   */
  private _rewardsArr: Shown[] = [];
  /**
   * Cards are made once and reused by index on every layer; surplus ones are hidden, not removed.
   */
  private readonly cells: FlipCell[] = [];
  /**
   * The layer drawn last, 0 for none; a difference from the model's layer is how a new layer is
   * noticed.
   */
  private shownLayer = 0;
  private pointsAtBest = false;
  /** The next layer waits until the player has seen what this one brought. */
  private isCelebrating = false;

  private get model(): ActivityGameFlipModel {
    return ActivityGameFlipModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.btnRule.on("click", this, () => ruleHelp(RULE));
    for (const part of [this.goBigRewardEmpty, this.btnSwitch]) part.on("click", this, this.chooseBig);
    for (const part of [this.btnRewardPreview, this.goTip]) part.on("click", this, this.preview);
    // The box is switched first, then the callback runs, so showItemCost already reads the new
    // state.
    this.btnAutoBuy.on("click", this, () => this.toggle(this.btnAutoBuy, () => this.showItemCost()));
    this.btnAutoFlip.on("click", this, () => this.toggle(this.btnAutoFlip, () => this.autoFlip()));
    this.imgCost.on("click", this, () => openBagItemTip([this.cost[0], 1, 0, null]));
    this.imgCostCurrency.on("click", this, () => openBagItemTip([this.price[0], 1, 0, null]));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "ActivityMiniGame_FlipItemUpdate", this, this.refresh);
    this.addAutoListener(dispatcher, "ActivityMiniGame_FlipBigReward", this, this.showAll);
    this.addAutoListener(dispatcher, "ActivityMiniGame_FlipNormalReward", this, this.flipNext);
    this.addAutoListener(dispatcher, "ActivityMiniGame_FlipRefused", this, this.stopFlipping);
    // Cost and holdings are shown anew on each change of the bag, without redrawing the cards.
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.showItemCost);
    this.addAutoListener(dispatcher, "PANEL_CLOSE", this, this.panelClosed);
    this.timerLoop(SECOND, this, this.showTime);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showTime);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // Each opening starts with both boxes off and no celebration left over, so nothing is paid in
    // currency or turned by itself unasked.
    this.btnAutoBuy.selected = this.btnAutoFlip.selected = this.isCelebrating = false;
    this.shownLayer = 0;
    this._rewardsArr = [];
    this.pointsAtBest = this.model.needShowTip();
    ActivityGameFlipCtl.instance.askBoard();
    // Draws what the model already knows without waiting for the answer just asked for; that
    // answer triggers another refresh.
    this.refresh();
    this.showTime();
  }

  // ---- what is shown

  private refresh(): void {
    const { model } = this;
    // Layer 0 means that no board has come yet. During a celebration the new board may already be
    // in the model, but it must not replace the revealed cards.
    if (model.curlevel === 0 || this.isCelebrating) return;
    // A new layer needs its own choice of reward, so automatic turning ends here, and the memory
    // of the old cards is dropped so that none are taken for open.
    if (this.shownLayer !== model.curlevel) {
      this.btnAutoFlip.selected = false;
      this._rewardsArr = [];
    }
    this.shownLayer = model.curlevel;
    this.txtLevel.text = `${model.getActivityText(2)}${model.curlevel}层`;
    this.txtAutoFlip.text = model.getActivityText(3);
    const big = model.bigReward;
    this.goBigRewardEmpty.visible = !big;
    this.itemBig.visible = big !== null;
    if (big) this.itemBig.dataSource = [...big, 0, null];
    // Who has begun a layer keeps to his choice.
    this.btnSwitch.visible = big !== null && model.wallList.length === 0;
    this.goFinish.visible = model.isAllLevelComplete();
    this.list.visible = !this.goFinish.visible;
    this.txtLeft.text = `剩余牌数：${Math.max(0, model.TotalRewards - model.wallList.length)}/${model.TotalRewards}`;
    this.showItemCost();
    this.updateRewardTip();
    this.showBoard(model.wallList);
  }

  private showBoard(opened: readonly OpenCell[]): void {
    const { TotalRewards } = this.model;
    // The board is laid out as a square where possible: 49 cards give 7 columns. At least one
    // column avoids dividing by zero below.
    const columns = Math.max(1, Math.round(Math.sqrt(TotalRewards)));
    // There is one gap fewer than columns, so a gap is added before dividing and taken off each
    // share. With 7 columns a list 552 wide would give (552 + 8) / 7 - 8 = 72.
    const size = (this.list.width + GAP) / columns - GAP;
    const isFirst = this._rewardsArr.length === 0;
    // Opened cells arrive in any order, so they are looked up by their index, the first entry of
    // each.
    const known = new Map(opened.map((cell) => [cell[0], cell]));
    // Runs past the present board to any cards left from a larger one, so that those are hidden.
    for (let i = 0; i < Math.max(TotalRewards, this.cells.length); i++) {
      const cell = this.cellAt(i);
      cell.visible = i < TotalRewards;
      const now = known.get(i) ?? null;
      // New means open now but not at the last drawing, and never on the first drawing of a layer,
      // when the cards opened earlier are all shown plainly.
      const isNew = !isFirst && now !== null && !this._rewardsArr[i]?.[1];
      cell.scale(size / CELL, size / CELL);
      cell.pos((i % columns) * (size + GAP), Math.floor(i / columns) * (size + GAP));
      // A card that was already drawn open is left alone; showing it again could disturb a turn
      // still in progress.
      if (isFirst || isNew || !now) cell.show(now, isNew);
      this._rewardsArr[i] = [isNew, now];
    }
  }

  private cellAt(i: number): FlipCell {
    const known = this.cells[i];
    if (known) return known;
    const cell = this.list.addChild(FlipCell.create());
    // The index is bound when the card is made and stays right because a card never changes its
    // place in the array.
    cell.on("click", this, () => this.tapped(i));
    this.cells[i] = cell;
    return cell;
  }

  /** The big reward has turned up: the board shows all that lay there before the next layer comes. */
  private showAll(cells: readonly OpenCell[]): void {
    // Must be set before anything else can call refresh; it is cleared only when the gains window
    // closes or the panel is opened again.
    this.isCelebrating = true;
    this.btnAutoFlip.selected = false;
    this.txtLeft.text = `剩余牌数：0/${this.model.TotalRewards}`;
    // The last cells are not in the model, so they are added here just for drawing.
    this.showBoard([...this.model.wallList, ...cells]);
  }

  private panelClosed(windowId: number): void {
    // The event comes for every window, so only the gains during a celebration count.
    if (windowId !== GAINS || !this.isCelebrating) return;
    this.isCelebrating = false;
    this.refresh();
  }

  private get cost(): readonly [itemId: number, count: number] {
    const [id = 0, count = 0] = this.model.getCurrentCfg()?.costItem[0] ?? [];
    return [id, count];
  }

  private get price(): readonly [currency: number, each: number] {
    const [id = 0, each = 0] = this.model.getCurrentCfg()?.costGold ?? [];
    return [id, each];
  }

  /** How much of the currency stands in for what is missing; for all of it where nothing is. */
  private get needed(): number {
    const [id, count] = this.cost;
    const missing = count - getPropCountById(id);
    // With a cost of 3, a price of 10 and 1 held, 2 are missing and 20 is needed. With 5 held
    // nothing is missing, and the full 3 * 10 = 30 is given.
    return (missing > 0 ? missing : count) * this.price[1];
  }

  private showItemCost(): void {
    const [id, count] = this.cost;
    const [currency] = this.price;
    this.costItem.visible = id > 0;
    // The currency is shown only while the player lets it stand in for the items.
    this.costCurrency.visible = id > 0 && this.btnAutoBuy.selected;
    if (id === 0) return;
    const held = getPropCountById(id);
    this.imgCost.skin = getIconById(id, true);
    this.txtCost.text = `${bigNumToString(held)}/${count}`;
    this.txtCost.color = held >= count ? ENOUGH : SHORT;
    const money = getPropCountById(currency);
    this.imgCostCurrency.skin = getIconById(currency, true);
    this.txtCostCurrency.text = `${bigNumToString(money)}/${this.needed}`;
    this.txtCostCurrency.color = money >= this.needed ? ENOUGH : SHORT;
  }

  private updateRewardTip(): void {
    const [id, count] = this.model.cfgOf(BEST_LAYER)?.bigAward[0] ?? [0, 0];
    this.goTip.visible = id > 0;
    if (id > 0) this.compTipModel.dataSource = [id, count, 0, null];
    this.txtTip.color = this.pointsAtBest ? ENOUGH : "#ffd592";
  }

  private showTime(): void {
    const { endTime } = this.model;
    updateCdTxt(this.txtTime, endTime);
    this.txtTime.visible = endTime > 0;
  }

  // ---- what the player does

  private tapped(index: number): void {
    // The checks stop at the first that fails, since some of them show a notice or open a window.
    // An opened card is ruled out before the cost, so tapping it never complains of missing items.
    if (this.isCelebrating || !this.hasChosen()) return;
    if (this.isOver()) return;
    if (this._rewardsArr[index]?.[1] || !this.checkItemnough()) return;
    ActivityGameFlipCtl.instance.welfareWallSmashingReq(index, this.btnAutoBuy.selected);
  }

  private hasChosen(): boolean {
    if (this.model.bigReward) return true;
    SystemNoticeManager.instance.addNotice("请先选择大奖", true);
    this.chooseBig();
    return false;
  }

  private isOver(): boolean {
    // An end time of 0, as before the first board, counts as over too.
    const isOver = this.model.endTime <= GlobalData.serverTime;
    if (isOver) SystemNoticeManager.instance.addNotice("活动已结束", true);
    return isOver;
  }

  private checkItemnough(): boolean {
    const [id, count] = this.cost;
    const [currency] = this.price;
    const buys = this.btnAutoBuy.selected;
    // Enough items always suffice. Otherwise the currency must cover what is missing, and only
    // with the buying box on.
    if (getPropCountById(id) >= count || (buys && getPropCountById(currency) >= this.needed)) return true;
    SystemNoticeManager.instance.addNotice("资源不足", true);
    openLackPropAlert(buys ? currency : id, 1);
    // Ends the automatic chain, which would otherwise raise the same alert on every round.
    this.btnAutoFlip.selected = false;
    return false;
  }

  private toggle(box: CheckBox, then: () => void): void {
    box.selected = !box.selected;
    then();
  }

  private autoFlip(): void {
    if (!this.btnAutoFlip.selected) return;
    // When it can't start, the box is switched off again so that it doesn't stay ticked with
    // nothing running.
    if (!this.hasChosen() || this.isOver()) this.btnAutoFlip.selected = false;
    else this.flipNext();
  }

  private stopFlipping(): void {
    this.btnAutoFlip.selected = false;
  }

  private flipNext(): void {
    // Also called by the delayed event after flips by hand, so the box is checked first and
    // nothing happens while it is off.
    if (!this.btnAutoFlip.selected || this.isCelebrating || !this.checkItemnough()) return;
    // Collects the indices of cards still face down: if only cards 0 and 2 are open out of four,
    // this gives 1 and 3, and one of them is picked at random.
    const closed = this._rewardsArr.flatMap(([, opened], i) => (opened ? [] : [i]));
    const index = closed[Math.floor(Math.random() * closed.length)];
    // With no closed card left the random index finds nothing, and the chain ends.
    if (index === undefined) this.btnAutoFlip.selected = false;
    else ActivityGameFlipCtl.instance.welfareWallSmashingReq(index, this.btnAutoBuy.selected);
  }

  private chooseBig(): void {
    const { model } = this;
    // True only when the item has model info that says it is not active. Items without such info
    // are not asleep, but the filter below lets them through on its own.
    const isAsleep = (id: number): boolean => getItemTipModelInfo([id, 1, 0, null])?.isActive === false;
    const vo: ItemRewardChoosePanelVO = {
      chooseArr: (model.getCurrentCfg()?.bigAward ?? []).map(([id, count]) => [
        [id, count],
        model.chooseBigRewardList.includes(id) ? 1 : 0,
        1,
        isAsleep(id) ? NOT_WOKEN : null,
      ]),
      title: "大奖选择",
      descTop: "请选择心仪的道具作为本层大奖",
      descBottom: "激活大奖可领取本层全部奖励",
      descEmpty: "全部外显已激活，请取消筛选再进行大奖选择",
      // What remains are things not yet activated and things that have no model info; only those
      // already active are filtered out.
      filterFunc: (entries) => entries.filter(([[id]]) => isAsleep(id) || !getItemTipModelInfo([id, 1, 0, null])),
      // Only sends the request; the controller closes the window once the server agrees.
      chooseFunc: ([[id]]) => ActivityGameFlipCtl.instance.welfareWallChosseBigRewardReq(id),
      filerIdArr: model.chooseBigRewardList,
    };
    WindowManager.instance.openDialog(CHOICE, [vo]);
  }

  private preview(): void {
    const { model } = this;
    const bigOf = (level: number) => formatItemData(model.cfgOf(level)?.bigAward ?? []);
    // The first award of the best layer gets a group of its own and the others share the second;
    // with no awards both groups are empty.
    const [first, ...others] = bigOf(BEST_LAYER);
    const next = model.curlevel + 1;
    const vo: ActivityItemRewardPreviewDialogPanelVO = {
      title: "大奖预览",
      groupList: [
        [
          "本期大奖",
          [
            [`本期大奖${BEST_LAYER}层`, first ? [first] : []],
            [`典藏大奖${BEST_LAYER}层`, others],
          ],
        ],
        [
          "本层大奖",
          [
            ["本层奖励", bigOf(model.curlevel)],
            ...(model.cfgOf(next) ? [[`${next}层奖励预览`, bigOf(next)] as const] : []),
          ],
        ],
      ],
    };
    // Looking at the preview counts as having seen today's tip, so it is stored and the highlight
    // is taken off at once.
    model.saveTipStats();
    this.pointsAtBest = false;
    this.updateRewardTip();
    WindowManager.instance.openDialog(PREVIEW, [vo]);
  }
}
