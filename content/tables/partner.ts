import { member } from "../companionColumns";
import { ints, num, table, text, texts } from "../table";

/** Who can fight beside a player. */
const t = table(
  "partner",
  { key: ["occ"] },
  {
    ...member,
    res: num(),
    actItem: ints(),
    /** What they say when they are called on, line by line. */
    talk: texts(),
    introduce: text(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    partner: typeof t;
  }
}
