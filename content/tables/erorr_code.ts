/*
 * Maps codes to texts, with `text` named under `lang` as `effect` does for its own.
 */
import { num, table, text } from "../table";

const t = table("erorr_code", { key: ["code"], lang: ["text"] }, { code: num(0), text: text(1) });
export default t;

declare module "../table" {
  interface Tables {
    erorr_code: typeof t;
  }
}
