import { num, table, text } from "../table";

/** Letters that are written once for all. "#0#" stands for the first thing that is said of the reader. */
const t = table("email", { key: ["id"] }, { id: num(), title: text(), content: text() });
export default t;

declare module "../table" {
  interface Tables {
    email: typeof t;
  }
}
