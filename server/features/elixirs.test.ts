/*
 * Checks how the daily and the rank limit work together for two elixirs of one kind, and that held
 * elixirs stay out of the bag. The clock is set by hand, because the second half needs a new day.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import * as messages from "../../src/modules/xianDan/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { fightAttributes } from "./attributes";
import { countOf, give, itemsIn } from "./bag";
import "./elixirs";

const [PLAIN, FINE, KIND] = [13740031, 13740131, 31];
const [SHORT, DAY_IS_OVER, ALL_TAKEN] = [12003, 41901, 41902];
let player: Player;

beforeEach(async () => {
  // Just Date is faked: the day can be moved while real timers keep running.
  vi.useFakeTimers({ toFake: ["Date"] });
  vi.setSystemTime(new Date(2030, 0, 1, 12));
  await useTables(
    {
      action_open: [{ id: 901306 }, { id: 10 }],
      position_rise: [{ id: 101, prestige: 10 }],
      blend: [{ id: 901302, numbers: [3] }],
      item_material: [PLAIN, FINE].map((id) => ({ id, stack: 99 })),
      xiandan: [
        { id: PLAIN, attrs: [[1, 10]], limits: [[101, 4]] },
        { id: FINE, attrs: [[1, 100]], limits: [[101, 1]] },
      ],
    },
    attributes,
  );
  player = newRole();
});
afterEach(() => void vi.useRealTimers());

const takeOne = (id: number): unknown => ask(player, messages.takeOne, [[id, 1]]).get(messages.oneTaken as never);
const takeAll = (): unknown => ask(player, messages.takeAll, [KIND]).get(messages.allTaken as never);
const attack = (): number => fightAttributes(player).getAttrValue(1);

it("elixirs lie in no bag, and are taken up to the limits of the day and of the rank, the best first", () => {
  expect(takeOne(PLAIN)).toEqual([SHORT]);
  give(
    player,
    [
      [PLAIN, 9],
      [FINE, 2],
    ],
    0,
  );
  expect([itemsIn(player, 0).some(([id]) => id === PLAIN), countOf(player, PLAIN)]).toEqual([false, 9]);
  const before = attack();
  // The day allows three of this kind. One fine elixir, its limit, gives 100 and two plain ones
  // give 20, which makes 120; after that both requests meet the end of the day.
  expect([takeAll(), attack() - before, takeAll(), takeOne(PLAIN)]).toEqual([[0], 120, [DAY_IS_OVER], [DAY_IS_OVER]]);
  vi.setSystemTime(new Date(2030, 0, 2, 1));
  // The new day would allow three again, but the rank allows four plain ones in all and two are
  // taken. So two more go, and 9 - 2 - 2 = 5 stay. The second fine one is left over for good at
  // this rank.
  expect([takeAll(), countOf(player, PLAIN), takeOne(PLAIN), takeOne(FINE)]).toEqual([
    [0],
    5,
    [ALL_TAKEN],
    [ALL_TAKEN],
  ]);
});
