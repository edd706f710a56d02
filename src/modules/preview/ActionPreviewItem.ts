/*
 * Shows one announced function as a cell of the list. The model's state decides between the marks
 * for claimed, locked and claimable, and selecting the cell draws its frame and notes the
 * function's id in the model.
 */
import type { PreviewRow } from "../config/AcitonPreviewCfg";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { actionPreviewModel, CLAIMABLE, CLAIMED, LOCKED } from "./actionPreviewModel";
import { ActionPreviewItemUI } from "./ui/ActionPreviewItemUI";

/** A function in the list of all that is announced. */
export class ActionPreviewItem extends ActionPreviewItemUI {
  protected override initialize(): void {
    super.initialize();
    const { style } = this.StatementHTML;
    style.color = "#1f304d";
    style.font = "SimHei";
    style.fontSize = 22;
    style.align = "center";
  }

  override setData(row: PreviewRow | null): void {
    super.setData(row);
    if (!row) return;
    const state = actionPreviewModel.instance.getState(row);
    this.receiveTrueImg.visible = state === CLAIMED;
    this.weiJiHuoImg.visible = this.weiJiHuoText.visible = state === LOCKED;
    this.keLingQuText.visible = this.RpImg.visible = state === CLAIMABLE;
    // New data clears the frame, so whoever hands over rows has to select again afterwards, as
    // ActionPreviewList does.
    this.xuanZhonImg.visible = false;
    this.actionImg.skin = `assets/icon/ui/get_way/${row.listIcon}.png`;
    this.actionText.text = ActionOpenCfg.instance.getCfgById(row.funcId)?.name ?? "";
    // The list says below what opens the chosen one.
    this.openText.text = "";
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    // Deselecting leaves the id alone, so it does not matter whether the old or the new cell is
    // told first.
    if (value && this.data) actionPreviewModel.instance.selectedActionID = this.data.funcId;
    this.xuanZhonImg.visible = value;
  }
}
