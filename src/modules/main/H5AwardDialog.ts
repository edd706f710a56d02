/*
 * Lists the configured items of the browser login reward and shows either the claim button or the
 * picture for a claimed one. The items are set once at initialization, while the claim state is
 * read on opening and at each daily reward event. A click only sends the claim and leaves the view
 * as it is until such an event.
 */
import { GlobalData } from "../../base/GlobalData";
import { formatItemData } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { BROWSER_REWARD, MainCtrl } from "./MainCtrl";
import { H5AwardDialogUI } from "./ui/H5AwardDialogUI";

/** The daily reward for playing in a browser. */
export class H5AwardDialog extends H5AwardDialogUI {
  protected override initialize(): void {
    super.initialize();
    const rewards = DataCfg.getCfgById("action_login_reward", BROWSER_REWARD)?.tipsAward ?? [];
    // As many columns as rewards; without a config row the list is empty.
    this.list.repeatX = rewards.length;
    this.list.array = formatItemData(rewards);
    this.getBtn.on("click", this, () => MainCtrl.instance.getActionLoginReward(BROWSER_REWARD));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ON_ACTIVITY_DAILYREWARD", this, this.showState);
  }

  override onOpened(): void {
    super.onOpened();
    this.showState();
  }

  private showState(): void {
    const isClaimable = MainCtrl.instance.checkHasLoginReward(BROWSER_REWARD);
    this.getBtn.visible = isClaimable;
    this.gotImg.visible = !isClaimable;
  }
}
