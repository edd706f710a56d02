import { cell, num, table } from "../table";

/** A way to let the tree grow: its item, an unread number, and the experience that one piece gives. */
const way = cell<readonly [] | readonly [itemId: number, unread: number, exp: number]>([]);

/** The bronze tree, by level. */
const t = table(
  "tree",
  { key: ["level"] },
  {
    level: num(0),
    award1: way(1),
    award2: way(2),
    award3: way(3),
    /** Multiplies the experience of all ways. */
    pow: num(4),
    /** What the next level takes. */
    need: num(),
    rewards: cell<readonly (readonly [itemId: number, count: number])[]>([])(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    tree: typeof t;
  }
}
