import { cell, ints, names, num, pairs, table, text } from "../table";

/** Titles. */
const t = table(
  "designation",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    picture: names(text(2), ["resources/icon/designation/$", 180, 54]),
    type: num(3),
    attrs: pairs(5),
    /** [attribute, value, attribute, value ...]: what the first level gives, and each further one again. */
    levelAttrs: ints(6),
    source: cell<readonly [kind: number, items: readonly number[]] | readonly []>([])(9),
    condText: text(11),
    score: num(13),
    clip: text(14),
    offset: ints(15),
    chat: num(18),
    /** [item, count]: to get the title, and to raise it. */
    cost: ints(),
    topLevel: num(),
    /** For how many hours it is held; 0 for ever. */
    hours: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    designation: typeof t;
  }
}
