import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { centerChainArr } from "../common/arrange";
import { creatEff } from "../common/creatEff";
import { getSkillIdByPureIdAndLv, getSkillPureIdById } from "../common/itemIds";
import { getNameById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { getTimeTypeAndTime, timeStampToMMSS } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { XianfuCfg, XianfuSkillCfg } from "../config/estateTables";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { APOTHECARY, GARDEN, producers, STOVE } from "./buildings";
import { levelOf } from "./fengShui";
import { countText, recipesOf, runOf, shownAs, yieldOf } from "./furnaces";
import { AWAY, IDLE, SMELTED, SMELTING } from "./messages";
import { allPets, goOn, pictureOfPet, showTrip } from "./pets";
import { XianfuShengjiViewUI } from "./ui/XianfuShengjiViewUI";
import { XianfuCtrl } from "./XianfuCtrl";
import { LONG_WORK, XianfuModel } from "./XianfuModel";
import type { XianfuPetItem } from "./XianfuPetItem";

const LAST_LIGHT = 15;
const SECOND = 1000;
const ASK_EACH_MS = 10 * SECOND;
const [START_RUN, OVERVIEW, FURNACE_ATTRS] = [178, 208, 901625];
const RULE = 20045;
const PRODUCTION = 27001;
const BAR = 271;
const [MET, UNMET] = ["#2be45e", "#b8bfc9"];

const [HALL, GARDEN_TAB, STOVE_TAB, APOTHECARY_TAB, ANIMALS] = [1, 2, 3, 4, 5];
const RED_POINTS = [
  "xianfuShengjiOnlyRP",
  "xianfuBaiCaoPu",
  "xianfuZaoShenGuo",
  "xianfuZhiYaoTai",
  "xianfuMengChongWu",
];
const BUILDINGS: Readonly<Record<number, number>> = {
  [GARDEN_TAB]: GARDEN,
  [STOVE_TAB]: STOVE,
  [APOTHECARY_TAB]: APOTHECARY,
  [ANIMALS]: 3,
};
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
  private _type = 0;
  private _time = 0;
  private _state = 0;
  private _cdTime = -1;
  private _flag = false;
  private _flagArr: (readonly [isMet: boolean, skipId: number])[] = [];
  private readonly pets = allPets();
  private readonly btnLight = creatEff(null, "btnLight", LAST_LIGHT);
  private readonly resiveEff = creatEff(null, "btnLight", LAST_LIGHT);
  private readonly getEff = creatEff(null, "btnLight", LAST_LIGHT);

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
    for (const [button, light] of [
      [this.goBtn, this.btnLight],
      [this.resive, this.resiveEff],
      [this.getBtn, this.getEff],
    ] as const) {
      light.pos(-25, -17).scale((button.width / 200) * 1.2, 1.1);
      light.mouseEnabled = light.visible = false;
      button.addChild(light);
    }
    this._centerItem.needTip = true;
    this._centerItem.boxVisible = false;
    this.recipes.on("select", this, this.recipeChosen);
    this.recipes.selectEnable = true;
    this.petlist.setExternalData((index: number) => this.goPetBtnHandler(index));
    this.petlist.datas = this.pets;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const [i, button] of this.tabs.entries()) this.addAutoListener(button, "click", this, this.clickBox, [i + 1]);
    this.addAutoListener(this.go_pankou, "click", this, this.clickBox, [HALL]);
    this.addAutoListener(this.goBtn, "click", this, this.goBtnHandler);
    this.addAutoListener(this.resive, "click", this, this.resiveReward);
    this.addAutoListener(this.getBtn, "click", this, this.getBtnHandler);
    this.addAutoListener(this.addzhiyao, "click", this, this.openAlert);
    this.addAutoListener(this.zhiyaotaiattrBtn, "click", this, this.zhiyaotaiattrBtnHandler);
    this.addAutoListener(this.pankouzonglan, "click", this, this.openPanKouZonglan);
    this.addAutoListener(this.btnRule, "click", this, this.aboutBtnHandler);
    for (const button of [this.gopankoumap, this._zhiyaotaiGo]) {
      this.addAutoListener(button, "click", this, () => XianfuCtrl.instance.enterScene());
    }
    this.addAutoListener(dispatcher, "XIANFU_SHENGJI_UPDATE", this, this.updateView);
    this.addAutoListener(dispatcher, "XIANFU_SKILL_UPDATE", this, this.updateSkill);
    this.addAutoListener(dispatcher, "XIANFU_BUILD_UPDATE", this, this.updateHlzandjbpView);
    this.addAutoListener(dispatcher, "XIANFU_BUILD_UPDATE", this, this.updatezhiYaoTaiView);
    this.addAutoListener(dispatcher, "XIANFU_PET_UPDATE", this, this.upPetListdateView);
    this.addAutoListener(dispatcher, "XIANFU_PET_UPDATE", this, this.showAnimals);
    for (const [i, picture] of this.atHome.entries()) this.addAutoListener(picture, "click", this, () => showTrip(i));
    for (const [i, dot] of [this.red_1, this.red_2, this.red_3, this.red_4, this.red_5].entries()) {
      this.addAutoRegisteRedPoint(dot, [RED_POINTS[i] ?? ""]);
    }
    this.timerLoop(SECOND, this, this.loopHandler);
    this.timerLoop(SECOND, this, this.loopZhiYaoTaiHandler);
    this.timerLoop(SECOND, this, this.upPetListdateView);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    for (const tick of [this.loopHandler, this.loopZhiYaoTaiHandler, this.upPetListdateView])
      this.clearTimer(this, tick);
    this.setReqBuildTimer(false);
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
    const [isHall, isProducer] = [index === HALL, index === GARDEN_TAB || index === STOVE_TAB];
    this.pankoujinengicon.visible = isHall;
    this.maxLvBox.visible = isHall && !this.isHighest;
    this.maxLvTxt.visible = isHall && this.isHighest;
    this.go_pankou.visible = !isHall;
    this.baicaopu_panel.visible = isProducer;
    this.zhiyaotai_panel.visible = index === APOTHECARY_TAB;
    this.mengchongwu_panel.visible = index === ANIMALS;
    this.goTop.visible = index !== ANIMALS;
    for (const [i, button] of this.tabs.entries()) button.selected = i + 1 === index;
    this.setReqBuildTimer(false);
    this._type = BUILDINGS[index] ?? 0;
    if (isHall) this.type_bg.skin = HALL_PICTURE;
    this.showAnimals();
    if (isProducer) {
      this.updateHlzandjbpView();
      this.setReqBuildTimer(true);
    }
    if (index === APOTHECARY_TAB) {
      this.type_bg.skin = FURNACE_PICTURE;
      this.updatezhiYaoTaiView();
    }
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
    this.shengjired.visible = this.btnLight.visible = this._flag;
    if (this._flag) this.btnLight.play();
    else this.btnLight.stop();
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

  // ---- what produces

  private updateHlzandjbpView(): void {
    const producer = this.baicaopu_panel.visible ? producers[this._type] : undefined;
    if (!producer) return;
    this.type_bg.skin = producer.picture;
    for (const icon of [
      this.IconImg_0,
      this.IconImg_1,
      this.IconImg_2,
      this.typeicon_1,
      this.typeicon_2,
      this.typeicon_3,
      this.icon_type_max,
    ])
      icon.skin = producer.icon;
    const [, level = 0, time = 0, , output = 0, bonus = 0, total = 0] = this.model.getBuildInfo(this._type) ?? [];
    this.titleTxt_zs_bc.text = `${producer.name}·${level}级`;
    this._time = time;
    this.continueTimeTxt.text = getTimeTypeAndTime(time);
    for (const [value, yieldTxt, chanchu] of [
      [output, this.valueTxt_0, this.chanchu_0],
      [bonus, this.valueTxt_1, this.chanchu_1],
      [total, this.valueTxt_2, this.chanchu_2],
    ] as const) {
      yieldTxt.text = chanchu.text = `${value}`;
    }
    this.bcp_zsg_max.text = `${total}`;
    const most = this.getProduceValue(this._type, XianfuCfg.instance.getCfgByBuildIdAndLv(this._type, level)?.output);
    this.capTxt.text = `最多积攒 ${most}`;
    this.resiveEff.visible = total > 0;
    if (total > 0) this.resiveEff.play();
    else this.resiveEff.stop();
    this.bcp_zsg_red.visible = time >= LONG_WORK;
  }

  private loopHandler(): void {
    if (!this.baicaopu_panel.visible || this._time >= (this.model.maxOutput[this._type] ?? 0)) return;
    this.continueTimeTxt.text = getTimeTypeAndTime(this._time);
    this._time += SECOND;
  }

  /** What a building holds when nobody takes anything out of it. */
  private getProduceValue(type: number, [stage]: readonly (readonly [item: number, amount: number])[] = []): string {
    const numbers = BlendCfg.instance.getIntParam(PRODUCTION) ?? [];
    for (let i = 0; i + 2 < numbers.length; i += 3) {
      const [building, stageMs = 1, cap = 0] = numbers.slice(i, i + 3);
      if (building === type) return bigNumToString((stage?.[1] ?? 0) * (cap / stageMs));
    }
    return "0";
  }

  private setReqBuildTimer(on: boolean): void {
    if (!on) {
      this.clearTimer(this, this.requestBuild);
      return;
    }
    this.requestBuild();
    this.timerLoop(ASK_EACH_MS, this, this.requestBuild);
  }

  private requestBuild(): void {
    XianfuCtrl.instance.getBuildingInfo([this._type]);
  }

  private resiveReward(): void {
    XianfuCtrl.instance.getBuildProduceAward([this._type]);
  }

  // ---- the furnace

  private updatezhiYaoTaiView(): void {
    if (!this.zhiyaotai_panel.visible) return;
    this.model.buildType = APOTHECARY;
    const record = this.model.getBuildInfo(APOTHECARY);
    this.recipes.datas = recipesOf(APOTHECARY).map(shownAs);
    if (!record) return;
    const [, level, end, state] = record;
    const [isIdle, isBusy, isDone] = [IDLE, SMELTING, SMELTED].map((each) => each === state);
    this._state = state;
    this._zhiyaotainame.text = `制药台·${level}级`;
    this.zhiyaostage_1.visible = !!isIdle;
    for (const part of [this.getBtn, this._centerItem, this.zhiyaodjsbg]) part.visible = !isIdle;
    for (const part of [this.countTxt, this.zhiyaodjs, this.timeTxt]) part.visible = !!isBusy;
    for (const part of [this.zhiyaowc, this.zhiyaotaired, this.getEff, this.yieldTitle, this.yieldTxt])
      part.visible = !!isDone;
    this.getBtn.label = isDone ? "领取" : "立即完成";
    if (isDone) this.getEff.play();
    else this.getEff.stop();
    if (isIdle) return;
    const run = runOf(record);
    this._centerItem.dataSource = run.recipe ? shownAs(run.recipe) : null;
    this.countTxt.text = countText(run);
    this.yieldTxt.text = `炼制${run.count}次，得${getNameById(run.recipe?.item ?? 0)}×${yieldOf(record)}`;
    if (!isBusy) return;
    // The next run may have begun while the panel was open.
    if (end !== this._cdTime) this.timerLoop(SECOND, this, this.loopZhiYaoTaiHandler);
    this._cdTime = end;
    this.loopZhiYaoTaiHandler();
  }

  private loopZhiYaoTaiHandler(): void {
    if (!this.zhiyaotai_panel.visible || this._state !== SMELTING) return;
    this.model.buildType = APOTHECARY;
    if (this._cdTime - GlobalData.serverTime <= 0) {
      this.clearTimer(this, this.loopZhiYaoTaiHandler);
      XianfuCtrl.instance.getBuildingInfo([APOTHECARY]);
    } else this.timeTxt.text = timeStampToMMSS(this._cdTime);
  }

  private getBtnHandler(): void {
    this.model.buildType = APOTHECARY;
    const state = this.model.getBuildInfo(APOTHECARY)?.[3];
    if (state === SMELTING) XianfuCtrl.instance.endSmelt();
    else if (state === SMELTED) XianfuCtrl.instance.getBuildProduceAward([APOTHECARY]);
  }

  private openAlert(): void {
    this.model.buildType = APOTHECARY;
    WindowManager.instance.openDialog(START_RUN);
  }

  /** A recipe that is tapped can be made at once. */
  private recipeChosen(): void {
    const { selectedIndex } = this.recipes;
    if (selectedIndex < 0) return;
    if (this._state === IDLE) WindowManager.instance.openDialog(START_RUN, [selectedIndex]);
    else SystemNoticeManager.instance.addNotice("丹炉未空，请先收取本炉丹药", true);
    this.recipes.selectedIndex = -1;
  }

  private zhiyaotaiattrBtnHandler(): void {
    WindowManager.instance.openDialog(FURNACE_ATTRS);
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
