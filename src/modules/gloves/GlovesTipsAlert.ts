/*
 * Explains the gauntlet in a fixed text and shows the power of the player's own jewels. The text
 * is set once, while the power is worked out from GlovesModel at each opening and doesn't follow
 * changes while the dialog is open.
 */
import { worthOf } from "../common/worth";
import { GauntletCfg } from "../config/GauntletCfg";
import { styleText } from "../itemTip/comp/TipPart";
import { GlovesModel } from "./GlovesModel";
import { GlovesTipsAlertUI } from "./ui/GlovesTipsAlertUI";

const RULES =
  "神戒可镶六枚戒指，每枚都能以玉髓升级。<br/>六枚戒指全部达到同一级数时，沉睡其中的龙魂便会觉醒，可随身显现并赐下龙魂技能。";

/** What the gauntlet is, and how strong its jewels make the player. */
export class GlovesTipsAlert extends GlovesTipsAlertUI {
  protected override initialize(): void {
    super.initialize();
    styleText(this.descTxt, "#b8bfc9", 24);
    this.descTxt.innerHTML = RULES;
    this.compPower.setShowBtnAtt(false);
  }

  override onOpened(): void {
    super.onOpened();
    const jewels = GlovesModel.instance.glovesInfo?.[1] ?? [];
    const attrs = jewels.flatMap(([, id]) => GauntletCfg.instance.getCfg(id)?.attrs ?? []);
    // Without info, or with jewels that give no attributes, the power is hidden.
    this.compPower.visible = attrs.length > 0;
    this.compPower.setValue(worthOf(attrs));
  }
}
