import { ints, num, pairs, table, text } from "../table";

/** What players can achieve in the realm. */
const t = table(
  "five_elements_target",
  { key: ["id"] },
  { id: num(), group: num() /** [type, sub-type, how much] */, nodes: ints(), desc: text(), rewards: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    five_elements_target: typeof t;
  }
}
