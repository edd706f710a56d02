/*
 * Fills the list of related skills and leaves head, effect text and layout to the inherited
 * showSkill. The list is `more`, which must be ready before showSkill runs.
 */
import { SkillCfg } from "../config/SkillCfg";
import { PlayerModel } from "../player/PlayerModel";
import type { SkillTipInfo } from "../skill/SkillTipInfo";
import { TipCompDescGroupList } from "./comp/TipCompDescGroupList";
import { SkillTip } from "./SkillTip";

/** What an active skill does, alone and with others. */
export class SkillActiveTip extends SkillTip {
  protected readonly more = TipCompDescGroupList.create();

  protected override setOpenParam(param: readonly [SkillTipInfo] | null): void {
    if (!param) return;
    const [info] = param;
    const { isTalent, relatedSkill } = info;
    this.more.setIsTalentSkill(isTalent);
    // An id without a row still gets a line, with empty text. The list shows five lines at most.
    this.more.setData(
      relatedSkill.map((id) => ({
        desc: SkillCfg.instance.getCfgById(id)?.des ?? "",
        isActive: PlayerModel.instance.hasSkill(id),
      })),
    );
    this.more.visible = relatedSkill.length > 0;
    this.showSkill(info);
  }
}
