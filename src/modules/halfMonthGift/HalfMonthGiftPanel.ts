/*
 * Fits the shared day-gift panel to the half-month gifts by supplying its configuration, its
 * change event, the current record and the way to claim.
 */
import { DayGiftPanel } from "../seven_day/DayGiftPanel";
import { dayGifts } from "../seven_day/dayGifts";
import type { DayState } from "../seven_day/messages";
import { HalfMonthGiftCtrl } from "./HalfMonthGiftCtrl";
import { HalfMonthGiftModel } from "./HalfMonthGiftModel";

/** The gifts of the two weeks after the first. */
export class HalfMonthGiftPanel extends DayGiftPanel {
  protected readonly gift = dayGifts.halfMonth;
  protected readonly type = 2;
  protected readonly changes = "HALF_MONTH_INFO_UPDATE";

  /**
   * The record is read afresh from the model each time; before it arrives the day is 0.
   */
  protected get day(): number {
    return HalfMonthGiftModel.instance.halfMonthInfo?.[1] ?? 0;
  }

  /**
   * Position 2 holds the states, and an empty list stands in until they are known.
   */
  protected get states(): readonly DayState[] {
    return HalfMonthGiftModel.instance.halfMonthInfo?.[2] ?? [];
  }

  protected claim(day: number): void {
    HalfMonthGiftCtrl.instance.getHalfMonthReward(day);
  }
}
