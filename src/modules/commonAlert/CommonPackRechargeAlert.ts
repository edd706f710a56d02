/*
 * Offers a bundle of packs with its rewards, the old price struck through and the new one beside
 * it. Opening fills the dialog from the offer; the button then pays, or asks a player whose SVIP
 * level is too low whether to raise it.
 */
import { alert } from "../common/alerts";
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";
import { pay } from "../recharge/pay";
import { vipFacts } from "../vip/facts";
import type { AlertParams, CommonPackRechargeVO } from "./openAlert";
import { PackRechargeAlertUI } from "./ui/PackRechargeAlertUI";

const RECHARGE = 111;
/**
 * Length at which the stroke is drawn; scaling fits it to the price.
 */
const LINE = 100;
const PAST_TEXT = 5;
/** The button and the prices stand higher when a line below says who may buy. */
const [BUTTON_Y, PRICES_Y, RAISED] = [532, 549, 14];

/** Sells several packs at once, for less than one by one. */
export class CommonPackRechargeAlert extends PackRechargeAlertUI {
  private offer: CommonPackRechargeVO | null = null;

  protected override initialize(): void {
    super.initialize();
    // Drawn once only, since each offer just changes its scale.
    this.lineSpr.graphics.drawLine(0, 0, LINE, 0, "#fffbcd", 2);
    this.buyBtn.on("click", this, this.buy);
  }

  protected override setOpenParam(offer: AlertParams[3862] | null): void {
    if (!offer) return;
    this.offer = offer;
    // A recharge that has no config shows an empty list.
    const rewards = RechargeCfg.instance.getRecharCfgByIndex(offer.packRecharge)?.rewards ?? [];
    this.list.array = rewards.map(([id, count]): ItemRecord => [id, count, 0, null]);
    this.list.scrollTo(0);
    this.buyBtn.label = offer.buyLabel;
    this.priceTxt.text = offer.originPrice;
    this.discountTxt.text = offer.discountPrice;
    // Measured after the text is set. A price 75 wide gives 80: the new price starts at x 80, and
    // the stroke is scaled by 80 / 100 = 0.8.
    const width = this.priceTxt.textWidth + PAST_TEXT;
    this.priceTxt.width = this.discountTxt.x = width;
    this.lineSpr.scaleX = width / LINE;
    this.showLimit(offer.svipLimit);
  }

  /**
   * A limit of 0 clears the line and leaves button and prices at 532 and 549; any higher limit
   * lifts them by 14 to 518 and 535. The line is red while the player's level is below the limit,
   * else green.
   */
  private showLimit(limit: number): void {
    const raised = limit > 0 ? RAISED : 0;
    this.vipTex.text = limit > 0 ? `SVIP${limit}可打折购买` : "";
    this.vipTex.color = vipFacts.vipLevel() < limit ? "#f5424f" : "#2be45e";
    this.buyBtn.y = BUTTON_Y - raised;
    this.tipBox.y = PRICES_Y - raised;
  }

  private buy(): void {
    if (!this.offer) return;
    const { packRecharge, svipLimit } = this.offer;
    // The same comparison as for the colour, so a green line means that the tap pays.
    if (vipFacts.vipLevel() >= svipLimit) pay(packRecharge);
    else alert("温馨提示", `SVIP等级不足${svipLimit}，是否前往提升SVIP？`, [() => this.raiseLevel()]);
  }

  /**
   * Runs only when the player agrees to the question; until then this dialog stays open.
   */
  private raiseLevel(): void {
    WindowManager.instance.open(RECHARGE);
    this.close();
  }
}
