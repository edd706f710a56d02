/*
 * Plays short fights in a real room and checks what the player's client is told. The player's
 * session is a stub whose send puts each message into told, and heard picks the bodies of one kind
 * from it in the order of sending. Time moves only when a test advances the fake timers, which
 * also drives the room's ticks, so the waits below are measured against the cast, warning and
 * lying times of the fight code.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import monsters from "../../content/rows/monsters";
import skills from "../../content/rows/skills";
import type { MapBlock } from "../../src/game/map/mapBlock";
import * as messages from "../../src/game/scene/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import { tellAttributes } from "../features/attributes";
import { growth } from "../features/player";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import type { Beast } from "./Beast";
import { Fighter } from "./Fighter";
import { strike } from "./fight";
import { Grid } from "./Grid";
import { Room } from "./Room";

const FIELD = 1001;
const [RAT, BOSS] = [10_100_001, 10_200_001];
const [NORMAL, QUAKE] = [9001, 1020];
const [GONE, DEAD, REFUSED] = [11033, 11034, 11035];

let room: Room;
let fighter: Fighter;
let told: [id: number, body: unknown][];

const heard = <T extends Body>(id: MessageId<T>): T[] =>
  told.filter(([known]) => known === id).map(([, body]) => body as T);

function spawn(monster: number, x: number): Beast {
  const beast = room.spawn(monster, { x, y: 50 });
  if (!beast) throw new Error("no such monster");
  return beast;
}

beforeEach(async () => {
  vi.useFakeTimers();
  await useTables({ scene: [{ id: FIELD }] }, attributes, monsters, skills);
  const [cols, rows] = [100, 100];
  const open = { cols, rows, cells: new Uint8Array(cols * rows), cellWidth: 32, cellHeight: 24, spawnPoints: [] };
  room = new Room(FIELD, new Grid(open as unknown as MapBlock));
  const player = World.open(null).take(
    World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }),
  );
  told = [];
  const send = (id: number, body: unknown): void => void told.push([id, body]);
  // Room.tell passes over players whose session is not in the scene, so without isInScene the
  // broadcasts would never reach told.
  player.session = { isInScene: true, send } as unknown as Session;
  fighter = new Fighter(player, room.grid);
  fighter.cell = { x: 50, y: 50 };
  fighter.life = fighter.maxLife = 10_000;
  room.enter(fighter);
});
// Leaving empties the room, which stops its ticking before the real timers return.
afterEach(() => {
  room.leave(fighter);
  vi.useRealTimers();
});

it("lets a player strike what he can reach, with what he has learnt, as fast as it goes", () => {
  const [near, far] = [spawn(RAT, 53), spawn(RAT, 90)];
  const after = (ms: number, skill: number, target: number): number => {
    vi.advanceTimersByTime(ms);
    return strike(room, fighter, skill, target);
  };
  expect(after(0, NORMAL, near.id)).toBe(0);
  expect(after(100, NORMAL, near.id)).toBe(REFUSED);
  // 700 ms after the first blow the gap between casts is over, so it is the skill itself that is
  // refused; the next test may use it at level 8.
  expect(after(600, QUAKE, near.id)).toBe(REFUSED);
  expect(after(0, NORMAL, far.id)).toBe(REFUSED);
  expect(after(0, NORMAL, 7)).toBe(GONE);
  // With one life left any blow kills, since the weakest one still rounds to 1.
  near.life = 1;
  expect(after(0, NORMAL, near.id)).toBe(0);
  expect(after(600, NORMAL, near.id)).toBe(DEAD);
  expect(heard(messages.died).map(([dead, killer]) => [dead, killer])).toEqual([[near.id, fighter.id]]);
  // The rat died 600 ms ago, so this passes the 2500 ms for which a body lies.
  vi.advanceTimersByTime(2500);
  expect(heard(messages.leaveView)).toEqual([[[near.id]]]);
});

it("some skills also hit who stands beside the target", () => {
  growth(fighter.player).level = 8;
  const [target, beside] = [spawn(RAT, 53), spawn(RAT, 56), spawn(RAT, 80)];
  expect(strike(room, fighter, QUAKE, target.id)).toBe(0);
  // One message carries all who were hit, in the order in which they were spawned; the third rat
  // stands outside the spread.
  expect(heard(messages.lives)[0]?.[0].map(([id]) => id)).toEqual([target.id, beside.id]);
});

it("a boss announces its roar, which hits only who stays on the marked ground", () => {
  const boss = spawn(BOSS, 52);
  const roar = (): void => {
    // Steps tick by tick until a new warning is heard, then empties told so that the checks see
    // only what follows it.
    const before = heard(messages.readiesSkill).length;
    while (heard(messages.readiesSkill).length === before) vi.advanceTimersByTime(100);
    told = [];
  };
  roar();
  vi.advanceTimersByTime(1100);
  // The warning lasts 1200 ms, and the boss doesn't bite meanwhile either.
  expect(heard(messages.lives)).toEqual([]);
  vi.advanceTimersByTime(200);
  expect(heard(messages.lives)[0]?.[0].map(([id, , , , , skill]) => [id, skill])).toEqual([[fighter.id, 9102]]);
  roar();
  fighter.cell = { x: boss.cell.x, y: boss.cell.y + 7 };
  vi.advanceTimersByTime(1300);
  // The roar is still cast but hits nobody, and the next bite has to wait 2000 ms after it.
  expect([heard(messages.cast).length, heard(messages.lives)]).toEqual([1, []]);
});

it("gives a role that grows stronger in a fight the same share of its new life", async () => {
  await useTables({ human: [100, 400].map((life, i) => ({ aiId: 1, level: i + 1, attrs: [[2, life]] as const })) });
  tellAttributes(fighter.player);
  fighter.refresh();
  fighter.life = 25;
  growth(fighter.player).level = 2;
  tellAttributes(fighter.player);
  // A quarter of 100 becomes a quarter of 400. The order counts: the first refresh must run before
  // the life is read, and the second finds nothing new.
  expect([fighter.refresh(), fighter.life, fighter.maxLife, fighter.refresh()]).toEqual([true, 100, 400, false]);
});
