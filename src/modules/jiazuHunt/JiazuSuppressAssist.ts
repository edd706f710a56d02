/*
 * Lists the guild members other than the player, with the number of gifts left today. It redraws
 * from JiazuModel on opening and whenever either guild event arrives.
 */
import { GlobalData } from "../../base/GlobalData";
import { JiazuModel } from "../jiazu/JiazuModel";
import { JiazuSuppressAssistUI } from "./ui/JiazuSuppressAssistUI";

/** Members to whom the player can give hunts. */
export class JiazuSuppressAssist extends JiazuSuppressAssistUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_SELF_RES", this, this.show);
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_HURT_RES", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const model = JiazuModel.instance;
    const others = model.selfFamilyMembers.filter((member) => !model.isSelf(member));
    // Until the player's guild data has arrived, this reads as 0 gifts left.
    this.leftTxt.text = `今日还可赠送${model.familyUser?.[12] ?? 0}次，每次为同门增加一次围猎机会`;
    this.list.array = others;
    this.emptyBox.visible = others.length === 0;
  }
}
