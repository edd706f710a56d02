import { BottomTabModel } from "../bottomTab/BottomTabModel";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { GuideModel } from "../guide/GuideModel";
import { BarButtonUI } from "./ui/BarButtonUI";

/** One function of the bar at the bottom of the main screen. */
export class BarButton extends BarButtonUI {
  funcId = 0;

  show(funcId: number, icon: string, label = ActionOpenCfg.instance.getCfgById(funcId)?.name ?? ""): void {
    this.funcId = funcId;
    this.icon.skin = icon;
    this.label.text = label;
    BottomTabModel.instance.checkShowFuncLockIcon(funcId, this.icon);
  }

  /** The middle of the screen belongs to the tomb. */
  set isLit(value: boolean) {
    this.lightImg.visible = value;
    this.label.color = value ? "#ffd592" : "#ffffff";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoRegisteRedPointByFuncIDs(this.dotImg, [
      this.funcId,
      ...(ActionOpenCfg.instance.getCfgById(this.funcId)?.group ?? []),
    ]);
    GuideModel.instance.registeFuncIcon(this.funcId, this);
  }

  protected override removeListeners(): void {
    GuideModel.instance.unRegisteFuncIcon(this.funcId);
    super.removeListeners();
  }
}
