import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { showAllowance } from "./showAllowance";
import { ZDBossCityTimeWidgetUI } from "./ui/ZDBossCityTimeWidgetUI";

const SETTLES_MS = 100;
/** There are no crystals of the dragon in the outer city. */
const OUTER = 53;

/** What can still be won in the cities today. */
export class ZDBossCityTimeWidget extends ZDBossCityTimeWidgetUI {
  protected override preinitialize(): void {
    super.preinitialize();
    this.layer = 3;
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.left = 30;
    this.bottom = 420;
    this.addAutoListener(GlobalData.dispatcher, "AncientCityDataUpdate", this, this.update);
    this.update();
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.arrange);
    super.removeListeners();
  }

  private update(): void {
    if (SceneUtil.currScene === OUTER) this.goCost3.removeSelf();
    else this.goCostCon.addChild(this.goCost3);
    for (const [i, text] of [this.txtCostValue1, this.txtCostValue2, this.txtCostValue3].entries()) {
      showAllowance(text, i + 1);
    }
    this.arrange();
    this.timerOnce(SETTLES_MS, this, this.arrange);
  }

  /** Texts may find their width a moment later. */
  private arrange(): void {
    for (const box of [this.goCost1, this.goCost2, this.goCost3, this.goCostCon]) box.refresh();
  }
}
