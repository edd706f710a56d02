/*
 * Renders a row of the weapons list, either a single weapon or a group, as record.type says.
 * setData fills the texts from the skill table, the model and costText. A click takes the record
 * back from this.data and either sends the request to raise the weapon or opens the place that its
 * jump names.
 */
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getSkillPureIdById } from "../common/itemIds";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { SkillTipInfo } from "../skill/SkillTipInfo";
import { costText } from "./costText";
import { GuTongJingCtrl } from "./GuTongJingCtrl";
import { GuTongJingModel } from "./GuTongJingModel";
import { GROUP, type SkillRecord } from "./skillRows";
import { GutongjingSkillItemUI } from "./ui/GutongjingSkillItemUI";

/**
 * State 1 has no name here: such a weapon keeps its button, but the click leads elsewhere instead
 * of raising it.
 */
const [NOW, TOP] = [0, 2];

/** A weapon that can be raised, or a group that wants to be complete. */
export class GutongjingSkillItem extends GutongjingSkillItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.htmlSkillCondition.style, { color: "#ffd592", fontSize: 22, bold: true });
    Object.assign(this.htmlSkillDesc.style, { color: "#b8bfc9", fontSize: 20, leading: 6 });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.sureBtn, "click", this, this.raise);
  }

  override setData(record: SkillRecord | null): void {
    // Has to come before the group getter is read, since that looks at this.data.
    super.setData(record);
    if (!record) return;
    const [id, level] = record.skill;
    const [, state] = record.task;
    const row = SkillCfg.instance.getCfgById(id);
    const isGroup = record.type === GROUP;
    const [isWhole] = this.group;
    // A weapon at level 0 shows 0 points, whatever its row says.
    const point = level > 0 ? (GuTongJingModel.instance.getSkillCfg(id)?.point ?? 0) : 0;
    this.skillIcon.skillInfo = SkillTipInfo.getSkillTipInfo(id, level);
    this.htmlSkillCondition.innerHTML = isGroup
      ? `集齐${record.skillName}`
      : `${row?.name ?? ""}${level > 0 ? ` Lv.${level}` : ""}　${formatHtmlStrByColor("#FBE6B4", `积分+${point}`)}`;
    this.htmlSkillDesc.innerHTML = isGroup
      ? isWhole
        ? "整组武器已就位，入镜时一同出手。"
        : "集齐整组武器，入镜时一同出手。"
      : `${row?.des ?? ""}${state === TOP ? "" : `<br/>${costText(id, level)}`}`;
    // Exactly one of these four shows: a group is either whole or not, and a weapon is either at
    // its top or not.
    this.imgActive.visible = isGroup && isWhole;
    this.imgLvlMax.visible = !isGroup && state === TOP;
    this.txtCondition.visible = isGroup && !isWhole;
    this.sureBtn.visible = !isGroup && state !== TOP;
    this.sureBtn.label = level === 0 ? "马上激活" : "马上升级";
  }

  /**
   * The group's type is found through the row's skill; without a record or a table row it is 0.
   */
  private get group(): [isWhole: boolean, jump: number] {
    const model = GuTongJingModel.instance;
    return model.isSkillGroupAllActive(model.getSkillCfg(this.data?.skill[0] ?? 0)?.type ?? 0);
  }

  /** What is missing for it comes from the mirror. */
  private raise(): void {
    const { skill, task } = this.data ?? {};
    if (!skill || !task) return;
    // The request takes the pure id, not the id of a level, while the jump is looked up by the
    // full id.
    if (task[1] === NOW) GuTongJingCtrl.instance.raiseSkill(getSkillPureIdById(skill[0]));
    else WindowManager.instance.openByActionId(GuTongJingModel.instance.getSkillCfg(skill[0])?.jump ?? 0);
  }
}
