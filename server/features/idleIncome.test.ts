/*
 * A fighter stands for a while in a room on the field and then in one of another scene type, under
 * a faked clock. The room's own tick has to bring the pay, and the copper gained is compared.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import type { MapBlock } from "../../src/game/map/mapBlock";
import { useTables } from "../../tools/tables/useTables";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { Fighter } from "../scene/Fighter";
import { Grid } from "../scene/Grid";
import { Room } from "../scene/Room";
import "./idleIncome";
import { growth } from "./player";

const [FIELD, COPY] = [1001, 2071];
const size = { cols: 100, rows: 100, cellWidth: 32, cellHeight: 24, width: 3200, height: 2400 };
const open = { ...size, cells: new Uint8Array(1e4), spawnPoints: [] } as unknown as MapBlock;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it("pays each minute on the field, and nothing elsewhere", async () => {
  const scene = [{ id: FIELD }, { id: COPY, type: 7 }];
  // One row for level 1 is enough for a new role. Its 6000 an hour make 100 a minute.
  await useTables({ scene, onhook_income: [{ level: 1, copper: 6000, exp: 0 }] }, attributes);
  const { store } = World.open(null);
  const earnedIn = (sceneId: number): number => {
    const player = World.instance.take(store.create({ account: `${sceneId}`, serverId: 3, name: "霁月", sex: 1 }));
    player.session = { isInScene: true, send: () => {} } as unknown as Session;
    const room = new Room(sceneId, new Grid(open));
    const fighter = new Fighter(player, room.grid);
    // Read before the fighter enters, so that only what the stay brings is counted.
    const { copper } = growth(player);
    room.enter(fighter);
    // Two and a half minutes: two full ones are paid, which makes 200, and the half brings
    // nothing.
    vi.advanceTimersByTime(150_000);
    room.leave(fighter);
    return growth(player).copper - copper;
  };
  expect([earnedIn(FIELD), earnedIn(COPY)]).toEqual([200, 0]);
});
