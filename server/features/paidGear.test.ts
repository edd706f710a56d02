/*
 * Tests gear that is unlocked by payments: the gauntlet with its jewels and dragon, and the
 * talismans. Small tables made here stand in for the real ones, apart from the attributes, so the
 * expected ids and costs can be read off the setup. Each test walks through one order of steps and
 * tries the steps that come too early as well.
 */
import { beforeEach, expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import {
  activateTalisman,
  askTalismans,
  talismanActivated,
  talismans,
} from "../../src/modules/fight_talisman/messages";
import {
  askGauntlet,
  claimGauntlet,
  gauntlet,
  jewelPlaced,
  placeJewel,
  showDragon,
} from "../../src/modules/gloves/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { SOLD_OUT } from "../game/refusals";
import { give } from "./bag";
import "./gauntlet";
import { growth } from "./player";
import { paid, refusalOf } from "./recharge";
import "./talismans";

const JADE = 11050102;
const REFUSED = [10001];
let player: Player;
/** Refused like an order, or paid. */
function pay(product: number): number {
  const refusal = refusalOf(player, product);
  if (refusal === 0) paid(player, product);
  return refusal;
}

beforeEach(async () => {
  // Gives twelve ids, kind times 1000 plus level: 1001, 1002, 2001 and so on up to 6002.
  const jewels = [1, 2, 3, 4, 5, 6].flatMap((kind) => [1, 2].map((level) => kind * 1000 + level));
  await useTables(
    {
      item_material: [{ id: JADE }],
      action_open: [{ id: 241 }],
      recharge: [6, 11, 12, 31].map((index) => ({ index, price: 30 })),
      gauntlet: jewels.map((id) => ({ id, cost: [[JADE, 1]] })),
      gauntlet_dragon: [{ id: 1, level: 1 }],
      fight_talisman: [101, 104].map((bornLev) => ({ bornLev, rechargeId: 31 })),
    },
    attributes,
  );
  player = newRole();
});

it("the gauntlet is paid, claimed and set with jewels, which wake its dragon", () => {
  const info = (): unknown => ask(player, askGauntlet, null).get(gauntlet as never);
  expect(ask(player, claimGauntlet, null).size).toBe(1);
  // Product 11 isn't for sale before 6 is paid and the gauntlet claimed, and 12 not before 11.
  expect([pay(11), pay(6), pay(6)]).toEqual([SOLD_OUT, 0, SOLD_OUT]);
  expect(info()).toEqual([0, [], 0, 0, 0, -1, -1]);
  ask(player, claimGauntlet, null);
  expect([pay(12), pay(11), pay(11)]).toEqual([SOLD_OUT, 0, SOLD_OUT]);
  // One jade for each of the six slots, so the seventh placing below fails for want of jade.
  give(player, [[JADE, 6]], 0);
  ask(player, showDragon, [1]);
  for (let slot = 1; slot <= 6; slot++) expect(ask(player, placeJewel, [slot]).get(jewelPlaced as never)).toEqual([0]);
  expect(ask(player, placeJewel, [1]).get(jewelPlaced as never)).toEqual([12003]);
  // Asked again now that six jewels are set; the last two fields below turn from -1 to 1.
  ask(player, showDragon, [1]);
  expect(info()).toEqual([1, [1, 2, 3, 4, 5, 6].map((kind) => [kind, kind * 1000 + 1]), 0, 12, 0, 1, 1]);
});

it("a talisman is active as far as rebirth allows, once it is paid", () => {
  const info = (): unknown => ask(player, askTalismans, null).get(talismans as never);
  const activate = (): unknown => ask(player, activateTalisman, [31]).get(talismanActivated as never);
  expect([info(), activate()]).toEqual([[[]], REFUSED]);
  expect([pay(31), pay(31)]).toEqual([0, SOLD_OUT]);
  // Paid but not active: -1 stands for no level, as the new role's rebirth is below 101.
  expect([info(), activate()]).toEqual([[[[31, -1, -1]]], REFUSED]);
  // 102 lies between the two rows, so the talisman reaches 101 and not 104, and a second
  // activation finds nothing higher.
  growth(player).rebirth = 102;
  expect([activate(), info(), activate()]).toEqual([[0], [[[31, 101, 101]]], REFUSED]);
});
