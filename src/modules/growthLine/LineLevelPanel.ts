/*
 * Shows the level of a growth line, its attributes, its next lesson and its skills, and asks for
 * one more level on demand. The step button goes through the controller to the server; nothing is
 * raised locally. When the new record arrives, the line's changed event, wired up by LineFace,
 * calls redraw, which reads everything afresh from the model. The stage sways only between
 * onOpened and onCloseed.
 */
import { childrenCenterH } from "../common/arrange";
import { getSkillIdByPureIdAndLv } from "../common/itemIds";
import { SkillCfg } from "../config/SkillCfg";
import { SkillIcon } from "../skill/SkillIcon";
import { SkillTipInfo } from "../skill/SkillTipInfo";
import type { LineCtrl } from "./LineCtrl";
import { LineFace } from "./LineFace";
import { LineStage } from "./LineStage";
import { ImmortalShengjiViewUI } from "./ui/ImmortalShengjiViewUI";

const COLUMN_OF_ATTRS = 4;
const PASSIVE = 1;

/** Raises a growth line by levels, which teach skills. */
export abstract class LineLevelPanel extends ImmortalShengjiViewUI {
  private readonly stage = LineStage.create();
  private face!: LineFace;

  protected abstract get ctrl(): LineCtrl;

  protected override initialize(): void {
    super.initialize();
    const { line } = this.ctrl.model;
    this.face = new LineFace(this, line, line.levels);
    this.shengjiPanel.addChild(this.stage);
    this.atkMsz.setShowBtnAtt(false);
    this.step.take = () => this.ctrl.feedShenbing();
  }

  protected override addListeners(): void {
    super.addListeners();
    // Passed unbound: LineFace registers it with this view as the caller, so `this` holds inside
    // redraw.
    this.face.addListeners(this.redraw);
  }

  override onOpened(): void {
    super.onOpened();
    this.stage.rest(this.ctrl.model);
    this.redraw();
  }

  protected override onCloseed(): void {
    this.stage.still();
    super.onCloseed();
  }

  private redraw(): void {
    const { model } = this.ctrl;
    const { cfg, otherValue, line } = model;
    // Before the first record the levels are mere zeros, so nothing is drawn; the changed event
    // brings redraw back.
    if (!model.hasInfo) return;
    const level = otherValue.升级等级;
    const row = cfg.getShengjiCfgByLv(level);
    // Null at the highest level, which also makes the argument of setStep null.
    const next = cfg.getShengjiCfgByLv(level + 1);
    this.stage.showLook(model, model.shownLook);
    this.atkMsz.setValue(otherValue.升级战力);
    this.levMsz.text = `${line.title} LV${level}`;
    this.attrLines.setRows(row, next, COLUMN_OF_ATTRS);
    // The cost stands in the row of the current level: going from 5 to 6 is paid by row 5.
    this.step.setStep(next && model.levelCost, "升级");
    this.showHint(level);
    this.showSkills();
  }

  /** What the next lesson is, and how far away. */
  private showHint(level: number): void {
    const lesson = this.ctrl.model.cfg.getShengjiSkillCfgByLev(level);
    this.tipTxtBox.visible = lesson !== null;
    if (!lesson) return;
    const [skillId = 0, rank = 0] = lesson.skill;
    // At level 7 with the next lesson at 10 this reads 3级.
    this.needLevTxt.text = `${lesson.level - level}级`;
    this.retractTxt_2.text = `【${SkillCfg.instance.getCfgById(skillId)?.name ?? ""}】${rank}级`;
    childrenCenterH(this.tipTxtBox, 6);
  }

  private showSkills(): void {
    const { cfg, skillList, line } = this.ctrl.model;
    for (const [i, skillClass] of cfg.skillIds.entries()) {
      // Icons are matched to skill classes by position, so the children of skillBox must follow
      // the order of cfg.skillIds.
      const icon = this.skillBox.getChildAt(i);
      if (!(icon instanceof SkillIcon)) continue;
      const [learnt = 0, level = 0] = skillList.get(skillClass) ?? [];
      const info = new SkillTipInfo();
      info.title = `${line.title}技能`;
      info.type = PASSIVE;
      info.isShowLv = true;
      // An unlearnt skill has no id of its own in the list, so the id for level 1 stands in while
      // the shown level stays 0.
      info.skill = [level > 0 ? learnt : getSkillIdByPureIdAndLv(skillClass, 1), level, 0];
      info.activeCodition = level > 0 ? "" : `${line.title}${cfg.lessonOf(skillClass)}级习得`;
      icon.skillInfo = info;
    }
  }
}
