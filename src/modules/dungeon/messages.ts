import { bool, int, none, reply, request, tuple } from "../../net/message";

type Items = readonly (readonly [id: number, count: number])[];
type At = readonly [column: number, row: number];

// ---- in and out

export const entryRefused = reply<readonly [code: number]>(16818317);
/** From a floor that is won to the next. */
export const enterNextLevel = request(2138261, none);

// ---- the fight

/** [how long it may still take, in ms] */
export const fightBegins = reply<readonly [ms: number]>(16818318);
/** What one unit has done in a fight. */
export type UnitStatistics = readonly [headIcon: number, occ: number, damage: number];
/** What the player's own units have done; comes before the end of the copy. */
export const ownStatistics =
  reply<readonly [role: UnitStatistics, partners: readonly UnitStatistics[], pet: UnitStatistics | null]>(16818319);
/** How a copy has ended, what it brought, and what results of its kind show besides. */
export type Ending = readonly [hasWon: boolean, rewards: Items, more: readonly number[]];
export const copyEnded = reply<Ending>(16818316);
/** How many waves the copy has, and which one this is; the first is 1. */
export const waveComes = reply<readonly [waves: readonly [all: number, now: number]]>(16818335);
export const bossComes = reply<readonly []>(16818336);
/** A boss has left a coffin to somebody, and this is in it. */
export const coffinLeft = reply<readonly [bossRole: number, occ: number, cell: At, contents: Items]>(16818337);
export const ownersChanged =
  reply<readonly [list: readonly (readonly [bossId: number, ownerId: number, owner: string])[]]>(16818338);
export type MvpMember = readonly [
  id: number,
  name: string,
  occ: number,
  headIcon: number,
  headFrame: number,
  vip: number,
  freeVip: number,
  damage: number,
];
/** A team has killed a boss, in so many ms. */
export type MvpWin = readonly [ms: number, members: readonly MvpMember[], bossId: number];
export const mvpWin = reply<MvpWin>(16818339);
/** Stars that can still be had, and when there will be one less, on the server's clock. */
export const starsLeft = reply<readonly [stars: number, end: number]>(16818340);

export const COPPER_INSPIRES = 1;
export const INGOT_INSPIRES = 2;
export type Inspiration = readonly [type: number, times: number, share: number, state: number];
export const inspire = request(2138259, tuple(int));
export const inspired = reply<readonly [code: number]>(16818323);
export const inspirations = reply<readonly [list: readonly Inspiration[]]>(16818324);

// ---- attempts

/** What is left of a copy today, by map. */
export type TimesRow = readonly [
  mapId: number,
  difficulty: number,
  unused: number,
  best: number,
  stars: number,
  challenges: number,
  left: number,
  sweeps: number,
  sweepsLeft: number,
  passed: boolean,
  unused2: number,
];
export const askTimes = request(2138256, none);
/** All rows; also comes after every change and at midnight. */
export const times = reply<readonly [rows: readonly TimesRow[]]>(16818320);
export const sweep = request(2138257, tuple(int));
export const swept = reply<readonly [code: number]>(16818321);
export const buyTimes = request(2138258, tuple(int));
export const timesBought = reply<readonly [code: number]>(16818322);
export const claimAward = request(2138262, tuple(int, int, int));
export const awardClaimed = reply<readonly [code: number]>(16818326);
export const claimJoinAward = request(2138263, none);
export const joinAwardClaimed = reply<readonly [code: number]>(16818327);
export const joinAwards = reply<readonly [list: readonly (readonly [tier: number, state: number])[]]>(16818328);

// ---- bosses

export type BossRow = readonly [
  id: number,
  killer: readonly [name: string, icon: number, frame: number, occ: number],
  state: readonly [dead: boolean, life: number, revives: number, contenders: number, stateEnd: number, factor: number],
  cell: At,
  /** 1 for a place to gather at. */
  kind: number,
];
export type BossTimes = readonly [sceneType: number, most: number, left: number, next: number];
export type Switch = readonly [id: number, on: boolean];
export type Damage = readonly [id: number, name: string, damage: number, icon: number, occ: number, frame: number];
export type SceneState = readonly [sceneType: number, unused: number, state: number, next: number];

/** Answers the question, and comes whenever some of them change. */
export const bosses = reply<readonly [rows: readonly BossRow[]]>(16818329);
export const askBosses = request(2138265, none);
export const askBossTimes = request(2138266, none);
export const bossTimes = reply<readonly [list: readonly BossTimes[]]>(16818330);
/** Both switches are answered with the whole list, which also comes after the login. */
export const followBoss = request(2138267, tuple(int, bool));
export const followedBosses = reply<readonly [list: readonly Switch[]]>(16818331);
export const fightBosses = request(2138268, tuple(int, bool));
export const foughtBosses = reply<readonly [list: readonly Switch[]]>(16818332);
export const askRanking = request(2138269, tuple(int));
/** Who has done most damage to the boss of the scene, the best first. */
export const ranking = reply<readonly [list: readonly Damage[]]>(16818333);
/** Whether the first boss of the field still waits for this player alone; comes after the login and when he has won. */
export const firstBoss = reply<readonly [waits: boolean]>(16818471);
/** 1 announced, 2 open, 3 over, and when that changes. */
export const sceneStates = reply<readonly [list: readonly SceneState[]]>(16818334);
