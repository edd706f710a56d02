/*
 * Checks the server's clock and its midnight event, the way from a function to its window, the
 * shifted dates of BeijingDate and the typing of the dispatcher. Only Date is faked, so the
 * engine's timer has to be advanced by hand after each change of the time. GlobalData is static,
 * and what one case sets there stays for the next.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { timer } from "../engine/time/Timer";
import { BeijingDate } from "../utils/BeijingDate";
import { GlobalData } from "./GlobalData";

const HOUR = 3_600_000;

beforeEach(() => void vi.useFakeTimers({ toFake: ["Date"] }));
afterEach(() => void vi.useRealTimers());

test("the server's clock goes on with the device's, and midnight is told once, also after a long sleep", () => {
  const midnights = vi.fn();
  GlobalData.dispatcher.on("on_zero_time", midnights, midnights);
  const evening = new Date(2025, 4, 1, 22).getTime();
  vi.setSystemTime(5000);
  GlobalData.localTime = Date.now();
  GlobalData.serverTime = evening;
  // From 22:00 on May 1, the first check only sets the next midnight and raises nothing. After 2.5
  // hours it is 00:30 on May 2: one event, and May 3 comes next. After 75 hours it is 01:00 on May
  // 5: three midnights have gone by, but one check raises one event and goes on to May 6.
  const told = [0, 1, 2.5, 3, 75].map((hours) => {
    vi.setSystemTime(5000 + hours * HOUR);
    timer.advance(1000);
    return [GlobalData.serverTime - evening, midnights.mock.calls.length, new Date(GlobalData.zeroTime).getDate()];
  });
  expect(told).toEqual([
    [0, 0, 2],
    [HOUR, 0, 2],
    [2.5 * HOUR, 1, 3],
    [3 * HOUR, 1, 3],
    [75 * HOUR, 2, 6],
  ]);
  // Setting serverTime started a check every second, which would otherwise run on.
  timer.clearOwner(GlobalData);
});

test("functions without a window have no window id", () => {
  GlobalData.funcTable = new Map([[7, [104, 1]]]);
  // 0 stands for no function and 8 has no row; both give window 0.
  expect([0, 7, 8].map((id) => GlobalData.getPanelIDByFuncID(id))).toEqual([0, 104, 0]);
  expect(GlobalData.getWindowConfigByFuncId(0)).toBeNull();
});

test("dates of the server's zone are shifted only when made from a timestamp", () => {
  const date = new BeijingDate(0);
  // The epoch was a Thursday, 08:00 in Beijing. Three days later is a Sunday, which getWeek counts
  // as 7.
  expect([date.getHours(), date.getUTCTime(), date.getDay(), date.getWeek()]).toEqual([8, 0, 4, 4]);
  expect(new BeijingDate(3 * 24 * HOUR).getWeek()).toBe(7);
  // Midnight is set on the shifted clock, so the real moment lies eight hours before the epoch.
  date.setUTCHours(0, 0, 0, 0);
  expect(date.getUTCTime()).toBe(-8 * HOUR);
  expect(new BeijingDate("1970-01-01T00:00:01Z").getTime()).toBe(1000);
  vi.setSystemTime(1000);
  expect(BeijingDate.now()).toBe(1000 + 8 * HOUR);
});

test("knows its events: a misspelt name or a wrong argument does not compile", () => {
  const { dispatcher } = GlobalData;
  // Never called: the compiler alone does the checking, and complains of an expected error that
  // doesn't occur.
  void ((): void => {
    // @ts-expect-error there is no such event
    dispatcher.on("BAG_UPDATED", null, () => {});
    // @ts-expect-error a bag is known by its number
    dispatcher.event("BAG_UPDATE", "1");
    // @ts-expect-error a list that is one argument stands in a list
    dispatcher.event("FUNC_OPEN_UPDATE", [46]);
    // @ts-expect-error the event brings nothing
    dispatcher.on("JOY_STICK", null, (_bagId: number) => {});
    // @ts-expect-error the registration's arguments come first
    dispatcher.on("BAG_UPDATE", null, (_name: string, _bagId: number) => {}, [1]);
  });
  const heard: unknown[] = [];
  dispatcher.once("BAG_UPDATE", null, (name: string, bagId: number) => heard.push(name, bagId), ["bag"]);
  dispatcher.event("BAG_UPDATE", 4);
  expect(heard).toEqual(["bag", 4]);
});
