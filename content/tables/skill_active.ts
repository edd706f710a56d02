/*
 * Declares a table keyed by id and adds its type to Tables under the same name.
 */
import { ints, num, table } from "../table";

/** How skills are learnt. */
const t = table("skill_active", { key: ["id"] }, { id: num(0), funcId: num(1), subKey: num(2), cost: ints(3) });
export default t;

declare module "../table" {
  interface Tables {
    skill_active: typeof t;
  }
}
