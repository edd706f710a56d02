import { ints, num, pairs, table } from "../table";

const t = table(
  "psychic_formation",
  { key: ["id", "level"], shape: "list" },
  {
    id: num(),
    level: num(),
    needStar: num(),
    /** The skins that have to reach that star. */
    occ: ints(),
    attrs: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    psychic_formation: typeof t;
  }
}
