/*
 * Plays a visitor against the mall, the sprint packs and the funds of a new server, and checks the
 * codes, counts and letters that come back. Before each test the tables are filled and a faked
 * clock stands at noon on 2 June 2027, as month 5 is June. A test that needs a day to end moves
 * the clock by hand and then calls endPeriods or tellAnew.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import rows from "../../content/rows/activity_newserver";
import appearances from "../../content/rows/appearances";
import bagRows from "../../content/rows/bag";
import emails from "../../content/rows/email";
import sprintRows from "../../content/rows/sprint_rank";
import { funds } from "../../src/modules/activity_newserver/funds";
import * as messages from "../../src/modules/activity_newserver/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { tellAnew } from "../game/keepsTold";
import { rolePart } from "../game/Player";
import { endPeriods } from "../game/periods";
import "./activity_newserver";
import "./appearances";
import { give } from "./bag";
import "./funds";
import { mailsOf } from "./mail";
import { paid, refusalOf } from "./recharge";
import "./schedule";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [REFUSED, SOLD_OUT] = [10001, 12021];
const [INGOT, BOUND_INGOT, FUND, UNCLAIMED] = [90140001, 90240001, 2401, 5];
const growths = rolePart("appearances", (): Record<number, { star: number }> => ({}));
let visitor: Visitor;

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2027, 5, 2, 12) });
  const paidItems = [...new Set(rows.pay_tier.flatMap(({ rewards }) => rewards.map(([id]) => id)))];
  // Fund rewards that have no row among the appearance items get a bare one here, with a stack of
  // 9999.
  const unknown = paidItems.filter((id) => !appearances.item_material.some((item) => item.id === id));
  const item_material = unknown.map((id) => ({ id, stack: 9999 }));
  await useTables(rows, sprintRows, appearances, bagRows, emails, { scene: [{ id: 1001 }], item_material });
  visitor = new Visitor(30);
});
afterEach(() => void vi.useRealTimers());

it("pays the goals of the day once, and sells from the shelves that are open", () => {
  const buy = (id: number): number => {
    visitor.ask(messages.buyFromNewServerMall, [[id]]);
    return visitor.last(messages.newServerMallBought)[0];
  };
  const [LEVEL, RANK, OTHER_DAY, LOCKED] = [401, 402, 301, 410];
  // The order counts: the second purchase of LEVEL is sold out only because the first one was
  // counted. REFUSED covers several causes in the feature, among them a goal not reached and a row
  // that isn't of today.
  expect([buy(LEVEL), buy(LEVEL), buy(RANK), buy(OTHER_DAY), buy(LOCKED)]).toEqual([
    0,
    SOLD_OUT,
    REFUSED,
    REFUSED,
    REFUSED,
  ]);
  expect(visitor.last(messages.newServerMall)[2]).toContainEqual([LEVEL, 1]);
});

it("sends goals of the day that were reached and not claimed at midnight, to who has played on it", () => {
  const [MOUNTS, MATERIAL, GEM] = [13, 11140001, 31850001];
  // The part has an entry only once the appearances have made one, hence the check. The star is
  // set straight in it, without the cost of ranking up.
  const mount = growths(visitor.player)[MOUNTS];
  if (mount) mount.star = 10;
  tellAnew(visitor.player);
  // Two days end, but he played only on the first of them, so just one letter is expected.
  for (const day of [3, 4]) {
    vi.setSystemTime(new Date(2027, 5, day));
    endPeriods();
  }
  const letters = mailsOf(visitor.player).filter((mail) => mail[9] === UNCLAIMED);
  // Items of all goals that are due come in a single letter.
  expect(letters.map((mail) => mail[6])).toEqual([
    [
      [BOUND_INGOT, 90, 0, null],
      [GEM, 1, 0, null],
      [MATERIAL, 20, 0, null],
    ],
  ]);
});

it("sells packs of the sprint that runs, one for nothing", () => {
  const buy = (id: number): number => {
    visitor.ask(messages.buySprintGift, [id]);
    return visitor.last(messages.sprintGiftBought)[0];
  };
  const [FREE, PRICED, OTHER] = [204, 201, 304];
  // A pack with price 0 never reaches the purse, so it works before any ingots are given; its
  // limit still holds.
  expect([buy(FREE), buy(FREE), buy(OTHER)]).toEqual([0, SOLD_OUT, REFUSED]);
  give(visitor.player, [[INGOT, 60]], 0);
  expect(buy(PRICED)).toBe(0);
  // Leaves open whether the limit or the purse refuses.
  expect(buy(PRICED)).not.toBe(0);
});

it("pays a fund day by day, and what is left by letter when the event is over", () => {
  const [fund] = funds;
  const claim = (day: number): number => {
    visitor.ask(fund.claim, [day]);
    return visitor.last(fund.claimed)[0];
  };
  expect(claim(1)).toBe(REFUSED);
  paid(visitor.player, FUND);
  // The elements run from left to right: once paid, the fund can't be bought again, day 1 pays
  // once, and day 2 has to wait for its date.
  expect([refusalOf(visitor.player, FUND), claim(1), claim(1), claim(2)]).toEqual([SOLD_OUT, 0, REFUSED, REFUSED]);
  vi.setSystemTime(new Date(2027, 5, 3));
  expect(claim(2)).toBe(0);
  vi.setSystemTime(new Date(2027, 5, 13));
  // Told twice, to show that the second time brings no second letter.
  tellAnew(visitor.player);
  tellAnew(visitor.player);
  expect(mailsOf(visitor.player).filter((mail) => mail[9] === UNCLAIMED)).toHaveLength(1);
});
