import { BOSS_HOME, HOLY_DOMAIN } from "../../src/modules/dungeon/bossPlaces";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import type { Led } from "../scene/Led";
import { Room } from "../scene/Room";
import { type Boss, bossesIn } from "./bosses";
import { abandon } from "./bossFights";
import { growth } from "./player";

/** Scene types where somebody comes who wants the same bosses as a player who is alone there. */
export const contested = new Set([BOSS_HOME, HOLY_DOMAIN]);
/** How long a player is left alone first. Checks that bring a rival of their own want no other. */
export const peace = { ms: 20_000 };
const COMES_AGAIN_MS = 60_000;
const [NEAR, FAR] = [200, 400];

const rivals = new WeakMap<Room, Led>();
const next = new WeakMap<Room, number>();

/** Of the people of the server the strongest whom the player can stand up to. */
function match(player: Player): Player | undefined {
  const { level } = growth(player);
  return people(player.role.serverId).find((person) => growth(person).level <= level);
}

const livingIn = (room: Room): Boss | undefined => bossesIn(room).find(({ beast }) => beast && !beast.isDead);

function goHome(room: Room): void {
  const rival = rivals.get(room);
  if (rival) {
    room.dismiss(rival);
    abandon(room, rival.person);
  }
  rivals.delete(room);
  next.set(room, clock.now() + COMES_AGAIN_MS);
}

Room.guests.push({
  entered: (room) => {
    next.set(room, clock.now() + peace.ms);
    // Players have each other now.
    if (room.fighters.size > 1 && rivals.has(room)) goHome(room);
  },
  left: (room) => {
    if (room.fighters.size === 0) rivals.delete(room);
  },
  fell: (room, dead) => {
    if (dead !== rivals.get(room)) return;
    rivals.delete(room);
    next.set(room, clock.now() + COMES_AGAIN_MS);
  },
  /** He came for the boss, not for the player. */
  killed: (room, beast) => {
    if (rivals.get(room)?.prey === beast) goHome(room);
  },
  tick: (room) => {
    if (room.fighters.size !== 1 || rivals.has(room) || clock.now() < (next.get(room) ?? 0)) return;
    const [fighter] = room.fighters.values();
    const boss = livingIn(room);
    if (!fighter || !boss?.beast || !contested.has(boss.sceneType)) return;
    const person = match(fighter.player);
    const rival = person && room.lead(person, undefined, room.grid.around(boss.beast.cell, NEAR, FAR));
    if (!rival) return;
    rival.prey = boss.beast;
    rivals.set(room, rival);
  },
});
