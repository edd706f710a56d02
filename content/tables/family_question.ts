import { num, table, text } from "../table";

/** The questions of the guilds' quiz; the right side is 1 on the left, 2 on the right. */
const t = table("family_question", { shape: "list" }, { text: text(), a: text(), b: text(), right: num() });
export default t;

declare module "../table" {
  interface Tables {
    family_question: typeof t;
  }
}
