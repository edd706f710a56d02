import { afterEach, beforeEach, expect, it, vi } from "vitest";
import monsters from "../../content/rows/monsters";
import type { MapBlock } from "../../src/game/map/mapBlock";
import { useTables } from "../../tools/tables/useTables";
import { World } from "../game/World";
import { Fighter } from "../scene/Fighter";
import { Grid } from "../scene/Grid";
import { Room } from "../scene/Room";
import "./waves";

const [FIELD, PALACE] = [1001, 1101];

beforeEach(async () => {
  vi.useFakeTimers();
  await useTables({ scene: [{ id: FIELD }, { id: PALACE, type: 11 }] }, monsters);
});
afterEach(() => void vi.useRealTimers());

/** The names in each of the waves that come to a newcomer. */
function waves(sceneId: number, count: number): string[][] {
  const [cols, rows] = [100, 100];
  const open = { cols, rows, cells: new Uint8Array(cols * rows), cellWidth: 32, cellHeight: 24, spawnPoints: [] };
  const room = new Room(sceneId, new Grid(open as unknown as MapBlock));
  const { store } = World.instance;
  const player = World.open(null).take(store.create({ account: `a${sceneId}`, serverId: 3, name: "霁月", sex: 1 }));
  const fighter = new Fighter(player, room.grid);
  // The waves are what counts here: nobody walks or bites.
  fighter.looksAround = true;
  room.enter(fighter);
  const seen = Array.from({ length: count }, () => {
    vi.advanceTimersByTime(2000);
    const beasts = [...room.beasts.values()].filter(({ isDead }) => !isDead);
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
  expect(waves(PALACE, 5)).toEqual([guards, guards, guards, ["地宫墓主·青陵侯"], guards]);
});
