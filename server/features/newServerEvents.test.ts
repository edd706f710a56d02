/*
 * Plays the events of a young or merged server from the player's side, with the real tables and a
 * faked clock. A visitor asks by message and the code in the last reply is compared, while deeds
 * such as kills are reported directly. Days pass by moving the clock and ending the periods by
 * hand, after which the letters for unclaimed rewards are looked up. The steps inside a test build
 * on each other, so their order matters, also within one array of calls.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { editions } from "../../src/modules/carnival/messages";
import * as treasureDays from "../../src/modules/cenbotres/messages";
import { formatItemData } from "../../src/modules/common/items";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { acceptInvitation } from "../../src/modules/createRole/messages";
import * as invitation from "../../src/modules/invitation/messages";
import * as revelry from "../../src/modules/kuanghuan/messages";
import * as merged from "../../src/modules/merge_server/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { summed } from "../../src/utils/summed";
import { Visitor } from "../../test/Visitor";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import "../game/features";
import { tellAnew } from "../game/keepsTold";
import { endPeriods } from "../game/periods";
import { countOf, give } from "./bag";
import { deed } from "./deeds";
import { guilds } from "./guilds";
import { luck } from "./lottery";
import { mailsOf } from "./mail";

vi.mock("../scene/maps", () => import("../../test/openGround"));

/**
 * The reply codes are written out as numbers here, so a changed code on the server makes these
 * tests fail.
 */
const [REFUSED, TOO_FEW, SOLD_OUT] = [10001, 12003, 12021];
const [HUNT_KEY, DICE, UNCLAIMED] = [18242401, 18242402, 5];
/** A Wednesday; the server is on its fourth day. */
const FIRST = new Date(2027, 5, 2, 12);
const [kill, gate, boss] = [deed("kill"), deed("gate"), deed("boss")];
const [strengthen, copy] = [deed("strengthen"), deed("copy")];
let visitor: Visitor;

beforeEach(async () => {
  // The clock is set before the visitor is made, so that his role begins on the faked day.
  vi.useFakeTimers({ now: FIRST });
  await useTables(...(await loadRows()));
  visitor = new Visitor(40);
  tellAnew(visitor.player);
}, 60_000);
afterEach(() => {
  // One test replaces the roll, and the object is shared by the whole module, so it is put back
  // after each test.
  luck.roll = Math.random;
  vi.useRealTimers();
});

/** The code that comes back. */
function codeOf<T extends Body>(ask: MessageId<T>, body: T, reply: MessageId<never>, by = visitor): number {
  // The default for by is read at each call, so it follows a test that puts another visitor in
  // place. The code is the first field of the reply.
  by.ask(ask, body);
  return (by.last(reply) as unknown as readonly [number])[0];
}

/** Time passes, and the player is there. */
function comeOn(day: number, hour = 12): void {
  // Day 4 is 2 June, so day 9 is Monday 7 June. Setting the time fires no timers, which is why the
  // periods are ended by hand before the player is told anew.
  vi.setSystemTime(new Date(2027, 5, 2 + day - 4, hour));
  endPeriods();
  tellAnew(visitor.player);
}
const lettersOf = (event: string) =>
  mailsOf(visitor.player).filter((mail) => mail[9] === UNCLAIMED && mail[10].includes(event));

it("has carnivals go round by round and box by box, and sends what was reached when the week ends", () => {
  const [edition] = editions;
  const claimed = (id: number): number => codeOf(edition.claimTask, [id], edition.taskClaimed as never);
  const buy = (id: number): number => codeOf(edition.buyPack, [id], edition.packBought as never);
  const open = (id: number): number => codeOf(edition.exchangeBox, [id], edition.boxExchanged as never);
  const round = () => {
    visitor.ask(edition.ask, null as never);
    return visitor.last(edition.data)?.[4];
  };
  // The calls run from left to right: the pack sells once, pack 9 is refused, and so is box 2
  // during the first round.
  expect([buy(1), buy(1), buy(9), open(2)]).toEqual([0, SOLD_OUT, REFUSED, REFUSED]);
  kill(visitor.player, 300);
  gate(visitor.player, 2);
  boss(visitor.player, 1);
  const [first, second] = [[10, 11, 12, 13], 20] as const;
  // 300 kills, 2 gates and a boss fulfil tasks 10 to 12. Task 13 still lacks its strengthening and
  // 20 belongs to a later round, so the round stays at 1.
  expect([...first.map(claimed), claimed(second), round()]).toEqual([0, 0, 0, REFUSED, REFUSED, 1]);
  strengthen(visitor.player, 5);
  // Claiming 13 completes the first four and moves the round to 2. Box 1 then opens once, and box
  // 2 is no longer refused outright but costs more than is there.
  expect([claimed(13), round(), open(1), open(1), open(2)]).toEqual([0, 2, 0, REFUSED, TOO_FEW]);
  // Enough for three more rounds, of which only the second had begun.
  kill(visitor.player, 400);
  // Day 9 starts a new week. Coming a second time an hour later must not send the letters again.
  comeOn(9);
  comeOn(9, 13);
  // One for the tasks, one for what the whole server has bought.
  expect([lettersOf("寻访嘉年华").length, round(), buy(1)]).toEqual([2, 1, 0]);
  // Task 20 was reached after the last claim and not taken, so its rewards must be in one of the
  // letters.
  const due = formatItemData(DataCfg.getCfgById("carnival_task", second)?.rewards ?? []);
  expect(lettersOf("寻访嘉年华").map((mail) => mail[6])).toContainEqual(due);
});

it("sends what the days of the treasure hunt have brought and nobody took, their points' rewards too", () => {
  // Inside the callback deed is the row's column and hides the imported function of that name.
  const tasks = DataCfg.rows("cenbo_sevenday").filter(({ func, deed }) => func === 410 && deed === "kill");
  const [first, last] = [tasks[0], tasks.at(-1)];
  // The kills are taken from the last row's need, so that one report reaches the earlier tasks as
  // well.
  kill(visitor.player, last?.nodes[0]?.[1][0] ?? 0);
  expect(codeOf(treasureDays.claimTask, [410, first?.id ?? 0], treasureDays.taskClaimed as never)).toBe(0);
  comeOn(9);
  const letters = lettersOf("七日寻宝");
  const milestone = DataCfg.rows("cenbo_sevenday").find(({ func, day }) => func === 410 && day === 0);
  // What is expected is every kill task but the claimed first one, plus the row of day 0, summed
  // up in a single letter.
  const rewards = summed([...tasks.slice(1), milestone].flatMap((row) => row?.award ?? []));
  expect(letters.map((mail) => mail[6])).toEqual([formatItemData(rewards)]);
});

it("gives dice for the day's tasks, and for limited ones also later what was reached in time", () => {
  const { player } = visitor;
  const claimed = (id: number): number => codeOf(revelry.claimLoginTask, [id], revelry.loginTaskClaimed as never);
  const gift = (): number => codeOf(revelry.claimRevelryGift, [0], revelry.revelryGiftClaimed as never);
  const late = (id: number): number => codeOf(revelry.claimLimitTask, [id], revelry.limitTaskClaimed as never);
  // The first claim and the gift each work once; task 2 isn't reached yet.
  expect([claimed(1), claimed(1), claimed(2), gift(), gift()]).toEqual([0, REFUSED, REFUSED, 0, REFUSED]);
  expect(countOf(player, DICE)).toBe(1);
  visitor.ask(revelry.rollDice, null as never);
  const [, points, field, prizes] = visitor.last(revelry.diceRolled);
  // The one die moves the player from the start, so the field equals the points rolled, and the
  // prizes are those of the row at that index.
  expect([field, prizes, countOf(player, DICE)]).toEqual([points, DataCfg.rows("revelry_field")[points]?.rewards, 0]);
  expect(codeOf(revelry.rollDice, null as never, revelry.diceRolled as never)).toBe(TOO_FEW);

  const [STRENGTHEN_IN_TWO_DAYS, COPIES_IN_THREE] = [1, 2];
  // The strengthening is done on day 4 and the copies only on day 8. On day 8 the first can still
  // be claimed, while the copies came after their three days.
  strengthen(player, 30);
  comeOn(8);
  copy(player, 5);
  expect([late(STRENGTHEN_IN_TWO_DAYS), late(COPIES_IN_THREE), claimed(1), gift()]).toEqual([0, REFUSED, 0, 0]);

  // Dice that are left roll by themselves, in one letter: what came too late brings nothing now either.
  expect(countOf(player, DICE)).toBeGreaterThan(0);
  comeOn(11);
  comeOn(12);
  expect([countOf(player, DICE), lettersOf("全民狂欢").length]).toEqual([0, 1]);
});

it("hunts with chosen prizes only, and full luck brings the special one", () => {
  const { player } = visitor;
  const draw = (times: number): number => codeOf(merged.drawHunt, [times], merged.huntDrawn as never);
  const chooseBig = (ids: readonly number[]): number => codeOf(merged.chooseBig, [ids], merged.bigChosen as never);
  // The prizes are read from the first row of the table, so the test holds when their ids change.
  const [row] = DataCfg.rows("merge_xunbao");
  const special = row?.specialAward[0]?.[0] ?? 0;
  const big = (row?.bigAward ?? []).slice(0, 2).map(([id]) => id);
  // Who has won all that have a limit still finds two to choose.
  expect(row?.bigAward.filter(([, , limit]) => limit === 0).length).toBeGreaterThanOrEqual(2);
  give(player, [[HUNT_KEY, 105]], 0);
  comeOn(25);
  visitor.ask(merged.chooseSpecial, [special]);
  // A special prize alone doesn't allow a draw. Choosing the same big prize twice is refused and
  // leaves the choice unmade, so the draw after it fails too.
  expect([draw(1), chooseBig([...big.slice(1), ...big.slice(1)]), draw(1), chooseBig(big)]).toEqual([
    REFUSED,
    REFUSED,
    REFUSED,
    0,
  ]);
  // Always the usual prize that comes most often.
  luck.roll = () => 0;
  expect(Array.from({ length: 10 }, () => draw(10))).toEqual(Array(10).fill(0));
  // Ten draws of ten use 100 of the 105 keys. The 5 that are left can't pay for another ten.
  expect([countOf(player, HUNT_KEY), countOf(player, special), draw(10)]).toEqual([5, 1, TOO_FEW]);
  visitor.ask(merged.askHunt, null as never);
  expect(visitor.last(merged.hunt)[3]).toBe(0);
});

it("adds up what a guild does, and pays each member by letter for the weeks of the challenge only", () => {
  // The event begins with a week.
  vi.setSystemTime(new Date(2027, 4, 31, 12));
  // The visitor made before each test began on the Wednesday, so another one is made under the
  // Monday's clock.
  visitor = new Visitor(40);
  const fellow = new Visitor(40, visitor);
  const [guild] = guilds.on(visitor.player.role.serverId).filter((one) => !guilds.isFull(one));
  for (const { player } of [visitor, fellow]) if (guild) guilds.join(player, guild);
  const comeOnMonday = (week: number): void => {
    // Week 1 is 7 June and week 4 is 28 June. Both members have to come on, unlike in comeOn,
    // which tells the visitor alone.
    vi.setSystemTime(new Date(2027, 4, 31 + 7 * week, 12));
    endPeriods();
    for (const { player } of [visitor, fellow]) tellAnew(player);
  };
  for (const week of [1, 2, 3]) comeOnMonday(week);
  // The first three weeks bring no letter, so the one found at the end belongs to the challenge.
  expect(lettersOf("合服盛典")).toEqual([]);

  const BOSSES = 3;
  const claim = (by: Visitor): number => codeOf(merged.claimChallenge, [BOSSES], merged.challengeClaimed as never, by);
  boss(visitor.player, 20);
  // The visitor's 20 bosses aren't enough. With the fellow's 10 the guild has 30, and each of the
  // two may claim once.
  expect(claim(visitor)).toBe(REFUSED);
  boss(fellow.player, 10);
  expect([claim(visitor), claim(visitor), claim(fellow)]).toEqual([0, REFUSED, 0]);
  comeOnMonday(4);
  // The same Monday comes twice, to show that the letter is sent once.
  comeOnMonday(4);
  expect(lettersOf("合服盛典")).toHaveLength(1);
});

it("counts one share an hour, and as friends only new players of other accounts", () => {
  const gift = (): number => codeOf(invitation.claimInviteGift, null as never, invitation.inviteGiftClaimed as never);
  const share = (): void => visitor.ask(invitation.friendInvited, null as never);
  const claims = [0, 30, 60, 120, 180].map((minutes) => {
    vi.setSystemTime(FIRST.getTime() + minutes * 60_000);
    share();
    return gift();
  });
  // Half an hour after the first share is too soon, a full hour is enough. The last one is refused
  // although an hour has passed again, so three gifts are the most here.
  expect(claims).toEqual([0, REFUSED, 0, 0, REFUSED]);

  const { player } = visitor;
  const accept = (guest: Visitor, inviter = player.id): number =>
    codeOf(acceptInvitation, [inviter, "token"], invitation.inviterKnown as never, guest);
  const late = new Visitor(1, visitor);
  const twin = new Visitor(1, late);
  // The twin gets the inviter's account, which makes him the same person under another role.
  Object.assign(twin.player.role, { account: player.role.account });
  // Two days after FIRST the late visitor is 45 hours old, as he was made at 180 minutes, while
  // the friend is made after this jump.
  vi.setSystemTime(FIRST.getTime() + 2 * 86_400_000);
  const friend = new Visitor(1, twin);
  // An inviter with id 0 is refused without using up the friend's one acceptance, which then works
  // and can't be repeated.
  expect([accept(late), accept(twin), accept(friend, 0), accept(friend), accept(friend)]).toEqual([
    REFUSED,
    REFUSED,
    REFUSED,
    0,
    REFUSED,
  ]);
  const ONE_FRIEND = 11;
  expect(visitor.last(invitation.inviteAwards)[0]).toContainEqual([ONE_FRIEND, 1, 1]);
});
