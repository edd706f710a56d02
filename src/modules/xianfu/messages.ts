import { bool, int, none, reply, request, tuple } from "../../net/message";

type Pair = readonly [itemId: number, count: number];
type Done = readonly [code: number];

// ---- the estate

export type EstateInfo = readonly [
  level: number,
  herbs: number,
  rations: number,
  fengShui: number,
  tasksDone: number,
  activity: number,
  /** Indexes of the activity rewards that have been taken. */
  claimedGrades: readonly number[],
  herbsUsed: number,
  rationsUsed: number,
];
export type EstateLevel = readonly [level: number, tasksDone: number, claimedGrades: readonly number[]];
export type EstateProduce = readonly [
  herbs: number,
  rations: number,
  fengShui: number,
  activity: number,
  herbsUsed: number,
  rationsUsed: number,
];

export const askEstate = request(2100752, none);
export const estate = reply<EstateInfo>(16781116);
/** After a rise, a task that is done, a reward that is taken, and at midnight. */
export const levelChanged = reply<EstateLevel>(16781117);
export const produceChanged = reply<EstateProduce>(16781122);
export const raiseEstate = request(2138779, none);
export const estateRaised = reply<Done>(16781120);

// ---- buildings

/** Types 0 and 1 produce: at work, or with a yield that can be taken. */
export const [AT_WORK, READY] = [1, 2];
/** Types 2 to 4 are furnaces. */
export const [IDLE, SMELTING, SMELTED] = [0, 1, 2];

/** A smelt of a run. What came of it, 0 for a failure, is only told of a run that has ended. */
export type Smelt = readonly [product: number, made: number];

export type Building = readonly [
  type: number,
  level: number,
  /** How long it has produced since the last claim (ms); of furnaces the time at which the run ends. */
  time: number,
  state: number,
  output: number,
  bonus: number,
  total: number,
  /** One for each smelt of the run. */
  smelts: readonly Smelt[],
  unused: null,
  alsoUnused: null,
  smeltCount: number,
  /** Of furnace 2. */
  experience: number,
];

export const askBuildings = request(2138775, none);
export const buildings = reply<readonly [buildings: readonly Building[]]>(16781118);
export const askBuilding = request(2138776, tuple(int));
/** Also sent after every change. */
export const buildingsChanged = reply<readonly [buildings: readonly Building[]]>(16781119);
export const takeYield = request(2138780, tuple(int));
export const yieldTaken = reply<readonly [code: number, items: readonly Pair[]]>(16781121);
export const startSmelting = request(2138781, tuple(int, int, int));
export const smeltingStarted = reply<Done>(16781123);
export const finishSmelting = request(2138782, tuple(int));
export const smeltingFinished = reply<Done>(16781145);

// ---- spirit animals

export const [AT_HOME, AWAY, BACK] = [0, 1, 2];

export type Animal = readonly [
  exterior: number,
  id: number,
  unused: null,
  state: number,
  /** When the trip ends. */
  end: number,
  /** Where the last trip led, 0 before the first. */
  site: number,
  tripsToday: number,
];

export const askAnimal = request(2138777, tuple(int));
/** Nothing of an animal that hasn't come yet. */
export const animals = reply<readonly [animals: readonly Animal[]]>(16781124);
/** After every change. */
export const animalsChanged = reply<readonly [animals: readonly Animal[]]>(16781125);
export const sendAnimal = request(2138783, tuple(int, int, int, bool));
export const animalSent = reply<Done>(16781126);
export const takeTripReward = request(2138784, tuple(int));
export const tripRewardTaken = reply<readonly [code: number, items: readonly Pair[]]>(16781127);
export const finishTrip = request(2138785, tuple(int));
export const tripFinished = reply<Done>(16781129);
/** The site, and which of its two travel items. */
export const buyTravelItem = request(2138786, tuple(int, int));
export const travelItemBought = reply<Done>(16781135);

// ---- handbook

export type Handbook = readonly [
  entries: readonly (readonly [id: number, level: number])[],
  /** What is held for it; it doesn't lie in the bag. */
  materials: readonly Pair[],
];

export const askHandbook = request(2138772, none);
export const handbook = reply<Handbook>(16781130);
/** Only what has changed. */
export const handbookChanged = reply<Handbook>(16781131);
export const raiseEntry = request(2138789, tuple(int));
export const entryRaised = reply<Done>(16781132);

// ---- tasks

export const [TO_DO, DONE, PAID] = [0, 1, 2];

export type EstateTask = readonly [id: number, progress: number, state: number];

export const askTasks = request(2138773, none);
export const tasks = reply<readonly [tasks: readonly EstateTask[]]>(16781136);
/** Only what has changed. */
export const tasksChanged = reply<readonly [tasks: readonly EstateTask[]]>(16781137);
export const claimTask = request(2138790, tuple(int));
export const taskClaimed = reply<Done>(16781138);
/** By the index of the grade. */
export const claimGrade = request(2138791, tuple(int));
export const gradeClaimed = reply<Done>(16781139);

// ---- feng shui

/** The decoration of every slot; an id ends in its level. */
export type FengShui = readonly [level: number, decorations: readonly number[]];

export const askFengShui = request(2138774, none);
export const fengShui = reply<FengShui>(16781140);
/** After every change. */
export const fengShuiChanged = reply<FengShui>(16781141);
export const raiseDecoration = request(2138787, tuple(int));
export const decorationRaised = reply<Done>(16781142);

// ---- skills

export const askSkills = request(2138778, none);
/** Their ids end in their levels. Also sent after every change. */
export const skills = reply<readonly [ids: readonly number[]]>(16781143);
/** By the id that is held; one that ends in 0 isn't learnt yet. */
export const raiseSkill = request(2138788, tuple(int));
export const skillRaised = reply<Done>(16781144);

// ---- what goes on there

export type EstateEvent = readonly [
  /** 2 and 3: monsters; 4 and 5: something to gather. */
  kind: number,
  unused: number,
  end: number,
  wheel: number,
  /** Counted from 1. */
  ware: number,
];

export const event = reply<readonly [event: EstateEvent | null]>(16781133);
export const shop = reply<readonly [goods: readonly Pair[]]>(16781134);
