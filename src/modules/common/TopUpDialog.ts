import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { getNameById } from "./items";
import { bigNumToString } from "./numbers";
import { TopUpDialogUI } from "./ui/TopUpDialogUI";

/** The window manager leads who has never paid to the first payment instead. */
const RECHARGE = 111;
const [WITH_BUTTON, WITHOUT_BUTTON] = [430, 320];
const HINT_GAP = 20;

/** A currency is short: offers the way to more of it. */
export class TopUpDialog extends TopUpDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.topUpBtn.on("click", this, this.topUp);
  }

  protected override setOpenParam(currency: number | null): void {
    if (!currency) return;
    const name = getNameById(currency);
    this.titleTxt.text = `${name}不足`;
    this.item.data = [currency, 1, 0, null];
    const owned = bigNumToString(PlayerModel.instance.getCurrencyById(currency));
    // Where there is nothing to buy, nobody is sent to buy it.
    const canTopUp = WindowManager.instance.canOpen(RECHARGE);
    this.topUpBtn.visible = canTopUp;
    this.height = canTopUp ? WITH_BUTTON : WITHOUT_BUTTON;
    this.hintTxt.y = this.height + HINT_GAP;
    this.contentTxt.text = `当前拥有${name}${owned}${canTopUp ? "，是否前往充值？" : ""}`;
  }

  private topUp(): void {
    this.close();
    WindowManager.instance.open(RECHARGE);
  }
}
