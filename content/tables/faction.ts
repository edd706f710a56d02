import { num, table } from "../table";

/** The levels of a clan. */
const t = table("faction", { key: ["lv"] }, { lv: num(0), exp: num(1), mostMembers: num(2) });
export default t;

declare module "../table" {
  interface Tables {
    faction: typeof t;
  }
}
