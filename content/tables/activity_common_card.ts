import { lists, num, pairs, table, text, texts } from "../table";

/** Prizes are [item, count, weight]; those in ingots [item, share of the pool in percent]. */
const t = table(
  "activity_common_card",
  { key: ["funcId"] },
  {
    funcId: num(),
    pool: lists(),
    diamondPercent: lists(),
    diamondSkin: texts(),
    cost: pairs(),
    luckyPool: num(),
    porgress: text(),
    bigaward: lists(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    activity_common_card: typeof t;
  }
}
