/*
 * Fills one small window from either of two sources. Given an array row, it takes the sign, count
 * and texts from that row; given null, it looks up the skill by id and lets the level decide the
 * line below the name.
 */
import type { ArrayRow } from "../config/fiveElementsTables";
import { SkillCfg } from "../config/SkillCfg";
import { FivewalkSkillDialogUI } from "./ui/growthDialogs";
import { elementSign } from "./ui/realmParts";

/** The blessing of a spirit beast, or what an array does when it is filled. */
export class FivewalkSkillDialog extends FivewalkSkillDialogUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.textTex.style, { font: "SimHei", fontSize: 22, color: "#b8bfc9", align: "left", leading: 8 });
  }

  protected override setOpenParam([id, level, row]: readonly [id: number, level: number, row: ArrayRow | null]): void {
    const skill = SkillCfg.instance.getCfgById(id);
    this.nameTex.text = row?.skillName ?? skill?.name ?? "";
    this.iconImg.skin = row ? elementSign(row.element) : `resources/icon/skill/${skill?.icon ?? ""}.png`;
    // A row makes the level irrelevant. Without one, level 3 reads 当前等阶：3阶 and level 0 reads 未激活.
    this.levelTex.text = row ? `已镶嵌阵位：${row.count}` : level > 0 ? `当前等阶：${level}阶` : "未激活";
    this.textTex.innerHTML = row?.skillText ?? skill?.des ?? "";
  }
}
