import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { MoonModel } from "../moonday/MoonModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { shootingFacts } from "../shooting_game/facts";
import { GAMES } from "./games";
import type { Passed } from "./messages";

const FESTIVAL_LEVELS = 1005;

type Unlocked = readonly [unused: unknown, levels: readonly (readonly [game: number, level: number])[]];

/** How far the player has come in each of the mini-games. */
export class MiniGameModel {
  static get instance(): MiniGameModel {
    return ModulesUtil.getInstance(MiniGameModel);
  }

  readonly mini_gameRP = "mini_gameRP";
  private passed: Passed | null = null;
  private rewards: Unlocked | null = null;

  redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(GAMES, this.mini_gameRP);
  }

  set passedLevels(list: Passed) {
    this.passed = list;
    GlobalData.dispatcher.event("minigame_rwdList_responce");
  }

  set miniGameRwdList(list: Unlocked) {
    this.rewards = list;
    GlobalData.dispatcher.event("minigame_rwdList_responce");
  }

  /** The highest level that the player has passed; 0 for none. */
  passedLevel(gameId: number): number {
    return this.passed?.find(([game]) => game === gameId)?.[1] ?? 0;
  }

  /** Nobody is told that a level brings nothing before the server has said so. */
  hasReward(gameId: number, levelId: number): boolean {
    return this.passedLevel(gameId) < levelId;
  }

  /** Levels of the festival: its own server part knows of them, and it has one game only. */
  isGameLvComplete(_gameId: number, levelId: number): boolean {
    return MoonModel.instance.isGameLvComplete(levelId);
  }

  isGameLvUnLock(_gameId: number, levelId: number): boolean {
    return MoonModel.instance.isGameLvUnLock(levelId);
  }

  getLevelScore(_gameId: number, levelId: number): number {
    return MoonModel.instance.getLevelScore(levelId);
  }

  openGame(_gameId: number, lvId: number): void {
    shootingFacts.openGame(lvId);
    WindowManager.instance.close(FESTIVAL_LEVELS);
  }

  checkRedDot(): void {
    const waits = this.rewards?.[1].some(([game, level]) => !this.isGameLvComplete(game, level)) ?? false;
    RedPointCtrl.instance.setRPProperty(this.mini_gameRP, waits);
  }
}
