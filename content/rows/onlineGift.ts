/*
 * Lists four gifts for time spent online, after 10, 30, 60 and 120 minutes, with two items each.
 */
import { CHOSEN_GEM, REFINING_STONE, STRENGTHENING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [BOUND_INGOT, COPPER] = [90240001, 90330001];

/**
 * From the second gift on, the bound ingots equal the minutes: 30, 60 and 120.
 */
export default {
  ...opens({ 8: {} }),
  online_gift: [
    {
      id: 1,
      minutes: 10,
      reward: [
        [COPPER, 30_000],
        [STRENGTHENING_STONE, 5],
      ],
    },
    {
      id: 2,
      minutes: 30,
      reward: [
        [BOUND_INGOT, 30],
        [STRENGTHENING_STONE, 10],
      ],
    },
    {
      id: 3,
      minutes: 60,
      reward: [
        [BOUND_INGOT, 60],
        [REFINING_STONE, 5],
      ],
    },
    {
      id: 4,
      minutes: 120,
      reward: [
        [BOUND_INGOT, 120],
        [CHOSEN_GEM, 1],
      ],
    },
  ],
} satisfies Content;
