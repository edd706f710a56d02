import { num, pairs, table, text } from "../table";

/** Goals that the members of a guild reach together; claimed from its level `limit` on. */
const t = table(
  "family_name",
  { key: ["id"] },
  {
    id: num(),
    describe: text(),
    award: pairs(),
    limit: num(),
    deed: text(),
    need: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    family_name: typeof t;
  }
}
