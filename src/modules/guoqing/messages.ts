/*
 * Declares the messages for feeding the festival pet, reading feeding records, claiming growth,
 * sharing, and refining pets with pills and a skill. The ids of requests and replies rise in step:
 * `feed` is 2139378 and `fed` 16819442, each the second of its row, so a new pair has to keep both
 * rows aligned. Payloads are plain tuples, in which a field is known by its position alone.
 */
import { int, none, reply, request, tuple } from "../../net/message";

type Items = readonly (readonly [itemId: number, count: number])[];

/** How the festival's pet grows. State of a reward: 0 waiting, 1 not reached, 2 claimed. */
export type FeedingState = readonly [
  score: number,
  end: number,
  rewards: readonly (readonly [reward: number, state: number])[],
];
export const askFeeding = request(2139377, none);
export const feeding = reply<FeedingState>(16819441);
export const feed = request(2139378, tuple(int, int));
/**
 * Unlike the other replies that carry a code, this one also brings rewards and growth.
 */
export const fed = reply<readonly [code: number, rewards: Items, growth: number]>(16819442);

export type FeedingRecord = readonly [name: string, itemId: number, count: number, growth: number];
/** 0 the player's own, 1 of the whole server. */
export const askRecords = request(2139379, tuple(int));
/**
 * The list is the single field of the message, so a reader unpacks `[records]` before going
 * through the rows.
 */
export const records = reply<readonly [records: readonly FeedingRecord[]]>(16819443);
export const claimGrowth = request(2139380, tuple(int));
export const growthClaimed = reply<readonly [code: number]>(16819444);
export const shareFeeding = request(2139381, none);
export const feedingShared = reply<readonly [code: number]>(16819445);

/** What refining and pills have made of a pet. */
export type RefinedPet = readonly [pet: number, level: number, pills: readonly number[], skillLevel: number];
export const askRefining = request(2139382, none);
export const refining = reply<readonly [pets: readonly RefinedPet[]]>(16819446);
export const raisePet = request(2139383, tuple(int));
export const petRaised = reply<readonly [code: number]>(16819447);
export const eatPills = request(2139384, tuple(int, int, int));
export const pillsEaten = reply<readonly [code: number]>(16819448);
export const learnPillSkill = request(2139385, tuple(int));
export const pillSkillLearnt = reply<readonly [code: number]>(16819449);
