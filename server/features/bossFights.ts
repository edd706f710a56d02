import type { Cell } from "../../src/game/map/cells";
import { dropOwners } from "../../src/modules/bossHome/messages";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { BOSS_HOME, HOLY_DOMAIN } from "../../src/modules/dungeon/bossPlaces";
import { askRanking, bossComes, bosses, type Damage, ownersChanged, ranking } from "../../src/modules/dungeon/messages";
import { damageRow } from "../game/card";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { answer } from "../game/requests";
import type { Beast } from "../scene/Beast";
import type { Human } from "../scene/Human";
import { Room } from "../scene/Room";
import { type Boss, bossesFor, bossesIn, tellBosses } from "./bosses";
import { growth } from "./player";
import { visitOf } from "./scene";

/** What players fight for here belongs to one of them. */
const OWNED = [BOSS_HOME, HOLY_DOMAIN];
const OUTGROWN = 901201;
const TELL_MS = 1000;

/** What has happened to a boss since it came. */
export interface BossFight {
  readonly boss: Boss;
  /** When the first blow fell. */
  start: number;
  /** Who has hurt it, and how much. */
  readonly damage: Map<Player, number>;
  /** Who gets what it drops: a player, or somebody whom the server leads. */
  owner: Player | null;
}

/** A boss that has fallen, with those who have fought it, the best first. */
export interface Fallen extends BossFight {
  readonly room: Room;
  readonly role: Beast;
  readonly cell: Cell;
  readonly killer: Player;
  readonly ranked: readonly (readonly [person: Player, damage: number])[];
}

/** Hears of every boss that falls. */
export const onFallen: ((fallen: Fallen) => void)[] = [];

/** What a fallen boss brings, by scene type. */
export const spoilsOf = new Map<number, (fallen: Fallen) => void>();

const fights = new WeakMap<Boss, BossFight>();
/** Where the players don't know yet how the fight stands. */
const changed = new WeakMap<Room, number>();

function fightOf(boss: Boss): BossFight {
  let fight = fights.get(boss);
  if (!fight) fights.set(boss, (fight = { boss, start: clock.now(), damage: new Map(), owner: null }));
  return fight;
}

export const damageOf = (boss: Boss, person: Player): number => fightOf(boss).damage.get(person) ?? 0;
const rankedIn = ({ damage }: BossFight): Fallen["ranked"] => [...damage].sort(([, a], [, b]) => b - a);

/** Whoever has outgrown a boss gets nothing from it, but on linked boss maps, whose tips and tasks promise it to all. */
export function isOutgrown(player: Player, { monster }: Boss): boolean {
  const [most = Number.POSITIVE_INFINITY] = BlendCfg.instance.getIntParam(OUTGROWN) ?? [];
  return growth(player).level > monster.level + most;
}

// ---- owners

const ownerRow = (fight: BossFight) => [fight.boss.occ, fight.owner?.id ?? 0, fight.owner?.role.name ?? ""] as const;

/** How the bosses of a map are: who goes there has to know it before he comes. */
export function tellBossesTo(player: Player, mapId: number, level: number): void {
  const there = bossesFor(player).filter((boss) => boss.mapId === mapId && boss.level === level);
  if (there.length === 0) return;
  player.send(bosses, [there.map(({ row }) => row)]);
  player.send(dropOwners, [there.map((boss) => ownerRow(fightOf(boss)))]);
}

function own(room: Room, fight: BossFight, owner: Player | null): void {
  if (fight.owner === owner) return;
  fight.owner = owner;
  room.tell(dropOwners, [[ownerRow(fight)]]);
  if (owner) room.tell(ownersChanged, [[ownerRow(fight)]]);
}

/** Of those who are there and stand, the one who has done most. */
function bestIn(room: Room, { damage }: BossFight, but: Player): Player | null {
  const there = room.humans.filter(({ isDead, person }) => !isDead && person !== but);
  const best = there.sort((a, b) => (damage.get(b.person) ?? 0) - (damage.get(a.person) ?? 0))[0]?.person;
  return best && damage.has(best) ? best : null;
}

const ownedBy = (room: Room, person: Player): BossFight[] =>
  bossesIn(room)
    .map(fightOf)
    .filter(({ owner }) => owner === person);

/** Who kills the owner takes his place. Whom a boss has struck down keeps it, unless others fight on. */
function lose(room: Room, { person, player }: Human, killer: Player | null): void {
  for (const fight of ownedBy(room, person)) own(room, fight, killer ?? bestIn(room, fight, person) ?? player);
}

/** Whoever goes leaves what he owned to those who fight on. */
export function abandon(room: Room, person: Player): void {
  for (const fight of ownedBy(room, person)) own(room, fight, bestIn(room, fight, person));
}

// ---- how the fight stands

/** Of the bosses of a room the one that is fought over. */
function rankingIn(room: Room): readonly Damage[] {
  const [most] = bossesIn(room)
    .map((boss) => rankedIn(fightOf(boss)))
    .sort((a, b) => b.length - a.length);
  // Where nobody fights for a boss, what each has dealt is compared.
  const here = [...room.fighters.values()].map(({ player, dealt }) => [player, dealt] as const);
  return (most ?? here.filter(([, dealt]) => dealt > 0)).map((row) => damageRow(...row));
}

answer(askRanking, (player) => {
  const room = visitOf(player)?.room;
  player.send(ranking, [room ? rankingIn(room) : []]);
});

function tellFight(room: Room): void {
  changed.delete(room);
  room.tell(bosses, [bossesIn(room).map(({ row }) => row)]);
  room.tell(ranking, [rankingIn(room)]);
}

Room.guests.push({
  entered: (room, { player }) => {
    const here = bossesIn(room, player);
    for (const boss of here) {
      boss.contenders = room.fighters.size;
      if (!boss.isDead && !boss.beast) boss.appear(room);
    }
    // They may have changed hands while the player was on his way.
    if (here.length > 0) player.send(dropOwners, [here.map((boss) => ownerRow(fightOf(boss)))]);
    if (here.some(({ isDead, sceneType }) => !isDead && !OWNED.includes(sceneType))) player.send(bossComes, []);
  },
  left: (room, fighter) => {
    abandon(room, fighter.person);
    for (const boss of bossesIn(room)) {
      boss.contenders = room.fighters.size;
      if (room.fighters.size === 0) boss.rest();
    }
  },
  tick: (room) => {
    for (const boss of bossesIn(room)) {
      if (boss.isDead || boss.beast) continue;
      boss.appear(room);
      room.tell(bossComes, []);
    }
    if (clock.now() >= (changed.get(room) ?? Number.POSITIVE_INFINITY)) tellFight(room);
  },
  struck: (room, beast, by, amount) => {
    const boss = bossesIn(room).find((other) => other.beast === beast);
    if (!boss) return;
    const fight = fightOf(boss);
    if (fight.damage.size === 0) fight.start = clock.now();
    fight.damage.set(by.person, (fight.damage.get(by.person) ?? 0) + amount);
    if (OWNED.includes(boss.sceneType) && !fight.owner) own(room, fight, by.person);
    if (!changed.has(room)) changed.set(room, clock.now() + TELL_MS);
  },
  fell: (room, dead, killer) => lose(room, dead, "person" in killer ? (killer as Human).person : null),
  killed: (room, beast, killer) => {
    const boss = bossesIn(room).find((other) => other.beast === beast);
    if (!boss) return;
    const fight = fightOf(boss);
    const ranked = rankedIn(fight);
    boss.fall(ranked[0]?.[0]);
    room.tell(ranking, [ranked.map((row) => damageRow(...row))]);
    tellBosses([boss]);
    fights.delete(boss);
    const fallen = { ...fight, room, role: beast, cell: beast.cell, killer: killer.person, ranked };
    spoilsOf.get(boss.sceneType)?.(fallen);
    for (const hear of onFallen) hear(fallen);
    if (fight.owner) room.tell(dropOwners, [[[boss.occ, 0, ""]]]);
  },
});
