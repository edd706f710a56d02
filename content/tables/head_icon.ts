import { ints, num, pairs, table, text } from "../table";

/** Head pictures that players can wear; each has one version for men and one for women. */
const t = table(
  "head_icon",
  { key: ["id"] },
  { id: num(0), type: num(1), src: text(2), groupName: text(4), attr: pairs(5), cost: ints(), topLevel: num() },
);
export default t;

declare module "../table" {
  interface Tables {
    head_icon: typeof t;
  }
}
