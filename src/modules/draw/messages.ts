import { int, none, reply, request, tuple } from "../../net/message";

export type Reward = readonly [itemId: number, count: number];

/** 0 asks how all pools stand. */
export const askPool = request(2105824, tuple(int));
export type PoolState = readonly [pool: number, draws: number, chosen: number];
export const poolState =
  reply<readonly [code: number, ...PoolState, all: readonly PoolState[], draws: number]>(16786304);
/** Draws 1, 10 or 100 times. */
export const draw = request(2105825, tuple(int, int));
export const drawn = reply<readonly [code: number, pool: number, count: number, rewards: readonly Reward[]]>(16786305);
export const chooseUnit = request(2105826, tuple(int));
export const unitChosen = reply<readonly [code: number]>(16786306);

/** Points, bad luck and good luck; then what has been taken for them. */
export const askGifts = request(2105829, tuple());
export const gifts =
  reply<
    readonly [code: number, counters: readonly number[], taken: readonly (readonly [type: number, gift: number])[]]
  >(16786309);
export const claimGift = request(2105830, tuple(int, int));
export const giftClaimed = reply<readonly [code: number, type: number, gift: number]>(16786310);

export type SpaceProgress = readonly [
  gift: number,
  progress: readonly (readonly [kind: number, reached: number, needed: number])[],
];
export const askSpaceGifts = request(2110064, tuple());
export const spaceGifts =
  reply<readonly [code: number, taken: readonly number[], progress: readonly [readonly SpaceProgress[]], end: number]>(
    16794960,
  );
export const claimSpaceGift = request(2110065, tuple(int));
export const spaceGiftClaimed = reply<readonly [code: number]>(16794961);

export const drawCoins = reply<readonly [amount: number, source: number]>(16778126);

export const openBox = request(2139660, tuple(int));
export const boxOpened = reply<readonly [code: number, rewards: readonly Reward[]]>(16819724);
export const askBoxes = request(2139661, none);
export const boxProgress = reply<readonly [progress: number]>(16819725);
