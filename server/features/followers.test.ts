/*
 * Runs a room on fake timers and checks what clients hear of the partners and pets beside a
 * player. Two guests enter, one with two partners and a pet, one with nobody; their sessions
 * record what is sent, and the test counts these records. Its steps build on each other: the
 * followers appear, catch up, strike and leave.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import monsterRows from "../../content/rows/monsters";
import partnerRows from "../../content/rows/partners";
import petRows from "../../content/rows/pets";
import type { MapBlock } from "../../src/game/map/mapBlock";
import * as messages from "../../src/game/scene/messages";
import { useTables } from "../../tools/tables/useTables";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { Fighter } from "../scene/Fighter";
import { hit } from "../scene/fight";
import { Grid } from "../scene/Grid";
import { Room } from "../scene/Room";
import "./followers";
import { standingPartners } from "./partners";

const FIELD = 1001;
const RAT = 10_100_001;
const [THIEF, HEALER, FOX] = [4101, 4105, 4201];
let room: Room;

interface Guest {
  readonly fighter: Fighter;
  readonly told: [id: number, body: unknown][];
}

function arrive(name: string, partners: readonly number[], pets: readonly number[]): Guest {
  const player = World.instance.take(World.instance.store.create({ account: name, serverId: 3, name, sex: 1 }));
  const told: Guest["told"] = [];
  // The session is a mere recorder: whatever is sent lands here as id and body, in the order of
  // sending.
  player.session = {
    isInScene: true,
    send: (id: number, body: unknown) => void told.push([id, body]),
  } as unknown as Session;
  const standing = (members: readonly number[]) => ({
    positions: Object.fromEntries(members.map((member, i) => [i + 1, { level: 1, exp: 0, member }])),
  });
  Object.assign(player.role.parts, { partners: standing(partners), pets: standing(pets) });
  const fighter = new Fighter(player, room.grid);
  fighter.cell = { x: 50, y: 50 };
  room.enter(fighter);
  return { fighter, told };
}

const heard = (guest: Guest, id: number): unknown[] =>
  guest.told.filter(([known]) => known === id).map(([, body]) => body);

beforeEach(async () => {
  // Faked before the room exists, so that advancing the time drives its ticks.
  vi.useFakeTimers();
  await useTables({ scene: [{ id: FIELD }] }, attributes, monsterRows, partnerRows, petRows);
  const [cols, rows] = [100, 100];
  const open = { cols, rows, cells: new Uint8Array(cols * rows), cellWidth: 32, cellHeight: 24, spawnPoints: [] };
  World.open(null);
  room = new Room(FIELD, new Grid(open as unknown as MapBlock));
});
afterEach(() => {
  // The copy keeps the loop independent of the map, from which fighters go while it runs.
  for (const fighter of [...room.fighters.values()]) room.leave(fighter);
  vi.useRealTimers();
});

it("shows everybody who walks beside whom, lets them keep up and strike, and takes them away with their player", () => {
  const own = arrive("霁月", [THIEF, HEALER], [FOX]);
  const other = arrive("孤舟", [], []);
  expect(standingPartners(own.fighter.player)).toEqual([THIEF, HEALER, 0]);
  vi.advanceTimersByTime(400);
  // The first list, the humans, is skipped. Of each follower's record entries 1 and 9 are taken,
  // its kind and the id of its player.
  const shown = ([, partners, pets]: readonly number[][][]) =>
    [partners, pets].map((list) => list?.map(([, occ, , , , , , , , owner]) => [occ, owner]));
  for (const guest of [own, other]) {
    const [last] = heard(guest, messages.humansShown).slice(-1) as number[][][][];
    const { id } = own.fighter;
    expect(shown(last ?? [])).toEqual([
      [
        [THIEF, id],
        [HEALER, id],
      ],
      [[FOX, id]],
    ]);
  }
  // Twelve cells of width 32 make 384, more than BEHIND and less than LOST, so the three followers
  // walk instead of jumping.
  own.fighter.cell = { x: 62, y: 50 };
  vi.advanceTimersByTime(400);
  expect(heard(other, messages.moved)).toHaveLength(3);
  const rat = room.spawn(RAT, { x: 60, y: 50 });
  if (!rat) throw new Error("no such monster");
  // No time passes between the blows, so the second finds the followers still resting: three
  // casts, not six.
  for (let blow = 0; blow < 2; blow++) hit(room, own.fighter, 9001, 100, [rat]);
  expect(heard(other, messages.cast)).toHaveLength(3);
  room.leave(own.fighter);
  // Four ids go: the player's own and those of his three followers.
  expect((heard(other, messages.leaveView).flat(2) as number[]).length).toBe(4);
});
