/*
 * Drives smelting through its registered handlers with small made-up tables, once by the client's
 * request and once by passing a gate. Importing the smelting module for its side effects is what
 * registers both handlers. The tests put pieces straight into the bag part and read the outcome
 * from the last message sent and from what the bag still holds.
 */
import { expect, it, vi } from "vitest";
import { itemsRecycled, itemsSmelted, smeltItems } from "../../src/modules/bag/messages";
import { useTables } from "../../tools/tables/useTables";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { itemsIn } from "./bag";
import { worn } from "./equipment";
import { onGate } from "./gates";
import { paid } from "./recharge";
import "./smelting";

const [SWORD, TALISMAN] = [50241011, 50241091];

it("smelts plain equipment from the bag, and the furnace rises with it", async () => {
  await useTables({
    item_equip: [SWORD, TALISMAN].map((id) => ({ id, quality: 4 })),
    item_smelt: [10, 10, 10].map((exp, before) => ({ level: before + 1, exp })),
  });
  const player = World.open(null).take(
    World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }),
  );
  const items = { 1: [11, 12, 13, 14].map((uid) => [uid === 14 ? TALISMAN : SWORD, 1, uid, null]) };
  player.role.parts.bag = { nextUid: 20, items, waiting: {} };
  const send = vi.spyOn(player, "send");
  // Gives false when the last message is of another kind, which then fails the comparison.
  const smelt = (...uids: number[]): unknown => {
    dispatch({ player } as Session, smeltItems, [uids]);
    const [id, body] = send.mock.lastCall ?? [];
    return id === itemsSmelted && body;
  };
  // An empty list, a talisman, an unknown uid and a uid named twice are each refused whole: the
  // next step still finds 11 and 12 in the bag.
  for (const uids of [[], [14], [11, 99], [11, 11]]) expect(smelt(...uids)).toEqual([10001, 1, 0, 0, 0, []]);
  // A sword is worth 8, so two bring 16: 10 of them raise the furnace to level 2 and 6 remain. The
  // third sword makes that 14, which gives level 3 with 4 left.
  expect(smelt(11, 12)).toEqual([0, 2, 6, 16, 1600, []]);
  expect(smelt(13)).toEqual([0, 3, 4, 8, 800, []]);
  expect(itemsIn(player, 1).map(([, , uid]) => uid)).toEqual([14]);
});

it("takes surplus pieces by itself before the bag is full, for who has paid for the supreme privilege", async () => {
  const better = 50251011;
  await useTables({
    item_equip: [SWORD, better].map((id) => ({ id, quality: 4, order: id })),
    item_smelt: [{ level: 1, exp: 10_000 }],
    recharge: [{ index: 2, price: 98 }],
  });
  const player = World.open(null).take(
    World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }),
  );
  // A single better piece lies among 399 swords equal to the worn one.
  const held = Array.from({ length: 400 }, (_, uid) => [uid === 7 ? better : SWORD, 1, uid, null]);
  player.role.parts.bag = { nextUid: 1000, items: { 1: held }, waiting: {} };
  worn(player)[1] = [SWORD, 1, 999, null];
  const passGate = (): number => {
    for (const hear of onGate) hear(player, 1);
    return itemsIn(player, 1).length;
  };
  const before = passGate();
  paid(player, 2);
  const send = vi.spyOn(player, "send");
  // The array is evaluated from left to right, so the bag is read after the second gate has
  // reduced it to the better piece.
  expect([before, passGate(), itemsIn(player, 1)[0]?.[0]]).toEqual([400, 1, better]);
  expect(send.mock.lastCall?.[0]).toBe(itemsRecycled);
});
