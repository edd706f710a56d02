import { lists, names, num, pairs, table, text } from "../table";

/** Anecdotes: small stories that the levels of the tomb unlock, several steps each. */
const t = table(
  "adventure_strange_task",
  { key: ["id"] },
  {
    id: num(0),
    /** Counts from 1001. */
    group: num(1),
    story: num(3),
    kind: num(5),
    conditions: lists(6),
    /** The map of a fight, or the function where it is done. */
    target: num(7),
    /** It is there as soon as the tomb is passed up to here. */
    unlockLevel: num(11),
    /** Ends a wait at once. */
    cost: pairs(14),
    name: text(),
    desc: text(),
    picture: names(
      text(),
      ["resources/ui/lanyuan/$.png", 600, 260],
      ["resources/ui/lanyuan/$_row.png", 660, 176],
      ["resources/ui/lanyuan/$_icon.png", 100, 100],
    ),
    rewards: pairs(),
    ms: num(),
    deed: text(),
    need: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    adventure_strange_task: typeof t;
  }
}
