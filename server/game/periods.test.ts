/*
 * Starts a fake clock on Wednesday, 3 June 2026, at four in the morning and moves it over the
 * edges of days, weeks and months. Bounds, counters, ends and listeners are checked on either side
 * of such an edge. setSystemTime only changes the date, while advanceTimersByTime also fires the
 * timers that fall due.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { newRole } from "../../test/serverAnswers";
import { keepsTold, watchTime } from "./keepsTold";
import type { Player } from "./Player";
import { dayPart, days, months, Period, weekPart, weeks } from "./periods";
import type { Session } from "./Session";
import { World } from "./World";

const at = (day: number, hour = 0, minute = 0): number => new Date(2026, 5, day, hour, minute).getTime();

// The first of June 2026 is a Monday.
beforeEach(() => void vi.useFakeTimers({ now: at(3, 4) }));
afterEach(() => void vi.useRealTimers());

it("knows where days, weeks and months begin and end", () => {
  // At four, the day that begins at five is still that of 2 June.
  expect([days().begin, days(5).begin, days(5).end]).toEqual([at(3), at(2, 5), at(3, 5)]);
  // Less five hours this is Sunday 23:59, so weeks(5) stays in the week of the 1st while weeks()
  // has moved on.
  vi.setSystemTime(at(8, 4, 59));
  expect([weeks().begin, weeks(5).begin, weeks(5).end]).toEqual([at(8), at(1, 5), at(8, 5)]);
  // June has thirty days, so day 31 rolls over to 1 July.
  expect([months.name, months.end]).toEqual(["Mon Jun 01 2026", at(31)]);
});

it("forgets what was counted with its period, and nothing else", () => {
  const today = dayPart("periodDay", () => ({ times: 0, found: [] as number[] }), 5);
  const thisWeek = weekPart("periodWeek", () => ({ times: 0 }));
  const player = newRole();
  today(player).found.push(7);
  thisWeek(player).times++;
  // Five o'clock ends the day that is counted from five; the week runs on until Monday.
  vi.setSystemTime(at(3, 5));
  expect([today(player).found, thisWeek(player).times]).toEqual([[], 1]);
  vi.setSystemTime(at(8));
  expect(thisWeek(player).times).toBe(0);
});

it("ends each period once, with all that was counted in it, also after a time without server", () => {
  const folder = mkdtempSync(join(tmpdir(), "periods-"));
  const file = join(folder, "players.json");
  const period = new Period("test", (time) => {
    const begin = new Date(time).setHours(0, 0, 0, 0);
    return [begin, begin + 24 * 3_600_000];
  });
  const ends: unknown[] = [];
  period.onEnd(({ begin, end }) => ends.push([begin, end, period.name]));
  World.open(file);
  const stop = watchTime();
  World.instance.store.save();
  // Only the period on record, that of the 3rd, is ended; begin then goes straight to the 5th, so
  // the 4th gets no end of its own.
  vi.setSystemTime(at(5, 12));
  World.open(file);
  vi.advanceTimersByTime(3000);
  expect(ends).toEqual([[at(3), at(4), "Wed Jun 03 2026"]]);
  expect(period.name).toBe("Fri Jun 05 2026");
  stop();
  rmSync(folder, { recursive: true });
});

it("tells players anew at midnight and at five", () => {
  const player = newRole();
  player.session = {} as Session;
  const hear = vi.fn((_: Player) => {});
  keepsTold(hear);
  const stop = watchTime();
  vi.spyOn(console, "error").mockReturnValue();
  // The steps lead to 4:59, then 5:01, then 0:01 of the next day.
  vi.advanceTimersByTime(59 * 60_000);
  expect(hear).not.toHaveBeenCalled();
  vi.advanceTimersByTime(2 * 60_000);
  expect(hear).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(19 * 3_600_000);
  expect(hear).toHaveBeenCalledTimes(2);
  stop();
  vi.restoreAllMocks();
});
