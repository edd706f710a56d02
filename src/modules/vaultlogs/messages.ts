import { int, listOf, none, reply, request, tuple } from "../../net/message";

/** [key, type, row of the child events, time, 1 when its award waits, progress, needed, task or 0] */
export type AdventureEvent = readonly [
  key: number,
  type: number,
  childId: number,
  /** 0 before a timed event has begun, then when it ends. */
  time: number,
  ready: number,
  done: number,
  need: number,
  taskId: number,
];

export const OPEN = 0;
export const READY = 1;
export const CLAIMED = 2;
export type Anecdote = readonly [taskId: number, done: number, state: number, time: number];

/** 0 waits to be claimed, 1 is claimed. */
export type Award = readonly [id: number, state: number];
export const CHAPTER_AWARD = 1;
export const FINAL_AWARD = 2;

export type TombInfo = readonly [
  events: readonly AdventureEvent[],
  nextTriggerTime: number,
  stamina: number,
  points: number,
  anecdotes: readonly Anecdote[],
  passed: number,
  chapterAwards: readonly Award[],
  finalAwards: readonly Award[],
];

export const askInfo = request(2101762, none);
export const info = reply<TombInfo>(16782026);
export const infoChanged = reply<TombInfo>(16782027);

export const buyStamina = request(2101763, none);
export const staminaBought = reply<readonly [code: number]>(16782028);
export const challenge = request(2101764, tuple(int));
export const challenged = reply<readonly [code: number]>(16782029);
export const claimEvent = request(2101765, tuple(int, int));
export const eventClaimed = reply<readonly [code: number]>(16782030);

export const REPLACED = 0;
export const REMOVED = 1;
export type EventChange = readonly [event: AdventureEvent, change: number, isNew: number];
export const eventChanged = reply<EventChange>(16782031);

/** The exchanges of the adventure shop that the player wants to be reminded of. */
export const setHints = request(2101766, tuple(listOf(int, 100)));
export const askHints = request(2101767, none);
export const hints = reply<readonly [ids: readonly number[]]>(16782032);
export const exchange = request(2101768, tuple(int));
export const exchanged = reply<readonly [code: number]>(16782033);

export const claimAward = request(2138352, tuple(int, int));
export const awardClaimed = reply<readonly [code: number, id: number, kind: number]>(16782036);
export const claimAnecdote = request(2138353, tuple(int));
export const anecdoteClaimed = reply<readonly [code: number, taskId: number]>(16782034);
export const startAnecdote = request(2138354, tuple(int));
export const anecdoteStarted = reply<readonly [code: number, taskId: number]>(16782038);
/** Ends the wait at once, for a price. */
export const finishAnecdote = request(2138355, tuple(int));
export const anecdoteFinished = reply<readonly [code: number, taskId: number]>(16782037);
