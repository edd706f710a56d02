/*
 * Shows one sprint on a page: the prizes of its places, the task with its reward, the leader and
 * the player's own rank. Opening draws the prizes once from the config, asks the server for the
 * task and the ranking, and draws the rest from what the models already hold. Two events then
 * bring it up to date: a task update redraws button, progress and time, a ranking update only the
 * names and the time. What the page shows hangs on three getters, `state`, `isEnded` and
 * `isToCome`, which read the models afresh each time.
 */
import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { COLOR_RED } from "../common/colours";
import { creatEff } from "../common/creatEff";
import { formatItemData } from "../common/items";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { type SprintGrade, SprintRankCfg } from "../config/SprintRankCfg";
import { WindowManager } from "../core/WindowManager";
import { fillSlots } from "../item/fillSlots";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { AvatarClip } from "../widgets/AvatarClip";
import { ClaimState } from "../widgets/Claimable";
import { CustomList } from "../widgets/CustomList";
import { claimLook } from "../widgets/claimLook";
import { EndCountdown } from "../widgets/EndCountdown";
import { SprintItem } from "./SprintItem";
import { SprintRankCtrl } from "./SprintRankCtrl";
import { SprintRankModel } from "./SprintRankModel";
import { SprintRankTaskCtrl } from "./SprintRankTaskCtrl";
import { SprintRankTaskModel } from "./SprintRankTaskModel";
import { SPIRIT, sprintPages } from "./types";
import { SprintPanelUI } from "./ui/SprintPanelUI";

const FULL_LIST = 191;
const SECOND = 1000;
const FLOAT = 10;
const LAST_LIGHT = 15;
const PICTURE = 2;
const MODEL_AT = [200, 590] as const;
/** Beside what the places bring. */
const SCALE = 0.86;
const PICTURE_Y = 220;
const [WAYS_IN_ROW, WAY_WIDTH] = [3, 100];
const WAYS_AT = [10, 52, 300, 130] as const;
const GREEN = "#16ba17";

/** The page of a sprint: which type it is, its window says. */
export class SprintPanel extends SprintPanelUI {
  private countdown!: EndCountdown;
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  private readonly model = AvatarClip.create();
  private readonly ways = CustomList.create("v", ...WAYS_AT, SprintItem);
  /**
   * Runs without end once started, so it has to be stopped by hand before another prize is shown
   * and when the page goes.
   */
  private floating: Tween<{ y: number }> | null = null;

  private get type(): number {
    // The class serves several windows and finds its type by the panel id in `sprintPages`. An id
    // that isn't listed there gives 0.
    return sprintPages.find(([, , panelId]) => panelId === this.panelId)?.[0] ?? 0;
  }

  private get task() {
    return SprintRankTaskModel.instance.taskList.get(this.type);
  }

  private get state(): ClaimState {
    // Until the task has arrived it counts as not yet done, so nothing can be claimed.
    return (this.task?.[2] ?? ClaimState.notYet) as ClaimState;
  }

  /** Types that are over, and those still to come. */
  private get isEnded(): boolean {
    // True as well while no task is known, since undefined is not 0. Use `isToCome` to tell a
    // sprint that lies ahead from one that is over.
    return this.task?.[4] !== 0;
  }

  private get best(): SprintGrade | undefined {
    return SprintRankCfg.instance.getCfgsByGrade(this.type, 0);
  }

  protected override initialize(): void {
    super.initialize();
    this.countdown = new EndCountdown(this.activityText1, this.activityText);
    this.light.pos(-5, -9).mouseEnabled = false;
    this.sureBtn.addChild(this.light);
    this.modelBox.addChild(this.model);
    this.ways.hCount = WAYS_IN_ROW;
    this.getWayBox.addChild(this.ways);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SPRINT_RANK_TASK_UPDATE", this, this.setRankTaskReward);
    this.addAutoListener(GlobalData.dispatcher, "SPRINT_RANK_UPDATE", this, this.updateRankandTime);
    this.addAutoListener(this.sureBtn, "click", this, this.sureBtnHandler);
    this.addAutoListener(this.rankBtn, "click", this, () => WindowManager.instance.open(FULL_LIST, this.type));
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = SprintRankModel.instance.rankName[this.type] ?? "";
    super.onOpened();
    this.setRankReward();
    SprintRankTaskCtrl.instance.getSprintRankInfo();
    SprintRankCtrl.instance.getSprintRankAllInfo();
    this.setRankTaskReward();
  }

  protected override onDestroy(): void {
    // Stopped before the inherited clean-up, so that the tween doesn't go on moving a destroyed
    // picture or model.
    this.floating?.stop();
    super.onDestroy();
  }

  // ---- what it brings

  private setRankReward(): void {
    const slots = [
      [this.oneReward1, this.oneReward2, this.oneReward3],
      [this.twoReward1, this.twoReward2, this.twoReward3],
      [this.fourReward1, this.fourReward2, this.fourReward3],
    ];
    // The index is the grade, whatever the widgets are called: `fourFightingText` and its slots
    // show grade 2. A grade without a row gets no rewards and a condition of 0.
    for (const [grade, text] of [this.onefightingText, this.twoFightingText, this.fourFightingText].entries()) {
      const row = SprintRankCfg.instance.getCfgsByGrade(this.type, grade);
      fillSlots(slots[grade] ?? [], row?.rewards ?? []);
      text.text = `上榜战力条件：${row?.floor ?? 0}`;
    }
    const { best } = this;
    if (!best) return;
    this.showPrize(best);
    this.ways.datas = best.ways.map((id) => ({ id, type: this.type }));
    // Centres the ways by what the first row really holds. Two ways take 200, so in a box 300 wide
    // they start at 50; five ways still count as three, take 300 and start at 0. This replaces the
    // x from `WAYS_AT`.
    const inRow = Math.min(WAYS_IN_ROW, best.ways.length);
    this.ways.x = (this.getWayBox.width - inRow * WAY_WIDTH) / 2;
  }

  private showPrize({ showId, showKind, floats }: SprintGrade): void {
    // Has to come before the heights are reset below, or the old tween would go on moving what has
    // just been put in place.
    this.floating?.stop();
    const isPicture = showKind === PICTURE;
    this.modelImg.visible = isPicture;
    this.model.visible = !isPicture;
    // Puts back the starting height, because the float is reckoned from it: a picture swings
    // between 220 and 210. Without the reset each opening could start a little higher.
    this.modelImg.y = PICTURE_Y;
    this.model.pos(...MODEL_AT);
    if (isPicture) this.modelImg.skin = `assets/icon/ui/sprint_rank/${showId}.png`;
    else this.setAvatar(showId);
    if (floats !== 1) return;
    const shown = isPicture ? this.modelImg : this.model;
    this.floating = new Tween<{ y: number }>(shown)
      .to({ y: shown.y - FLOAT }, SECOND)
      .yoyo()
      .repeat(Number.POSITIVE_INFINITY)
      .start();
  }

  private setAvatar(showId: number): void {
    const row = ExteriorCfg.instance.getCfgById(showId);
    if (row) {
      // A scale of 0 or none counts as 1. A row with 1.5 gives 0.86 × 1.5 = 1.29.
      this.model.avatarScale = SCALE * (row.scale || 1);
      this.model.avatarX = row.deviationX;
      this.model.avatarY = row.deviationY;
    }
    this.model.reset(showId);
  }

  // ---- the task

  private setRankTaskReward(): void {
    this.setBtnSure();
    this.showTaskReward();
    // The time belongs here too, since `isEnded` depends on the task and decides which countdown
    // text is shown.
    this.updateRankandTime();
  }

  private setBtnSure(): void {
    const { state, isEnded } = this;
    const isReady = state === ClaimState.ready;
    // At most one of the badge for the end, the badge for a claimed reward and the button is
    // visible. A sprint still to come shows none of the three.
    this.overImg.visible = isEnded && !this.isToCome;
    this.receivedImg.visible = !isEnded && state === ClaimState.claimed;
    this.sureBtn.visible = !isEnded && state !== ClaimState.claimed;
    // `SPIRIT` keeps the label for claiming even when nothing is ready, because it has no window
    // to send the player to; `sureBtnHandler` answers such a tap with a notice.
    const claims = isReady || this.type === SPIRIT;
    this.sureBtn.label = claims ? "领取" : "前往";
    Object.assign(this.sureBtn, claimLook(claims));
    // Reads the button's visibility, so it must stay below the line that sets it.
    this.light.visible = this.sureBtn.visible && isReady;
    if (this.light.visible) this.light.play();
    else this.light.stop();
  }

  private showTaskReward(): void {
    const row = SprintRankTaskModel.instance.rowOf(this.type);
    // Picks by position: 3 is the progress, 5 the power. Both are 0 while there is no task.
    const [, , , progress = 0, , power = 0] = this.task ?? [];
    const target = row?.target[0] ?? 0;
    fillSlots([this.rushReward1, this.rushReward2, this.rushReward3], row?.rewards ?? []);
    const goal = `<span style='color:#2be45c'>${row?.target.join()}</span>`;
    const unit = this.type === SPIRIT ? "" : "级";
    this.MissionStatementText.innerHTML = `${row?.name ?? ""}达到&nbsp;${goal}${unit},可领取!`;
    this.scheduleText.text = `(${progress}/${target})`;
    // Reaching the target is enough: 30 of 50 is red, 50 of 50 green.
    this.scheduleText.color = progress >= target ? GREEN : COLOR_RED;
    this.fightingText.text = `${power}`;
  }

  private sureBtnHandler(): void {
    // Readiness is asked first, so a `SPIRIT` reward that is ready is claimed and doesn't end in
    // the notice below.
    if (this.state === ClaimState.ready) {
      const rewards = SprintRankTaskModel.instance.rowOf(this.type)?.rewards ?? [];
      // The claim is sent only if the bag has room for all the rewards; otherwise the task stays
      // ready for another tap.
      if (canAddItemsByBagIdCount(formatItemData(rewards))) SprintRankTaskCtrl.instance.getSprintRankRewar();
    } else if (this.type === SPIRIT) {
      SystemNoticeManager.instance.addNotice("战力不足", true);
    } else if (this.best) {
      // Read before the other window opens, so that `close` gets the id this page had at the tap.
      const { panelId } = this;
      WindowManager.instance.openByActionId(this.best.funcId);
      WindowManager.instance.close(panelId);
    }
  }

  // ---- who stands where, and how long it goes on

  private updateRankandTime(): void {
    const model = SprintRankModel.instance;
    const own = model.getInfoById(this.type, PlayerModel.instance.actorId);
    this.rankingText.text = own ? `第${own[0]}名` : "未上榜";
    // An empty name is replaced as well, not only a missing place, hence `||` and not `??`.
    this.oneNameText.text = model.getInfoByRank(this.type, 1)?.[1] || "虚位以待";
    this.setActivitiTime();
  }

  private get isToCome(): boolean {
    // With an opening day of 5, the sprint is to come on day 4 and no longer on day 5.
    return SprintRankModel.instance.getOpenDayByType(this.type) > PlayerModel.instance.openDay;
  }

  private setActivitiTime(): void {
    for (const text of [this.fightingText, this.fightingText1]) text.visible = !this.isEnded;
    const day = SprintRankModel.instance.getOpenDayByType(this.type);
    // The order matters: `isEnded` also covers sprints that lie ahead, so those have to be sorted
    // out before the text for a finished one is shown.
    if (!this.isEnded) this.countdown.show(SprintRankModel.instance.restTm);
    else if (this.isToCome) this.countdown.showOver(`开服第${day}天开启`, "#ffd592");
    else this.countdown.showOver();
  }
}
