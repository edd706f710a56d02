/*
 * Leads the monsters of a room, one small decision at each tick. What a monster is doing lies in
 * its own fields between ticks: a running warning comes before everything else, then the way home,
 * then walking, and only a monster that stands still looks for prey, chases, roars or bites. Bites
 * and roars both go through cast, which tells the room and lets hit do the damage.
 */
import * as messages from "../../src/game/scene/messages";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { clock } from "../game/clock";
import type { Beast, Mind } from "./Beast";
import { chase, hit } from "./fight";
import type { Human } from "./Human";
import type { Room } from "./Room";

const NOTICES = 600;
const GIVES_UP = 1000;
const BITE_MS = 2000;
const BITE = 9101;
const ROAR = 9102;
const WARNING_MS = 1200;

export function leadBeast(room: Room, beast: Beast, now: number): void {
  // A monster with a mind of its own follows that instead of hunting.
  (beast.mind ?? hunts)(room, beast, now);
}

/** Goes for who comes near or hits it, and home when it was led too far away. */
export const hunts: Mind = (room, beast, now) => {
  // Above 0 a warning is running, and until it ends the monster neither walks nor bites.
  if (beast.roarsAt > 0) {
    if (now >= beast.roarsAt) roar(room, beast);
    return;
  }
  // Checked before walking, so that a chase breaks off in the middle of a step. Without the second
  // condition it would set out for home anew at each tick.
  if (room.grid.distance(beast.cell, beast.home) > GIVES_UP && !beast.isGoingHome) goHome(room, beast);
  if (beast.isWalking) return;
  // The way home is walked part by part, each told to the room. Prey gained on the way has to wait
  // until it ends.
  if (beast.isGoingHome && beast.goOn()) {
    room.moved(beast);
    return;
  }
  beast.isGoingHome = false;
  if (beast.prey?.isDead) beast.prey = null;
  beast.prey ??= beast.isPatient ? null : nearestPrey(room, beast);
  const { prey } = beast;
  if (!prey) return;
  // Runs again after each part of the way, so the chase follows prey that has moved on.
  if (beast.distanceTo(prey) > beast.reach) chase(room, beast, prey, beast.reach);
  else if (beast.row.bossType > 0 && now >= beast.nextRoar) {
    // Only the time is fixed now; who is hit depends on where the roles stand when it is up.
    beast.roarsAt = now + WARNING_MS;
    room.tell(messages.readiesSkill, [beast.id, levelOne(ROAR), WARNING_MS]);
  } else bite(room, beast, prey, now);
};

export function bite(room: Room, beast: Beast, prey: Human, now: number): void {
  if (now < beast.nextAttack) return;
  beast.nextAttack = now + BITE_MS;
  cast(room, beast, BITE, prey, [prey]);
}

function goHome(room: Room, beast: Beast): void {
  beast.prey = null;
  beast.life = beast.maxLife;
  beast.isGoingHome = true;
  beast.goTo(beast.home);
  room.moved(beast);
  room.tell(messages.life, [beast.life, beast.maxLife, beast.id]);
}

/**
 * Takes only who is closer than the limit: at exactly 600 nobody is noticed. Between equals the
 * first in the room's list wins.
 */
export function nearestPrey(room: Room, beast: Beast, within = NOTICES): Human | null {
  let nearest: Human | null = null;
  let least = within;
  for (const human of room.humans) {
    const distance = human.distanceTo(beast);
    if (human.isDead || human.looksAround || distance >= least) continue;
    least = distance;
    nearest = human;
  }
  return nearest;
}

/** Whoever has left the marked ground in time is spared. */
function roar(room: Room, beast: Beast): void {
  const { cd = 0, warnRange = 0 } = SkillCfg.instance.getCfgClsByLV(ROAR, 1) ?? {};
  // Ends the warning, so that the next tick hunts again.
  beast.roarsAt = 0;
  beast.nextRoar = clock.now() + cd;
  beast.nextAttack = clock.now() + BITE_MS;
  const struck = room.humans.filter((human) => !human.isDead && room.grid.isMarked(beast.cell, human.cell, warnRange));
  // Told even if nobody is hit; without prey or anyone struck the target is 0.
  cast(room, beast, ROAR, beast.prey ?? struck[0], struck);
}

function cast(room: Room, beast: Beast, skill: number, target: Human | undefined, struck: readonly Human[]): void {
  room.tell(messages.cast, [beast.id, skill, target?.id ?? 0, 0, 0, 0, 0, levelOne(skill)]);
  hit(room, beast, skill, SkillCfg.instance.getCfgClsByLV(skill, 1)?.damage ?? 0, struck);
}

/**
 * Monsters use their skills at level 1: 9102 gives 91020001.
 */
const levelOne = (skill: number): number => skill * 10_000 + 1;
