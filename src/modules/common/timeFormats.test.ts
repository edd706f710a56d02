/*
 * Checks the time texts and the calendar helpers against a server clock held at 9:07:05 on 3 May
 * 2024. The spy is set before each test and removed after it, so "time left" cases can be written
 * as an offset from `now`. Dates are built from local parts, so the ones read through the server's
 * zone match only where both show the same wall clock.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { GlobalData } from "../../base/GlobalData";
import { PlayerModel } from "../player/PlayerModel";
import { TimeUtil } from "./TimeUtil";
import {
  DAY,
  formatTime,
  msToDayHourMin,
  timeStampToDate,
  timeStampToDayHourMin,
  timeStampToHHMMSS,
  timeStampToHHMMSS2,
  timeStampToHMMSSMS,
  timestampToDateMillSec,
} from "./timeFormats";

/** A Friday. */
const now = new Date(2024, 4, 3, 9, 7, 5).getTime();

beforeEach(() => {
  vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(now);
});
afterEach(() => vi.restoreAllMocks());

it("writes the time left until a moment", () => {
  // The offsets sit on the edges: exactly one day already counts as days, half a second is nothing
  // in whole seconds, and 60,500 ms loses its hundredths because the seconds are 0.
  const cases: [write: (end: number) => string, left: number, text: string][] = [
    [timeStampToHHMMSS2, 59_000, "00:00:59"],
    [timeStampToHHMMSS2, DAY, "1天后结束"],
    [timeStampToHHMMSS2, 0, "已结束"],
    [timeStampToDayHourMin, 500, "午时已到"],
    [timeStampToDayHourMin, 5 * 3_600_000 + 180_000, "0天5时3分"],
    [timeStampToHMMSSMS, 60_500, "01:00:00"],
    [timeStampToHMMSSMS, 5250, "00:05:25"],
    [timeStampToHHMMSS, 2 * DAY + 1000, "48:00:01"],
    [timeStampToHHMMSS, -1, "00:00:00"],
  ];
  // The function's name stands on both sides so that a failure tells which writer was wrong.
  for (const [write, left, text] of cases) expect([write.name, write(now + left)]).toEqual([write.name, text]);
});

it("writes durations", () => {
  const hours = 3_600_000;
  // The position of a text is the `kind` passed in; the fifth, 4, is no known kind and gives an
  // empty text.
  const kinds: [duration: number, texts: string[]][] = [
    [0, ["", "", "", "", ""]],
    [90_000, ["0天0时1分", "1分30秒", "1分30秒", "00:01:30", ""]],
    [2 * DAY + 3 * hours, ["2天3时0分", "2天3时", "2天3时0分", "51:00:00", ""]],
    [DAY + 300_000, ["1天0时5分", "1天", "1天5分", "24:05:00", ""]],
    [3 * hours + 121_000, ["0天3时2分", "3时2分", "3时2分1秒", "03:02:01", ""]],
  ];
  for (const [duration, texts] of kinds) {
    expect(texts.map((_, kind) => msToDayHourMin(duration, kind))).toEqual(texts);
  }
  // The limits of `formatTime` are exclusive: exactly a minute is still 60秒, exactly a day 24小时0分,
  // and exactly a second falls back to the short text.
  const short = [90_000, 60_000, 1000, DAY, DAY + hours].map((duration) => formatTime(duration, "刚刚"));
  expect(short).toEqual(["1分30秒", "60秒", "刚刚", "24小时0分", "1天1小时"]);
});

it("writes dates", () => {
  expect([0, 1, 2].map((kind) => timeStampToDate(now, kind))).toEqual([
    "2024/5/3 9:07",
    "2024/5/3 9:07:05",
    "2024/5/3",
  ]);
  expect(timestampToDateMillSec(now)).toBe("2024-05-03 09:07:05");
  // A single letter writes the number unpadded, a double one pads it to two digits; `yy` keeps the
  // last two digits of the year.
  expect(timestampToDateMillSec(now, "yy年M月d日 h:mm")).toBe("24年5月3日 9:07");
});

it("finds days on the server's calendar", () => {
  const player = PlayerModel.instance;
  // The opening day counts as day 1, so day 3 on 3 May puts the opening at midnight on 1 May.
  player.openDay = 3;
  player.addDay = 0;
  const found = {
    tomorrow: TimeUtil.getNextDay(5),
    sameWeekday: TimeUtil.getNextDayByTimestamp(5, 20, 30),
    sunday: TimeUtil.getNextDayByTimestamp(0, 8, 0),
    opened: TimeUtil.getServerOpenTimeStamp(),
    firstDay: TimeUtil.getServerZeroimeWithOpenDay(1),
  };
  // Asking on a Friday for Friday 20:30 gives 10 May, a week on, although that hour is still to
  // come today.
  expect(found).toEqual({
    tomorrow: new Date(2024, 4, 4, 5).getTime(),
    sameWeekday: new Date(2024, 4, 10, 20, 30).getTime(),
    sunday: new Date(2024, 4, 5, 8).getTime(),
    opened: new Date(2024, 4, 1).getTime(),
    firstDay: new Date(2024, 4, 1).getTime(),
  });
  // From 9:07:05 to midnight.
  expect(TimeUtil.getServerTimeforNextDay()).toBe("14:52:55");
  // Moves the clock to a Sunday, which is weekday 7 here, though `getNextDayByTimestamp` takes 0
  // for it.
  vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(new Date(2024, 4, 5).getTime());
  expect(TimeUtil.getServerWeekDay()).toBe(7);
});
