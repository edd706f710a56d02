import { num, table } from "../table";

/** What a pool surely gives with a certain draw. */
const t = table("draw_unit_special", { key: ["id"] }, { id: num(), poolId: num(), times: num(), unitId: num() });
export default t;

declare module "../table" {
  interface Tables {
    draw_unit_special: typeof t;
  }
}
