import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { INGOT } from "../../src/modules/player/currencies";
import { askOrder, signedOrder } from "../../src/modules/recharge/messages";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import { Session } from "../game/Session";
import { World } from "../game/World";
import { answerWith, featureRoutes } from "../http";
import { growth } from "./player";
import { onPayment } from "./recharge";

const http = createServer(answerWith(featureRoutes));
let player: Player;
let order: Record<string, unknown>;

beforeEach(async () => {
  await useTables({ recharge: [{ index: 3, name: "60元宝", price: 6, rewards: [[INGOT, 60]] }] });
  const { store } = World.open(null);
  player = World.instance.take(store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  growth(player).ingot = 0;
  await new Promise<void>((ready) => http.listen(0, "127.0.0.1", ready));
});

afterEach(() => void http.close());

function ask(index: number): unknown {
  const send = vi.spyOn(player, "send").mockReturnValue();
  dispatch(Object.assign(Object.create(Session.prototype), { player }), askOrder, [index, "a"]);
  const [id, body] = send.mock.lastCall ?? [];
  expect(id).toBe(signedOrder);
  const [code, , game_unique_code, game_sign] = body as unknown[];
  order = { role_id: player.id, game_unique_code, game_sign, amount: 0 };
  return code;
}

async function pay(body: unknown): Promise<number> {
  const url = `http://127.0.0.1:${(http.address() as AddressInfo).port}/local/pay`;
  return (await fetch(url, { method: "POST", body: JSON.stringify(body) })).status;
}

it("gives what a signed order is for, once", async () => {
  expect([ask(4), ask(3)]).toEqual([10001, 0]);
  const paid: number[] = [];
  onPayment.push((_player, index) => void paid.push(index));
  const answers = [];
  for (const body of [null, "x", { ...order, game_sign: "" }, order, order]) answers.push(await pay(body));
  expect([answers, growth(player).ingot, paid]).toEqual([[400, 400, 400, 200, 400], 60, [3]]);
});
