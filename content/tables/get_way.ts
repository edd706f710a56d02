/*
 * Declares a table keyed by id, whose icon texts go with a path pattern under resources/icon/tab.
 */
import { ints, names, num, table, text } from "../table";

/** Where things can be got. */
const t = table(
  "get_way",
  { key: ["id"] },
  { id: num(0), icon: names(text(1), ["resources/icon/tab/$", 128]), text: text(2), target: ints(3) },
);
export default t;

declare module "../table" {
  interface Tables {
    get_way: typeof t;
  }
}
