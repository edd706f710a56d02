/*
 * Plays whole copies through the same requests a client sends, against small tables and a faked
 * clock. Players log in with a stub session that writes what they are sent into one shared list,
 * and the tests read from it which waves came and how a fight ended. Foes fall by hand or by real
 * blows, and moving the clock brings the next wave, the end of the time or the way back to the
 * field. What was paid shows in the calls of one shared mock.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import skills from "../../content/rows/skills";
import { enterScene, goTo, pkMode } from "../../src/game/scene/messages";
import { bossComes, copyEnded, entryRefused, fightBegins, waveComes } from "../../src/modules/dungeon/messages";
import { askTime, mapLoaded } from "../../src/modules/login/messages";
import type { Body } from "../../src/net/codec";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { CAMPS } from "../scene/enemies";
import { strike } from "../scene/fight";
import { FRIENDS } from "../scene/Led";
import { Room } from "../scene/Room";
import { type Copy, copy, runOf } from "./copies";
import { mailsOf } from "./mail";
import { visitOf } from "./scene";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [FIELD, COPY, TRIAL, TEAM, ARENA] = [1001, 2071, 2051, 2422, 2281];
const NORMAL = 9001;
const [RAT, KING] = [1, 2];
const COPPER = 90330001;
const REFUSED = 4711;
const won = vi.fn(() => ({ rewards: [[COPPER, 5]] as const, more: [3] }));
/**
 * Two waves: two rats, then the king alone. A fight lasts 60 seconds at most, which the waits
 * below are measured against.
 */
const RULES: Copy = { ms: 60_000, waves: () => [[RAT, RAT], [KING]], won };

const SHARED = { shared: "server" } as const;

/**
 * Sessions of all players write here, so a test with several of them can't tell from it who heard
 * what.
 */
let told: (readonly [id: number, body: Body])[] = [];

beforeEach(async () => {
  vi.useFakeTimers();
  // The mock outlives a single test, so its calls must be forgotten before they are counted again.
  won.mockClear();
  const scene = [
    { id: FIELD },
    { id: COPY, type: 7 },
    { id: TRIAL, type: 5 },
    { id: TEAM, type: 46 },
    { id: ARENA, type: 16 },
  ];
  const monster = [
    { id: RAT, life: 10 },
    { id: KING, life: 10, bossType: 1 },
  ];
  const blend = [{ id: 10303, numbers: [10_000] }];
  await useTables({ scene, monster, blend }, attributes, skills);
  // Levels 1 and 2 are open, and level 3 is turned away with REFUSED.
  copy([7], { ...RULES, mayEnter: (_player, { level }) => (level > 2 ? REFUSED : 0) });
  copy([5], { ...RULES, isTrial: true });
  copy([16], {
    ...RULES,
    // Two waves of one person each, so a single rival stands there at a time.
    waves: () =>
      people(3)
        .slice(-2)
        .map((person) => [person]),
  });
  copy([46], { ...RULES, shared: "server" });
});
afterEach(() => void vi.useRealTimers());

function login(account: string): Player {
  const role = World.instance.store.create({ account, serverId: 3, name: account, sex: 1 });
  const player = World.instance.take(role);
  const send = (id: number, body: Body): void => void told.push([id, body]);
  player.session = { player, isInScene: false, send } as unknown as Session;
  for (const id of [askTime, mapLoaded]) dispatch(player.session, id, null as Body);
  return player;
}

function enter(player: Player, mapId: number, level = 1): void {
  // Forgets what was heard before, so later checks see only what came from this entry on.
  told = [];
  if (!player.session) throw new Error("gone");
  dispatch(player.session, goTo, [mapId, level, [], [0, 0]]);
  dispatch(player.session, mapLoaded, null as Body);
}

function killAll(player: Player): void {
  const visit = visitOf(player);
  // The list is fixed before anybody is reported dead, as a report can change who is in the room.
  const alive = [...(visit?.room.beasts.values() ?? [])].filter(({ isDead }) => !isDead);
  for (const beast of alive) beast.life = 0;
  // No blow is struck here, so the guests of the room must be told by hand; that is how the run
  // counts its dead.
  for (const beast of alive) for (const guest of Room.guests) visit && guest.killed?.(visit.room, beast, visit.fighter);
}

const heard = (id: number): Body[] => told.filter(([known]) => known === id).map(([, body]) => body);
const placeOf = (player: Player): number | undefined => visitOf(player)?.room.sceneId;

it("sends wave after wave, pays for the last one and leads back to the field", () => {
  World.open(null);
  const player = login("甲");
  enter(player, COPY, 3);
  expect([placeOf(player), heard(entryRefused)]).toEqual([FIELD, [[REFUSED]]]);
  enter(player, COPY, 2);
  expect([heard(enterScene), heard(fightBegins), heard(waveComes)]).toEqual([
    [[COPY, 0, 0, 2, 0, 0]],
    [[60_000]],
    [[[2, 1]]],
  ]);
  killAll(player);
  // Longer than the 1200 ms between two waves.
  vi.advanceTimersByTime(2000);
  expect([heard(waveComes).at(-1), heard(bossComes)]).toEqual([[[2, 2]], [[]]]);
  killAll(player);
  // Wave 3 of 2 says that none is left.
  expect([heard(waveComes).at(-1), heard(copyEnded)]).toEqual([[[2, 3]], [[true, [[COPPER, 5]], [3]]]]);
  // The result's own time and 5 seconds of grace pass before he is led out, which falls between 14
  // and 16 seconds after the win.
  vi.advanceTimersByTime(14_000);
  expect(placeOf(player)).toBe(COPY);
  vi.advanceTimersByTime(2000);
  expect(placeOf(player)).toBe(FIELD);
});

it.each([
  ["the time is over", COPY, () => vi.advanceTimersByTime(61_000), [[false, [], []]]],
  ["the player dies", COPY, fall, [[false, [], []]]],
  ["the time of a trial is over", TRIAL, () => vi.advanceTimersByTime(61_000), [[true, [[COPPER, 5]], [3]]]],
  ["he leaves", COPY, (player: Player) => enter(player, 0), []],
  ["the connection is lost", COPY, hangUp, []],
])("ends when %s", (_when, mapId, happens, ending) => {
  World.open(null);
  const player = login("乙");
  enter(player, mapId);
  happens(player);
  expect(heard(copyEnded)).toEqual(ending);
  // Long enough for each clock of the run to go off: the ending must not be told twice, and no run
  // may be left.
  vi.advanceTimersByTime(120_000);
  expect([heard(copyEnded), runOf(player)?.state ?? "none"]).toEqual([ending, "none"]);
});

function fall(player: Player): void {
  const fighter = visitOf(player)?.fighter;
  // Life alone ends nothing. The next tick finds everybody in the room dead and breaks the fight
  // off.
  if (fighter) fighter.life = 0;
  vi.advanceTimersByTime(200);
}

function hangUp(player: Player): void {
  // With no session the next tick takes him out of the room, as it does with a lost line.
  player.session = null;
  vi.advanceTimersByTime(200);
}

const walkOut = (player: Player): void => enter(player, 0);
// The last two numbers are how often won and lost were asked for a settlement. A fight that counts
// needs damage above 0 to pay, and one that doesn't is lost by walking out. A lost line pays only
// in a shared copy.
it.each([
  ["who walks out of a fight has lost it", COPY, 1, walkOut, [0, 1]],
  ["who loses the line hasn't", COPY, 1, hangUp, [0, 0]],
  ["who walks out of a trial gets what he has reached", TRIAL, 1, walkOut, [1, 0]],
  ["who has done nothing there was only looking in", TRIAL, 0, walkOut, [0, 0]],
  ["who loses the line there keeps his attempt", TRIAL, 1, hangUp, [0, 0]],
  ["where others go on without him he gets what was reached", TEAM, 1, hangUp, [1, 0]],
])("%s", (_rule, mapId, dealt, happens, ends) => {
  World.open(null);
  const lost = vi.fn(() => ({ rewards: [] }));
  for (const type of [7, 5, 46]) {
    // Replaces the rules set before each test, which have no lost to be counted. Only type 46 is
    // shared and counts what was reached.
    copy([type], { ...RULES, lost, isTrial: type === 5, counts: () => type === 46, ...(type === 46 && SHARED) });
  }
  const player = login("戊");
  enter(player, mapId);
  const fighter = visitOf(player)?.fighter;
  if (fighter) fighter.dealt = dealt;
  happens(player);
  expect([won.mock.calls.length, lost.mock.calls.length]).toEqual(ends);
});

// A team is held for 60 seconds, and the fight itself lasts as long: 30 seconds lie within both,
// 90 beyond both.
it.each([
  ["lets him come back", 30_000, 0],
  ["sends what was reached by letter when he stays away", 90_000, 1],
])("a team of led fellows that loses its only player %s", (_what, awayMs, paid) => {
  World.open(null);
  copy([46], { ...RULES, shared: "team", counts: () => true });
  const player = login("己");
  enter(player, TEAM);
  const { room, fighter } = visitOf(player) ?? {};
  const [fellow] = people(3);
  if (!room || !fighter || !fellow) throw new Error("nobody is there");
  fighter.dealt = 7;
  const led = room.lead(fellow, FRIENDS);
  // A living fellow is what holds the room, so he must outlast the foes during the wait.
  if (led) led.life = led.maxLife = 1e9;
  // Both are kept now, because hanging up clears the session and takes the player away from the
  // run.
  const [run, { session }] = [runOf(player), player];
  hangUp(player);
  vi.advanceTimersByTime(awayMs);
  expect([won.mock.calls.length, mailsOf(player).length]).toEqual([paid, paid]);
  player.session = { ...session, isInScene: false } as Session;
  for (const id of [askTime, mapLoaded]) dispatch(player.session, id, null as Body);
  // On his return the 7 he had dealt are added to a new fighter's 0. Once it is settled he has no
  // way back to that run and starts from 0.
  expect([runOf(player) === run, visitOf(player)?.fighter.dealt]).toEqual(paid ? [false, 0] : [true, 7]);
  enter(player, 0);
});

it.each([
  ["is won by who beats them all", true, [true, [[COPPER, 5]], [3]]],
  ["is lost by who falls", false, [false, [], []]],
])("a fight against people %s", (_whom, strikes, ending) => {
  World.open(null);
  const player = login("丁");
  enter(player, ARENA);
  const { room, fighter } = visitOf(player) ?? {};
  if (!room || !fighter) throw new Error("nobody is there");
  // One point of life falls to the first blow that hurts, while 100,000 are meant to outlast both
  // rivals.
  fighter.life = fighter.maxLife = strikes ? 100_000 : 1;
  expect([room.led.size, heard(pkMode).at(-1)]).toEqual([1, [CAMPS]]);
  // At most 200 rounds of 200 ms, or 40 seconds, so the 60 seconds of the fight can't be what ends
  // it.
  for (let i = 0; i < 200 && heard(copyEnded).length === 0; i++) {
    vi.advanceTimersByTime(200);
    for (const rival of room.led.values()) if (strikes) strike(room, fighter, NORMAL, rival.id);
  }
  expect(heard(copyEnded)).toEqual([ending]);
  vi.advanceTimersByTime(3000);
  expect(room.led.size).toBe(0);
});

it("puts those who share a map into one room for each level, and pays them all", () => {
  World.open(null);
  const [first, second, third] = [login("甲"), login("乙"), login("丙")] as const;
  enter(first, TEAM);
  // Enters between the other two, so it is the level and not the order that decides on the room.
  enter(third, TEAM, 2);
  enter(second, TEAM);
  expect(visitOf(second)?.room).toBe(visitOf(first)?.room);
  expect(visitOf(third)?.room).not.toBe(visitOf(first)?.room);
  killAll(first);
  vi.advanceTimersByTime(2000);
  // Another player finishes the second wave: progress belongs to the room, whoever kills.
  killAll(second);
  // The third is missing from the list, as the fight on his level still goes on.
  expect(won.mock.calls.map(([player]: unknown[]) => (player as Player).role.name)).toEqual(["甲", "乙"]);
});
