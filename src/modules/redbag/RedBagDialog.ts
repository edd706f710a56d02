/*
 * Shows the amount and the number of shares of the packet that the player can give, and the count
 * of items he holds for it. On confirmation it sends the item's id through RedBagCtrl, or points
 * out the lack of the item.
 */
import { openLackPropAlert } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { redEnvelopeCfg } from "../config/redEnvelopeCfg";
import { BOUND_INGOT } from "../player/currencies";
import { OWN_PACKET, packetKinds } from "./packets";
import { RedBagCtrl } from "./RedBagCtrl";
import { RedBagDialogUI } from "./ui/RedBagDialogUI";

/** Puts up a packet in the player's own name. */
export class RedBagDialog extends RedBagDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = true;
    this.coinImg.skin = getIconById(BOUND_INGOT, true);
    this.sureBtn.on("click", this, () => {
      this.close();
      // Counts anew, as the number shown in heldTxt dates from the opening.
      if (getPropCountById(OWN_PACKET) > 0) RedBagCtrl.instance.ReqUseRedEnvelopeItem(OWN_PACKET);
      else openLackPropAlert(OWN_PACKET, 1);
    });
  }

  override onOpened(): void {
    super.onOpened();
    const row = redEnvelopeCfg.getCfg(packetKinds.own);
    this.amountTxt.text = `${row?.amount ?? 0}`;
    this.countTxt.text = `${row?.packNum ?? 0}`;
    this.heldTxt.text = `拥有江湖红包：${getPropCountById(OWN_PACKET)}个`;
  }
}
