/*
 * Declares rose_knight_rank with empty options, so rankId is a plain column, not a key.
 */
import { ints, num, pairs, table } from "../table";

const t = table("rose_knight_rank", {}, { rankId: num(), rankRange: ints(), reward: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    rose_knight_rank: typeof t;
  }
}
