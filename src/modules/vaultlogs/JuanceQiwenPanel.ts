/*
 * Lists the player's adventures as notes under a line with his stamina and points, and offers more
 * stamina for sale. Nothing is kept here: opening the panel or either of two events reads the
 * model afresh and fills the list again.
 */
import { GlobalData } from "../../base/GlobalData";
import { alert } from "../common/alerts";
import { useCurrencyConfirm } from "../common/costs";
import { getIconById } from "../common/items";
import { noteOfEvent } from "./notes";
import { staminaOffer } from "./stamina";
import { JuanceViewUI } from "./ui/JuanceViewUI";
import { VaultLogsModel } from "./VaultLogsModel";
import { VaultlogsCtrl } from "./VaultlogsCtrl";

/** What has happened to the player by chance. */
export class JuanceQiwenPanel extends JuanceViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.staminaBtn, "click", this, this.offerStamina);
    // The model sends the second event when a single adventure changes, the first when the notes
    // have been read.
    for (const event of ["VAULTLOGS_EVENT_UPDATE", "ADVENTURE_EVENT_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.update);
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.staminaBtn.visible = true;
    this.update();
  }

  private offerStamina(): void {
    const { price, gain, perDay } = staminaOffer;
    const [currency, cost] = price;
    const icon = `<img src="${getIconById(currency, true)}" style="width: 40px; height: 40px;"/>`;
    // Passed on as the alert's button, so nothing is asked of the player's currency until he
    // agrees.
    const buy = (): void => useCurrencyConfirm(currency, cost, () => VaultlogsCtrl.instance.buyYunLi());
    alert("提示", `是否花费${cost}${icon}购买${gain}点精力？<br/>每日可购买${perDay}次`, [buy]);
  }

  private update(): void {
    const { eventList, yunLi, point } = VaultLogsModel.instance;
    this.topTxt.text = `今日精力 ${yunLi}    探墓点数 ${point}`;
    this.list.array = eventList.map(noteOfEvent);
    this.emptyTxt.visible = eventList.length === 0;
  }
}
