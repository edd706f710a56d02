/*
 * Draws the main page of the wave challenge from two sources: the challenge info held by the model
 * and the ranking, whose first place fills the upper part. Opening it asks the server for both,
 * shows what is known meanwhile, and redraws when the answers come in as events. Buttons lead to
 * the dialogs behind each bonus, into the copy itself, or to a sweep. A timer renews the countdown
 * every second while the listeners are in place.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { updateCdTxt } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { ActivityBossCityCtl } from "./ActivityBossCityCtl";
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import { P, WAVES_RANK } from "./places";
import { percent, showFirst, showTitle } from "./showFirst";
import { ActivityBossCityChallengeUI } from "./ui/ActivityBossCityChallengeUI";

const SECOND = 1000;
const BESIDE = 150;
const RULE = 20932;
const [FIGHT, PAY, SKIN, CITY, CHANGES, FIRST, SWEEP] = [2710116, 2710118, 2710119, 2710120, 2710123, 2710124, 2710125];

/** The wave challenge: how far the player is, what makes him stronger there, and who leads today. */
export class ActivityBossCityChallenge extends ActivityBossCityChallengeUI {
  private get model(): ActivityBossCityModel {
    return ActivityBossCityModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    // The title belongs to the figure's card, so it is shown again whenever the figure reports
    // another one.
    this.compPlayer.figure.on("change", this, () => showTitle(this.imgFirstTitle, this.compPlayer.figure.card));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const windows = WindowManager.instance;
    this.addAutoListener(dispatcher, "RANK_UPDATE", this, this.updateFirst);
    this.addAutoListener(dispatcher, "PomoGetInfoRes", this, this.updateView);
    this.addAutoListener(dispatcher, "UPDATE_RECHARGE_INFO", this, this.updateView);
    this.addAutoRegisteRedPoint(this.rpBuffFight, ["rpActivityBCFight"]);
    this.addAutoRegisteRedPoint(this.rpSaodang, ["rpActivityBCSaodang"]);
    const taps = [
      [this.btnRule, () => ruleHelp(RULE)],
      [this.btnFirstDetail, () => this.showDetail()],
      [this.btnBuffFight, () => windows.openDialog(FIGHT)],
      [this.btnBuffSkin, () => windows.openDialog(SKIN)],
      [this.btnBuffPay, () => windows.openDialog(PAY)],
      [this.btnBuffBossCity, () => windows.openDialog(CITY)],
      [this.btnChallenge, () => ActivityBossCityCtl.instance.challenge()],
      [this.btnSaodang, () => this.sweep()],
    ] as const;
    for (const [button, tapped] of taps) this.addAutoListener(button, "click", this, tapped);
    // The countdown moves by itself, without any message from the server.
    this.timerLoop(SECOND, this, this.showEnd);
  }

  protected override removeListeners(): void {
    // The loop is found by its caller and method, so the pair must be the same as in addListeners.
    this.clearTimer(this, this.showEnd);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    PlayerRankingCtrl.instance.getRank(WAVES_RANK, 0);
    // What is already known is drawn at once; the answers to the two requests redraw it through
    // the listeners.
    this.updateFirst();
    this.updateView();
    // Compares with the values remembered before this visit, so gains made elsewhere are told as
    // soon as the page opens.
    this.showChanges();
    ActivityBossCityCtl.instance.PomoGetInfo();
  }

  private get first() {
    return PlayerRankingModel.instance.getRanksByTypeAndMingCi(WAVES_RANK, 1, 0);
  }

  private updateFirst(): void {
    const { first } = this;
    this.goFirstPlayer.visible = this.conAvatar.visible = first !== undefined;
    this.goFirstPlayerEmpty.visible = !first;
    // The model keeps the leader's id for others to read; 0 means that nobody is ranked yet.
    this.model.top1PlayerId = first?.[0] ?? 0;
    this.compPlayer.playerId = this.model.top1PlayerId;
    // The whole view is handed over, because the helper fills in the fields of the leader itself.
    if (first) showFirst(this, first);
  }

  private updateView(): void {
    const { model } = this;
    this.txtBuffFight.text = percent(model.getBuffFightValue(), 0);
    this.txtBuffSkin.text = percent(model.getBuffSkinValue());
    this.txtBuffBuy.text = percent(model.getBuffPayValue(), 0);
    this.txtBuffBossCity.text = percent(model.getBuffBossCityValue(), 0);
    this.txtBuffPercent.text = percent(model.getTotalBuffValue());
    const best = model.getPomoMaxLevel();
    this.txtWaveThisWeek.text = `${best}波`;
    this.txtInitLevel.text = `${model.getPomoInitLevel()}波`;
    this.txtWaveWave2.text = `${model.getPomoTodayLevel()}波`;
    this.btnSaodang.visible = best > 0;
    // With a best wave of 0 there is nothing to sweep, so the challenge button stands alone in the
    // middle; otherwise it moves 150 aside to make room.
    this.btnChallenge.centerX = best > 0 ? BESIDE : 0;
    this.showEnd();
  }

  /** What has made the player stronger, or weaker, since he was here. */
  private showChanges(): void {
    // The first value only says whether to open the dialog; the remaining three are passed on as
    // its parameter.
    const [hasChanged, ...change] = this.model.getBuffChangeInfo();
    if (hasChanged) WindowManager.instance.openDialog(CHANGES, change);
  }

  private showEnd(): void {
    updateCdTxt(this.txtCD, this.model.getEndTime());
    // The label goes in front of what updateCdTxt has just written. Swapping the two lines would
    // lose it.
    this.txtCD.text = `活动倒计时：${this.txtCD.text}`;
  }

  private showDetail(): void {
    // The leader is read from the ranking at the tap, so a change since the last drawing is taken
    // into account.
    if (this.first) WindowManager.instance.openDialog(FIRST, this.first);
    else SystemNoticeManager.instance.addNotice("暂无玩家上榜", true);
  }

  private sweep(): void {
    const { model } = this;
    const [left, best] = [model.getPomoSaoDangCishu(), model.getPomoMaxLevel()];
    // Stops before the dialog opens, so no sweep is offered that has no count left.
    if (left <= 0) {
      SystemNoticeManager.instance.addNotice("扫荡次数不足", true);
      return;
    }
    const [sweeps = 0] = BlendCfg.instance.getIntParam(P.sweeps) ?? [];
    const list = BlendCfg.instance.getIntParam(P.sweepRewards) ?? [];
    // The parameter is a flat list of id and amount per wave. With [7, 0.5, 8, 2] and a best wave
    // of 5, item 7 gives 3, as 2.5 is rounded up, and item 8 gives 10. Odd positions yield nothing
    // of their own, and a missing amount counts as 0.
    const rewards = list.flatMap((id, i) =>
      i % 2 === 0 ? [[id, Math.ceil((list[i + 1] ?? 0) * best), 0, null] as const] : [],
    );
    const green = (text: string): string => formatHtmlStrByColor("#2be45e", text);
    WindowManager.instance.openDialog(SWEEP, [
      "扫荡",
      formatHtmlStrByColor("#ffd592", "扫荡可根据本周最高波数获得奖励"),
      `本周最高波数:${green(`${best}波`)}`,
      `可扫荡次数:${green(`${left}/${sweeps}`)}`,
      rewards,
      [() => ActivityBossCityCtl.instance.PomoSweepCopy(), "扫荡"],
    ]);
  }
}
