import type { SkillTipInfo } from "../skill/SkillTipInfo";
import { TipCompDesc } from "./comp/TipCompDesc";
import { type Step, TipCompStep } from "./comp/TipCompStep";
import { type SkillFace, SkillTip } from "./SkillTip";

/** A skill with what it takes to learn or raise it, and the button for that. */
export abstract class ConditionTip extends SkillTip {
  protected readonly more = TipCompDesc.create();
  readonly step = TipCompStep.create();

  protected override initialize(): void {
    super.initialize();
    this.more.showTitle(true);
  }

  /** The condition is HTML, or empty. */
  protected showStep(info: SkillFace & Pick<SkillTipInfo, "activeCodition">, step: Step | null): void {
    this.more.setTitleLbl(info.skill[1] > 0 ? "升级条件" : "激活条件");
    this.more.setDesc(info.activeCodition);
    this.more.visible = info.activeCodition !== "";
    this.step.setStep(step);
    this.showSkill(info, [this.step]);
  }

  /** A part that doesn't show now stands in no tree that would end it. */
  protected override onDestroy(): void {
    this.step.destroy();
    super.onDestroy();
  }
}
