import { int, none, reply, request, tuple } from "../../net/message";

/** Who on the server was the first to kill a boss. His server and name stand in one text, with a full stop between. */
export type FirstKillRecord = readonly [
  unread: number,
  bossId: number,
  killerId: number,
  killer: string,
  icon: number,
  frame: number,
  occ: number,
  time: number,
  svip: number,
  vip: number,
];
/** Which of its rewards the player has taken. */
export type FirstKillClaims = readonly [bossId: number, asKiller: boolean, own: boolean, ofServer: boolean];
export type FirstKills = readonly [
  server: readonly FirstKillRecord[],
  claims: readonly FirstKillClaims[],
  killed: readonly number[],
];

export const askFirstKills = request(2138547, none);
/** Also comes after every change. */
export const firstKills = reply<readonly [records: FirstKills]>(16818423);

/** The kinds of rewards. */
export const [AS_KILLER, OWN, OF_SERVER] = [0, 1, 2];
export const claimFirstKill = request(2138548, tuple(int, int));
export const firstKillClaimed = reply<readonly [code: number, bossId: number, kind: number]>(16818424);

/** The player has struck the last blow at a boss that belonged to somebody else. */
export const lastHitAward = reply<readonly [rewards: readonly (readonly [itemId: number, count: number])[]]>(16818448);
