import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import { BeijingDate } from "../../utils/BeijingDate";

/** How the client writes moments, which are milliseconds on the server's clock, and durations in milliseconds. */

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const two = (value: number): string => `${value}`.padStart(2, "0");
const whole = (duration: number, unit: number): number => Math.trunc(duration / unit);
const left = (end: number): number => end - GlobalData.serverTime;

interface Parts {
  readonly days: number;
  readonly hours: number;
  readonly minutes: number;
  readonly seconds: number;
}

const partsOf = (duration: number): Parts => ({
  days: whole(duration, DAY),
  hours: whole(duration, HOUR) % 24,
  minutes: whole(duration, MINUTE) % 60,
  seconds: whole(duration, SECOND) % 60,
});

// ---- moments

/** 2024年5月3日09:07 */
export function timeToDataString(time: number): string {
  const date = new Date(time);
  const day = `${date.getFullYear()}年${date.getMonth() + 1}月${date.getDate()}日`;
  return `${day}${two(date.getHours())}:${two(date.getMinutes())}`;
}

/** 09时07分05秒 */
export function timeToTodayString(time: number): string {
  const date = new Date(time);
  return `${two(date.getHours())}时${two(date.getMinutes())}分${two(date.getSeconds())}秒`;
}

/** 2024/5/3 9:07, with kind 1 also the seconds, with any other kind the day alone. */
export function timeStampToDate(time: number, kind = 0): string {
  const date = new Date(time);
  const day = `${date.getFullYear()}/${date.getMonth() + 1}/${date.getDate()}`;
  if (kind !== 0 && kind !== 1) return day;
  return `${day} ${date.getHours()}:${two(date.getMinutes())}${kind === 1 ? `:${two(date.getSeconds())}` : ""}`;
}

/** Fills a pattern with the wall clock of the server's zone. */
export function timestampToDateMillSec(time: number, pattern = "yyyy-MM-dd hh:mm:ss"): string {
  const date = new BeijingDate(time);
  const fields: readonly (readonly [token: RegExp, value: number])[] = [
    [/M+/, date.getMonth() + 1],
    [/d+/, date.getDate()],
    [/h+/, date.getHours()],
    [/m+/, date.getMinutes()],
    [/s+/, date.getSeconds()],
  ];
  const dated = pattern.replace(/y+/, (run) => `${date.getFullYear()}`.slice(-run.length));
  return fields.reduce(
    (text, [token, value]) => text.replace(token, (run) => (run.length === 1 ? `${value}` : two(value))),
    dated,
  );
}

// ---- the time left until a moment

export function timeStampToHHMMSS2(end: number): string {
  const rest = left(end);
  if (rest <= 0) return "已结束";
  return rest >= DAY ? `${whole(rest, DAY)}天后结束` : msToHHMMSS(rest);
}

/** Counts in whole seconds of both clocks. */
export function timeStampToDayHourMin(end: number): string {
  const rest = (whole(end, SECOND) - whole(GlobalData.serverTime, SECOND)) * SECOND;
  return rest <= 0 ? "午时已到" : msToDayHourMin(rest);
}

/** Minutes, seconds and hundredths; a full minute has no hundredths. */
export function timeStampToHMMSSMS(end: number): string {
  const rest = left(end);
  if (rest <= 0) return "00:00:00";
  const { minutes, seconds } = partsOf(rest);
  return [minutes, seconds, seconds === 0 ? 0 : whole(rest % SECOND, 10)].map(two).join(":");
}

export const timeStampToHHMMSS = (end: number): string => msToHHMMSS(left(end));

export const timeStampToMMSS = (end: number): string => msToMMSS(left(end));

export const timeStampToS = (end: number): number => Math.max(0, whole(left(end), SECOND));

/** Shows the time left of an activity. */
export function updateCdTxt(text: Text, end: number): void {
  const rest = left(end);
  text.text = rest <= 0 ? "已结束" : rest >= DAY ? msToDayHourMin(rest) : msToHHMMSS(rest);
}

// ---- durations

/** Hours go on beyond 24. */
export function msToHHMMSS(duration: number): string {
  const rest = Math.max(0, duration);
  const { minutes, seconds } = partsOf(rest);
  return [whole(rest, HOUR), minutes, seconds].map(two).join(":");
}

/** Minutes go on beyond 60. */
export function msToMMSS(duration: number): string {
  const rest = Math.max(0, duration);
  return `${two(whole(rest, MINUTE))}:${two(partsOf(rest).seconds)}`;
}

/**
 * 0: days, hours and minutes, always. 1: the two or three largest units. 2: leaves out what is 0 above the minutes, and
 * the seconds of more than a day. 3: 01:02:03.
 */
export function msToDayHourMin(duration: number, kind = 0): string {
  if (duration <= 0) return "";
  const { days, hours, minutes, seconds } = partsOf(duration);
  if (kind === 0) return `${days}天${hours}时${minutes}分`;
  if (kind === 3) return msToHHMMSS(duration);
  if (kind !== 1 && kind !== 2) return "";
  const head = `${days > 0 ? `${days}天` : ""}${hours > 0 ? `${hours}时` : ""}`;
  const hasMinutes = kind === 2 || days === 0;
  const hasSeconds = days === 0 && (kind === 2 || hours === 0);
  return `${head}${hasMinutes ? `${minutes}分` : ""}${hasSeconds ? `${seconds}秒` : ""}`;
}

/** The two largest units, the smaller one rounded. */
export function formatTime(duration: number, shortText = ""): string {
  const rounded = (rest: number, unit: number): number => Math.round(rest / unit);
  if (duration > DAY) return `${whole(duration, DAY)}天${rounded(duration % DAY, HOUR)}小时`;
  if (duration > HOUR) return `${whole(duration, HOUR)}小时${rounded(duration % HOUR, MINUTE)}分`;
  if (duration > MINUTE) return `${whole(duration, MINUTE)}分${rounded(duration % MINUTE, SECOND)}秒`;
  return duration > SECOND ? `${rounded(duration, SECOND)}秒` : shortText;
}

/** The largest unit alone, never less than a minute. */
export function getTimeTypeAndTime(duration: number): string {
  if (duration >= DAY) return `${whole(duration, DAY)}天`;
  if (duration >= HOUR) return `${whole(duration, HOUR)}小时`;
  return `${Math.max(1, whole(duration, MINUTE))}分钟`;
}

/** The word for a weekday, Sunday 0 or 7. */
export const getWeekStr = (weekday: number): string => "日一二三四五六"[weekday % 7] ?? "";
