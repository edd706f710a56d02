import { GlobalData } from "../../../base/GlobalData";
import { ACTIVATED, STAR_GAINED, SuccessEffectCtrl } from "../../common/SuccessEffectCtrl";
import { memberOf } from "../members";
import type { RideCommonCtrl } from "../RideCommonCtrl";
import type { AppearanceSystem } from "../systems";
import { SkinPage } from "./SkinPage";
import { wearSkin } from "./wearSkin";

/** The skins of an appearance system. */
export abstract class RideSkinPanel extends SkinPage {
  protected abstract override readonly system: AppearanceSystem;
  /** The banner celebrates stars only, not refining. */
  private _clickUp = false;

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "WEAPONFZHUANHUA_UPDATA", this, this.showEffect1);
    this.addAutoListener(dispatcher, "WEAPONFZCHANGE_HUANHUA", this, this.selectBtnGroup2);
  }

  private get member(): RideCommonCtrl | undefined {
    return memberOf(this.system.skinFuncID);
  }

  protected override levelUp(): void {
    if (this.member) this.member.model._huanhuaActId = this._showId;
    this._clickUp = true;
    super.levelUp();
  }

  override btnRefineHandler(kind: number): void {
    this._clickUp = false;
    super.btnRefineHandler(kind);
  }

  override changefunc(): void {
    wearSkin(this.system, this._showId);
  }

  /** A skin has been activated or raised. Who has nothing better on wears what is new. */
  showEffect1(): void {
    const model = this.member?.model;
    const skin = model?.getSkinInfoById(model._huanhuaActId);
    if (this._clickUp && skin) {
      SuccessEffectCtrl.instance.play(skin[1] > 1 ? STAR_GAINED : ACTIVATED);
      if (skin[1] === 1 && this.isWorthWearing(skin[0])) this.ctrl.changeSkin(skin[0]);
    }
    this._clickUp = false;
    this.selectBtnGroup2();
  }

  private isWorthWearing(showId: number): boolean {
    const model = this.member?.model;
    const worn = model?._cfgSkin.getHuanhuaCfgByIdAndLev(model.fazhenId, 0);
    const row = model?._cfgSkin.getHuanhuaCfgByIdAndLev(showId, 0);
    if (!row || worn === row) return false;
    return row.suitType === 0 || row.suitType === worn?.suitType ? (worn?.quality ?? 0) <= row.quality : false;
  }
}
