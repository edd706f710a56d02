import { ints, num, pairs, table } from "../table";

/** The waves of the bronze mirror. */
const t = table(
  "scene_copy_gutongjing",
  { key: ["ware"] },
  {
    ware: num(),
    /** What whoever has come so far gets. */
    awardTips: pairs(),
    monsters: ints(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    scene_copy_gutongjing: typeof t;
  }
}
