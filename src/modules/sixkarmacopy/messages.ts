import { int, none, reply, request, tuple } from "../../net/message";

/** What the player has and may still do today. */
export type Counters = readonly [might: number, fatigue: number, cheerRewards: number, cheers: number];
/** How the player stands to a sect: how far he has boosted it, who has given it most, whether a boost reward waits. */
export type SectState = readonly [boosts: number, topPlayer: string, isRewardWaiting: boolean];
export type CopyInfo = readonly [
  /** By sect, the first one first. */
  mights: readonly number[],
  counters: Counters,
  sects: readonly SectState[],
  mostBoosts: number,
  boostsToday: number,
  activeLevel: number,
  /** The sect that the player's guild has chosen; 0 for none. */
  guildSect: number,
];

export type DropRecord = readonly [
  time: number,
  mapId: number,
  occ: number,
  /** 2 when it was gathered. */
  kind: number,
  itemId: number,
  count: number,
];
export type FightRecord = readonly [
  time: number,
  mapId: number,
  killerId: number,
  killer: string,
  victimId: number,
  victim: string,
];

export const askCopyInfo = request(2138365, none);
/** Answers the question, and comes whenever the player's part of it changes. */
export const copyInfo = reply<CopyInfo>(16818429);
/** Which lords of the battlefield lie there now, what the player has found, and who has struck down whom. */
export const sixPaths =
  reply<
    readonly [
      locals: readonly (readonly [areaId: number, revives: number])[],
      unused: number,
      drops: readonly DropRecord[],
      fights: readonly FightRecord[],
    ]
  >(16818430);

export const boost = request(2138367, tuple(int));
export const boosted = reply<readonly [code: number, areaId: number]>(16818431);
export const claimBoost = request(2138368, tuple(int));
export const boostClaimed = reply<readonly [code: number, areaId: number]>(16818432);
/** Hands might to the sect whose cheer point this is. */
export const deliver = request(2138369, tuple(int));
export const delivered = reply<readonly [code: number, npcId: number]>(16818433);

export const askLines = request(2138370, tuple(int));
export const lines =
  reply<readonly [mapId: number, list: readonly (readonly [line: number, players: number])[]]>(16818428);
