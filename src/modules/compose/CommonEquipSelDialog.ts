/*
 * Shows the records a caller offers and lets the player tick up to a given number of them. Opening
 * works out the ticked set, fills the list and shows the dialog; each tap then goes through
 * toggle, which changes that set and redraws cells and counter. Only the confirm button sends the
 * result, as COMMON_EQUIPSEL_SELITEM; closing the other way sends nothing.
 */
import { GlobalData } from "../../base/GlobalData";
import type { BagItem } from "../bag/BagItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { CommonEquipSelDialogUI } from "./ui/CommonEquipSelDialogUI";

export interface PickerParam {
  readonly candidates: readonly ItemRecord[];
  /** What was chosen before. */
  readonly selNeeditems: readonly ItemRecord[];
  readonly most: number;
  /** What could be put in, for a player who has none of it. */
  readonly wanted: string;
}

/** Lets the player choose himself what goes into the pits. */
export class CommonEquipSelDialog extends CommonEquipSelDialogUI {
  private chosen: ItemRecord[] = [];
  private most = 0;

  protected override initialize(): void {
    super.initialize();
    this.list.renderHandler = (cell, index) => {
      const slot = cell as BagItem;
      const record = this.list.array[index] as ItemRecord | undefined;
      slot.needTip = false;
      slot.setSelectImg(!!record && this.chosen.includes(record));
    };
    this.list.selectHandler = (index) => this.toggle(index);
    this.okBtn.on("click", this, this.choose);
    this.awayBtn.on("click", this, this.hide);
  }

  override setOpenParam({ candidates, selNeeditems, most, wanted }: PickerParam): void {
    // Matches by object identity, so an earlier choice stays ticked only if the same record object
    // is among the candidates. The result follows the order of the candidates, and is set before
    // the list is filled because the render handler reads it.
    this.chosen = candidates.filter((record) => selNeeditems.includes(record));
    this.most = most;
    this.list.array = candidates;
    this.list.scrollTo(0);
    this.emptyTxt.text = candidates.length > 0 ? "" : `背包中缺少${wanted}`;
    this.visible = true;
    this.showCount();
  }

  hide(): void {
    this.visible = false;
  }

  private toggle(index: number): void {
    const record = this.list.array[index] as ItemRecord | undefined;
    // The ticks live in chosen, not in the list's own selection, which is cleared on each tap. An
    // index without a record, such as -1, ends at the next check.
    this.list.selectedIndex = -1;
    if (!record) return;
    // With most at 2 and two ticked, tapping a ticked one leaves 1, while tapping a third only
    // shows the notice.
    if (this.chosen.includes(record)) this.chosen = this.chosen.filter((other) => other !== record);
    else if (this.chosen.length < this.most) this.chosen.push(record);
    else SystemNoticeManager.instance.addNotice("材料已放满", true);
    this.list.refresh();
    this.showCount();
  }

  private showCount(): void {
    this.countTxt.text = `已选：${this.chosen.length}/${this.most}`;
  }

  private choose(): void {
    this.hide();
    GlobalData.dispatcher.event("COMMON_EQUIPSEL_SELITEM", [this.chosen]);
  }
}
