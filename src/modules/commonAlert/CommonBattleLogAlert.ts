import type { AlertParams } from "./openAlert";
import { CommonBattleLogAlertUI } from "./ui/CommonBattleLogAlertUI";

/** The fights of the past. */
export class CommonBattleLogAlert extends CommonBattleLogAlertUI {
  protected override setOpenParam(param: AlertParams[550] | null): void {
    if (!param) return;
    const [title, rows] = param;
    this.titleTxt.text = title;
    this.list.array = rows;
    this.list.scrollTo(0);
    this.emptyTxt.visible = rows.length === 0;
  }
}
