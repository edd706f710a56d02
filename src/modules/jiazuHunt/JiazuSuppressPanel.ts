/*
 * Drives the guild hunt page: today's boss, a forecast of the next level, the reward boxes and the
 * buttons to hunt, sweep, assist or buy hunts. The box strip and the boss figure are built once;
 * show then redraws the page from JiazuModel on opening and on either guild event. A timer running
 * each second renews only the countdown. Hunts, purchases and gifts are not counted here, so new
 * figures appear when the model has them.
 */
import { GlobalData } from "../../base/GlobalData";
import { alert, ruleHelp } from "../common/alerts";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { getPropCountById, goldNotEnoughAlert } from "../common/costs";
import { getIconById } from "../common/items";
import { TimeUtil } from "../common/TimeUtil";
import { msToDayHourMin } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { FamilyHuntCfg } from "../config/huntTables";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { JiazuCtrl } from "../jiazu/JiazuCtrl";
import { JiazuModel } from "../jiazu/JiazuModel";
import { HUNT_MAP, P } from "../jiazu/params";
import { SHOWN } from "../lilian/trials";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { AvatarClip } from "../widgets/AvatarClip";
import { CustomList } from "../widgets/CustomList";
import { huntBoss } from "./huntBoss";
import { JiazuBoxItem } from "./JiazuBoxItem";
import type { BoxRecord } from "./ui/JiazuBoxItemUI";
import { JiazuSuppressViewUI } from "./ui/JiazuSuppressViewUI";

const RULES = 66011;
/**
 * Window ids for openDialog, in the order of the names on the left.
 */
const [REWARDS, SWEEP, ASSISTS, LOG, PREVIEW] = [2442, 2443, 2448, 2449, 2450];
const NOTHING_LEFT = 42719;
const [SECOND, DAY, FRESH_AT] = [1000, 86_400_000, 5];
/** Beyond the last mark the bar goes on for so many points. */
const LAST_STRETCH = 400;

/** What the guild hunts today, and how far it is. */
export class JiazuSuppressPanel extends JiazuSuppressViewUI {
  /**
   * JiazuBoxItem reads these records by position, so showBoxes must keep the order of the tuple.
   */
  private readonly boxes = CustomList.create("h", 0, 0, 551, 142, JiazuBoxItem, 0) as CustomList<BoxRecord>;
  private readonly boss = AvatarClip.create(1024, 1024, 1024);
  private resetAt = 0;

  protected override initialize(): void {
    super.initialize();
    this.goList.addChild(this.boxes);
    this.boss.avatarScale = 0.6;
    this.boss.mouseEnabled = false;
    this.boss.pos(330, 410);
    this.conAvatar.addChild(this.boss);
    // Returns a handler, so that the dialog opens on the tap and not while the buttons are being
    // bound.
    const open = (windowId: number) => () => WindowManager.instance.openDialog(windowId);
    this.btnHelp.on("click", this, () => ruleHelp(RULES));
    this.btnAssist.on("click", this, open(ASSISTS));
    this.btnLog.on("click", this, open(LOG));
    this.btnRewardPreview.on("click", this, open(PREVIEW));
    this.awardBtn.on("click", this, open(REWARDS));
    this.addBtn.on("click", this, this.buy);
    this.chalBtn.on("click", this, this.hunt);
    this.mopBtn.on("click", this, this.sweep);
    JiazuCtrl.instance.familyHuntTipsReq();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_SELF_RES", this, this.show);
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_HURT_RES", this, this.show);
    this.addAutoRegisteRedPoint(this.rpChallenge, ["rp_jiazu_hunt_join"]);
    this.addAutoRegisteRedPoint(this.rpAssist, ["rp_jiazu_hunt_assist"]);
    this.timerLoop(SECOND, this, this.countDown);
  }

  protected override removeListeners(): void {
    // Pairs with the loop in addListeners.
    this.clearTimer(this, this.countDown);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    // Must come before countDown, which shows the time left until resetAt.
    this.resetAt = nextReset();
    this.showForecast();
    this.countDown();
    this.showBoxes();
    const { familyUser, huntLevel, hitRewards } = JiazuModel.instance;
    const left = familyUser?.[10] ?? 0;
    this.timeTex.text = `${left}/${BlendCfg.instance.getIntParam(P.hunts)?.[0] ?? 0}`;
    this.timeTex.color = left > 0 ? "#ffffff" : COLOR_RED;
    const canSweep = (familyUser?.[4] ?? 0) > 0;
    this.mopBtn.gray = !canSweep;
    // Grey changes only the look, so taps are switched off as well.
    this.mopBtn.mouseEnabled = canSweep;
    this.rpAward.visible = hitRewards.some(({ state }) => state === 1);
    const boss = huntBoss(huntLevel);
    // If no boss is found for the level, the figure shown before stays.
    if (boss) this.boss.reset(SHOWN + boss.model);
    this.addBtn.visible = (BlendCfg.instance.getIntParam(P.huntsForSale)?.[0] ?? 0) > 0;
  }

  // ---- the level of the next hunt

  private showForecast(): void {
    const { hunInfo, weilieScoreFamily: score } = JiazuModel.instance;
    const { thresholds } = FamilyHuntCfg.instance;
    const marks = [this.goDown.x, this.goStay.x, this.goNext.x];
    // Counts the marks the score has met, a tie included. The count also serves as an index below,
    // which holds only while the thresholds ascend: with 100, 300, 600 and a score of 400 it is 2,
    // so the score lies between the second and third marks.
    const reached = thresholds.filter((need) => score >= need).length;
    this.txtJiazuLevel.text = `${hunInfo?.[0] ?? 1}级`;
    this.txtScore.text = this.timesTex.text = `${score}`;
    for (const [i, text] of [this.txtDown, this.txtStay, this.txtNext].entries()) text.text = `${thresholds[i]}`;
    // One text more than there are thresholds, since the count runs from 0 to 3.
    this.txtNextLv.text = ["降1级", "保持", "升1级", "升2级"][reached] ?? "";
    this.txtNextLv.color = reached === 0 ? COLOR_RED : COLOR_GREEN;
    // At either end the index falls outside the array and the fallback takes over: below the first
    // mark the stretch starts at 0, and past the last it ends LAST_STRETCH points further on, at
    // the end of the bar.
    const [from, to] = [thresholds[reached - 1] ?? 0, thresholds[reached] ?? (thresholds[2] ?? 0) + LAST_STRETCH];
    const [left, right] = [marks[reached - 1] ?? 0, marks[reached] ?? this.goBar.width];
    // Maps the score from its stretch of points to the matching stretch of the bar. With marks at
    // x 100, 250 and 400, a score of 400 between 300 and 600 gives 250 + 1/3 * 150 = 300. The cap
    // keeps the arrow on the bar, and the test avoids a division by zero.
    const x = left + (to > from ? Math.min(1, (score - from) / (to - from)) : 0) * (right - left);
    this.goArrow.x = x;
    this.barImg.width = x;
    this.barImg.visible = x > 0;
  }

  private countDown(): void {
    // Moves on to the next day when the reset passes while the panel is open, so the time left
    // never falls to zero or below.
    if (this.resetAt <= GlobalData.serverTime) this.resetAt = nextReset();
    this.txtTime.text = msToDayHourMin(this.resetAt - GlobalData.serverTime, 2);
  }

  private showBoxes(): void {
    const { hunInfo, familyUser, weilieScoreFamily } = JiazuModel.instance;
    const row = DataCfg.getCfgById("family_hunt_award", hunInfo?.[0] ?? 0);
    const needs = row?.needScores ?? [];
    // Each box also gets the need of the one before it, from which its bar starts: needs of 50 and
    // 120 give the second box index 1 and previous 50. The first starts from 0.
    this.boxes.datas = needs.map((need, i): BoxRecord => [2, need, row?.award ?? [], i, needs[i - 1] ?? 0]);
    // The first box that is reached but unclaimed is scrolled into view; if there is none, the
    // strip stays where it is.
    const ready = needs.findIndex((need, i) => weilieScoreFamily >= need && !familyUser?.[16].includes(i));
    if (ready >= 0) this.boxes.scrollToIndex(ready);
  }

  // ---- hunting

  private hunt(): void {
    // The score is recorded before the scene is requested, as sweep does before it opens its
    // dialog.
    JiazuModel.instance.recordCurrentWeilieScore();
    void DungeonCtrl.instance.reqEnterScene(HUNT_MAP, JiazuModel.instance.huntLevel);
  }

  private sweep(): void {
    if ((JiazuModel.instance.familyUser?.[10] ?? 0) <= 0) {
      noticeError(NOTHING_LEFT);
      return;
    }
    JiazuModel.instance.recordCurrentWeilieScore();
    WindowManager.instance.openDialog(SWEEP);
  }

  private buy(): void {
    const [item = 0, count = 0] = BlendCfg.instance.getIntParam(P.huntPrice) ?? [];
    const most = BlendCfg.instance.getIntParam(P.huntsForSale)?.[0] ?? 0;
    // Compares the hunts already bought with the daily offer and stops before any question is put.
    if ((JiazuModel.instance.familyUser?.[11] ?? 0) >= most) {
      SystemNoticeManager.instance.addNotice("已达到最大购买次数", true);
      return;
    }
    const icon = `<img src="${getIconById(item)}" style="width:40px;height:40px"/>`;
    alert("提示", `购买围猎次数<br>是否消耗${icon}<span style="color:#ffd592">${count}</span>&nbsp;购买?`, [
      () => {
        // Checked on confirmation, so what counts is what the player holds at that moment.
        if (getPropCountById(item) < count) goldNotEnoughAlert();
        else JiazuCtrl.instance.FamilyBuyHuntTimesReq();
      },
    ]);
  }
}

/** The next morning at five. */
function nextReset(): number {
  const today = TimeUtil.getTimeStampByHourMin(FRESH_AT, 0);
  // At exactly five the strict comparison already picks tomorrow: 04:30 leaves half an hour and
  // 05:00 a full day.
  return today > GlobalData.serverTime ? today : today + DAY;
}
