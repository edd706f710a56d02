import { ints, num, table } from "../table";

/** What privileges add inside the wave challenge; `map` is the function of the privilege. */
const t = table("pomo_pay", { key: ["map"], shape: "list" }, { map: num(0), attr: ints(1) });
export default t;

declare module "../table" {
  interface Tables {
    pomo_pay: typeof t;
  }
}
