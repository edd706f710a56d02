/*
 * Pins down the helpers for amounts, dates, Base64, copying and random points by sample values.
 * Fake timers hold the clock at 23:30 for the date cases, and the random cases check distances and
 * bounds in place of exact points. Several methods are handed to `map` detached from their class,
 * so they must work without `this`.
 */
import { afterEach, expect, it, vi } from "vitest";
import { Util } from "./Util";

afterEach(() => vi.useRealTimers());

it("writes large amounts short", () => {
  const amounts = [9999, 10_000, 12_345, 9_999_999, 10_000_000, 5e40];
  // 9,999,999 / 1000 is still below 10,000 and is rounded only when written, hence 10000.0K; one
  // more makes it 10.0M.
  expect(amounts.map(Util.newFormatMoney)).toEqual(["9999", "10.0K", "12.3K", "10000.0K", "10.0M", "50000U"]);
});

it("counts days by the calendar, and writes times", () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 5, 23, 30) });
  const [late, early] = [new Date(2026, 1, 28, 23), new Date(2026, 2, 1, 1)].map(Number) as [number, number];
  // Two hours across midnight count as one day, a millisecond within the same day as none, and the
  // reverse order as negative.
  expect([Util.getDeltaDays(late, early), Util.getDeltaDays(early, early + 1), Util.getDeltaDays(early, late)]).toEqual(
    [1, 0, -1],
  );
  // One of the 20th of the month before is past, one of the 20th of this month isn't.
  const [before, coming] = [new Date(2026, 1, 20), new Date(2026, 2, 20)].map(Number) as [number, number];
  expect([before, Date.now(), coming].map(Util.isNewDay)).toEqual([true, false, false]);
  expect([Util.dayRemainingTime(), Util.getTodayRemainingtime()]).toEqual([["00", "30", "00"], "30:00:"]);
  expect([3725, 125].map(Util.timeToString)).toEqual(["01:02:05", "02:05"]);
  expect([3725, 125, 5].map(Util.getTimeToString)).toEqual(["01时02分", "02分05秒", "05秒"]);
  expect([0, before / 1000].map(Util.parseTimeTwo)).toEqual(["", "2026年02月20日 00:00"]);
});

it("brings texts through Base64 and back, and copies records but not what is in their lists", () => {
  const text = "青铜门 é 𠮷 ok";
  expect(Util._base64Decode(`${Util._base64encode(text)}\n`)).toBe(text);
  expect([...Util.base64ToUint8Array("-_8")]).toEqual([251, 255]);
  const source = { a: { b: 1 }, list: [{ c: 2 }] };
  const copy = Util.clone(source);
  expect([copy, copy.a === source.a, copy.list === source.list, copy.list[0] === source.list[0]]).toEqual([
    source,
    false,
    false,
    true,
  ]);
});

it("places points around a middle and within an area", () => {
  const around = Util.getCircleRandomPoints(100, { x: 10, y: 20 }, 8, 0);
  expect(around.map(({ x, y }) => Math.round(Math.hypot(x - 10, y - 20)))).toEqual(Array(8).fill(100));
  const within = Util.getLeftRightRectRandomPoints1(0, { x: 0, y: 0 }, 12, 400, 100);
  // A point outside the area is put within 20 of an earlier one on either axis, so twelve points
  // may drift up to 12 × 20 past the half height of 50.
  expect([within.length, within.every(({ y }) => Math.abs(y) <= 50 + 20 * 12)]).toEqual([12, true]);
});
