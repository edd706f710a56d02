/*
 * Shows what a sweep would bring and how many are left today, with ways to start one or to get
 * more. On opening it draws the stored values at once and asks for new ones, which reach it
 * through the model's event. A click on the sweep button only sends a request, and the display
 * changes when new counts arrive.
 */
import { GlobalData } from "../../base/GlobalData";
import { formatItemData } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { LineClearOutCtrl } from "./LineClearOutCtrl";
import { LineClearOutModel } from "./LineClearOutModel";
import { SweepingAlertUI } from "./ui/SweepingAlertUI";

const [MORE_TIMES, MORE_EXPERIENCE] = [59, 901123];
const SWEEPS = 68;

/** Brings at once what hours of play on the passed gates would. */
export class SweepingAlert extends SweepingAlertUI {
  protected override initialize(): void {
    super.initialize();
    const windows = WindowManager.instance;
    this.addBtn.on("click", this, () => windows.openDialog(MORE_TIMES, SWEEPS));
    this.moreBtn.on("click", this, () => windows.openDialog(MORE_EXPERIENCE));
    this.sweepBtn.on("click", this, () => LineClearOutCtrl.instance.oneKeySweeping());
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SWEEPING_UPDATE", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    // What a sweep brings grows with every gate.
    LineClearOutCtrl.instance.getSweepingBaseInfo();
    this.show();
  }

  private show(): void {
    const { left, all, rewards } = LineClearOutModel.instance;
    // As many columns as there are rewards keep them all in one row.
    this.list.repeatX = rewards.length;
    this.list.array = formatItemData(rewards);
    // With 2 of 3 left this ends in 2/3, in white; at 0 it turns red, the button is disabled and
    // the dot goes.
    this.timesTxt.text = `今日剩余 ${left}/${all}`;
    this.timesTxt.color = left > 0 ? "#ffffff" : "#f6554d";
    this.sweepBtn.disabled = left === 0;
    this.redImg.visible = left > 0;
  }
}
