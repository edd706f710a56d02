/*
 * Runs the maps of the six paths: who may enter which line, the bosses on them, the urns in the
 * hub and the news of who struck down whom. Most of it is hooked into shared registries when the
 * module loads, and is then called by rooms, bosses and gathering. Spoils and finds go into the
 * day's record kept by `sixPaths`, and the player is told his new state only after that. The
 * evening's ranking, the refill times of urns and the latest fights are module variables, shared
 * by all players and gone after a restart.
 */
import { life as lifeChanged } from "../../src/game/scene/messages";
import { MonsterCfg } from "../../src/modules/config/MonsterCfg";
import { NpcCfg } from "../../src/modules/config/NpcCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { SceneCopySixKarmaCfg } from "../../src/modules/config/SceneCopySixKarmaCfg";
import { type BossRow, bosses } from "../../src/modules/dungeon/messages";
import { getSceneLimitTimeInfo } from "../../src/modules/jiumentidu/sceneLimitTime";
import { askCopyInfo, askLines, type FightRecord, lines, sixPaths } from "../../src/modules/sixkarmacopy/messages";
import {
  GATE,
  GATHERED,
  GATHERING,
  HUB,
  LOCAL_MAP,
  MONSTER,
  NORTH_PALACE,
  SCENE_TYPES,
  SOUTH_PALACE,
  TIMED_MAPS,
  TIMED_SCENE,
} from "../../src/modules/sixkarmacopy/places";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { NOT_OPEN } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import { Human } from "../scene/Human";
import { Room } from "../scene/Room";
import { roomFor } from "../scene/rooms";
import { give } from "./bag";
import { Boss, bossesFor, bossesIn, bossRows, follow, moreBosses, WORLD } from "./bosses";
import { type Fallen, spoilsOf } from "./bossFights";
import { contested } from "./bossRivals";
import { isFunctionOpen } from "./functions";
import { gatherable } from "./gathering";
import { doors, type Entry, enterScene, ground, visitOf } from "./scene";
import { earnMight, fatigueLeft, hasEnoughMight, ranking, remember, tellCopyInfo, today } from "./sixPaths";

const [LOCAL, , PALACE, TIMED] = SCENE_TYPES;
const LINES = 3;
const MINUTE = 60_000;
/**
 * A scene type without an entry gets one minute in `PathBoss.fall`.
 */
const REVIVE_MS: Readonly<Record<number, number>> = { [LOCAL]: 2 * MINUTE, [PALACE]: 4 * MINUTE, [TIMED]: 6 * MINUTE };
const URN_MS = MINUTE;
/** Of three urns one holds more than might. */
const LUCK = 0.35;
const RARE = 4;
const SETTLEMENT = 1;
const MOST_FIGHTS = 30;
const [KILLED, TAKEN] = [1, 2];
const NOBODY_YET = 11071;

const functions: Readonly<Record<number, number>> = {
  [HUB]: 93220,
  [LOCAL_MAP]: 93210,
  [SOUTH_PALACE]: 93240,
  [NORTH_PALACE]: 93230,
};
/**
 * Shared by all timed maps: `mayEnter` falls back to it for a map that has no entry above.
 */
const TIMED_FUNCTION = 93250;

const table = (): SceneCopySixKarmaCfg => SceneCopySixKarmaCfg.instance;
const isPath = (mapId: number): boolean => SCENE_TYPES.some((type) => type === SceneCfg.instance.getSceneType(mapId));

function isOpen(): boolean {
  // The start belongs to the open time, the end doesn't.
  const [start, end] = getSceneLimitTimeInfo(TIMED_SCENE, clock.now());
  return clock.now() >= start && clock.now() < end;
}

// ---- who may go where

const levelsOf = (mapId: number): number => {
  // Timed maps have parallel lines in place of levels, so the table isn't asked.
  if (TIMED_MAPS.includes(mapId)) return LINES;
  // The highest level of any unit is the limit; the 1 keeps a map without units from ending up at
  // -Infinity.
  return Math.max(
    1,
    ...table()
      .getUnitGroupByMapId(mapId)[1]
      .map(({ level }) => level),
  );
};

ground(SCENE_TYPES, {
  shared: "world",
  mayEnter(player, { mapId, level }) {
    if (level < 1 || level > levelsOf(mapId)) return NOT_OPEN;
    if (!isFunctionOpen(player, functions[mapId] ?? TIMED_FUNCTION)) return NOT_OPEN;
    // Comes last, so only a player who could otherwise go in hears that it is too early.
    return TIMED_MAPS.includes(mapId) && !isOpen() ? NOBODY_YET : 0;
  },
});

/** Whoever comes through a gate stands behind it; on another line he stands where he stood. */
function placeOf(player: Player, { mapId, cell }: Entry): Entry["cell"] | null {
  // Null means that the place chosen by `enterScene` stands, as for a player who is in no room
  // yet.
  const from = visitOf(player)?.room;
  if (!from) return null;
  if (from.sceneId === mapId) return visitOf(player)?.fighter.cell ?? null;
  const gates = [...from.npcs.values()].map(([, npcId]) => NpcCfg.instance.getCfgById(npcId));
  const leadsThere = gates.some((gate) => {
    // Whatever isn't a gate yields an empty list, so its target is undefined and matches no map.
    // The cell must match too: a cell that no gate of this room leads to is ignored.
    const [target, x, y] = gate?.funcId === GATE ? gate.portal : [];
    return target === mapId && x === cell.x && y === cell.y;
  });
  return leadsThere ? cell : null;
}

doors.push((player, entry) => {
  if (!isPath(entry.mapId)) return false;
  // Has to be found before entering, since afterwards `visitOf` tells of the new room and the old
  // gates and cell are out of reach.
  const place = placeOf(player, entry);
  enterScene(player, entry.mapId, entry.level, entry.params);
  const visit = visitOf(player);
  if (visit && place) visit.fighter.cell = visit.room.grid.nearestFree(place);
  return true;
});

Room.guests.push({
  /** The generals go in the end, and with them everybody who came for them. */
  tick: (room) => {
    if (!TIMED_MAPS.includes(room.sceneId)) return;
    for (const boss of bossesIn(room)) if (boss instanceof PathBoss) boss.weaken(room);
    if (isOpen()) return;
    // Copied into an array first, because each player sent to the hub leaves the very map this
    // loop walks through.
    for (const { player } of [...room.fighters.values()]) enterScene(player, HUB);
  },
});

answer(askLines, (player, [mapId]) => {
  // Other maps have no lines to choose from and get no answer at all.
  if (!TIMED_MAPS.includes(mapId)) return;
  const count = (line: number): number => roomFor(player, mapId, line).humans.length;
  player.send(lines, [mapId, Array.from({ length: LINES }, (_, i) => [i + 1, count(i + 1)] as const)]);
});

// ---- bosses

/** By place among the sects: how much life a general of the evening still has. */
const WEAKENED = [0.7, 0.76, 0.82, 0.88, 0.94, 1];
/**
 * Three minutes after gifts stop counting in `sixPaths`, so the ranking can't shift any more when
 * it is taken.
 */
const WEAK_FROM = [20, 45] as const;
/** How the sects stood when their generals grew weak. */
let evening = { day: "", sects: [] as readonly number[] };

/** What a general still has of its strength at this hour. */
function strengthOf(areaId: number): number {
  const now = new Date(clock.now());
  const [hour, minute] = WEAK_FROM;
  if (now.getHours() * 60 + now.getMinutes() < hour * 60 + minute) return 1;
  const day = now.toDateString();
  // Any player will do: `ranking` needs him only to find the sample people of his server.
  const [anybody] = World.instance.online;
  // Taken once a day and then kept, so that generals don't change their strength with every tick.
  if (evening.day !== day && anybody) evening = { day, sects: ranking(anybody) };
  // The sect with the most might comes first and its general keeps 0.7, the next 0.76. An area
  // that isn't in the ranking gives index -1, hence undefined, hence full strength.
  return WEAKENED[evening.sects.indexOf(areaId)] ?? 1;
}

/** Every line of a map has its own; whoever is elsewhere hears of the first one. */
class PathBoss extends Boss {
  /** What the beast that stands there has of the life of its kind. */
  private share = 1;

  override isKnownTo(player: Player): boolean {
    const room = visitOf(player)?.room;
    // On the boss's own map the line of the room decides. Elsewhere the level in the table does,
    // so a general that stands on three lines isn't listed three times.
    return this.level === (room?.sceneId === this.mapId ? room.level : (table().getCfgByOccId(this.occ)?.level ?? 1));
  }

  private get strength(): number {
    return TIMED_MAPS.includes(this.mapId) ? strengthOf(table().getCfgByOccId(this.occ)?.areaId ?? 0) : 1;
  }

  override get row(): BossRow {
    const [id, best, [isDead, life, revives, contenders, end], cell, kind] = super.row;
    // Adds the strength as a sixth value to the state; `urnRow` fills the same place with 1.
    return [id, best, [isDead, life, revives, contenders, end, this.strength], cell, kind];
  }

  override appear(room: Room): void {
    super.appear(room);
    // A new beast starts with full life. If the old share of 0.7 stayed, `weaken` would find
    // nothing changed and leave the beast at full strength.
    this.share = 1;
    this.weaken(room);
  }

  /** Generals grow weak also while they are fought. */
  weaken(room: Room): void {
    const { beast, strength } = this;
    if (!beast || strength === this.share) return;
    // Scales from the last share to the new one, so wounds stay in proportion: 500 of 1000 becomes
    // 350 of 700. Rounding up keeps a living beast above 0.
    for (const life of ["maxLife", "life"] as const) beast[life] = Math.ceil((beast[life] * strength) / this.share);
    this.share = strength;
    room.tell(lifeChanged, [beast.life, beast.maxLife, beast.id]);
  }

  override fall(best: Player | undefined, ms = REVIVE_MS[this.sceneType] ?? MINUTE): void {
    super.fall(best, ms);
    // Must follow `super.fall`, as `tellPaths` reads the death and the time of return. Bosses of
    // other maps aren't in that message.
    if (this.mapId === LOCAL_MAP) for (const player of World.instance.online) tellPaths(player);
  }
}

moreBosses.push((serverId) => {
  if (serverId !== WORLD) return [];
  const list = table()
    .getUnitGroupByMapId(LOCAL_MAP)[1]
    .concat(...[SOUTH_PALACE, NORTH_PALACE, ...TIMED_MAPS].map((mapId) => table().getUnitGroupByMapId(mapId)[1]));
  return list.flatMap(({ occ, mapId, level }) => {
    const monster = MonsterCfg.instance.getCfgById(occ);
    // A timed map gets one boss for each of its three lines, any other map one at the level of its
    // unit.
    const levels = TIMED_MAPS.includes(mapId) ? Array.from({ length: LINES }, (_, i) => i + 1) : [level];
    const sceneType = SCENE_TYPES.find((type) => type === SceneCfg.instance.getSceneType(mapId)) ?? LOCAL;
    // Units that aren't monsters, such as gates or urns, have no row there and bring no boss.
    return monster ? levels.map((line) => new PathBoss(monster, sceneType, mapId, line, WORLD)) : [];
  });
});

for (const type of [PALACE, TIMED]) contested.add(type);

/**
 * Looks at the ten-thousands digit of the item id: 1040123 has a 4 and is rare, 1030123 has a 3
 * and isn't.
 */
const isRare = ([id]: readonly [number, number]): boolean => Math.floor(id / 10_000) % 10 >= RARE;

/** Lords of the battlefield give to everybody who has helped. */
spoilsOf.set(LOCAL, ({ boss, room, ranked }) => {
  const rewards = table().getCfgByOccId(boss.occ)?.rewards ?? [];
  for (const [person] of ranked) {
    // Whoever has left the room by now gets nothing. These fights cost no fatigue and leave no
    // record.
    if (room.fighters.has(person.id)) give(person, rewards, SETTLEMENT);
  }
});

/** Elsewhere it costs those who have helped one of the day's fights. Who strikes last takes the might. */
function share({ boss, room, ranked, killer }: Fallen): void {
  const unit = table().getCfgByOccId(boss.occ);
  if (!unit) return;
  for (const [place, [person]] of ranked.entries()) {
    // Without fights left a helper gets neither items nor might, even if he struck last.
    if (!room.fighters.has(person.id) || fatigueLeft(person) <= 0) continue;
    // The place is that in the whole ranking: if the first has left, his extra reward doesn't pass
    // to the second.
    const items = [...unit.rewards, ...(place === 0 ? unit.firstReward : [])];
    give(person, items, SETTLEMENT);
    remember(person, room.sceneId, boss.occ, KILLED, items.filter(isRare));
    earnMight(person, person === killer ? unit.powerPoint : 0);
    // Uses up one fight, and must come before the messages below, which tell how many are left.
    today(person).kills++;
    tellCopyInfo(person);
    tellPaths(person);
  }
}
for (const type of [PALACE, TIMED]) spoilsOf.set(type, share);

// ---- urns

/** When those that are empty fill again. */
const empty: number[] = [];

function urnRow(): BossRow | null {
  const urn = table()
    .getUnitGroupByMapId(HUB)[1]
    .find(({ objType }) => objType === GATHERED);
  const all = (SceneCfg.instance.getCfgById(HUB)?.npcs ?? []).filter(([id]) => id === urn?.occ);
  const [, cell = [0, 0]] = all[0] ?? [];
  const away = empty.filter((time) => time > clock.now());
  // The urns share one row, which shows empty only when all of them are. With two of three away it
  // still stands; with the third it tells the earliest time of return.
  const isEmpty = away.length >= all.length;
  if (!urn) return null;
  return [urn.occ, ["", 0, 0, 0], [isEmpty, isEmpty ? 0 : 1, isEmpty ? Math.min(...away) : 0, 0, 0, 1], [...cell], 1];
}

bossRows.push((player) => {
  const row = isFunctionOpen(player, functions[HUB] ?? 0) ? urnRow() : null;
  return row ? [row] : [];
});

function tellUrns(room: Room): void {
  const row = urnRow();
  if (row) room.tell(bosses, [[row]]);
}

gatherable(GATHERING, {
  comesBack: URN_MS,
  finds(player, [, npcId], room) {
    const unit = table().getCfgByOccId(npcId);
    if (!unit) return [];
    // Asked before the might of this urn is added; otherwise the urn that fills him up would
    // already count as useless and hold no item.
    const isOfUse = !hasEnoughMight(player);
    earnMight(player, unit.powerPoint);
    empty.push(clock.now() + URN_MS);
    empty.splice(0, empty.length - MOST_FIGHTS);
    tellUrns(room);
    // One millisecond late, so that the refill time has surely passed when `urnRow` compares it
    // with the clock.
    clock.after(URN_MS + 1, () => tellUrns(room));
    // Without rewards this is undefined, and the next line then finds nothing.
    const found = unit.rewards[Math.floor(Math.random() * unit.rewards.length)];
    const items = found && isOfUse && Math.random() < LUCK ? [found] : [];
    remember(player, HUB, npcId, TAKEN, items.filter(isRare));
    tellCopyInfo(player);
    tellPaths(player);
    return items;
  },
});

// ---- what has happened

/** The latest ones of all players. */
const fights: FightRecord[] = [];

Room.guests.push({
  fell: ({ sceneId }, { person: victim }, killer) => {
    // Deaths by monsters aren't news, only those by another human.
    if (!isPath(sceneId) || !(killer instanceof Human)) return;
    const { person } = killer;
    fights.push([clock.now(), sceneId, person.id, person.role.name, victim.id, victim.role.name]);
    fights.splice(0, fights.length - MOST_FIGHTS);
  },
});

function tellPaths(player: Player): void {
  // Only the fallen are sent, each with its area and its time of return.
  const fallen = bossesFor(player).filter(({ mapId, isDead }) => mapId === LOCAL_MAP && isDead);
  const locals = fallen.map(({ occ, revives }) => [table().getAreaIdByLocalBossId(occ), revives] as const);
  player.send(sixPaths, [locals, 0, today(player).drops, fights]);
}
answer(askCopyInfo, (player) => {
  tellCopyInfo(player);
  tellPaths(player);
});

/** He follows one of each kind, has found something with all of them, and has made himself enemies. */
veteran((player) => {
  const units = [HUB, LOCAL_MAP, SOUTH_PALACE, NORTH_PALACE, ...TIMED_MAPS].flatMap((mapId) =>
    table()
      .getUnitGroupByMapId(mapId)[1]
      .filter(({ objType }) => objType === MONSTER || objType === GATHERED)
      .slice(0, 1),
  );
  follow(
    player,
    units.map(({ occ }) => occ),
  );
  for (const { mapId, occ, objType, rewards } of units) {
    remember(player, mapId, occ, objType === GATHERED ? TAKEN : KILLED, rewards.filter(isRare).slice(0, 1));
  }
  const [first, second, third] = people(player.role.serverId);
  const now = clock.now();
  const sign = ({ role }: Player) => [role.id, role.name] as const;
  // The list belongs to all players, so it is filled with samples only while it is empty; a second
  // veteran adds nothing.
  if (!first || !second || !third || fights.length > 0) return;
  for (const [i, [killer, victim]] of [
    [player, second],
    [first, player],
    [player, third],
    [second, third],
    [player, first],
  ].entries()) {
    const mapId = [SOUTH_PALACE, NORTH_PALACE][i % 2] ?? HUB;
    // Runs from 35 minutes ago down to 7, oldest first, the same order in which `fell` appends and
    // trims.
    if (killer && victim) fights.push([now - (5 - i) * 7 * MINUTE, mapId, ...sign(killer), ...sign(victim)]);
  }
});
