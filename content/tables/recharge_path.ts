import { num, table } from "../table";

/** The packs that are sold for money, by the pages of their window. */
const t = table(
  "recharge_path",
  { key: ["id"] },
  {
    id: num(),
    page: num(),
    group: num(),
    sort: num(),
    /** The function that has to be open. */
    jump: num(),
    rechargeId: num(),
    /** What is bought goes; groups other than 0 show one at a time. */
    tag: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    recharge_path: typeof t;
  }
}
