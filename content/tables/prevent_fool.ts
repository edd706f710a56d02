/*
 * Gives a question two answer texts, the number of the right one and an award, under its id.
 */
import { num, pairs, table, text } from "../table";

/** Questions about swindlers; `right` is 1 or 2. */
const t = table(
  "prevent_fool",
  { key: ["id"] },
  { id: num(), question: text(), answerA: text(), answerB: text(), right: num(), award: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    prevent_fool: typeof t;
  }
}
