/*
 * Tests the shops for packs against the real tables: daily and weekly packs, discount bundles,
 * timed packs, the one-yuan gift and talent packs. Requests go through `ask`, which returns the
 * replies by message, while purchases for money are played by `refusalOf`, which says whether an
 * order would be accepted, and `paid`, which carries it out. The clock is faked, since most of the
 * limits depend on the day or the hour.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { buyDiscount, discountBought, discountChanged } from "../../src/modules/discountGift/messages";
import { buyPack, packBought } from "../../src/modules/libao/messages";
import {
  askLimitPacks,
  askOneYuan,
  buyLimitPack,
  limitPackBought,
  limitPacks,
  ONE_YUAN,
  oneYuan,
} from "../../src/modules/limit_pack/messages";
import { askTalentPacks, buyTalentPack, talentPackBought, talentPacks } from "../../src/modules/talent/messages";
import { FUND } from "../../src/modules/week/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import { tellAnew } from "../game/keepsTold";
import type { Player } from "../game/Player";
import "./discountGift";
import { passGate } from "./gates";
import "./libao";
import "./limit_pack";
import { growth } from "./player";
import { paid, refusalOf } from "./recharge";
import "./talent";

/**
 * Months count from 0, so this is noon on 23 December, a Wednesday; a day later is still the same
 * week.
 */
const NOON = new Date(2026, 11, 23, 12);
const DAY = 86_400_000;
const [OK, REFUSED, SOLD_OUT] = [0, 10001, 12021];
let player: Player;

// Vitest runs the returned function after each test, which gives the real clock back.
beforeEach(async () => {
  vi.useFakeTimers({ now: NOON });
  await useTables(...(await loadRows()));
  player = newRole();
  growth(player).level = 70;
  growth(player).ingot = 100_000;
  player.role.parts.gates = { passed: 20, waves: 0, rewards: [], chapters: [] };
  return () => vi.useRealTimers();
});

it("sells packs as often as their day or week allows", () => {
  const buy = (id: number): unknown => ask(player, buyPack, [id]).get(packBought)?.[0];
  expect([buy(101), buy(101), buy(206), buy(206)]).toEqual([OK, SOLD_OUT, OK, SOLD_OUT]);
  // What costs money isn't sold for nothing.
  expect([buy(104), refusalOf(player, 2313)]).toEqual([REFUSED, OK]);
  paid(player, 2313);
  expect(refusalOf(player, 2313)).toBe(SOLD_OUT);
  vi.setSystemTime(NOON.getTime() + DAY);
  // On the next day 101 and product 2313 are for sale again, while 206 has a weekly limit and
  // stays sold out.
  expect([buy(101), buy(206), refusalOf(player, 2313)]).toEqual([OK, SOLD_OUT, OK]);
});

it("makes bundles cheaper with each level, up to what the player's SVIP allows, and not late in the evening", () => {
  const buy = () => {
    const told = ask(player, buyDiscount, null);
    // Read after `ask` has run, so this is what is left once the bundle is paid.
    const before = growth(player).ingot;
    return [told.get(discountBought)?.[0], told.get(discountChanged)?.[2], before] as const;
  };
  const prices: number[] = [];
  let left = growth(player).ingot;
  for (let i = 0; i < 5; i++) {
    const [code, , now] = buy();
    expect(code).toBe(OK);
    prices.push(left - now);
    left = now;
  }
  const [first = 0, , , fourth = 0] = prices;
  // The price falls with the fourth bundle: if the first three cost 90 each, the next two would
  // cost 80.
  expect([prices, fourth / first]).toEqual([[first, first, first, fourth, fourth], 8 / 9]);
  expect(buy()[0]).toBe(SOLD_OUT);
  // Whoever pays for a higher SVIP level hears at once that he may buy more.
  const send = vi.spyOn(player, "send");
  for (let i = 0; i < 10; i++) paid(player, FUND);
  // The spy lets the messages through and records them; the sixth field of each `discountChanged`
  // is the number of bundles allowed.
  const caps = send.mock.calls.flatMap(([reply, data]) => (reply === discountChanged ? [(data as number[])[5]] : []));
  send.mockRestore();
  expect(caps.at(-1)).toBeGreaterThan(5);
  vi.setSystemTime(new Date(2026, 11, 23, 23, 30));
  // The higher limit would allow another bundle, so this refusal comes from the hour.
  expect(buy()[0]).toBe(REFUSED);
});

it("puts packs on sale when a function opens, for two hours, but none for what was open before", () => {
  const offered = () => ask(player, askLimitPacks, null).get(limitPacks)?.[0] as readonly (readonly number[])[];
  tellAnew(player);
  expect(offered()).toEqual([]);
  passGate(player);
  // The first number of an offer is its pack id, and the first offer can be bought without a
  // payment.
  const [free = 0] = offered()[0] ?? [];
  expect(offered()).toHaveLength(3);
  const buy = (id: number): unknown => ask(player, buyLimitPack, [id]).get(limitPackBought)?.[0];
  expect([buy(free), buy(free), offered().length]).toEqual([OK, SOLD_OUT, 2]);
  vi.setSystemTime(NOON.getTime() + 3 * 3_600_000);
  // Three hours later the offers have run out, and a pack that was never bought answers as sold
  // out too.
  expect([offered(), buy(free + 1)]).toEqual([[], SOLD_OUT]);
});

it("offers the gift for one yuan for the day on which something was paid", () => {
  const value = (): unknown => ask(player, askOneYuan, null).get(oneYuan)?.[0];
  // The value is -1 before any payment of the day, then the midnight at which the offer ends, and
  // 0 once the gift is bought.
  expect([value(), refusalOf(player, ONE_YUAN)]).toEqual([-1, SOLD_OUT]);
  paid(player, 2314);
  expect([value(), refusalOf(player, ONE_YUAN)]).toEqual([new Date(2026, 11, 24).getTime(), OK]);
  paid(player, ONE_YUAN);
  expect([value(), refusalOf(player, ONE_YUAN)]).toEqual([0, SOLD_OUT]);
});

it("offers the talent packs of a kind one after the other", () => {
  const offers = (): unknown => ask(player, askTalentPacks, null).get(talentPacks)?.[0];
  const buy = (id: number): unknown => ask(player, buyTalentPack, [id]).get(talentPackBought)?.[0];
  // Each offer is a kind and the next pack in it. Pack 11 can't be had while kind 1 still stands
  // at 10.
  expect([buy(11), offers()]).toEqual([
    SOLD_OUT,
    [
      [1, 10],
      [2, 20],
      [3, 30],
    ],
  ]);
  paid(player, 2330);
  expect([buy(11), buy(11)]).toEqual([OK, SOLD_OUT]);
  // With 11 bought, kind 1 has nothing left and drops out of the list.
  expect(offers()).toEqual([
    [2, 20],
    [3, 30],
  ]);
});
