/*
 * Checks the pavilion's offer, its one sale per place and its paid refresh, on a small set of
 * tables. Twelve wares stand against nine places, so the offer has to choose, and the role's
 * ingots suffice for one purchase and one refresh but not for a second refresh.
 */
import { expect, it } from "vitest";
import { INGOT } from "../../src/modules/player/currencies";
import * as messages from "../../src/modules/store/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import { countOf } from "./bag";
import "./pavilion";
import { growth } from "./player";

const [STONE, PAVILION] = [10120001, 28];

it("sells each thing it offers once, and offers others for ingots", async () => {
  await useTables({
    blend: [
      { id: 10001, numbers: [9] },
      { id: 902503, numbers: [50] },
    ],
    item_material: [{ id: STONE, stack: 99 }],
    mall: Array.from({ length: 12 }, (_, i) => ({
      id: i + 1,
      itemId: STONE,
      count: 1,
      type: PAVILION,
      child: 1,
      price: [INGOT, 10],
      limit: [0, 0],
    })),
  });
  const player = newRole();
  Object.assign(growth(player), { ingot: 70, boundIngot: 0 });
  const goods = () => ask(player, messages.askPavilion, null).get(messages.pavilionGoods)?.[0] as number[][];
  const buy = (id: number) => ask(player, messages.buyPavilionGoods, [id]).get(messages.pavilionGoodsBought);
  // Nine different mall ids among nine places show that no ware is offered twice.
  expect(new Set(goods().map(([, , mallId]) => mallId)).size).toBe(9);
  // Place 3 sells once and is then refused; place 10 lies beyond the nine offered.
  expect([buy(3), buy(3), buy(10)]).toEqual([[0], [10001], [10001]]);
  expect([goods()[2]?.[1], countOf(player, STONE)]).toEqual([1, 1]);
  const refresh = () => ask(player, messages.refreshPavilion, null).get(messages.pavilionRefreshed);
  // Of 70 ingots, 10 went for the ware and 50 go for the first refresh, so the 10 left can't pay
  // another.
  expect([refresh(), goods()[2]?.[1], refresh()]).toEqual([[0], 0, [12012]]);
});
