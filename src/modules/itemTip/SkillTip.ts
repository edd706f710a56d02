import type { Sprite } from "../../engine/display/Sprite";
import { SkillCfg } from "../config/SkillCfg";
import type { SkillTipInfo } from "../skill/SkillTipInfo";
import { TipCompAttTypeList } from "./comp/TipCompAttTypeList";
import { TipCompDesc } from "./comp/TipCompDesc";
import { TipCompSkillTop } from "./comp/TipCompSkillTop";
import { ItemTip } from "./ItemTip";

/** What the upper part of a skill's tip tells. */
export type SkillFace = Pick<SkillTipInfo, "skill" | "showType" | "isShowLv">;

const EFFECT = "技能效果";

/** What the tips of all skills show: the skill and its effect, and below them what is more to say of its kind. */
export abstract class SkillTip extends ItemTip {
  private readonly compDesc = TipCompDesc.create();
  private readonly compAttList = TipCompAttTypeList.create();
  private readonly head = TipCompSkillTop.create();
  protected abstract readonly more: Sprite;

  protected override initialize(): void {
    super.initialize();
    this.compDesc.showTitle(true);
  }

  /** To be called when `more` is filled. */
  protected showSkill({ skill, showType, isShowLv }: SkillFace, bottom: readonly Sprite[] = []): void {
    const [id, level] = skill;
    const row = SkillCfg.instance.getCfgById(id);
    this.head.setData(skill);
    this.head.imgSkillType.visible = showType;
    this.compDesc.setTitleLbl(isShowLv ? `${EFFECT}（${level}级）` : EFFECT);
    this.compDesc.setDesc(row?.des ?? "");
    this.compAttList.setData(row?.tipAttrs ?? []);
    this.compAttList.visible = (row?.tipAttrs.length ?? 0) > 0;
    this.show(this.head, [this.compDesc, this.compAttList, this.more], bottom);
  }

  /** Parts that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    for (const part of [this.head, this.compDesc, this.compAttList, this.more]) part.destroy();
    super.onDestroy();
  }
}
