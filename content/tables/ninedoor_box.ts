import { groups, num, pairs, table, text } from "../table";

/** What guards the treasures of the clan, and the boxes that it leaves. */
const t = table(
  "ninedoor_box",
  { key: ["id"] },
  {
    id: num(),
    name: text(),
    monster: num(2),
    life: num(3),
    /** What one ticket does to it: [[damage]] */
    damages: groups(4),
    ticket: num(6),
    /** "resources/icon/item/$" */
    boxRes: num(),
    assistLimit: num(),
    quality: num(),
    openAward: pairs(),
    /** How long it takes to dig the box out. */
    digMs: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    ninedoor_box: typeof t;
  }
}
