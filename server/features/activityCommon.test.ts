/*
 * Plays the fairs as a client would: a Visitor sends requests, and the tests read the answer
 * codes, the bag, the letters and the last message of a kind. Tables and visitor are made anew
 * before each test, so nothing bought or drawn carries over. The clock is stopped and moves only
 * where a test sets it, which lets week limits, hourly growth and letters at a week's end be tried
 * at exact times.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import rows from "../../content/rows/activityCommon";
import bagRows from "../../content/rows/bag";
import * as messages from "../../src/modules/activity_common/messages";
import { bagChanges } from "../../src/modules/bag/messages";
import { activities, askActivities } from "../../src/modules/funcOpen/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { eachSecond } from "../game/keepsTold";
import { endPeriods } from "../game/periods";
import "./activityCommon";
import "./fairForAll";
import { countOf, give } from "./bag";
import { TOLD } from "./gains";
import { luck } from "./lottery";
import { mailsOf } from "./mail";
import { paid, refusalOf } from "./recharge";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [FAIR, TASKS, DRAW, REBATE, PACKS, EXCHANGE] = [902200, 902201, 902202, 902203, 902204, 902206];
const [PAY_FAIR, PAY_TIERS, RESERVATION] = [902210, 902211, 902213];
const [TOKEN, BADGE, INGOT] = [18242201, 18242206, 90140001];
const [REFUSED, SOLD_OUT] = [10001, 12021];
const [PACK_FOR_MONEY, UNCLAIMED] = [2203, 5];
let visitor: Visitor;

// The clock is set before the visitor arrives, so what he gets by week belongs to the week of
// Wednesday, 2 June 2027; months count from 0.
beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2027, 5, 2, 12) });
  await useTables(rows, bagRows, { scene: [{ id: 1001 }] });
  visitor = new Visitor(45);
  visitor.ask(askActivities, null as never);
});
afterEach(() => void vi.useRealTimers());

/**
 * Names the fair that owns the activity, because kindOf refuses an activity asked for under
 * another parent.
 */
function operate(sub: number, ...args: number[]): number {
  visitor.ask(messages.operate, [sub === PAY_TIERS || sub === RESERVATION ? PAY_FAIR : FAIR, sub, args]);
  return visitor.last(messages.operated)[0];
}
const held = (id: number): number => countOf(visitor.player, id);

it("pays a task once, says so, and pays none that isn't done", () => {
  const [, reached, , gates] = [0, 5, 0, 6];
  // Row 5 pays 8 tokens; a second payment would have left 16.
  expect([operate(TASKS, gates), operate(TASKS, reached), operate(TASKS, reached), held(TOKEN)]).toEqual([
    REFUSED,
    0,
    REFUSED,
    8,
  ]);
  expect(visitor.last(bagChanges)[0]).toBe(TOLD);
});

it("draws for tokens: the price goes once, full luck brings a share of the pool, and tiers count it", () => {
  // A single draw passes the check of times and fails only at spend, as no token is held.
  expect(operate(DRAW, 1)).toBe(REFUSED);
  give(visitor.player, [[TOKEN, 100]], 0);
  vi.spyOn(luck, "roll").mockReturnValue(0.1);
  // With 100 tokens the batch must be 50, so 7 is refused. Each draw costs one token and adds one
  // badge; no ingots means no big prize yet.
  expect([operate(DRAW, 7), operate(DRAW, 50), held(TOKEN), held(BADGE), held(INGOT)]).toEqual([REFUSED, 0, 50, 50, 0]);
  expect(operate(DRAW, 50)).toBe(0);
  expect(held(TOKEN)).toBe(0);
  // The hundredth draw was the best one.
  expect(visitor.last(messages.drawShown)[1]).toBe(8);
  // Luck starts again from 0 after the big prize.
  expect(visitor.last(messages.draw)[1][2]).toBe(0);
  expect([operate(REBATE, 4), operate(REBATE, 5)]).toEqual([0, REFUSED]);
});

it("sells packs and exchanges as often as they are offered", () => {
  expect([operate(PACKS, 1), operate(PACKS, 1), operate(PACKS, 4)]).toEqual([0, SOLD_OUT, REFUSED]);
  // Two payments use up the week's limit, so the third question finds the pack sold out.
  for (const code of [0, 0, SOLD_OUT]) {
    expect(refusalOf(visitor.player, PACK_FOR_MONEY)).toBe(code);
    if (code === 0) paid(visitor.player, PACK_FOR_MONEY);
  }
  give(visitor.player, [[BADGE, 100]], 0);
  // Row 2 waits for row 1 to be exchanged, although the badges were there from the start.
  expect([operate(EXCHANGE, 2), operate(EXCHANGE, 1), operate(EXCHANGE, 2), operate(EXCHANGE, 1)]).toEqual([
    REFUSED,
    0,
    0,
    SOLD_OUT,
  ]);
});

it("opens what was reserved before it says so, for this week", () => {
  const runs = (id: number): boolean =>
    visitor.last(activities)[0].some(([funcId, , , state]) => funcId === id && state > 0);
  expect([runs(PAY_FAIR), runs(RESERVATION)]).toEqual([false, true]);
  expect(operate(RESERVATION)).toBe(0);
  expect([runs(PAY_FAIR), runs(RESERVATION)]).toEqual([true, false]);
  paid(visitor.player, PACK_FOR_MONEY);
  expect([operate(PAY_TIERS, 1), operate(PAY_TIERS, 2)]).toEqual([0, REFUSED]);
});

it("tells who plays at once when draws or hours have raised what all have reached together", () => {
  const grownTo = (): number => {
    // Timers stand still here, so the looks that belong to each second are called by hand.
    for (const look of eachSecond) look();
    return visitor.last(messages.rebateGrown)[1];
  };
  const before = grownTo();
  give(visitor.player, [[TOKEN, 1]], 0);
  operate(DRAW, 1);
  expect(grownTo()).toBe(before + 1);
  vi.setSystemTime(Date.now() + 3_600_000);
  // The draw added 1 and the hour 40.
  expect(grownTo()).toBe(before + 41);
});

it("brings by letter, once, what single payments have earned and what all have reached together", () => {
  const letters = (): string[] =>
    mailsOf(visitor.player).flatMap((mail) => (mail[9] === UNCLAIMED ? [String(mail[10])] : []));
  operate(RESERVATION);
  paid(visitor.player, PACK_FOR_MONEY);
  give(visitor.player, [[TOKEN, 1]], 0);
  operate(DRAW, 1);
  // Nothing is earned in the second week, so finding the same two letters again shows that neither
  // was sent twice.
  for (let week = 0; week < 2; week++) {
    vi.setSystemTime(Date.now() + 7 * 86_400_000);
    endPeriods();
    expect(letters().toSorted()).toEqual(["全服返利", "单笔充值"]);
  }
});
