/*
 * Shows one skill of the pet in a dialog and lets the player activate or raise it. The record of
 * id, level and points comes in through setOpenParam and is kept in a field, from which showSkill
 * looks up the config rows and fills the texts. A press hands the skill's pure id to the
 * controller. When MAGIC_PET_UPDATE comes, refresh swaps in the model's newer record and draws
 * again.
 */
import { GlobalData } from "../../base/GlobalData";
import { getSkillIdByPureIdAndLv, getSkillPureIdById } from "../common/itemIds";
import { pownerNumToString } from "../common/numbers";
import { worthOf } from "../common/worth";
import { PetFeedCfg } from "../config/PetFeedCfg";
import { SkillCfg } from "../config/SkillCfg";
import { MagicPetCtrl } from "./MagicPetCtrl";
import { MagicPetModel } from "./MagicPetModel";
import { isSameSkill } from "./MagicPetSkillItem";
import type { PetSkill } from "./messages";
import { MagicPetFeedSkillAlertUI } from "./ui/MagicPetFeedSkillAlertUI";

/** A skill that the pet learns as it is fed: what it gives now, what the next level will, and when that can be had. */
export class MagicPetFeedSkillAlert extends MagicPetFeedSkillAlertUI {
  private skill: PetSkill = [0, 0, 0];

  protected override initialize(): void {
    super.initialize();
    for (const text of [this.curLvDesc, this.nextLvDesc]) {
      text.style.fontSize = 24;
      text.style.color = "#e6ebf0";
    }
    this.btn.on("click", this, () => MagicPetCtrl.instance.riseSkill(getSkillPureIdById(this.skill[0])));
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
    // Ids depend on the level, so records are matched by pure id. Without a match, or while the
    // model has no feed data, the old record stays.
    this.skill = MagicPetModel.instance.feedSkills?.find((skill) => isSameSkill(skill, this.skill)) ?? this.skill;
    this.showSkill();
  }

  private showSkill(): void {
    const [id, level, points] = this.skill;
    const skillClass = getSkillPureIdById(id);
    // Level 0 has no row: a record at level 0 gives null for now and the row of level 1 for next,
    // so icon, name and power are then taken from level 1.
    const [now, next] = [level, level + 1].map((at) =>
      at > 0 ? SkillCfg.instance.getCfgById(getSkillIdByPureIdAndLv(skillClass, at)) : null,
    );
    const shown = now ?? next;
    this.iconImg.skin = `resources/icon/skill/${shown?.icon}.png`;
    this.nameTxt.text = `${shown?.name ?? ""}${level > 0 ? ` ${level}级` : ""}`;
    this.powerTxt.value = pownerNumToString(worthOf(shown?.tipAttrs ?? []));
    this.curLvDesc.innerHTML = now?.des ?? "尚未激活";
    this.nextLvDesc.innerHTML = next?.des ?? "无";
    // The lesson is the one for the level to come. After the last level there is none, which
    // empties the condition and hides the button.
    const lesson = PetFeedCfg.instance.getLvTableBySkillId(skillClass)?.get(level + 1);
    const verb = level > 0 ? "提升" : "激活";
    this.conditionTxt.text = points > 0 || !lesson ? "" : `灵宠达到${lesson.level}级可${verb}`;
    this.btn.label = verb;
    this.btn.visible = lesson !== undefined;
    this.btn.disabled = points <= 0;
  }
}
