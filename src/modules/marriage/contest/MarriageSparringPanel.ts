/*
 * Shows the couple's current run, the boxes earned by all wins, the time left in the week and the
 * couple's rank. Taps on the enter and match buttons and on open boxes send requests through
 * MarriageCtrl; events then redraw the panel from the record in MarriageModel. Rankings come back
 * by an event too, and isForLabel decides whether the reply only fills the label or also opens the
 * ranking. Boxes are made when first needed and used again at each redraw.
 */
import { GlobalData } from "../../../base/GlobalData";
import { escapeHtml } from "../../../engine/html/escapeHtml";
import type { Replied } from "../../../net/message";
import { BagModel } from "../../bag/BagModel";
import { BottomTabCtrl } from "../../bottomTab/BottomTabCtrl";
import { ruleHelp } from "../../common/alerts";
import { CommonRankAlert } from "../../common/CommonRankAlert";
import { formatItemData, getIconById } from "../../common/items";
import { msToDayHourMin } from "../../common/timeFormats";
import { RankEmailCfg } from "../../config/RankEmailCfg";
import { WindowManager } from "../../core/WindowManager";
import { PlayerModel } from "../../player/PlayerModel";
import { zhizunFacts } from "../../shangyehua/facts";
import { ProgressBarCtrl } from "../../widgets/ProgressBarCtrl";
import { MarriageCtrl } from "../MarriageCtrl";
import { MarriageModel } from "../MarriageModel";
import type { CoupleRank, ShowRow, sparringRanks } from "../messages";
import type { MarriageQieCuoData } from "./MarriageQieCuoData";
import { MarriageSparringPanelBox } from "./MarriageSparringPanelBox";
import { COUPLE_RANKS } from "./maps";
import { MarriageSparringViewUI } from "./ui/MarriageSparringViewUI";
import { untilWeekEnds } from "./weekEnd";

const [REWARDS, RANKING, PRIVILEGE] = [1024, 517, 351];
const RULES = 901752;
const MINUTE = 60_000;
const NOBODY = "虚位以待...";

/** The couple's fights with others: a run of three lights, the boxes along all wins, the best of the week. */
export class MarriageSparringPanel extends MarriageSparringViewUI {
  private progress!: ProgressBarCtrl;
  /**
   * In the order of the award rows; boxAt fills it as rows are drawn.
   */
  private readonly boxes: MarriageSparringPanelBox[] = [];
  /** The next ranking is asked for the player's own place only. */
  private isForLabel = false;

  private get record(): MarriageQieCuoData {
    return MarriageModel.instance._MarriageQieCuoData;
  }

  private get lights() {
    return [this.LIGHT1_IMG, this.LIGHT2_IMG, this.LIGHT3_IMG];
  }

  protected override initialize(): void {
    super.initialize();
    this.progress = ProgressBarCtrl.createProgressBar(this.progressBar, this.progressBar.width);
    this.ENTER_BTN.on("click", this, this.onEnterBtnClick);
    this.MATCH_BTN.on("click", this, this.onMatchBtnClick);
    // Asks for one ticket more than the player has, so the check can't be met: with 3 tickets it
    // asks for 4.
    this.ADD_TICKET_IMG.on("click", this, () =>
      BagModel.instance.checkItemEnough(this.record.ticket, this.record.ticketCount + 1, true, 0),
    );
    this.tipsBtn.on("click", this, () => ruleHelp(RULES));
    // Passes false, so that the reply opens the ranking instead of only filling the label.
    for (const button of [this.rankBtn, this.btnRank]) button.on("click", this, this.askRanks, [false]);
    this.AUTO_FIGHT_BTN.on("change", this, this.toggleAuto);
    this.aiBtn.on("click", this, () => WindowManager.instance.open(PRIVILEGE));
    for (const [i, light] of this.lights.entries()) this.addEffect(`light${i}`, "fatelight", light).pos(-18, -25);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of ["MARRIAGE_QIECUO_RES", "MARRIAGE_ENTER_RES", "MARRIAGE_LINGQU_BOX_RES"] as const) {
      this.addAutoListener(dispatcher, event, this, this.updateUI);
    }
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updateTicket);
    this.addAutoListener(dispatcher, "MARRIAGE_RANK_UPDATE", this, this.onRankUpdate);
    // Asks again when the day changes, but for the label alone, so no window opens unbidden.
    this.addAutoListener(dispatcher, "SERVER_DAY_CHANGE", this, () => this.askRanks(true));
    this.addAutoListener(dispatcher, "ZHIZUN_UPDATE", this, this.updateAuto);
    for (const dot of [this.rpFight, this.rpReady]) this.addAutoRegisteRedPoint(dot, ["marriageSparring"]);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateUI();
    this.askRanks(true);
    // Once a minute is enough for a text that goes down to minutes; removeListeners ends the loop.
    this.timerLoop(MINUTE, this, this.cdEnd);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.cdEnd);
    super.removeListeners();
  }

  private updateUI(): void {
    const { successNum, isEntered, currentSuccessNum, lightCount } = this.record;
    this.SUCCESS_VAL_TXT.text = `${successNum}`;
    this.updateBoxInfo();
    this.cdEnd();
    this.readyBox.visible = !isEntered;
    this.fightingBox.visible = isEntered;
    this.CURRENT_SUCCESS_VAL_TXT.text = `${currentSuccessNum}`;
    // Lights go out from the right: with a count of 2 the first two stay, with 0 none does.
    for (const [i, light] of this.lights.entries()) light.visible = i < lightCount;
    this.updateAuto();
    this.updateTicket();
  }

  private updateTicket(): void {
    this.ticketImg.skin = getIconById(this.record.ticket);
    this.ticketTxt.text = `× ${this.record.ticketCount}`;
  }

  private cdEnd(): void {
    this.TIME_TXT.text = msToDayHourMin(untilWeekEnds(GlobalData.serverTime));
  }

  // ---- fights that follow each other by themselves, for those with the privilege

  private updateAuto(): void {
    // The tick needs both the player's stored wish and an active privilege; the button that leads
    // to the privilege shows only while it isn't active.
    this.AUTO_FIGHT_BTN.selected = PlayerModel.instance.MarriageAutoFight && zhizunFacts.isActive();
    this.aiBtn.visible = !zhizunFacts.isActive();
  }

  private toggleAuto(): void {
    if (!zhizunFacts.isActive()) {
      // The button has already switched by the time "change" arrives, so without the privilege it
      // is put back, and the stored wish stays as it was.
      this.AUTO_FIGHT_BTN.selected = false;
      WindowManager.instance.open(PRIVILEGE);
      return;
    }
    PlayerModel.instance.MarriageAutoFight = this.AUTO_FIGHT_BTN.selected;
  }

  // ---- boxes

  private updateBoxInfo(): void {
    const rows = MarriageModel.instance._marriageSparringAward;
    const { successNum } = this.record;
    const { x, y, width } = this.BOX1;
    for (const [i, row] of rows.entries()) {
      const box = this.boxAt(i);
      // BOX1 only lends its place and width: with a width of 120, the third box stands 240 to the
      // right of the first.
      box.pos(x + i * width, y);
      box.show(row, rows.length, this.record.isTaken(row.Id), successNum >= row.winNum);
    }
    const all = rows.length * width;
    // Takes the last row's wins as the end of the bar, which relies on the rows being sorted by
    // winNum. Wins beyond it are cut off below, so the bar can't overrun.
    const most = rows.at(-1)?.winNum ?? 0;
    this.progressBarBG.width = this.progress.maxWidth = all;
    this.progress.setProgress(Math.min(successNum, most), most);
    // The first box that can be taken now; if there is none, the view goes to the first one not
    // yet taken, and if all are taken, to the start.
    const open = rows.findIndex(({ Id, winNum }) => !this.record.isTaken(Id) && successNum >= winNum);
    const next = rows.findIndex(({ Id }) => !this.record.isTaken(Id));
    const shown = open >= 0 ? open : next;
    // Puts the right edge of that box in the middle of the pane. With boxes of 120, a pane of 480
    // and index 3, that is 4 × 120 - 240 = 240.
    const target = shown < 0 ? 0 : (shown + 1) * width - this.scrollPnl.width / 2;
    // Keeps the scroll within the row of boxes. When they all fit, the upper bound is negative,
    // and the outer Math.max turns it into 0.
    this.scrollPnl.scrollTo(Math.max(0, Math.min(all - this.scrollPnl.width, target)), 0);
  }

  private boxAt(index: number): MarriageSparringPanelBox {
    let box = this.boxes[index];
    if (!box) {
      this.boxes[index] = box = MarriageSparringPanelBox.create();
      // Bound only when the box is made, so redrawing doesn't add a second handler and a tap
      // counts once.
      box.imgBox.on("click", this, this.tapBox, [index]);
      this.scrollPnl.addChild(box);
    }
    return box;
  }

  private tapBox(index: number): void {
    // The dot marks a box that can be claimed. Without it, a tap opens a list of what the box
    // holds.
    if (this.boxes[index]?.imgDot.visible) {
      MarriageCtrl.instance.c2sGetMarriageSparringAward(0);
      return;
    }
    const award = MarriageModel.instance._marriageSparringAward[index]?.award ?? [];
    WindowManager.instance.open(REWARDS, [formatItemData(award), "奖励"]);
  }

  // ---- fights

  private onEnterBtnClick(): void {
    // The first value of checkMarriage decides whether the request is sent at all; the match
    // button keeps the same rule.
    if (MarriageModel.instance.checkMarriage()[0]) MarriageCtrl.instance.c2sJoinMarriageSparring();
  }

  private onMatchBtnClick(): void {
    if (MarriageModel.instance.checkMarriage()[0]) MarriageCtrl.instance.ReqCopyMarriageSparringData();
  }

  // ---- the best of the week

  private askRanks(isForLabel: boolean): void {
    // Set before asking, because onRankUpdate reads it when the reply comes.
    this.isForLabel = isForLabel;
    MarriageCtrl.instance.askSparringRanks();
  }

  private onRankUpdate([rows, figures, rankType, own]: Replied<typeof sparringRanks>): void {
    // Replies about other rankings use the same event and are left alone.
    if (rankType !== COUPLE_RANKS) return;
    // With || a place of 0 counts as unranked, just like a missing entry.
    const place = own?.[4] || "未上榜";
    this.labRank.text = `排名：${place}`;
    if (this.isForLabel) {
      // Used up by this reply; the label is already set above, and the ranking stays closed.
      this.isForLabel = false;
      return;
    }
    const [left = null, right = null] = figures;
    // Clothes of 0 fall back to the row's occ. Without a figure the result is 0, 0 and occ 1, so
    // both sides can be spread into the call below in the same order.
    const dressOf = (row: ShowRow | null): [clothes: number, weapon: number, occ: number] =>
      row ? [row[7] || row[1], row[6], row[1]] : [0, 0, 1];
    const data = CommonRankAlert.GetItemVO(
      ...dressOf(left),
      `我的排名：${place}`,
      placesOf(rows),
      ...dressOf(right),
      `我的积分：${own?.[2] ?? 0}`,
    );
    BottomTabCtrl.instance.openTabByPanel(RANKING, data);
  }
}

/** All places that bring something by name; the last group of them is open to all. */
function placesOf(rows: readonly CoupleRank[]) {
  const rewards = RankEmailCfg.instance.getRankCfgByType(COUPLE_RANKS);
  // The end of the last group but one. With groups 1 to 1, 2 to 3, 4 to 10 and an open one after
  // them, the list has 10 places; with fewer than two groups it is empty.
  const last = rewards.at(-2)?.rankRange[1] ?? 0;
  return Array.from({ length: last }, (_, i) => {
    const rank = i + 1;
    // Looked up by place and not by index, so a gap in the reply leaves that rank without a couple
    // instead of moving the others up.
    const row = rows.find(([, , , , place]) => place === rank);
    const award = rewards.find(({ rankRange: [from = 0, to = 0] }) => from <= rank && rank <= to)?.rewards ?? [];
    // The two names are joined by a line break tag, so they are escaped first; otherwise signs in
    // a name would be read as markup. A free place shows the placeholder twice.
    const name = (row?.[5].map(escapeHtml) ?? [NOBODY, NOBODY]).join("<br>");
    return { rank, name, score: row?.[2] ?? "", rewardList: formatItemData(award) };
  });
}
