/*
 * The stars of the children, a row for each childId and star; items are pairs here, while
 * marriage_child_skin has plain numbers.
 */
import { ints, num, pairs, table } from "../table";

const t = table(
  "marriage_child_star",
  { key: ["childId", "star"] },
  {
    childId: num(),
    star: num(),
    showId: num(),
    group: num(),
    fight: num(),
    items: pairs(),
    skill: ints(),
    attr: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    marriage_child_star: typeof t;
  }
}
