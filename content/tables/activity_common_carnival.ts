import { num, pairs, table } from "../table";

/** `condition` is the row that has to be exchanged before, 0 for none. */
const t = table(
  "activity_common_carnival",
  { key: ["funcId", "id"] },
  { funcId: num(), id: num(), num: num(), condition: num(), cost: pairs(), award: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    activity_common_carnival: typeof t;
  }
}
