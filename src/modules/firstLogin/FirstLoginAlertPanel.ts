/*
 * Shows the rewards of row 5701 in up to five slots and claims them with one button, which also
 * closes the dialog. Closing leads to openDaily without a look at whether the gift was claimed, so
 * the daily dialog is queued either way.
 */
import { DataCfg } from "../config/DataCfg";
import { MainCtrl } from "../main/MainCtrl";
import { FirstLoginAlertCtrl } from "./FirstLoginAlertCtrl";
import { FirstLoginAlertUI } from "./ui/FirstLoginAlertUI";

const FIRST_LOGIN = 5701;

/** The gift of the first login. What comes each day is shown after it. */
export class FirstLoginAlertPanel extends FirstLoginAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.sureBtn.on("click", this, () => {
      MainCtrl.instance.getActionLoginReward(FIRST_LOGIN);
      this.close();
    });
  }

  override onOpened(): void {
    super.onOpened();
    const rewards = DataCfg.getCfgById("action_login_reward", FIRST_LOGIN)?.tipsAward ?? [];
    for (const [i, slot] of [this.item1, this.item2, this.item3, this.item4, this.item5].entries()) {
      const reward = rewards[i];
      // Slots past the end of the list are hidden; two rewards leave just item1 and item2.
      slot.visible = reward !== undefined;
      if (reward) slot.data = [reward[0], reward[1], 0, null];
    }
  }

  override onClosed(type?: string): void {
    super.onClosed(type);
    FirstLoginAlertCtrl.instance.openDaily();
  }
}
