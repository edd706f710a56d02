/*
 * Keeps each parameter under an id, with its values split into numbers and texts.
 */
import { ints, num, table, text, texts } from "../table";

/** The global parameters. */
const t = table("blend", { key: ["id"] }, { id: num(0), note: text(1), numbers: ints(2), texts: texts(3) });
export default t;

declare module "../table" {
  interface Tables {
    blend: typeof t;
  }
}
