import { int, reply, request, tuple } from "../../net/message";

type Items = readonly (readonly [itemId: number, count: number])[];

/** 1 for what stands on the left, 2 for what stands on the right. */
export const answerQuestion = request(0x400173, tuple(int, int));

export const question =
  reply<
    readonly [
      id: number,
      text: string,
      left: string,
      right: string,
      end: number,
      /** How many have been asked, this one too. */
      number: number,
      all: number,
      quizEnd: number,
    ]
  >(0x1000027);
/** Who stays is paid for his time, up to the longest. */
export const hanging = reply<readonly [runs: boolean, usedMs: number, longestMs: number]>(0x1000028);
export const quizRewards = reply<readonly [Items]>(0x1000029);
export const quizOver = reply<readonly []>(0x1000030);
