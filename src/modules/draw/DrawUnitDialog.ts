/*
 * Lets the player choose one unit of a pool as the favoured one. The opener passes the units; each
 * is shown by its first reward, in the same order, so the selected index leads straight back to a
 * unit. Confirming sends that unit's id through the controller and closes at once, without waiting
 * for the answer.
 */
import type { RowOf } from "../../../content/table";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { CustomList } from "../widgets/CustomList";
import { DrawCard } from "./DrawCard";
import { DrawCtrl } from "./DrawCtrl";
import { DrawModel } from "./DrawModel";
import type { Reward } from "./messages";
import { DrawUnitDialogUI } from "./ui/choiceDialogsUI";

/** A tap chooses it, wherever it falls. */
class ChoiceCard extends DrawCard {
  protected override initialize(): void {
    super.initialize();
    this.item.needTip = false;
  }
}

/** Chooses what a pool gives more often. */
export class DrawUnitDialog extends DrawUnitDialogUI {
  private readonly list = CustomList.create("v", 0, 0, 556, 480, ChoiceCard, 9, 4) as CustomList<Reward>;
  private units: readonly RowOf<"draw_unit">[] = [];

  protected override initialize(): void {
    super.initialize();
    this.list.selectEnable = true;
    this.listBox.addChild(this.list);
    this.goBtn.on("click", this, this.choose);
    this.cloBtn.on("click", this, this.close);
  }

  protected override setOpenParam(param: readonly [units: readonly RowOf<"draw_unit">[]] | null): void {
    this.units = param?.[0] ?? [];
    // A unit without rewards still gets a placeholder, so that card n keeps standing for unit n.
    this.list.datas = this.units.map(({ rewards }) => rewards[0] ?? [0, 0]);
    // Gives -1 when no unit is the chosen one; choose() then finds no unit and asks for a
    // selection.
    this.list.selectedIndex = this.units.findIndex(({ id }) => id === DrawModel.instance.highId);
  }

  private choose(): void {
    const unit = this.units[this.list.selectedIndex];
    if (unit) {
      DrawCtrl.instance.DrawChooseUnitReq(unit.id);
      this.close();
    } else SystemNoticeManager.instance.addNotice(this.units.length > 0 ? "请先选择奖励" : "无可选奖励", true);
  }
}
