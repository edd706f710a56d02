import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { centerChainArr } from "../common/arrange";
import { getSkillIdByPureIdAndLv, getSkillPureIdById } from "../common/itemIds";
import { bigNumToString } from "../common/numbers";
import { XianfuCfg, XianfuSkillCfg } from "../config/estateTables";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ButtonLight } from "../zongzi/ButtonLight";
import { GARDEN, producers, STOVE } from "./buildings";
import { levelOf } from "./fengShui";
import { AWAY } from "./messages";
import { allPets, goOn, pictureOfPet, showTrip } from "./pets";
import { XianfuShengjiViewUI } from "./ui/XianfuShengjiViewUI";
import { XianfuCtrl } from "./XianfuCtrl";
import { XianfuModel } from "./XianfuModel";
import type { XianfuPetItem } from "./XianfuPetItem";

const SECOND = 1000;
const OVERVIEW = 208;
const RULE = 20045;
const BAR = 271;
const [MET, UNMET] = ["#2be45e", "#b8bfc9"];

const [HALL, GARDEN_TAB, STOVE_TAB, APOTHECARY_TAB, ANIMALS] = [1, 2, 3, 4, 5];
const RED_POINTS = [
  "xianfuShengjiOnlyRP",
  "xianfuBaiCaoPu",
  "xianfuZaoShenGuo",
  "xianfuZhiYaoTai",
  "xianfuMengChongWu",
] as const;
const PRODUCERS: Readonly<Record<number, number>> = { [GARDEN_TAB]: GARDEN, [STOVE_TAB]: STOVE };
const HALL_PICTURE = "pankou/icon_pk_juyitang.png";
const FURNACE_PICTURE = "pankou/icon_pk_zhiyaotai.png";

/** What a level asks for, by its kind: how it is said, and the tab where it is done. */
const TASKS: Readonly<Record<number, readonly [text: (target: string) => string, tab?: number]>> = {
  0: [(target) => `累计消耗药材达到${target}`, APOTHECARY_TAB],
  1: [(target) => `累计消耗口粮达到${target}`, ANIMALS],
  2: [(target) => `完成${target}次盘口任务`],
  3: [(target) => `盘口风水值达到${target}`],
  4: [(target) => `累计消耗药材达到${target}`, APOTHECARY_TAB],
  5: [(target) => `累计消耗口粮达到${target}`, ANIMALS],
};

/** The estate: its level and skills, what its buildings make, and its animals. */
export class XianfuShengjiPanel extends XianfuShengjiViewUI {
  private _selectindex: number | undefined;
  private _flag = false;
  private _flagArr: (readonly [isMet: boolean, skipId: number])[] = [];
  private readonly pets = allPets();
  private btnLight!: ButtonLight;

  private get model(): XianfuModel {
    return XianfuModel.instance;
  }

  private get tabs() {
    return [this.juyitang, this.baicaopu, this.zaoshenguo, this.zhiyaotai, this.mengchongwu];
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.unLockTxt.style.fontSize = 22;
    this.unLockTxt.style.bold = true;
    this.btnLight = new ButtonLight(this.goBtn);
    this.petlist.setExternalData((index: number) => this.goPetBtnHandler(index));
    this.petlist.datas = this.pets;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const [i, button] of this.tabs.entries()) this.addAutoListener(button, "click", this, this.clickBox, [i + 1]);
    this.addAutoListener(this.go_pankou, "click", this, this.clickBox, [HALL]);
    this.addAutoListener(this.goBtn, "click", this, this.goBtnHandler);
    this.addAutoListener(this.pankouzonglan, "click", this, this.openPanKouZonglan);
    this.addAutoListener(this.btnRule, "click", this, this.aboutBtnHandler);
    this.addAutoListener(this.gopankoumap, "click", this, () => XianfuCtrl.instance.enterScene());
    this.addAutoListener(dispatcher, "XIANFU_SHENGJI_UPDATE", this, this.updateView);
    this.addAutoListener(dispatcher, "XIANFU_SKILL_UPDATE", this, this.updateSkill);
    this.addAutoListener(dispatcher, "XIANFU_PET_UPDATE", this, this.upPetListdateView);
    this.addAutoListener(dispatcher, "XIANFU_PET_UPDATE", this, this.showAnimals);
    for (const [i, picture] of this.atHome.entries()) this.addAutoListener(picture, "click", this, () => showTrip(i));
    for (const [i, dot] of [this.red_1, this.red_2, this.red_3, this.red_4, this.red_5].entries()) {
      this.addAutoRegisteRedPoint(dot, [RED_POINTS[i] ?? ""]);
    }
    this.timerLoop(SECOND, this, this.upPetListdateView);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.upPetListdateView);
  }

  /** The tab that is wished for, or else the first that has something to do. */
  protected override setOpenParam(param: readonly [tab: number] | null): void {
    const lit = RED_POINTS.findIndex((name) => RedPointCtrl.instance.getRPProperty(name)) + 1;
    this.updateView();
    this.updateSkill();
    this.clickBox(param?.[0] ?? (lit || HALL));
  }

  private clickBox(index: number): void {
    this._selectindex = index;
    const [isHall, producer] = [index === HALL, PRODUCERS[index]];
    this.pankoujinengicon.visible = isHall;
    this.maxLvBox.visible = isHall && !this.isHighest;
    this.maxLvTxt.visible = isHall && this.isHighest;
    this.go_pankou.visible = !isHall;
    this.mengchongwu_panel.visible = index === ANIMALS;
    this.goTop.visible = index !== ANIMALS;
    for (const [i, button] of this.tabs.entries()) button.selected = i + 1 === index;
    if (producer === undefined) this.baicaopu_panel.hide();
    else this.baicaopu_panel.show(producer);
    if (index === APOTHECARY_TAB) this.zhiyaotai_panel.show();
    else this.zhiyaotai_panel.visible = false;
    this.type_bg.skin = producers[producer ?? -1]?.picture ?? (isHall ? HALL_PICTURE : FURNACE_PICTURE);
    this.showAnimals();
  }

  // ---- the level

  private get isHighest(): boolean {
    return this.model.lv > 0 && !XianfuCfg.instance.getCfgByLv(this.model.lv + 1);
  }

  private updateView(): void {
    const { lv } = this.model;
    if (lv === 0) return;
    this.lvMsz.value = lv;
    this.setSkillDes(lv);
    const isHall = this._selectindex === HALL;
    this.maxLvBox.visible = isHall && !this.isHighest;
    this.maxLvTxt.visible = isHall && this.isHighest;
    const [next] = XianfuCfg.instance.getCfgByLv(lv + 1) ?? [];
    if (!next) return;
    const [opens = "", purpose = ""] = next.opens;
    this.unLockTxt.innerHTML = opens;
    this.unLockContentTxt.text = purpose;
    this.buildIcon(next.shownBuilding);
    const tasks = XianfuCfg.instance.getCfgByLv(lv)?.[0]?.tasks ?? [];
    this._flagArr = [];
    this._flag = true;
    for (const [i, { box }] of this.taskRows.entries()) {
      box.visible = i < tasks.length;
      const [type] = tasks[i] ?? [];
      if (type !== undefined) this.setTaskBar(i, type, tasks);
    }
    this.goBtn.label = this._flag ? "升级" : "前往";
    this.shengjired.visible = this._flag;
    this.btnLight.show(this._flag);
  }

  private get taskRows() {
    return [
      { box: this.barBox_0, bar: this.barImg_0, progress: this.barTxt_0, condition: this.conditionTxt_0 },
      { box: this.barBox_1, bar: this.barImg_1, progress: this.barTxt_1, condition: this.conditionTxt_1 },
      { box: this.barBox_2, bar: this.barImg_2, progress: this.barTxt_2, condition: this.conditionTxt_2 },
      { box: this.barBox_3, bar: this.barImg_3, progress: this.barTxt_3, condition: this.conditionTxt_3 },
    ];
  }

  private setTaskBar(index: number, type: number, tasks: readonly (readonly number[])[]): void {
    const row = this.taskRows[index];
    if (!row) return;
    const [, target = 0, skipId = 0] = tasks.find(([kind]) => kind === type) ?? [];
    const progress = this.model.treasureInfos(type);
    const isMet = progress >= target;
    row.condition.text = TASKS[type]?.[0](bigNumToString(target)) ?? "";
    row.condition.color = isMet ? MET : UNMET;
    row.bar.width = Math.min(target > 0 ? progress / target : 1, 1) * BAR;
    row.progress.text = `${progress}/${target}`;
    this._flagArr.push([isMet, skipId]);
    this._flag &&= isMet;
  }

  /** What the next level opens, by the building that stands for it. */
  private buildIcon(building: number): void {
    this.buildImg.skin = `pankou/img_pk_build_${building}.png`;
  }

  /** Up, or to where the first task that isn't met is done. */
  private goBtnHandler(): void {
    if (this._flag) {
      XianfuCtrl.instance.upgradeXianFu();
      return;
    }
    const first = this._flagArr.findIndex(([isMet]) => !isMet);
    const [type = 0] = XianfuCfg.instance.getCfgByLv(this.model.lv)?.[0]?.tasks[first] ?? [];
    const tab = TASKS[type]?.[1];
    if (tab) this.clickBox(tab);
    else WindowManager.instance.openByActionId(this._flagArr[first]?.[1] ?? 0);
  }

  // ---- skills

  private setSkillDes(level: number): void {
    const next = XianfuSkillCfg.instance.getNextSkillCfgByLv(level);
    const line = [this.tipTxt_0, this.needLvTxt, this.tipTxt_1, this.skillTxt];
    for (const text of line) text.visible = !!next;
    if (!next) return;
    this.needLvTxt.text = `${next.level - level}级`;
    this.skillTxt.text = `【${SkillCfg.instance.getCfgById(next.skillId)?.name}】${levelOf(next.skillId)}级`;
    centerChainArr(this.width, line, 5);
  }

  private updateSkill(): void {
    const { skillList } = this.model;
    if (!skillList) return;
    const { pureIds } = XianfuSkillCfg.instance;
    for (const [i, icon] of [this.icon_0, this.icon_1, this.icon_2, this.icon_3].entries()) {
      const pureId = pureIds[i] ?? 0;
      icon.info = skillList.find((id) => getSkillPureIdById(id) === pureId) ?? getSkillIdByPureIdAndLv(pureId, 0);
    }
  }

  // ---- the animals

  private get atHome() {
    return [this.home_0, this.home_1, this.home_2, this.home_3];
  }

  /** Who isn't on a trip sits before the hall. */
  private showAnimals(): void {
    for (const [i, picture] of this.atHome.entries()) {
      const id = this.pets[i]?._petId ?? 0;
      const animal = this.model.getPetInfos(id);
      picture.visible = this._selectindex === HALL && !!animal && animal[3] !== AWAY;
      if (picture.visible) picture.skin = pictureOfPet(id);
    }
  }

  private goPetBtnHandler(index: number): void {
    const pet = this.pets[index];
    if (pet) goOn(index, pet);
  }

  private upPetListdateView(): void {
    if (this.mengchongwu_panel.visible) for (const row of this.petlist.items) (row as XianfuPetItem).refresh();
  }

  // ---- the rest

  private openPanKouZonglan(): void {
    WindowManager.instance.openDialog(OVERVIEW);
  }

  private aboutBtnHandler(): void {
    ruleHelp(RULE);
  }
}
