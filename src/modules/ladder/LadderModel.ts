import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { TiantiCfg } from "../config/TiantiCfg";
import { DailyTaskModel, type TimesOfDay } from "../dailyTask/DailyTaskModel";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { ShowRow } from "../marriage/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { LADDER, LADDER_SCENE } from "./places";

const OPEN = 2;

/** How far the player has come on the ladder, and who stands above him. */
export class LadderModel {
  static get instance(): LadderModel {
    return ModulesUtil.getInstance(LadderModel);
  }

  tiantiScore: messages.Ladder[0] | null = null;
  times: messages.Ladder[2] | null = null;
  joinAwardStates: messages.Ladder[3] = [];
  season: messages.Ladder[5] | null = null;
  ranks: readonly messages.Ranked[] | null = null;
  topUserShowInfo: ShowRow | null = null;
  tiantiLog: readonly messages.Fight[] = [];
  TiantiRankUserListReply: readonly [players: readonly (messages.Finalist | null)[], zone: number] | null = null;
  /** How the search for an opponent stands, and whom it has found. */
  search: readonly [state: number, opponent: ShowRow | null] = [messages.Search.stopped, null];
  private _autoMatch = false;
  private freeInAll = 0;
  private before: messages.Grade = [0, 0];

  get getTimeInfo(): TimesOfDay {
    return [this.tiantiScore?.[3] ?? 0, this.freeInAll];
  }

  /** Searches go on by themselves, for as long as the player stays in the game. */
  get autoMatch(): boolean {
    return this._autoMatch;
  }

  set autoMatch(value: boolean) {
    this._autoMatch = value;
    GlobalData.dispatcher.event("LADDER_AUTO_MATCH_UPDATE");
  }

  get getHighestGrade(): string {
    return TiantiCfg.instance.getCfgById(this.tiantiScore?.[2] ?? 0)?.name ?? "";
  }

  /** The grade and score now, and those before the last fight. */
  get getTiantiScoreInfo(): readonly [grade: number, score: number, gradeBefore: number, scoreBefore: number] {
    const [grade = 0, score = 0] = this.tiantiScore ?? [];
    return [grade, score, ...this.before];
  }

  get isOpen(): boolean {
    return DungeonModel.instance.sceneStates.some(([type, , state]) => type === LADDER_SCENE && state === OPEN);
  }

  registTime(): void {
    DailyTaskModel.instance.regist(LADDER, this, () => this.getTimeInfo);
  }

  take([score, freeInAll, times, awards, before, season]: messages.Ladder): void {
    this.tiantiScore = score;
    this.freeInAll = freeInAll;
    this.times = times;
    this.joinAwardStates = awards;
    this.before = before;
    this.season = season;
    this.updateRp();
    const { dispatcher } = GlobalData;
    dispatcher.event("LADDER_INFO_UPDATE");
    dispatcher.event("LADDER_TIMES_UPDATE");
    dispatcher.event("LADDER_SCORE_UPDATE");
    dispatcher.event("LADDER_JOIN_AWARD_UPDATE");
  }

  updateRp(): void {
    const isReady = this.joinAwardStates.some(([, state]) => state === messages.AwardState.ready);
    RedPointCtrl.instance.setRPProperty("ladderJoinAwardRP", isReady);
    RedPointCtrl.instance.setRPProperty("ladderMatchRP", this.isOpen && (this.tiantiScore?.[3] ?? 0) > 0);
  }
}
