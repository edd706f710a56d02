import { cell, ints, lists, names, num, pairs, table, text } from "../table";

/** Titles. */
const t = table(
  "designation",
  { key: ["id"] },
  {
    id: num(0),
    picture: names(text(2), ["resources/icon/designation/$", 180, 54]),
    type: num(3),
    attrs: pairs(5),
    levelAttrs: lists(6),
    source: cell<readonly [kind: number, items: readonly number[]] | readonly []>([])(9),
    condText: text(11),
    score: num(13),
    clip: text(14),
    offset: ints(15),
    chat: num(18),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    designation: typeof t;
  }
}
