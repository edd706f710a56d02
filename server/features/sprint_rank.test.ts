/*
 * Plays through the daily sprints, the later rankings by points and the sales beside them, as a
 * client sees them. A Visitor asks by message and the tests read the last answer or all that it
 * heard, while growth and items are put straight into the player. The clock is faked: sleep moves
 * it to a midnight and calls endPeriods, which closes what has run out. The first endPeriods in a
 * test comes before any sleep, so that the periods under way are known before they end.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import appearances from "../../content/rows/appearances";
import bagRows from "../../content/rows/bag";
import emails from "../../content/rows/email";
import soaringRows from "../../content/rows/soaring_rank";
import sprintRows from "../../content/rows/sprint_rank";
import * as offers from "../../src/modules/soaring_panicBuyingGift/messages";
import * as soaring from "../../src/modules/soaring_rank/messages";
import * as sprint from "../../src/modules/sprint_rank/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { tellAnew } from "../game/keepsTold";
import { rolePart } from "../game/Player";
import { endPeriods } from "../game/periods";
import "./appearances";
import { give, spend } from "./bag";
import { mailsOf } from "./mail";
import "./schedule";
import { luck } from "./lottery";
import "./soaringOffers";
import "./soaring_rank";
import "./sprint_rank";

// Vitest hoists this call above the imports, so the features load with the open ground in place of
// the maps.
vi.mock("../scene/maps", () => import("../../test/openGround"));

const [RANKED, UNCLAIMED] = [2, 5];
const [MOUNTS, MATERIAL] = [13, 11140001];
const [REFUSED, SOLD_OUT] = [10001, 12021];
const BOUND_INGOT = 90240001;
/**
 * The part is declared again under the name "appearances" with just the field that the tests
 * touch; hence the cast in rider.
 */
const growths = rolePart("appearances", (): Record<number, { star: number }> => ({}));

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2027, 5, 2, 12) });
  await useTables(appearances, sprintRows, soaringRows, bagRows, emails, { scene: [{ id: 1001 }] });
});
afterEach(() => void vi.useRealTimers());

/** The server is on its fourth day, on which mounts are ranked for the second time. */
function rider(star: number): Visitor {
  const visitor = new Visitor(70);
  growths(visitor.player)[MOUNTS] = {
    ...growths(visitor.player)[MOUNTS],
    star,
    blessing: 0,
    worn: 0,
    skins: { 31004: { star: 5, refines: {} } },
  } as never;
  return visitor;
}

function sleep(days = 1): void {
  // Days count from 2 June and don't add up: sleep(13) followed by sleep(15) ends on 17 June, two
  // days later and not fifteen. The hour is left out, which makes it midnight.
  vi.setSystemTime(new Date(2027, 5, 2 + days));
  endPeriods();
}

const lettersOf = ({ player }: Visitor): unknown[] =>
  mailsOf(player).flatMap((mail) => ([RANKED, UNCLAIMED].includes(mail[9]) ? [[mail[9], mail[10]]] : []));

it("pays places and tasks at midnight, tells the result once, and goes on with the next line", () => {
  const visitor = rider(59);
  endPeriods();
  visitor.ask(sprint.askSprintRanks, null);
  const [, type, ranks] = visitor.last(sprint.sprintRanks);
  // Type 1 is already over and type 2 runs, so two lists come. The last value is the id in the
  // first node of the running list: the rider leads it.
  expect([type, ranks?.map(([of]) => of), ranks?.[1]?.[3][0]?.[3]]).toEqual([2, [1, 2], visitor.player.id]);
  sleep();
  // Told twice on purpose: the ended sprint must still be heard only once.
  tellAnew(visitor.player);
  tellAnew(visitor.player);
  expect(lettersOf(visitor)).toEqual([
    [UNCLAIMED, ["座驾冲榜"]],
    [RANKED, [1, "座驾冲榜"]],
  ]);
  expect(visitor.heard(sprint.endedSprint).map(([of, , , nodes]) => [of, nodes?.[0]?.[3]])).toEqual([
    [2, visitor.player.id],
  ]);
  expect([visitor.last(sprint.sprint), visitor.last(sprint.sprintRanks)].map(([, of]) => of)).toEqual([3, 3]);
});

it("pays the task of the running line once", () => {
  const visitor = rider(9);
  const claim = (): number => {
    visitor.ask(sprint.claimSprintTask, null);
    return visitor.last(sprint.sprintTaskClaimed)[0];
  };
  expect(claim()).toBe(REFUSED);
  const own = growths(visitor.player)[MOUNTS];
  if (own) own.star = 10;
  // Star 10 reaches the target that 9 missed, and the second claim finds the task already paid.
  expect([claim(), claim()]).toEqual([0, REFUSED]);
});

it("ranks by points after the sprints: what is spent counts, reached tasks pay, and all begins anew with the next line", () => {
  const visitor = rider(0);
  const score = (): number => {
    visitor.ask(soaring.askScoreTask, null);
    return visitor.last(soaring.scoreTask)[3];
  };
  endPeriods();
  // Day 17: mounts again.
  sleep(13);
  give(visitor.player, [[MATERIAL, 60]], 0);
  spend(visitor.player, [[MATERIAL, 50]]);
  // Only the 50 spent count, at 10 points each; the 10 left in the bag add nothing.
  expect(score()).toBe(500);
  visitor.ask(soaring.claimScoreTask, null);
  expect(visitor.last(soaring.scoreTaskChanged).slice(1, 4)).toEqual([1002, 1, 500]);
  sleep(15);
  tellAnew(visitor.player);
  // The new line starts from 0, while the ended one is told with the old 500.
  expect([score(), visitor.last(soaring.endedSoaring)[1]]).toEqual([0, 500]);
  expect(lettersOf(visitor)).toContainEqual([UNCLAIMED, ["积分冲榜"]]);
  const [, line, , , nodes] = visitor.last(soaring.soaringRank);
  expect([line, nodes?.some((node) => node[3] === visitor.player.id)]).toEqual([3, false]);
});

it("tells nobody the result of a ranking by points with the places of a later one", () => {
  const visitor = rider(0);
  endPeriods();
  sleep(13);
  give(visitor.player, [[MATERIAL, 50]], 0);
  spend(visitor.player, [[MATERIAL, 50]]);
  sleep(15);
  // The visitor isn't told anything between the two changes of line. By now the places belong to a
  // later ranking, so the older result is dropped.
  sleep(17);
  tellAnew(visitor.player);
  expect(visitor.heard(soaring.endedSoaring)).toEqual([]);
});

it("sells beside the ranking by points as often as it says, and draws among who has bought when the line changes", () => {
  const visitor = rider(0);
  endPeriods();
  sleep(13);
  give(visitor.player, [[BOUND_INGOT, 5000]], 0);
  vi.spyOn(luck, "roll").mockReturnValue(0);
  const buy = (): number => {
    visitor.ask(offers.buySale, null);
    return visitor.last(offers.saleBought)[0];
  };
  // Three purchases are allowed, and the fourth is refused as sold out.
  expect([buy(), buy(), buy(), buy()]).toEqual([0, 0, 0, SOLD_OUT]);
  expect(visitor.last(offers.saleChanged)?.[2]).toBe(3);
  visitor.ask(offers.buySpecialGift, [21]);
  visitor.ask(offers.buySpecialGift, [31]);
  expect(visitor.heard(offers.specialGiftBought)).toEqual([[0], [REFUSED]]);
  sleep(15);
  visitor.ask(offers.askSoaringLottery, null);
  expect(visitor.last(offers.soaringLottery)[0].at(-1)?.[3]).toBe("甲");
  visitor.ask(offers.askSale, null);
  // The count of purchases has gone from 3 back to 0 with the new line.
  expect(visitor.last(offers.sale)[2]).toBe(0);
});
