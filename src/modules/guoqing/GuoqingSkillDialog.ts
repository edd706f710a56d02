/*
 * Shows one pet's pill skill: its present level, the next one and the pill levels that it asks
 * for. GuoqingSkinView opens it with the skill and the pet, and the numbers come from
 * RefiningModel. The button only sends a request; PET_ACTIVITY_DAN_UPDATE redraws the dialog when
 * the new state is in.
 */
import { GlobalData } from "../../base/GlobalData";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { SkillCfg } from "../config/SkillCfg";
import { GuoqingCtrl } from "./GuoqingCtrl";
import { PILLS, RefiningModel } from "./RefiningModel";
import { GuoqingSkillDialogUI } from "./ui/GuoqingSkillDialogUI";

const CLASS = 10_000;
const COLOURS = ["紫", "橙", "金", "红"];

/** The skill that pills wake, and what its next level asks for. */
export class GuoqingSkillDialog extends GuoqingSkillDialogUI {
  private skill = 0;
  private pet = 0;

  protected override initialize(): void {
    super.initialize();
    this.compSHenjia.setShowBtnAtt(false);
    for (const text of [this.curTex, this.nextTex, this.decTex]) {
      Object.assign(text.style, { fontSize: 24, color: "#fbe6b4", wordWrap: true, leading: 6 });
    }
    this.upBtn.on("click", this, () => GuoqingCtrl.instance.PetDanYaoLearnSkillReq(this.pet));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PET_ACTIVITY_DAN_UPDATE", this, this.show);
  }

  protected override setOpenParam(param: readonly [skill: number, pet: number] | null): void {
    // Null keeps the skill and pet of the last opening.
    if (param) [this.skill, this.pet] = param;
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const model = RefiningModel.instance;
    const level = model.getSkillLv(this.pet);
    const isTop = model.isTop(this.pet);
    // Skill rows are keyed by skill and level together: skill 12 at level 3 is row 120003.
    const rowAt = (at: number) => SkillCfg.instance.getCfgById(this.skill * CLASS + at);
    // Name and icon come from level 1, so they are there even while the skill is still at level 0.
    const first = rowAt(1);
    this.skillImg.skin = `resources/icon/skill/${first?.icon ?? ""}.png`;
    this.skillName.text = `${first?.name ?? ""} Lv.${level}`;
    this.compSHenjia.setValue(model.mathFight(1, this.pet));
    // Pill kinds start at 1 and colours at 0, hence i - 1. At skill level 1 with a blessing of 5,
    // each kind asks for (1 + 1) * 5 = 10.
    const needed = PILLS.map((i) => `${COLOURS[i - 1]}${model.neededPills(this.pet, i)}级`).join("、");
    const condition = `${level === 0 ? "激活条件：" : "升级条件："}吞噬等级达到${needed}`;
    this.decTex.innerHTML = isTop ? "" : formatHtmlStrByColor("#f6554d", condition);
    this.curTex.innerHTML = level === 0 ? "未激活" : (rowAt(level)?.des ?? "");
    // At the top there is nothing left to learn, so the next level and the button go and the mark
    // for the maximum appears.
    this.nextBox.visible = this.upBtn.visible = !isTop;
    this.nextTex.innerHTML = rowAt(level + 1)?.des ?? "";
    this.maxImg.visible = isTop;
    this.upBtn.label = level === 0 ? "激活" : "升级";
  }
}
