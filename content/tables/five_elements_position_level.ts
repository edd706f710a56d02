import { num, pairs, table } from "../table";

/** The levels of the places in arrays; a row says what its step costs and what holds after it. */
const t = table(
  "five_elements_position_level",
  { key: ["element", "index"] },
  { element: num(), index: num(), attr: pairs(), cost: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    five_elements_position_level: typeof t;
  }
}
