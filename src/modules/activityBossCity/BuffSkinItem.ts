/*
 * Sums up the skins collected for one system: how many, how many stars, and what they add.
 */
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import type { SkinFunc } from "./places";
import { percent } from "./showFirst";
import { BuffSkinItemUI } from "./ui/ActivityBossCityBuffSkinUI";

/** What all skins of a system add together. */
export class BuffSkinItem extends BuffSkinItemUI {
  override setData(data: SkinFunc | null): void {
    super.setData(data);
    if (!data) return;
    const model = ActivityBossCityModel.instance;
    // The skins come in groups with the owned ones as second entry; groups of 2 and 3 skins join
    // to 5.
    const skins = model.getActivedSkinListByFuncId(data.funcId)[0].flatMap(([, owned]) => owned);
    this.funcIcon.skin = data.icon;
    this.nameTxt.text = data.name;
    this.countTxt.text = `已收集${skins.length}款，共${skins.reduce((sum, [, star]) => sum + star, 0)}星`;
    this.valueTxt.text = percent(model.getBuffSkinValueByFuncId(data.funcId));
  }
}
