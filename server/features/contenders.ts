import { ARENA_MAP } from "../../src/modules/arena/places";
import { LADDER_MAP } from "../../src/modules/ladder/places";
import { Player } from "../game/Player";
import { softenings } from "../scene/softenings";
import { fightAttributes, strengthens, totalOf } from "./attributes";
import { visitOf } from "./scene";

const BASE_ATTRIBUTES = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** How much of his own strength somebody has on top in a duel. */
const extras = new WeakMap<Player, number>();
strengthens((person) => {
  const extra = extras.get(person);
  if (!extra) return [];
  const own = totalOf(new Player(person.role));
  return BASE_ATTRIBUTES.map((id) => [id, own.getAttrValue(id) * extra] as const);
});

/** Equals would fall with the second blow: in contests they have time to answer. */
const [DUEL_MAPS, SOFTER] = [[ARENA_MAP, LADDER_MAP], 0.75] as const;
softenings.push((struck, by) => {
  const isDuel = [struck, by].some((person) => DUEL_MAPS.some((mapId) => visitOf(person)?.room.sceneId === mapId));
  return isDuel ? SOFTER : 0;
});

export const powerOf = (person: Player): number => fightAttributes(person).convertFight();

/**
 * A sample person as he fights in contests: whoever meets him there has a match, however far he has come himself.
 * Elsewhere the person stays as he is.
 */
export function contender(person: Player, power: number): Player {
  const own = powerOf(person);
  if (person.role.account !== "" || power <= own) return person;
  const match = new Player(person.role);
  extras.set(match, power / own - 1);
  return match;
}
