import { ints, lists, num, table } from "../table";

/** Runes that are forged of two others. */
const t = table(
  "rune_compose",
  { key: ["id"] },
  {
    /** The rune that is made, at its level. */
    id: num(),
    /** [[rune id], [rune id]] */
    needRunes: lists(),
    /** [item id, count] */
    needItems: ints(),
    mClass: num(),
    /** A quality. */
    sClass: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    rune_compose: typeof t;
  }
}
