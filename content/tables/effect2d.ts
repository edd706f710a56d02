import { lists, num, table, text } from "../table";

/** Effects in the world: one set of frames, or several effects that play together. */
const t = table(
  "effect2d",
  { key: ["id"] },
  {
    id: num(),
    /** 0 one effect, 1 a group. */
    type: num(),
    /** 1 loops, other numbers play once, 0 leaves it to the caller. */
    loop: num(),
    hasDir: num(),
    path: text(),
    scale: num(),
    delay: num(),
    offsetX: num(),
    offsetY: num(),
    rotate: num(),
    /** The effects of a group: one list for all directions, or one for each. */
    childEffIds: lists(),
    /** How the effects of a group run across the screen. */
    data: text(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    effect2d: typeof t;
  }
}
