import { int, reply, request, tuple } from "../../net/message";

export type RankRow = readonly [
  id: number,
  occ: number,
  name: string,
  vip: number,
  place: number,
  value: number,
  freeVip: number,
  headFrame: number,
  headIcon: number,
  second: number,
];
type Ranking = readonly [rankType: number, serverType: number];

export const askRank = request(2138292, tuple(int, int));
/** The whole list, the first place first. */
export const rank = reply<readonly [...of: Ranking, rows: readonly RankRow[]]>(16818356);
