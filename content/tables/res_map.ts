import { table, text } from "../table";

/** Pictures that show another one on Douyin under iOS, where prices are in the host's own currency. */
const t = table("res_map", { key: ["path"] }, { path: text(), shown: text() });
export default t;

declare module "../table" {
  interface Tables {
    res_map: typeof t;
  }
}
