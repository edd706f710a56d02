import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import type { SkillTipInfo } from "./SkillTipInfo";
import { SkillIconUI } from "./ui/SkillIconUI";

const PASSIVE = 1;
const PASSIVE_TIP = 1009;
const ACTIVE_TIP = 1010;

/** A skill with its level; a tap tells more of it. */
export class SkillIcon extends SkillIconUI {
  private info: SkillTipInfo | null = null;

  protected override initialize(): void {
    super.initialize();
    this.skillInfo = null;
    this.on("click", this, this.showTip);
  }

  get skillInfo(): SkillTipInfo | null {
    return this.info;
  }

  set skillInfo(info: SkillTipInfo | null) {
    this.info = info;
    const [id, level, points] = info?.skill ?? [0, 0, 0];
    const row = SkillCfg.instance.getCfgById(id);
    if (row) this.iconImg.skin = `resources/icon/skill/${row.icon}.png`;
    this.lvlTxt.text = `${level}`;
    this.lvlBox.visible = level > 0;
    this.maskImg.visible = info !== null && level === 0;
    this.dotImg.visible = points > 0;
    this.gray = level === 0;
  }

  private showTip(): void {
    const id = this.info?.type === PASSIVE ? PASSIVE_TIP : ACTIVE_TIP;
    if (this.info && WindowManager.instance.getWindowConfigById(id)) WindowManager.instance.open(id, [this.info]);
  }
}
