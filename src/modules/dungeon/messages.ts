import { reply } from "../../net/message";

/** How a copy has ended, and what it brought. */
export const copyEnded =
  reply<readonly [hasWon: boolean, rewards: readonly (readonly [id: number, count: number])[]]>(16818316);
export const entryRefused = reply<readonly [code: number]>(16818317);
/** [moment at which the fight is over, on the server's clock] */
export const fightBegins = reply<readonly [end: number]>(16818318);
