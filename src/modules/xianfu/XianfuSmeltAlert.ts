import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { getIconById, getItemCfgById, getNameById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { msToMMSS } from "../common/timeFormats";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { NumInputCtrl } from "../widgets/NumInputCtrl";
import { furnaceNames } from "./buildings";
import { type Recipe, recipesOf, shownAs } from "./furnaces";
import { IDLE } from "./messages";
import { XianfuSmeltAlertUI } from "./ui/XianfuSmeltAlertUI";
import { XianfuCtrl } from "./XianfuCtrl";
import { XianfuModel } from "./XianfuModel";

const [ENOUGH, SHORT] = ["#2be45e", "#ff7462"];

/** Chooses what the furnace makes next, and how often. */
export class XianfuSmeltAlert extends XianfuSmeltAlertUI {
  private recipes: readonly Recipe[] = [];
  private stepper!: NumInputCtrl;

  protected override initialize(): void {
    super.initialize();
    this.stepper = new NumInputCtrl(this.numInput, this.addBtn, this.minusBtn);
    this.stepper.notice = "炼制次数";
    this.stepper.on("change", this, this.showCost);
    this.list.selectEnable = true;
    this.list.canSelectHandler = (index) => this.list.items[index]?.selectEnable ?? false;
    this.list.on("select", this, this.showRecipe);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.stepper.addListeners();
    this.addAutoListener(this.leastBtn, "click", this, () => this.count(1));
    this.addAutoListener(this.mostBtn, "click", this, () => this.count(this.affordable));
    this.addAutoListener(this.startBtn, "click", this, this.start);
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_SHENGJI_UPDATE", this, this.showCost);
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_BUILD_UPDATE", this, this.leaveWhenLit);
  }

  protected override removeListeners(): void {
    this.stepper.removeListeners();
    super.removeListeners();
  }

  protected override setOpenParam(param: readonly [recipe: number] | null): void {
    const type = XianfuModel.instance.buildType;
    const [, level = 0] = XianfuModel.instance.getBuildInfo(type) ?? [];
    if (this.titleTxt) this.titleTxt.text = `${furnaceNames[type]}Lv.${level}`;
    this.buildImg.skin = `pankou/img_pk_build_${type}.png`;
    this.recipes = recipesOf(type);
    this.list.datas = this.recipes.map(shownAs);
    this.list.selectedIndex = param?.[0] ?? 0;
  }

  private get recipe(): Recipe | undefined {
    return this.recipes[this.list.selectedIndex];
  }

  /** Feng shui spares some of the material. */
  private get amount(): number {
    return Math.floor((this.recipe?.amount ?? 0) * (1 - XianfuModel.instance.smeltConsumeReduceValue * 0.01));
  }

  private get affordable(): number {
    return Math.floor(getPropCountById(this.recipe?.material ?? 0) / Math.max(1, this.amount));
  }

  private showRecipe(): void {
    const { recipe } = this;
    if (!recipe) return;
    const { successAddValue, dailySmeltTimeAddValue } = XianfuModel.instance;
    const row = getItemCfgById(recipe.item);
    this.nameTxt.text = getNameById(recipe.item);
    this.descTxt.text = row && "desc" in row ? row.desc : "";
    this.chanceTxt.text = `${Math.min(100, recipe.chance + successAddValue)}%`;
    this.costImg.skin = getIconById(recipe.material, true);
    this.stepper.max = recipe.most + dailySmeltTimeAddValue;
    this.count(this.affordable);
  }

  /** Nobody is told of limits that he hasn't asked for. */
  private count(wish: number): void {
    this.stepper.value = Math.min(this.stepper.max, Math.max(1, wish));
  }

  private showCost(): void {
    const { recipe } = this;
    if (!recipe) return;
    const [held, cost] = [getPropCountById(recipe.material), this.amount * this.stepper.value];
    this.costTxt.text = `${bigNumToString(held)}/${bigNumToString(cost)}`;
    this.costTxt.color = held >= cost ? ENOUGH : SHORT;
    this.timeTxt.text = msToMMSS(recipe.ms * this.stepper.value);
  }

  private start(): void {
    const { recipe, amount, stepper } = this;
    if (!recipe) return;
    const cost = amount * stepper.value;
    if (getPropCountById(recipe.material) < cost) {
      SystemNoticeManager.instance.addNotice(`${getNameById(recipe.material)}数量不足`, true);
    } else {
      const { buildType } = XianfuModel.instance;
      XianfuCtrl.instance.makeItem(buildType, this.list.selectedIndex, stepper.value);
    }
  }

  private leaveWhenLit(): void {
    const state = XianfuModel.instance.getBuildInfo(XianfuModel.instance.buildType)?.[3];
    if (state !== IDLE) this.close();
  }
}
