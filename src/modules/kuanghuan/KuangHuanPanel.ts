/*
 * Shows the revelry's main page with its countdown and the gift of the day. The contents of the
 * gift come from the configuration, its state from KuangHuanModel. A claim goes out through
 * KuangHuanCtrl, and the page is redrawn on KUANGHUAN_UPDATE.
 */
import { GlobalData } from "../../base/GlobalData";
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { formatItemData } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { fillSlots } from "../item/fillSlots";
import { ClaimState } from "../widgets/Claimable";
import { KuangHuanCtrl } from "./KuangHuanCtrl";
import { KuangHuanModel } from "./KuangHuanModel";
import { SECOND, showEnd } from "./tabs";
import { KuangHuanViewUI } from "./ui/KuangHuanViewUI";

const REVELRY = 272;
/** What the gift of a day is made of: items and counts, one after the other. */
const GIFT = 272001;

/** The revelry, with its gift for each day. */
export class KuangHuanPanel extends KuangHuanViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "KUANGHUAN_UPDATE", this, this.show);
    this.addAutoListener(this.giftBtn, "click", this, () => {
      // Nothing is sent unless the bag check passes for the whole gift.
      if (canAddItemsByBagIdCount(formatItemData(this.gift))) KuangHuanCtrl.instance.getKuangHuanReward();
    });
    this.addAutoListener(this.btnGoto, "click", this, () => WindowManager.instance.openByActionId(REVELRY));
    this.timerLoop(SECOND, this, showEnd, [this.activityText]);
  }

  protected override removeListeners(): void {
    // Stops the tick by the same caller and function that timerLoop was given.
    this.clearTimer(this, showEnd);
    super.removeListeners();
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = "全民狂欢";
    super.onOpened();
    KuangHuanCtrl.instance.getKuangHuanInfo();
    // Draws what the model already holds; the answer to the request redraws it later.
    this.show();
  }

  private get gift(): readonly (readonly [itemId: number, count: number])[] {
    const parts = BlendCfg.instance.getIntParam(GIFT) ?? [];
    // Even places hold items, odd ones their counts: 101, 5, 102 gives 101 five times and 102
    // once, since a missing last count is taken as 1.
    return parts.flatMap((id, i) => (i % 2 === 0 ? [[id, parts[i + 1] ?? 1] as const] : []));
  }

  private show(): void {
    const { giftState } = KuangHuanModel.instance;
    fillSlots([this.item1, this.item2, this.item3], this.gift);
    showEnd(this.activityText);
    // Not yet and claimed both disable the button; only the label tells them apart.
    this.giftBtn.disabled = giftState !== ClaimState.ready;
    this.giftBtn.label = giftState === ClaimState.claimed ? "已领取" : "领取";
    this.giftRP.visible = giftState === ClaimState.ready;
  }
}
