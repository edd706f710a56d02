import { num, pairs, table, text } from "../table";

/** The skill training tree; the digits of an id tell its branch. */
const t = table(
  "skill_train",
  { key: ["id"] },
  { id: num(0), cost: num(2), attrs: pairs(3), unlockText: text(4), text: text(7) },
);
export default t;

declare module "../table" {
  interface Tables {
    skill_train: typeof t;
  }
}
