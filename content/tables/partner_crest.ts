import { num, pairs, table, text } from "../table";

/** Star-signs: slot 0 is the main one of a crest. */
const t = table(
  "partner_crest",
  { key: ["crestId", "slot"] },
  {
    crestId: num(),
    slot: num(),
    groupType: num(),
    quality: num(),
    suitName: text(),
    name: text(),
    /** The highest. */ level: num(),
    needCount: num(),
    costItemId: num(),
    /** What each level gives. */ attrs: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    partner_crest: typeof t;
  }
}
