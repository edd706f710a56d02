import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import skills from "../../content/rows/skills";
import trialRows from "../../content/rows/trials";
import type { MapBlock } from "../../src/game/map/mapBlock";
import { goTo } from "../../src/game/scene/messages";
import { useItem } from "../../src/modules/bag/messages";
import { copyEnded, entryRefused, sweep, swept, times } from "../../src/modules/dungeon/messages";
import { trialGoesOn } from "../../src/modules/lilian/messages";
import { askTime, mapLoaded } from "../../src/modules/login/messages";
import type { Body } from "../../src/net/codec";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import type { Beast } from "../scene/Beast";
import { Room } from "../scene/Room";
import { give, itemsIn } from "./bag";
import { growth } from "./player";
import { visitOf } from "./scene";
import "./trials";

vi.mock("../scene/maps", async () => {
  const { Grid } = await import("../scene/Grid");
  const cells = new Uint8Array(100 * 100);
  const size = { cols: 100, rows: 100, cellWidth: 32, cellHeight: 24, width: 3200, height: 2400 };
  return { gridOf: () => new Grid({ ...size, cells, spawnPoints: [], gates: [] } as unknown as MapBlock) };
});

const [FIELD, GOLD, ESSENCE, BLOOD] = [1001, 2051, 2061, 2391];
const GOLD_TICKET = 20730005;
const LEVEL = 40;
let told: (readonly [id: number, body: Body])[] = [];
let player: Player;

beforeEach(async () => {
  vi.useFakeTimers();
  const { scene, monster, monster_res, blend, item_material } = trialRows;
  const open = [370, 371, 372].map((id) => ({ id, openCond: [] }));
  await useTables(
    { scene: [{ id: FIELD }, ...scene], monster, monster_res, blend, item_material, action_open: open },
    attributes,
    skills,
    bagRows,
  );
  World.open(null);
  const role = World.instance.store.create({ account: "甲", serverId: 3, name: "甲", sex: 1 });
  player = World.instance.take(role);
  Object.assign(growth(player), { level: LEVEL, boundIngot: 15 });
  const send = (id: number, body: Body): void => void told.push([id, body]);
  player.session = { player, isInScene: false, send } as unknown as Session;
  for (const id of [askTime, mapLoaded]) ask(id, null);
});
afterEach(() => void vi.useRealTimers());

const ask = (id: number, body: Body): void => {
  told = [];
  if (player.session) dispatch(player.session, id, body);
};
const heard = (id: number): Body[] => told.filter(([known]) => known === id).map(([, body]) => body);
const rowOf = (mapId: number) =>
  (heard(times).at(-1) as [readonly (readonly unknown[])[]] | undefined)?.[0].find(([id]) => id === mapId);

function enter(mapId: number): void {
  ask(goTo, [mapId, 1, [], [0, 0]]);
  const refused = heard(entryRefused);
  ask(mapLoaded, null);
  if (refused.length > 0) told.push([entryRefused, refused[0] ?? null]);
}

const alive = (): Beast[] => [...(visitOf(player)?.room.beasts.values() ?? [])].filter(({ isDead }) => !isDead);
function kill(beast: Beast | undefined): void {
  const visit = visitOf(player);
  if (!visit || !beast) throw new Error("nobody is there");
  beast.life = 0;
  for (const guest of Room.guests) guest.killed?.(visit.room, beast, visit.fighter);
}
const lastState = () => heard(trialGoesOn).at(-1) as readonly [score: number, step: number];

it("brings a toad after ten rats, which loses coins with each blow", () => {
  enter(GOLD);
  for (let i = 0; i < 10; i++) {
    kill(alive()[0]);
    vi.advanceTimersByTime(800);
  }
  const [afterRats, step] = lastState();
  const toad = alive().find(({ row }) => row.bossType > 0);
  expect([step, alive().length, toad?.name]).toEqual([0, 8, "三足金蟾"]);
  if (toad) toad.life /= 2;
  vi.advanceTimersByTime(200);
  expect(lastState()[0]).toBeGreaterThan(afterRats);
});

it("pays more for each gate in a row, opens all after eight, and begins anew when one has closed", () => {
  enter(ESSENCE);
  const gains: number[] = [];
  for (let i = 0; i < 8; i++) {
    const [before] = lastState();
    kill(alive()[0]);
    gains.push(lastState()[0] - before);
    vi.advanceTimersByTime(500);
  }
  expect([gains[1], gains[7]].map((gain = 0) => gain / (gains[0] ?? 1))).toEqual([
    expect.closeTo(1.1),
    expect.closeTo(1.7),
  ]);
  expect(alive()).toHaveLength(8);
  vi.advanceTimersByTime(12_100);
  expect([alive().length, lastState()[1]]).toEqual([1, 8]);
  vi.advanceTimersByTime(7100);
  expect([alive().length, lastState()[1]]).toEqual([1, 0]);
});

it("lets the blood soul rise stronger, and leeches heal it", () => {
  enter(BLOOD);
  const [first] = alive();
  kill(first);
  vi.advanceTimersByTime(1600);
  const soul = alive().find(({ row }) => row.bossType > 0);
  if (!soul || !first) throw new Error("it stays down");
  expect([soul.maxLife > first.maxLife, soul.attack > first.attack, lastState()[1]]).toEqual([true, true, 2]);
  soul.mind = () => {};
  soul.life = 1;
  vi.advanceTimersByTime(20_000);
  expect(soul.life).toBeGreaterThan(1);
});

it("counts an attempt when the trial is over, sweeps for what the best run has brought, and takes tickets", () => {
  enter(GOLD);
  kill(alive()[0]);
  const [score] = lastState();
  vi.advanceTimersByTime(61_000);
  expect(heard(copyEnded)).toEqual([[true, [[90330001, score], expect.anything()], [score, score]]]);
  expect(rowOf(GOLD)?.slice(3, 10)).toEqual([score, 0, 2, 1, 0, 0, true]);
  ask(sweep, [GOLD]);
  expect([heard(swept), growth(player).boundIngot]).toEqual([[[12016]], 15]);
  growth(player).boundIngot = 20;
  ask(sweep, [GOLD]);
  expect([heard(swept), growth(player).boundIngot, rowOf(GOLD)?.[6]]).toEqual([[[0]], 0, 0]);
  vi.advanceTimersByTime(20_000);
  enter(GOLD);
  expect(heard(entryRefused)).toEqual([[11046]]);
  give(player, [[GOLD_TICKET, 1]], 0);
  const [, , uid = 0] = itemsIn(player, 0).find(([id]) => id === GOLD_TICKET) ?? [];
  ask(useItem, [GOLD_TICKET, uid, 1]);
  expect(rowOf(GOLD)?.[6]).toBe(1);
});
