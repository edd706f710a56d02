import { Player } from "../game/Player";
import { fightAttributes, strengthens, totalOf } from "./attributes";

const BASE_ATTRIBUTES = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** How much of his own strength somebody has on top in a duel. */
const extras = new WeakMap<Player, number>();
strengthens((person) => {
  const extra = extras.get(person);
  if (!extra) return [];
  const own = totalOf(new Player(person.role));
  return BASE_ATTRIBUTES.map((id) => [id, own.getAttrValue(id) * extra] as const);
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
