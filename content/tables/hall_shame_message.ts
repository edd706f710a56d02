import { num, pairs, table } from "../table";

/** What players do to the first ones in the hall of fame: 1 messages, 2 likes, 3 stones. */
const t = table("hall_shame_message", { key: ["kind"] }, { kind: num(), cost: pairs(), addVale: num() });
export default t;

declare module "../table" {
  interface Tables {
    hall_shame_message: typeof t;
  }
}
