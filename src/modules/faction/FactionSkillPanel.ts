/*
 * Shows six clan skills, the chosen one's present and next value, and the price of raising it. The
 * ids come from FactionModel, and an id stands for a skill at one level, so the next level is id +
 * 1. FACTION_INFO reloads the ids and redraws the chosen place; a click on the button either
 * offers to get the missing contribution or asks FactionCtrl to raise the skill.
 */
import { GlobalData } from "../../base/GlobalData";
import { openLackPropAlert } from "../bag/BagUtil";
import { AttrUtil } from "../common/AttrUtil";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { getIconById } from "../common/items";
import { FactionSkillCfg } from "../config/FactionCfg";
import { CLAN_CONTRIBUTION } from "../player/currencies";
import { ItemGroup } from "../widgets/ItemGroup";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import { SKILLS } from "./ServiceTabs";
import { FactionSkillViewUI } from "./ui/FactionSkillViewUI";

/** What members learn for their contributions. */
export class FactionSkillPanel extends FactionSkillViewUI {
  private readonly group = new ItemGroup<number>();

  protected override initialize(): void {
    super.initialize();
    this.group.setBtns(this.skill0, this.skill1, this.skill2, this.skill3, this.skill4, this.skill5);
    this.group.on("change", this, this.showChosen);
    this.costImg.skin = getIconById(CLAN_CONTRIBUTION, true);
    this.btn.on("click", this, this.raise);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FACTION_INFO", this, this.showSkills);
    this.tabs.show(SKILLS);
  }

  override onOpened(): void {
    super.onOpened();
    // The ids must be in the group before a place is chosen, because chosen looks its id up there.
    this.showSkills();
    this.group.selectedIndex = 0;
  }

  protected override onDestroy(): void {
    this.group.destroy();
    super.onDestroy();
  }

  private showSkills(): void {
    this.group.datas = FactionModel.instance.getShowSkillIds;
    // The place stays while the ids change, so a skill that has risen is redrawn at its new level.
    // A negative index means nothing is chosen yet.
    if (this.group.selectedIndex >= 0) this.showChosen();
  }

  private get chosen(): number {
    return this.group.datas[this.group.selectedIndex] ?? 0;
  }

  private showChosen(): void {
    const { instance: cfg } = FactionSkillCfg;
    const row = cfg.getCfgById(this.chosen);
    const next = cfg.getCfgById(this.chosen + 1);
    if (!row) return;
    this.nameTxt.text = `${row.name}·${row.level}级`;
    // The next level decides which attribute is compared, and the present row only does so at the
    // top level. Both texts then speak of the same attribute: if the next level begins with type
    // 3, the present value is also that of type 3.
    const [first] = next?.attrs ?? row.attrs;
    const text = (of: typeof row | null): string => {
      if (!of || !first) return "";
      return AttrUtil.getResultByAttr([first[0], AttrUtil.getAttrValueByType(first[0], of.attrs)]).join("+");
    };
    this.nowTxt.text = text(row);
    this.nextTxt.text = text(next);
    const isFull = next === null;
    this.fullTxt.visible = isFull;
    for (const part of [this.arrowImg, this.costImg, this.costTxt, this.btn]) part.visible = !isFull;
    const { contribution } = FactionModel.instance;
    // The price of a step stands in the row of the level being left, not in that of the level
    // reached.
    const cost = row.cost[1] ?? 0;
    this.costTxt.text = `${contribution}/${cost}`;
    this.costTxt.color = contribution >= cost ? COLOR_GREEN : COLOR_RED;
  }

  private raise(): void {
    // With a price of 500 and a contribution of 320 there are 180 missing, and the request is not
    // sent; zero or less lets it go out.
    const missing =
      (FactionSkillCfg.instance.getCfgById(this.chosen)?.cost[1] ?? 0) - FactionModel.instance.contribution;
    if (missing > 0) openLackPropAlert(CLAN_CONTRIBUTION, missing);
    else FactionCtrl.instance.raiseSkill(this.chosen);
  }
}
