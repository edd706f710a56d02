import { ints, num, table } from "../table";

/** What the hunters of a guild have to earn for its next hunt: 2 keeps the level, 3 raises it, 4 raises it by two. */
const t = table(
  "family_hunt",
  { key: ["id"] },
  {
    id: num(),
    point: ints(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    family_hunt: typeof t;
  }
}
