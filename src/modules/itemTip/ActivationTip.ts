import { timer } from "../../engine/time/Timer";
import { WindowManager } from "../core/WindowManager";
import { getAttriStr } from "../item/ItemUtil";
import type { TipModel } from "../item/tipModels";
import { ActivationTipUI } from "./ui/ActivationTipUI";

const GAP = 20;
const BELOW = 18;
const HINT = 16;

/** An appearance that nobody tells more of. */
const plain = (showId: number): TipModel => ({
  attrs: [],
  showId,
  power: 0,
  shenjia: 0,
  type: 0,
  isActive: true,
  starLv: 1,
  itemId: 0,
});

/**
 * Shows the appearance that a new item can activate, and leads to where that is done; or one that the player has just
 * activated, which may be a bare exterior id.
 */
export class ActivationTip extends ActivationTipUI {
  private funcId = 0;
  private itemId = 0;
  private showId = 0;
  /** What came while another one was shown. */
  private readonly waiting: (TipModel | number)[] = [];

  protected override initialize(): void {
    super.initialize();
    this.conPower.setShowBtnAtt(false);
    this.attri.setTitleLbl("激活属性");
    this.attri.showTitle(true);
    this.attri.setDescFontSize(22);
    this.goBtn.on("click", this, this.go);
  }

  protected override setOpenParam(param: TipModel | number | null): void {
    if (!param) return;
    const model = typeof param === "number" ? plain(param) : param;
    // What is shown as to be activated may have activated itself.
    if (this.isPopup && model.showId !== this.showId) {
      this.waiting.push(param);
      return;
    }
    this.showId = model.showId;
    this.funcId = model.type;
    this.titleTxt.text = model.isActive ? "获得新外观" : "可激活新外观";
    this.itemId = model.itemId;
    this.look.setModelInfo(model);
    this.look.goTip.visible = false;
    this.conPower.setValue(model.power);
    this.conPower.visible = model.power > 0;
    this.attri.setDesc(...getAttriStr(model.attrs));
    this.attri.visible = model.attrs.length > 0;
    this.goBtn.visible = !model.isActive;
    this.stack();
  }

  override onClosed(type?: string): void {
    const { dialogId } = this;
    super.onClosed(type);
    const next = this.waiting.shift();
    if (next) timer.callLater(this, () => WindowManager.instance.openDialog(dialogId, next));
  }

  /** What doesn't show leaves no hole. */
  private stack(): void {
    let y = this.conPower.y;
    for (const part of [this.conPower, this.attri, this.goBtn]) {
      if (!part.visible) continue;
      part.y = y;
      y += part.height + GAP;
    }
    this.height = this.bgImg.height = y + BELOW;
    this.hintTxt.y = this.height + HINT;
  }

  private go(): void {
    this.close();
    WindowManager.instance.openByActionId(this.funcId, this.itemId);
  }
}
