/*
 * Draws one function in the drawer and leads to it when tapped. funcId reads the id back from the
 * row data, or 0 without a row, and the click, the red points and the tutorial all go by it. The
 * companion, the tabbed functions and the pets each have a way of their own; other ids open a
 * window.
 */
import { GlobalData } from "../../base/GlobalData";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { BottomTabModel } from "../bottomTab/BottomTabModel";
import { WindowManager } from "../core/WindowManager";
import { GuideModel } from "../guide/GuideModel";
import { tonglingFacts } from "../tongling/facts";
import { COMPANION, type FunctionRow, LeftBottomModel, PETS } from "./LeftBottomModel";
import { MainCtrl } from "./MainCtrl";
import { rankFacts } from "./rankFacts";
import { BottomIconsItemUI } from "./ui/BottomIconsItemUI";

const PET_PANEL = 521;
/** They have a bar of tabs of their own. */
const WITH_TABS = [104, 399, 91000, 92000, 93000];

/** A function in the drawer. */
export class BottomIconItem extends BottomIconsItemUI {
  private get funcId(): number {
    return this.data?.id ?? 0;
  }

  isFunc(funcId: number): boolean {
    return this.funcId === funcId;
  }

  override setData(row: FunctionRow | null): void {
    super.setData(row);
    // Without a row the former picture and name stay as they are.
    if (!row) return;
    this.icon.skin = `bottom/${row.uiName}`;
    this.nameTxt.text = row.name;
    this.sprintImg.visible = row.id === PETS && rankFacts.isOpenFor(PET_PANEL);
    if (row.id === PETS) LeftBottomModel.instance.petsShown(this.icon);
    BottomTabModel.instance.checkShowFuncLockIcon(row.id, this.icon);
  }

  override clickHandler(): void {
    super.clickHandler();
    const { funcId } = this;
    if (funcId === COMPANION) tonglingFacts.companion()?.open();
    else if (WITH_TABS.includes(funcId)) BottomTabCtrl.instance.openTabByFunc(funcId);
    else if (funcId === PETS) GlobalData.dispatcher.event("PET_BOTTOM_CLICK", [this]);
    else WindowManager.instance.openByActionId(funcId);
    // The menu closes after each branch, also when there was no companion to open.
    MainCtrl.instance.openMenu(false);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { funcId } = this;
    this.addAutoRegisteRedPoint(this.dotImg, LeftBottomModel.instance.redPointsOf(funcId));
    GuideModel.instance.registeFuncIcon(funcId, this);
  }

  protected override removeListeners(): void {
    // Gives back the id that addListeners registered, so it relies on the row staying the same in
    // between.
    GuideModel.instance.unRegisteFuncIcon(this.funcId, this);
    super.removeListeners();
  }
}
