/*
 * Plays the estate through a visitor who sends requests and reads the answers: founding,
 * production, smelting, trips, tasks, upgrades and events. The clock is faked in each test, since
 * nearly everything here depends on time passed. Some steps only set the clock, as if nobody had
 * been there, while others let the timers run, which is needed where the server itself has to act.
 * The features are imported for their effect alone: loading them registers their answers.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import estateRows from "../../content/rows/estate";
import { gather } from "../../src/game/scene/messages";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { APOTHECARY, GARDEN, HERBS, RATIONS, STOVE } from "../../src/modules/xianfu/buildings";
import * as messages from "../../src/modules/xianfu/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { ask } from "../../test/serverAnswers";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { Player } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { tellAttributes } from "./attributes";
import { countOf, give } from "./bag";
import "./estateAnimals";
import "./estateBuildings";
import "./estateEvents";
import "./estateHandbook";
import "./estateLuck";
import "./estateTasks";
import { growth } from "./player";

// Puts open ground in place of the real maps, so the tests do not depend on map data.
vi.mock("../scene/maps", () => import("../../test/openGround"));

const [FIELD, ESTATE] = [1001, 2241];
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
let visitor: Visitor;

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date("2030-05-01T09:00:00") });
  // Replaces the opening conditions of the tables by level 30 for each function, so that 29 and 30
  // stand for closed and open.
  const action_open = estateRows.action_open.map(({ id }) => ({ id, openCond: [[[1, 30]]] }));
  const scene = [{ id: FIELD }, { id: ESTATE, type: 15 }];
  await useTables({ ...estateRows, action_open, scene }, attributes, bagRows);
  visitor = new Visitor(30);
  // The estate is founded when attributes are told at a sufficient level, so this comes before a
  // test asks for anything.
  tellAttributes(visitor.player);
});
afterEach(() => void vi.useRealTimers());

const own = (itemId: number): number => countOf(visitor.player, itemId);

it("is founded at the level that opens it, with what the first steps cost", () => {
  const early = new Visitor(29);
  tellAttributes(early.player);
  early.ask(messages.askEstate, null as never);
  expect(early.heard(messages.estate)).toEqual([]);
  // Setting the level tells no feature about it; the estate appears with the call that follows.
  growth(early.player).level = 30;
  tellAttributes(early.player);
  expect(early.last(messages.estate)[0]).toBe(1);
  early.ask(messages.sendAnimal, [1, 1, 0, false]);
  early.ask(messages.startSmelting, [APOTHECARY, 0, 5]);
  expect([early.last(messages.animalSent), early.last(messages.smeltingStarted)]).toEqual([[0], [0]]);
});

it("produces while nobody looks, up to half a day, and pays once", () => {
  visitor.ask(messages.takeYield, [GARDEN]);
  expect(visitor.last(messages.yieldTaken)).toEqual([REFUSED, []]);
  // Setting the clock runs no timers, so the yield has to come from the time passed and not from a
  // ticking job. One hour brings 3600 herbs, one for each second.
  vi.setSystemTime(Date.now() + HOUR);
  const before = own(HERBS);
  visitor.ask(messages.takeYield, [GARDEN]);
  expect(visitor.last(messages.yieldTaken)).toEqual([0, [[HERBS, 3600]]]);
  visitor.ask(messages.takeYield, [GARDEN]);
  expect([visitor.last(messages.yieldTaken)[0], own(HERBS) - before]).toEqual([REFUSED, 3600]);
  // The stove has not been emptied for 41 hours by now, yet it pays for twelve: 12 * 3600 rations.
  vi.setSystemTime(Date.now() + 40 * HOUR);
  visitor.ask(messages.takeYield, [STOVE]);
  expect(visitor.last(messages.yieldTaken)[1]).toEqual([[RATIONS, 12 * 3600]]);
});

it("brews for herbs, sells the rest of the time for ingots, and hands out each run once", () => {
  const { player } = visitor;
  visitor.ask(messages.startSmelting, [APOTHECARY, 0, 99]);
  visitor.ask(messages.startSmelting, [APOTHECARY, 1, 1]);
  expect(visitor.heard(messages.smeltingStarted)).toEqual([[REFUSED], [REFUSED]]);
  visitor.ask(messages.startSmelting, [APOTHECARY, 0, 3]);
  expect([visitor.last(messages.smeltingStarted), own(HERBS)]).toEqual([[0], 1400]);
  // No time has passed since the start, so no run is done and there is nothing to take.
  visitor.ask(messages.takeYield, [APOTHECARY]);
  expect(visitor.last(messages.yieldTaken)[0]).toBe(REFUSED);
  give(player, [[BOUND_INGOT, 100]], 0);
  const ingots = growth(player).boundIngot;
  // Here the timers run along with the clock. The smelting is still going on afterwards, which
  // leaves a rest that can be bought off for 50 ingots.
  vi.advanceTimersByTime(10_400);
  visitor.ask(messages.finishSmelting, [APOTHECARY]);
  expect([visitor.last(messages.smeltingFinished), ingots - growth(player).boundIngot]).toEqual([[0], 50]);
  visitor.ask(messages.takeYield, [APOTHECARY]);
  visitor.ask(messages.takeYield, [APOTHECARY]);
  // The last two answers belong to the two requests just made; the earlier refusal is cut off. The
  // first pays, the second finds the runs already handed out.
  const [first, second] = visitor.heard(messages.yieldTaken).slice(-2);
  expect([first?.[0], second?.[0]]).toEqual([0, REFUSED]);
  expect(first?.[1][0]?.[1]).toBeGreaterThan(0);
});

it("goes on where it was when the server comes back", () => {
  visitor.ask(messages.startSmelting, [APOTHECARY, 0, 3]);
  visitor.ask(messages.sendAnimal, [1, 1, 0, false]);
  // The trip through JSON keeps just what can be saved. Timers and anything else held in memory
  // are gone, so the new player must get by with the stored role.
  const saved = new Player(JSON.parse(JSON.stringify(visitor.player.role)));
  // The hour passes after saving, so both the smelting and the trip have to be found finished from
  // their stored times.
  vi.setSystemTime(Date.now() + HOUR);
  const told = <T extends Body, A extends Body>(id: MessageId<T>, body: T, reply: MessageId<A>): A =>
    ask(saved, id, body).get(reply as never) as A;
  const [buildings] = told(messages.askBuildings, null as never, messages.buildings);
  expect(buildings.map(([type, , , state]) => [type, state])).toEqual([[STOVE, 2], [GARDEN, 2], [APOTHECARY, 2]]); // biome-ignore format: one list
  expect(told(messages.takeTripReward, [1], messages.tripRewardTaken)[0]).toBe(0);
});

it("lets an animal travel three times a day, and again after midnight", () => {
  // Rations are plentiful, so the fourth trip fails for its number and not for want of food.
  give(visitor.player, [[RATIONS, 9000], [17530011, 9]], 0); // biome-ignore format: one list
  const travel = (): number => {
    visitor.ask(messages.sendAnimal, [1, 1, 0, false]);
    // Three minutes are enough for the trip to end, so that its reward can be taken and the animal
    // sent again.
    vi.setSystemTime(Date.now() + 3 * MINUTE);
    visitor.ask(messages.takeTripReward, [1]);
    return visitor.last(messages.animalSent)[0];
  };
  expect([travel(), travel(), travel(), travel()]).toEqual([0, 0, 0, 11046]);
  // The fourth trip never began, so there is no reward waiting for it.
  expect(visitor.last(messages.tripRewardTaken)).toEqual([REFUSED, []]);
  vi.setSystemTime(new Date("2030-05-02T09:00:00"));
  expect(travel()).toBe(0);
  visitor.ask(messages.sendAnimal, [2, 1, 0, false]);
  expect(visitor.last(messages.animalSent)).toEqual([REFUSED]);
});

it("rises when all that is asked for is done", () => {
  const { player } = visitor;
  give(player, [[HERBS, 9000], [RATIONS, 9000]], 0); // biome-ignore format: one list
  visitor.ask(messages.raiseEstate, null as never);
  expect(visitor.last(messages.estateRaised)).toEqual([12601]);
  // The smelting, the trip and the visit come before the claims, which count on work that has been
  // done.
  visitor.ask(messages.startSmelting, [APOTHECARY, 0, 5]);
  visitor.ask(messages.sendAnimal, [1, 1, 0, false]);
  visitor.enter(ESTATE, 0);
  // Task 3 is claimed twice to show that a claim pays once.
  for (const id of [1, 3, 3]) visitor.ask(messages.claimTask, [id]);
  expect(visitor.heard(messages.taskClaimed)).toEqual([[0], [0], [REFUSED]]);
  // Grade 0 can be claimed once, and grade 1 is still out of reach with the tasks done so far.
  visitor.ask(messages.claimGrade, [0]);
  visitor.ask(messages.claimGrade, [0]);
  visitor.ask(messages.claimGrade, [1]);
  expect(visitor.heard(messages.gradeClaimed)).toEqual([[0], [REFUSED], [REFUSED]]);
  visitor.ask(messages.raiseEstate, null as never);
  expect([visitor.last(messages.estateRaised), visitor.last(messages.levelChanged)]).toEqual([[0], [2, 2, [0]]]);
  visitor.ask(messages.raiseSkill, [17410000]);
  // The first skill is raised and the second refused with 12601, the code that also met the estate
  // when it was raised too early. The list then holds the one skill.
  visitor.ask(messages.raiseSkill, [17410001]);
  expect([visitor.heard(messages.skillRaised), visitor.last(messages.skills)]).toEqual([[[0], [12601]], [[17410001]]]);
});

it("grows luckier and wiser for materials, and rations last longer then", () => {
  const { player } = visitor;
  give(player, [[17530002, 1], [98530001, 1], [17530011, 1]], 0); // biome-ignore format: one list
  visitor.ask(messages.raiseDecoration, [2400]);
  visitor.ask(messages.raiseDecoration, [2400]);
  visitor.ask(messages.raiseDecoration, [2401]);
  // Two different refusals: raising 2400 again is not possible, while 2401 lacks its material.
  expect(visitor.heard(messages.decorationRaised)).toEqual([[0], [REFUSED], [12003]]);
  expect(visitor.last(messages.fengShuiChanged)[1]).toContain(2401);
  const before = own(RATIONS);
  visitor.ask(messages.sendAnimal, [1, 1, 0, false]);
  // 588 is the cost with the decoration raised; sending the animal before the raise would give
  // another number.
  expect(before - own(RATIONS)).toBe(588);
  // There is material for one raise, so the second falls short.
  for (let i = 0; i < 2; i++) visitor.ask(messages.raiseEntry, [101]);
  expect(visitor.heard(messages.entryRaised)).toEqual([[0], [12003]]);
});

it("is raided or finds something every few minutes, and pays whoever sees to it once", () => {
  // An event told as null is one that is over, so these messages count the events seen to.
  const paid = (): number => visitor.heard(messages.event).filter(([event]) => event === null).length;
  visitor.enter(ESTATE, 0);
  const kinds = [0, 1, 2, 3].map(() => {
    const [kind = 0] = visitor.last(messages.event)[0] ?? [];
    // Kinds 2 and 3 are raids and end when the beasts are dead; the others end by gathering.
    if (kind === 2 || kind === 3) for (const beast of visitor.alive) visitor.kill(beast);
    else {
      visitor.ask(gather, [97_000_000, 0]);
      // Gathering takes time to finish, so the timers must run before the event can be over.
      vi.advanceTimersByTime(4000);
    }
    // Long enough for the next event to come, which the next round then reads as the latest
    // message.
    vi.advanceTimersByTime(5 * MINUTE);
    return kind;
  });
  // The kinds are sorted because their order is not what is checked: each of the four comes once
  // in four rounds, and each is closed once.
  expect([kinds.sort(), paid()]).toEqual([[2, 3, 4, 5], 4]);
});
