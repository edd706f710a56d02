import type { SkillTipInfo } from "../skill/SkillTipInfo";
import { TipCompDesc } from "./comp/TipCompDesc";
import { EFFECT, SkillTip } from "./SkillTip";

/** What a passive skill does, and what it takes to learn it or to raise it. */
export class SkillPassiveTip extends SkillTip {
  protected readonly more = TipCompDesc.create();

  protected showMore({ activeCodition, isShowLv, skill: [, level] }: SkillTipInfo): void {
    this.compDesc.setTitleLbl(isShowLv ? `${EFFECT}（${level}级）` : EFFECT);
    this.more.setTitleLbl(level > 0 ? "升级条件" : "激活条件");
    this.more.showTitle(true);
    this.more.setDesc(activeCodition);
    this.more.visible = activeCodition !== "";
  }
}
