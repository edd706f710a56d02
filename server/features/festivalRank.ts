import type { Player } from "../game/Player";
import { eachPerson } from "../game/people";
import { weekPart, weeks } from "../game/periods";
import { veteran } from "../game/veteran";
import { onDeed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { paysPlaces } from "./paysPlaces";
import { rankings } from "./rankedBy";
import { editionOf } from "./schedule";
import { ALL_SERVERS } from "./standings";

const FESTIVAL = 86000;
const POINTS = 10;
/** By edition. */
const types = [902221, 902222];

const points = weekPart("festivalRank", () => ({ score: 0 }));

onDeed.push((player, name) => {
  if (name === "boss" && isFunctionOpen(player, FESTIVAL)) points(player).score += POINTS;
});

/** A server that is in the other edition has a ranking of its own. */
for (const [i, rankType] of types.entries()) {
  rankings.set(rankType, (player: Player) => (editionOf(player) === i + 1 ? points(player).score : 0));
  paysPlaces({ rankType, period: weeks(), together: [ALL_SERVERS] });
}

veteran((player) => {
  points(player).score = 290;
});
eachPerson((person, place) => {
  points(person).score = Math.max(0, 330 - 30 * place);
});
