/*
 * Fills the table of goals that a guild's members reach together, taking ids and rewards from the
 * position in goals.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [BOUND_INGOT, CHOSEN_GEM, CHEST, REFINING_STONE] = [90240001, 31850001, 31950001, 10240001];

/** What the members reach together, from which level of the guild on. */
const goals = [
  ["成员等级总和达到{0}", "level", 200, 1],
  ["成员等级总和达到{0}", "level", 500, 3],
  ["成员通关总数达到{0}", "gates", 200, 2],
  ["成员通关总数达到{0}", "gates", 600, 4],
  ["成员等级总和达到{0}", "level", 1000, 6],
] as const;

/**
 * The number goes into the text here, so no {0} is left. Goal 3 brings 300 bound ingots, 30 stones
 * and 4 gems; even ids bring chests instead of gems.
 */
export default {
  ...opens({ 902275: {} }),
  family_name: goals.map(([describe, deed, need, limit], i) => ({
    id: i + 1,
    describe: describe.replace("{0}", `${need}`),
    deed,
    need,
    limit,
    award: [
      [BOUND_INGOT, 100 * (i + 1)] as const,
      [REFINING_STONE, 10 * (i + 1)] as const,
      i % 2 === 0 ? ([CHOSEN_GEM, i + 2] as const) : ([CHEST, i + 1] as const),
    ],
  })),
} satisfies Content;
