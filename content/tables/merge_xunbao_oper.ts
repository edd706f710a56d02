import { ints, num, table } from "../table";

const t = table(
  "merge_xunbao_oper",
  { key: ["id"] },
  {
    id: num(),
    /** [key, how many a draw costs] */
    condition: ints(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    merge_xunbao_oper: typeof t;
  }
}
