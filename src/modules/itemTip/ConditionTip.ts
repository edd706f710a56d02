import type { SkillTipInfo } from "../skill/SkillTipInfo";
import { TipCompDesc } from "./comp/TipCompDesc";
import { type Step, TipCompStep } from "./comp/TipCompStep";
import { SkillTip } from "./SkillTip";

/** A skill with what it takes to learn or raise it, and the button for that. */
export abstract class ConditionTip extends SkillTip {
  protected readonly more = TipCompDesc.create();
  readonly step = TipCompStep.create();

  protected override initialize(): void {
    super.initialize();
    this.more.showTitle(true);
  }

  /** The condition is HTML, or empty. */
  protected showStep(skill: SkillTipInfo["skill"], condition: string, step: Step | null, isShowLv = false): void {
    this.more.setTitleLbl(skill[1] > 0 ? "升级条件" : "激活条件");
    this.more.setDesc(condition);
    this.more.visible = condition !== "";
    this.step.setStep(step);
    this.showSkill(skill, [this.step], isShowLv);
  }

  /** A part that doesn't show now stands in no tree that would end it. */
  protected override onDestroy(): void {
    this.step.destroy();
    super.onDestroy();
  }
}
