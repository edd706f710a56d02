/*
 * Describes gift packs by id; a row has room for both a `rechargeId` and a `costItem`.
 */
import { ints, num, pairs, table, text } from "../table";

const t = table(
  "carnival_gift_pack",
  { key: ["id"] },
  { id: num(), name: text(), buyLimit: ints(), rechargeId: num(), costItem: pairs(), award: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    carnival_gift_pack: typeof t;
  }
}
