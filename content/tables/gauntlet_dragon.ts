/*
 * Declares a table of plain numbers and texts keyed by id, and adds its type to Tables.
 */
import { num, table, text } from "../table";

const t = table(
  "gauntlet_dragon",
  { key: ["id"] },
  { id: num(), name: text(), level: num(), show: num(), skillID: num() },
);
export default t;

declare module "../table" {
  interface Tables {
    gauntlet_dragon: typeof t;
  }
}
