import { ints, num, pairs, table } from "../table";

const t = table(
  "pet_star",
  { key: ["occ", "star"] },
  {
    occ: num(),
    star: num(),
    actItem: ints(),
    awake: num(),
    skill: ints(),
    fighting: num(),
    attrs: pairs(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    pet_star: typeof t;
  }
}
