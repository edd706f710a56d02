/*
 * Describes the frames by id, `type` being no part of the key, so ids must differ across types.
 */
import { ints, num, pairs, table, text } from "../table";

/** Frames around what players say. */
const t = table(
  "chat_icon",
  { key: ["id"] },
  { id: num(0), type: num(1), src: text(2), groupName: text(4), attr: pairs(5), cost: ints(), topLevel: num() },
);
export default t;

declare module "../table" {
  interface Tables {
    chat_icon: typeof t;
  }
}
