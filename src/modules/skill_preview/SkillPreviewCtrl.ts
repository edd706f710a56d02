/*
 * Listens for changed skills and opens a window for those that a parameter lists. The full list at
 * login raises another event and so announces nothing.
 */
import { GlobalData } from "../../base/GlobalData";
import { loader } from "../../engine/loader/LoaderManager";
import { BaseCtrl } from "../common/BaseCtrl";
import { BlendCfg } from "../config/BlendCfg";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { actionPreviewCtrl } from "../preview/actionPreviewCtrl";

const ANNOUNCED = 10202;
const ALERT = 257;
const Z_ORDER = 3000;
const GROUND = "huodongtixing/img_huodong_jineng.png";

/** Announces some of the skills that the player learns. */
export class SkillPreviewCtrl extends BaseCtrl {
  static get instance(): SkillPreviewCtrl {
    return BaseCtrl.single(SkillPreviewCtrl);
  }

  override setup(): void {
    GlobalData.dispatcher.on("SKILL_UPDATE", this, this.skillNewOpen);
  }

  /**
   * Takes skill classes, in spite of the parameter's name, as SKILL_UPDATE sends them.
   */
  skillNewOpen(skillIds: readonly number[]): void {
    const announced = BlendCfg.instance.getIntParam(ANNOUNCED) ?? [];
    for (const skillId of skillIds) {
      // The table goes by full ids: class 1411 becomes 1411 * 10000 + 1 = 14110001.
      const skill = announced.includes(skillId) ? SkillCfg.instance.getCfgById(skillId * 10_000 + 1) : null;
      // Passes over classes that aren't listed and those without a row; the others still get their
      // turn.
      if (!skill) continue;
      const icon = `resources/icon/skill/${skill.icon}.png`;
      const content = actionPreviewCtrl.instance.getParamByContent(icon, "", skill.name, GROUND);
      // It shows for a moment only: its ground has to be there from the start.
      loader.load(GROUND, () => WindowManager.instance.open(ALERT, content, Z_ORDER));
    }
  }
}
