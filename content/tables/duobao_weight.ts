import { lists, num, table } from "../table";

/** The prizes of the treasure wheels, in the order of their cells. */
const t = table(
  "duobao_weight",
  { key: ["type", "param"] },
  {
    type: num(0),
    param: num(1),
    /** [[weight, item, count], ...] */
    prizes: lists(5),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    duobao_weight: typeof t;
  }
}
