/*
 * Shows either a button that opens the privilege window or a mark that the privilege is held, as
 * the model's state is 0 or above it. The state is read on opening and again at each update event,
 * so a purchase made elsewhere changes the strip too.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { PrivilegeStripUI } from "./ui/PrivilegeStripUI";
import { ZhizunModel } from "./ZhizunModel";

const PRIVILEGE = 351;

/** Offers the supreme privilege below the lists of other features: `{ type: PrivilegeStrip, x, y }` in a layout. */
export class PrivilegeStrip extends PrivilegeStripUI {
  protected override initialize(): void {
    super.initialize();
    this.okBtn.on("click", null, () => WindowManager.instance.open(PRIVILEGE));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ZHIZUN_UPDATE", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const isHeld = ZhizunModel.instance.state > 0;
    this.okBtn.visible = !isHeld;
    this.wanChengImg.visible = isHeld;
  }
}
