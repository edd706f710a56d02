/*
 * Fills a list of past fights and fits the dialog's height to the number of rows.
 */
import type { AlertParams } from "./openAlert";
import { CommonBattleLogAlertUI } from "./ui/CommonBattleLogAlertUI";

const ROW = 102;
const GAP = 8;
const LEAST_ROWS = 3;
const MOST_ROWS = 7;
const BELOW = 36;

/** The fights of the past. */
export class CommonBattleLogAlert extends CommonBattleLogAlertUI {
  protected override setOpenParam(param: AlertParams[550] | null): void {
    if (!param) return;
    const [title, rows] = param;
    this.titleTxt.text = title;
    this.list.array = rows;
    this.list.scrollTo(0);
    // Two fights still get 3 rows, 3 * 102 - 8 = 298 high; ten get 7 rows, 706 high, and scroll.
    // ROW includes the gap, which the last row does not need.
    const shown = Math.min(MOST_ROWS, Math.max(LEAST_ROWS, rows.length));
    this.list.height = shown * ROW - GAP;
    this.height = this.list.y + this.list.height + BELOW;
    this.emptyTxt.visible = rows.length === 0;
  }
}
