import { num, pairs, table } from "../table";

/** The fields of the wheel of merged servers; the last one brings what the player wishes for. */
const t = table("merge_turn", { key: ["id"] }, { id: num(), reward: pairs(), weight: num() });
export default t;

declare module "../table" {
  interface Tables {
    merge_turn: typeof t;
  }
}
