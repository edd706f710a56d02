/*
 * Shows one sect as a tab with icon, name, selection and red dot. setData fills in what is fixed
 * for the type; showState draws what can change and runs again on RED_POINT.
 */
import { GlobalData } from "../../base/GlobalData";
import { SixKarmaCfg } from "../config/SixKarmaCfg";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsModel } from "./SixSectsModel";
import { sectPicture } from "./sectPicture";
import { SixSectsJueBingTabItemUI } from "./ui/SixSectsJueBingTabItemUI";

const [CHOSEN, PLAIN] = ["#ffe08a", "#b8bfc9"];

export class SixSectsJueBingTabItem extends SixSectsJueBingTabItemUI {
  protected override initialize(): void {
    super.initialize();
    // Starts in the look of an unselected tab, the one setSelected(false) gives.
    this.selectImg.visible = false;
    this.nameTxt.color = PLAIN;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RED_POINT", this, this.showState);
  }

  override setData(type: number | null): void {
    super.setData(type);
    // Empty data leaves the pictures and texts untouched.
    if (!type) return;
    this.iconImg.skin = sectPicture(SixKarmaCfg.instance.getEquipTabCircleBg(type));
    this.nameTxt.text = SixKarmaCfg.instance.getEquipTabName(type);
    this.showState();
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.selectImg.visible = value;
    this.nameTxt.color = value ? CHOSEN : PLAIN;
  }

  private showState(): void {
    const type = this.data ?? 0;
    const model = SixSectsModel.instance;
    // A locked sect stays in the row and can be picked, but its icon is gray.
    this.iconImg.gray = !model.isUnlockKarma(type);
    // The same test by which the panel picks its first tab, so it opens on the first tab with a
    // dot if there is one.
    this.redDot.visible = SixSectsCtrl.instance.canImprove(type) || model.isFirstChoice(type);
  }
}
