import { num, table } from "../table";

/** The looks of weapons by their stars. */
const t = table("weapon_skin", { key: ["id", "level"] }, { id: num(0), level: num(1), suitType: num() });
export default t;

declare module "../table" {
  interface Tables {
    weapon_skin: typeof t;
  }
}
