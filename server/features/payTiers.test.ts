/*
 * Runs the pay events from end to end: requests go to the server with all features loaded, and the
 * client's own PayEventModel reads the answers. A wrong message form on either side therefore
 * shows as a wrong tier state. The real tables are used, and the fake clock is moved a day ahead
 * where an event looks at separate days. One test covers reaching and claiming tiers, the other
 * making up for days that were missed.
 */
import { beforeEach, expect, it, vi } from "vitest";
import economy from "../../content/rows/payEvents";
import { PayEventModel, payTiersOf } from "../../src/modules/payEvents/PayEventModel";
import { payEvents } from "../../src/modules/payEvents/payEvents";
import { INGOT } from "../../src/modules/player/currencies";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import type { Body } from "../../src/net/codec";
import { ask, newRole } from "../../test/serverAnswers";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { growth } from "./player";
import "../game/features";
import { passGate } from "./gates";
import { earn } from "./purse";
import { paid } from "./recharge";

const { notYet, ready, claimed } = ClaimState;
const DAY = 86_400_000;

beforeEach(async () => {
  // A Wednesday.
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12) });
  await useTables(...(await loadRows()));
  return () => vi.useRealTimers();
});

/**
 * Asks the server for the event, hands the answer to the client's model and reads each tier's
 * state from there. The model is a shared instance, so the answer has to be taken before stateOf
 * means anything for this player. An unknown name throws instead of giving an empty result that
 * might pass.
 */
function statesOf(player: Player, name: string): Record<number, ClaimState> {
  const event = payEvents.find((one) => one.name === name);
  if (!event) throw new Error(name);
  const told = ask(player, event.ask, null).get(event.changed) as Body;
  PayEventModel.instance.take(event, told);
  return Object.fromEntries(payTiersOf(event).map((tier) => [tier.id, PayEventModel.instance.stateOf(event, tier)]));
}

it("tells in the form of each event what payments have reached, and pays each claim once", () => {
  // Compared both ways: an event that has tiers but no description for the client fails here, and
  // so does one that is described but has no tiers.
  expect(new Set(economy.pay_tier.map(({ event }) => event))).toEqual(new Set(payEvents.map(({ name }) => name)));
  const player = newRole();
  growth(player).level = 60;
  for (let gate = 0; gate < 40; gate++) passGate(player);
  paid(player, 202);
  // The payments fall on two different days, and the second day has two equal ones, which the
  // claims of singleWeek below rely on.
  vi.setSystemTime(Date.now() + DAY);
  paid(player, 201);
  paid(player, 201);
  // Object.entries turns the tier ids into strings, so they are made numbers again.
  const reached = (name: string): number[] =>
    Object.entries(statesOf(player, name)).flatMap(([id, state]) => (state === ready ? [Number(id)] : []));
  expect(["cumulate", "opening", "continue", "rebate", "singleWeek"].map(reached)).toEqual([
    [1, 2],
    [1, 2],
    [1],
    [1, 2],
    [1, 2],
  ]);

  const single = payEvents.find(({ name }) => name === "singleWeek");
  const days = payEvents.find(({ name }) => name === "continue");
  if (!single || !days) throw new Error("no events");
  const claim = (): unknown => ask(player, single.claim, [1]).get(single.claimed);
  // Tier 1 can be claimed twice, once for each of the two equal payments. The third claim is
  // refused.
  expect([claim(), claim(), claim()]).toEqual([[0], [0], [10001]]);
  // One more payment of that sum would bring it again.
  expect(statesOf(player, "singleWeek")[1]).toBe(notYet);
  expect(ask(player, days.claim, [0, 1]).get(days.claimed)).toEqual([0]);
  expect(statesOf(player, "continue")[1]).toBe(claimed);
});

it("lets a player make up for the days of a festival that are over, and for no others", () => {
  const player = newRole();
  growth(player).level = 60;
  for (let gate = 0; gate < 40; gate++) passGate(player);
  earn(player, [[INGOT, 1000]], 0);
  const event = payEvents.find(({ name }) => name === "festivalContinue");
  if (!event?.makeUp) throw new Error("no event");
  const { ask: wish, answered } = event.makeUp;
  const makeUp = (): unknown => ask(player, wish, [0]).get(answered);
  expect(statesOf(player, "festivalContinue")[1]).toBe(notYet);
  // Two days are over and can be made up. The third wish gets 10001, the general refusal, so it
  // fails for want of a day and not of ingots.
  expect([makeUp(), makeUp(), makeUp()]).toEqual([[0], [0], [10001]]);
  // The two days made up are enough for tier 1, though this player hasn't paid anything yet.
  expect(statesOf(player, "festivalContinue")[1]).toBe(ready);
  expect(PayEventModel.instance.standingOf(event)?.missing).toEqual([0, 2, 2]);
  vi.setSystemTime(Date.now() + DAY);
  paid(player, 201);
  // Two days made up and one paid bring tier 3. The day before passed without a payment, so it is
  // now the 1 that is missing; while it was still running it didn't count.
  expect([statesOf(player, "festivalContinue")[3], PayEventModel.instance.standingOf(event)?.missing[0]]).toEqual([
    ready,
    1,
  ]);
});
