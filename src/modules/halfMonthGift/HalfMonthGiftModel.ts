/*
 * Keeps the latest gift record and passes each change on to the red dot and to listeners.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { HalfMonthInfo } from "../seven_day/messages";
import { waitingOf } from "../seven_day/SevenDayGiftModel";

/** The gifts of the two weeks after the first. */
export class HalfMonthGiftModel {
  static get instance(): HalfMonthGiftModel {
    return ModulesUtil.getInstance(HalfMonthGiftModel);
  }

  private info: HalfMonthInfo | null = null;

  get halfMonthInfo(): HalfMonthInfo | null {
    return this.info;
  }

  /**
   * The record is stored before the event, so listeners read the new one. With null the defaults
   * 0, 0 and an empty list apply, which turns the dot off because isOpen is not 1.
   */
  set halfMonthInfo(info: HalfMonthInfo | null) {
    this.info = info;
    const [isOpen = 0, day = 0, states = []] = info ?? [];
    RedPointCtrl.instance.setRPProperty("halfMonthGiftRP", isOpen === 1 && waitingOf(day, states)[0]);
    GlobalData.dispatcher.event("HALF_MONTH_INFO_UPDATE");
  }
}
