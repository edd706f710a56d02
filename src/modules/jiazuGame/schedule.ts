import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { P } from "./params";

const [MINUTE, HOUR, DAY] = [60_000, 3_600_000, 86_400_000];
/** The league keeps the hours of the server, wherever a device is. */
const ZONE = 8 * HOUR;
/** The first day of all timestamps was a Thursday. */
const THURSDAY = 4;
const [FIRST_OF_EVENING, SECOND_OF_EVENING] = [21, 22];

type Clock = readonly [hour: number, minute: number];
/** [Monday 1 to Sunday 7, opens, closes] */
export type ScheduleEntry = readonly [weekday: number, opens: Clock, closes: Clock];

/** When the seven matches of a week are held. */
export function weekSchedule(): ScheduleEntry[] {
  const [first, second] = [FIRST_OF_EVENING, SECOND_OF_EVENING].map((id) => DataCfg.getCfgById("scene_limittime", id));
  const clock = ([hour = 0, minute = 0]: readonly number[]): Clock => [hour, minute];
  return (first?.weekdays ?? []).flatMap((day) =>
    [first, second].flatMap((row): ScheduleEntry[] =>
      row?.weekdays.includes(day) ? [[day, clock(row.opens), clock(row.closes)]] : [],
    ),
  );
}

const dayOf = (now: number): number => Math.floor((now + ZONE) / DAY);
export const weekdayOf = (now: number): number => ((dayOf(now) + THURSDAY - 1) % 7) + 1;

/** That hour of that day of the week to which a moment belongs. */
export const timeOfWeek = (now: number, weekday = 0, hour = 0, minute = 0): number =>
  (dayOf(now) + weekday - weekdayOf(now)) * DAY + hour * HOUR + minute * MINUTE - ZONE;

export interface MatchTimes {
  readonly opens: number;
  /** Until then the guilds get ready. */
  readonly begins: number;
  readonly closes: number;
  readonly guessesFrom: number;
}

export function timesOf([weekday, opens, closes]: ScheduleEntry, now: number): MatchTimes {
  const param = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;
  const start = timeOfWeek(now, weekday, ...opens);
  return {
    opens: start,
    begins: start + param(P.preparation),
    closes: timeOfWeek(now, weekday, ...closes),
    guessesFrom: start - param(P.guessLead),
  };
}
