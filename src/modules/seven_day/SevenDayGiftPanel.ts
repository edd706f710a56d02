/*
 * Binds the shared day panel to the seven-day model and controller. Before the info arrives, day
 * is 0 and states is empty, so no day counts as reached. Type 1 makes the tiles read the same
 * model.
 */
import { DayGiftPanel } from "./DayGiftPanel";
import { dayGifts } from "./dayGifts";
import type { DayState } from "./messages";
import { SevenDayGiftCtrl } from "./SevenDayGiftCtrl";
import { SevenDayGiftModel } from "./SevenDayGiftModel";

/** The gifts of the first seven days. */
export class SevenDayGiftPanel extends DayGiftPanel {
  protected readonly gift = dayGifts.sevenDay;
  protected readonly type = 1;
  protected readonly changes = "SEVEN_DAY_INFO_UPDATA";

  protected get day(): number {
    return SevenDayGiftModel.instance.sevenDayInfo?.[0] ?? 0;
  }

  protected get states(): readonly DayState[] {
    return SevenDayGiftModel.instance.sevenDayInfo?.[1] ?? [];
  }

  protected claim(day: number): void {
    SevenDayGiftCtrl.instance.getSevenDayAward(day);
  }
}
