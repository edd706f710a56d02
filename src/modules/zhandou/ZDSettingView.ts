/*
 * Places a button that opens the settings window, and moves it again on each ZD_ROLE_PANEL_OPEN.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { DungeonLBPanel } from "../dungeon/DungeonLBPanel";
import { ZDSettingViewUI } from "./ui/ZDSettingViewUI";
import { ZhandouModel } from "./ZhandouModel";

const SETTINGS = 8002;

/** Leads to whom the role fights by itself. */
export class ZDSettingView extends ZDSettingViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ZD_ROLE_PANEL_OPEN", this, this.place);
    this.addAutoListener(this.setBtn, "click", this, () => WindowManager.instance.open(SETTINGS));
  }

  override onOpened(): void {
    super.onOpened();
    this.place();
  }

  private place(): void {
    this.left = 32;
    // The height of DungeonLBPanel is added to the start value, so the button moves up by as much
    // as that panel reports.
    this.bottom = ZhandouModel.instance.getLetBottmStartValue() + DungeonLBPanel.getHeight();
  }
}
