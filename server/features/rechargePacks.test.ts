/*
 * Buys a daily pack and a one-time pack on a faked day, then looks at refusals and purchase counts
 * before and after midnight.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { askRecharged, recharged } from "../../src/modules/recharge/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import { paid, refusalOf } from "./recharge";
import "./rechargePacks";

const SOLD_OUT = 12021;
const [DAILY, ONCE] = [21, 31];

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12) });
  await useTables({
    recharge: [DAILY, ONCE].map((index) => ({ index, price: 6 })),
    recharge_path: [
      { id: 1, page: 2, tag: 1, rechargeId: DAILY },
      { id: 2, page: 3, tag: 1, rechargeId: ONCE },
    ],
  });
  return () => vi.useRealTimers();
});

it("sells the daily packs once a day and all others once", () => {
  const player = newRole();
  const seen = () => [
    [DAILY, ONCE].map((index) => refusalOf(player, index)),
    (ask(player, askRecharged, null).get(recharged) as unknown[])[1],
  ];
  for (const index of [DAILY, ONCE]) paid(player, index);
  const today = seen();
  // One minute into the next day only the daily pack's count falls back to 0; its payment remains
  // in the ledger.
  vi.setSystemTime(new Date(2026, 5, 4, 0, 1));
  expect([today, seen()]).toEqual([
    [
      [SOLD_OUT, SOLD_OUT],
      [
        [DAILY, 1],
        [ONCE, 1],
      ],
    ],
    [
      [0, SOLD_OUT],
      [
        [DAILY, 0],
        [ONCE, 1],
      ],
    ],
  ]);
});
