/*
 * Announces three functions ahead of their opening, each with an icon and a reward of copper and
 * bound ingots.
 */
import type { Content } from "../table";

const COPPER = 90330001;
const BOUND_INGOT = 90240001;

/**
 * One icon name fills all three icon fields, so they cannot drift apart.
 */
const announced = (funcId: number, icon: string, reward: readonly (readonly [item: number, count: number])[]) => ({
  funcId,
  entryIcon: icon,
  listIcon: icon,
  previewIcon: icon,
  reward,
});

export default {
  action_preview: [
    announced(46, "tianguan", [
      [COPPER, 2000],
      [BOUND_INGOT, 10],
    ]),
    announced(18999, "digou", [
      [COPPER, 5000],
      [BOUND_INGOT, 20],
    ]),
    announced(524, "bangding", [
      [COPPER, 8000],
      [BOUND_INGOT, 30],
    ]),
  ],
} satisfies Content;
