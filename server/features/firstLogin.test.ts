/*
 * Plays through the seven days of spending tickets and then lets the title lie unclaimed, to see
 * that a letter brings it after the last day and not before. Time is faked, and each step ends the
 * periods by hand, since the letter hangs on the end of a day.
 */
import { expect, it, vi } from "vitest";
import { claimLoginReward, loginRewards } from "../../src/modules/main/messages";
import { exchange } from "../../src/modules/recharge/messages";
import { FOR_TICKETS } from "../../src/modules/recharge/tickets";
import { Visitor } from "../../test/Visitor";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import "../game/features";
import { endPeriods } from "../game/periods";
import { passGate } from "./gates";
import { mailsOf } from "./mail";
import { openDay } from "./player";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [DAILY, DAYS, LAST_DAY] = [5700, 7, 14];
const DAY = 86_400_000;

it("counts the days on which tickets were spent, and sends the title to who hasn't taken it in time", async () => {
  // From noon, a step of 24 hours lands on the next date even where the clocks change by an hour.
  vi.useFakeTimers({ now: new Date(2027, 5, 2, 12) });
  await useTables(...(await loadRows()));
  const visitor = new Visitor(40);
  for (let gate = 0; gate < 10; gate++) passGate(visitor.player);
  const titles = () => mailsOf(visitor.player).filter((mail) => mail[10].includes("金券称号"));
  const tomorrow = (): void => {
    vi.setSystemTime(Date.now() + DAY);
    endPeriods();
  };
  for (let day = 1; day <= DAYS; day++) {
    visitor.ask(claimLoginReward, [DAILY]);
    visitor.ask(exchange, [FOR_TICKETS[0] ?? 0]);
    expect(visitor.last(loginRewards)[1]).toBe(day);
    tomorrow();
  }
  while (openDay(visitor.player) <= LAST_DAY) {
    expect(titles()).toHaveLength(0);
    tomorrow();
  }
  // The loop stops on day 15. One day more also shows that the letter isn't sent twice.
  tomorrow();
  expect(titles()).toHaveLength(1);
  vi.useRealTimers();
});
