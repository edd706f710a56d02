/*
 * Shows the four battle places, their summed power, three skills and one joint skill. Setup gives
 * each place its index and fills the skill boxes from config; after that, opening the page and
 * each MARRIAGE_UPDATE run redraw, which repaints the places and adds up the power. The skill list
 * has its own life cycle, tied to the page's listeners and its destruction.
 */
import { GlobalData } from "../../../base/GlobalData";
import { ruleHelp } from "../../common/alerts";
import { BlendCfg } from "../../config/BlendCfg";
import { MarriageChildStarCfg } from "../../config/MarriageChildStarCfg";
import { SkillActiveCfg } from "../../config/SkillActiveCfg";
import { SkillItemList } from "../../skill/SkillItemList";
import { SkillTipInfo } from "../../skill/SkillTipInfo";
import { MarriageModel } from "../MarriageModel";
import { CHILDREN } from "./MarriageChildren";
import { MarriageChildViewUI } from "./ui/MarriageChildViewUI";

const TOGETHER = 90001;
const ACTIVE = 2;
const TITLE = "座驾技能";
const RULES = 20076;

/** The children who help in battle, and what they can do together. */
export class MarriageChildPanel extends MarriageChildViewUI {
  private readonly skills = new SkillItemList();

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.compPower.setShowBtnAtt(false);
    // The index must be set before the first show(), or all four would read slot 1.
    for (const [i, item] of this.places.entries()) item.slotIndex = i;
    this.skills.setSkillList([this.skill1, this.skill2, this.skill3]);
    this.skills.funcId = CHILDREN;
    this.skills.title = TITLE;
    // Reads config tables and no player data, so once is enough and redraw leaves it out.
    this.showTogether();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MARRIAGE_UPDATE", this, this.redraw);
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULES));
    // Paired with close() in removeListeners; the list is started and stopped along with the
    // page's own listeners.
    this.skills.init();
  }

  protected override removeListeners(): void {
    this.skills.close();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.redraw();
  }

  protected override onDestroy(): void {
    this.skills.destroy();
    super.onDestroy();
  }

  private get places() {
    return [this.item1, this.item2, this.item3, this.item4];
  }

  private showTogether(): void {
    // The first number of the parameter is the skill; without the parameter it is 0.
    const [skillId = 0] = BlendCfg.instance.getIntParam(TOGETHER) ?? [];
    const info = new SkillTipInfo();
    info.title = TITLE;
    info.type = ACTIVE;
    info.isShowLv = true;
    info.skill = [skillId, 1, 0];
    info.relatedSkill = SkillActiveCfg.instance.getSkillListInfoByFuncId(CHILDREN, 0);
    this.skillMain.skillInfo = info;
  }

  private redraw(): void {
    const model = MarriageModel.instance;
    let power = 0;
    for (const [i, item] of this.places.entries()) {
      item.show();
      // The index counts from 0 and slots from 1; the two values skipped are the slot and its
      // lock.
      const [, , childId = 0] = model.Child_Gotowar_get(i + 1) ?? [];
      const star = model.Child_getById(childId)?.[1] ?? 0;
      // An empty place has child 0 and thus star 0, and adds nothing: powers 300 and 200 in two
      // places make 500.
      if (star > 0) power += MarriageChildStarCfg.instance.getCfgById(childId, star)?.fight ?? 0;
    }
    this.compPower.setValue(power);
  }
}
