/*
 * Shows ways to grow stronger as a centred row. A tapped cell looks up the function behind its way
 * and leaves the result for it, or tells why it is still closed.
 */
import { GetWayCfg } from "../../config/GetWayCfg";
import { FuncOpenModel } from "../../funcOpen/FuncOpenModel";
import { WayCell } from "../../item/WayCell";
import { SystemNoticeManager } from "../../notice/SystemNoticeManager";
import { leaveFor } from "../resultWindows";
import { CompStrongNewUI } from "../ui/CompStrongNewUI";

const MOST = 5;
const CELL = 128;

class StrengthCell extends WayCell {
  override clickHandler(): void {
    const funcId = GetWayCfg.instance.getCfgById(this.data ?? 0)?.target[0] ?? 0;
    const functions = FuncOpenModel.instance;
    // A way without a target function does nothing when tapped.
    if (!funcId) return;
    if (functions.getFuncIsOpen(funcId)) leaveFor(funcId);
    else SystemNoticeManager.instance.addNotice(functions.getFuncOpenTipById(funcId), true);
  }
}

/** Ways that make the player stronger. */
export class CompStrongerNew extends CompStrongNewUI {
  setData(wayIds: readonly number[]): void {
    this.compTitle.setData("我要变强");
    this.list.cell = StrengthCell;
    // The row shows five cells at most: 3 ways are 384 wide, while 7 stay at 640.
    this.list.width = Math.min(MOST, wayIds.length) * CELL;
    this.list.x = (this.width - this.list.width) / 2;
    this.list.array = wayIds;
  }
}
