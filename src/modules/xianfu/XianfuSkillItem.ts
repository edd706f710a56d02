import { GlobalData } from "../../base/GlobalData";
import { XianfuSkillCfg } from "../config/estateTables";
import { WindowManager } from "../core/WindowManager";
import { SkillIcon } from "../skill/SkillIcon";
import { SkillTipInfo } from "../skill/SkillTipInfo";
import { levelOf } from "./fengShui";
import { XianfuModel } from "./XianfuModel";

const TIP = 1009;
const ESTATE_SKILL = 3;

const LEARN = "common/img_common_kejihuo.png";
const RISE = "common/img_common_keshengji.png";

/** A skill that the estate teaches. A tap tells what it does, and offers the next level. */
export class XianfuSkillItem extends SkillIcon {
  private skill = 0;
  private stateY = 0;

  protected override initialize(): void {
    this.stateY = this.stateImg.y;
    super.initialize();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_SHENGJI_UPDATE", this, this.draw);
  }

  get info(): number {
    return this.skill;
  }

  /** The skill that is held; an id that ends in 0 isn't learnt yet. */
  set info(skillId: number) {
    this.skill = skillId;
    this.draw();
  }

  private draw(): void {
    if (this.skill === 0) return;
    const level = levelOf(this.skill);
    const needed = XianfuSkillCfg.instance.getCfgBySkillId(this.skill + 1)?.level;
    const isReady = needed !== undefined && XianfuModel.instance.lv >= needed;
    const tip = new SkillTipInfo();
    tip.title = "盘口技能";
    tip.type = ESTATE_SKILL;
    tip.skill = [this.skill, level, isReady ? 1 : 0];
    if (needed !== undefined && !isReady) tip.activeCodition = conditionText(level, needed);
    this.skillInfo = tip;
    this.lvlTxt.text = `${level}级`;
    this.stateImg.skin = level === 0 ? LEARN : RISE;
    // The level stays in sight.
    this.stateImg.y = level === 0 ? this.stateY : 0;
  }

  protected override showTip(): void {
    if (this.skillInfo) WindowManager.instance.openDialog(TIP, [this.skillInfo]);
  }
}

const conditionText = (level: number, needed: number): string => {
  const [act, space] = level === 0 ? ["激活", " "] : ["升级", ""];
  const words = `<span style='color:#ffffff'>${act}条件：盘口等级达到 </span>`;
  return `<span style='font-size:28px'>${words}<span style='color:#FF0000'>${space}Lv.${needed}</span></span>`;
};
