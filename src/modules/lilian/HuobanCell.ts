/*
 * Draws one companion in the partner trial's list: pictures chosen by group number, and the
 * locked, passed and award marks worked out from the progress in `LilianModel`.
 */
import { LilianModel } from "./LilianModel";
import { HuobanCellUI } from "./ui/HuobanCellUI";

const PICTURES = "resources/icon/lilian/img_";

/** A companion who tests the player, by the number of his group. */
export class HuobanCell extends HuobanCellUI {
  override setData(group: number | null): void {
    super.setData(group);
    // Null and 0 both stop here, leaving the pictures and marks as they were.
    if (!group) return;
    this.m_imgBg.skin = `${PICTURES}background_${group}.png`;
    this.m_imgHead.skin = `${PICTURES}partner_${group}.png`;
    this.m_imgQuality.skin = `${PICTURES}quality_${group}.png`;
    this.m_imgQualityBg.skin = `${PICTURES}quality_line_${group}.png`;
    const [first, last, finished] = LilianModel.instance.getHuobanDupProgressByGroup(group);
    // With levels 11 to 20, the mask stays while 9 are finished (11 > 10) and goes at 10, when
    // level 11 is next.
    this.m_imgMask.visible = first > finished + 1;
    this.m_imgPass.visible = last <= finished;
    this.redot.visible = LilianModel.instance.canGetLvBigAward(group);
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.m_imgChosen.visible = on;
  }
}
