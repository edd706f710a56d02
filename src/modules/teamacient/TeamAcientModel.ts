/*
 * Keeps the state of the team tower: the week's numbers and claimed goals from one message, the
 * floor being fought on from another. Each message is stored first and then announced by an event,
 * so that listeners read fresh values. From the week's state it derives which goal comes next and
 * whether the red dot shows; from a finished floor it builds the result window.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { DailyTaskModel, type TimesOfDay } from "../dailyTask/DailyTaskModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { WON } from "../result/resultWindows";
import { BEST, CUMULATED, type TombInfo, type tombFloor, type tombSettled } from "./messages";
import { getResultTeamAcientLv, getResultTeamAcientLvBig } from "./tombResults";

/**
 * Key under which the remaining and total times are registered with DailyTaskModel.
 */
const FUNCTION = 222;
const WAVE = 2863;

export type Goal = readonly [
  row: RowOf<"acient_goal"> | null,
  isAchieved: boolean,
  value: number,
  isClaimable: boolean,
];

/** The tower that a team climbs: the week's floors, and the run that goes on. */
export class TeamAcientModel {
  static get Instance(): TeamAcientModel {
    return ModulesUtil.getInstance(TeamAcientModel);
  }

  remainTimes = 0;
  totalTimes = 0;
  levelCumulateWeek = 0;
  levelRecordWeek = 0;
  levelRecordTotal = 0;
  targetTime = 0;
  /**
   * Highest condition already claimed, for cumulated floors first and for the best floor second.
   */
  private claimed: TombInfo[5] = [0, 0];
  /**
   * The last floor message as it came: level, end time, jump and whether it is the last. Null
   * before a run and after clearSceneData().
   */
  private floor: Replied<typeof tombFloor> | null = null;

  registTime(): void {
    DailyTaskModel.instance.regist(FUNCTION, this, this.getTimeInfo);
  }

  getTimeInfo(): TimesOfDay {
    return [this.remainTimes, this.totalTimes];
  }

  acientTombInfoReply([left, total, cumulated, bestOfWeek, bestEver, claimed]: TombInfo): void {
    this.remainTimes = left;
    this.totalTimes = total;
    this.levelCumulateWeek = cumulated;
    this.levelRecordWeek = bestOfWeek;
    this.levelRecordTotal = bestEver;
    this.claimed = claimed;
    // Must follow the assignments above, because getAchievementInfo() reads those fields. One
    // claimable goal of either kind lights the red dot.
    const isClaimable = [CUMULATED, BEST].some((type) => this.getAchievementInfo(type)[3]);
    RedPointCtrl.instance.setRPProperty("teamAcientRewardRP", isClaimable);
    GlobalData.dispatcher.event("TEAM_ACIENT_INFO");
  }

  /** The next goal of a kind, or the last one when all are claimed. */
  getAchievementInfo(type: number): Goal {
    const value = type === CUMULATED ? this.levelCumulateWeek : this.levelRecordWeek;
    const claimed = this.claimed[type === CUMULATED ? 0 : 1];
    const goals = DataCfg.rows("acient_goal").filter((row) => row.type === type);
    // Takes the first match in table order, so rows of a kind need to be sorted by rising
    // condition. With conditions 5, 10 and 15, 5 claimed and a value of 12, the goal is 10 and can
    // be claimed.
    const next = goals.find(({ condition }) => condition > claimed);
    // When the 15 is claimed too, next is undefined: the last row is still returned, as achieved
    // and not claimable. The row is null when the table has none of this type.
    return [next ?? goals.at(-1) ?? null, !next, value, next !== undefined && value >= next.condition];
  }

  // ---- the run

  /** What is shown of a floor is read when its window opens: each floor has one of its own. */
  acientTombCopyResolution(settled: Replied<typeof tombSettled>): void {
    GlobalData.dispatcher.event("TEAM_ACIENT_SCENE_INFO");
    // The two kinds of settlement are told apart by the length of the tuple; each has its own
    // builder for the window's data.
    const result = settled.length === 4 ? getResultTeamAcientLvBig(settled) : getResultTeamAcientLv(settled);
    WindowManager.instance.open(WON, [result]);
  }

  floorBegins(floor: Replied<typeof tombFloor>): void {
    this.floor = floor;
    // Skips the level and keeps the end time, before the event tells listeners to read it.
    [, this.targetTime] = floor;
    GlobalData.dispatcher.event("TEAM_ACIENT_TIME_SYNC");
  }

  /** What is there of the last floor makes room for the next one. */
  onTeamExpStart(): void {
    // Both windows are closed, whichever of them the last floor or wave opened.
    WindowManager.instance.close(WON);
    WindowManager.instance.close(WAVE);
  }

  getCurrentSceneLv(): number {
    // Without a floor the getters fall back to level 1, an empty jump and "not the last".
    return this.floor?.[0] ?? 1;
  }

  getJumpInfo(): Replied<typeof tombFloor>[2] {
    return this.floor?.[2] ?? [];
  }

  isMaxLevel(): boolean {
    return this.floor?.[3] ?? false;
  }

  /**
   * Sends no event, so whoever calls it must update open displays itself.
   */
  clearSceneData(): void {
    this.floor = null;
    this.targetTime = 0;
  }
}
