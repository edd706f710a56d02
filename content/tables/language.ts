/*
 * Declares a table that leads from a numeric id to one text.
 */
import { num, table, text } from "../table";

const t = table("language", { key: ["id"] }, { id: num(0), text: text(1) });
export default t;

declare module "../table" {
  interface Tables {
    language: typeof t;
  }
}
