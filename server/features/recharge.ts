import { randomUUID } from "node:crypto";
import { RechargeCfg } from "../../src/modules/config/RechargeCfg";
import { askOrder, signedOrder } from "../../src/modules/recharge/messages";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { answer } from "../game/requests";
import { World } from "../game/World";
import { featureRoutes, readBody, sendJson } from "../http";
import { give } from "./bag";

interface Order {
  readonly player: Player;
  readonly index: number;
  readonly orderCode: string;
  readonly signature: string;
}

const REFUSED = 10001;
const NO_NOTICE = 0;

/** Hears of every payment, with the index of what was bought: what a product brings beside its rewards is its feature's. */
export const onPayment: ((player: Player, index: number) => void)[] = [];

/** The latest order of each role. What it costs and brings stands in the table, whatever the client says. */
const orders = new Map<number, Order>();

answer(askOrder, (player, [index]) => {
  if (!RechargeCfg.instance.getRecharCfgByIndex(index)) {
    player.send(signedOrder, [REFUSED]);
    return;
  }
  const order = { player, index, orderCode: randomUUID(), signature: randomUUID() };
  orders.set(player.id, order);
  player.send(signedOrder, [0, Math.floor(clock.now() / 1000), order.orderCode, order.signature]);
});

/** The web's payment: nothing is charged on this machine, an order is simply paid. Each counts once. */
featureRoutes.push(async (request, response, url) => {
  if (url.pathname !== "/local/pay" || request.method !== "POST") return false;
  const { role_id, game_unique_code, game_sign } = await readBody(request);
  const order = orders.get(Number(role_id));
  if (!order || order.orderCode !== game_unique_code || order.signature !== game_sign) {
    return sendJson(response, { code: REFUSED }, 400);
  }
  const { player, index } = order;
  orders.delete(player.id);
  give(player, RechargeCfg.instance.getRecharCfgByIndex(index)?.rewards ?? [], NO_NOTICE);
  for (const hear of onPayment) hear(player, index);
  World.instance.store.save();
  return sendJson(response, { code: 0 });
});
