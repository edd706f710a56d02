/*
 * Lists chat expressions by id, each with a type and a text code.
 */
import { num, table, text } from "../table";

const t = table("chat_expression", { key: ["id"] }, { id: num(0), type: num(1), code: text(2) });
export default t;

declare module "../table" {
  interface Tables {
    chat_expression: typeof t;
  }
}
