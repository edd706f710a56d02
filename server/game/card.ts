import type { Damage } from "../../src/modules/dungeon/messages";
import type { ShowRow } from "../../src/modules/marriage/messages";
import type { Value } from "../../src/net/codec";
import { looksOf, showRecord } from "../scene/showRecord";
import type { Player } from "./Player";

/** A player in lists and notices. It differs from how the world shows him only in where some of his looks stand. */
export function showRow(person: Player): ShowRow {
  const { weapon = 0, wing = 0, tattoo = 0 } = looksOf(person);
  return Object.assign([...showRecord(person)], { 2: weapon, 3: wing, 11: 0, 12: tattoo }) as never;
}

/** What somebody has done in a fight. */
export function damageRow(person: Player, damage: number): Damage {
  const { headIcon = 0, headShot = 0 } = looksOf(person);
  return [person.id, person.role.name, damage, Number(headIcon), person.role.sex, Number(headShot)];
}

type Part = (person: Player) => Value;

/** The parts of a card by their places; what nobody tells of stays empty. */
const parts = new Map<number, Part>([
  // No badge; the client reads this place of every card.
  [23, () => 0],
  [15, (person) => [0, looksOf(person).coupleName ?? ""]],
]);

/** Features add what others may see of them: 1 who he is, 8 spirits, 9 children, 13 gloves, 20 rings, 22 runes ... */
export function onCard(place: number, part: Part): void {
  parts.set(place, part);
}

/** All that others may know of a player. */
export const card = (person: Player): Value[] =>
  Array.from({ length: Math.max(...parts.keys()) + 1 }, (_, place) => parts.get(place)?.(person) ?? null);
