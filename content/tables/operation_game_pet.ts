import { num, pairs, prizes, table, text } from "../table";

/** The foods of the festival's pet; the first one also names the pet. */
const t = table(
  "operation_game_pet",
  { key: ["id"] },
  {
    id: num(),
    pet: num(),
    name: text(),
    cost: pairs(),
    porgress: num(),
    pool: prizes(),
    chat: text(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_game_pet: typeof t;
  }
}
