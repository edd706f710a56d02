import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import type { Image } from "../../engine/ui/Image";
import { BagModel } from "../bag/BagModel";
import { ruleHelp } from "../common/alerts";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { formatItemData, getNameById, setItemIcon } from "../common/items";
import { pownerNumToString } from "../common/numbers";
import { timeStampToDate } from "../common/timeFormats";
import { openAlert } from "../commonAlert/openAlert";
import { BlendCfg } from "../config/BlendCfg";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { TiantiAwardsCfg, TiantiCfg } from "../config/TiantiCfg";
import { WindowManager } from "../core/WindowManager";
import { fillSlots } from "../item/fillSlots";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { ZhizunModel } from "../shangyehua/ZhizunModel";
import { VipModel } from "../vip/VipModel";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { LadderCtrl } from "./LadderCtrl";
import { LadderModel } from "./LadderModel";
import { AwardState } from "./messages";
import { P, PRIVILEGE } from "./places";
import { largeIcon, showFigure } from "./showFigure";
import { LadderViewUI } from "./ui/LadderViewUI";

const [RULES, SHOP, MORE_TIMES, SUPREME] = [902001, 235, 59, 351];
const [GRADES, RANKS, FINAL, SEARCH] = [902007, 902008, 902009, 207];
const SEASON_DAYS = 13;
const PIPS = 5;
const FIGURE_SCALE = 0.78;

/** The ladder: the player's grade, what it brings, and the way to the next opponent. */
export class LadderPanel extends LadderViewUI {
  private bar!: ProgressBarCtrl;

  private get model(): LadderModel {
    return LadderModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.bar = ProgressBarCtrl.createProgressBar(this.progressBar, this.progressBar.width, this.progressTxt);
    this.figure.avatarScale = FIGURE_SCALE;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "LADDER_INFO_UPDATE", this, this.updateInfo);
    this.addAutoListener(dispatcher, "LADDER_TIMES_UPDATE", this, this.updateTimes);
    this.addAutoListener(dispatcher, "LADDER_RANKS_UPDATE", this, this.updateRank);
    this.addAutoListener(dispatcher, "LADDER_SCORE_UPDATE", this, this.updateScore);
    this.addAutoListener(dispatcher, "LADDER_LOG_UPDATE", this, this.updateLogView);
    this.addAutoListener(dispatcher, "LADDER_AUTO_MATCH_UPDATE", this, this.updateAutoMatch);
    this.addAutoListener(dispatcher, "LADDER_JOIN_AWARD_UPDATE", this, this.updateJoinAward);
    this.addAutoListener(dispatcher, "DUNGEON_SCENE_STATE_UPDATE", this, this.sceneChanged);
    this.addAutoListener(dispatcher, "ZHIZUN_UPDATE", this, this.aiFresh);
    const windows = WindowManager.instance;
    const taps: readonly (readonly [typeof this.helpBtn | typeof this.matchBtn, () => void])[] = [
      [this.helpBtn, () => ruleHelp(RULES)],
      [this.shopBtn, () => windows.open(SHOP)],
      [this.rankBtn, () => windows.open(RANKS)],
      [this.logBtn, () => LadderCtrl.instance.getLog()],
      [this.dailyAwardBtn, () => windows.open(GRADES)],
      [this.addBtn, () => windows.openDialog(MORE_TIMES, PRIVILEGE)],
      [this.autoBtn, () => this.switchAuto()],
      [this.matchBtn, () => this.checkCanMatch() && void LadderCtrl.instance.reqBeginMatch()],
      [this.awardBtn, () => this.awardHandler()],
      [this.btnLadderFinal, () => windows.open(FINAL)],
      [this.aiBtn, () => windows.openDialog(SUPREME)],
    ];
    for (const [button, tapped] of taps) this.addAutoListener(button, "click", this, tapped);
    this.addAutoRegisteRedPoint(this.awardRp, ["ladderJoinAwardRP"]);
    this.addAutoRegisteRedPoint(this.matchRp, ["ladderMatchRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    setItemIcon(this.matchItemIcon, ticket());
    LadderCtrl.instance.getTiantiRank();
    this.updateInfo();
    this.updateTimes();
    this.updateRank();
    this.updateScore();
    this.updateJoinAward();
    this.updateAutoMatch();
    this.aiFresh();
    this.goOnSearching();
  }

  private sceneChanged(): void {
    this.updateScore();
    this.goOnSearching();
  }

  /** By itself: after a fight, when the page is there again, and as soon as the ladder opens. */
  private goOnSearching(): void {
    if (this.model.autoMatch && this.canMatch) void LadderCtrl.instance.reqBeginMatch();
  }

  private updateInfo(): void {
    const { season } = this.model;
    this.seasonTxt.text = season ? `第${season[0]}赛季` : "";
    this.timeTxt.text = season ? this.getDays(season[1]) : "";
  }

  /** The days of the season that has begun then. */
  getDays(start: number): string {
    const first = new Date(start);
    const last = new Date(first.getFullYear(), first.getMonth(), first.getDate() + SEASON_DAYS);
    const text = (day: Date): string => `${day.getFullYear()}/${day.getMonth() + 1}/${day.getDate()}`;
    return `赛季时间：${text(first)}-${text(last)}`;
  }

  private updateTimes(): void {
    if (!this.model.times) return;
    const [fights, wins, joins] = this.model.times;
    this.successRateTxt.text = wins === 0 ? "0" : `${Math.round((wins / fights) * 100)}%`;
    this.timesTxt.text = `${fights}`;
    const goal = Math.max(PIPS, ...TiantiAwardsCfg.instance.rows.map((row) => row.joins));
    this.joinProTxt.text = `(${joins}/${goal})`;
    for (let i = 1; i <= PIPS; i++) {
      const pip = this.progressBox.getChildByName(`imgProProgress${i}`) as Image | null;
      if (pip) pip.visible = joins * (PIPS / goal) >= i;
    }
  }

  private updateRank(): void {
    const { ranks, topUserShowInfo: top } = this.model;
    if (!ranks) return;
    const own = ranks.find(([[id]]) => id === PlayerModel.instance.actorId);
    this.rankTxt.text = own ? `${own[0][2]}` : "未上榜";
    this.figure.visible = top !== null;
    this.txtNameTop.text = top ? top[5] : "虚位以待";
    this.txtPowerTop.text = top ? `战力：${pownerNumToString(top[13])}` : "";
    if (!top) return;
    showFigure(this.figure, top);
    this.figure.desgnation = Number(top[17]);
  }

  private updateScore(): void {
    const { tiantiScore, getTimeInfo, getHighestGrade } = this.model;
    if (!tiantiScore) return;
    const [left, all] = getTimeInfo;
    this.freeTxt.text = `免费(${left}/${all})`;
    this.restTimesTxt.text = `${left}/${all}`;
    this.freeObj.visible = left > 0;
    this.costObj.visible = left <= 0;
    this.costTxt.text = `${BagModel.instance.getItemCountById(ticket())}/1`;
    const { vipLevel } = VipModel.instance;
    const allowed = PrivilegeCfg.instance.getVipInfoByLevel(vipLevel, PRIVILEGE)?.[1] ?? 0;
    this.canBuyTxt.text = `${Math.max(0, allowed - (VipModel.instance.getPrivilegeInfoById(PRIVILEGE)?.[1] ?? 0))}`;
    const table = TiantiCfg.instance;
    const [grade, score] = tiantiScore;
    fillSlots([this.item1, this.item2, this.item3, this.item4], table.getCfgById(grade + 1)?.promotion ?? []);
    const row = table.getCfgById(Math.min(grade, table.getCfgMaxId()));
    const isTop = !row || score >= table.getCfgMaxSocre();
    this.progressBg.visible = this.progressBar.visible = this.progressTxt.visible = !isTop;
    this.jinshengText.visible = row !== null && grade < table.getCfgMaxId();
    this.gradeFont.text = row?.name ?? "王者一阶";
    this.txtTopDesc.text = isTop ? "恭喜已到达巅峰！" : "";
    const [honour] = row?.daily ?? [];
    this.currencyTxt.text = honour ? `${honour[1]}${getNameById(honour[0])}` : "";
    this.rankHistory.text = getHighestGrade;
    this.txtPower.text = PlayerModel.instance.fightString;
    if (row) {
      this.bar.maxValue = row.score;
      this.bar.value = score;
      this.jinshengText.text = `${row.name}晋升奖励`;
      this.gradeIcon.skin = largeIcon(row.icon);
    }
    this.matchBtn.gray = !this.canMatch;
    if (!this.canMatch) WindowManager.instance.close(SEARCH);
  }

  private updateAutoMatch(): void {
    this.autoBtn.selected = this.model.autoMatch;
  }

  private updateJoinAward(): void {
    this.awardBtn.gray = this.model.joinAwardStates.every(([, state]) => state === AwardState.claimed);
  }

  private aiFresh(): void {
    this.aiBtn.gray = ZhizunModel.instance.state !== 1;
  }

  private updateLogView(): void {
    const rows = this.model.tiantiLog.map(([name, hasWon, time, place]) => {
      const other = formatHtmlStrByColor("#fbe6b4", escapeHtml(name));
      const change = place > 0 ? `当前排名第${place}位` : "排名不变";
      const isWon = hasWon === 1;
      return { isWon, time: timeStampToDate(time), html: `您挑战${other}${isWon ? "成功" : "失败"}，${change}。` };
    });
    openAlert(550, ["挑战记录", rows]);
  }

  // ---- the search

  private get hasAttempt(): boolean {
    return (this.model.tiantiScore?.[3] ?? 0) > 0 || BagModel.instance.getItemCountById(ticket()) > 0;
  }

  private get canMatch(): boolean {
    return this.model.isOpen && this.hasAttempt;
  }

  private checkCanMatch(): boolean {
    const problem = this.model.isOpen ? (this.hasAttempt ? "" : "挑战次数不足") : "未到活动时间";
    if (problem) SystemNoticeManager.instance.addNotice(problem, true);
    return problem === "";
  }

  private switchAuto(): void {
    if (ZhizunModel.instance.leftTime <= 0) {
      WindowManager.instance.openDialog(SUPREME);
      return;
    }
    this.model.autoMatch = !this.model.autoMatch;
    if (this.model.autoMatch && this.checkCanMatch()) void LadderCtrl.instance.reqBeginMatch();
  }

  /** Claims what is ready, else shows what comes next. */
  private awardHandler(): void {
    const find = (state: number): number | undefined => this.model.joinAwardStates.find((row) => row[1] === state)?.[0];
    const ready = find(AwardState.ready);
    const next = find(AwardState.open);
    if (ready !== undefined) LadderCtrl.instance.getTiantiJoinAward(ready);
    else if (next !== undefined) {
      const { joinRewards = [] } = TiantiAwardsCfg.instance.rows.find(({ id }) => id === next) ?? {};
      openAlert(551, [formatItemData(joinRewards)]);
    }
  }
}

const ticket = (): number => BlendCfg.instance.getIntParam(P.ticket)?.[0] ?? 0;
