/*
 * Opens a passive skill's tip with at most one action button. stepOf picks the step from the
 * skill's type, level, points and cost, and showStep receives it together with the skill.
 */
import { SkillActiveCfg } from "../config/SkillActiveCfg";
import { partnerFacts } from "../partner/facts";
import { SkillCtrl } from "../skill/SkillCtrl";
import type { SkillTipInfo } from "../skill/SkillTipInfo";
import { xianfuFacts } from "../xianfu/facts";
import { ConditionTip } from "./ConditionTip";
import type { Step } from "./comp/TipCompStep";

const ESTATE = 3;

/** What a passive skill does. It can be learnt for items here, raised with the estate or with a partner's awakening. */
export class SkillPassiveTip extends ConditionTip {
  protected override setOpenParam(param: readonly [SkillTipInfo] | null): void {
    if (!param) return;
    const [info] = param;
    this.showStep(info, this.stepOf(info));
  }

  /**
   * The first case that fits wins: estate skills, then learning for items, then awakening. Null
   * means that there is nothing to do.
   */
  private stepOf({ type, isActiveByItem, awaken, skill: [id, level, points] }: SkillTipInfo): Step | null {
    // Wraps an action so that the tip closes right after it.
    const closing = (act: () => void) => (): void => {
      act();
      this.close();
    };
    if (type === ESTATE) {
      const take = closing(() => xianfuFacts.raiseSkill(id));
      // With 2 points at level 0 the button reads "激活", at level 3 "升级"; with 0 points there is no
      // step.
      return points > 0 ? { label: level > 0 ? "升级" : "激活", take } : null;
    }
    // A missing cost becomes item 0, which rules out the item step below.
    const [itemId = 0, needed = 0] = SkillActiveCfg.instance.getSkillById(id)?.cost ?? [];
    if (isActiveByItem && level === 0 && itemId > 0) {
      const learn = closing(() => SkillCtrl.instance.activeSkill(id));
      return { label: "激活", cost: [itemId, needed], take: () => this.step.itemBottom.pay(learn) };
    }
    return awaken > 0 ? { label: "觉醒", take: closing(() => partnerFacts.awaken(awaken)) } : null;
  }
}
