/*
 * Labels each of two buttons with the price of its card, or as active if the card is held, and
 * leads a click to that card's own window. Ownership and price are read once, while the listeners
 * are added, so the labels do not follow a later change.
 */
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowManager } from "../core/WindowManager";
import { monthCardFacts } from "../monthCard/facts";
import { zhizunFacts } from "../shangyehua/facts";
import { getPrizeStr } from "./prices";
import { ELSEWHERE } from "./RechargeItem";
import { CardOffersAlertUI } from "./ui/CardOffersAlertUI";

/**
 * Each number is both a recharge index for the price and a key of ELSEWHERE: 1 opens window 100, 2
 * opens 351.
 */
const [CARD, SUPREME] = [1, 2];

/** The two cards that help whoever hurries, each with the way to its window. */
export class CardOffersAlert extends CardOffersAlertUI {
  protected override addListeners(): void {
    super.addListeners();
    for (const [button, index, isHeld] of [
      [this.cardBtn, CARD, monthCardFacts.isOwned()],
      [this.supremeBtn, SUPREME, zhizunFacts.isActive()],
    ] as const) {
      const price = RechargeCfg.instance.getRecharCfgByIndex(index)?.price ?? 0;
      button.label = isHeld ? "已激活" : `${getPrizeStr(price)}激活`;
      button.gray = isHeld;
      this.addAutoListener(button, "click", this, () => {
        this.close();
        WindowManager.instance.open(ELSEWHERE[index] ?? 0);
      });
    }
  }
}
