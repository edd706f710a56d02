import { int, reply, request, tuple } from "../../net/message";

/** Somebody in the mine; the best stand first. */
export type Miner = readonly [
  id: number,
  name: string,
  crystals: number,
  unused3: null,
  isThere: boolean,
  guildId: number,
  /** Has left the contest for good: nobody looks for him, and he leads nothing. */
  isOut: boolean,
];
export type MinerGuild = readonly [name: string, crystals: number];
/** 0: the player has won them, 1: the other one has. */
export type Plunder = readonly [kind: 0 | 1, name: string, crystals: number];

export const askPlunders = request(2138997, tuple(int));
export const plunders = reply<readonly [readonly Plunder[]]>(16819061);
export const claimAward = request(2138998, tuple(int));
export const awardClaimed = reply<readonly [code: number]>(16819062);
export const miners =
  reply<
    readonly [
      players: readonly Miner[],
      guilds: readonly MinerGuild[],
      /** The player's crystals, and how far he is towards the next award. */
      score: readonly [crystals: number, reached: number, need: number],
      isBossOver: boolean,
    ]
  >(16819063);
export const ownMine =
  reply<
    readonly [
      kills: number,
      /** Whom the player has just struck down; "" for nobody. */
      victim: string,
      blessings: number,
      inspired: number,
      /** Awards that wait, and those that have been taken. */
      awards: readonly number[],
      claimed: readonly number[],
    ]
  >(16819064);
export const inspireGuild = request(0x500003, tuple(int, int));
export const guildInspired = reply<readonly [code: number]>(16819065);
