import { GlobalData } from "../../base/GlobalData";
import { PlayerModel } from "../player/PlayerModel";
import { DAY, timeStampToHHMMSS } from "./timeFormats";

/** A day of the calendar near a moment, at a time of the day. */
function dayAt(moment: number, addDays = 0, hour = 0, minute = 0): number {
  const date = new Date(moment);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + addDays, hour, minute).getTime();
}

/** Places moments on the calendar; now is the server's clock. */
export const TimeUtil = {
  /** Monday 1 to Sunday 7. */
  getServerWeekDay: (): number => new Date(GlobalData.serverTime).getDay() || 7,

  /** Tomorrow, also while today's hour is still to come. */
  getNextDay: (hour = 0): number => dayAt(GlobalData.serverTime, 1, hour),

  /** The time left until midnight, as a text. */
  getServerTimeforNextDay: (): string => timeStampToHHMMSS(TimeUtil.getNextDay()),

  getZeroTimeStampByTimeStamp: (time: number, hour = 0): number => dayAt(time, 0, hour),

  /** The midnight that began the server's first day. */
  getServerOpenTimeStamp: (): number => dayAt(GlobalData.serverTime) - (PlayerModel.instance.openDay - 1) * DAY,

  /** The midnight that begins a day of the server. */
  getServerZeroimeWithOpenDay: (openDay: number): number =>
    TimeUtil.getServerOpenTimeStamp() + (openDay - 1 + PlayerModel.instance.addDay) * DAY,

  /** The next such weekday after today, Sunday 0 to Saturday 6. */
  getNextDayByTimestamp(weekday: number, hour: number, minute: number): number {
    const ahead = weekday - new Date(GlobalData.serverTime).getDay();
    return dayAt(GlobalData.serverTime, ahead > 0 ? ahead : ahead + 7, hour, minute);
  },

  getTimeStampByHourMin: (hour: number, minute: number): number => dayAt(GlobalData.serverTime, 0, hour, minute),

  /** The weekday before the server's first day, Sunday 0 to Saturday 6. */
  GetKaifuDayInWeek(): number {
    const day = new Date(GlobalData.serverTime).getDay() - (PlayerModel.instance.openDay % 7);
    return day < 0 ? day + 7 : day;
  },
};
