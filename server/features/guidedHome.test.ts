/*
 * Checks that players who enter the guided home get bosses of their own: what one kills neither
 * dies nor pays out for the other. Two roles are led through login and travel by real requests,
 * with timers faked so that the world advances only when told.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bag from "../../content/rows/bag";
import bosses from "../../content/rows/bosses";
import items from "../../content/rows/items";
import privileges from "../../content/rows/privileges";
import skills from "../../content/rows/skills";
import { goTo } from "../../src/game/scene/messages";
import { askTime, mapLoaded } from "../../src/modules/login/messages";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { hit } from "../scene/fight";
import { countOf } from "./bag";
import "./guidedHome";
import { growth } from "./player";
import { visitOf } from "./scene";

// Vitest hoists this above the imports, so the scene code already loads with the open ground in
// place of the real maps.
vi.mock("../scene/maps", () => import("../../test/openGround"));

const [FIELD, GUIDED, GEM] = [1001, 2122, 31850001];

beforeEach(async () => {
  // The timers are faked before the world opens, so that what it schedules obeys the test.
  vi.useFakeTimers();
  const action_open = [{ id: 42 }];
  await useTables({ scene: [{ id: FIELD }], action_open }, attributes, skills, bag, items, privileges, bosses);
  World.open(null);
});
afterEach(() => void vi.useRealTimers());

function come(name: string): Player {
  const player = World.instance.take(World.instance.store.create({ account: name, serverId: 3, name, sex: 1 }));
  // The session has just the fields needed here and drops whatever is sent, hence the cast.
  const session = { player, isInScene: false, send: () => {} } as unknown as Session;
  player.session = session;
  growth(player).level = 28;
  // The role first arrives in its starting scene; the journey to the guided home follows, and its
  // map must be reported as loaded too.
  for (const id of [askTime, mapLoaded]) dispatch(session, id, null);
  dispatch(session, goTo, [GUIDED, 1, [], [0, 0]]);
  dispatch(session, mapLoaded, null);
  vi.advanceTimersByTime(200);
  return player;
}

it("every player who is led to bosses at home meets three of his own", () => {
  const [first, second] = [come("甲"), come("乙")];
  const there = (player: Player) => [...(visitOf(player)?.room.beasts.values() ?? [])];
  const [visit, [beast]] = [visitOf(first), there(first)];
  if (!visit || !beast) throw new Error("nobody is there");
  // With one life left, a single hit of 100 is sure to be enough.
  beast.life = 1;
  hit(visit.room, visit.fighter, 9001, 100, [beast]);
  const living = [first, second].map((player) => there(player).filter(({ isDead }) => !isDead).length);
  // The first player has two of three bosses left and holds the gem; the second still has three
  // and no gem.
  expect([living, countOf(first, GEM) > 0, countOf(second, GEM)]).toEqual([[2, 3], true, 0]);
});
