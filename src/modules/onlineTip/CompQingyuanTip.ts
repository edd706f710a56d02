import { SHOWN } from "../../game/scene/messages";
import type { OnlineNotice } from "../main/messages";
import { onlineTips } from "./onlineTips";
import { CompQingyuanTipUI } from "./ui/CompQingyuanTipUI";

const MAIN_UI = 3;

/** The player's partner in marriage has come online. */
export class CompQingyuanTip extends CompQingyuanTipUI {
  static get unReminder(): boolean {
    return onlineTips.unReminder;
  }

  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.zOrder = 10;
    this.compHead.showVip(false);
    this.btnClose.on("click", this, this.close);
    this.tipSwitch.on("change", this, () => {
      onlineTips.unReminder = this.tipSwitch.selected;
    });
  }

  protected override setOpenParam(notice: OnlineNotice | null): void {
    const show = notice?.[1];
    if (!show) return;
    this.compHead.setHeadIcon(Number(show[SHOWN.headIcon]), show[1]);
    this.compHead.setHeadBg(Number(show[SHOWN.headShot]));
    this.txtName.text = `${show[SHOWN.name]}`;
  }

  override onOpened(): void {
    super.onOpened();
    this.rise({ bottom: 250, alpha: 0.3 }, { bottom: 350, alpha: 1 }, 350);
  }
}
