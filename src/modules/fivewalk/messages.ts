import { bool, int, listOf, none, reply, request, tuple } from "../../net/message";
import type { TeamMember } from "../result/resultStatistics";
import type { ArraySlot } from "./realm";

type Code = readonly [code: number];

// ---- the realm

export type RealmInfo = readonly [realm: number, unused: number, isMerged: boolean, left: number];
export const realm = reply<RealmInfo | readonly []>(16819159);
export const merge = request(2139098, tuple(bool));
export const merged = reply<Code>(16819162);

/** A zone with the player who stands for it. */
export type Zone = readonly [
  id: number,
  occ: number,
  name: string,
  unused3: number,
  place: number,
  levels: number,
  unused6: number,
  headIcon: number,
  headFrame: number,
  zoneId: number,
];
export const askZones = request(2139096, none);
export const zones = reply<readonly [own: number, rows: readonly Zone[]]>(16819160);

export type Counter = readonly [kind: number, count: number];
export type Targets = readonly [
  runs: number,
  best: number,
  bosses: readonly Counter[],
  tokens: readonly Counter[],
  claimed: readonly number[],
];
export const askTargets = request(2139097, none);
export const targets = reply<Targets>(16819161);
export const claimTarget = request(2139105, tuple(int));
export const targetClaimed = reply<Code>(16819169);

// ---- a run

export type Token = readonly [objectId: number, npcId: number, cell: readonly [x: number, y: number]];
export type CopyInfo = readonly [bossId: number, unused1: number, unused2: number, floor: number];
export const tokens = reply<readonly [tokens: readonly Token[]] | readonly [tokens: readonly Token[], copy: CopyInfo]>(
  16819171,
);

/** Where a fellow is on the small map, and how much life he has, in percent. */
export type Position = readonly [
  id: number,
  x: number,
  y: number,
  name: string,
  life: number,
  headFrame: number,
  headIcon: number,
  occ: number,
];
export const positions = reply<readonly [rows: readonly Position[]]>(16819172);

export const [NO_EFFECT, WEAK, FRENZIED] = [0, 1, 2] as const;
export const resonance = reply<readonly [type: number, unused: number, name: string, npcId: number]>(16819173);
/** A floor is passed; after the last one, for which `next` is 0, comes the end of the run. */
export const floorOver =
  reply<readonly [ms: number, floor: number, next: number, members: readonly TeamMember[]]>(16819174);
/** What the run was worth: the floor that it has come to, in which realm, and how many entries it stands for. */
export type RunOver = readonly [unused: number, floor: number, realm: number, entries: number];
export const runOver = reply<RunOver>(16819175);

// ---- seals, arrays and spirit beasts

export type Seals = readonly [
  current: number,
  isSealed: boolean,
  levels: readonly (readonly [seal: number, level: number])[],
  power: number,
];
export const askCultivation = request(2139092, tuple(int));
export const seals = reply<Seals>(16819156);
export const raiseSeal = request(2139101, none);
export const sealRaised = reply<Code>(16819165);
export const unseal = request(2139102, none);
export const unsealed = reply<Code>(16819166);

export type ArrayRecord = readonly [slots: readonly ArraySlot[]];
export const arrays =
  reply<readonly [arrays: readonly (readonly [element: number, record: ArrayRecord])[], power: number]>(16819157);
/** A uid of 0 takes out what lies there. */
export const fillArray = request(2139099, tuple(int, listOf(tuple(int, int), 5)));
export const arrayFilled = reply<Code>(16819163);
export const raisePlaces = request(2139100, tuple(int));
export const placesRaised = reply<Code>(16819164);

export type Skins = readonly [
  levels: readonly (readonly [skinId: number, level: number])[],
  unused: number,
  shown: number,
];
export const skins = reply<Skins>(16819158);
export const raiseSkin = request(2139103, tuple(int));
export const skinRaised = reply<Code>(16819167);
/** 0 shows none. */
export const showSkin = request(2139104, tuple(int));
export const skinShown = reply<Code>(16819168);

// ---- guilds in their rankings

/** A guild, its sum, and the pieces of its flag. */
export type GuildPlace = readonly [
  id: string,
  name: string,
  levels: number,
  unused3: number,
  place: number,
  unused5: number,
  banner: number,
  shape: number,
  pattern: number,
];
