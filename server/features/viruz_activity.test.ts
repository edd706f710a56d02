/*
 * Puts vouchers into the store, tries amounts that it has to turn down, and lets a day pass to see
 * them return by mail.
 */
import { expect, it, vi } from "vitest";
import * as messages from "../../src/modules/viruz_activity/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import "../game/features";
import { tellAnew } from "../game/keepsTold";
import { countOf, give } from "./bag";
import { mailsOf } from "./mail";

const VOUCHER = 94152101;
const DAY = 86_400_000;

it("keeps what is put into the channel's store for a night, and gives it back with interest", async () => {
  vi.useFakeTimers({ now: new Date(2026, 11, 24, 12) });
  await useTables(...(await loadRows()));
  const player = newRole();
  give(player, [[VOUCHER, 150]], 0);
  const store = (amount: number) => ask(player, messages.deposit, [amount]).get(messages.deposited);
  // Only the first deposit counts. 80 is more than the 70 still open, and 0 and -5 are no amounts,
  // yet each gets the unchanged state as its answer.
  expect([store(30), store(80), store(0), store(-5)]).toEqual(Array(4).fill([30, 70]));
  expect(store(70)).toEqual([100, 0]);
  // Of 150 vouchers 30 + 70 are in the store, so the refused deposits took nothing.
  expect(countOf(player, VOUCHER)).toBe(50);
  vi.setSystemTime(Date.now() + DAY);
  // Being told anew is enough to bring the vouchers back; no further deposit is needed.
  tellAnew(player);
  expect(store(0)).toEqual([0, 100]);
  expect(JSON.stringify(mailsOf(player))).toContain(`[${VOUCHER},100,`);
  vi.useRealTimers();
});
