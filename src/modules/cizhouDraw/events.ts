/*
 * Adds the events and red points of the festival draws to the game's shared interfaces, so that
 * their names and arguments are checked by the compiler. An empty tuple marks an event without
 * data, whose listeners read the model instead.
 */
import type { Wins } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    ActivityCizhouIdentifyGameInfoUpdata: [];
    ActivityCizhouIdentifyGameLogsInfoUpdata: [];
    /** Wins of stones or of treasure plates; the second element says whose. */
    BAOPAN_SERVER_INFO_UPDATE: [wins: Wins];
    ActivityCizhouWishGameInfoUpdata: [];
    ActivityCizhouWishGameLogsInfoUpdata: [];
    ActivityCizhouGodBlessingInfoUpdata: [];
    ActivityCizhouGodPuzzleInfoUpdata: [];
    ActivityCizhouGodLogInfo: [];
    ActivityCizhouGodTaskInfoUpdata: [];
  }

  interface RedPoints {
    cizhouIdentifyGameRp: boolean;
    cizhouWishGameRp: boolean;
    cizhouGodGameRp: boolean;
    cizhouGodTaskRp: boolean;
  }
}
