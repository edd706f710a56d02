import { int, reply, request, tuple } from "../../net/message";

/** 0 not reached, 1 claimable, 2 claimed. */
export type PassAward = readonly [level: number, normal: number, extra: number];
export type PassProgress = readonly [passId: number, level: number, exp: number];

export const askBattlePass = request(2109505, tuple(int));
/** Also whenever the player has come to a new level of the pass. */
export const battlePass =
  reply<
    readonly [
      progress: readonly PassProgress[] | null,
      awards: readonly PassAward[],
      hasToken: boolean,
      passId: number,
      /** When the pass begins anew; 0 for never. */
      end: number,
    ]
  >(16794432);
/** Everything that waits. */
export const claimBattlePass = request(2109506, tuple(int));
export const battlePassAwards = reply<readonly [passId: number, awards: readonly PassAward[]]>(16794433);
export const battlePassClaimed = reply<readonly [code: number]>(16794434);
