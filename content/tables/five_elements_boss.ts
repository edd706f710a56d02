import { num, table } from "../table";

/** The element of each lord of the realm. */
const t = table("five_elements_boss", { key: ["monster"] }, { monster: num(), bossElements: num() });
export default t;

declare module "../table" {
  interface Tables {
    five_elements_boss: typeof t;
  }
}
