/*
 * Offers the lucky cat for money and, once it is paid for, turns the same button into the one that
 * activates it. The product and price come from the configuration, the state from MoneyCatModel.
 * Each model update redraws the dialog, which closes itself as soon as the cat is active.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { BornModel } from "../born/BornModel";
import { DataCfg } from "../config/DataCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowManager } from "../core/WindowManager";
import { buyAfterFirstPay } from "../recharge/buyAfterFirstPay";
import { PaidOffer } from "../recharge/PaidOffer";
import { MoneyCatCtrl } from "./MoneyCatCtrl";
import { MoneyCatModel } from "./MoneyCatModel";

const [CAT, ITEMS] = [4, 49001];
const STAGES = 902145;

/** Sells the lucky cat, and activates it. */
export class MoneyCatBuyAlert extends PaidOffer {
  protected override initialize(): void {
    super.initialize();
    this.titleTxt.text = "招财猫";
    this.iconImg.skin = "guixi/img_cat_zhaocai.jpg";
    this.nameImg.skin = "guixi/font_cat_zhaocai.png";
    this.topBtn.visible = false;
    // The handler is set once; buy reads the model at the moment of the tap, so it needs no change
    // when the label does.
    this.buyBtn.on("click", null, buy);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FIGHT_TALISMAN_UPDATE", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const { state, actived } = MoneyCatModel.instance;
    // Bought alone isn't enough: actived stays at -1 until activation, and until then the dialog
    // must stay open to offer it.
    if (state && actived >= 0) {
      this.close();
      // The stages that were reached before pay at once.
      if (MoneyCatModel.instance.hasStage()) WindowManager.instance.openDialog(STAGES);
      return;
    }
    this.showProduct(CAT, ITEMS);
    const price = RechargeCfg.instance.getRecharCfgByIndex(CAT)?.price ?? 0;
    this.buyBtn.label = state ? "领取" : `${price}元投资`;
    // A cat that is already paid for can be activated on any device; just the purchase is hidden
    // while isIOSShenhe holds.
    this.buyBtn.visible = state || !DeviceInfoManager.isIOSShenhe();
    this.hintTxt.text = reachedText();
  }
}

/**
 * The same test of state picks the label in show, so what the button says and what it does agree.
 */
function buy(): void {
  if (MoneyCatModel.instance.state) MoneyCatCtrl.instance.activeMoneyCat();
  else buyAfterFirstPay(CAT);
}

/** What the stages are worth that the player has reached already. */
function reachedText(): string {
  const { lv } = BornModel.instance;
  if (lv === 0) return "每次转职升阶都能领取元宝";
  const [turn, stage] = BornModel.instance.formatLv(lv);
  // Adds the count of the first reward in each row up to the player's level. With eras 100, 200
  // and 300 worth 50, 60 and 70, level 200 gives 50 + 60 = 110.
  const sum = DataCfg.rows("money_cat").reduce(
    (total, { era, rewards }) => (era <= lv ? total + (rewards[0]?.[1] ?? 0) : total),
    0,
  );
  return `当前${turn}转${stage}阶，激活后可立即领取${sum}元宝`;
}
