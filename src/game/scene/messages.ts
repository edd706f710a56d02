/*
 * Describes what the scene and the server say to each other: tuple types for records, replies that
 * tie such a type to a message number, and requests that tie a number to the shape of what is
 * sent. Records are arrays read by place, so the order of the labels is the format itself, and an
 * unused place has to stay where it is. The types of replies vanish at run time, while requests
 * pass their shape along as values.
 */
import { anything, int, listOf, none, orNull, reply, request, tuple } from "../../net/message";
import type { WeightRecord } from "./SceneRoleModel";

/**
 * In messages a cell is a pair, column first. The scene keeps cells as objects, so [40, 41]
 * becomes { x: 40, y: 41 }.
 */
type At = readonly [column: number, row: number];

export type EnterScene = readonly [
  mapId: number,
  unused1: number,
  unused2: number,
  level: number,
  miniGame: number,
  miniGameLevel: number,
];
export type LeaveScene = readonly [left: number, unused: number, next: number];

export type Monster = readonly [
  id: number,
  monsterId: number,
  speed: number,
  life: number,
  maxLife: number,
  cell: At,
  target: At,
  angle: number,
  level: number,
  unused: number,
  owner: number,
];
export type Npc = readonly [id: number, npcId: number, unused: number, end: number, cell: At, owner: number];
/**
 * Serves partners and pets alike. The first eight places are laid out as in Monster, but place 8
 * is dead instead of level and the owner is at 9 instead of 10, so one pattern can't read both.
 */
export type Follower = readonly [
  id: number,
  occ: number,
  speed: number,
  life: number,
  maxLife: number,
  cell: At,
  target: At,
  angle: number,
  dead: number,
  owner: number,
];

/** How a player looks and what is shown of him, by place; what is not named is 0. */
export type ShowRecord = readonly [id: number, career: number, ...rest: (number | string)[]];
/**
 * Places in a ShowRecord, where 0 and 1 are the id and the career. The numbers have gaps, such as
 * 15 and 21, and must not be closed up.
 */
export const SHOWN = {
  name: 5,
  weapon: 6,
  clothes: 7,
  pet: 8,
  mount: 9,
  wing: 10,
  factionId: 11,
  pgId: 12,
  fight: 13,
  skyEye: 14,
  sprints: 16,
  title: 17,
  aura: 18,
  factionName: 19,
  rise: 20,
  psychicId: 22,
  headIcon: 23,
  headShot: 24,
  psychicEndTime: 25,
  tattoo: 26,
  camp: 27,
  coupleName: 28,
  familyKeyId: 29,
  familyName: 33,
  crossId: 34,
} as const;
/**
 * One more than the highest place, 34, so an array of this length has room for all of them.
 */
export const SHOWN_FIELDS = 35;

/**
 * The player's id is not a place of its own here: it is the first entry of show.
 */
export type Human = readonly [
  speed: number,
  life: number,
  maxLife: number,
  cell: At,
  target: At,
  show: ShowRecord,
  angle: number,
  dead: number,
  source: number,
];
/**
 * lifeAfter is what remains and amount what was taken: 300, 50, 40 is a blow of 40 that leaves 50
 * of 300.
 */
export type Hurt = readonly [
  target: number,
  maxLife: number,
  lifeAfter: number,
  amount: number,
  hitType: number,
  skill: number,
  source: number,
  unused: number,
];

export type EnterView = readonly [
  unused: number,
  monsters: readonly Monster[],
  players: readonly WeightRecord[],
  npcs: readonly Npc[],
  partners: readonly Follower[],
  pets: readonly Follower[],
];
/** As it may come from the server: a list with nobody in it can be null or missing. */
export type Sparse<T extends readonly unknown[]> = { readonly [K in keyof T]?: T[K] | null };
/**
 * Place 4, occ, is what the guests of SceneCtrl are told as finished when the killer is the own
 * player.
 */
export type Dead = readonly [
  id: number,
  killer: number,
  killerKind: number,
  killerName: string,
  occ: number,
  unused: number,
  skill: number,
];
export type Cast = readonly [
  caster: number,
  skill: number,
  target: number,
  byPet: number,
  cd: number,
  publicCd: number,
  publicCd2: number,
  fullSkill: number,
];

export const leaveScene = reply<LeaveScene>(16777416);
export const enterScene = reply<EnterScene>(16777417);
export const enterView = reply<EnterView>(16777418);
export const leaveView = reply<readonly [ids: readonly number[]]>(16777419);
export const moved =
  reply<readonly [id: number, speed: number, cell: At, target: At, sprints: number, rides: number, stops: number]>(
    16777420,
  );
export const lives = reply<readonly [list: readonly Hurt[]]>(16777421);
/**
 * Here the id comes last, behind life and maxLife, while in a Hurt the target leads.
 */
export const life = reply<readonly [life: number, maxLife: number, id: number]>(16777317);
/**
 * Carries a code and no id; the next message is the one that names a role.
 */
export const revived = reply<readonly [code: number]>(16777422);
export const someoneRevived = reply<readonly [id: number]>(16777423);
export const died = reply<Dead>(16777424);
export const readiesSkill = reply<readonly [id: number, skill: number, warmUp: number]>(16777425);
export const cast = reply<Cast>(16777426);
export const looksChanged = reply<readonly [show: ShowRecord]>(16777427);
export const transmitted = reply<readonly [id: number, cell: At]>(16777437);
export const castAnswered = reply<readonly [code: number, skill: number]>(16777438);
export const pkMode = reply<readonly [mode: number]>(16777441);
export const actorState = reply<readonly [id: number, bits: number]>(16777349);
export const mapChanged = reply<readonly [mapId: number]>(16777448);
export const bossPlaces = reply<readonly [list: readonly (readonly [monsterId: number, cell: At])[]]>(16777449);
export const dropped =
  reply<readonly [cell: At, items: readonly (readonly [id: number, count: number])[], dropper: number]>(16777450);
export const npcsChanged = reply<readonly [list: readonly Npc[]]>(16777461);
/** Of players who may be out of view. */
export const worldPos = reply<readonly [id: number, cell: At]>(16777462);
export const monstersChanged = reply<readonly [list: readonly Monster[]]>(16777463);
export const allDead = reply<readonly [id: number, price: number]>(268435712);
export const factorsChanged = reply<readonly [list: readonly WeightRecord[]]>(268435715);
/**
 * Players come here as Human records with their looks, whereas enterView has WeightRecords for
 * them. Partners and pets have the same form in both.
 */
export const humansShown =
  reply<readonly [humans: readonly Human[], partners: readonly Follower[], pets: readonly Follower[]]>(268435716);
export const gathering = reply<readonly [id: number, isGathering: number, ms: number]>(16817817);
export const unlockedMaps = reply<readonly [ids: readonly number[]]>(16817818);
export const gatherRefused = reply<readonly [code: number]>(16817820);
export const unlockRefused = reply<readonly [code: number]>(16817819);

/**
 * The outgoing form of a cell, shared by the requests that name a place, so a change here alters
 * all of them.
 */
const cell = tuple(int, int);

/** [0, 0] lets the server choose the place; map 0 leads back to the field. */
export const goTo = request(0x200007, tuple(int, int, orNull(listOf(anything)), cell));
/** From a cell to the next one on the way; 1 for a rider. */
export const walk = request(5283481, tuple(cell, orNull(cell), int));
export const stop = request(5283482, tuple(cell));
export const useSkill = request(5283483, tuple(int, int));
export const revive = request(5283484, tuple(int));
export const gather = request(5283485, tuple(int, int));
/**
 * No values go with it, as with stopFight.
 */
export const stopGather = request(5283486, none);
export const unlockMap = request(5283487, tuple(int));
export const knockedBack = request(0x50000f, tuple(listOf(tuple(int, cell), 50)));
export const stopFight = request(0x500011, none);
