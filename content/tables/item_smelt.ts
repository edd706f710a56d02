import { num, table } from "../table";

/** The furnace that smelts equipment, level by level. */
const t = table(
  "item_smelt",
  { key: ["level"] },
  { level: num(0), exp: num(1), power: num(2), attack: num(3), life: num(4) },
);
export default t;

declare module "../table" {
  interface Tables {
    item_smelt: typeof t;
  }
}
