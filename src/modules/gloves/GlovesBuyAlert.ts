/*
 * Shows the gauntlet as a paid offer and closes itself once it is paid for. Opening the dialog and
 * each GLOVES_INFO_UPDATE both run show, which reads the state from GlovesModel, so a purchase
 * made while the dialog is open closes it without further code.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { buyAfterFirstPay } from "../recharge/buyAfterFirstPay";
import { PaidOffer } from "../recharge/PaidOffer";
import { GlovesModel } from "./GlovesModel";
import { State } from "./messages";

const GAUNTLET = 6;
const ITEMS = 51001;
const [DETAILS, DRAGON] = [389, 38900];

/** Sells the gauntlet. */
export class GlovesBuyAlert extends PaidOffer {
  protected override initialize(): void {
    super.initialize();
    this.titleTxt.text = "鬼玺神戒";
    this.iconImg.skin = "guixi/img_guixi_guixi.png";
    this.nameImg.skin = "guixi/font_guixi_guixi.png";
    this.item1.needTip = false;
    this.item1.on("click", null, () => WindowManager.instance.openDialog(DETAILS));
    this.topBtn.on("click", null, () => WindowManager.instance.openDialog(DRAGON));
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

  private show(): void {
    const model = GlovesModel.instance;
    if (!model.glovesInfo) return;
    // Bought (0) and owned (1) both close the offer; notSold (-2) and notBought (-1) still show
    // the product.
    if (model.state >= State.bought) this.close();
    else this.showProduct(GAUNTLET, ITEMS);
  }

  private buy(): void {
    // With notSold a click does nothing, although the product is on display.
    if (GlovesModel.instance.state === State.notBought) buyAfterFirstPay(GAUNTLET);
  }
}
