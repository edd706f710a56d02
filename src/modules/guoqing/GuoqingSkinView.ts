/*
 * Gives CompanionRefineView the pets' data for refining and adds a second tab where pets eat
 * pills. The overrides tell the parent which row, star and level belong to an id, while freshUI
 * lets the parent draw first and then lays the pill tab over it. Levels and pill counts come from
 * RefiningModel, and requests go out through GuoqingCtrl. Both tabs work on the same chosen pet.
 */
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { DataCfg } from "../config/DataCfg";
import { PetCfg } from "../config/PetCfg";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PetModel } from "../pet/PetModel";
import { BtnGroup } from "../widgets/BtnGroup";
import { CompanionRefineView } from "./CompanionRefineView";
import { GuoqingCtrl } from "./GuoqingCtrl";
import { PILLS, RefiningModel } from "./RefiningModel";

const [SKILL, CLASS] = [2871, 10_000];
const [OF_REFINING, OF_PILLS] = [20929, 20928];
const REFINING = 0;

/** Refines pets, and has them eat the pills that wake a skill. */
export class GuoqingSkinView extends CompanionRefineView {
  private readonly kinds = new BtnGroup();
  /**
   * Index of the chosen slot from 0; the model counts pill kinds from 1, so calls to it add 1.
   */
  private pill = 0;

  private get refining(): RefiningModel {
    return RefiningModel.instance;
  }

  private get pills() {
    return [this.pill0, this.pill1, this.pill2, this.pill3];
  }

  protected override initialize(): void {
    super.initialize();
    this.titleTex.text = "宠物炼化";
    this.bgImg.skin = "partner/bg_partner.jpg";
    this.maxTex.text = "炼化已至圆满";
    this.kinds.setBtns(this.btn1, this.btn2);
    for (const [i, slot] of this.pills.entries()) slot.on("click", this, () => this.choosePill(i));
    this.eatBtn.on("click", this, this.eat);
    this.skillImg.on("click", this, () => {
      // The skill is read from the row of the first pill kind, here and in freshUI.
      const skill = this.refining.pillOf(this.chosen, 1)?.skill ?? 0;
      WindowManager.instance.openDialog(SKILL, [skill, this.chosen]);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["PET_ACTIVITY_LV_UPDATE", "PET_ACTIVITY_DAN_UPDATE"] as const) {
      // Passes true as the keep argument of freshUI, as choosePill does, for a redraw that isn't a
      // fresh opening.
      this.addAutoListener(GlobalData.dispatcher, event, this, this.freshUI, [true]);
    }
    this.addAutoListener(this.kinds, "change", this, this.freshUI, [true]);
    this.addAutoRegisteRedPoint(this.rp1, ["petLevelUp"]);
    this.addAutoRegisteRedPoint(this.rp2, ["petDanyao"]);
  }

  override onOpened(): void {
    // Set before the parent opens, so that rule and freshUI already see the refining tab if the
    // parent uses them while opening.
    this.kinds.selectedIndex = REFINING;
    super.onOpened();
  }

  protected get rule(): number {
    return this.kinds.selectedIndex === REFINING ? OF_REFINING : OF_PILLS;
  }

  protected memberOf(id: number) {
    return PetCfg.instance.getCfgByOccId(id);
  }

  protected coreOf(id: number) {
    const row = DataCfg.getCfgById("pet_lianhua", id);
    // The parent's shape wants lv_limit while the pets' table says LvLimit, so the value is given
    // under both names. An id without a row stays undefined.
    return row && { ...row, lv_limit: row.LvLimit };
  }

  protected starOf(id: number): number {
    return PetModel.instance.getPetStar(id);
  }

  protected levelOf(id: number): number {
    return this.refining.getLv(id);
  }

  protected canRefine(id: number): boolean {
    return this.refining.canRefine(id);
  }

  protected sortArry(): number[] {
    // Ranks pets, highest first: 3 can be refined now, 2 has room but can't be refined yet, 1 has
    // a level that caught up with its star, 0 isn't active. With star 3 and level 3 a pet ranks 1;
    // at level 2 with the cost in the bag it ranks 3. Equal ranks keep the order of the table.
    const orderOf = (id: number): number => {
      if (this.starOf(id) === 0) return 0;
      if (this.starOf(id) <= this.levelOf(id)) return 1;
      return this.canRefine(id) ? 3 : 2;
    };
    return DataCfg.rows("pet_lianhua")
      .map(({ occ }) => occ)
      .sort((a, b) => orderOf(b) - orderOf(a));
  }

  protected refine(id: number): void {
    // A pet with no star isn't active yet, so the player gets a notice and no request is sent.
    if (this.starOf(id) === 0) SystemNoticeManager.instance.addNotice("宠物未激活", true);
    else GuoqingCtrl.instance.PetLianHuaUpLvReq(id);
  }

  override freshUI(keep: boolean): void {
    super.freshUI(keep);
    const isPills = this.kinds.selectedIndex !== REFINING;
    this.yaoBox.visible = isPills;
    this.lvBtn.visible = !isPills;
    if (!isPills) return;
    // Comes after super.freshUI, so it overrides what the parent set on these parts. Nothing here
    // shows them again; the refining tab counts on the parent for that.
    for (const part of [this.attrBox, this.lvItem, this.maxTex, this.upRp]) part.visible = false;
    const { refining, chosen } = this;
    const skill = refining.pillOf(chosen, 1)?.skill ?? 0;
    // Row of level 1, which gives the name and icon at whatever level the skill is.
    const row = SkillCfg.instance.getCfgById(skill * CLASS + 1);
    const level = refining.getSkillLv(chosen);
    this.skillImg.skin = row ? `resources/icon/skill/${row.icon}.png` : "";
    this.skillImg.gray = level === 0;
    this.skillRp.visible = refining.canLearn(chosen);
    this.skillTex.text = level > 0 ? `${row?.name ?? ""} ${level}级` : "未激活";
    for (const [i, slot] of this.pills.entries()) {
      const item = refining.pillOf(chosen, i + 1)?.items[0]?.[0] ?? 0;
      slot.item.dataSource = [item, getPropCountById(item), 0, null];
      // Pill level reached against the one needed for the next skill level: 3/10 when three are
      // eaten, the skill is at 1 and the blessing is 5.
      slot.levelTxt.text = `${refining.pillLevel(chosen, i + 1)}/${refining.neededPills(chosen, i + 1)}`;
      slot.chosenImg.visible = i === this.pill;
      slot.rp.visible = refining.canEat(chosen, i + 1);
    }
  }

  private choosePill(index: number): void {
    this.pill = index;
    this.freshUI(true);
  }

  /** All that is held of the kind. */
  private eat(): void {
    // Turns the slot into the pill kind, so slot 2 gives kind 3.
    const index = PILLS[this.pill] ?? 1;
    const held = getPropCountById(this.refining.pillOf(this.chosen, index)?.items[0]?.[0] ?? 0);
    // Sends the whole held amount at once, so holding 37 asks to eat 37.
    if (held > 0) GuoqingCtrl.instance.PetEatDanYaoReq(this.chosen, index, held);
    else SystemNoticeManager.instance.addNotice("道具不足", true);
  }
}
