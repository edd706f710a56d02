/*
 * Shows both ticket balances and the products that tickets pay for. Opening and each recharge
 * record run show, which reads balances and bonuses afresh and builds the rows through offerOf. A
 * row's button calls pay, which sends the exchange request or says that the tickets do not
 * suffice.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { getIconById } from "../common/items";
import { RechargeCfg } from "../config/RechargeCfg";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { exchange } from "./messages";
import { RechargeModel } from "./RechargeModel";
import { BOUND_TICKET, FOR_TICKETS, TICKET } from "./tickets";
import { RechargePayViewUI } from "./ui/RechargePayViewUI";

const held = (id: number): number => PlayerModel.instance.getCurrencyById(id);

/** Offers of the store that gold tickets pay for. */
export class RechargePayPanel extends RechargePayViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "UPDATE_RECHARGE_INFO", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.img1.skin = getIconById(TICKET, true);
    this.img2.skin = getIconById(BOUND_TICKET, true);
    this.show();
  }

  private show(): void {
    this.num1.text = `${held(TICKET)}`;
    this.num2.text = `${held(BOUND_TICKET)}`;
    this.list.rows = FOR_TICKETS.map(offerOf);
  }
}

function offerOf(index: number): Claimable {
  const offer = RechargeCfg.instance.getRecharCfgByIndex(index);
  // The first bonus joins the rewards while it is still to be had; an unknown product has none.
  const bonus = RechargeModel.instance.doubleFun(index) ? (offer?.firstBonus ?? []) : [];
  return {
    id: index,
    text: offer?.name ?? "",
    rewards: [...(offer?.rewards ?? []), ...bonus],
    state: ClaimState.notYet,
    // Nothing is claimed here; the state is always notYet, so the row keeps offering its purchase.
    claim: () => {},
    go: [`${offer?.price ?? 0}金券`, () => pay(index, offer?.price ?? 0)],
  };
}

function pay(index: number, price: number): void {
  // Both kinds of ticket count together: 20 and 15 cover a price of 30. An equal sum is enough.
  // The request carries the index and no price.
  if (held(TICKET) + held(BOUND_TICKET) >= price) Channel.instance.publish(exchange, [index]);
  else SystemNoticeManager.instance.addNotice("金券不足", true);
}
