/*
 * Answers which levels a mini-game has, from "mini_game_lv", and which game type the player has,
 * from PlayerModel. The type is read again on each call, so the checks follow a change of it.
 */
import type { RowOf } from "../../../content/table";
import { PlayerModel } from "../player/PlayerModel";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Level = RowOf<"mini_game_lv">;

/**
 * These three are compared with the player's gameType; with any other value all three checks are
 * false.
 */
const STORY = 0;
const BRONZE_GATE = 1;
const ZOMBIES = 2;

/** The mini-games and their levels, and which one opens the player's story. */
export class MiniGameCfg {
  static get instance(): MiniGameCfg {
    return accessor(MiniGameCfg);
  }

  getLvListByGameId(gameId: number): Level[] {
    return DataCfg.rows("mini_game_lv").filter((row) => row.game === gameId);
  }

  getCfgByGameId(gameId: number, levelId: number): Level | null {
    return DataCfg.getCfgByKeys("mini_game_lv", gameId, levelId);
  }

  /**
   * A level without a row gives map 0, while its rewards give null.
   */
  getMapIdByGameId(gameId: number, levelId: number): number {
    return this.getCfgByGameId(gameId, levelId)?.mapId ?? 0;
  }

  getRewardsShow(gameId: number, levelId: number): Level["rewards"] | null {
    return this.getCfgByGameId(gameId, levelId)?.rewards ?? null;
  }

  getXuzhangGameType(): number {
    return PlayerModel.instance.gameType;
  }

  isXuzhang(): boolean {
    return this.getXuzhangGameType() === STORY;
  }

  isGameQtm(): boolean {
    return this.getXuzhangGameType() === BRONZE_GATE;
  }

  isGameZombie(): boolean {
    return this.getXuzhangGameType() === ZOMBIES;
  }
}
