import { names, num, pairs, table, text } from "../table";

/** What lies in the wishing pool, and what is shown of it. */
const t = table(
  "prayer_pool",
  { key: ["id"] },
  {
    id: num(),
    /** 1: a tier that the page of payments shows. */
    showType: num(),
    name: text(),
    /** The clothes that its figure wears. */
    showRes: num(),
    adRes1: names(text(), ["resources/icon/qiyuanchi/$", 300, 60]),
    adRes2: names(text(), ["resources/icon/qiyuanchi/$", 300, 60]),
    price: num(),
    award: pairs(),
    /** 1 to 5, the best first. */
    sort: num(),
    /** Of the whole grade, in tenths of a percent. */
    odds: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    prayer_pool: typeof t;
  }
}
