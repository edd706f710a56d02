import { int, listOf, none, reply, request, tuple } from "../../net/message";

/** What a position of a sect wears, 0 for nothing, and how far it is raised. */
export type SectPosition = readonly [position: number, level: number, itemId: number];

export type Sect = readonly [
  type: number,
  positions: readonly SectPosition[],
  isUnlocked: number,
  /** Levels of the soul skill and of the power skill. */
  skills: readonly [soul: number, power: number],
  power: number,
];

/** A level, by the kind of what has it. */
export type KindLevel = readonly [kind: number, level: number];

type Done = readonly [code: number];

/** Answered by the sects, the elixirs and the rewards. */
export const askSects = request(2138802, none);
/** All that are unlocked. */
export const sects = reply<readonly [sects: readonly Sect[]]>(16807424);
/** One position has changed, and the power of its sect with it. */
export const positionChanged = reply<readonly [type: number, position: SectPosition, power: number]>(16807425);
export const elixirs = reply<readonly [elixirs: readonly KindLevel[]]>(16807426);

export const askRewards = request(2138803, none);
/** Those that have been claimed. */
export const rewards = reply<readonly [ids: readonly number[]]>(16807443);
/** Claims all that are reached. */
export const claimRewards = request(2138804, none);
export const rewardsClaimed = reply<Done>(16807444);

/** Without the number of a piece in the bag the position is emptied. */
export const wear = request(2138805, tuple(int, int, int));
export const worn = reply<Done>(16807428);
export const wearAll = request(2138806, tuple(int));
export const allWorn = reply<Done>(16807429);
/** Raises the position whose next level costs least. */
export const raise = request(2138807, tuple(int));
export const raised = reply<Done>(16807427);
export const unlock = request(2138808, tuple(int));
export const unlocked = reply<Done>(16807445);
export const raiseSkill = request(2138809, tuple(int, int));
export const skillRaised = reply<Done>(16807446);

/** With a piece for each material slot, in their order. */
export const advance = request(2138810, tuple(int, listOf(int)));
export const advanced = reply<readonly [code: number, itemId: number]>(16807431);
export const convert = request(2138811, tuple(int, int));
export const converted = reply<Done>(16807432);
export const takeElixir = request(2138812, tuple(int));
export const elixirTaken = reply<Done>(16807430);

/** The player's rank of cultivation, and how far he is with the tasks of its stage. */
export const cultivation = reply<readonly [rank: number]>(16807440);
export const rankRaised = reply<Done>(16807433);
export const tasks = reply<readonly [stage: number, progress: readonly KindLevel[]]>(16807441);
export const stageFinished = reply<Done>(16807442);
