/*
 * Lets waves of monsters come on an open grid of 100 by 100 cells and checks which kinds come, how
 * far away they stand and who shares a room. Time is faked, so a wave appears only when a test
 * moves the clock on; steps of 2000 ms outlast the 1500 ms between waves. The first two tests
 * build their rooms themselves, the last enters the scene through requests.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import monsters from "../../content/rows/monsters";
import type { MapBlock } from "../../src/game/map/mapBlock";
import { askTime, mapLoaded } from "../../src/modules/login/messages";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { Fighter } from "../scene/Fighter";
import { Grid } from "../scene/Grid";
import { Room } from "../scene/Room";
import { growth } from "./player";
import { visitOf } from "./scene";
import "./waves";

const [cols, rows] = [100, 100];
const size = { cols, rows, cellWidth: 32, cellHeight: 24, width: 3200, height: 2400 };
const open = { ...size, cells: new Uint8Array(cols * rows), spawnPoints: [], gates: [] } as unknown as MapBlock;
// The mock is hoisted above the imports, so the grid is built only when gridOf is called, after
// the constants here exist.
vi.mock("../scene/maps", () => ({ gridOf: () => new Grid(open) }));

const [FIELD, PALACE] = [1001, 1101];

beforeEach(async () => {
  vi.useFakeTimers();
  World.open(null);
  // Both scenes count as wild: one without a type is taken as 0, and the palace has 11.
  await useTables({ scene: [{ id: FIELD }, { id: PALACE, type: 11 }] }, attributes, monsters);
});
afterEach(() => void vi.useRealTimers());

function online(name: string, level = 1): Player {
  const player = World.instance.take(World.instance.store.create({ account: name, serverId: 3, name, sex: 1 }));
  growth(player).level = level;
  player.session = { player, isInScene: false, send: () => {} } as unknown as Session;
  return player;
}

/** The names in each of the waves that come to a newcomer. */
function waves(sceneId: number, count: number): string[][] {
  const room = new Room(sceneId, new Grid(open));
  const fighter = new Fighter(online(`a${sceneId}`), room.grid);
  // The waves are what counts here: nobody walks or bites.
  fighter.looksAround = true;
  room.enter(fighter);
  const seen = Array.from({ length: count }, () => {
    vi.advanceTimersByTime(2000);
    const beasts = [...room.beasts.values()].filter(({ isDead }) => !isDead);
    // Setting the life goes past the fight, so the guests are told by hand below. All must be dead
    // by then, or the kill wouldn't end the wave.
    for (const beast of beasts) beast.life = 0;
    const last = beasts.at(-1);
    if (last) for (const guest of Room.guests) guest.killed?.(room, last, fighter);
    return beasts.map(({ row }) => row.name);
  });
  room.leave(fighter);
  return seen;
}

it("brings other monsters to the palace than to the field, and after three waves its lord", () => {
  const rats = ["墓道硕鼠", "墓道硕鼠", "墓道硕鼠"];
  expect(waves(FIELD, 4)).toEqual([rats, rats, rats, rats]);
  const guards = ["陪葬陶俑", "陪葬陶俑", "陪葬陶俑"];
  // A lord is due when the number of beaten waves leaves 3 on division by 4: after three waves he
  // comes, after four the guards again. The field has no lord for this level, so its fourth wave
  // is an ordinary one.
  expect(waves(PALACE, 5)).toEqual([guards, guards, guards, ["地宫墓主·青陵侯"], guards]);
});

it("brings the last of a wave back to who has lost sight of it, but not while it hunts or he walks on", () => {
  const room = new Room(FIELD, new Grid(open));
  const fighter = new Fighter(online("远"), room.grid);
  fighter.looksAround = true;
  fighter.cell = { x: 50, y: 50 };
  room.enter(fighter);
  vi.advanceTimersByTime(2000);
  const [last, ...others] = room.beasts.values();
  if (!last) throw new Error("nobody has come");
  room.remove(others);
  const distances = (): number[] => [...room.beasts.values()].map((beast) => Math.round(beast.distanceTo(fighter)));
  // 35 cells of 32 px are 1120 px, past the 900 at which a monster is out of sight. The side is
  // chosen so that he stays on the grid.
  fighter.cell = { x: last.home.x + (last.home.x < 50 ? 35 : -35), y: last.home.y };
  last.prey = fighter;
  vi.advanceTimersByTime(100);
  expect(distances()).toEqual([expect.toSatisfy((far: number) => far > 900)]);
  // Without prey the beast is replaced at the next tick by a new one, 200 to 700 px away.
  last.prey = null;
  vi.advanceTimersByTime(100);
  expect(distances()).toEqual([expect.toSatisfy((far: number) => far >= 200 && far <= 700)]);
  room.leave(fighter);
});

it("lets players of a field meet those on whom the same monsters come, also when one of them has grown", () => {
  const enter = (name: string, level: number): Player => {
    const player = online(name, level);
    for (const id of [askTime, mapLoaded]) dispatch(player.session as Session, id, null);
    return player;
  };
  const [newcomer, other, expert] = [enter("甲", 1), enter("乙", 2), enter("丙", 70)];
  const roomOf = (player: Player): Room | undefined => visitOf(player)?.room;
  expect([roomOf(other) === roomOf(newcomer), roomOf(expert) === roomOf(newcomer)]).toEqual([true, false]);

  growth(newcomer).level = 70;
  // He changes rooms only when his next wave is due; in the new room it takes another 1500 ms to
  // come.
  vi.advanceTimersByTime(2000);
  expect(roomOf(newcomer)).toBe(roomOf(expert));
  vi.advanceTimersByTime(2000);
  const kinds = [other, expert].map(
    (player) => new Set([...(roomOf(player)?.beasts.values() ?? [])].map(({ row }) => row.name)),
  );
  expect(kinds).toEqual([new Set(["墓道硕鼠"]), new Set(["镇陵石狮"])]);
});
