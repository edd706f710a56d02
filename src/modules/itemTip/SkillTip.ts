import type { Sprite } from "../../engine/display/Sprite";
import { SkillCfg } from "../config/SkillCfg";
import type { SkillTipInfo } from "../skill/SkillTipInfo";
import { TipCompAttTypeList } from "./comp/TipCompAttTypeList";
import { TipCompDesc } from "./comp/TipCompDesc";
import { TipCompSkillTop } from "./comp/TipCompSkillTop";
import { ItemTip } from "./ItemTip";

export const EFFECT = "技能效果";

/** What the tips of all skills show: the skill and its effect, and below them what is more to say of its kind. */
export abstract class SkillTip extends ItemTip {
  protected readonly compDesc = TipCompDesc.create();
  private readonly compAttList = TipCompAttTypeList.create();
  private readonly head = TipCompSkillTop.create();
  protected abstract readonly more: Sprite;

  protected override initialize(): void {
    super.initialize();
    this.compDesc.setTitleLbl(EFFECT);
    this.compDesc.showTitle(true);
  }

  protected override setOpenParam(param: readonly [SkillTipInfo] | null): void {
    if (!param) return;
    const [info] = param;
    const row = SkillCfg.instance.getCfgById(info.skill[0]);
    this.head.setData(info.skill);
    this.compDesc.setDesc(row?.des ?? "");
    this.compAttList.setData(row?.tipAttrs ?? []);
    this.compAttList.visible = (row?.tipAttrs.length ?? 0) > 0;
    const bottom = this.showMore(info);
    this.show(this.head, [this.compDesc, this.compAttList, this.more], bottom);
  }

  /** Answers what stands below all that. */
  protected abstract showMore(info: SkillTipInfo): readonly Sprite[];

  /** Parts that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    for (const part of [this.head, this.compDesc, this.compAttList, this.more]) part.destroy();
    super.onDestroy();
  }
}
