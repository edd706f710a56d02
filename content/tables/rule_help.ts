import { num, table, text } from "../table";

/** The rules behind the question marks of the windows, as HTML. */
const t = table("rule_help", { key: ["id"] }, { id: num(0), title: text(1), text: text(2) });
export default t;

declare module "../table" {
  interface Tables {
    rule_help: typeof t;
  }
}
