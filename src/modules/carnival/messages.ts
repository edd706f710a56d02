import { int, type MessageId, none, reply, request, tuple } from "../../net/message";

type Code = readonly [code: number];
export type CarnivalTask = readonly [taskId: number, progress: number, state: number];
/** The carnival says its cycle, the round and the points; what stands at 6 and 8 differs between its two editions. */
export type CarnivalData = readonly [
  packs: readonly (readonly [packId: number, times: number])[],
  tasks: readonly CarnivalTask[],
  boxes: readonly [last: number],
  cycle: number,
  round: number,
  leftMs: number,
  /** The later edition: when its ranking ends, in seconds. */
  rankEnd: number,
  points: number,
  /** The first edition: when its ranking ends, in seconds; the later one: which ranking it is. */
  rank: number,
];

const edition = (firstRequest: number, firstReply: number) => ({
  ask: request(firstRequest, none),
  buyPack: request(firstRequest + 1, tuple(int)),
  claimTask: request(firstRequest + 2, tuple(int)),
  exchangeBox: request(firstRequest + 3, tuple(int)),
  data: reply<CarnivalData | null>(firstReply),
  sourceChanged: reply<null>(firstReply + 1),
  packBought: reply<Code>(firstReply + 2) as MessageId<Code>,
  taskClaimed: reply<Code>(firstReply + 3) as MessageId<Code>,
  boxExchanged: reply<Code>(firstReply + 4) as MessageId<Code>,
});
export type CarnivalMessages = ReturnType<typeof edition>;

/** The carnival of a server's first two weeks, and the one that comes back later. */
export const editions = [edition(2118144, 16802817), edition(2121736, 16806003)] as const;

/** What everybody gets for all that the whole server has bought. */
export const askRebate = request(2118148, none);
export const rebate =
  reply<readonly [total: number, rows: readonly (readonly [rowId: number, state: number])[]]>(16802822);
export const claimRebate = request(2118149, none);
export const rebateClaimed = reply<Code>(16802823);
