/*
 * Sends purchases through the request dispatcher against a two-ware mall table and reads the
 * answer codes off the player's outgoing messages. Importing "./store" for its side effect
 * registers the handler that dispatch reaches.
 */
import { expect, it, vi } from "vitest";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { buyWare, wareBought } from "../../src/modules/store/messages";
import { useTables } from "../../tools/tables/useTables";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { countOf } from "./bag";
import { growth } from "./player";
import "./store";

const STONE = 10120001;

it("sells within purse, bag and limit, which begins anew each day", async () => {
  await useTables({
    blend: [{ id: 10001, numbers: [1] }],
    item_material: [{ id: STONE, stack: 20 }],
    mall: [
      { id: 7, itemId: STONE, count: 2, price: [BOUND_INGOT, 10], limit: [1, 5] },
      { id: 9, itemId: STONE, count: 1, price: [BOUND_INGOT, 10], limit: [0, 0] },
    ],
  });
  const player = World.open(null).take(
    World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }),
  );
  player.role.parts.bag = { nextUid: 10, items: {}, waiting: {} };
  Object.assign(growth(player), { ingot: 0, boundIngot: 100 });
  const send = vi.spyOn(player, "send");
  const buy = (mallId: number, count: number): unknown => {
    dispatch({ player } as Session, buyWare, [mallId, count]);
    const [id, body] = send.mock.lastCall ?? [];
    // The answer goes out after the notice of changed purchases, so the last message sent is the
    // one to read.
    return id === wareBought && body?.[0];
  };
  vi.useFakeTimers({ toFake: ["Date"] });
  vi.setSystemTime(new Date("2024-05-01T12:00"));
  // Ware 8 has no row and -1 is no valid count. Three pieces fit the limit of 5, three more would
  // make 6, and two more make exactly 5.
  expect([buy(8, 1), buy(7, -1), buy(7, 3), buy(7, 3), buy(7, 2)]).toEqual([10001, 10001, 0, 12021, 0]);
  vi.setSystemTime(new Date("2024-05-02T00:01"));
  // The new day starts the count at 0, and five pieces use the last 50 ingots. Ware 9 has no
  // limit, but 20 stones already fill the stack, and room is checked before the purse, hence
  // 12002.
  expect([buy(7, 5), buy(7, 1), buy(9, 1)]).toEqual([0, 12021, 12002]);
  vi.useRealTimers();
  expect([countOf(player, STONE), growth(player).boundIngot]).toEqual([20, 0]);
});
