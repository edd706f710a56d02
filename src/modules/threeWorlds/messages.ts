import { int, reply, request, tuple } from "../../net/message";

type Items = readonly (readonly [itemId: number, count: number])[];

/** One who has fought a boss, and what it has brought him. */
export type BossRank = readonly [actor: readonly [id: number, name: string, rank: number], damage: number, Items];
export type BossRankRecord = readonly [bossId: number, entries: readonly BossRank[]];

/** Who had done most damage when the boss fell the last time. */
export const askBossRecord = request(2138546, tuple(int));
export const bossRecord = reply<readonly [record: BossRankRecord]>(16818422);
