/*
 * Shows the rewards for following and one button whose meaning depends on the status in
 * OfficialAccountModel: go and follow, or collect the reward. The rewards are laid out once in
 * initialize, while label and light are set at each opening and at each status event. Taps go to
 * OfficialAccountCtrl, and the change comes back through the model's event.
 */
import { GlobalData } from "../../base/GlobalData";
import { pairsIn } from "../../utils/collections/pairs";
import { centerChainArr } from "../common/arrange";
import { creatEff } from "../common/creatEff";
import { formatItemData } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { FOLLOW_REWARD, OfficialAccountCtrl } from "./OfficialAccountCtrl";
import { FOLLOWS, OfficialAccountModel } from "./OfficialAccountModel";
import { OfficialAccountUI } from "./ui/OfficialAccountUI";

const LAST_LIGHT = 15;
const GAP = 16;

/** Offers a reward for following the game's account. */
export class OfficialAccountAlert extends OfficialAccountUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);

  protected override initialize(): void {
    super.initialize();
    const rewards = formatItemData(pairsIn(BlendCfg.instance.getIntParam(FOLLOW_REWARD) ?? []));
    // The slots start hidden and only as many as there are rewards are shown, four at most. With
    // three rewards, item4 stays hidden and the other three are centred.
    const slots = [this.item1, this.item2, this.item3, this.item4].slice(0, rewards.length);
    for (const [i, slot] of slots.entries()) {
      slot.visible = true;
      slot.data = rewards[i] ?? null;
    }
    centerChainArr(this.width, slots, GAP);
    this.light.visible = false;
    this.focusBtn.addChild(this.light);
    this.focusBtn.on("click", this, this.tapped);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "OFFICAL_ACCOUNT_STATUS_CHANGE", this, this.showStatus);
  }

  override onOpened(): void {
    super.onOpened();
    // The model raises its event only on a change, so the present status has to be read at
    // opening.
    this.showStatus();
  }

  override onClosed(type?: string): void {
    this.light.stop();
    super.onClosed(type);
  }

  private showStatus(): void {
    const follows = OfficialAccountModel.instance.status === FOLLOWS;
    this.focusBtn.label = follows ? "领取奖励" : "前往关注";
    this.light.visible = follows;
    if (follows) this.light.play();
    else this.light.stop();
  }

  private tapped(): void {
    const ctrl = OfficialAccountCtrl.instance;
    // The status is read at the tap, not taken from the label. Once the reward is claimed, a
    // further tap does nothing.
    if (OfficialAccountModel.instance.status !== FOLLOWS) ctrl.focusOfficialAccount();
    else if (!ctrl.isClaimed) ctrl.getAward();
  }
}
