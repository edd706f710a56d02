import { num, table } from "../table";

const t = table("merge_rebate", { key: ["id"] }, { id: num(), type: num() });
export default t;

declare module "../table" {
  interface Tables {
    merge_rebate: typeof t;
  }
}
