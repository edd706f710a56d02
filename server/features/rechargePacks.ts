import { DataCfg } from "../../src/modules/config/DataCfg";
import { SOLD_OUT } from "../game/refusals";
import { sells, timesBought } from "./recharge";

/** Tagged packs go once they are bought. */
const isPack = (index: number): boolean =>
  DataCfg.rows("recharge_path").some(({ rechargeId, tag }) => tag > 0 && rechargeId === index);

sells(isPack, { refusal: (player, index) => (timesBought(player, index) > 0 ? SOLD_OUT : 0) });
