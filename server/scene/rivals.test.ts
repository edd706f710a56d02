/*
 * Plays out fights between players in real rooms: who may strike whom in each mode, what a death,
 * a new life and a protecting buff tell those around, and how led roles fight for or against a
 * player. Whatever a fighter's session is sent lands in the shared `told`, and `heard` picks from
 * it by receiver and message. Tables, world, `told` and the fake clock are set anew before each
 * case, so time passes only where a case advances it.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import skills from "../../content/rows/skills";
import type { MapBlock } from "../../src/game/map/mapBlock";
import * as messages from "../../src/game/scene/messages";
import { buffs } from "../../src/modules/buff/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import { addBuff, UNHURT } from "../features/buffs";
import { growth } from "../features/player";
import { people } from "../game/people";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { ALL, CAMPS, PEACE, PLAYERS } from "./enemies";
import { Fighter } from "./Fighter";
import { revive, strike } from "./fight";
import { Grid } from "./Grid";
import { FRIENDS } from "./Led";
import { Room } from "./Room";
import { looks } from "./showRecord";

/**
 * The two boss homes get the same scene type in the tables below and differ only in `isProtected`.
 */
const [FIELD, BOSS_HOME, PROTECTED] = [1001, 2121, 2131];
const NORMAL = 9001;
const REFUSED = 11035;

let told: [to: string, id: number, body: unknown][] = [];
/**
 * Keeps the order of sending, so at(-1) is the latest message of its kind.
 */
const heard = <T extends Body>(to: string, id: MessageId<T>): T[] =>
  told.filter(([name, known]) => name === to && known === id).map(([, , body]) => body as T);

const [cols, rows] = [100, 100];
const size = { cols, rows, cellWidth: 32, cellHeight: 24, width: 3200, height: 2400 };
const open = { ...size, cells: new Uint8Array(cols * rows), spawnPoints: [] };

/**
 * Everybody stands in row 50, so x alone decides how far two fighters are from each other.
 */
function enter(room: Room, name: string, x: number, serverId = 3): Fighter {
  const player = World.instance.take(World.instance.store.create({ account: name, serverId, name, sex: 1 }));
  const send = (id: number, body: unknown): void => void told.push([name, id, body]);
  // A session of just these two members is enough here, hence the cast.
  player.session = { isInScene: true, send } as unknown as Session;
  const fighter = new Fighter(player, room.grid);
  fighter.cell = { x, y: 50 };
  room.enter(fighter);
  return fighter;
}

const roomOf = (sceneId: number): Room => new Room(sceneId, new Grid(open as unknown as MapBlock));

beforeEach(async () => {
  vi.useFakeTimers();
  const scene = [{ id: FIELD }, { id: BOSS_HOME, type: 12 }, { id: PROTECTED, type: 12, isProtected: 1 }];
  // The 3000 of this effect is the time that the case about the new life has to let pass.
  await useTables({ scene, effect: [{ id: UNHURT, time: 3000 }] }, attributes, skills);
  World.open(null);
  told = [];
});
afterEach(() => void vi.useRealTimers());

// Each row holds the title, the scene, the room's mode, the striker's settings together with the
// looks, the server of the one who is struck, and the answer of strike, where 0 lets the blow
// through.
it.each([
  ["nobody on the field", FIELD, PEACE, {}, 3, REFUSED],
  ["everybody in a boss home", BOSS_HOME, PLAYERS, {}, 3, 0],
  ["but not the spouse", BOSS_HOME, PLAYERS, { coupleName: "甲" }, 3, REFUSED],
  ["neighbours where the map doesn't protect them", BOSS_HOME, PLAYERS, { settings: { 19: 1 } }, 3, 0],
  ["no neighbours where it does", PROTECTED, PLAYERS, { settings: { 19: 1 } }, 3, REFUSED],
  ["strangers even there", PROTECTED, PLAYERS, { settings: { 19: 1 } }, 2, 0],
  ["no family there", PROTECTED, PLAYERS, { settings: { 18: 1 }, familyKeyId: "7" }, 2, REFUSED],
  ["friends where all fight all", BOSS_HOME, ALL, { coupleName: "甲" }, 3, 0],
  ["nobody of his camp", BOSS_HOME, CAMPS, {}, 3, REFUSED],
])(
  "lets a player strike %s",
  (_whom, sceneId, mode, { settings, ...shown }: Record<string, unknown>, serverId, code) => {
    // These looks hold for both fighters, since the player is not asked for. With "甲" as
    // coupleName the struck one therefore names the striker as spouse. The list is shared by the
    // whole module, so the entry is taken out again at the end.
    looks.push(() => shown as { coupleName?: string });
    const room = roomOf(sceneId);
    // Set while the room is still empty, so what 甲 hears of the mode below comes at his entry or
    // later.
    if (room.pkMode !== mode) room.pkMode = mode;
    const [own, other] = [enter(room, "甲", 50), enter(room, "乙", 53, serverId)];
    own.player.role.parts.settings = settings ?? {};
    expect([strike(room, own, NORMAL, other.id), heard("甲", messages.pkMode).at(-1)]).toEqual([code, [mode]]);
    looks.pop();
  },
);

it("players kill each other, and rise again", () => {
  const room = roomOf(BOSS_HOME);
  const [killer, dead] = [enter(room, "甲", 50), enter(room, "乙", 53)];
  // With one life left a single blow kills, whatever damage it rolls.
  dead.life = 1;
  strike(room, killer, NORMAL, dead.id);
  expect(heard("乙", messages.died)).toEqual([[dead.id, killer.id, 1, "甲", 0, 0, NORMAL]]);
  expect(heard("乙", messages.allDead)).toEqual([[dead.id, 20]]);
  // Only the dead one is told this, not the killer.
  expect(heard("甲", messages.allDead)).toEqual([]);
  // The dead can't strike back; after the revival below life is full again.
  expect(strike(room, dead, NORMAL, killer.id)).toBe(REFUSED);
  revive(room, dead, null);
  expect([dead.life, heard("甲", messages.someoneRevived)]).toEqual([dead.maxLife, [[dead.id]]]);
});

it("nothing hurts for a while after a new life; who comes in meanwhile sees it", () => {
  const room = roomOf(BOSS_HOME);
  const [killer, risen] = [enter(room, "甲", 50), enter(room, "乙", 53)];
  // Drops what was sent on entering, so that the first buff message heard below is the one of
  // addBuff.
  told = [];
  addBuff(room, risen, UNHURT);
  strike(room, killer, NORMAL, risen.id);
  expect(risen.life).toBe(risen.maxLife);
  enter(room, "丙", 10);
  // Digs out the number of this one buff, which is made at run time and has to come back in the
  // later messages.
  const [[[, [[instance]]]]] = heard("甲", buffs)[0] as unknown as [[[number, [[number]]]]];
  // The newcomer gets a single message: an entry with no buffs, and the buff that the risen one
  // already carries.
  expect(heard("丙", buffs)).toEqual([
    [
      [
        [1, [], expect.any(Number)],
        [1, [[instance, UNHURT]], risen.id],
      ],
    ],
  ]);
  vi.advanceTimersByTime(3000);
  // A leading 2 takes away the same instance that a leading 1 brought.
  expect(heard("甲", buffs).at(-1)).toEqual([[[2, [[instance, UNHURT]], risen.id]]]);
  killer.lastCast = 0;
  strike(room, killer, NORMAL, risen.id);
  expect(risen.life).toBeLessThan(risen.maxLife);
});

it("a led foe hunts the player down; a led friend stands by him", () => {
  const fell = vi.fn();
  // Guests are static and so outlive the room; the last line of this case takes the entry out
  // again.
  Room.guests.push({ fell: (_room, dead, killer) => fell(dead.name, killer.name) });
  const room = roomOf(FIELD);
  const own = enter(room, "甲", 20);
  // Enough life to outlast ten seconds of blows, so the player is hurt but still there for the
  // second half.
  own.life = own.maxLife = 10_000;
  const [strong, weak] = people(3);
  if (!strong || !weak) throw new Error("nobody lives here");
  growth(strong).level = growth(weak).level = 1;
  const foe = room.lead(weak, undefined, { x: 40, y: 50 });
  // Leading a foe has turned the room to CAMPS, and a person who is already led can't be led
  // twice.
  expect([room.pkMode, room.lead(weak)]).toEqual([CAMPS, null]);
  expect(
    heard("甲", messages.humansShown)
      .at(-1)?.[0]
      .map(([, , , , , show]) => show[5]),
  ).toEqual([weak.role.name]);
  // Time for the foe to come from x 40 to the player at x 20 and strike him.
  vi.advanceTimersByTime(10_000);
  expect(own.life).toBeLessThan(own.maxLife);
  const friend = room.lead(strong, FRIENDS, { x: 22, y: 50 });
  if (!foe || !friend) throw new Error("nobody came");
  friend.life = friend.maxLife = 10_000;
  // The foe falls at the first blow while the friend can't, so the order of names in `fell` is
  // certain.
  foe.life = foe.maxLife = 1;
  vi.advanceTimersByTime(3000);
  expect(fell.mock.calls).toEqual([[weak.role.name, strong.role.name]]);
  // A fallen foe stays in the room for a moment; after this only the friend is left.
  vi.advanceTimersByTime(3000);
  expect([...room.led.values()]).toEqual([friend]);
  room.leave(own);
  // Led roles don't stay behind when the only player has gone.
  expect(room.led.size).toBe(0);
  Room.guests.pop();
});
