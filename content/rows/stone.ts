import { opens } from "../plan/opens";
import type { Content } from "../table";
import items from "./items";

type Pair = readonly [attrId: number, value: number];

/** The sum of all gem levels that brings the next master. */
const sums = [8, 20, 36, 56, 80, 110, 145, 180];
const SHARES = 45;
/** Gems of the last type have to be bought. */
const EXCLUSIVE = 5;
const typeOf = (gemId: number): number => Math.floor(gemId / 100_000) % 100;

export default {
  ...opens({ 18: {} }),
  // One of each for a start, and now and then another one: three of a kind make the next level.
  gate_supply: items.item_stone
    .filter(({ id, quality }) => quality === 1 && typeOf(id) < EXCLUSIVE)
    .map(({ id }) => ({ funcId: 18, itemId: id, steps: Array(40).fill(1) })),
  // The ids of gems hold their type and level: 4, two digits of the type, the level.
  stone: items.item_stone.map(({ id }) => ({
    id,
    type: typeOf(id),
    level: Math.floor(id / 10_000) % 10,
  })),
  stone_master: Array.from({ length: sums.length + 1 }, (_, level) => {
    const share = level * 0.03;
    const attrs: Pair[] = [
      [SHARES, share],
      [SHARES + 1, share],
      [SHARES + 2, share],
      [1, 22 * level],
      [2, 280 * level],
    ];
    return { level, sum: sums[Math.min(level, sums.length - 1)] ?? 0, attrs: level === 0 ? [] : attrs };
  }),
} satisfies Content;
