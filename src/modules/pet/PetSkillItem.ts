/*
 * Draws one cell of a pet's skills from an entry of the skill pool, with its name, icon, grade and
 * lock, and opens a tip on a tap. The owner gives the context through `setExternalData`, then the
 * key, then the lock. A tap on the lock is only reported by an event; PetSkill decides what comes
 * of it.
 */
import { GlobalData } from "../../base/GlobalData";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { DataCfg } from "../config/DataCfg";
import { PetCfg } from "../config/PetCfg";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { SkillTipInfo } from "../skill/SkillTipInfo";
import type { PetRecord } from "./messages";
import { PetSkillItemUI } from "./ui/PetSkillItemUI";

const SKILL_TIP = 1009;
const PASSIVE = 1;
const GRADES: Readonly<Record<number, string>> = { 1: "pet/icon_liang.png", 2: "pet/icon_you.png" };

/** Whose cells they are, whether they show what a re-roll has brought, and whether they may be locked. */
export type SkillCells = readonly [pet: PetRecord, isRolled: boolean, canSwitchLock: boolean];

/** One of a pet's skills, which a lock keeps from being rolled anew. */
export class PetSkillItem extends PetSkillItemUI {
  private cells: SkillCells | null = null;
  /**
   * Null marks an empty cell, which then has no tip and can't show a lock.
   */
  private skill: SkillTipInfo["skill"] | null = null;

  protected override initialize(): void {
    super.initialize();
    this.iconImg.on("click", this, this.showTip);
    // Cells in the comparison send this too; the listener turns them down through
    // `canSwitchlockState`.
    this.lockBox.on("click", this, () => GlobalData.dispatcher.event("PET_SKILL_ITEM_CLICK", this));
  }

  override setExternalData(cells: SkillCells): void {
    this.cells = cells;
  }

  get canSwitchlockState(): boolean {
    return this.cells?.[2] ?? false;
  }

  override setData(key: number | null): void {
    super.setData(key);
    // A key of 0 or null empties the cell.
    const pool = key ? DataCfg.getCfgById("pet_skill_pool", key) : null;
    const [skillId = 0, level = 0] = pool?.skill ?? [];
    this.skill = pool && [skillId, level, 0];
    for (const part of [this.iconBorder, this.iconImg, this.nameBG, this.iconGrade]) part.visible = pool !== null;
    this.lockBox.mouseEnabled = pool !== null;
    // Needs `skill` to be set already. It also clears the lock left by the former data, so owners
    // set locks after the data.
    this.setLockState(false);
    this.nameTxt.text = "";
    if (!pool) return;
    const row = SkillCfg.instance.getCfgById(skillId);
    if (row) {
      this.iconImg.skin = `resources/icon/skill/${row.icon}.png`;
      this.nameTxt.text = row.name;
    } else SystemNoticeManager.instance.addNotice(`skill表找不到技能池中配置的ID:${skillId}`, true);
    // The grade depends on the pet's position: its type counts from 1 and the list from 0. If the
    // pet isn't found, the type is 0, the index -1, and no icon is shown.
    const type = PetCfg.instance.getCfgByOccId(this.cells?.[0][0] ?? 0)?.groupType ?? 0;
    this.iconGrade.skin = GRADES[pool.fightingInfo[type - 1]?.[1] ?? 0] ?? "";
  }

  setLockState(isLocked: boolean): void {
    // With no skill both icons are hidden, so an empty cell counts as unlocked.
    this.iconLock.visible = isLocked && this.skill !== null;
    this.iconUnLock.visible = !isLocked && this.skill !== null;
  }

  getLockState(): boolean {
    // The visible icon is itself the state; there is no separate field to keep in step.
    return this.iconLock.visible;
  }

  private showTip(): void {
    if (!this.skill) return;
    const info = new SkillTipInfo();
    info.title = "宠物技能";
    info.skill = this.skill;
    info.type = PASSIVE;
    const isRolled = this.cells?.[1] ?? false;
    info.activeCodition = isRolled ? `需要替换技能方可${formatHtmlStrByColor("#ef432c", "激活")}` : "";
    WindowManager.instance.open(SKILL_TIP, [info]);
  }
}
