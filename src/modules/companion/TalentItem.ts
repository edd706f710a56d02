/*
 * Draws one talent of the tree and opens its tip on a tap.
 */
import { SkillCfg } from "../config/SkillCfg";
import { talentTip } from "../growthDialogs/liveTips";
import type { TalentNodeVO } from "./TalentTree";
import { TalentItemUI } from "./ui/TalentItemUI";

const [GAIN, DAMAGE] = [1, 2];

/** A talent in its tree; a tap tells what it takes. */
export class TalentItem extends TalentItemUI {
  override setData(node: TalentNodeVO | null): void {
    super.setData(node);
    if (!node) return;
    this.iconImg.skin = `resources/icon/skill/${SkillCfg.instance.getCfgById(node.skillID)?.icon}.png`;
    this.iconImg.gray = node.showGray;
    this.lvlTxt.text = node.level;
    this.dotImg.visible = node.showRedDot;
    this.imgType1.visible = node.type === GAIN;
    // A type other than 1 or 2 shows neither mark.
    this.imgType2.visible = node.type === DAMAGE;
  }

  override clickHandler(): void {
    super.clickHandler();
    // The function itself is handed over, not its result, so the tip can ask again after a level
    // changes.
    if (this.data) talentTip.show(this.data.tipVO);
  }
}
