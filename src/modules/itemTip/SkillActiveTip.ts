import { SkillCfg } from "../config/SkillCfg";
import { PlayerModel } from "../player/PlayerModel";
import type { SkillTipInfo } from "../skill/SkillTipInfo";
import { TipCompDesc } from "./comp/TipCompDesc";
import { TipCompDescGroupList } from "./comp/TipCompDescGroupList";
import { TipCompSkillTop } from "./comp/TipCompSkillTop";
import { ItemTip } from "./ItemTip";

/** What an active skill does, alone and with others. */
export class SkillActiveTip extends ItemTip {
  private readonly head = TipCompSkillTop.create();
  private readonly compDesc = TipCompDesc.create();
  private readonly compDescGroup = TipCompDescGroupList.create();

  protected override initialize(): void {
    super.initialize();
    this.compDesc.setTitleLbl("技能效果");
    this.compDesc.showTitle(true);
  }

  protected override setOpenParam(param: readonly [SkillTipInfo] | null): void {
    if (!param) return;
    const [info] = param;
    const skills = SkillCfg.instance;
    this.head.setData(info.skill);
    this.compDesc.setDesc(skills.getCfgById(info.skill[0])?.des ?? "");
    this.compDescGroup.setIsTalentSkill(info.isTalent);
    this.compDescGroup.setData(
      info.relatedSkill.map((id) => ({
        desc: skills.getCfgById(id)?.des ?? "",
        isActive: PlayerModel.instance.hasSkill(id),
      })),
    );
    this.compDescGroup.visible = info.relatedSkill.length > 0;
    this.show(this.head, [this.compDesc, this.compDescGroup]);
  }

  /** Parts that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    for (const part of [this.head, this.compDesc, this.compDescGroup]) part.destroy();
    super.onDestroy();
  }
}
