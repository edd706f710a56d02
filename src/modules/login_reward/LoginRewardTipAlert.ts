/*
 * Asks the player whether to go and raise the paid level. The layout above the class body
 * describes the parts, and the one named by var is reached as sureBtn in initialize, where
 * confirming leads on to the RECHARGE window.
 */
import { layout } from "../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../common/ui/dialogParts";
import { BaseDialog } from "../core/BaseDialog";
import { WindowManager } from "../core/WindowManager";

const RECHARGE = 111;

/** The reward asks for a higher level. */
export class LoginRewardTipAlert extends layout(BaseDialog, { width: 600, height: 360 }, [
  { ...dialogFrame, width: 600, height: 360 },
  { ...dialogTitle, text: "温馨提示", x: 80, width: 440 },
  { ...dialogClose, x: 554, y: -12 },
  {
    type: "Text",
    text: "VIP等级不足，是否前往提升VIP等级？",
    x: 50,
    y: 140,
    width: 500,
    align: "center",
    fontSize: 26,
    color: "#d8dde4",
  },
  { ...goldButton, var: "sureBtn", label: "确定", x: 200, y: 244 },
  { ...dialogHint, text: "点击空白处退出", x: 100, y: 382, width: 400 },
]) {
  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = true;
    // sureBtn comes from the layout, so the handler is attached after the base class has
    // initialized. The dialog closes before the next window opens.
    this.sureBtn.on("click", this, () => {
      this.close();
      WindowManager.instance.open(RECHARGE);
    });
  }
}
