import { int, none, reply, request, tuple } from "../../net/message";

/** Counts levels from 1; the last moment is on the server's clock. */
export type BossCopy = readonly [level: number, timesLeft: number, revives: number];
type Copies = readonly [list: readonly BossCopy[]];

export const askPersonalBosses = request(2097955, none);
export const personalBosses = reply<Copies>(16818417);
/** Only those that have changed. */
export const personalBossesChanged = reply<Copies>(16818418);
export const askStoryBosses = request(2138543, none);
export const storyBosses = reply<Copies>(16818419);
export const storyBossesChanged = reply<Copies>(16818420);

export const [PERSONAL, STORY] = [0, 1];
export const sweepBosses = request(2138545, tuple(int));
export const bossesSwept = reply<readonly [code: number]>(16818421);
