import { GlobalData } from "../../base/GlobalData";
import { BlendCfg } from "../config/BlendCfg";
import { SnakeModel } from "./SnakeModel";
import { SnakeHopeDialogUI } from "./ui/SnakeHopeDialogUI";

/** What each level of the blessing gives, one parameter after the other. */
const FIRST_LEVEL = 130014;
const LEVELS = 10;

/** Whoever is struck down grows stronger, until he strikes somebody down himself. */
export class SnakeHopeDialog extends SnakeHopeDialogUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SNAKE_HOPE_UPDATE", this, this.showBlessing);
  }

  override onOpened(): void {
    super.onOpened();
    this.showBlessing();
  }

  private showBlessing(): void {
    const level = Math.min(LEVELS, SnakeModel.instance.hopeData);
    this.lvTex.text = `龙晶祝福${level}层`;
    this.bgImg.gray = level === 0;
    const effect = BlendCfg.instance.getStringParam(FIRST_LEVEL + level - 1)?.[0];
    if (level === 0) this.attTex.text = "还未获得祝福";
    else if (effect) this.attTex.text = effect;
    this.attTex.color = level === 0 ? "#f6554d" : "#ffffff";
    this.decTex.text = `龙晶祝福:被其他玩家击败后增加玩家属性，最高可叠加${LEVELS}层，打败其他玩家后消失`;
  }
}
