/*
 * Asks whether the player wants to buy the item needed for a trip to the selected site. Opening
 * looks up the site's row, keeps its id and price and builds the question as HTML; the button then
 * uses these two fields, so the purchase matches what was shown.
 */
import { useCurrencyConfirm } from "../common/costs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getIconById } from "../common/items";
import { XianfuTravelCfg } from "../config/estateTables";
import { BOUND_INGOT } from "../player/currencies";
import { XianfuPetBuyPropAlertUI } from "./ui/XianfuPetBuyPropAlertUI";
import { XianfuCtrl } from "./XianfuCtrl";
import { XianfuModel } from "./XianfuModel";

/**
 * Names for the positions 0 to 2; a later position falls back to LAST_NAME.
 */
const NAMES = ["山", "川", "河"];
const LAST_NAME = "海";

/** Sells what an animal needs for its trip. */
export class XianfuPetBuyPropAlert extends XianfuPetBuyPropAlertUI {
  private site = 0;
  private price = 0;

  protected override initialize(): void {
    super.initialize();
    this.onceBox.visible = false;
    this.contentTxt.color = "#ffffff";
    Object.assign(this.contentTxt.style, {
      fontSize: 24,
      leading: 5,
      align: "center",
      valign: "middle",
      wordWrap: true,
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.okBtn, "click", this, this.buy);
  }

  override onOpened(): void {
    super.onOpened();
    const { selectSite } = XianfuModel.instance;
    // selectSite is a position in the list of ids and not an id, so it is translated before the
    // row is looked up.
    this.site = XianfuTravelCfg.instance.ids[selectSite] ?? 0;
    const row = XianfuTravelCfg.instance.getCfgById(this.site);
    const [, currency = 0, price = 0] = row?.item ?? [];
    this.price = price;
    const name = formatHtmlStrByColor("#168a17", `游历终点[${NAMES[selectSite] ?? LAST_NAME}]`);
    const icon = `<img src='${getIconById(currency)}' width='40' height='40'/>`;
    const hint = row?.hints[0] ?? "";
    this.contentTxt.innerHTML = `游历终点:${name},${hint}<br/><br/>是否花费: ${icon}${price} 进行购买?`;
  }

  private buy(): void {
    // The request and the closing both sit in the callback, so the alert stays open as long as the
    // payment is not confirmed.
    useCurrencyConfirm(BOUND_INGOT, this.price, () => {
      XianfuCtrl.instance.buyTravelItem([this.site, XianfuModel.instance.selectBuyProp]);
      this.close();
    });
  }
}
