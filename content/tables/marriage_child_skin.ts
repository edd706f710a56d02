/*
 * What a child's skin takes and gives at each level; ID and level together find a row.
 */
import { ints, num, pairs, table } from "../table";

const t = table(
  "marriage_child_skin",
  { key: ["ID", "level"] },
  { ID: num(), showId: num(), level: num(), items: ints(), attrs: pairs(), fighting: num() },
);
export default t;

declare module "../table" {
  interface Tables {
    marriage_child_skin: typeof t;
  }
}
