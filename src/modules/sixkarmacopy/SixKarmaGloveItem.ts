/*
 * Draws one sect's cell in the list: skin, name, level, might and a bar measured against the might
 * parameter. A null or 0 area id stops after the base call and leaves the previous contents.
 */
import { BlendCfg } from "../config/BlendCfg";
import { jiazuFacts } from "../jiazu/facts";
import { P } from "./places";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";
import { SixKarmaGloveItemUI } from "./ui/SixKarmaGloveCellsUI";

export class SixKarmaGloveItem extends SixKarmaGloveItemUI {
  override setData(areaId: number | null): void {
    super.setData(areaId);
    if (!areaId) return;
    const model = SixKarmaCopyModel.instance;
    const might = model.getGloveValue(areaId);
    const [most = 1] = BlendCfg.instance.getIntParam(P.might) ?? [];
    model.setGlolveSkin(this.iconMonster, areaId);
    this.txtName.text = `${model.getGloveName(areaId)} Lv${model.getGloveLevel(areaId)}`;
    this.txtValue.text = `${might}`;
    // Capped at the full width: on a background 200 wide, 30 of 120 gives 50, and 150 of 120 gives
    // 200 rather than 250.
    this.bar.width = Math.floor(this.barBg.width * Math.min(1, might / most));
    this.bar.visible = might > 0;
    this.imgMax.visible = model.isMaxGlove(areaId);
    this.txtJiazu.visible = jiazuFacts.sixKarma() === areaId;
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.selectedImg.visible = on;
  }
}
