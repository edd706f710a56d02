import { num, pairs, table } from "../table";

/** What the daily copies give at each of their difficulties, to who has all stars. */
const t = table(
  "shilian",
  { key: ["difficulty"] },
  {
    difficulty: num(0),
    /** The player's level from which the next difficulty is open. */
    nextLevel: num(1),
    mount: pairs(2),
    pet: pairs(3),
    weapon: pairs(4),
    back: pairs(5),
    fashion: pairs(6),
    skyEye: pairs(7),
    tattoo: pairs(8),
    spirit: pairs(10),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    shilian: typeof t;
  }
}
