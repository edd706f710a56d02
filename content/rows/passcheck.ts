/*
 * Turns the list of battle passes into their level rows and the products that unlock them. The
 * thresholds of a pass are looked up by its id, and the position of each threshold picks the free
 * and the extra award. A pass without thresholds here gets no level rows but still gets its
 * recharge row.
 */
import { battlePasses, TOMB_PASS } from "../../src/modules/passcheck/battlePasses";
import { CHOSEN_GEM, REFINING_STONE, SCROLL_OF_WISDOM, STRENGTHENING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [INGOT, BOUND_INGOT, COPPER] = [90140001, 90240001, 90330001];
/**
 * One price for all passes; the purchase also hands back ten ingots a yuan, so 680.
 */
const PRICE = 68;
/**
 * Counts from 1, not 0: the tomb pass asks for 5, 10 and on to 120, pass 185001 for 25 up to 100.
 */
const upTo = (steps: number): number[] => Array.from({ length: steps }, (_, i) => i + 1);

/** What each level of a pass asks for. */
const levels: Readonly<Record<number, readonly number[]>> = {
  [TOMB_PASS]: upTo(24).map((step) => 5 * step),
  185001: upTo(16).map((step) => 20 + 5 * step),
  186001: [3, 6, 10, 15, 20, 30, 40, 60, 80, 100, 150, 200],
  423001: [5, 10, 20, 30, 45, 60, 80, 100, 130, 160, 200, 250],
};

/**
 * Takes turns by the remainder of the step: step 1 gives 7 strengthening stones, step 2 gives 4
 * scrolls, step 3 gives 60,000 copper. The remainder stays within 0 to 2 for whole steps, so the
 * fallback serves the type checker.
 */
const normal = (step: number) =>
  (
    [
      [COPPER, 20_000 * step],
      [STRENGTHENING_STONE, 5 + 2 * step],
      [SCROLL_OF_WISDOM, 2 + step],
    ] as const
  )[step % 3] ?? [COPPER, 20_000];
/**
 * Same rotation: step 8 gives 11 refining stones, step 9 gives 2 gems.
 */
const extra = (step: number) =>
  (
    [
      [CHOSEN_GEM, 1 + Math.floor(step / 8)],
      [BOUND_INGOT, 60 + 10 * step],
      [REFINING_STONE, 3 + step],
    ] as const
  )[step % 3] ?? [BOUND_INGOT, 60];

/**
 * The free award is left empty at steps 5, 11, 17 and 23, as far as a pass goes; the extra award
 * is filled at each step.
 */
export default {
  ...opens({
    42200: { place: 9, uiName: "btn_zhanling.png", keepFolded: 1 },
    422: {},
    18500: {},
    18600: {},
    18800: {},
  }),
  pass_level: battlePasses.flatMap(({ id }) =>
    (levels[id] ?? []).map((level, i) => ({
      passId: id,
      month: 0,
      level,
      // Now and then only the gold token brings something.
      award: i % 6 === 4 ? [] : [normal(i + 1)],
      extraAward: [extra(i + 1)],
    })),
  ),
  recharge: battlePasses.map(({ id, name }) => ({
    index: id,
    name: `${name}·金令`,
    productId: `battle_pass_${id}`,
    productName: `${name}金令`,
    price: PRICE,
    rewards: [[INGOT, PRICE * 10]],
  })),
} satisfies Content;
