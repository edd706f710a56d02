/*
 * Settles blows between the units of a room, from the request to the death. A role's blow enters
 * through strike, which checks everything before it changes anything, while monsters come straight
 * to hit. There the damage is worked out and taken from each unit, the room is told once for all
 * of them, and only then are the deaths handled, with rewards and the removal of bodies. Nothing
 * is stored here: life, cool-downs and times of the last fight lie in the units, and recover
 * relies on those times.
 */
import type { Cell } from "../../src/game/map/cells";
import * as messages from "../../src/game/scene/messages";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { isKnowledge } from "../../src/modules/magicArt/arts";
import { COPPER, EXPERIENCE } from "../../src/modules/player/currencies";
import { give } from "../features/bag";
import { skillsOf } from "../features/skills";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { Beast } from "./Beast";
import { isEnemy } from "./enemies";
import type { Fighter } from "./Fighter";
import { Human } from "./Human";
import { Led } from "./Led";
import { at, Room } from "./Room";
import { rites } from "./rites";
import { softenings } from "./softenings";
import type { Unit } from "./Unit";

const NORMAL_ATTACK = 9001;
const CAST_MS = 400;
/**
 * A skill is accepted this long before its cool-down ends: one that is ready at 5000 goes from
 * 4800 on. The gap of CAST_MS between two casts gets no such grace.
 */
const GRACE_MS = 200;
export const REACH = 250;
const TOLERANCE = 200;
const LIE_MS = 2500;
const RECOVER_AFTER_MS = 1500;
const RECOVERS = 0.05;
const CRITICAL_CHANCE = 0.1;

const GONE = 11033;
const DEAD = 11034;
const REFUSED = 11035;
const BY_PLAYER = 1;
const BY_MONSTER = 2;
const PLAIN = 0;
const CRITICAL = 1;
/** Gains of this source stay silent, also for who reads his mail. */
const KILL = 1;

/** Bound ingots for a new life on the spot. */
export const REVIVE_PRICE = 20;

/** A role strikes. Answers with the code that its client gets. */
export function strike(room: Room, human: Human, skill: number, targetId: number): number {
  const now = clock.now();
  // A skill that the person hasn't learnt is looked up at level 0; where that gives no row the
  // blow is refused.
  const level = skillsOf(human.person).find(([known]) => known === skill)?.[1] ?? 0;
  const row = SkillCfg.instance.getCfgClsByLV(skill, level);
  const ready = (human.coolDowns.get(skill) ?? 0) - GRACE_MS <= now && now - human.lastCast >= CAST_MS;
  if (!row || human.isDead || !ready) return REFUSED;
  const target = room.beasts.get(targetId) ?? room.fighters.get(targetId) ?? room.led.get(targetId);
  // Target 0 stands for a blow without a target, which goes round the role itself.
  if (!target && targetId !== 0) return GONE;
  if (target?.isDead) return DEAD;
  const isFair = !target || isEnemy(room, human, target);
  // A target with a reach of 100 can be struck from up to 100 + 250 + 200 = 550 away.
  if (!isFair || (target && human.distanceTo(target) > target.reach + REACH + TOLERANCE)) return REFUSED;
  // Comes last of the checks, so that a rite runs only for a blow that is otherwise allowed. Only
  // a plain false refuses; skills without a rite pass.
  if (rites.get(skill)?.(human) === false) return REFUSED;
  const isAlone = target && row.spread === 0;
  // With a spread of 0 the target alone is struck, otherwise the enemies within the spread round
  // it, itself included. Without a target the spread doesn't count and REACH round the role does.
  const struck = isAlone ? [target] : enemiesNear(room, human, target ?? human, target ? row.spread : REACH);
  // A refused blow never gets this far, so it neither delays recovery nor ends the time in which
  // monsters leave a newcomer alone.
  human.lastCast = human.lastFight = now;
  human.looksAround = false;
  // The normal attack has no cool-down of its own; only CAST_MS limits it.
  const cd = skill === NORMAL_ATTACK ? 0 : row.cd;
  human.coolDowns.set(skill, now + cd);
  room.tell(messages.cast, [human.id, skill, targetId, 0, cd, 0, 0, row.id]);
  hit(room, human, skill, row.damage * (isKnowledge(skill) ? 1 + human.artDamage : 1), struck);
  return 0;
}

function enemiesNear(room: Room, human: Human, middle: Unit, radius: number): Unit[] {
  return [...room.beasts.values(), ...room.humans].filter(
    (unit) => !unit.isDead && middle.distanceTo(unit) <= radius && isEnemy(room, human, unit),
  );
}

/** The share of a blow that arrives. */
function arriving(struck: Unit, from: Unit): number {
  if (struck instanceof Beast) return struck.frailty;
  if (from instanceof Beast) return from.weight;
  if (!(struck instanceof Human && from instanceof Human)) return 1;
  // Softenings multiply rather than add up: 0.2 and 0.5 let 0.8 * 0.5 = 0.4 of the blow through.
  return softenings.reduce((share, soften) => share * (1 - soften(struck.person, from.person)), 1);
}

/** Who stands before somebody else is struck in his place. */
const withGuards = (aimed: readonly Unit[]): Unit[] => [
  ...new Set(aimed.map((unit) => (unit instanceof Beast && unit.guard) || unit)),
];

/** The blow lands. Its strength is counted in percent of the attack. */
export function hit(room: Room, from: Unit, skill: number, percent: number, aimed: readonly Unit[]): void {
  const now = clock.now();
  // A guard who stands before several of those aimed at is struck only once.
  const struck = withGuards(aimed);
  const hurts = struck.map((unit): messages.Hurt => {
    const isCritical = from instanceof Human && Math.random() < CRITICAL_CHANCE;
    // An attack of 200 at 150 percent against a defence of 100 gives 200, of which a share of 0.5
    // leaves 100. Chance then makes it 90 to 110, or double that when critical. The floor of 1
    // comes after the share, so a strong defence never stops a blow entirely.
    const power = Math.max(1, (from.attack * (percent / 100) - unit.defence) * arriving(unit, from));
    const isUnhurt = unit instanceof Human && unit.isGuarded;
    // Layers limit a single blow: 1000 life in 10 layers loses at most 100 at once.
    const most = unit instanceof Beast && unit.layers > 0 ? Math.ceil(unit.maxLife / unit.layers) : Infinity;
    const amount = isUnhurt
      ? 0
      : Math.min(most, Math.round(power * (0.9 + Math.random() * 0.2) * (isCritical ? 2 : 1)));
    // Life never falls below 0. With 30 left, a blow of 100 takes 30, and that is what counts as
    // dealt and what guests hear, while the clients are told 100.
    const taken = Math.min(unit.life, amount);
    if (from instanceof Human) from.dealt += taken;
    unit.life -= taken;
    if (unit instanceof Human) unit.lastFight = now;
    if (unit instanceof Beast && from instanceof Human) {
      // The first role to hit it becomes its prey; later ones don't draw it away. This also rouses
      // patient monsters, which seek nobody themselves.
      unit.prey ??= from;
      for (const guest of Room.guests) guest.struck?.(room, unit, from, taken);
    }
    return [unit.id, unit.maxLife, unit.life, amount, isCritical ? CRITICAL : PLAIN, skill, from.id, 0];
  });
  if (hurts.length > 0) room.tell(messages.lives, [hurts]);
  // Deaths wait until all blows have landed and been told, so clients hear of the lost life before
  // the death.
  for (const unit of struck) if (unit.isDead) fall(room, unit, from, skill);
}

function fall(room: Room, dead: Unit, killer: Unit, skill: number): void {
  const kind = killer instanceof Human ? BY_PLAYER : BY_MONSTER;
  const occ = dead instanceof Beast ? dead.row.id : 0;
  room.tell(messages.died, [dead.id, killer.id, kind, killer.name, occ, 0, skill]);
  if (dead instanceof Human) {
    dead.diedAt = clock.now();
    if (dead instanceof Led) clock.after(LIE_MS, () => room.dismiss(dead));
    for (const guest of Room.guests) guest.fell?.(room, dead, killer);
    // The question how to rise names what this death has changed.
    if (dead.isDead) dead.player?.send(messages.allDead, [dead.id, REVIVE_PRICE]);
  } else if (dead instanceof Beast && killer instanceof Human) {
    // A role led by the server has no player and earns nothing, but guests still hear of its kill.
    if (killer.player) reward(killer.player, dead);
    for (const guest of Room.guests) guest.killed?.(room, dead, killer);
    clock.after(LIE_MS, () => room.remove([dead]));
  }
}

function reward(player: Player, beast: Beast): void {
  const { row } = beast;
  // Chances count in ten-thousandths: 2500 drops one time in four, 10,000 always, 0 never. The
  // roll is made once, so what is shown and what is given agree.
  const drops = row.drops.flatMap(([item = 0, count = 0, chance = 0]): (readonly [number, number])[] =>
    Math.random() * 10_000 < chance ? [[item, count]] : [],
  );
  player.send(messages.dropped, [at(beast.cell), [[COPPER, row.copper], ...drops], beast.id]);
  give(player, [[EXPERIENCE, row.exp], [COPPER, row.copper], ...drops], KILL);
}

export function revive(room: Room, fighter: Fighter, cell: Cell | null): void {
  // Full life is what ends death, as isDead looks at life alone. No price is charged here.
  fighter.life = fighter.maxLife;
  fighter.diedAt = 0;
  if (cell) {
    // Setting the cell also drops any walk under way; with null he rises where he is.
    fighter.cell = cell;
    room.tell(messages.transmitted, [fighter.id, at(cell)]);
  }
  fighter.player.send(messages.revived, [0]);
  room.tell(messages.someoneRevived, [fighter.id]);
  room.tell(messages.life, [fighter.maxLife, fighter.maxLife, fighter.id]);
}

/** Who has not fought for a moment gets better. */
export function recover(room: Room, human: Human, now: number): void {
  // Both striking and being struck set lastFight, so either one puts recovery off for 1500 ms.
  if (human.isDead || human.life >= human.maxLife || now - human.lastFight < RECOVER_AFTER_MS) return;
  human.life = Math.min(human.maxLife, human.life + Math.ceil(human.maxLife * RECOVERS));
  room.tell(messages.life, [human.life, human.maxLife, human.id]);
}

/** Walks to where the prey is now, not quite up to it. */
export function chase(room: Room, unit: Unit, prey: Unit, reach: number): void {
  // For a reach of 250 this asks for a place 125 to 200 from the prey, so that it can move a
  // little before the hunter must walk again.
  const beside = room.grid.around(prey.cell, reach * 0.5, reach * 0.8);
  if (beside.x === unit.cell.x && beside.y === unit.cell.y) return;
  // The way must be set first, because moved tells the target that the unit has by then.
  unit.goTo(beside);
  room.moved(unit);
}
