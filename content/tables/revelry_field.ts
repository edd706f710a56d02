import { num, pairs, table } from "../table";

/** The fields of the dice path, in their order. */
const t = table("revelry_field", { key: ["id"] }, { id: num(), rewards: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    revelry_field: typeof t;
  }
}
