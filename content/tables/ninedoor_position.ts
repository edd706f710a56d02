import { num, table, text } from "../table";

/** What the posts of the nine-door clan are called. */
const t = table("ninedoor_position", { key: ["posId"] }, { posId: num(), posDesc: text() });
export default t;

declare module "../table" {
  interface Tables {
    ninedoor_position: typeof t;
  }
}
