/*
 * Describes units by `unitId` alone; `turnId` and `roundId` are the two fields that key
 * `draw_turn`.
 */
import { num, pairs, table } from "../table";

const t = table(
  "draw_turn_unit",
  { key: ["unitId"] },
  { unitId: num(), turnId: num(), roundId: num(), item: pairs(), isDrop: num(), showrate: num(), startLimit: num() },
);
export default t;

declare module "../table" {
  interface Tables {
    draw_turn_unit: typeof t;
  }
}
