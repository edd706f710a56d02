/*
 * Shows the rewards of the questionnaire that WenjuanCtrl currently holds and opens it through
 * SDKManager when the player presses the button.
 */
import { SDKManager } from "../../base/platform/SDKManager";
import { centerChainArr } from "../common/arrange";
import { formatItemData } from "../common/items";
import { BaseItem } from "../item/BaseItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { WenJuanAlertUI } from "./ui/WenJuanAlertUI";
import { WenjuanCtrl } from "./WenjuanCtrl";

const GAP = 30;

/** Leads to the questions and shows what they bring. */
export class WenJuan_Alert extends WenJuanAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.m_btnGo.on("click", this, this.go);
  }

  override onOpened(): void {
    super.onOpened();
    // Opening the dialog again adds new slots, so those of the last time are destroyed first.
    this.m_spAward.destroyChildren();
    const slots = formatItemData(WenjuanCtrl.instance.items).map((item) => {
      const slot = this.m_spAward.addChild(BaseItem.create());
      slot.data = item;
      return slot;
    });
    // Centring needs the whole row, so it waits until every slot has been made.
    centerChainArr(this.m_spAward.width, slots, GAP);
  }

  private go(): void {
    const { wenjuanID, checkID } = WenjuanCtrl.instance;
    // Both ids are tested, because checkID may be left over from an earlier offer after wenjuanID
    // has been emptied.
    if (wenjuanID && checkID) SDKManager.openAsk(wenjuanID, checkID);
    else SystemNoticeManager.instance.addNotice("当前暂无问卷", true);
  }
}
