/*
 * Merges the flower events into the shared GameEvents map. The server, player and helper lists
 * travel with their events; the others are bare signals, so their listeners have to get data
 * elsewhere.
 */
import type { FoundPlayer, Helpers, ServerEntry } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    ActivityCizhouFlowerSendSuccess: [];
    ActivityCizhouFlowerServerInfo: [servers: readonly ServerEntry[]];
    ActivityCizhouFlowerSeachPlayerName: [players: readonly FoundPlayer[]];
    ActivityCizhouFlowerHistoryInfo: [];
    ActivityCizhouFlowerReceiveRankInfo: [];
    ActivityCizhouFlowerRankDetailInfo: [];
    ActivityCizhouFlowerHelpRankInfo: [helpers: Helpers];
  }
}
