import { getSkillPureIdById } from "../common/itemIds";
import { WindowManager } from "../core/WindowManager";
import { SkillIcon } from "../skill/SkillIcon";
import { SkillTipInfo } from "../skill/SkillTipInfo";
import type { PetSkill } from "./messages";

/** A skill of the spirit pet. A tap opens the dialog that activates it. */
export class MagicPetSkillItem extends SkillIcon {
  private dialogId = 0;

  setPetSkill(skill: PetSkill, dialogId: number): void {
    const info = new SkillTipInfo();
    info.skill = skill;
    this.skillInfo = info;
    this.dialogId = dialogId;
  }

  protected override showTip(): void {
    if (this.skillInfo) WindowManager.instance.openDialog(this.dialogId, this.skillInfo.skill);
  }
}

/** The same skill in another list. */
export const isSameSkill = ([id]: PetSkill, other: PetSkill): boolean =>
  getSkillPureIdById(id) === getSkillPureIdById(other[0]);
