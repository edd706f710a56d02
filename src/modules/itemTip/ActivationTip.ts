import { WindowManager } from "../core/WindowManager";
import { getAttriStr } from "../item/ItemUtil";
import type { TipModel } from "../item/tipModels";
import { ActivationTipUI } from "./ui/ActivationTipUI";

/** Shows the appearance that a new item can activate, and leads to where that is done. */
export class ActivationTip extends ActivationTipUI {
  private funcId = 0;

  protected override initialize(): void {
    super.initialize();
    this.conPower.setShowBtnAtt(false);
    this.attri.setTitleLbl("激活属性");
    this.attri.showTitle(true);
    this.attri.setDescFontSize(22);
    this.goBtn.on("click", this, this.go);
  }

  protected override setOpenParam(model: TipModel | null): void {
    if (!model) return;
    this.funcId = model.type;
    this.look.setModelInfo(model);
    this.conPower.setValue(model.power);
    this.attri.setDesc(...getAttriStr(model.attrs));
  }

  private go(): void {
    this.close();
    WindowManager.instance.openByActionId(this.funcId);
  }
}
