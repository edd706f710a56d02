/*
 * Works out how far an announced mode has come, and draws and handles its tile accordingly.
 * previewOf is the one source of that state: the panel filters and sorts with it, setData turns it
 * into visible parts, and clickHandler asks it again to choose between claiming and a notice.
 */
import type { RowOf } from "../../../content/table";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { actionPreviewCtrl } from "../preview/actionPreviewCtrl";
import { actionPreviewModel, CLAIMABLE, CLAIMED, LOCKED, type PreviewState } from "../preview/actionPreviewModel";
import { DailyTaskPreviewItemUI } from "./ui/DailyTaskPreviewItemUI";

type Mode = RowOf<"daily_mode">;

/** Whether a mode is still to come, or has a gift for who has come so far; null for one that simply is there. */
export function previewOf({ funcId }: Mode): PreviewState | null {
  // An announcement takes precedence over the plain check, so a function that is already open can
  // still have a state here. Without one, a closed function is LOCKED and an open one gives null,
  // which keeps it off the coming list.
  const row = actionPreviewModel.instance.rows.find((announced) => announced.funcId === funcId);
  if (row) return actionPreviewModel.instance.getState(row);
  return FuncOpenModel.instance.getFuncIsOpen(funcId) ? null : LOCKED;
}

/** A mode of play that is announced. */
export class DailyTaskPreviewItem extends DailyTaskPreviewItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.openText.style, { color: "#b8bfc9", fontSize: 20, align: "center", leading: 6 });
  }

  override setData(mode: Mode | null): void {
    super.setData(mode);
    // With no mode there is nothing to draw, so the parts keep their last look.
    if (!mode) return;
    const state = previewOf(mode);
    const condition = FuncOpenModel.instance.getFuncPreviewTipById(mode.funcId) || "已开启";
    this.actionImg.skin = `resources/icon/richang/wanfa/icon/${mode.icon}.png`;
    this.typeImg.skin = `exercise/img_leixing_${mode.isCounted}.png`;
    this.openText.innerHTML = `<span style="color:#ffd592">${mode.name}</span><br/>${condition}`;
    // One comparison drives all three parts at once, so the grey icon, the strip and its caption
    // cannot disagree. The next two lines do the same for the other states.
    this.actionImg.gray = this.weijihuobg.visible = this.weijihuo.visible = state === LOCKED;
    this.kelingqu.visible = this.redpoint.visible = this.xuanZhonImg.visible = state === CLAIMABLE;
    this.yilingquImg.visible = state === CLAIMED;
  }

  override clickHandler(): void {
    super.clickHandler();
    if (!this.data) return;
    const { funcId } = this.data;
    // The state is worked out at the tap and not kept from drawing, since it may have changed in
    // between. A claimed gift leads to no action.
    const state = previewOf(this.data);
    if (state === CLAIMABLE) actionPreviewCtrl.instance.claim(funcId);
    else if (state === LOCKED) {
      SystemNoticeManager.instance.addNotice(FuncOpenModel.instance.getFuncOpenTipById(funcId), true);
    }
  }
}
