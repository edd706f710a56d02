import { num, pairs, table } from "../table";

/** Runes by id and level. */
const t = table("rune_refine", { key: ["id"] }, { id: num(0), attrs: pairs(3), quality: num(5) });
export default t;

declare module "../table" {
  interface Tables {
    rune_refine: typeof t;
  }
}
