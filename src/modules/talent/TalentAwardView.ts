/*
 * Shows the pack on offer for one kind and sells it, for money through the platform's payment or
 * for an item through TalentAwardCtrl. setOpenParam sets the kind, and fill turns the model's pack
 * id into pictures, price and rewards. fill also sets product or cost, by which buy decides how to
 * pay. After each TALENT_UPDATE_GIFT the dialog moves on to the kind's next pack or closes.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { useCurrencyConfirm } from "../common/costs";
import { formatItemData, getIconById } from "../common/items";
import { RechargeCfg } from "../config/RechargeCfg";
import { talentGiftPackCfg } from "../config/TalentGiftPackCfg";
import { getPrizeStr } from "../recharge/prices";
import { TalentAwardCtrl } from "./TalentAwardCtrl";
import { TalentAwardModel } from "./TalentAwardModel";
import { TalentAwardViewUI } from "./ui/TalentAwardViewUI";

/**
 * A discount is given in tenths of the old price.
 */
const WHOLE = 10;

/** Offers the pack of a kind, for money or for an item. */
export class TalentAwardView extends TalentAwardViewUI {
  private kind = 0;
  /**
   * Above 0 only for a pack sold for money; cost is set only for one paid with an item.
   */
  private product = 0;
  private cost: readonly [itemId: number, count: number] | null = null;

  protected override initialize(): void {
    super.initialize();
    this.buyImg.on("click", this, this.buy);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "TALENT_UPDATE_GIFT", this, this.fill);
  }

  /**
   * The kind has to be stored before fill looks up its pack; without a parameter kind 1 is shown.
   */
  protected override setOpenParam(kind: number | null): void {
    this.kind = kind ?? 1;
    this.fill();
  }

  private fill(): void {
    // Both are cleared first so that buy can't use the payment of a pack shown before.
    this.product = 0;
    this.cost = null;
    const row = talentGiftPackCfg.getCfg(TalentAwardModel.instance.getId(this.kind));
    // No pack is left for the kind, or its id has no row, so there is nothing to offer.
    if (!row) {
      this.close();
      return;
    }
    const offer = row.type > 0 ? RechargeCfg.instance.getRecharCfgByIndex(row.type) : null;
    const isForMoney = row.type > 0;
    this.roleImg.skin = `resources/icon/talentgift/${row.charatorRes}.png`;
    this.titleImg.skin = `resources/icon/talentgift/${row.wordRes}.png`;
    this.priceTex.visible = this.oldPriceTex.visible = this.strikeImg.visible = isForMoney;
    this.goDiscount.visible = isForMoney;
    this.needImg.visible = this.needTex.visible = !isForMoney;
    if (isForMoney) {
      const price = offer?.price ?? 0;
      this.product = row.type;
      this.priceTex.text = getPrizeStr(price);
      this.oldPriceTex.text = getPrizeStr(row.price);
      // A price of 6 against an old price of 30 gives "2折". A price of 1 would round to 0, and the
      // lower bound makes it "1折".
      this.txtDiscount.text = `${Math.max(1, Math.round((price / row.price) * WHOLE))}折`;
    } else {
      this.cost = row.costItem[0] ?? null;
      this.needImg.skin = getIconById(this.cost?.[0] ?? 0, true);
      this.needTex.text = `${this.cost?.[1] ?? 0}`;
    }
    // Money packs list the rewards of their recharge row, item packs those of their own row. Slots
    // without an item get null, which clears the former pack's.
    const items = formatItemData(isForMoney ? (offer?.rewards ?? []) : row.reward);
    for (const [i, slot] of [this.item1, this.item2, this.item3, this.item4].entries()) slot.data = items[i] ?? null;
  }

  private buy(): void {
    if (this.product > 0) PlatParams.pay(this.product);
    else if (this.cost) {
      // Read before the confirmation, so the callback buys the pack that was on offer at the
      // click.
      const id = TalentAwardModel.instance.getId(this.kind);
      useCurrencyConfirm(...this.cost, () => TalentAwardCtrl.instance.BuyTalentGiftPack(id));
    }
  }
}
