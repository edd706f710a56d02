/*
 * The looks of the ring by level: showId and level together are the key, so what a look needs and
 * gives can differ from one level to the next.
 */
import { groups, ints, num, pairs, table } from "../table";

const t = table(
  "marriage_ring_skin",
  { key: ["showId", "level"], shape: "list" },
  {
    showId: num(),
    level: num(),
    group: num(),
    quality: num(),
    items: ints(),
    condtion: groups(),
    /** The appearance that shows it. */
    modelId: num(),
    attrs: pairs(),
    fighting: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    marriage_ring_skin: typeof t;
  }
}
