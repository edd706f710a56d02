import { num, table } from "../table";

/** Who stands against the dead. */
const t = table(
  "mini_zombie_avatar",
  { key: ["id"] },
  {
    id: num(0),
    /** 0 shows the player as he is without his finery. */
    res: num(),
    hp: num(),
    skill: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    mini_zombie_avatar: typeof t;
  }
}
