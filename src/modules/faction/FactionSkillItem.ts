import { FactionSkillCfg } from "../config/FactionCfg";
import { FactionModel } from "./FactionModel";
import { FactionSkillItemUI } from "./ui/FactionSkillItemUI";

/** A skill of the clan at the player's level; its ring glows when he can pay the next one. */
export class FactionSkillItem extends FactionSkillItemUI {
  override setData(skillId: number | null): void {
    super.setData(skillId);
    const row = skillId === null ? null : FactionSkillCfg.instance.getCfgById(skillId);
    if (!row || skillId === null) return;
    this.iconImg.skin = `resources/icon/skill/${row.icon}.png`;
    this.nameTxt.text = `${row.name} ${row.level}级`;
    const hasNext = FactionSkillCfg.instance.getCfgById(skillId + 1) !== null;
    const canRise = hasNext && FactionModel.instance.contribution >= (row.cost[1] ?? 0);
    this.upgradeFrame.visible = this.rp.visible = canRise;
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.selFrame.visible = value;
  }
}
