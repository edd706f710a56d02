import type { Body } from "../../net/codec";
import { int, none, type Shape, tuple } from "../../net/message";
import { ClaimState } from "../widgets/Claimable";

/** How often a tier waits to be claimed, and how often it was. */
export type TierTimes = readonly [tierId: number, waiting: number, claimed: number];

/** How an event stands for a player. */
export interface Standing {
  readonly isRunning: boolean;
  /** Yuan or ingots. */
  readonly total: number;
  readonly tiers: readonly TierTimes[];
  /** On the server's clock. */
  readonly end: number;
  readonly openDay: number;
  /** The line of growth that the server ranks by points meanwhile. */
  readonly line?: number;
  /** Days that count, by the grades of an event that has some. */
  readonly days: readonly number[];
  /** Days that are over without their payment and can still be made up for, by grades. */
  readonly missing: readonly number[];
}

/** How the messages of an event say all this. Both sides read it here. */
export interface Form {
  write(standing: Standing, now: number): Body;
  read(told: Body, now: number): Standing;
  /** What the request for it carries, if anything. */
  readonly asked: Shape<Body>;
  readonly question: [] | [body: readonly number[]];
  readonly claimed: Shape<readonly number[]>;
  /** What a claim names its tier by; by nothing if it takes all that waits. */
  nameOf(tierId: number): readonly number[];
  idOf(name: readonly number[]): number;
}

/** Tiers have numbers that carry their grade: 203 is the third day of grade 2. */
const GRADE = 100;

/** Stands for every tier that waits. */
export const ALL = 0;

const nothing: Standing = { isRunning: true, total: 0, tiers: [], end: 0, openDay: 0, days: [], missing: [] };
const stateOf = ([, waiting, claimed]: TierTimes): ClaimState =>
  waiting > 0 ? ClaimState.ready : claimed > 0 ? ClaimState.claimed : ClaimState.notYet;
const timesBy = (id: number, state: number): TierTimes => [
  id,
  state === ClaimState.ready ? 1 : 0,
  state === ClaimState.claimed ? 1 : 0,
];

type Rows = readonly (readonly [tierId: number, state: number])[];
const rowsOf = (tiers: readonly TierTimes[]): Rows => tiers.map((tier) => [tier[0], stateOf(tier)]);
const tiersOf = (rows: Rows): TierTimes[] => rows.map(([id, state]) => timesBy(id, state));

function form<T extends Body>(
  write: (standing: Standing, now: number) => T,
  read: (told: T, now: number) => Partial<Standing>,
  naming: Partial<Form> = {},
): Form {
  return {
    write,
    read: (told, now) => ({ ...nothing, ...read(told as T, now) }),
    asked: none,
    question: [],
    claimed: tuple(int),
    nameOf: (tierId) => [tierId],
    idOf: ([tierId = 0]) => tierId,
    ...naming,
  };
}

/** A sum that grows, and tiers along it. */
export const sums = form<readonly [give: number, total: number, rows: Rows, end: number]>(
  ({ total, tiers, end }) => [1, total, rowsOf(tiers), end],
  ([, total, rows, end]) => ({ total, tiers: tiersOf(rows), end }),
);

/** The same during the first days of a server. */
export const openingSums = form<
  readonly [give: number, total: number, rows: Rows, leftMs: number, openDay: number] | null
>(
  ({ total, tiers, end, openDay }, now) => [1, total, rowsOf(tiers), Math.max(0, end - now), openDay],
  (told, now) => {
    if (!told) return {};
    const [, total, rows, left, openDay] = told;
    return { total, tiers: tiersOf(rows), end: left + now, openDay };
  },
);

/** One reward for each day. */
export const nodes = form<readonly [unused: number, rows: Rows]>(
  ({ tiers }) => [0, rowsOf(tiers)],
  ([, rows]) => ({ tiers: tiersOf(rows) }),
);

/** Days with a payment, in grades by its height. */
export const grades = form<
  readonly [
    give: number,
    total: number,
    rows: readonly (readonly [grade: number, day: number, state: number])[],
    end: number,
    days: readonly number[],
    startDay: number,
    missing: readonly number[],
  ]
>(
  ({ total, tiers, end, days, openDay, missing }) => [
    1,
    total,
    tiers.map((tier) => [Math.floor(tier[0] / GRADE), tier[0] % GRADE, stateOf(tier)]),
    end,
    days,
    openDay,
    missing,
  ],
  ([, total, rows, end, days, openDay, missing]) => ({
    total,
    end,
    days,
    openDay,
    missing,
    tiers: rows.map(([grade, day, state]) => timesBy(grade * GRADE + day, state)),
  }),
  {
    claimed: tuple(int, int),
    nameOf: (tierId) => [Math.floor(tierId / GRADE), tierId % GRADE],
    idOf: ([grade = 0, day = 0]) => grade * GRADE + day,
  },
);

/** Payments of one sum: each earns a claim, up to a limit. */
export const singles = form<
  readonly [
    isRunning: boolean,
    end: number,
    tiers: readonly (readonly [tierId: number, waiting: number, reached: number])[],
  ]
>(
  ({ isRunning, end, tiers }) => [
    isRunning,
    end,
    tiers.map(([id, waiting, claimed]) => [id, waiting, waiting + claimed]),
  ],
  ([isRunning, end, rows]) => ({
    isRunning,
    end,
    tiers: rows.map(([id, waiting, reached]) => [id, waiting, reached - waiting]),
  }),
);

/** Festivals tell their edition first; all editions have the same tiers. */
const EDITION = 1;

export const festivalSums = form<readonly [edition: number, unused: number, end: number, total: number, rows: Rows]>(
  ({ total, tiers, end }) => [EDITION, 0, end, total, rowsOf(tiers)],
  ([, , end, total, rows]) => ({ total, tiers: tiersOf(rows), end }),
);

/** The same for one of several functions, which stands in each message. */
export const sumsOfFunction = (funcId: number): Form =>
  form<readonly [funcId: number, edition: number, unused: number, end: number, total: number, rows: Rows]>(
    ({ total, tiers, end }) => [funcId, EDITION, 0, end, total, rowsOf(tiers)],
    ([, , , end, total, rows]) => ({ total, tiers: tiersOf(rows), end }),
    {
      asked: tuple(int),
      question: [[funcId]],
      claimed: tuple(int, int),
      nameOf: (tierId) => [funcId, tierId],
      idOf: ([, tierId = 0]) => tierId,
    },
  );

/** Payments of one sum, with one claim for all of them. */
export const festivalSingles = form<
  readonly [edition: number, unused: number, end: number, tiers: readonly TierTimes[]]
>(
  ({ tiers, end }) => [EDITION, 0, end, tiers.map(([id, waiting, claimed]) => [id, claimed, waiting])],
  ([, , end, tiers]) => ({ end, tiers: tiers.map(([id, claimed, waiting]) => [id, waiting, claimed]) }),
  { claimed: tuple(), nameOf: () => [], idOf: () => ALL },
);

/** What goes on beside the ranking by points: the line that is ranked, how long, and whether it is over. */
type Soaring = readonly [line: number, leftMs: number, endFlag: number];
const soaringOf = ({ line = 0, end, isRunning }: Standing, now: number): Soaring => [
  line,
  end - now,
  isRunning ? 0 : 1,
];

export const soaringSums = form<readonly [unused: number, total: number, rows: Rows, soaring: Soaring]>(
  (standing, now) => [0, standing.total, rowsOf(standing.tiers), soaringOf(standing, now)],
  ([, total, rows, [line, left, endFlag]], now) => ({
    total,
    line,
    tiers: tiersOf(rows),
    end: left + now,
    isRunning: endFlag === 0,
  }),
);

export const soaringSingles = form<readonly [unused: number, tiers: readonly TierTimes[], soaring: Soaring]>(
  (standing, now) => [
    0,
    standing.tiers.map(([id, waiting, claimed]) => [id, claimed, waiting]),
    soaringOf(standing, now),
  ],
  ([, tiers, [line, left, endFlag]], now) => ({
    line,
    end: left + now,
    isRunning: endFlag === 0,
    tiers: tiers.map(([id, claimed, waiting]) => [id, waiting, claimed]),
  }),
);

/** Events of merged servers name no row when they claim: all that waits is paid. */
const takesAll: Partial<Form> = { claimed: tuple(), nameOf: () => [], idOf: () => ALL };
type Merged = readonly [
  leftMs: number,
  amount: number,
  rows: readonly (readonly [rowId: number, state: number, used: number])[],
];
const merged = (amountOf: (standing: Standing) => number): Form =>
  form<Merged>(
    (standing, now) => [
      standing.end - now,
      amountOf(standing),
      standing.tiers.map((tier) => [tier[0], stateOf(tier), tier[2]]),
    ],
    ([left, amount, rows], now) => ({
      end: left + now,
      total: amount,
      days: [amount],
      tiers: rows.map(([id, state, used]) => [id, state === ClaimState.ready ? 1 : 0, used]),
    }),
    takesAll,
  );
export const mergedSums = merged(({ total }) => total);
export const mergedDays = merged(({ days }) => days[0] ?? 0);
