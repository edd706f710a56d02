/*
 * Plays through the six paths as a client would: entering maps, gathering from urns, handing over
 * might, boosting, and fighting lords and generals. Requests go through dispatch with a made-up
 * session whose send collects what the server says. The clock is faked, because opening hours,
 * gathering and the weakening of the generals depend on it. After a change of time the tests let
 * 200 ms pass, so that the running world can act on it.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bag from "../../content/rows/bag";
import items from "../../content/rows/items";
import privileges from "../../content/rows/privileges";
import sixPaths from "../../content/rows/sixPaths";
import skills from "../../content/rows/skills";
import { gather, goTo } from "../../src/game/scene/messages";
import { SceneCopySixKarmaCfg } from "../../src/modules/config/SceneCopySixKarmaCfg";
import { entryRefused } from "../../src/modules/dungeon/messages";
import { askTime, mapLoaded } from "../../src/modules/login/messages";
import * as messages from "../../src/modules/sixkarmacopy/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { hit } from "../scene/fight";
import { countOf, give } from "./bag";
import { growth } from "./player";
import { visitOf } from "./scene";
import { today } from "./sixPaths";
import "./sixPathsScenes";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [FIELD, HUB, SOUTH, PIT] = [1001, 6000, 6002, 6004];
const [CHARM, SHARD, URN, ELDER] = [18240006, 18240007, 6010, 6021];
const SKILL = 9001;

/**
 * Everything sent to the player, in order; last looks from the end for the newest message of a
 * kind. It has to be emptied before each test, or an old reply could pass for a new one.
 */
let told: (readonly [id: number, body: Body])[] = [];
const last = <T extends Body>(id: MessageId<T>): T | undefined =>
  told.findLast(([known]) => known === id)?.[1] as T | undefined;
const ask = (player: Player, id: number, body: Body = null): void => void dispatch(player.session as Session, id, body);

function start(hour: number): Player {
  vi.setSystemTime(new Date(2026, 1, 3, hour));
  const player = World.instance.take(World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  const send = (id: number, body: Body): void => void told.push([id, body]);
  // Stands in for a connection with just the fields given here; send writes to told instead of a
  // network.
  player.session = { player, isInScene: false, send } as unknown as Session;
  growth(player).level = 70;
  // The order matters: the player is brought into his first scene by these two requests, and only
  // then can he go elsewhere.
  for (const id of [askTime, mapLoaded]) ask(player, id);
  return player;
}

/**
 * Asks for the map, reports it as loaded and lets the world run for a moment. A refusal does not
 * throw here; it shows in the messages and in the scene where the player still is.
 */
function go(player: Player, mapId: number, level = 1): void {
  ask(player, goTo, [mapId, level, [], [0, 0]]);
  ask(player, mapLoaded);
  vi.advanceTimersByTime(200);
}

/** Beside an NPC of the map. */
function stepTo(player: Player, npcId: number): number {
  const visit = visitOf(player);
  const npc = [...(visit?.room.npcs.values() ?? [])].find(([, id]) => id === npcId);
  if (!visit || !npc) throw new Error("no such NPC");
  // Moves the fighter directly, with no walking. What is returned is the number of this one NPC in
  // the room, which gather expects, while deliver takes the id from the table.
  visit.fighter.cell = { x: npc[4][0], y: npc[4][1] };
  return npc[0];
}

beforeEach(async () => {
  vi.useFakeTimers();
  const scene = [{ id: FIELD }];
  await useTables({ scene }, attributes, skills, bag, items, privileges, sixPaths);
  World.open(null);
  told = [];
});
afterEach(() => void vi.useRealTimers());

it("turns what urns hold into thanks of a sect, and boosts into more of them", () => {
  const player = start(12);
  go(player, HUB);
  ask(player, gather, [stepTo(player, URN), 0]);
  vi.advanceTimersByTime(3200);
  expect(last(messages.copyInfo)?.[1]).toEqual([30, 10, 5, 10]);
  const handOver = (): unknown => {
    ask(player, messages.deliver, [ELDER]);
    return last(messages.delivered);
  };
  // From afar nobody takes it, and beside him it must be enough.
  const refused = handOver();
  stepTo(player, ELDER);
  // The first reply was taken from afar, before the step; the second comes from beside him with
  // too little might.
  expect([refused, handOver()]).toEqual([
    [10001, ELDER],
    [11072, ELDER],
  ]);
  // Set directly, which spares the test many rounds of gathering.
  today(player).might = 250;
  // The urn may have held one.
  const held = countOf(player, CHARM);
  give(player, [[CHARM, 1]], 1);
  ask(player, messages.boost, [1]);
  ask(player, messages.boost, [1]);
  // The first boost uses up the charm just given, so the count is back at held. The second is
  // refused with 11075 and costs nothing.
  expect([last(messages.boosted), countOf(player, CHARM)]).toEqual([[11075, 1], held]);
  for (let i = 0; i < 2; i++) handOver();
  const [mights, counters, [first]] = last(messages.copyInfo) ?? [[], [], []];
  expect([counters, first?.[0], first?.[2], (mights[0] ?? 0) >= 200]).toEqual([[50, 10, 3, 8], 1, true, true]);
  const before = countOf(player, SHARD);
  for (let i = 0; i < 2; i++) ask(player, messages.claimBoost, [1]);
  // The four shards come from the first claim; the second is refused with 11076 and adds none.
  expect([countOf(player, SHARD) - before, last(messages.boostClaimed)]).toEqual([4, [11076, 1]]);
});

it("finds something in urns only as long as might is of use", () => {
  const player = start(12);
  go(player, HUB);
  // With the same roll both times, might is the one thing that differs between the two searches.
  const random = vi.spyOn(Math, "random").mockReturnValue(0);
  const [[item] = [0]] = SceneCopySixKarmaCfg.instance.getCfgByOccId(URN)?.rewards ?? [];
  const find = (might: number): boolean => {
    const before = countOf(player, item);
    today(player).might = might;
    ask(player, gather, [stepTo(player, URN), 0]);
    // Far more than the 3.2 seconds that gathering took in the test above. An urn has to be there
    // for the next search too, or stepTo throws.
    vi.advanceTimersByTime(65_000);
    return countOf(player, item) > before;
  };
  const found = [find(0), find(500)];
  // Put back before the expectation, so that a failure does not leave the roll in place for later
  // tests.
  random.mockRestore();
  expect(found).toEqual([true, false]);
});

it("pays for a lord of the palaces once, and takes one of the day's fights for it", () => {
  const player = start(12);
  go(player, SOUTH);
  const { room, fighter } = visitOf(player) ?? {};
  const [beast] = [...(room?.beasts.values() ?? [])];
  if (!room || !fighter || !beast) throw new Error("nobody is there");
  // One point of life is left, so a single hit kills the lord.
  beast.life = 1;
  hit(room, fighter, SKILL, 100, [beast]);
  // The second number has gone from 10 to 9: the fight that was taken.
  expect(last(messages.copyInfo)?.[1]).toEqual([60, 9, 5, 10]);
  expect(last(messages.sixPaths)?.[2].length).toBeGreaterThan(0);
});

it.each<[hour: number, line: number, refusal: number]>([
  [9, 1, 11071],
  [12, 3, 0],
  [12, 4, 11045],
])("lets players to the generals in their hours, on lines that are there: %i o'clock, line %i", (hour, line, code) => {
  const player = start(hour);
  go(player, PIT, line);
  // Without a refusal no such message exists, which counts as 0. Who is refused stays in the field
  // where he started.
  expect([last(entryRefused)?.[0] ?? 0, visitOf(player)?.room.sceneId]).toEqual([code, code ? FIELD : PIT]);
  if (code) return;
  // When their time is over, they and everybody else leave.
  vi.setSystemTime(new Date(2026, 1, 3, 22));
  vi.advanceTimersByTime(200);
  expect(visitOf(player)?.room.sceneId).toBe(HUB);
});

it("lets generals grow weak at a quarter to nine, also while they are fought", () => {
  const player = start(20);
  go(player, PIT);
  const generals = [...(visitOf(player)?.room.beasts.values() ?? [])];
  // Wounded to half, so that the test can see what happens to the life of a general already under
  // attack.
  for (const general of generals) general.life = Math.ceil(general.maxLife / 2);
  const before = generals.map(({ maxLife }) => maxLife);
  vi.setSystemTime(new Date(2026, 1, 3, 20, 45));
  vi.advanceTimersByTime(200);
  const left = generals.map(({ maxLife }, i) => maxLife / (before[i] ?? 1));
  expect(Math.min(...left)).toBeLessThan(0.95);
  // Each general loses a different share, told apart to two decimals.
  expect(new Set(left.map((share) => share.toFixed(2))).size).toBe(generals.length);
  // Life shrinks along with its maximum: a general with 500 of 1000 who keeps a share of 0.9 has
  // 450 of 900. The check allows for rounding, with less than 0.0005 either way.
  for (const { life, maxLife } of generals) expect(life / maxLife).toBeCloseTo(0.5, 3);
});
