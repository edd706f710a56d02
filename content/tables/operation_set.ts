/*
 * Joins a funcId, a day and a showID under one id.
 */
import { num, table } from "../table";

const t = table("operation_set", { key: ["id"] }, { id: num(), funcId: num(), day: num(), showID: num() });
export default t;

declare module "../table" {
  interface Tables {
    operation_set: typeof t;
  }
}
