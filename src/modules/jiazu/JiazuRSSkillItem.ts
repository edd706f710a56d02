/*
 * Draws one skill by its id and opens a tip on a click. setData takes name and icon from the
 * configuration, and showTip uses the id stored with the row.
 */
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { SkillTipInfo } from "../skill/SkillTipInfo";
import { JiazuRSSkillItemUI } from "./ui/JiazuRSSkillItemUI";

const PASSIVE = 1;
const [PASSIVE_TIP, ACTIVE_TIP] = [1009, 1010];

/** A skill that the seat of the guild grants. */
export class JiazuRSSkillItem extends JiazuRSSkillItemUI {
  protected override initialize(): void {
    super.initialize();
    this.on("click", this, this.showTip);
  }

  override setData(id: number | null): void {
    super.setData(id);
    // A null id is looked up as 0; if no skill is found, name and icon are emptied, so a reused
    // row keeps nothing old.
    const skill = SkillCfg.instance.getCfgById(id ?? 0);
    this.lb_name.text = skill?.[1] ?? "";
    this.img_icon.skin = skill ? `resources/icon/skill/${skill[15]}.png` : "";
  }

  private showTip(): void {
    if (!this.data) return;
    const tip = SkillTipInfo.getSkillTipInfo(this.data, 1);
    // Type 1 opens window 1009, any other type 1010.
    if (tip) WindowManager.instance.openDialog(tip.type === PASSIVE ? PASSIVE_TIP : ACTIVE_TIP, [tip]);
  }
}
