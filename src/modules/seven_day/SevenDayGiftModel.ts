/*
 * Keeps the last info from the server and derives from it the red point and the question whether
 * everything is claimed. Setting the info stores it, raises the event and then checks the red
 * point.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { DayState, SevenDayInfo } from "./messages";

const FUNCTION = 5;

/** What can be claimed, and the first day that waits: -1 for none, 0 before anything is known. */
export type Waiting = readonly [waits: boolean, firstDay: number];

/**
 * Day 3 with states 1 claimed, 2 and 3 open gives [true, 2]; day 1 with only day 2 open gives
 * [false, -1].
 */
export function waitingOf(day: number, states: readonly DayState[]): Waiting {
  const [first = -1] = states.find(([of, state]) => of <= day && state === 0) ?? [];
  return [first > 0, first];
}

/** The gifts of the first seven days. */
export class SevenDayGiftModel {
  static get instance(): SevenDayGiftModel {
    return ModulesUtil.getInstance(SevenDayGiftModel);
  }

  private info: SevenDayInfo | null = null;

  get sevenDayInfo(): SevenDayInfo | null {
    return this.info;
  }

  set sevenDayInfo(info: SevenDayInfo | null) {
    this.info = info;
    GlobalData.dispatcher.event("SEVEN_DAY_INFO_UPDATA");
    this.checkRP();
  }

  checkRP(): Waiting {
    // Without info the red point is left as it was.
    if (!this.info) return [false, 0];
    const isShown = FuncOpenModel.instance.getFuncNeedShow(FUNCTION);
    const waiting: Waiting = isShown ? waitingOf(...this.info) : [false, -1];
    RedPointCtrl.instance.setRPProperty("sevenDayGiftRP", waiting[0]);
    return waiting;
  }

  /**
   * Counts from 0 by place in the list, not by day.
   */
  getDataByIndex(index: number): DayState | undefined {
    return this.info?.[1][index];
  }

  isALlRewardGot(): boolean {
    if (!this.info) return false;
    return !FuncOpenModel.instance.getFuncNeedShow(FUNCTION) || this.info[1].every(([, state]) => state === 1);
  }
}
