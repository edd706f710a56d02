import { ints, num, table } from "../table";

/** What passed gates bring for systems that are open, so that their next steps can always be paid. */
const t = table(
  "gate_supply",
  { key: ["funcId", "itemId"] },
  {
    funcId: num(),
    itemId: num(),
    /** What each step of the system costs, one after the other. */
    steps: ints(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    gate_supply: typeof t;
  }
}
