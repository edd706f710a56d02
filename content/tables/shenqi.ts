import { ints, lists, names, num, pairs, table, text } from "../table";

/** Artefact records, completed one after the other from 0 on. */
const t = table(
  "shenqi",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    /** Two or four items. */
    fragments: ints(2),
    skill: num(3),
    /** By fragments: [attribute, value, attribute, value]. */
    attrs: lists(4),
    /** By fragments: the gate behind which it lies. */
    tombs: ints(7),
    /** What stands there when there is no picture. */
    showId: num(8),
    rewards: pairs(9),
    book: names(num(10), ["resources/icon/shenqi/$", 280, 280]),
    desc: text(11),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    shenqi: typeof t;
  }
}
