/*
 * Runs the festival's activities through a visitor who sends requests and reads the last answer of
 * each kind. The tables are the real content rows, so the expected numbers depend on them. Time is
 * faked: a test moves the clock on and then calls endPeriods to have what ended closed and its
 * letters sent. Letters are told apart by their title or by a field of the mail.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { festivalItems } from "../../content/festivals";
import shared from "../../content/rows/activity_cizhou";
import bagRows from "../../content/rows/bag";
import drawRows from "../../content/rows/cizhouDraw";
import flowerRows from "../../content/rows/cizhouFlower";
import giftRows from "../../content/rows/cizhouGift";
import passportRows from "../../content/rows/cizhouPassport";
import itemRows from "../../content/rows/festivals";
import petRows from "../../content/rows/guoqing";
import * as draws from "../../src/modules/cizhouDraw/messages";
import * as flowers from "../../src/modules/cizhouFlower/messages";
import * as gifts from "../../src/modules/cizhouGift/messages";
import * as passport from "../../src/modules/cizhouPassport/messages";
import { askActivities } from "../../src/modules/funcOpen/messages";
import * as pet from "../../src/modules/guoqing/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { endPeriods } from "../game/periods";
import "./cizhouDraw";
import "./cizhouFlower";
import "./cizhouGift";
import "./cizhouPassport";
import "./festivalRank";
import "./guoqing";
import { countOf, give } from "./bag";
import { deed } from "./deeds";
import { luck } from "./lottery";
import { mailsOf } from "./mail";
import { growth } from "./player";
import { paid, refusalOf } from "./recharge";

// Vitest lifts this above the imports, so the modules loaded there already get the open ground in
// place of real maps.
vi.mock("../scene/maps", () => import("../../test/openGround"));

const { stones, wish, rose, foods } = festivalItems;
const [REFUSED, TOO_FEW, SOLD_OUT] = [10001, 12003, 12021];
const [PASSPORT, DAY] = [2201, 86_400_000];
/** A Wednesday at noon. */
const NOW = new Date(2027, 5, 2, 12);
let visitor: Visitor;

beforeEach(async () => {
  // The clock is set before the visitor is made, so that his days and weeks are reckoned from NOW.
  vi.useFakeTimers({ now: NOW });
  const rows = [shared, drawRows, flowerRows, giftRows, passportRows, itemRows, petRows, bagRows];
  await useTables(...rows, { scene: [{ id: 1001 }] });
  visitor = new Visitor(45);
  // Asked once up front, as the tests read messages such as the list of eggs without asking for
  // them.
  visitor.ask(askActivities, null as never);
}, 60_000);
afterEach(() => void vi.useRealTimers());

it("pays each day of the festival once, and the next one again", () => {
  const claim = (): number => {
    visitor.ask(gifts.claimLoginRewards, [null]);
    return visitor.last(gifts.loginRewardsClaimed)[0];
  };
  expect([claim(), claim()]).toEqual([0, REFUSED]);
  // The clock alone tells the visitor nothing; asking again brings the message of the second day.
  vi.setSystemTime(NOW.getTime() + DAY);
  visitor.ask(askActivities, null as never);
  expect([visitor.last(gifts.loginRewards)[3], claim()]).toEqual([2, 0]);
});

it("cuts stones for their own kind only, and full luck brings one of the best; rebates count it", () => {
  // The first kind is the one the given stones belong to; the others serve to show that these
  // stones don't pay for them.
  const [kind = 0, ...others] = visitor.last(draws.eggs)[3].map(([id]) => id);
  const cut = (id: number, times: number): number => {
    visitor.ask(draws.drawEgg, [id, times]);
    return visitor.last(draws.eggDrawn)[0];
  };
  give(visitor.player, [[stones[0], 110]], 0);
  // The last and plainest of the pool.
  vi.spyOn(luck, "roll").mockReturnValue(0.999);
  // Another kind lacks its own stones, 7 is not among the numbers offered, and 50 goes through.
  expect([cut(others[0] ?? 0, 1), cut(kind, 7), cut(kind, 50)]).toEqual([TOO_FEW, REFUSED, 0]);
  const best = drawRows.operation_game_egg[0]?.bigaward.map(([id]) => id) ?? [];
  const hasBest = (): boolean => visitor.last(draws.eggDrawn)[2].some(([id]) => best.includes(id as never));
  // The order matters: the first look sees the 50 draws made above, the second those made in
  // between. With the roll fixed on the plainest prize, only full luck can bring one of the best.
  expect([hasBest(), cut(kind, 50), hasBest()]).toEqual([false, 0, true]);
  // Luck is back at 0, and of 110 stones two rounds of 50 have left 10. The refused attempts took
  // none.
  expect([visitor.last(draws.eggs)[3][0], countOf(visitor.player, stones[0])]).toEqual([[kind, 0], 10]);
  visitor.ask(gifts.askRebate, null as never);
  // Just the 100 draws that went through are counted for the rebate.
  expect(visitor.last(gifts.rebate)[3]).toBe(100);
});

it("opens a full bag for what was chosen, and for nothing else; at the end of the week it comes by letter", () => {
  const open = (item: number): number => {
    // Names the first bag of the latest list, or 0 while there is none.
    visitor.ask(draws.openBag, [visitor.last(draws.wishes)[3][0]?.[0] ?? 0, item, 1]);
    return visitor.last(draws.bagOpened)[0];
  };
  const chosen = drawRows.operation_game_bottle[0]?.bigaward[0]?.[0] ?? 0;
  give(visitor.player, [[wish, 10]], 0);
  vi.spyOn(luck, "roll").mockReturnValue(0);
  expect(open(chosen)).toBe(REFUSED);
  visitor.ask(draws.drawWish, [10]);
  // An item that isn't on offer is refused without using up the bag; the right one opens it, and
  // then it is spent.
  expect([open(wish), open(chosen), open(chosen)]).toEqual([REFUSED, 0, REFUSED]);
  expect(JSON.stringify(visitor.last(draws.wishWins))).toContain(visitor.player.role.name);
  give(visitor.player, [[wish, 10]], 0);
  visitor.ask(draws.drawWish, [10]);
  vi.setSystemTime(NOW.getTime() + 7 * DAY);
  endPeriods();
  const letters = mailsOf(visitor.player).filter((mail) => String(mail[10]) === "盛典福袋");
  // Checks two things at once: there is exactly one such letter, and the chosen item is in it. The
  // bag opened by hand must not bring another.
  expect(letters.map((mail) => JSON.stringify(mail).includes(`[${chosen},`))).toEqual([true]);
});

it("pays the passport's tasks only to who has bought it, which he can do once a week", () => {
  const [task = 0] = visitor.last(passport.passport)[4].map(([id]) => id);
  const complete = (): number => {
    visitor.ask(passport.completeTask, [task]);
    return visitor.last(passport.taskCompleted)[0];
  };
  // Before the purchase the task is refused, while 0 from refusalOf means that the passport may be
  // bought.
  expect([complete(), refusalOf(visitor.player, PASSPORT)]).toEqual([REFUSED, 0]);
  paid(visitor.player, PASSPORT);
  give(visitor.player, [[90140001, 60]], 0);
  // For ingots, as it isn't done yet.
  expect([complete(), complete(), refusalOf(visitor.player, PASSPORT)]).toEqual([0, REFUSED, SOLD_OUT]);
});

it("brings by letter what the passport's tasks and their number have earned, also to who stays away for weeks", () => {
  const BOUND_INGOT = 90240001;
  paid(visitor.player, PASSPORT);
  // A thousand of each deed is plenty to finish the three tasks, yet none of them is claimed.
  for (const name of ["gate", "boss", "kill"]) deed(name)(visitor.player, 1000);
  const letters = () => mailsOf(visitor.player).filter((mail) => String(mail[10]) === "探险宝典");
  vi.setSystemTime(NOW.getTime() + 7 * DAY);
  endPeriods();
  vi.setSystemTime(NOW.getTime() + 14 * DAY);
  // A second week ends while the visitor is still away. It must neither repeat the first letter
  // nor add one.
  endPeriods();
  visitor.ask(askActivities, null as never);
  expect(letters()).toHaveLength(1);
  // What three tasks bring, with the first chest.
  const sent = JSON.stringify(letters()[0]);
  // The ingots must stand in one sum, 3 * 80 + 300 = 540, and not as separate entries.
  for (const item of [`[${BOUND_INGOT},${3 * 80 + 300},`, `[${stones[1]},10,`]) expect(sent).toContain(item);
});

it("gives flowers to others, ranks who receives them, and pays both at the end of the half, once", () => {
  const friend = new Visitor(45, visitor);
  const send = (to: number, count: number): number => {
    visitor.ask(flowers.sendFlowers, [to, count]);
    return visitor.last(flowers.flowersSent)[0];
  };
  give(visitor.player, [[rose, 2000]], 0);
  // Flowers to oneself are refused, and 2001 are one too many. That all 2000 can still be sent
  // afterwards shows that neither attempt took any.
  expect([send(visitor.player.id, 1), send(friend.player.id, 2001), send(friend.player.id, 2000)]).toEqual([
    REFUSED,
    TOO_FEW,
    0,
  ]);
  visitor.ask(flowers.askReceivers, null as never);
  expect(visitor.last(flowers.receivers)[0][0]?.[0]).toBe(friend.player.id);
  const letters = (): number[] =>
    [friend, visitor].map(({ player }) => mailsOf(player).filter((mail) => mail[9] === 2).length);
  // Counted beforehand, so that the check holds whatever letters are there already.
  const before = letters();
  vi.setSystemTime(NOW.getTime() + DAY);
  endPeriods();
  // Ending the periods twice must not pay twice.
  endPeriods();
  expect(letters()).toEqual(before.map((count) => count + 1));
  // Sample people have some in the new half, too.
  visitor.ask(flowers.askReceivers, null as never);
  expect(visitor.last(flowers.receivers)[0].length).toBeGreaterThan(0);
});

it("notes what each meal of the pet has brought and how it grew by it; rewards that nobody took come by letter", () => {
  const { player } = visitor;
  growth(player).level = 60;
  // Asked again after the level was raised, so that the activities are told anew for level 60.
  visitor.ask(askActivities, null as never);
  give(player, [[foods[2], 50]], 0);
  let rolls = 0;
  // Goes round 0, 0.05 and 0.1, so that the meals differ and yet come out the same on every run.
  vi.spyOn(luck, "roll").mockImplementation(() => (rolls++ % 3) / 20);
  visitor.ask(pet.feed, [3, 50]);
  const [code, gains, grown] = visitor.last(pet.fed);
  visitor.ask(pet.askRecords, [0]);
  const [records] = visitor.last(pet.records);
  expect([code, grown, gains.length > 1]).toEqual([0, 400, true]);
  // The records must list the same items and counts as the answer, in the same order.
  expect(records.map(([, item, count]) => [item, count])).toEqual(gains);
  // The growth noted in the records has to add up to the total, 400 for 50 meals.
  expect(records.reduce((sum, [, , , growth]) => sum + growth, 0)).toBe(grown);
  vi.setSystemTime(NOW.getTime() + 7 * DAY);
  endPeriods();
  expect(mailsOf(player).filter((mail) => String(mail[10]) === "灵宠成长奖励")).toHaveLength(1);
});
