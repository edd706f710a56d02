/*
 * Plays through the levels of one skill on a timer, showing name, icon and effect for each.
 * Opening sets the sect, kind and level 1, then onOpened draws that level and starts the loop;
 * next moves on and showLevel draws. Closing has to end the loop.
 */
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { SixKarmaCfg, SOUL_SKILL } from "../config/SixKarmaCfg";
import { SkillCfg } from "../config/SkillCfg";
import { SixSectsSkillPreviewAlertUI } from "./ui/SixSectsSkillPreviewAlertUI";

const LEVEL_MS = 1500;

/** Shows a skill of a sect level by level; the button stops at one. */
export class SixSectsSkillPreviewAlert extends SixSectsSkillPreviewAlertUI {
  private type = 1;
  private kind = SOUL_SKILL;
  private level = 1;
  private isPaused = false;

  protected override initialize(): void {
    super.initialize();
    this.htmlTxt.style.fontSize = 24;
    this.htmlTxt.color = "#b8bfc9";
  }

  protected override setOpenParam(param: readonly [type: number, kind: number] | null): void {
    // Opened without a parameter, it shows the soul skill of sect 1.
    [this.type, this.kind] = param ?? [1, SOUL_SKILL];
    this.level = 1;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.pauseBtn, "click", this, this.pause);
  }

  override onOpened(): void {
    super.onOpened();
    this.isPaused = false;
    this.showLevel();
    // The first level is drawn before this, as the loop calls next only after 1500 ms.
    this.timerLoop(LEVEL_MS, this, this.next);
  }

  protected override onCloseed(): void {
    // Takes the same caller and method as timerLoop, which is how the loop is found; left running,
    // it would go on changing a closed dialog.
    this.clearTimer(this, this.next);
    super.onCloseed();
  }

  private pause(): void {
    this.isPaused = !this.isPaused;
    this.pauseBtn.gray = this.isPaused;
  }

  private next(): void {
    // The loop keeps ticking during a pause, so after resuming the next level comes with the next
    // tick, not after a full interval.
    if (this.isPaused) return;
    // Starts over after the last level: if level 6 has no skill, 5 is followed by 1.
    this.level = this.skillAt(this.level + 1) ? this.level + 1 : 1;
    this.showLevel();
  }

  private skillAt(level: number) {
    return SkillCfg.instance.getCfgById(SixKarmaCfg.instance.getCfgSuitLevel(this.type, this.kind, level)?.skill ?? 0);
  }

  private showLevel(): void {
    const cfg = SixKarmaCfg.instance;
    const skill = this.skillAt(this.level);
    this.headTxt.text = `${cfg.getEquipTabName(this.type)}·${skill?.name ?? ""}`;
    this.iconImg.skin = `resources/icon/skill/${skill?.icon}.png`;
    this.lvTxt.text = `${this.level}`;
    this.effectTxt.text = skill?.des ?? "";
    this.htmlTxt.innerHTML = `${formatHtmlStrByColor("#ffd592", `${this.level}级`)}时的技能效果`;
  }
}
