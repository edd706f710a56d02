import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";

const DAYS = 7;

/** When a scene of this kind is open next or still is; [0, 0] for a kind without hours. */
export function getSceneLimitTimeInfo(
  kind: number,
  now = GlobalData.serverTime,
): readonly [start: number, end: number] {
  const row = DataCfg.getCfgById("scene_limittime", kind);
  if (!row) return [0, 0];
  for (let later = 0; later <= DAYS; later++) {
    const day = new Date(now);
    day.setDate(day.getDate() + later);
    const at = ([hour = 0, minute = 0]: readonly number[]): number => new Date(day).setHours(hour, minute, 0, 0);
    const isDay = row.weekdays.includes(day.getDay() || DAYS);
    if (isDay && at(row.closes) > now) return [at(row.opens), at(row.closes)];
  }
  return [0, 0];
}
