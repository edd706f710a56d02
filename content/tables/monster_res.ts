import { ints, names, num, table, text, texts } from "../table";

/** How monsters look and what they say. */
const t = table(
  "monster_res",
  { key: ["id"] },
  {
    id: num(0),
    /** 0 ordinary; otherwise a boss, with a life bar and bubbles. */
    kind: num(1),
    name: text(2),
    /** Pixels. */
    reach: num(3),
    model: names(num(4), ["resources/charactor/monster/$"]),
    lines: texts(5),
    /** How many seconds one of its lines stands in a window. */
    speaks: num(6),
    icon: num(7),
    level: num(8),
    lifeLayers: num(10),
    hasEntryShow: num(11),
    entryEffects: ints(12),
    isFlat: num(18),
    /** What is said of it when it comes back. */
    note: text(19),
    scale: num(),
    /** The directions that the model has, as on a keypad; all without any. */
    dirs: ints(),
    specialLayer: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    monster_res: typeof t;
  }
}
