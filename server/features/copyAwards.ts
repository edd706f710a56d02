import { awardClaimed, claimAward } from "../../src/modules/dungeon/messages";
import type { Player } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";

/** What passing a level of a copy has earned, to be claimed by hand: by map. Answers with the code for the client. */
export const copyAwards = new Map<number, (player: Player, level: number, kind: number) => number>();

answer(claimAward, (player, [mapId, level, kind]) => {
  player.send(awardClaimed, [copyAwards.get(mapId)?.(player, level, kind) ?? REFUSED]);
});
