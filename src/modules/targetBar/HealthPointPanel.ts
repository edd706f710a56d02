import { WindowManager } from "../core/WindowManager";
import { HealthPointPanelNew } from "./HealthPointPanelNew";

const COMPANION = 409;
const TOP = 350;

/** The older form of the bar: at a fixed height, in colours of its own, and with nothing but the life. */
export class HealthPointPanel extends HealthPointPanelNew {
  protected override readonly look = { path: "health_point/dt_guaiwu_", colours: [6, 7, 8, 9, 10] } as const;

  override onOpened(): void {
    super.onOpened();
    const windows = WindowManager.instance;
    if (windows.canOpen(COMPANION)) windows.open(COMPANION);
  }

  protected override onLeftTopBtnShow(): void {
    this.top = TOP;
  }

  protected override showSigns(): void {}
}
