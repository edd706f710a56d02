/*
 * Draws one difficulty of the sky-eye list from its first boss, and masks it while rebirth or
 * progress falls short. Both are read from the models on each setData, so a change there shows
 * once the cell is filled again.
 */
import { BornModel } from "../born/BornModel";
import type { SkyEyeBoss } from "../config/SceneSkyEyeBossCfg";
import { LilianModel } from "./LilianModel";
import { SkyEyeCellUI } from "./ui/SkyEyeCellUI";

/** Whether the player's rebirth lets him see the bosses of a difficulty. */
export const isVisible = ({ eraLevel }: SkyEyeBoss): boolean => eraLevel <= 0 || BornModel.instance.lv >= eraLevel;

export class SkyEyeCell extends SkyEyeCellUI {
  override setData(difficulty: readonly SkyEyeBoss[] | null): void {
    super.setData(difficulty);
    const [first] = difficulty ?? [];
    // Null or an empty list skips the drawing below.
    if (!first) return;
    this.m_imgBg.skin = first.nanduBg;
    this.m_imgHead.skin = first.nanduIcon;
    this.m_nanduText.text = first.nanduDes;
    const [cleared] = LilianModel.instance.skyEyeData ?? [0];
    const isHidden = !isVisible(first);
    // With 2 cleared, level 3 is open and level 4 is masked; level 1 stays unmasked whatever the
    // rebirth.
    this.m_imgMask.visible = first.level > 1 && (isHidden || first.level > cleared + 1);
    this.zhuanjie_num.text = isHidden ? `${first.eraTips}解锁` : "";
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.m_imgChosen.visible = on;
  }
}
