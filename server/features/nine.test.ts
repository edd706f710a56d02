/*
 * Plays the nine-floor climb as one visitor on small tables: rising, dying, the payment at the
 * end, lost lines and a restarted server. Time is faked and moved on in steps, and watchTime lets
 * the timed opening and closing happen while it does. Replies and the visitor's room show the
 * outcome.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import nineRows from "../../content/rows/nine";
import skills from "../../content/rows/skills";
import { revive as askRevive } from "../../src/game/scene/messages";
import { enterNextLevel } from "../../src/modules/dungeon/messages";
import { newMail } from "../../src/modules/email/messages";
import { mapLoaded } from "../../src/modules/login/messages";
import * as messages from "../../src/modules/nine/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { watchTime } from "../game/keepsTold";
import { World } from "../game/World";
import { Room } from "../scene/Room";
import "./nine";
import { visitOf } from "./scene";
import { isOpen } from "./timedScenes";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const MINUTE = 60_000;
let visitor: Visitor;
let stop = (): void => {};

beforeEach(async () => {
  // At 12:06 the climb is open, so a test can enter at once.
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12, 6) });
  const { scene, npc, monster, monster_res, scene_copy_nine } = nineRows;
  // The field 1001 and a copy of the scenes under the YOUNG id are added, since the map depends on
  // the age of the server.
  const scenes = [{ id: 1001 }, ...scene, ...scene.map((row) => ({ ...row, id: messages.YOUNG }))];
  const rows = { scene: scenes, npc, monster, monster_res, scene_copy_nine };
  await useTables({ ...rows, action_open: [{ id: 120, openCond: [] }] }, attributes, skills, bagRows);
  visitor = new Visitor(60);
  stop = watchTime();
});
afterEach(() => {
  stop();
  vi.useRealTimers();
});

/** Young and old servers have maps of their own. */
const enter = (level = 1): boolean => [messages.YOUNG, messages.OLD].some((mapId) => visitor.enter(mapId, level) === 0);

it("leads up who has scored enough, lets nobody rise without lives, and pays for the floor at the end", () => {
  expect([enter(2), enter()]).toEqual([false, true]);
  vi.advanceTimersByTime(200);
  // Each pass kills what is there and lets the room tick, which brings new beasts, until the score
  // lifts the visitor.
  while (visitor.heard(messages.promoted).length === 0) {
    visitor.kill();
    vi.advanceTimersByTime(200);
  }
  visitor.ask(enterNextLevel, null);
  visitor.ask(mapLoaded, null);
  // The message names floor 1 as the one left behind, with no place at the top, and the room is
  // already floor 2.
  expect([visitor.last(messages.promoted), visitOf(visitor.player)?.room.level]).toEqual([[0, 1, 0], 2]);
  vi.advanceTimersByTime(200);
  for (let lives = 5; lives > 0; lives--) {
    const visit = visitOf(visitor.player);
    const [beast] = visitor.alive;
    if (!visit || !beast) throw new Error("nobody is there");
    // The death is staged by hand, so the guests' fell hooks must be called here for a life to be
    // taken.
    visit.fighter.life = 0;
    visit.fighter.diedAt = Date.now();
    for (const guest of Room.guests) guest.fell?.(visit.room, visit.fighter, beast);
    vi.advanceTimersByTime(11_000);
    visitor.ask(askRevive, [2]);
    // The first four deaths are followed by a revival. The fifth takes the last life, and he stays
    // dead.
    expect(visit.fighter.isDead).toBe(lives === 1);
  }
  vi.advanceTimersByTime(9 * MINUTE);
  // Floor 2, and place 9: eight sample people have climbed higher.
  expect(visitor.last(messages.settled).slice(2)).toEqual([2, 9]);
  vi.advanceTimersByTime(MINUTE);
  expect([visitOf(visitor.player)?.room.sceneId, enter()]).toEqual([1001, false]);
});

function clearFloor(): void {
  enter();
  while (visitor.heard(messages.promoted).length === 0) {
    vi.advanceTimersByTime(200);
    visitor.kill();
  }
}

it("who loses his line before he has gone up goes on on the next floor", () => {
  clearFloor();
  visitor.loseLine();
  visitor.come();
  expect(visitOf(visitor.player)?.room.level).toBe(2);
});

it("who comes back only when the climb has opened anew is on the field", () => {
  enter();
  visitor.loseLine();
  vi.advanceTimersByTime(30 * MINUTE);
  visitor.come();
  // The climb is open again, but his old one was forgotten at its end, so he isn't led to a floor.
  expect([isOpen(messages.NINE_SCENE), visitOf(visitor.player)?.room.sceneId]).toEqual([true, 1001]);
});

it("who climbs when the server goes has his floor when it is back, and is paid by letter when that is too late", () => {
  clearFloor();
  // The same role comes back, and the world as it was saved.
  const restart = (): void => {
    // Where everybody stood goes with the server.
    visitor.enter(1001);
    // Going through JSON keeps just what a saved world could hold; live objects are lost as in a
    // real restart.
    const { world } = JSON.parse(JSON.stringify(World.instance.store)) as World["store"];
    visitor = new Visitor(60);
    Object.assign(World.instance.store.world, world);
  };
  restart();
  expect([enter(1), enter(2)]).toEqual([false, true]);
  // The watch is stopped so that the end of the climb goes by unnoticed, as it would with the
  // server down.
  stop();
  vi.advanceTimersByTime(30 * MINUTE);
  restart();
  stop = watchTime();
  vi.advanceTimersByTime(2000);
  expect(visitor.heard(newMail)).toHaveLength(1);
  // After the late payment his climb is forgotten, and he begins at floor 1 again.
  expect([enter(2), enter(1)]).toEqual([false, true]);
});
