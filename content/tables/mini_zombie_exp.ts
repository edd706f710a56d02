import { num, table } from "../table";

/** How much the dead must bring until the player may choose again. */
const t = table(
  "mini_zombie_exp",
  { key: ["level"] },
  {
    level: num(0),
    need: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    mini_zombie_exp: typeof t;
  }
}
