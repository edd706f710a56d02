import type { Value } from "../../net/codec";
import { int, none, reply, request, tuple } from "../../net/message";

export type RankRow = readonly [
  id: number,
  occ: number,
  name: string,
  /** Above 0 it counts in place of the free one. */
  svip: number,
  place: number,
  value: number,
  vip: number,
  headFrame: number,
  headIcon: number,
  second: number,
];
type Ranking = readonly [rankType: number, serverType: number];

export const askRank = request(2138292, tuple(int, int));
/** The whole list, the first place first. */
export const rank = reply<readonly [...of: Ranking, rows: readonly RankRow[]]>(16818356);

/** How somebody in a ranking looks. */
export type RankLook = readonly [
  unused0: null,
  clothes: number,
  weapon: number,
  wing: number,
  unused4: null,
  unused5: null,
  unused6: null,
  occ: number,
  petStar: number,
  mountStar: number,
  unused10: null,
  dragon: number,
  tattoo: number,
];
export const askRankLook = request(2138903, tuple(int, int));
export const rankLook = reply<readonly [look: RankLook, actorId: number]>(16818967);

export const askOwnRecord = request(2138904, none);
/** The milestones whose rewards the player has taken, and his likes of today by category. */
export const ownRecord =
  reply<
    readonly [
      taken: readonly number[],
      likes: readonly (readonly [category: number, count: number])[],
      likesLeft: number,
    ]
  >(16818968);

export const like = request(2138905, tuple(int, int));
export const liked = reply<readonly [code: number, category: number, likesLeft: number]>(16818969);

export const askBreakdown = request(2138906, none);
export const breakdown =
  reply<readonly [code: number, experience: readonly number[], power: readonly number[]]>(16818970);

export const askOwnRank = request(2138907, tuple(int, int));
/** Position 0: not ranked. */
export const ownRank = reply<readonly [rankType: number, position: number, value: number]>(16818971);

/** Milestones that somebody has reached. */
export const milestones =
  reply<
    readonly [
      serverType: number,
      reached: readonly (readonly [actorId: number, name: string, time: number, id: number])[],
    ]
  >(16818972);
export const claimMilestones = request(2138909, tuple(int, int));
export const milestonesClaimed =
  reply<readonly [code: number, rewards: readonly (readonly [itemId: number, count: number])[]]>(16818973);

export type RankChange = readonly [rankType: number, before: number, now: number];
export const rankChanged = reply<readonly [changes: readonly RankChange[]]>(16818974);

/** How a player stands in the ranking of the nine doors: [0 id, 1 occupation, 23 head frame, 24 head icon]. */
type Head = readonly Value[];
export const nineDoors =
  reply<
    readonly [
      entries: readonly (readonly [unused0: Value, name: string, value: number, unused3: Value, head: Head | null])[],
    ]
  >(16818975);
export type GuildRank = readonly [guildId: string, name: string, score: number];
export const guildRanks = reply<readonly [...of: Ranking, rows: readonly GuildRank[]]>(16818976);
