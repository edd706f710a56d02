/*
 * Fills the daily dialog from two rows of action_login_reward: the tickets of 5700 at the top, and
 * below them the title of 5702, which asks for seven days. The method show runs on opening and
 * again on ON_ACTIVITY_DAILYREWARD, so both claim buttons follow what MainCtrl knows; the panel
 * keeps no state of its own.
 */
import { GlobalData } from "../../base/GlobalData";
import { getNameById } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MainCtrl } from "../main/MainCtrl";
import { DailyLoginAlertUI } from "./ui/DailyLoginAlertUI";

const [DAILY, SEVEN_DAYS, DAYS] = [5700, 5702, 7];
const SINGLE_X = 103;

const rewardsOf = (funcId: number) => DataCfg.getCfgById("action_login_reward", funcId)?.tipsAward ?? [];
const coloured = (colour: string, text: string | number): string => `<span style="color:${colour}">${text}</span>`;

export class DailyLoginAlertPanel extends DailyLoginAlertUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.textInfo.style, { fontSize: 24, color: "#b8bfc9", leading: 8 });
    this.sureBtn.on("click", this, () => {
      MainCtrl.instance.getActionLoginReward(DAILY);
      this.close();
    });
    this.btnServen.on("click", null, () => MainCtrl.instance.getActionLoginReward(SEVEN_DAYS));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ON_ACTIVITY_DAILYREWARD", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    // The defaults cover a missing row or an empty award list: ticket and cost are then 0, the
    // ticket slot is left as it was and the number reads x0.
    const [[ticket, cost] = [0, 0]] = rewardsOf(DAILY);
    const canClaim = MainCtrl.instance.checkHasLoginReward(DAILY);
    if (ticket) this.ticketItem.data = [ticket, cost, 0, null];
    this.textNumber.text = `x${cost}`;
    this.sureBtn.visible = canClaim;
    this.imgGeted.visible = !canClaim;

    const rewards = rewardsOf(SEVEN_DAYS);
    for (const [i, slot] of [this.item1, this.item2, this.item3, this.item4, this.item5].entries()) {
      const reward = rewards[i];
      slot.visible = reward !== undefined;
      if (reward) slot.data = [reward[0], reward[1], 0, null];
    }
    // A lone reward moves from the start of the row, x 54, to 103.
    if (rewards.length === 1) this.item1.x = SINGLE_X;
    // The last reward in the list gives the title its name; an empty list falls back to a fixed
    // text.
    const last = rewards.at(-1);
    const title = last ? getNameById(last[0]) : "白嫖真香";
    this.textInfo.innerHTML = `累计7天消耗${coloured("#FFCC00", cost)}限时金券可获得${coloured("#ff0000", `“${title}”`)}绝版称号`;

    const { payDays } = MainCtrl.instance;
    this.boxServen.visible = FuncOpenModel.instance.getFuncIsOpen(SEVEN_DAYS);
    this.lbDay.text = `${payDays}/${DAYS}天`;
    // Both conditions are needed: with payDays at 6 the label reads 6/7 and the button stays
    // hidden, even if a reward is marked as open.
    this.btnServen.visible = payDays >= DAYS && MainCtrl.instance.checkHasLoginReward(SEVEN_DAYS);
  }
}
