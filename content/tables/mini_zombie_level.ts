import { ints, num, table } from "../table";

/** Levels of the game against the dead. */
const t = table(
  "mini_zombie_level",
  { key: ["id"] },
  {
    id: num(0),
    /** [ms until it begins, dialogue] */
    dialogueInfo: ints(),
    /** The player's own figure, then those of his partners. */
    defaultAvatar: ints(),
    /** Whose fall wins. */
    boss: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    mini_zombie_level: typeof t;
  }
}
