/*
 * Keeps the last task and game replies of the festival and answers questions about them. MoonCtrl
 * hands each reply in; the model stores it, then fires ActivityMoonUpdate so that views read it
 * back through the getters. Before a reply has come, the getters give zero or an empty list.
 */
import { GlobalData } from "../../base/GlobalData";
import { summed } from "../../utils/summed";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { GameData, MoonTasks } from "./messages";

const [STORE, FINISHED] = [88292, 2];

/** The tasks of the festival and the levels of its game. */
export class MoonModel {
  static get instance(): MoonModel {
    return ModulesUtil.getInstance(MoonModel);
  }

  _gameData: GameData | null = null;
  private award: MoonTasks | null = null;

  redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(STORE, "moonAward");
  }

  get tasks(): MoonTasks[1] {
    return this.award?.[1] ?? [];
  }

  /**
   * The award is stored before the event goes out, because listeners read it back at once. The dot
   * lights if at least one task is finished and not yet claimed.
   */
  setAward(award: MoonTasks): void {
    this.award = award;
    const waits = award[1].some(([, [task, claimed]]) => claimed === 0 && task[1] === FINISHED);
    RedPointCtrl.instance.setRPProperty("moonAward", waits);
    GlobalData.dispatcher.event("ActivityMoonUpdate");
  }

  initData(data: GameData): void {
    this._gameData = data;
    GlobalData.dispatcher.event("ActivityMoonUpdate");
  }

  get triesLeft(): number {
    return this._gameData?.[3] ?? 0;
  }

  get triesBought(): number {
    return this._gameData?.[4] ?? 0;
  }

  getLevelScore(level: number): number {
    return this._gameData?.[5].find(([id]) => id === level)?.[1] ?? 0;
  }

  /**
   * An entry in the scores is enough, even one with a score of 0.
   */
  isGameLvComplete(level: number): boolean {
    return this._gameData?.[5].some(([id]) => id === level) ?? false;
  }

  /** Each level opens the next one. */
  isGameLvUnLock(level: number): boolean {
    return level <= 1 || this.isGameLvComplete(level - 1);
  }

  /** What such a score brings on a level. */
  getAward(level: number, score: number): readonly (readonly [itemId: number, count: number])[] {
    // Rewards add up over the targets reached: with targets at 100, 200 and 300, a score of 250
    // brings the first two.
    const reached = DataCfg.rows("moon_target").filter((row) => row.level === level && row.score <= score);
    return summed(reached.flatMap(({ reward }) => reward));
  }
}
