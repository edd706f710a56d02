import { ints, num, pairs, table } from "../table";

/** What re-rolls bring. */
const t = table(
  "pet_skill_pool",
  { key: ["id"] },
  {
    id: num(),
    /** [skill id, level] */ skill: ints(),
    /** [power, grade] of its three ranks. */ fightingInfo: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    pet_skill_pool: typeof t;
  }
}
