import { num, table } from "../table";

/** What a role earns in an hour without its player, by the gate that it has reached. */
const t = table("onhook_income", { key: ["level"] }, { level: num(0), exp: num(1), copper: num(2) });
export default t;

declare module "../table" {
  interface Tables {
    onhook_income: typeof t;
  }
}
