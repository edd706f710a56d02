/*
 * Runs the window of one hunt, from opening to the outcome of a draw. Adding the listeners derives
 * the hunt from the panel's id, which onOpened needs to fill the window and ask the server for the
 * state and the finds. The answers land in TreasureModel, whose events refresh the luck and the
 * lists. A click passes the throttle to press; the reply then opens the results or lets a single
 * item fly, and praises the best finds. Subclasses adapt it through the protected members.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { Tween } from "../../engine/time/Tween";
import type { Button } from "../../engine/ui/Button";
import { Channel } from "../../net/Channel";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { ruleHelp } from "../common/alerts";
import { buttonLight } from "../common/buttonLight";
import { chancesOf } from "../common/chances";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getNameById } from "../common/items";
import { TimeUtil } from "../common/TimeUtil";
import { openAlert } from "../commonAlert/openAlert";
import { TreasureCfg } from "../config/TreasureCfg";
import { WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { BaseItem } from "../item/BaseItem";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BtnGroup } from "../widgets/BtnGroup";
import { costOf, press, type Road, showStoreAlert } from "./drawing";
import { EQUIPMENT_HUNT, hunts, SPIRIT_HUNT, wordOf } from "./hunts";
import { askFinds, askHunt, type Find } from "./messages";
import { TreasureModel } from "./TreasureModel";
import { TreasureViewUI } from "./ui/TreasureViewUI";

const RULES = 902501;
const [RESULTS, BEST_ITEM] = [94, 95];
const SECOND = 1000;
const LISTS_MS = 10_000;
const THROTTLE_MS = 500;
const LUCK_WIDTH = 504;
/**
 * Indexed by grade, so that the badge stands at the button of the draw that brings the reward.
 */
const BADGE_X = [70, 280, 519];
const BADGE_Y = 730;
const BOB_MS = 1000;
const [ENOUGH, SHORT] = ["#68da8a", "#ec7171"];
/**
 * Serves both as the step from cell to cell and as the height of a line.
 */
const GAP = 122;
/** Where a single find flies from. */
const ONE_FROM = { x: 300, y: 350 };
const GRADES = [0, 1, 2] as const;
/** These three share a page, and buttons that lead from one to the other. */
const RELATED = [0, 1, 2];
/** What some hunts are best for. */
const ADVICE: Readonly<Record<number, readonly [text: string, color: string]>> = {
  1: ["可升阶摸金符，霁川尺", "#ffd592"],
  2: ["可升阶摸金符，霁川尺", "#ffd592"],
  [SPIRIT_HUNT]: ["可助神兽血脉觉醒", "#fff661"],
};

/**
 * The finder's name is free text within markup, so it is escaped: a name with "<" could otherwise
 * be read as a tag.
 */
const lineOf = ([name, itemId]: Find): string =>
  formatHtmlStrByColor("#ffffff", "天赐鸿福,") +
  formatHtmlStrByColor("#ffd592", escapeHtml(name)) +
  formatHtmlStrByColor("#ffffff", "获得了") +
  formatHtmlStrByColor(getColorById(itemId), getNameById(itemId));

/** A treasure hunt: what can be found, what it costs, how near the luck is, and what others have found. */
export class TreasurePanel extends TreasureViewUI {
  /** How missing keys are bought. */
  protected readonly road: Road = "panel";
  protected readonly results: number = RESULTS;
  /** From this grade on, draws that follow each other too quickly are refused. */
  protected readonly throttledFrom: number = 1;
  /** What the question mark explains. */
  protected readonly rules: number = RULES;
  /**
   * Holds until addListeners puts in the hunt that belongs to the panel.
   */
  protected type = EQUIPMENT_HUNT;
  private readonly lists = new BtnGroup();
  protected readonly cells: BaseItem[] = [];
  private _cdFlag = false;
  private bob: Tween | null = null;
  /**
   * Filled in by initialize; updateBlessing and onCloseed call it without a check, so they rely on
   * that having run.
   */
  private lightFree!: (isLit: boolean) => void;

  protected get model(): TreasureModel {
    return TreasureModel.instance;
  }

  /**
   * The place in this array is the grade, by which the costs, the draws of a hunt and the first
   * rewards are looked up as well.
   */
  private get drawBtns(): readonly Button[] {
    return [this.oneBtn, this.tenBtn, this.fiftyBtn];
  }

  protected override initialize(): void {
    super.initialize();
    for (const [grade, btn] of this.drawBtns.entries()) btn.on("click", this, this.xunBaoHandler, [grade]);
    // The place is the hunt's type here, and again in onOpened and for the red dots, so the
    // buttons must keep this order.
    for (const [type, btn] of [this.btnType1, this.btnType2, this.btnType3].entries()) {
      btn.on("click", this, this.onFuncSelect, [type]);
    }
    for (const grade of GRADES) {
      for (const part of [this[`costImg${grade}`], this[`costTxt${grade}`]]) {
        // The type is read at the click, not now, because addListeners sets it later.
        part.on("click", this, () => showStoreAlert(this.type));
      }
    }
    this.tipsBtn.on("click", this, () => ruleHelp(this.rules));
    this.btnBigReward.on("click", this, this.getBigReward);
    this.lists.setBtns(this.severList, this.selfList);
    this.lightFree = buttonLight(this.oneBtn);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    // A function without a hunt gives -1, which is raised to 0 so that the window still has a type
    // to look things up by.
    this.type = Math.max(0, this.model.getTreasureTypeByFuncId(WindowConfig.instance.getFuncIDByPanelId(this.panelId)));
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updateCost);
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_MONEY", this, this.updateCost);
    this.addAutoListener(dispatcher, "UPDATE_XUNBAOUI", this, this.updateCost);
    this.addAutoListener(dispatcher, "LACK_PROP_REMIND_CHANGE", this, this.updateCost);
    this.addAutoListener(dispatcher, "BLESSING_UPDATE", this, this.updateBlessing);
    this.addAutoListener(dispatcher, "RUN_XUNBAO_REPLY", this, this.xunBaoReply);
    this.addAutoListener(dispatcher, "SEVER_BROADCAST_LIST", this, this.updateSeverList);
    this.addAutoListener(dispatcher, "SELF_BROADCAST_LIST", this, this.updateSelfList);
    this.addAutoListener(this.lists, "change", this, this.changeList);
    for (const [type, dot] of [this.rp1, this.rp2, this.rp3].entries()) {
      this.addAutoRegisteRedPoint(dot, [`treasureRp${type}`]);
    }
    this.timerLoop(LISTS_MS, this, this.getSeverList);
    this.timerLoop(SECOND, this, this.shengyuTime);
  }

  override onOpened(): void {
    super.onOpened();
    // A lock left from the last time the window was open must not refuse the first click.
    this._cdFlag = false;
    const [advice, colour] = ADVICE[this.type] ?? ["", "#ffffff"];
    const isRelated = RELATED.includes(this.type);
    this.titleTxt.text = isRelated ? "寻宝" : (hunts[this.type]?.label ?? "");
    this.txtAd.text = advice;
    this.txtAd.color = colour;
    this.goBottomFunc.visible = isRelated;
    this.showGround();
    for (const [type, btn] of [this.btnType1, this.btnType2, this.btnType3].entries()) {
      btn.selected = type === this.type;
      btn.gray = !this.model.getKaiQi(type);
    }
    this.fillItemRewardsShow();
    this.lists.selectedIndex = 0;
    // The server is asked, but nothing waits for it: the calls below show what the model already
    // knows, and the answers refresh it through the listeners.
    Channel.instance.publish(askHunt, [this.type]);
    this.getSeverList();
    this.updateSeverList();
    this.updateSelfList();
    this.updateCost();
    this.updateBlessing();
  }

  protected showGround(): void {
    this.bgImg.skin = `longmaixunbao/bg_lmxb_bg${this.type}.png`;
    this.adImg.skin = `longmaixunbao/img_lmxb_guanggaoci${this.type}.png`;
  }

  protected override onCloseed(): void {
    // The bobbing repeats without end, so it has to be stopped here or it would go on behind a
    // closed window.
    this.stopBob();
    this.lightFree(false);
    super.onCloseed();
  }

  protected override onDestroy(): void {
    // Cells that fillItemRewardsShow has taken off and not put back have no parent that could
    // destroy them, so they are destroyed from the list.
    for (const cell of this.cells) cell.destroy();
    super.onDestroy();
  }

  /** Lines of what can be found, each in the middle. */
  protected fillItemRewardsShow(): void {
    const lines = TreasureCfg.instance.getItemShow(this.type);
    // Cells are taken off but kept, and i counts on across the lines to use them again. New ones
    // are made just when there are more ids than ever before.
    for (const cell of this.cells) cell.removeSelf();
    let i = 0;
    for (const [line, ids] of lines.entries()) {
      const gap = this.gapOf(line);
      // The line is as wide as its gaps plus 100 for the last cell. Five ids take 4 × 122 + 100 =
      // 588 pixels, so in a width of 720 they start at 66.
      const left = (this.width - gap * (ids.length - 1) - 100) / 2;
      for (const [place, id] of ids.entries()) {
        const cell = (this.cells[i] ??= BaseItem.create());
        i++;
        cell.dataSource = [id, 0, 0, null];
        cell.pos(left + place * gap, line * GAP);
        this.findBox.addChild(cell);
      }
    }
  }

  protected gapOf(_line: number): number {
    return GAP;
  }

  private xunBaoHandler(grade: number): void {
    // With a limit of 1 the single draw, grade 0, neither checks nor sets the lock, while grades 1
    // and 2 share it.
    if (grade >= this.throttledFrom) {
      if (this._cdFlag) {
        SystemNoticeManager.instance.addNotice("操作过于频繁", true);
        return;
      }
      this._cdFlag = true;
      this.timerOnce(THROTTLE_MS, this, this.setFlag);
    }
    press(this.type, grade, this.road);
  }

  private setFlag(): void {
    this._cdFlag = false;
  }

  protected onFuncSelect(type: number): void {
    const { funcId = 0, windowId = 0 } = hunts[type] ?? {};
    // The hunt that is open already needs no switch. One that isn't unlocked yet gets a notice on
    // how it opens instead.
    if (type === this.type) return;
    if (this.model.getKaiQi(type)) BottomTabCtrl.instance.openTabByPanel(windowId);
    else SystemNoticeManager.instance.addNotice(FuncOpenModel.instance.getFuncOpenTipById(funcId), true);
  }

  /** The odds are those that the server draws by. */
  private getBigReward(): void {
    const pool = TreasureCfg.instance.getPool(this.type);
    const chances = chancesOf(pool);
    const best = TreasureCfg.instance.getBestIdByType(this.type);
    // The chances go by place in the pool, so each group runs through the whole pool and drops
    // what isn't its own; filtering first would shift i and pair items with wrong odds. A chance
    // of 0.0125 reads 1.25%.
    const groupOf = (title: string, isBest: boolean) => ({
      title,
      odds: pool.flatMap(({ itemId, count }, i) =>
        best.includes(itemId) === isBest
          ? [[[itemId, count] as const, `${((chances[i] ?? 0) * 100).toFixed(2)}%`] as const]
          : [],
      ),
    });
    openAlert(902209, [groupOf("珍品", true), groupOf("其他", false)]);
  }

  protected updateCost(): void {
    for (const grade of GRADES) {
      const { icon, text, isEnough } = costOf(this.type, grade, this.road);
      this[`costImg${grade}`].skin = icon;
      this[`costTxt${grade}`].text = text;
      this[`costTxt${grade}`].color = isEnough ? ENOUGH : SHORT;
    }
    // The keys that the costs depend on also decide the red dots, so these follow along.
    this.model.panduianRp();
  }

  protected updateBlessing(): void {
    const { model, type } = this;
    const luck = model.getBlessing(type);
    // At least 1, so that a hunt without a cap doesn't divide by zero. Luck 30 of 120 fills a
    // quarter of the bar, 126 of 504 pixels, and the promise then reads 90 draws.
    const cap = Math.max(1, TreasureCfg.instance.getMaxBlessingByType(type));
    this.luckImg.width = Math.min(1, luck / cap) * LUCK_WIDTH;
    this.luckImg.visible = luck > 0;
    this.luckTxt.text = `幸运值：${luck}/${cap}`;
    this.promiseTxt.text = `再寻宝${cap - luck}次必得珍品`;
    const isFree = model.fistMianFei(type);
    const word = wordOf(type);
    for (const [grade, btn] of this.drawBtns.entries()) {
      const count = hunts[type]?.draws[grade] ?? 1;
      // Being free changes the label of a single draw alone; buttons for several keep their count.
      btn.label = count > 1 ? `${word}${count}次` : isFree ? "免费" : `${word}一次`;
    }
    this.costImg0.visible = this.costTxt0.visible = !isFree;
    this.rpBtn1.visible = isFree;
    this.lightFree(isFree);
    this.shengyuTime();
    this.showShouChouBiDeImg();
  }

  /** Until a draw is free again. */
  private shengyuTime(): void {
    // The time of the next free draw serves just as a sign that the hunt has free draws at all;
    // the text counts down to the server's next day.
    const isWaiting = this.model.getNextFree(this.type) > 0 && !this.model.fistMianFei(this.type);
    this.timeTxt.text = isWaiting ? `${TimeUtil.getServerTimeforNextDay()}后免费` : "";
  }

  /** The reward of the first draw bobs above the button that brings it. */
  private showShouChouBiDeImg(): void {
    // This runs at each news of the luck, so the former tween has to end first, or two would move
    // the same badge.
    this.stopBob();
    const badge = this.shouChouBiDeImg;
    const rewards = GRADES.map((grade) => TreasureCfg.instance.getfirstRewardByGrad(this.type, grade));
    // The first grade with a reward id other than 0 gets the badge: ids 0, 5, 0 give grade 1. A
    // first draw already made, or no reward at all, gives -1 and hides it.
    const grade = this.model.getfistFlag(this.type) === 0 ? rewards.findIndex(([id]) => id) : -1;
    badge.visible = grade >= 0;
    if (grade < 0) return;
    this.shouChouReward.dataSource = [rewards[grade]?.[0] ?? 0, 0, 0, null];
    badge.pos(BADGE_X[grade] ?? 0, BADGE_Y);
    this.bob = new Tween(badge)
      .to({ y: BADGE_Y - 10 }, BOB_MS)
      .yoyo(true)
      .repeat(Number.POSITIVE_INFINITY)
      .start();
  }

  private stopBob(): void {
    this.bob?.stop();
    this.bob = null;
  }

  private xunBaoReply(): void {
    const [type, code, items] = this.model.runXunbaoReply ?? [0, 0, []];
    // After a refused draw the code is reported and nothing else is done: no new state is asked
    // for and no item shown.
    if (code !== 0) {
      noticeError(code);
      return;
    }
    // The draw may have changed the luck and the free draw, so the state is asked for again.
    Channel.instance.publish(askHunt, [this.type]);
    this.getSeverList();
    // A single item flies from a fixed point, whereas several fly from their cells in the results
    // dialog.
    if (items.length > 1) WindowManager.instance.openDialog(this.results, [items, this.type]);
    else GlobalData.dispatcher.event("XUNBAO_EFFECT", [items, ONE_FROM, this.height]);
    const best = TreasureCfg.instance.getBestIdByType(type);
    // The filter keeps duplicates, so a best item found twice is praised twice.
    const found = items.filter((id) => best.includes(id));
    if (found.length > 0) WindowManager.instance.openDialog(BEST_ITEM, found);
  }

  private getSeverList(): void {
    Channel.instance.publish(askFinds, [this.type]);
  }

  private updateSeverList(): void {
    const finds = this.model.getSvrBroadcast(this.type) ?? [];
    // Without finds the ticker keeps its lines. toReversed makes a copy, which leaves the model's
    // own list in its order.
    if (finds.length > 0) this.ticker.texts = finds.toReversed().map(lineOf);
  }

  private updateSelfList(): void {
    this.ownFinds.array = this.model.getSelfBroadcast(this.type).toReversed();
  }

  private changeList(): void {
    // Index 0 is the button for everyone's finds, since initialize puts it first in the group; the
    // two lists are never shown together.
    this.ticker.visible = this.lists.selectedIndex === 0;
    this.ownFinds.visible = !this.ticker.visible;
  }
}
