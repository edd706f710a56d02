/*
 * Checks the free and the paid level side by side on one role: how gates and money raise them,
 * that each gift is given once, and what others get to see. The requests run in sequence, since
 * each step builds on the gates, payments and claims before it.
 */
import { beforeEach, expect, it } from "vitest";
import { storeSetting } from "../../src/modules/rename/messages";
import { claimVipDay, claimVipLevel, vipDayClaimed, vipLevelClaimed } from "../../src/modules/vip/messages";
import { askFreeVip, claimFreeVip, freeVip, freeVipClaimed } from "../../src/modules/vip_new/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import "../game/features";
import { passGate } from "./gates";
import { paid } from "./recharge";
import { shownVips } from "./vip_new";

const [OK, REFUSED, HIDES_SVIP] = [0, 10001, 921];

beforeEach(async () => {
  await useTables(...(await loadRows()));
});

it("raises the free level by tombs or money, whichever is further, and pays each level and day once", () => {
  const player = newRole();
  const free = (): unknown => ask(player, askFreeVip, null).get(freeVip)?.[0];
  const claimFree = (level: number): unknown => ask(player, claimFreeVip, [level]).get(freeVipClaimed)?.[0];
  // The free series starts at 50, which stands for no level yet and can't be claimed; 51 isn't
  // reached.
  expect([free(), claimFree(50), claimFree(51)]).toEqual([50, REFUSED, REFUSED]);
  for (let gate = 0; gate < 4; gate++) passGate(player);
  // Four gates lift the level by two. 52 can be claimed although 51 wasn't, but only once, and 53
  // is still out of reach.
  expect([free(), claimFree(52), claimFree(52), claimFree(53)]).toEqual([52, OK, REFUSED, REFUSED]);

  const claim = (level: number): unknown => ask(player, claimVipLevel, [level]).get(vipLevelClaimed)?.[0];
  const claimDay = (): unknown => ask(player, claimVipDay, null).get(vipDayClaimed)?.[0];
  // A free level is no paid one, whatever it is called.
  expect([claim(1), claim(52), claimDay()]).toEqual([REFUSED, REFUSED, REFUSED]);
  paid(player, 202);
  // The same payment moves both series: the free level goes from 52 to 53 and the paid one from 0
  // to 1.
  expect([free(), claim(1), claim(1), claim(2)]).toEqual([53, OK, REFUSED, REFUSED]);
  expect([claimDay(), claimDay()]).toEqual([OK, REFUSED]);

  // The free level is shown without its 50: 53 becomes 3.
  expect(shownVips(player)).toEqual([1, 3]);
  ask(player, storeSetting, [HIDES_SVIP, 1]);
  // Hiding adds 100 to the paid level, 1 + 100 = 101, and leaves the free one alone.
  expect(shownVips(player)).toEqual([101, 3]);
});
