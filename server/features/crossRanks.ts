import * as messages from "../../src/modules/activity_cizhou/messages";
import type { Body } from "../../src/net/codec";
import type { Player } from "../game/Player";
import { answer } from "../game/requests";
import { World } from "../game/World";
import { endedRanksFor, onRanksEnded } from "./paysPlaces";
import { rankings } from "./rankedBy";
import { ALL_SERVERS, rankRow, standingsOf } from "./standings";

const LISTED = 50;

/** Rankings that list others than all players of the land answer for themselves, by their types. */
export const ownLists = new Map<number, (player: Player) => Body>();

/** All servers of the land are ranked together. */
answer(messages.askCrossRank, (player, [rankType]) => {
  const listOf = ownLists.get(rankType);
  if (listOf) {
    player.send<Body>(messages.crossRank, listOf(player));
    return;
  }
  const rows = standingsOf(rankType, ALL_SERVERS).slice(0, LISTED);
  const own = rankings.get(rankType)?.(player) ?? 0;
  player.send(messages.crossRank, [[rankType, rows.map((row) => rankRow(rankType, row))], own]);
});

answer(messages.askEndedRanks, (player) => player.send(messages.endedRanks, [endedRanksFor(player.id)]));
onRanksEnded.push(() => {
  for (const player of World.instance.online) player.send(messages.endedRanks, [endedRanksFor(player.id)]);
});
