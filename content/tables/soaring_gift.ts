import { num, pairs, table, text } from "../table";

/** Packs beside each type of the ranking by points. */
const t = table(
  "soaring_gift",
  { key: ["id"] },
  { id: num(0), type: num(1), limit: num(2), name: text(), price: num(), rewards: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    soaring_gift: typeof t;
  }
}
