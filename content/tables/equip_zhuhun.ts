import { num, pairs, table } from "../table";

/** Soul casting, part by part of the body. */
const t = table("equip_zhuhun", { key: ["part", "level"] }, { part: num(0), level: num(1), attrs: pairs(5) });
export default t;

declare module "../table" {
  interface Tables {
    equip_zhuhun: typeof t;
  }
}
