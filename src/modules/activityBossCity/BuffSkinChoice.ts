/*
 * Draws a skin that may be put on duty and sends the choice to the controller. The view isn't
 * changed by the click itself; it shows the new state with the next setData.
 */
import { ExteriorCfg } from "../config/ExteriorCfg";
import { styleText } from "../itemTip/comp/TipPart";
import { ActivityBossCityCtl } from "./ActivityBossCityCtl";
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import { BuffSkinChoiceUI, type SkinChoice } from "./ui/ActivityBossCityBuffFightSelectDlgUI";

export class BuffSkinChoice extends BuffSkinChoiceUI {
  protected override initialize(): void {
    super.initialize();
    styleText(this.descTxt, "#b8bfc9", 20);
    this.item.nameVisible = false;
    this.useBtn.on("click", this, () => {
      // Read at the click, so the one listener serves whatever row is held by then; without a row
      // nothing is sent.
      const { funcId = 0, skin } = this.data ?? {};
      if (skin) ActivityBossCityCtl.instance.PomoSetSkinSingle(skin[0], funcId);
    });
  }

  override setData(data: SkinChoice | null): void {
    super.setData(data);
    if (!data) return;
    const { funcId, description } = data;
    const [skinId, star] = data.skin;
    const model = ActivityBossCityModel.instance;
    const isOnDuty = model.getFightInfoByFuncId(funcId)[2] === skinId;
    this.item.dataSource = model.getItemInfoByFuncIdAndSkinId(funcId, skinId);
    this.nameTxt.text = ExteriorCfg.instance.getCfgById(skinId)?.name ?? "";
    this.descTxt.innerHTML = description;
    this.item.gray = star <= 0;
    this.useBtn.visible = star > 0 && !isOnDuty;
    // Three cases: on duty, owned with an empty text because the button stands in the same place,
    // and not owned, which is a star count of 0.
    this.stateTxt.text = isOnDuty ? "已上阵" : star > 0 ? "" : "未拥有";
    this.stateTxt.color = isOnDuty ? "#2be45e" : "#b8bfc9";
  }
}
