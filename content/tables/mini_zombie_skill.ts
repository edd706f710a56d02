import { names, num, table, text } from "../table";

/** What they throw at the dead. */
const t = table(
  "mini_zombie_skill",
  { key: ["id"] },
  {
    id: num(0),
    name: text(),
    icon: names(text(), ["resources/icon/zombie_game/$", 96]),
    soundName: text(),
    missile: num(),
    /** Degrees between the shots of a fan. */
    bullet_angle: num(),
    attack: num(),
    /** ms from one throw to the next. */
    frequency: num(),
    bullet_number: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    mini_zombie_skill: typeof t;
  }
}
