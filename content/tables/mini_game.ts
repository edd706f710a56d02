/*
 * Names the small games by id; their levels stand in mini_game_lv.
 */
import { num, table, text } from "../table";

const t = table("mini_game", { key: ["id"] }, { id: num(0), name: text() });
export default t;

declare module "../table" {
  interface Tables {
    mini_game: typeof t;
  }
}
