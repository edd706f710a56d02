import { ints, names, num, table, text } from "../table";

/** Who and what stands on the maps: people, things to gather, portals. */
const t = table(
  "npc",
  { key: ["id"] },
  {
    id: num(0),
    /** 0 shows nothing. */
    model: names(num(1), ["resources/charactor/partner/$"]),
    /** Where the client puts it on the maps of a group. */
    cell: ints(2),
    name: text(4),
    scale: num(5),
    funcId: num(6),
    /** Pixels; nearer players set it off. */
    distance: num(7),
    icon: num(8),
    gatherMs: num(9),
    kind: num(10),
    /** 1 to 5 for what carries an element: wood, fire, earth, metal, water. */
    element: num(12),
    /** [map id, cell x, cell y] */
    portal: ints(13),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    npc: typeof t;
  }
}
