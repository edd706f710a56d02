import { num, table, text } from "../table";

/** The player's switches that dialogs list. */
const t = table("setting", { key: ["settingId"] }, { settingId: num(), group: num(), name: text() });
export default t;

declare module "../table" {
  interface Tables {
    setting: typeof t;
  }
}
