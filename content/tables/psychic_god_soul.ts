import { num, pairs, table, text } from "../table";

/** Every skin of the spirit companion has nine god souls: slot 0 is the origin. */
const t = table(
  "psychic_god_soul",
  { key: ["crestId", "slot"] },
  {
    /** The look of the skin. */ crestId: num(),
    slot: num(),
    groupType: num(),
    name: text(),
    /** The highest. */ level: num(),
    /** What a level takes. */ needCount: num(),
    costItemId: num(),
    /** What each level gives. */ attrs: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    psychic_god_soul: typeof t;
  }
}
