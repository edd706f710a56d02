import { ints, num, pairs, table } from "../table";

/** What a pet gains by refining; `add` says how the levels count: [start level, factor, ...]. */
const t = table(
  "pet_lianhua",
  { key: ["occ"] },
  {
    occ: num(),
    actItem: ints(),
    attrs: pairs(),
    add: ints(),
    LvLimit: num(),
    fighting: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    pet_lianhua: typeof t;
  }
}
