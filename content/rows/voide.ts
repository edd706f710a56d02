/*
 * Sets how often videos may be watched in a day, what each one gives, and four awards for reaching
 * a number of views.
 */
import { CHOSEN_GEM, REFINING_STONE, STRENGTHENING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const BOUND_INGOT = 90240001;
/**
 * At this pace the last award, at 30 views, takes six days.
 */
const A_DAY = 5;

export default {
  ...opens({ 7710: {} }),
  advertisement_week: [5, 10, 20, 30].map((times, i) => ({
    id: i + 1,
    times,
    award: [[BOUND_INGOT, 50 * (i + 1)] as const, [REFINING_STONE, 5 * (i + 1)] as const, [CHOSEN_GEM, i + 1] as const],
  })),
  blend: [
    { id: 390004, note: "每日可观看视频次数", numbers: [A_DAY] },
    { id: 902332, note: "每次观影奖励：道具与数量", numbers: [BOUND_INGOT, 10, STRENGTHENING_STONE, 5] },
  ],
} satisfies Content;
