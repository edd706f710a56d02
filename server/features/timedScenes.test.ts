/*
 * Drives scenes that open by the clock, with a real world and a player whose session only notes
 * what it is sent. The tests move a fake clock over openings and closings and compare the noted
 * messages with the place where the player is. `login` has to come before `enter`, and `enter`
 * before the helpers that look for his room. The first two tests use scenes that open every half
 * hour, the third registers one with hours of its own.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bag from "../../content/rows/bag";
import bosses from "../../content/rows/bosses";
import items from "../../content/rows/items";
import privileges from "../../content/rows/privileges";
import skills from "../../content/rows/skills";
import treasureRows from "../../content/rows/treasureDrop";
import { enterView, gather, gatherRefused, goTo } from "../../src/game/scene/messages";
import { treasuresChanged } from "../../src/modules/day_drop_treasure/messages";
import { entryRefused } from "../../src/modules/dungeon/messages";
import { askTime, mapLoaded } from "../../src/modules/login/messages";
import { askRealm, bossAward, eventOver, realm } from "../../src/modules/yunmeng/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import { watchTime } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { NOTHING_LEFT } from "../game/refusals";
import { dispatch, entered } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { hit } from "../scene/fight";
import "./cloudDream";
import { growth } from "./player";
import { visitOf } from "./scene";
import { isOpen, openAt, timedScene } from "./timedScenes";
import "./treasureDrop";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [FIELD, REALM, DROP] = [1001, 2151, 2171];
const LATE = 40;
const MINUTE = 60_000;
const MOST = 20;

/**
 * Replaced by a new array where a test wants to count afresh. The session reads the variable at
 * each message, so it goes on writing into the current one.
 */
let told: (readonly [id: number, body: Body])[] = [];
/**
 * The messages of one kind in the order in which they came, so `at(-1)` is the latest.
 */
const heard = <T extends Body>(id: MessageId<T>): T[] =>
  told.filter(([known]) => known === id).map(([, body]) => body as T);
const ask = (player: Player, id: number, body: Body = null): void => void dispatch(player.session as Session, id, body);

beforeEach(async () => {
  // The full hour is the very moment at which the realm opens, so the first test can enter at
  // once.
  vi.useFakeTimers({ now: new Date(2026, 5, 1, 12, 0, 0) });
  const action_open = [131, 142].map((id) => ({ id }));
  const { scene, npc, scene_riches, blend } = treasureRows;
  const treasures = { scene, npc, scene_riches, blend };
  await useTables(
    { scene: [{ id: FIELD }], action_open },
    attributes,
    skills,
    bag,
    items,
    privileges,
    bosses,
    treasures,
  );
  World.open(null);
  watchTime();
  told = [];
});
afterEach(() => void vi.useRealTimers());

function login(): Player {
  const player = World.instance.take(World.instance.store.create({ account: "a", serverId: 3, name: "甲", sex: 1 }));
  // Stands in for a connection with just the members that are needed here, hence the cast.
  player.session = { player, isInScene: false, send: (id: number, body: Body) => void told.push([id, body]) } as never;
  growth(player).level = 46;
  entered(player);
  for (const id of [askTime, mapLoaded]) ask(player, id);
  return player;
}

function enter(player: Player, mapId: number): void {
  // Going to a map takes two requests, the wish and the word that the map is loaded, and then a
  // moment of the clock.
  ask(player, goTo, [mapId, 1, [], [0, 0]]);
  ask(player, mapLoaded);
  vi.advanceTimersByTime(200);
}
const placeOf = (player: Player): number | undefined => visitOf(player)?.room.sceneId;

function killFirst(player: Player): void {
  const { room, fighter } = visitOf(player) ?? {};
  const [beast] = room?.beasts.values() ?? [];
  if (!room || !fighter || !beast) throw new Error("nobody is there");
  // With one life left a single hit is enough, whatever the strength of the player.
  beast.life = 1;
  hit(room, fighter, 9001, 100, [beast]);
}

it("the realm opens for ten minutes; who helps gets what its bosses leave, and is led out when it closes", () => {
  const player = login();
  enter(player, REALM);
  killFirst(player);
  const [[, , won]] = heard(bossAward) as [[number, boolean, readonly unknown[]]];
  vi.advanceTimersByTime(10 * MINUTE);
  expect([won.length > 0, heard(eventOver)]).toEqual([true, [[21, won]]]);
  // He isn't led out at the closing itself but after the time for reading the result and five
  // seconds more. A minute covers both.
  vi.advanceTimersByTime(MINUTE);
  expect(placeOf(player)).toBe(FIELD);
  enter(player, REALM);
  // It is about 12:11 and the realm is closed, so he stays in the field and hears one refusal.
  expect([placeOf(player), heard(entryRefused).length]).toEqual([FIELD, 1]);
  // Who leaves early begins with nothing the next time, too.
  vi.advanceTimersByTime(20 * MINUTE);
  enter(player, REALM);
  killFirst(player);
  enter(player, FIELD);
  // The closing at 12:40 passes while he is in the field. What he won has to be forgotten all the
  // same, so at 13:01 his list is empty.
  vi.advanceTimersByTime(30 * MINUTE);
  enter(player, REALM);
  ask(player, askRealm);
  expect([placeOf(player), heard(realm).at(-1)]).toEqual([REALM, [[]]]);
});

it("so many coffins a day may be opened; empty ones are followed by others", () => {
  // Coffins drop from a quarter past, so the clock has to be there before he tries to enter.
  vi.setSystemTime(new Date(2026, 5, 1, 12, 15, 0));
  const player = login();
  enter(player, DROP);
  const { room, fighter } = visitOf(player) ?? {};
  if (!room || !fighter) throw new Error("he isn't there");
  const open = (): void => {
    // When all are opened, new ones come within a minute. The test needs more than lie there at
    // one time only if the table holds fewer than the daily limit.
    if (room.npcs.size === 0) vi.advanceTimersByTime(MINUTE);
    const [coffin] = room.npcs.values();
    if (!coffin) throw new Error("no coffin is left");
    const [x, y] = coffin[4];
    // Puts him on the coffin's own cell, so that distance plays no part.
    fighter.cell = { x, y };
    ask(player, gather, [coffin[0], 0]);
    vi.advanceTimersByTime(4500);
  };
  const all = room.npcs.size;
  open();
  expect([heard(treasuresChanged), room.npcs.size]).toEqual([[[1]], all - 1]);
  // Forgets what came before, so that the one `enterView` counted below is that of the coffin that
  // came back.
  told = [];
  vi.advanceTimersByTime(MINUTE);
  expect([room.npcs.size, heard(enterView).length]).toEqual([all, 1]);
  // Begins at 1 because one coffin is already open: 19 more make the 20 of the day, and none of
  // them is refused.
  for (let i = 1; i < MOST; i++) open();
  expect(heard(gatherRefused)).toEqual([]);
  // The 21st is refused, and the count stays at 20.
  open();
  expect([heard(treasuresChanged).at(-1), heard(gatherRefused)]).toEqual([[MOST], [[NOTHING_LEFT]]]);
});

it("a feature opens scenes at hours of its own, over midnight, too, and hears of their end while nobody plays", () => {
  const over = vi.fn();
  // Open from 10:00 to 11:00 and from 23:30 to 0:30. The second span crosses midnight, so at 0:29
  // the start of the day before has to be found.
  timedScene(LATE, { hours: openAt([10 * 60, 23 * 60 + 30], 60 * MINUTE), over });
  const seen: boolean[] = [];
  for (const [hour, minute] of [
    [12, 0],
    [23, 29],
    [23, 31],
    [24, 29],
    [24, 31],
    [34, 1],
  ] as const) {
    // Hours from 24 on run into the next day: 24:29 is 0:29, and 34:01 is 10:01.
    vi.setSystemTime(new Date(2026, 5, 1, hour, minute));
    // The check that notices an ending runs each second and compares with the state it saw last,
    // so every step needs a tick.
    vi.advanceTimersByTime(1000);
    seen.push(isOpen(LATE));
  }
  expect(seen).toEqual([false, false, true, true, false, true]);
  // One span has ended, the one at 0:30, and nobody was inside: one call with an empty list.
  expect(over.mock.calls).toEqual([[[]]]);
});
