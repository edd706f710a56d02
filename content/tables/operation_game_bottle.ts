import { num, pairs, prizes, table } from "../table";

/** The bags that wishes fill. The first one's pool is what a wish can bring; a full bag gives one of its best. */
const t = table(
  "operation_game_bottle",
  { key: ["id"] },
  {
    id: num(),
    func: num(),
    templateId: num(),
    cost: pairs(),
    bigaward: prizes(),
    pool: prizes(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    operation_game_bottle: typeof t;
  }
}
