import { num, pairs, table } from "../table";

/** The pills of a pet by their kind. The first one also knows the skill that they wake. */
const t = table(
  "pet_danyao",
  { key: ["occ", "index"] },
  {
    occ: num(),
    index: num(),
    items: pairs(),
    blessing: num(),
    level: num(),
    skill: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    pet_danyao: typeof t;
  }
}
