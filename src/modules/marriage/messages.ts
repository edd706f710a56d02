import type { Value } from "../../net/codec";
import { bool, int, listOf, none, reply, request, tuple } from "../../net/message";

/** How couples, suitors and opponents show a player. */
export type ShowRow = readonly [
  /** 0 for nobody. */
  id: number,
  occ: number,
  weapon: number,
  wing: number,
  unused4: Value,
  name: string,
  /** The same as 2, as the world has it. */
  worldWeapon: number,
  clothes: number,
  unused8: Value,
  unused9: Value,
  unused10: Value,
  /** The dragon of the gauntlet. */
  dragon: number,
  tattoo: number,
  fight: number,
  unused14: Value,
  unused15: Value,
  unused16: Value,
  unused17: Value,
  unused18: Value,
  guild: string,
  unused20: Value,
  unused21: Value,
  unused22: Value,
  headIcon: number,
  headFrame: number,
  ...more: Value[],
];

export const TaskState = { running: 0, claimable: 1, claimed: 2 } as const;

export type Child = readonly [id: number, star: number];
/** Where a child helps in battle; unlocked is 0 or 1, child 0 for none. */
export type WarSlot = readonly [slot: number, unlocked: number, child: number];
export type RingSkill = readonly [id: number, level: number, point: number];
/** The ring: blessing gathered for the next star. */
export type RingBless = readonly [
  unused0: Value,
  blessing: number,
  star: number,
  skills: readonly RingSkill[],
  fight: number,
];
export type RingRefine = readonly [kind: number, level: number, blessing: number];
export type RingSkin = readonly [id: number, level: number, fight: number, refines: readonly RingRefine[]];
export type RingSkins = readonly [shown: number, skins: readonly RingSkin[]];
export type DailyTask = readonly [id: number, state: number, progress: number];
/** The state is that of both; the rest is what each of them has done. */
export type LifetimeTask = readonly [id: number, state: number, own: number, partner: number];
/**
 * The level that the couple is at, and the least that it has left of this boss's life, from 0 to 1. Topped is 1 when the
 * last boss has fallen.
 */
export type Trial = readonly [kind: number, life: number, level: number, topped: number, attemptsLeft: number];
/** State 1: the gift has been bought. */
export type Gift = readonly [id: number, state: number];

/** All that the server keeps of a player's marriage, partner or not. */
export type CoupleData = readonly [
  fight: number,
  partner: ShowRow | null,
  warSlots: readonly WarSlot[],
  children: readonly Child[],
  ring: RingBless | null,
  ringSkins: RingSkins | null,
  dailyTasks: readonly DailyTask[],
  trials: readonly Trial[],
  /** Who has proposed to the player. */
  suitors: readonly ShowRow[],
  gifts: readonly Gift[],
  unused10: null,
  unused11: null,
  unused12: null,
  lifetimeTasks: readonly LifetimeTask[],
];

type Code = readonly [code: number];
type ItemCounts = readonly (readonly [itemId: number, count: number])[];

export const askMarriage = request(2138872, none);
/** Whenever something of it has changed; before the reply to the request that has changed it. */
export const marriageData = reply<CoupleData>(16801799);

// ---- finding each other

/** Tags count from 1. */
export type PoolEntry = readonly [unused0: Value, publisher: ShowRow, tags: readonly number[]];
export const askPool = request(2138874, none);
export const pool = reply<readonly [entries: readonly PoolEntry[]]>(16801801);
export const publishSelf = request(2138875, tuple(listOf(int, 3)));
export const selfPublished = reply<Code>(16801814);

/** Forced: a token in place of the other's answer. */
export const propose = request(2138876, tuple(int, bool));
export const proposed = reply<Code>(16801793);
export const Answer = { refuse: 0, agree: 1 } as const;
export const answerProposal = request(2138877, tuple(int, int));
export const proposalAnswered = reply<Code>(16801800);
/** Two players have become a couple; everybody hears of it. */
export const newCouple = reply<readonly [first: ShowRow, second: ShowRow]>(16801813);
export const divorce = request(2138878, tuple(int));
export const divorced = reply<Code>(16818942);

// ---- tasks

export const claimDailyTask = request(2138879, tuple(int));
export const dailyTaskClaimed = reply<readonly [code: number, task: number]>(16801798);
export const claimLifetimeTask = request(2138880, tuple(int));
export const lifetimeTaskClaimed = reply<readonly [code: number, task: number]>(16801816);

// ---- children

/** Brings a child into the family, or raises it by a star. */
export const raiseChild = request(2138881, tuple(int));
export const childRaised = reply<readonly [code: number, child: number, star: number]>(16801795);
/** Child 0 empties the slot. */
export const sendChildToWar = request(2138882, tuple(int, int));
export const childSentToWar = reply<Code>(16801794);

// ---- the ring

export const Bless = { once: 0, toNextStar: 1 } as const;
export const blessRing = request(2138883, tuple(int));
export const ringBlessed = reply<Code>(16801796);
export const raiseRingSkin = request(2138884, tuple(int));
export const ringSkinRaised = reply<Code>(16801797);
export const showRingSkin = request(2138885, tuple(int));
export const ringSkinShown = reply<readonly [code: number, shown: number]>(16801809);
export const refineRing = request(2138886, tuple(int, int));
export const ringRefined = reply<Code>(16801815);

// ---- contests

export const BoxState = { waiting: 0, taken: 1 } as const;
/** The run is over with the third fight that the couple has lost. */
export type Sparring = readonly [
  level: number,
  winsOfRun: number,
  lossesOfRun: number,
  wins: number,
  boxes: readonly (readonly [id: number, state: number])[],
];
export const askContests = request(2138873, none);
export const contests = reply<readonly [sparring: Sparring, trials: readonly Trial[]]>(16801802);

export const joinSparring = request(2138887, none);
export const sparringJoined = reply<Code>(16801807);
export const findOpponents = request(2138888, none);
export const searchStarted = reply<Code>(16801810);
export const Match = { searching: -1, none: 0, couple: 1, monster: 2 } as const;
export type Opponent = readonly [unused0: Value, unused1: Value, unused2: Value, unused3: Value, show: ShowRow];
export const opponentsFound =
  reply<readonly [match: number, opponents: readonly Opponent[] | null, level: number]>(16801808);
/** All that the player has dealt in this fight. */
export const sparringDamage = reply<readonly [damage: number]>(16801806);
/** Always 0: the server knows which boxes wait. */
export const claimSparringBox = request(2138889, tuple(int));
export const sparringBoxClaimed = reply<readonly [code: number, box: number]>(16801805);

export type CoupleRank = readonly [
  unused0: Value,
  unused1: Value,
  score: number,
  unused3: Value,
  /** 0: not ranked. */
  place: number,
  names: readonly string[],
];
export const askSparringRanks = request(2138890, none);
export const sparringRanks =
  reply<
    readonly [
      rows: readonly CoupleRank[],
      /** The first couple. */
      figures: readonly (ShowRow | null)[],
      rankType: number,
      own: CoupleRank | null,
    ]
  >(16801812);

export const sweepTrial = request(2138891, tuple(int));
export const trialSwept = reply<readonly [code: number, rewards: ItemCounts]>(16801804);
export const enterTrial = request(2138892, tuple(int));
