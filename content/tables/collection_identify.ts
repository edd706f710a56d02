import { ints, num, pairs, table } from "../table";

/** What can be appraised, by how precious it is. */
const t = table(
  "collection_identify",
  { key: ["key"] },
  {
    key: num(),
    items: ints(),
    hours: num(),
    /** Every appraisal brings so many. */
    points: num(),
    /** One of these is found. */
    reward: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    collection_identify: typeof t;
  }
}
