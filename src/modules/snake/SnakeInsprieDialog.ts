/*
 * Shows what the guild's inspiration gives and costs, and sends the request once the price is
 * confirmed. The dialog keeps no count of its own: SnakeModel takes the new count from the server
 * and raises SNAKE_INSPIRE_UPDATE, which draws the state again.
 */
import { GlobalData } from "../../base/GlobalData";
import { useCurrencyConfirm } from "../common/costs";
import { getIconById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { BOUND_INGOT, COPPER, INGOT } from "../player/currencies";
import { SnakeCtrl } from "./SnakeCtrl";
import { SnakeModel } from "./SnakeModel";
import { SnakeInsprieDialogUI } from "./ui/SnakeInsprieDialogUI";

const [COST, EFFECT, MOST] = [130010, 130011, 130012];
const CURRENCIES: Readonly<Record<number, number>> = { 0: COPPER, 1: INGOT };

/** Makes all members of the guild stronger for this contest. */
export class SnakeInsprieDialog extends SnakeInsprieDialogUI {
  protected override initialize(): void {
    super.initialize();
    // The price is read at the click, and the request is handed over as a callback instead of
    // being sent here.
    this.goBtn.on("click", this, () => useCurrencyConfirm(...this.cost, () => SnakeCtrl.instance.inspire()));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SNAKE_INSPIRE_UPDATE", this, this.showState);
  }

  override onOpened(): void {
    super.onOpened();
    this.showState();
  }

  private get cost(): readonly [currency: number, amount: number] {
    // A pair of 1 and 50 means 50 INGOT; a kind missing from CURRENCIES falls back to BOUND_INGOT.
    const [kind = 0, amount = 0] = BlendCfg.instance.getIntParam(COST) ?? [];
    return [CURRENCIES[kind] ?? BOUND_INGOT, amount];
  }

  private showState(): void {
    const [most = 0] = BlendCfg.instance.getIntParam(MOST) ?? [];
    // With a limit of 1, a count of 0 shows the button and a count of 1 the text instead. Without
    // a configured limit it is 0, so the button stays hidden.
    const isUsedUp = SnakeModel.instance.inspireCount >= most;
    this.openTex.text = `同一次活动持续时间内仅限开启${most}次鼓舞`;
    for (const part of [this.goBtn, this.itemImg, this.itemNum]) part.visible = !isUsedUp;
    this.maxTex.visible = isUsedUp;
    const [currency, amount] = this.cost;
    this.itemImg.skin = getIconById(currency);
    this.itemNum.text = `${amount}`;
    this.attrTex.text = BlendCfg.instance.getStringParam(EFFECT)?.[0] ?? "";
  }
}
