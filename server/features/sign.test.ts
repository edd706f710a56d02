/*
 * Signs in, claims milestones and lets a month end, with the clock set close to the borders that
 * matter: five in the morning and the first of the month. A visitor sends the requests, and the
 * tests read the last reply, the state sent along or the letters received.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import bagRows from "../../content/rows/bag";
import rows from "../../content/rows/sign";
import * as messages from "../../src/modules/sign/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { mailsOf } from "./mail";
import "./sign";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [DAILY, ALREADY] = [7, 12702];
const [APP, SCORE] = [5201, 96350001];

beforeEach(async () => {
  // Months count from 0, so this is 27 June, one minute before five, which still belongs to the
  // 26th.
  vi.useFakeTimers({ now: new Date(2027, 5, 27, 4, 59) });
  const ids = [...rows.sign_day, ...rows.sign_milestone].flatMap(({ rewards }) => rewards.map(([id]) => id));
  // Several rewards share an item, so the ids are made unique before each gets a row with a large
  // stack.
  const item_material = [...new Set(ids)].map((id) => ({ id, stack: 9999 }));
  await useTables(rows, bagRows, { scene: [{ id: 1001 }], item_material });
});
afterEach(() => void vi.useRealTimers());

it("signs once a day from five in the morning on, pays milestones once, and begins anew with the month", () => {
  const visitor = new Visitor(30);
  const sign = (): number => {
    visitor.ask(messages.sign, [DAILY]);
    return visitor.last(messages.signed)[0];
  };
  const state = () => visitor.last(messages.signState).slice(0, 4);
  expect([sign(), sign()]).toEqual([0, ALREADY]);
  vi.setSystemTime(new Date(2027, 5, 27, 5));
  expect([sign(), sign()]).toEqual([0, ALREADY]);
  vi.setSystemTime(new Date(2027, 5, 28, 12));
  expect(sign()).toBe(0);
  // The second claim of milestone 0 is ignored, and milestone 1 is not reached with three days, so
  // just index 0 is marked.
  for (const index of [0, 0, 1]) visitor.ask(messages.claimMilestone, [index, DAILY]);
  expect(state()).toEqual([3, [0], false, 30]);
  // Four in the morning on 1 July is still 30 June: the count stays and the length is 30. An hour
  // later everything starts at 0 with 31 days.
  vi.setSystemTime(new Date(2027, 6, 1, 4));
  visitor.ask(messages.askSign, null);
  expect(state()).toEqual([3, [0], true, 30]);
  vi.setSystemTime(new Date(2027, 6, 1, 5));
  visitor.ask(messages.askSign, null);
  expect(state()).toEqual([0, [], true, 31]);
});

it("sends the milestones that a month has left untaken, once", () => {
  const visitor = new Visitor(30);
  const sent = () => mailsOf(visitor.player).flatMap(([, , , , , , items]) => items.filter(([id]) => id === SCORE));
  for (const day of [28, 29, 30]) {
    vi.setSystemTime(new Date(2027, 5, day, 12));
    visitor.ask(messages.sign, [APP]);
  }
  expect(sent()).toEqual([]);
  vi.setSystemTime(new Date(2027, 6, 1, 5));
  // The first request turns the month and sends the letter; the second finds it turned and sends
  // nothing.
  for (const _ of [1, 2]) visitor.ask(messages.askSign, null);
  expect(sent()).toEqual([[SCORE, 30, 0, null]]);
});
