import { names, num, table, text } from "../table";

/** What the player may choose while he fights the dead. */
const t = table(
  "mini_zombie_buff",
  { key: ["id"] },
  {
    id: num(0),
    name: text(),
    des: text(),
    icon: names(text(), ["resources/icon/zombie_game/$", 96]),
    /** 1 strength and 2 haste in hundredths, 3 more shots, 4 life for each second. */
    kind: num(),
    value: num(),
    /** The place in the row of who gets it: 0 the player, 1 and 2 his partners; -1 all. */
    who: num(),
    weight: num(),
    /** How often it can be chosen; 0 without a limit. */
    limit: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    mini_zombie_buff: typeof t;
  }
}
