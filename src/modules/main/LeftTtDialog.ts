/*
 * Fills the list with the items of the side bar reward once, then shows one of three states: the
 * ylqImg mark, the button that claims, or the button that leads to the side bar. The state is read
 * again on opening and at each ON_ACTIVITY_DAILYREWARD, which MainCtrl sends after it has taken in
 * the server's list. A click on awardBtn therefore changes nothing here until that answer comes.
 */
import { GlobalData } from "../../base/GlobalData";
import { miniGameHost } from "../../base/platform/MiniGameHost";
import { SDKManager } from "../../base/platform/SDKManager";
import { formatItemData } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { SIDE_BAR_REWARD } from "./HostEntries";
import { MainCtrl } from "./MainCtrl";
import { LeftTtDialogUI } from "./ui/LeftTtDialogUI";

/** Rewards who comes into the game by the host's side bar, and shows the way there. */
export class LeftTtDialog extends LeftTtDialogUI {
  protected override initialize(): void {
    super.initialize();
    const rewards = DataCfg.getCfgById("action_login_reward", SIDE_BAR_REWARD)?.tipsAward ?? [];
    this.m_spAward.repeatX = rewards.length;
    this.m_spAward.array = formatItemData(rewards);
    this.goBtn.on("click", this, SDKManager.navigateToSideBar);
    this.awardBtn.on("click", this, () => MainCtrl.instance.getActionLoginReward(SIDE_BAR_REWARD));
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
    const isClaimable = MainCtrl.instance.checkHasLoginReward(SIDE_BAR_REWARD);
    // On a host without launchOptions the whole chain gives undefined, so the player counts as not
    // having come that way and sees goBtn.
    const hasCome = miniGameHost.launchOptions?.().query.from === "sidebar";
    this.ylqImg.visible = !isClaimable;
    this.awardBtn.visible = isClaimable && hasCome;
    this.goBtn.visible = isClaimable && !hasCome;
  }
}
