/*
 * Shows one skill of the pet's rank in a dialog and lets the player activate it. The record given
 * on opening is kept in a field that showSkill draws from; a press sends its pure id to the
 * controller, and MAGIC_PET_UPDATE makes refresh fetch the newer record and draw again.
 */
import { GlobalData } from "../../base/GlobalData";
import { getSkillPureIdById } from "../common/itemIds";
import { worthOf } from "../common/worth";
import { SkillCfg } from "../config/SkillCfg";
import { PetRankCfg } from "../config/StarRankCfg";
import { MagicPetCtrl } from "./MagicPetCtrl";
import { MagicPetModel } from "./MagicPetModel";
import { isSameSkill } from "./MagicPetSkillItem";
import type { PetSkill } from "./messages";
import { rankName } from "./ranks";
import { MagicPetUpgradeSkillAlertUI } from "./ui/MagicPetUpgradeSkillAlertUI";

/** A skill that a star of the pet's rank makes possible. */
export class MagicPetUpgradeSkillAlert extends MagicPetUpgradeSkillAlertUI {
  private skill: PetSkill = [0, 0, 0];

  protected override initialize(): void {
    super.initialize();
    this.activeBtn.on("click", this, () => MagicPetCtrl.instance.riseSkill(getSkillPureIdById(this.skill[0])));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MAGIC_PET_UPDATE", this, this.refresh);
  }

  protected override setOpenParam(skill: PetSkill | null): void {
    if (!skill) return;
    this.skill = skill;
    this.showSkill();
  }

  private refresh(): void {
    // Matched by pure id, as the full id may change with the level; a skill that isn't found keeps
    // its old record.
    this.skill = MagicPetModel.instance.upgradeSkills.find((skill) => isSameSkill(skill, this.skill)) ?? this.skill;
    this.showSkill();
  }

  private showSkill(): void {
    const [id, level, points] = this.skill;
    const row = SkillCfg.instance.getCfgById(id);
    const star = PetRankCfg.instance.getCfgBySkillId(id)?.star ?? 0;
    this.iconImg.skin = `resources/icon/skill/${row?.icon}.png`;
    this.nameTxt.text = row?.name ?? "";
    this.powerTxt.text = `战力 +${Math.round(worthOf(row?.tipAttrs ?? []))}`;
    this.descTxt.text = row?.des ?? "";
    // Level 0 without points names the rank needed and disables the button. Level 0 with a point
    // clears the text and enables it. Level 1 without points reads as activated and stays
    // disabled.
    this.conditionTxt.text = level > 0 || points > 0 ? "" : `灵宠达到${rankName(star)}可激活`;
    this.activeBtn.label = level > 0 ? "已激活" : "激活";
    this.activeBtn.disabled = points <= 0;
  }
}
