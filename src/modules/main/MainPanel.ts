import { GlobalData } from "../../base/GlobalData";
import { BaseView } from "../core/BaseView";
import { isCovered } from "../core/isCovered";
import { MainCtrl } from "./MainCtrl";

const MAIN_UI = 3;

/** The base of what stands around the world: stays while windows come and go, and makes room for full screens. */
export class MainPanel extends BaseView {
  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
    this.mouseThrough = true;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of ["TASK_HIDEMAINUI", "PANEL_OPEN", "PANEL_CLOSE"] as const) {
      this.addAutoListener(dispatcher, event, this, this.onUpdateMainUIVisible);
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.onUpdateMainUIVisible();
  }

  protected onUpdateMainUIVisible(): void {
    this.visible = !MainCtrl.instance.isTaskHideMainUI && !isCovered();
  }
}
