/*
 * Sums each player's festival draws within a week and offers the sum as the score of two rankings,
 * one for each edition. Draws add to the score, the rankings read it when asked, and the places
 * are paid by the week.
 */
import type { Player } from "../game/Player";
import { eachPerson } from "../game/people";
import { weekPart, weeks } from "../game/periods";
import { veteran } from "../game/veteran";
import { onFestivalDraw } from "./festivalDraws";
import { paysPlaces } from "./paysPlaces";
import { rankings } from "./rankedBy";
import { editionOf } from "./schedule";
import { ALL_SERVERS } from "./standings";

/** By edition. */
const types = [902221, 902222];

const draws = weekPart("festivalRank", () => ({ score: 0 }));
onFestivalDraw.push((player, times) => {
  draws(player).score += times;
});

/** A server that is in the other edition has a ranking of its own. */
for (const [i, rankType] of types.entries()) {
  // The editions count from 1 and the index from 0: type 902221 reads the score in edition 1 and
  // gives 0 in any other.
  rankings.set(rankType, (player: Player) => (editionOf(player) === i + 1 ? draws(player).score : 0));
  paysPlaces({ rankType, period: weeks(), together: [ALL_SERVERS] });
}

veteran((player) => {
  draws(player).score = 290;
});
eachPerson((person, place) => {
  draws(person).score = Math.max(0, 330 - 30 * place);
});
