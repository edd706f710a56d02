import { num, pairs, table } from "../table";

/** How skilled an appraiser is; a row costs what leads to the next level. */
const t = table(
  "collection_identify_level",
  { key: ["level"] },
  {
    level: num(),
    items: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    collection_identify_level: typeof t;
  }
}
