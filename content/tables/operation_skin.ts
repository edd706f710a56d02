import { num, table, text } from "../table";

/** What the editions of an activity change in its windows. */
const t = table(
  "operation_skin",
  { shape: "list" },
  { skinId: num(), funcId: num(), param: text(), replaceParam: text() },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_skin: typeof t;
  }
}
