/*
 * Adds a check to a button group: each button index maps to a function id, and choosing it depends
 * on whether that function is open.
 */
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BtnGroup, type GroupButton } from "./BtnGroup";

/** Buttons that belong to functions: a closed one says what opens it instead. */
export class FuncBtnGroup<B extends GroupButton = GroupButton> extends BtnGroup<B> {
  private funcIds: readonly number[] = [];

  setFuncIds(...funcIds: readonly number[]): void {
    // Ids go by position, in the order of the buttons. The handler set here replaces an earlier
    // canSelectHandler.
    this.funcIds = funcIds;
    this.canSelectHandler = (index) => this.isOpen(index);
  }

  private isOpen(index: number): boolean {
    // A button without an id is checked as function 0.
    const funcId = this.funcIds[index] ?? 0;
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(funcId);
    if (!isOpen) SystemNoticeManager.instance.addNotice(FuncOpenModel.instance.getFuncOpenTipById(funcId), true);
    return isOpen;
  }
}
