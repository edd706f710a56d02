/*
 * Ranks people by the ingots they spend in a day and pays the places when each day ends, with the
 * server's own people given fixed sums so that the list is filled.
 */
import type { Player } from "../game/Player";
import { rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { days } from "../game/periods";
import { isFunctionOpen } from "./functions";
import { paysPlaces } from "./paysPlaces";
import { rankings } from "./rankedBy";
import { spentSince } from "./spending";
import { ALL_SERVERS } from "./standings";

const [RANKING, FUNCTION] = [902118, 213];

/** What the server's own people spend every day. */
const habits = rolePart("payRank", () => ({ ingots: 0 }));
eachPerson((person, place) => {
  // Place 0 spends 30000 and place 10 spends 13000; from place 18 on it would fall below zero and
  // stays at 0.
  habits(person).ingots = Math.max(0, 30_000 - 1700 * place);
});

const today = days();
rankings.set(RANKING, (player: Player) => {
  const { ingots } = habits(player);
  // For real players the stored sum is 0, so what they spent today counts.
  return ingots || (isFunctionOpen(player, FUNCTION) ? spentSince(player, today.begin, today.end) : 0);
});
paysPlaces({ rankType: RANKING, period: today, together: [ALL_SERVERS] });
