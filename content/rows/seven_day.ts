/*
 * Lays out login gifts for two runs of days, a first week written by hand and a longer one filled
 * from a repeating list. Both pass through rows, which numbers the days, and end up in one
 * day_gift table, told apart by kind.
 */
import { dayGifts } from "../../src/modules/seven_day/dayGifts";
import { lookItem } from "../lookItem";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE, SCROLL_OF_WISDOM, STRENGTHENING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Items = readonly (readonly [itemId: number, count: number])[];

const [BOUND_INGOT, COPPER] = [90240001, 90330001];
const { sevenDay, halfMonth } = dayGifts;

const firstWeek: readonly Items[] = [
  [
    [BOUND_INGOT, 100],
    [COPPER, 50_000],
  ],
  [
    [lookItem(32001), 1],
    [STRENGTHENING_STONE, 20],
  ],
  [
    [REFINING_STONE, 20],
    [BOUND_INGOT, 100],
  ],
  [
    [CHOSEN_GEM, 3],
    [COPPER, 100_000],
  ],
  [
    [SCROLL_OF_WISDOM, 50],
    [BOUND_INGOT, 150],
  ],
  [
    [BURIED_CHEST, 5],
    [STRENGTHENING_STONE, 50],
  ],
  [
    [lookItem(33003), 1],
    [BOUND_INGOT, 300],
    [CHOSEN_GEM, 5],
  ],
];
const common: Items = [
  [BOUND_INGOT, 120],
  [REFINING_STONE, 15],
  [CHOSEN_GEM, 2],
  [STRENGTHENING_STONE, 60],
  [BURIED_CHEST, 3],
  [SCROLL_OF_WISDOM, 40],
];
/**
 * The last day has a gift of its own; the others go round the six common items, so day 7 brings
 * bound ingots again, with copper beside them.
 */
const further: readonly Items[] = Array.from({ length: halfMonth.lastDay }, (_, i) =>
  i + 1 === halfMonth.lastDay
    ? [
        [lookItem(31002), 1],
        [BOUND_INGOT, 500],
        [CHOSEN_GEM, 8],
      ]
    : [common[i % common.length] ?? [BOUND_INGOT, 120], [COPPER, 100_000]],
);

/**
 * The place in the list is the day. Ids leave room for 999 days in a kind.
 */
const rows = (kind: number, gifts: readonly Items[]) =>
  gifts.map((reward, i) => ({ id: kind * 1000 + i + 1, kind, day: i + 1, reward }));

/**
 * Named so that the export can add to its action_open instead of replacing it.
 */
const fromPlan = opens({ 5: { uiName: "btn_qiridenglu.png" } });

export default {
  ...fromPlan,
  action_open: [...fromPlan.action_open, { id: halfMonth.funcId, name: halfMonth.title, isActivity: 1 }],
  day_gift: [...rows(sevenDay.kind, firstWeek), ...rows(halfMonth.kind, further)],
} satisfies Content;
