import { lists, num, pairs, table } from "../table";

/** What the seat of a guild grants at each of its levels. */
const t = table(
  "family_god_level",
  { key: ["level"] },
  {
    level: num(),
    /** [skill id, ...] */
    skill: lists(),
    /** Halos. */
    expSkill: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    family_god_level: typeof t;
  }
}
