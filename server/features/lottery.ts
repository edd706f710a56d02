import { drawnAt, type Weighted } from "../../src/modules/common/chances";
import type { Player } from "../game/Player";
import { people } from "../game/people";

/** Chance, that tests can bend. */
export const luck = { roll: (): number => Math.random() };

/** One of them by its weight, as `chancesOf` tells the players. */
export const pick = <T extends Weighted>(rows: readonly T[]): T | null => drawnAt(rows, luck.roll());

/** What a lottery promises to whoever goes on: each draw fills the bar by one, and the draw that fills it is a best one. */
export interface Guarantee<T> {
  readonly full: number;
  isBest(row: T): boolean;
}

/** Draws one after the other. Answers them, and how full the player's bar is then. */
export function pickWith<T extends Weighted>(
  rows: readonly T[],
  count: number,
  bar: number,
  { full, isBest }: Guarantee<T>,
): [drawn: T[], bar: number] {
  const best = rows.filter(isBest);
  const drawn: T[] = [];
  let filled = bar;
  for (let i = 0; i < count; i++) {
    const isDue = ++filled >= full && best.length > 0;
    if (isDue) filled = 0;
    const row = pick(isDue ? best : rows);
    if (row) drawn.push(row);
  }
  return [drawn, filled];
}

export type Win = readonly [name: string, itemId: number, count: number];

const KEPT = 25;
const wins = new Map<string, Win[]>();

/** The latest wins of a lottery's best items on the player's server, the newest last; sample people have begun. */
export function winsOf({ role: { serverId } }: Player, lottery: string, best: readonly number[]): readonly Win[] {
  const key = `${lottery} ${serverId}`;
  let list = wins.get(key);
  if (!list) {
    const some = people(serverId).slice(0, best.length > 0 ? KEPT : 0);
    wins.set(key, (list = some.map(({ role }, i) => [role.name, best[i % best.length] ?? 0, 1])));
  }
  return list;
}

/** Tells everybody on the server of the best among what a player has drawn. */
export function won(
  player: Player,
  lottery: string,
  best: readonly number[],
  drawn: readonly (readonly [itemId: number, count: number])[],
): void {
  const list = winsOf(player, lottery, best) as Win[];
  for (const [itemId, count] of drawn) if (best.includes(itemId)) list.push([player.role.name, itemId, count]);
  list.splice(0, list.length - KEPT);
}
