/*
 * Offers static helpers for copying, short amounts, day and time texts, Base64 and random places.
 * Nothing is kept between calls; beyond the arguments, results depend on the device clock and
 * Math.random. The methods call one another through the class name and not `this`, so they can be
 * passed on as plain functions. Durations and `parseTimeTwo` take seconds, while day comparisons
 * take milliseconds.
 */
import type { PointLike } from "../engine/display/Sprite";
import { segmentsIntr } from "../modules/common/segments";
import { msToHHMMSS, msToMMSS } from "../modules/common/timeFormats";
import { dayNumber } from "../modules/player/dayNumber";

const [SECOND, MINUTE, HOUR, DAY] = [1000, 60_000, 3_600_000, 86_400_000];
const UNITS = "KMGTPEZYBND";
const BEYOND = 1e36;
const DEGREES = Math.PI / 180;

type Point = Readonly<PointLike>;
interface Place extends PointLike {
  z: number;
}

const two = (value: number): string => `${value}`.padStart(2, "0");
const anyOf = <T>(list: readonly T[]): T => list[Math.floor(Math.random() * list.length)] as T;
/** By the clock of the device. */
const toMidnight = (): number => new Date().setHours(24, 0, 0, 0) - Date.now();

/** Plain helpers that know nothing of the game. */
export class Util {
  /** Records are copied all the way down, lists with the same elements. */
  static clone<T>(sObj: T): T {
    if (sObj === null || typeof sObj !== "object") return sObj;
    if (Array.isArray(sObj)) return [...sObj] as T;
    // Rebuilt from own enumerable entries, so the copy is a plain object without the source's
    // prototype.
    return Object.fromEntries(Object.entries(sObj).map(([name, value]) => [name, Util.clone(value)])) as T;
  }

  /** 12345 is 12.3K. */
  static newFormatMoney(money: number): string {
    if (money < 10_000) return `${money}`;
    let rest = money;
    for (const unit of UNITS) {
      rest /= 1000;
      // The comparison comes before rounding: 12,345 gives 12.345 and "12.3K", while 10,000,000
      // leaves 10,000 for K, which is too large, and goes on to "10.0M".
      if (rest < 10_000) return `${rest.toFixed(1)}${unit}`;
    }
    // Reached when even the last unit, 1e33, leaves 10,000 or more: 5e40 / 1e36 is "50000U".
    return `${Math.floor(money / BEYOND)}U`;
  }

  // ---- days and times

  /** Whether a day has begun since. */
  static isNewDay(dateValue: number): boolean {
    return Util.getDeltaDays(dateValue, Date.now()) > 0;
  }

  static getDeltaDays(start: number, end: number): number {
    // `dayNumber` counts the starting day as 1, so one is taken off to make two times on the same
    // day give 0.
    return dayNumber(start, end) - 1;
  }

  static dayRemainingTime(): [hours: string, minutes: string, seconds: string] {
    return msToHHMMSS(toMidnight()).split(":") as [string, string, string];
  }

  /** The colon at its end belongs to it. */
  static getTodayRemainingtime(): string {
    // The remainder turns a full 24 hours, at the very stroke of midnight, into 0. At 23:30 the
    // rest is 1800 seconds, "30:00:".
    const rest = Math.floor((toMidnight() % DAY) / SECOND);
    return `${Util.timeToString(rest)}:`;
  }

  static timeToString(time: number): string {
    return time * SECOND >= HOUR ? msToHHMMSS(time * SECOND) : msToMMSS(time * SECOND);
  }

  /** The two largest units. */
  static getTimeToString(time: number): string {
    const [hours = "", minutes = "", seconds = ""] = msToHHMMSS(time * SECOND).split(":");
    if (time * SECOND >= HOUR) return `${hours}时${minutes}分`;
    return time * SECOND >= MINUTE ? `${minutes}分${seconds}秒` : `${seconds}秒`;
  }

  static parseTimeTwo(time: number): string {
    if (!time) return "";
    const date = new Date(time * SECOND);
    const day = `${date.getFullYear()}年${two(date.getMonth() + 1)}月${two(date.getDate())}日`;
    return `${day} ${two(date.getHours())}:${two(date.getMinutes())}`;
  }

  // ---- Base64; each half of a surrogate pair is written by itself

  static base64ToUint8Array(base64String: string): Uint8Array {
    const plain = base64String.replace(/-/g, "+").replace(/_/g, "/");
    // Padding that URL-safe texts leave off is put back up to a multiple of four: "-_8" becomes
    // "+/8=", the bytes 251 and 255.
    const bytes = atob(plain.padEnd(Math.ceil(plain.length / 4) * 4, "="));
    return Uint8Array.from(bytes, (byte) => byte.charCodeAt(0));
  }

  static _base64encode(input: string): string {
    // btoa refuses characters above 255, so the text is first turned into one character per byte.
    return btoa(Util._utf8Encode(input));
  }

  static _base64Decode(input: string): string {
    return Util._utf8Decode(atob(input.replace(/[^A-Za-z0-9+/=]/g, "")));
  }

  static _utf8Encode(string: string): string {
    const codes: number[] = [];
    // "\r\n" becomes "\n", so such texts don't come back from `_utf8Decode` unchanged.
    for (let i = 0, text = string.replace(/\r\n/g, "\n"); i < text.length; i++) {
      const code = text.charCodeAt(i);
      if (code < 128) codes.push(code);
      else if (code < 2048) codes.push((code >> 6) | 192, (code & 63) | 128);
      else codes.push((code >> 12) | 224, ((code >> 6) & 63) | 128, (code & 63) | 128);
    }
    return codes.map((code) => String.fromCharCode(code)).join("");
  }

  static _utf8Decode(utftext: string): string {
    const rest = (at: number): number => utftext.charCodeAt(at) & 63;
    let text = "";
    for (let i = 0; i < utftext.length; ) {
      const code = utftext.charCodeAt(i);
      // Mirrors `_utf8Encode`, which writes one to three bytes for a code unit. "é" is 195, 169:
      // 195 announces two bytes, and ((195 & 31) << 6) | 41 is 233 again.
      const length = code < 128 ? 1 : code > 191 && code < 224 ? 2 : 3;
      if (length === 1) text += String.fromCharCode(code);
      else if (length === 2) text += String.fromCharCode(((code & 31) << 6) | rest(i + 1));
      else text += String.fromCharCode(((code & 15) << 12) | (rest(i + 1) << 6) | rest(i + 2));
      i += length;
    }
    return text;
  }

  // ---- places

  /** Spread around a middle, each a little off its place. */
  static getCircleRandomPoints(r: number, pos: Point, count: number, randomScope = 60): Place[] {
    // Whole degrees: 8 points lie 45 apart, 7 lie 51 apart with a gap of 54 left at the end.
    const step = Math.round(360 / count) * DEGREES;
    const start = Math.random() * Math.PI;
    return Array.from({ length: count }, (_, i) => ({
      x: pos.x + r * Math.sin(step * i + start) + Math.random() * randomScope,
      y: pos.y + r * Math.cos(step * i + start) + Math.random() * randomScope,
      z: 0,
    })).reverse();
  }

  /** The same within an area around the origin, whose size says how far they lie from the middle. */
  static getLeftRightRectRandomPoints1(
    _r: number,
    pos: Point,
    count: number,
    limtMoveWidth: number,
    limtMoveHeight: number,
    randomScope = 20,
  ): Place[] {
    const step = Math.round(360 / count) * DEGREES;
    const start = Math.random() * Math.PI;
    const points: Place[] = [];
    let radius = limtMoveWidth / 2 - randomScope;
    for (let i = 0; i < count; i++) {
      const x = pos.x + radius * Math.sin(step * i + start) + Math.random() * randomScope;
      const y = pos.y + radius * Math.cos(step * i + start) + Math.random() * randomScope;
      // The area is centred on the origin even if `pos` isn't. Points go to the front of the list,
      // which gives the same backward order as `reverse` in `getCircleRandomPoints`.
      if (Math.abs(x) <= limtMoveWidth / 2 && Math.abs(y) <= limtMoveHeight / 2) points.unshift({ x, y, z: 0 });
      else if (points.length > 0) {
        const near = anyOf(points);
        points.unshift({ x: near.x + Math.random() * 40 - 20, y: near.y + Math.random() * 40 - 20, z: 0 });
      } else {
        // With no point placed yet, this one is drawn from ten on a circle fitted to the height:
        // for 100 and the default scope, 30 plus at most 20 stays within 50. Later points keep
        // this radius.
        radius = limtMoveHeight / 2 - randomScope;
        points.unshift(anyOf(Util.getCircleRandomPoints(radius, { x: 0, y: 0 }, 10, 20)));
      }
    }
    return points;
  }

  static segmentsIntr(a: Point, b: Point, c: Point, d: Point): PointLike | false {
    // The bare name is the imported function, not this method; its null or undefined becomes
    // false.
    return segmentsIntr(a, b, c, d) ?? false;
  }
}
