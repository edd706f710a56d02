import { num, table } from "../table";

/** Where children help in battle, and from which rebirth (turn × 100 + stage) or SVIP level on; 0 for none. */
const t = table("marriage_child_pos", { key: ["slot"] }, { slot: num(), eraLevel: num(), vipLevel: num() });
export default t;

declare module "../table" {
  interface Tables {
    marriage_child_pos: typeof t;
  }
}
