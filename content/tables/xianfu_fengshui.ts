import { names, num, table, text } from "../table";

/** The levels of the estate's feng shui. */
const t = table(
  "xianfu_fengshui",
  { key: ["level"] },
  {
    level: num(0),
    /** How much feng shui the next level needs; 0 for the last one. */
    need: num(1),
    flag: names(text(4), ["resources/icon/pankou_fenshui/$", 150, 180]),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    xianfu_fengshui: typeof t;
  }
}
