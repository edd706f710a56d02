import { names, num, table, text } from "../table";

/** The modes of play that the daily list offers. */
const t = table(
  "daily_mode",
  { key: ["id"] },
  {
    id: num(),
    icon: names(text(0), ["resources/icon/richang/wanfa/icon/$", 88]),
    /** 0: without tries that are counted. */
    isCounted: num(2),
    /** 1 opens a function, 2 enters a map. */
    go: num(8),
    target: num(9),
    funcId: num(11),
    name: text(12),
    /** What the times are asked with. */
    param: num(14),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    daily_mode: typeof t;
  }
}
