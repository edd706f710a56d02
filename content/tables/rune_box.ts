import { num, pairs, table } from "../table";

/** What the box for forged runes gives at each of its stages. */
const t = table("rune_box", { key: ["stage"] }, { stage: num(), attrs: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    rune_box: typeof t;
  }
}
