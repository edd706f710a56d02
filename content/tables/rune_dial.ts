import { num, pairs, table } from "../table";

/** The prizes of the rune dial; whoever has drawn all of a round goes on with the next, and stays in the last. */
const t = table("rune_dial", { key: ["round", "id"], shape: "list" }, { round: num(0), id: num(1), prize: pairs(2) });
export default t;

declare module "../table" {
  interface Tables {
    rune_dial: typeof t;
  }
}
