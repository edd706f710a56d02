import { groups, ints, num, table } from "../table";

/** What the damage of a day at the clan's boss brings, by the level of the clan. */
const t = table("faction_boss_award", { key: ["lv"] }, { lv: num(0), thresholds: ints(1), awards: groups(2) });
export default t;

declare module "../table" {
  interface Tables {
    faction_boss_award: typeof t;
  }
}
