/*
 * Builds a treasure wheel out of its description: rotaryTable sets up the stored part, registers
 * the answers to the wheel's messages and hands the part back for the caller to read or fill. A
 * draw goes from the weighted prizes past the checks for room and payment to points, gifts and the
 * hook of the wheel. The score raised there decides which milestones are ready, and these are
 * either claimed by request or passed on through sendsUnclaimed.
 */
import { DuobaoWeightCfg, type WheelPrize } from "../../src/modules/config/DuobaoWeightCfg";
import { INGOT } from "../../src/modules/player/currencies";
import type { Note, WheelMessages } from "../../src/modules/rotary_table_soraing/messages";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { type Period, periodPart } from "../game/periods";
import { NO_BOUND_INGOTS, NO_INGOTS, NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom } from "./bag";
import { deed } from "./deeds";
import { isFunctionOpen, runningActivities } from "./functions";
import { DRAWN, TOLD } from "./gains";
import { pick, winsOf, won } from "./lottery";
import { pay } from "./purse";
import { sendsUnclaimed } from "./unclaimed";

type Items = readonly (readonly [itemId: number, count: number])[];

/**
 * The grade is what gets stored as claimed, so two milestones of one player mustn't share it, nor
 * may it change within the period.
 */
export interface Milestone {
  readonly grade: number;
  readonly need: number;
  readonly rewards: Items;
}

/** What makes a treasure wheel differ from the others. */
export interface Wheel {
  readonly name: string;
  readonly title: string;
  readonly funcId: number;
  readonly messages: WheelMessages;
  readonly currency: number;
  readonly prices: () => readonly [one: number, ten: number];
  /** The points count for so long. */
  readonly period: Period;
  /** Its prizes may be others from week to week. */
  edition(player: Player): readonly [type: number, param: number];
  milestones(player: Player): readonly Milestone[];
  /**
   * A wheel without this tells a pool of 0.
   */
  poolOf?(player: Player): number;
  /** Hears of each prize, and may make it larger. */
  paid?(player: Player, price: number, notes: readonly Note[]): void;
}

const POINTS_A_DRAW = 10;
const TEN = 10;
const KEPT = 50;
/** The prizes of the rarest kinds are told to everybody. */
const BEST = 2;

const spun = deed("spinTable");

/**
 * A smaller weight means a rarer prize. The list is copied because sort works in place, and the
 * order of the prizes gives the cell numbers in draw.
 */
const bestOf = (prizes: readonly WheelPrize[]): number[] =>
  [...prizes]
    .sort((a, b) => a.weight - b.weight)
    .slice(0, BEST)
    .map(({ itemId }) => itemId);

/** A wheel that is turned for ingots, with rewards for the points of all draws. */
export function rotaryTable(wheel: Wheel) {
  const { name, funcId, messages, currency, prices, period } = wheel;
  const part = periodPart(name, period, () => ({ score: 0, claimed: [] as number[], notes: [] as Note[] }));

  const stateOf = (player: Player, { grade, need }: Milestone): ClaimState => {
    const { score, claimed } = part(player);
    // Claimed has to be asked first: the score still reaches the need after claiming, and the
    // reward would look ready again.
    return claimed.includes(grade) ? ClaimState.claimed : score >= need ? ClaimState.ready : ClaimState.notYet;
  };
  sendsUnclaimed(period, wheel.title, (player) =>
    wheel
      .milestones(player)
      .filter((row) => stateOf(player, row) === ClaimState.ready)
      .flatMap(({ rewards }) => rewards),
  );
  const tell = (player: Player): void => {
    if (!isFunctionOpen(player, funcId)) return;
    const states = wheel.milestones(player).map((row) => [row.grade, stateOf(player, row)] as const);
    // The fifth entry is the end; it is 0 if no such activity is running.
    const [, , , , end = 0] = runningActivities.get(funcId)?.(player) ?? [];
    const pool = wheel.poolOf?.(player) ?? 0;
    player.send(messages.state, [...wheel.edition(player), ...prices(), end, part(player).score, states, pool]);
  };
  const prizesOf = (player: Player): readonly WheelPrize[] =>
    DuobaoWeightCfg.instance.getDate(...wheel.edition(player));

  // Draws the prizes before it asks for room and payment, since the room needed depends on them. A
  // refusal at either point drops the notes, and neither score nor record has changed by then.
  function draw(player: Player, kind: number): [code: number, notes: readonly Note[], best: readonly number[]] {
    const prizes = prizesOf(player);
    // Kind 0 is a single draw, and whatever else the client names is ten.
    const [count, price] = kind === 0 ? [1, prices()[0]] : [TEN, prices()[1]];
    if (!isFunctionOpen(player, funcId) || prizes.length === 0) return [REFUSED, [], []];
    const notes = Array.from({ length: count }, (): Note => {
      const prize = pick(prizes) ?? prizes[0];
      // Cells count from 1 by the place in the list: the first prize is 1, and 0 stands for none.
      return [prize?.itemId ?? 0, prize?.count ?? 0, prize ? prizes.indexOf(prize) + 1 : 0];
    });
    const gains = notes.map(([itemId, amount]) => [itemId, amount] as const);
    // Asked before payment, so that nobody pays for prizes that don't fit.
    if (!hasRoom(player, gains)) return [NO_ROOM, [], []];
    if (!pay(player, [[currency, price]])) return [currency === INGOT ? NO_INGOTS : NO_BOUND_INGOTS, [], []];
    const own = part(player);
    own.score += count * POINTS_A_DRAW;
    // The newest come first and the oldest fall off the end: 45 kept and 10 new ones leave 50,
    // without the last 5.
    own.notes = [...notes, ...own.notes].slice(0, KEPT);
    give(player, gains, DRAWN);
    wheel.paid?.(player, price, notes);
    // Worked out from the prizes of this draw, which were fetched once at the top.
    const best = bestOf(prizes);
    won(player, name, best, gains);
    spun(player, count);
    // A rare prize drawn twice is named twice.
    return [0, notes, notes.map(([itemId]) => itemId).filter((itemId) => best.includes(itemId))];
  }

  keepsTold(tell);
  answer(messages.ask, tell);
  answer(messages.askLucky, (player) => player.send(messages.lucky, [winsOf(player, name, bestOf(prizesOf(player)))]));
  answer(messages.askRecord, (player) => player.send(messages.record, [part(player).notes]));
  answer(messages.draw, (player, [kind]) => {
    const result = draw(player, kind);
    // The new state goes out before the result; a refused draw has changed nothing and sends the
    // result alone.
    if (result[0] === 0) tell(player);
    player.send(messages.drawn, result);
  });
  answer(messages.claim, (player, [grade]) => {
    const row = wheel.milestones(player).find((milestone) => milestone.grade === grade);
    const isDue = row && isFunctionOpen(player, funcId) && stateOf(player, row) === ClaimState.ready;
    // An unknown grade, a closed function and a reward that is claimed or not yet due share one
    // code; the room is looked at after that.
    const code = !row || !isDue ? REFUSED : hasRoom(player, row.rewards) ? 0 : NO_ROOM;
    if (row && code === 0) {
      part(player).claimed.push(grade);
      give(player, row.rewards, TOLD);
    }
    player.send(messages.claimed, [code]);
    // Told after a refusal too, so the client's view of the milestones is set right.
    tell(player);
  });
  return part;
}
