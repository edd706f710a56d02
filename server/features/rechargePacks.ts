/*
 * Limits tagged packs to one purchase, per day on the daily page and for good elsewhere, by
 * registering a sale that recharge asks before each order and payment.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { DAILY_PAGE } from "../../src/modules/recharge/packs";
import { days } from "../game/periods";
import { SOLD_OUT } from "../game/refusals";
import { sells, timesBought } from "./recharge";

/** Tagged packs go once they are bought. */
const packOf = (index: number) =>
  DataCfg.rows("recharge_path").find(({ rechargeId, tag }) => tag > 0 && rechargeId === index);
/**
 * From 0 on, the whole ledger counts.
 */
const soldSince = (index: number): number => (packOf(index)?.page === DAILY_PAGE ? days().begin : 0);

sells((index) => packOf(index) !== undefined, {
  soldSince,
  refusal: (player, index) => (timesBought(player, index, soldSince(index)) > 0 ? SOLD_OUT : 0),
});
