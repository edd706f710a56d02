/*
 * Offers whichever jewel pack the gauntlet info names at the moment. It is drawn on opening and on
 * each GLOVES_INFO_UPDATE, so when the info moves on to another pack the open dialog changes to
 * that one, and it closes when the number is 0.
 */
import { GlobalData } from "../../base/GlobalData";
import { BlendCfg } from "../config/BlendCfg";
import { PaidOffer } from "../recharge/PaidOffer";
import { GlovesCtrl } from "./GlovesCtrl";
import { GlovesModel } from "./GlovesModel";

/** Its items and pictures stand under the product's number. */
const PACKS = 51000;

/** Sells the jewels of one slot after the other. */
export class GlovesStoneBuyAlert extends PaidOffer {
  protected override initialize(): void {
    super.initialize();
    this.titleTxt.text = "神戒礼包";
    this.topBtn.visible = false;
    this.buyBtn.on("click", this, this.buy);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "GLOVES_INFO_UPDATE", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private get pack(): number {
    // 0 stands both for no info and for nothing on sale; show tells them apart by testing the info
    // first, so missing info doesn't close the dialog.
    return GlovesModel.instance.glovesInfo?.[3] ?? 0;
  }

  private show(): void {
    if (!GlovesModel.instance.glovesInfo) return;
    const { pack } = this;
    if (pack === 0) {
      this.close();
      return;
    }
    // Pack 3 would read its two picture names from row 51003.
    const [name, icon] = BlendCfg.instance.getStringParam(PACKS + pack) ?? [];
    this.nameImg.skin = `guixi/${name}.png`;
    this.iconImg.skin = `guixi/${icon}.png`;
    this.showProduct(pack, PACKS + pack);
  }

  private buy(): void {
    if (this.pack !== 0) GlovesCtrl.instance.buy(this.pack);
  }
}
