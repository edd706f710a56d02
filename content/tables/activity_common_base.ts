import { num, table, text } from "../table";

const t = table(
  "activity_common_base",
  { key: ["templateId"] },
  { templateId: num(), panelId: num(), rp: text(), funcName: text(), nextUiName: text() },
);
export default t;

declare module "../table" {
  interface Tables {
    activity_common_base: typeof t;
  }
}
