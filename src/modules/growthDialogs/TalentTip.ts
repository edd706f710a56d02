import { ConditionTip } from "../itemTip/ConditionTip";
import type { Talent } from "./liveTips";

/** A talent of a tree: what it does, and what it takes to learn or raise it. */
export class TalentTip extends ConditionTip {
  protected override initialize(): void {
    super.initialize();
    this.step.imgFull.skin = "common/img_common_yimanji.png";
  }

  protected override setOpenParam(talent: Talent | null): void {
    if (!talent) return;
    const { skill, level, condition, isFull, activateOrUp } = talent;
    const step = { label: level > 0 ? "升级" : "激活", isFull, take: activateOrUp };
    this.showStep({ skill: [skill, level, 0], activeCodition: condition, showType: true, isShowLv: false }, step);
  }
}
