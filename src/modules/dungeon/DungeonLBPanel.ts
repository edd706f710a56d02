/*
 * Shows the time left of the running fight beside a button for leaving and, in one scene, a grade
 * by how many bosses are still alive. The time is worked out from DungeonModel.fightEnd once a
 * second and at each combat event, the grade at each boss update. Leaving asks for confirmation
 * while an end of the fight is set; both ways then meet in one handler that settles what belongs
 * to the copy and requests the change of scene.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { bossDungeonFacts } from "../bossDungeon/facts";
import { bossHomeFacts } from "../bossHome/facts";
import { alert } from "../common/alerts";
import { msToMMSS } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { MissionModel } from "../mission/MissionModel";
import { zhandouFacts } from "../zhandou/facts";
import { DungeonCtrl } from "./DungeonCtrl";
import { DungeonModel } from "./DungeonModel";
import { isInBossCityCross } from "./DungeonUtil";
import { kindOf } from "./scenes";
import { DungeonLBViewUI, OUTLINE } from "./ui/DungeonLBViewUI";

const WINDOW = 28;
const HEIGHT = 90;
const SECOND = 1000;
const SKY_EYE = 64;
/** Boss scenes where rewards wait until one leaves. */
const FETCHES_REWARDS = [12, 44];

/** By how many of the bosses are left at least: the grade, and the next one to reach. */
const GRADES = [
  [5, "c", "B"],
  [3, "b", "A"],
  [1, "a", "S"],
  [0, "s", ""],
] as const;

/** The way out of a copy, with the time that is left of its fight. */
export class DungeonLBPanel extends DungeonLBViewUI {
  /** The room that it takes at the left edge. */
  static getHeight = (): number => (WindowManager.instance.isOpened(WINDOW) ? HEIGHT : 0);

  protected override initialize(): void {
    super.initialize();
    this.zOrder = 10;
    Object.assign(this.txtTarget.style, { color: "#b8bfc9", fontSize: 22, align: "center", leading: 5, ...OUTLINE });
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.updateView);
    this.addAutoListener(dispatcher, "DUNGEON_BROADCAST_BEGIN_COMBAT", this, this.showTime);
    this.addAutoListener(dispatcher, "ZD_ROLE_PANEL_OPEN", this, this.updateBottom);
    this.addAutoListener(this.exitBtn, "click", this, this.askToLeave);
  }

  override onOpened(): void {
    super.onOpened();
    // showTime leaves the label alone when no time is left, so without this line the figure of an
    // earlier fight could still stand there.
    this.txtCD.text = "";
    this.updateView();
    this.showTime();
    this.timerLoop(SECOND, this, this.showTime);
    // Within this class updateBottom is reached through this event alone, so the panel gets its
    // first place from the event that it sends here itself.
    GlobalData.dispatcher.event("ZD_ROLE_PANEL_OPEN");
  }

  protected override removeListeners(): void {
    super.removeListeners();
    // Caller and method must be the same pair that timerLoop was given in onOpened, or the timer
    // would go on.
    this.clearTimer(this, this.showTime);
  }

  private updateBottom(): void {
    this.left = isInBossCityCross() ? 25 : 20;
    this.bottom = zhandouFacts.getLetBottmStartValue();
  }

  /** Once the fight is over the last moment stays. */
  private showTime(): void {
    // A fightEnd of 0 makes this a large negative number, so one test covers both a fight that has
    // not begun and one that is over.
    const left = DungeonModel.instance.fightEnd - GlobalData.serverTime;
    if (left >= 0) this.txtCD.text = msToMMSS(left);
  }

  private updateView(): void {
    this.boxGrade.visible = SceneUtil.currScene === SKY_EYE;
    if (!this.boxGrade.visible) return;
    const alive = DungeonModel.instance.bosses.liveCount();
    // The thresholds fall from 5 to 0 and the first one reached wins, so their order matters: 4
    // alive misses 5 and meets 3, which gives grade b with A as the next.
    const [, grade, next] = GRADES.find(([least]) => alive >= least) ?? GRADES[3];
    this.imgGrade.skin = `common/icon_shengli_${grade}.png`;
    this.txtNum.text = `${alive}/${bossDungeonFacts.searchBossIds.length}`;
    // The best grade has an empty next one; `&&` passes that empty string on, which clears the
    // line.
    this.txtTarget.innerHTML = next && `击败粽子评价提升至<span style="color:#ffd592">${next}</span>`;
  }

  private askToLeave(): void {
    // Only 0 counts as over. An end that has merely passed still brings up the question until
    // endCombat or leaveCopy sets the field back to 0.
    const isOver = DungeonModel.instance.fightEnd === 0;
    if (isOver) this.exitCommitHandler();
    else alert("温馨提示", "现在离开将放弃本次挑战，是否离开？", [() => this.exitCommitHandler()], []);
  }

  private exitCommitHandler(): void {
    // Read before the request goes out, so that the reward check and the exit step both refer to
    // the copy being left. The request is not awaited, and exit runs without waiting for its
    // answer.
    const { sceneType } = DungeonCtrl.instance;
    if (FETCHES_REWARDS.includes(sceneType)) bossHomeFacts.PickTempReward();
    MissionModel.instance.auto = false;
    void DungeonCtrl.instance.reqEnterScene();
    kindOf(sceneType).exit?.();
  }
}
