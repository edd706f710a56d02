/*
 * Shows the name of the current scene and opens dialog 2595 to change maps. The name is read only
 * when the window opens, so a later change of scene shows at the next opening; without scene data
 * it stays empty.
 */
import { SceneUtil } from "../../game/scene/SceneUtil";
import { WindowManager } from "../core/WindowManager";
import { ZDSixKarmaMapWidgetUI } from "./ui/ZDSixKarmaWidgetsUI";

const SWITCH = 2595;

/** Says which of the six paths this is; a tap leads on to another one. */
export class ZDSixKarmaSwitchMap extends ZDSixKarmaMapWidgetUI {
  protected override preinitialize(): void {
    super.preinitialize();
    this.layer = 3;
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnSwitchMap, "click", this, () => WindowManager.instance.openDialog(SWITCH));
  }

  override onOpened(): void {
    super.onOpened();
    this.top = 60;
    this.right = 30;
    this.txtMapName.text = SceneUtil.sceneCfg?.name ?? "";
  }
}
