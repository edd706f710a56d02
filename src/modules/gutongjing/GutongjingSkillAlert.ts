/*
 * Shows a row for each weapon skill the model holds, and a button that swaps this window for the
 * skills window of the model's edition. The list is filled when the open parameters are set, and
 * no skill event is listened for here.
 */
import { WindowManager } from "../core/WindowManager";
import { GuTongJingModel } from "./GuTongJingModel";
import { GutongjingSkillAlertItem } from "./GutongjingSkillAlertItem";
import { GutongjingSkillAlertUI } from "./ui/GutongjingSkillAlertUI";

/** All weapons at a glance. */
export class GutongjingSkillAlert extends GutongjingSkillAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.listReward.itemRender = GutongjingSkillAlertItem;
    this.listReward.spaceY = 8;
    Object.assign(this.contentTxt.style, { color: "#ffffff", fontSize: 24, align: "center" });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnBuy, "click", this, this.btnBuyHandler);
  }

  protected override setOpenParam(): void {
    // The first element of the reply is the skill list; before any reply the list is empty.
    this.listReward.datas = GuTongJingModel.instance.gutongjingSkillInfo?.[0] ?? [];
    this.contentTxt.innerHTML = "每日<span style='color:#ffd592'>6元秒杀</span>即可提升技能效果";
  }

  private btnBuyHandler(): void {
    WindowManager.instance.open(GuTongJingModel.instance.edition.skills);
    this.close();
  }
}
