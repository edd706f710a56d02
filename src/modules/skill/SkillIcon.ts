/*
 * Turns a `SkillTipInfo` into what an icon shows. The `skillInfo` setter is the centre: it splits
 * the skill into id, level and points and sets every part from them, and `setSkill` goes through
 * it too. A tap hands the same info to a tip window. The effect that beckons is made when first
 * needed and then kept, stopped while the icon is closed.
 */
import type { CustomClip } from "../common/CustomClip";
import { creatEff } from "../common/creatEff";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { SkillTipInfo } from "./SkillTipInfo";
import { SkillIconUI } from "./ui/SkillIconUI";

const PASSIVE = 1;
const PASSIVE_TIP = 1009;
const ACTIVE_TIP = 1010;
const LAST_PICTURE = 15;

/** A skill with its level. It beckons when it can be learnt now; a tap tells more of it. */
export class SkillIcon extends SkillIconUI {
  /** The kind of what the skill belongs to. */
  type = 0;
  private _skillInfo: SkillTipInfo | null = null;
  private lure: CustomClip | null = null;

  protected override initialize(): void {
    super.initialize();
    // Runs the setter once with null, so that an icon without a skill starts with level, mask and
    // dot hidden.
    this.skillInfo = null;
    this.on("click", this, this.showTip);
  }

  get skillInfo(): SkillTipInfo | null {
    return this._skillInfo;
  }

  set skillInfo(info: SkillTipInfo | null) {
    this._skillInfo = info;
    // Null counts as level 0 without points. A skill at [id, 0, 1] is grey and masked with its dot
    // on; at [id, 2, 0] it is coloured and shows its 2.
    const [id, level, points] = info?.skill ?? [0, 0, 0];
    this.showIcon(id);
    this.lvlTxt.text = `${level}`;
    this.lvlBox.visible = level > 0;
    // Null has level 0 as well, but an empty icon gets no mask.
    this.maskImg.visible = info !== null && level === 0;
    this.iconImg.gray = level === 0;
    this.stateImg.visible = this.dotImg.visible = points > 0;
    this.beckon(points > 0);
  }

  get skillId(): number {
    return this._skillInfo?.skill[0] ?? 0;
  }

  /** Another skill in the place of the one that is described. */
  set skillId(id: number) {
    if (!this._skillInfo) return;
    const [, level, points] = this._skillInfo.skill;
    // Writes to the info object that was handed in, so whoever shares it sees the new id too.
    // Level and points stay, hence only the picture is drawn again.
    this._skillInfo.skill = [id, level, points];
    this.showIcon(id);
  }

  setSkill(skill: SkillTipInfo["skill"], type = PASSIVE, condition = ""): void {
    const info = new SkillTipInfo();
    info.title = "伙伴技能";
    info.skill = skill;
    info.type = type;
    info.isShowLv = true;
    info.activeCodition = condition;
    this.skillInfo = info;
  }

  protected override onCloseed(): void {
    super.onCloseed();
    this.lure?.stop();
  }

  override onOpened(): void {
    super.onOpened();
    // Visibility outlasts closing and serves as the memory of whether the effect was on.
    if (this.lure?.visible) this.lure.play();
  }

  private showIcon(skillId: number): void {
    const row = SkillCfg.instance.getCfgById(skillId);
    // An id without a row leaves the former picture in place.
    if (row) this.iconImg.skin = `resources/icon/skill/${row.icon}.png`;
  }

  private beckon(on: boolean): void {
    if (on && !this.lure) {
      this.lure = creatEff(this, "activityEnter", LAST_PICTURE);
      this.lure.pos(-9, -9).scale(1.2, 1.2);
      // The effect lies over the icon and would otherwise take its taps.
      this.lure.mouseEnabled = false;
    }
    if (!this.lure) return;
    this.lure.visible = on;
    if (on) this.lure.play();
    else this.lure.stop();
  }

  protected showTip(): void {
    // Without an info a tap does nothing; type 1 opens the passive tip, and other types the active
    // one.
    const id = this._skillInfo?.type === PASSIVE ? PASSIVE_TIP : ACTIVE_TIP;
    if (this._skillInfo && WindowManager.instance.canOpen(id)) WindowManager.instance.open(id, [this._skillInfo]);
  }
}
