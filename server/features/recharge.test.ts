/*
 * Runs a real HTTP server on the loopback address and puts a player through order, payment and
 * record. ask leaves the latest signed order in a shared variable, which pay then posts like a
 * browser would, so a test asks before it pays. The table is reduced to product 3: 6 yuan for 60
 * ingots and 5 more the first time.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { INGOT } from "../../src/modules/player/currencies";
import { askOrder, recharged, signedOrder } from "../../src/modules/recharge/messages";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import { Session } from "../game/Session";
import { World } from "../game/World";
import { answerWith, featureRoutes } from "../http";
import { doneToday } from "./deeds";
import { growth } from "./player";
import { onPayment, paid, paymentsOf, sells, timesBought } from "./recharge";

const http = createServer(answerWith(featureRoutes));
let player: Player;
let order: Record<string, unknown>;

beforeEach(async () => {
  await useTables({
    recharge: [{ index: 3, name: "60元宝", price: 6, rewards: [[INGOT, 60]], firstBonus: [[INGOT, 5]] }],
  });
  // A store opened anew for each test keeps one test's payments out of the next one's ledger.
  const { store } = World.open(null);
  player = World.instance.take(store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  growth(player).ingot = 0;
  await new Promise<void>((ready) => http.listen(0, "127.0.0.1", ready));
});

afterEach(() => void http.close());

function ask(index: number): unknown {
  const send = vi.spyOn(player, "send").mockReturnValue();
  // Object.create skips the constructor of Session, so dispatch gets a session that holds nothing
  // but the player.
  dispatch(Object.assign(Object.create(Session.prototype), { player }), askOrder, [index, "a"]);
  const [id, body] = send.mock.lastCall ?? [];
  expect(id).toBe(signedOrder);
  const [code, , game_unique_code, game_sign] = body as unknown[];
  // The amount is 0 on purpose of no effect: the price comes from the table by the order's index.
  // After a refusal the code and signature are undefined.
  order = { role_id: player.id, game_unique_code, game_sign, amount: 0 };
  return code;
}

async function pay(body: unknown): Promise<number> {
  const url = `http://127.0.0.1:${(http.address() as AddressInfo).port}/local/pay`;
  return (await fetch(url, { method: "POST", body: JSON.stringify(body) })).status;
}

it("gives what a signed order is for, once", async () => {
  expect([ask(4), ask(3)]).toEqual([10001, 0]);
  const heard: number[] = [];
  onPayment.push((_player, index) => void heard.push(index));
  const answers = [];
  // The order with the empty signature fails without being used up, so the next one still gets
  // 200. Its repetition gets 400, as the order was removed when it was paid.
  for (const body of [null, "x", { ...order, game_sign: "" }, order, order]) answers.push(await pay(body));
  expect([answers, growth(player).ingot, heard]).toEqual([[400, 400, 400, 200, 400], 65, [3]]);
});

it("pays the first bonus once, counts yuan, and tells the record behind everything else", () => {
  const send = vi.spyOn(player, "send");
  paid(player, 3);
  paid(player, 3);
  // The first purchase brings 60 + 5, the second 60, which makes 125; two payments of 6 yuan make
  // 12.
  expect([growth(player).ingot, timesBought(player, 3), doneToday(player, "recharge")]).toEqual([125, 2, 12]);
  expect(send.mock.lastCall).toEqual([recharged, [0, [[3, 2]], [[3, 2]], 12, 12, 12]]);
});

it("takes no payment for what was sold between the order and its payment", async () => {
  const soldOut = 12021;
  // The sale stays registered for the rest of this file, but refuses only a player who has bought
  // product 3.
  sells((index) => index === 3, { refusal: () => (timesBought(player, 3) > 0 ? soldOut : 0) });
  expect(ask(3)).toBe(0);
  paid(player, 3);
  expect([await pay(order), ask(3), timesBought(player, 3)]).toEqual([409, soldOut, 1]);
});

it("keeps what roles had paid before there was a record of payments", () => {
  const { store } = World.open(null);
  const role = store.create({ account: "b", serverId: 3, name: "知秋", sex: 1 });
  role.parts.vip = { paid: 980, day: "", bought: {} };
  expect(paymentsOf(World.instance.take(role))).toEqual([[role.createdAt, 0, 98]]);
});
