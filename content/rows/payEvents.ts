/*
 * Generates the reward tiers of the paying and spending events, along with the entries that open
 * them. Most tiers come from along, which walks a list of thresholds and prices the reward of each
 * through payBrings; yuan and ingots decide how much a threshold is worth. Events that count days
 * build their rows directly instead. Rows of all events share the one table pay_tier, and ids
 * start over within each event, so a tier is told apart by event and id together.
 */
import { festivalItems } from "../festivals";
import { lookItem, lookModel, lookPower } from "../lookItem";
import { activityRows } from "../plan/activities";
import { payBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * Read by position together with LOOKS, so the two lists must keep the same length and order: 68
 * goes with 301, 2000 with 31004.
 */
const SUMS = [6, 30, 68, 128, 328, 648, 1000, 2000];
/** What the sums of a week bring besides: a mount, a weapon, wings, a tattoo, an outfit. */
const LOOKS = [0, 0, 301, 32001, 34002, 36003, 33004, 31004];
/**
 * Thresholds of spending, counted in ingots where SUMS counts yuan.
 */
const INGOTS = [500, 1000, 3000, 6000, 12_000, 25_000, 50_000];
/** Prices that the store has. */
const PRICES = [6, 28, 68, 198, 328, 648];
/**
 * The position of a grade becomes the hundreds of an id: 98 yuan over 5 days is 205. The merge
 * event uses the first grade alone.
 */
const GRADES = [6, 30, 98];
/**
 * Makes the cost of a missed day from the grade: 60, 300 and 980 ingots.
 */
const INGOTS_A_YUAN = 10;
/**
 * Each value is also the tail of an id in the continuous events, so days must differ and stay
 * below 100.
 */
const DAYS_OF_GRADES = [1, 3, 5, 7];
/**
 * Limit of a tier for single payments; the cumulative ones keep the default of 1.
 */
const MOST_SINGLES = 3;
const WEEK = 7;
/** For coming on the first days of a server. */
const LOGIN_REWARD = 191;

/**
 * Ids follow the list that is passed in, not the full one: cumulate3 leaves out the first sum, so
 * its id 1 asks for 30. The index also goes to payBrings as its second argument.
 */
const along = (event: string, needs: readonly number[], value: (need: number) => number, limit = 1) =>
  needs.map((need, i) => ({ event, id: i + 1, need, limit, rewards: payBrings(value(need), i) }));
const yuan = (need: number): number => need;
/** Spending brings back less than paying. */
const ingots = (need: number): number => need / 40;

/**
 * Kept in a constant because the export spreads it and then rebuilds its action_open, adding
 * LOGIN_REWARD to the group of 902110.
 */
const fromPlan = opens({
  902110: { place: 11, uiName: "btn_chongzhihuodong.png" },
  902151: {},
  902152: {},
  902111: {},
  173: {},
  196: {},
  197: {},
  210: {},
});

const festival = { 902230: {}, 86180: {}, 902232: {}, 902233: {}, 902234: {} } as const;

/**
 * action_open must come after the spread, or the plan's own list would replace the extended one.
 * Festival day tiers put wishes first and drop the second reward of payBrings; tier 3 carries 6
 * wishes.
 */
export default {
  ...fromPlan,
  action_open: [
    ...fromPlan.action_open.map((row) =>
      row.id === 902110 ? { ...row, group: [...(row.group ?? []), LOGIN_REWARD] } : row,
    ),
    ...activityRows({ 902112: {}, 902113: {}, ...festival }).action_open,
  ],
  blend: [
    { id: 54001, note: "主界面显示天珠单笔充值所需的SVIP等级", numbers: [3] },
    { id: 902234, note: "连续充值各档补签一天所需元宝", numbers: GRADES.map((need) => need * INGOTS_A_YUAN) },
  ],
  pay_tier: [
    ...along("cumulate", SUMS, yuan).map((tier, i) => {
      const look = LOOKS[i] ?? 0;
      // Zero marks a sum without a look, so the tiers for 6 and 30 pass through unchanged.
      if (look === 0) return tier;
      // The look goes ahead of the usual rewards, which all remain.
      const rewards = [[lookItem(look), 1] as const, ...tier.rewards];
      return { ...tier, rewards, show: lookModel(look), power: lookPower(look) };
    }),
    ...along("cumulate3", SUMS.slice(1), yuan),
    ...along("opening", SUMS, yuan),
    ...along("consume", INGOTS, ingots),
    ...along("dayConsume", INGOTS.slice(0, 5), ingots),
    ...["singleSoul", "singleBead", "singleWeek"].flatMap((event) => along(event, PRICES, yuan, MOST_SINGLES)),
    ...along("soaring", SUMS.slice(0, 6), yuan),
    ...along("soaringSingle", PRICES.slice(0, 5), yuan, MOST_SINGLES),
    ...along("soaringConsume", INGOTS.slice(0, 5), ingots),
    ...along("mergeTotal", SUMS, yuan),
    ...along("mergeSingle", PRICES, yuan, MOST_SINGLES),
    ...along("mergeCost", INGOTS, ingots),
    ...DAYS_OF_GRADES.map((days, i) => ({
      event: "mergeContinue",
      id: i + 1,
      need: GRADES[0],
      days,
      limit: 1,
      rewards: payBrings(15 * days, i),
    })),
    // Who pays on a day of the festival may also make a wish.
    ...along("festivalDay", SUMS.slice(0, 5), yuan).map(({ rewards: [first, , ...others], ...tier }) => ({
      ...tier,
      rewards: [[festivalItems.wish, 2 * tier.id] as const, ...(first ? [first] : []), ...others],
    })),
    ...along("festivalConsume", INGOTS.slice(0, 6), ingots),
    ...along("festivalSingle", PRICES.slice(0, 5), yuan, MOST_SINGLES),
    ...GRADES.flatMap((need, grade) =>
      ["continue", "festivalContinue"].flatMap((event) =>
        DAYS_OF_GRADES.map((days) => ({
          event,
          id: grade * 100 + days,
          need,
          days,
          limit: 1,
          rewards: payBrings(need * days, grade + days),
        })),
      ),
    ),
    ...Array.from({ length: WEEK }, (_, before) => ({
      event: "rebate",
      id: before + 1,
      days: before + 1,
      limit: 1,
      rewards: payBrings(10 + 5 * before, before),
    })),
  ],
} satisfies Content;
