/*
 * Renders one skill entry as name, level, points and description, with an icon that carries the
 * tip and a link to the skills window. The texts join two sources by the same id: the general
 * skill table and the model's own row, which holds the points.
 */
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { SkillTipInfo } from "../skill/SkillTipInfo";
import { GuTongJingModel } from "./GuTongJingModel";
import type { SkillEntry } from "./messages";
import { SKILL_ALERT } from "./mirror";
import { GutongjingSkillAlertItemUI } from "./ui/GutongjingSkillAlertItemUI";

const ACTIVE = 2;

export class GutongjingSkillAlertItem extends GutongjingSkillAlertItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.htmlSkillDesc.style, { color: "#ffffff", fontSize: 24, leading: 5 });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.txtGo, "click", this, this.txtGoHandler);
  }

  override setData(entry: SkillEntry | null): void {
    super.setData(entry);
    if (!entry) return;
    const [[id, level]] = entry;
    const [row, own] = [SkillCfg.instance.getCfgById(id), GuTongJingModel.instance.getSkillCfg(id)];
    const points = `<span style='color:#FBE6B4;font-size:28px'>（积分+${own?.point ?? 0}）</span>`;
    this.htmlSkillDesc.innerHTML =
      row && own ? `${row.name} Lv.${level}${points}<br/>${row.des}` : `技能配置错误skillID:${id}`;
    // Levels of a weapon have consecutive ids, so 10002 looks for 10003. Without such a row the
    // weapon is at its top, and the link loses its underline.
    const canRise = GuTongJingModel.instance.getSkillCfg(id + 1) !== null;
    this.txtGo.text = canRise ? "去升级" : "满级";
    this.txtGo.underline = canRise;
    const info = new SkillTipInfo();
    Object.assign(info, { title: "古潼京技能", skill: [id, level, 0], type: ACTIVE, isTalent: false });
    this.skillIcon.skillInfo = info;
  }

  private txtGoHandler(): void {
    WindowManager.instance.close(SKILL_ALERT);
    WindowManager.instance.open(GuTongJingModel.instance.edition.skills);
  }
}
