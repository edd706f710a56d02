/*
 * Shows the contest in one of three views, guardian, pair of rivals or winner, chosen by the phase
 * in JiuMenTiduModel. Opening asks the server for the contest and the clan's members, and the
 * update events call refresh, which hides every view and shows the right one. Refresh also sets
 * target and label, the shared state of the countdown that tick redraws each second. When the
 * target has passed, tick asks for the contest again, and the answer leads back into refresh. Taps
 * go to JiuMenTiduCtrl or open other windows.
 */
import { GlobalData } from "../../base/GlobalData";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { alert, ruleHelp } from "../common/alerts";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { msToDayHourMin } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { FactionCtrl } from "../faction/FactionCtrl";
import { FactionModel } from "../faction/FactionModel";
import { showBoss } from "../lilian/showBoss";
import { showRewards } from "../lilian/showRewards";
import { PlayerModel } from "../player/PlayerModel";
import { AvatarClip } from "../widgets/AvatarClip";
import { JiuMenTiduCtrl } from "./JiuMenTiduCtrl";
import { JiuMenTiduModel } from "./JiuMenTiduModel";
import { DAMAGE_PAGE, PRIVILEGES } from "./tiduWindows";
import { JiuMenTiduPanelUI } from "./ui/JiuMenTiduPanelUI";

/**
 * DAYS_TOO is passed to the time format, MOST_REWARDS limits the icons in the list to 6.
 */
const [RULE, RULE_TEXT, SECOND, DAYS_TOO, MOST_REWARDS] = [20070, 20071, 1000, 2, 6];
const BLESSING = "resources/icon/skill/110006.png";

/** The contest of the governors: who fights for the post now, or who holds it. */
export class JiuMenTiduPanel extends JiuMenTiduPanelUI {
  private readonly boss = AvatarClip.create(1024, 1024, 1024);
  /**
   * The moment the countdown runs to, on the server's clock. Refresh sets it together with label,
   * and showTime reads both.
   */
  private target = 0;
  private label = "";

  private get model(): JiuMenTiduModel {
    return JiuMenTiduModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.goBoss.addChild(this.boss);
    Object.assign(this.txtRule.style, { font: "SimHei", fontSize: 20, color: "#b8bfc9", align: "center", leading: 6 });
    // Both are HTML texts, so their looks are set on style in code and not in the layout.
    for (const text of [this.txtTipNoBtn, this.txtCd]) {
      Object.assign(text.style, { font: "SimHei", fontSize: 26, color: "#ffd592", align: "center" });
    }
    this.txtRule.innerHTML = BlendCfg.instance.getStringParam(RULE_TEXT)?.[0] ?? "";
    this.iconBuff.skin = BLESSING;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const { instance: ctrl } = JiuMenTiduCtrl;
    this.addAutoListener(dispatcher, "JIUMEN_MEMBER_UPDATE", this, this.refresh);
    this.addAutoListener(dispatcher, "JIUMEN_TIDU_PNL_UPDATE", this, this.refresh);
    // Worship changes only the two worship buttons, so the rest of the panel isn't redrawn.
    this.addAutoListener(dispatcher, "JIUMEN_TIDU_WarShip_UPDATE", this, this.showWorship);
    this.addAutoListener(this.btnRule, "click", this, () => ruleHelp(RULE));
    this.addAutoListener(this.btnTequan, "click", this, () => WindowManager.instance.openDialog(PRIVILEGES));
    this.addAutoListener(this.btnRank, "click", this, () => BottomTabCtrl.instance.openTabByPanel(DAMAGE_PAGE));
    this.addAutoListener(this.btnReady, "click", this, () => ctrl.reqNineDoorReady());
    this.addAutoListener(this.btnPray, "click", this, () => ctrl.reqNineDoorWorship());
    this.addAutoListener(this.btnChallengeBoss, "click", this, this.challenge);
    // Who has let the question pass still comes to the stage.
    this.addAutoListener(this.txtTipNoBtn, "click", this, () => this.model.enterPvP());
    this.addAutoListener(this.btnBuff, "click", this, () => alert("天助", this.blessing));
    this.addAutoRegisteRedPoint(this.prayRp, ["factionTiduRP"]);
    // Paired with the clearTimer in removeListeners; both have to name the same caller and method.
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  /**
   * The panel is drawn at once from what the model already holds; the update events redraw it when
   * newer data comes.
   */
  override onOpened(): void {
    super.onOpened();
    JiuMenTiduCtrl.instance.reqNineDoorINfo();
    FactionCtrl.instance.ninedoorReqMemberInfo();
    this.refresh();
  }

  private get blessing(): string {
    return this.model.rewardOf(this.model.getCaptainWinTimes())?.skillTxt ?? "";
  }

  private challenge(): void {
    const mapId = this.model.getMapId(true);
    // Map 0 means no map is configured. Sent on, it would be a request for scene 0, which
    // elsewhere is used to leave a dungeon.
    if (mapId > 0) void DungeonCtrl.instance.reqEnterScene(mapId);
  }

  /**
   * Everything that depends on the phase is reset first, so no part of an earlier view stays
   * behind when the phase changes while the panel is open.
   */
  private refresh(): void {
    const { model } = this;
    const rank = model.getMyRank();
    this.txtRank.text = rank < 0 ? "未上榜" : `第${rank}名`;
    showRewards(this.listReward, model.prize.slice(0, MOST_REWARDS));
    // The blessing belongs to the first contestant's wins; a text of one character or none counts
    // as no blessing.
    this.btnBuff.visible = model.getCaptainInfo() !== null && this.blessing.length > 1;
    for (const part of [this.goBoss, this.goPvp, this.goWinner, this.goPeriod]) part.visible = false;
    this.btnReady.visible = this.txtTipNoBtn.visible = false;
    this.btnChallengeBoss.visible = model.isGoing() && model.isPhaseBoss();
    if (!model.isGoing()) {
      // Out of season the clock runs to the next boss phase. Without a first contestant the
      // guardian is shown, otherwise the last winner.
      [this.target, this.label] = [model.getTimeInfo(true)[0], "活动开启倒计时"];
      if (model.isFirstSeason()) this.showGuardian();
      else this.showWinner();
    } else if (model.isPhaseBoss()) {
      [this.target, this.label] = [model.getTimeInfo(true)[1], "活动结束"];
      this.showGuardian();
    } else {
      const [start, end] = model.getTimeInfo(false);
      // In the break the clock runs to the duel's start, during the duel to its end.
      [this.target, this.label] = model.isInterMission()
        ? [start, "总督争夺战开启倒计时"]
        : [end, "总督争夺战结束倒计时"];
      this.showPair();
    }
    // Both run last, since the worship label and the clock depend on the contest and on the target
    // set above.
    this.showWorship();
    this.showTime();
  }

  private showGuardian(): void {
    this.goBoss.visible = true;
    this.imageModelBg.skin = "jiumentidu/bg_jmtd_bg2.jpg";
    // Name and figure both come from the boss id of the configured map, so they change together.
    showBoss(this.boss, this.model.bossId);
    this.txtWinner.text = MonsterResCfg.instance.getCfgById(this.model.bossId)?.name ?? "";
  }

  private showPair(): void {
    const { model } = this;
    const [governor, challenger] = [model.getCaptainInfo(), model.getChallengerInfo()];
    const { actorId } = PlayerModel.instance;
    this.goPvp.visible = true;
    this.imageModelBg.skin = "jiumentidu/bg_jmtd_bg.jpg";
    this.txtWinner.text = "总督争夺";
    // Either side may be missing; the avatar then receives undefined.
    this.player1.setAvatarInfo(governor?.[7]);
    this.player2.setAvatarInfo(challenger?.[7]);
    // The player's own row if he is one of the two rivals, undefined for a spectator.
    const own = [governor, challenger].find((row) => row?.[0] === actorId);
    // There is nothing left to confirm for a spectator, for a rival whose field 10 is already 1,
    // or once the duel runs. Only then does the text replace the ready button.
    const isSet = !own || own[10] === 1 || model.isPhasePvP();
    this.btnReady.visible = !isSet;
    this.btnReady.label = model.isTidu() ? "准备迎战" : "挑战总督";
    this.txtTipNoBtn.visible = isSet;
    const tip = !own ? "等待挑战者挑战" : model.isTidu() ? "已就绪" : "准备挑战";
    // The text is a link to the stage only for the two rivals and only during the duel;
    // underlining shows that it can be tapped. In the break a ready governor reads "已就绪" without a
    // link.
    this.txtTipNoBtn.mouseEnabled = own !== undefined && model.isPhasePvP();
    this.txtTipNoBtn.innerHTML = this.txtTipNoBtn.mouseEnabled ? `<u>${tip}</u>` : tip;
  }

  private showWinner(): void {
    const governor = this.model.getCaptainInfo();
    this.goWinner.visible = this.goPeriod.visible = true;
    this.imageModelBg.skin = "jiumentidu/bg_jmtd_bg.jpg";
    this.txtWinner.text = "九龙总督";
    this.txtPeriod.text = `第${this.model.getPeriod()}任`;
    // Fields 8 and 9 of the row are the wins and the days in office; both read 0 when there is no
    // row.
    this.txtWinnerWiinTime.text = `${governor?.[8] ?? 0}`;
    this.txtWinnerWiinDay.text = `${governor?.[9] ?? 0}`;
    this.avatarWinnner.setAvatarInfo(governor?.[7]);
  }

  private showWorship(): void {
    const isLeft = FactionModel.instance.checkCanWorShip();
    this.btnPray.visible = isLeft;
    this.btnHasPray.visible = !isLeft;
    // The label is set even while the button is hidden, which costs nothing and spares a second
    // branch.
    this.btnHasPray.label = this.whyNot;
  }

  /** Why the player can't worship now. The governor is the head of the association: nobody else's members may. */
  private get whyNot(): string {
    const [id] = this.model.governor ?? [];
    const [, head] = FactionModel.instance.ninedoorIninfo ?? [];
    // The order matters: a vacant post comes first, then the player's own governorship, as he
    // would otherwise match the head of his own association and read "已膜拜".
    if (!id) return "虚位以待";
    if (id === PlayerModel.instance.actorId) return "现任总督";
    return head?.[0] === id ? "已膜拜" : "非协会成员";
  }

  private showTime(): void {
    // The target is compared with the server's clock, not the device's, so a wrong local time
    // doesn't shift the countdown.
    const time = formatHtmlStrByColor("#2be45e", msToDayHourMin(this.target - GlobalData.serverTime, DAYS_TOO));
    this.txtCd.innerHTML = `${formatHtmlStrByColor("#ffffff", this.label)} ${time}`;
  }

  /** Once a boundary has passed, the server is asked what comes now, until its clock is there too. */
  private tick(): void {
    this.showTime();
    // This repeats each second while the target lies in the past, and stops when refresh has set a
    // later one.
    if (this.target <= GlobalData.serverTime) JiuMenTiduCtrl.instance.reqNineDoorINfo();
  }
}
