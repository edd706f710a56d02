import { ints, num, pairs, table, text } from "../table";

/** The places of an array: one row for each that a tier of its seal opens. */
const t = table(
  "five_elements_position_count",
  { key: ["element", "count"] },
  {
    element: num(),
    count: num(),
    positionName: text(),
    /** [least quality, least star] of what lies in the eye. */
    eyeQuality: ints(),
    /** [the kind that all other places take] */
    need: ints(),
    skillName: text(),
    skillText: text(),
    /** What the array gives besides when so many places are filled. */
    skillAttr: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    five_elements_position_count: typeof t;
  }
}
