import { num, table, texts } from "../table";

/** What the editions of an activity call things; "#0#" in a text is the place of a value. */
const t = table(
  "operation_text",
  { key: ["funcId", "templateId"] },
  { funcId: num(), templateId: num(), texts: texts() },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_text: typeof t;
  }
}
