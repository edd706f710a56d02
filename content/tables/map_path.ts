import { cell, ints, num, table } from "../table";

/** How the nodes of a map hang together. */
const t = table(
  "map_path",
  { key: ["mapId"] },
  {
    mapId: num(),
    /** [node, the nodes it leads to ...] */
    rows: cell<readonly (readonly number[])[]>([])(),
    /** The main chain; all other nodes hang below one of its nodes. */
    chain: ints(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    map_path: typeof t;
  }
}
