/*
 * Shows an icon that opens the talent offer of one kind, and hides it while there is nothing to
 * sell. The owner calls init with the kind; afterwards updateView runs again when the offers
 * change or when one of two functions is reported as opened or changed. The layout starts
 * invisible, so nothing flashes up before init.
 */
import { GlobalData } from "../../base/GlobalData";
import { layout } from "../../engine/layout/layout";
import { talentGiftPackCfg } from "../config/TalentGiftPackCfg";
import { BaseView } from "../core/BaseView";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { TalentAwardModel } from "./TalentAwardModel";

/**
 * The number under which the talent feature registers TalentAwardView.
 */
const OFFER = 1277;
/** Packs, and the partners that they are for. */
const [FUNCTION, PARTNERS] = [78000, 233];

/** Leads from a page of companions to the pack that it offers. */
export class TalentComp extends layout(BaseView, { width: 108, height: 108, visible: false }, [
  { type: "Image", var: "typeImg", width: 108, height: 108, mouseEnabled: true },
]) {
  private kind = 0;

  protected override initialize(): void {
    super.initialize();
    // kind is read at the click, so a later init changes what opens.
    this.typeImg.on("click", this, () => WindowManager.instance.openDialog(OFFER, this.kind));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "TALENT_UPDATE_GIFT", this, this.updateView);
    this.addAutoListener(GlobalData.dispatcher, "FUNC_OPEN_UPDATE", this, (funcIds: readonly number[]) => {
      if (funcIds.includes(FUNCTION) || funcIds.includes(PARTNERS)) this.updateView();
    });
  }

  /**
   * The picture comes from the first configured pack of the kind, whichever pack is on offer now;
   * a kind without packs gets no picture.
   */
  init(kind: number): void {
    this.kind = kind;
    const [first] = talentGiftPackCfg.getIds(kind);
    this.typeImg.skin = first ? `resources/icon/ad/${first.icon}.png` : "";
    this.updateView();
  }

  /**
   * Needs both the open function and a pack id above 0; an open function with everything bought
   * still hides the icon.
   */
  private updateView(): void {
    this.visible = FuncOpenModel.instance.getFuncIsOpen(FUNCTION) && TalentAwardModel.instance.getId(this.kind) > 0;
  }
}
