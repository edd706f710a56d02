import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { centerChainArr } from "../common/arrange";
import { getNameById } from "../common/items";
import { getTimeTypeAndTime, msToMMSS } from "../common/timeFormats";
import { XianfuTravelCfg } from "../config/estateTables";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { AT_HOME, AWAY } from "./messages";
import { allPets, goOn, nameOfPet, pictureOfPet, pictureOfSite, wayOf } from "./pets";
import { XianfuPetTravelAlertUI } from "./ui/XianfuPetTravelAlertUI";
import { XianfuModel } from "./XianfuModel";

const BUY = 901627;
const SECOND = 1000;
const BAR = 500;
const NOT_CHOSEN = -1;
const [ENOUGH, SHORT] = ["#ffffff", "#ff7462"];
/** By the state of the animal. */
const LABELS = ["出发", "立即结束", "领取"];

/** Where an animal goes, or how it fares on its way. */
export class XianfuPetTravelAlert extends XianfuPetTravelAlertUI {
  private get model(): XianfuModel {
    return XianfuModel.instance;
  }

  private get index(): number {
    return this.model.selectPetIndex ?? 0;
  }

  private get animal() {
    return this.model.getPetInfos(allPets()[this.index]?._petId ?? 0);
  }

  private get slots() {
    return [this.reward_0, this.reward_1, this.reward_2, this.reward_3];
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const [i, picture] of [this.site_0, this.site_1, this.site_2, this.site_3].entries()) {
      this.addAutoListener(picture, "click", this, this.choose, [i]);
    }
    this.addAutoListener(this.goBtn, "click", this, this.go);
    this.addAutoListener(this.buyTxt, "click", this, this.buy);
    this.addAutoListener(dispatcher, "XIANFU_PET_UPDATE", this, this.updateView);
    this.addAutoListener(dispatcher, "XIANFU_SHENGJI_UPDATE", this, this.updateView);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updateView);
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.tick);
  }

  override onOpened(): void {
    super.onOpened();
    this.choose(0);
  }

  /** A site stays chosen only while it can be seen. */
  protected override onCloseed(): void {
    this.model.selectSite = NOT_CHOSEN;
    super.onCloseed();
  }

  private choose(site: number): void {
    this.model.selectSite = site;
    this.updateView();
  }

  private updateView(): void {
    const { animal, model } = this;
    if (!animal) return;
    const [, id, , state, , lastSite] = animal;
    const isHome = state === AT_HOME;
    const site = isHome ? (XianfuTravelCfg.instance.ids[model.selectSite] ?? 0) : lastSite;
    const row = XianfuTravelCfg.instance.getCfgById(site);
    if (this.titleTxt) this.titleTxt.text = nameOfPet(id);
    this.petImg.skin = pictureOfPet(id);
    this.siteImg.skin = pictureOfSite(site);
    this.placeTxt.text = `游历终点[${row?.name ?? ""}]`;
    this.stateTxt.text = isHome ? `今日游历 ${animal[6]}/${model.tripsADay}` : state === AWAY ? "正在途中" : "满载而归";
    this.choiceBox.visible = isHome;
    this.wayBox.visible = !isHome;
    this.goBtn.label = LABELS[state] ?? "";
    for (const [i, text] of [this.siteTxt_0, this.siteTxt_1, this.siteTxt_2, this.siteTxt_3].entries()) {
      text.text = XianfuTravelCfg.instance.getCfgById(XianfuTravelCfg.instance.ids[i] ?? 0)?.name ?? "";
    }
    this.frameImg.pos(this.site_0.x - 4 + model.selectSite * (this.site_1.x - this.site_0.x), -4);
    const rewards = row?.reward.map(([item, count]): ItemRecord => [item, count, 0, null]) ?? [];
    for (const [i, slot] of this.slots.entries()) {
      slot.dataSource = rewards[i] ?? null;
      slot.visible = i < rewards.length;
    }
    centerChainArr(this.width, this.slots.slice(0, rewards.length), 24);
    if (isHome) this.showCosts(site);
    else this.tick();
  }

  private showCosts(site: number): void {
    const { model } = this;
    const row = XianfuTravelCfg.instance.getCfgById(site);
    const [held, cost] = [model.treasureInfos(1), model.tripCost(site)];
    this.timeTxt.text = getTimeTypeAndTime(row?.duration ?? 0);
    this.costTxt.text = `${held}/${cost}`;
    this.costTxt.color = held >= cost ? ENOUGH : SHORT;
    const [gear = 0] = row?.item ?? [];
    const count = BagModel.instance.getItemCountById(gear);
    this.itemTxt.text = gear > 0 ? `${getNameById(gear)} ${count}/1` : "轻装上路";
    this.itemTxt.color = count > 0 || gear === 0 ? ENOUGH : SHORT;
    this.buyTxt.visible = gear > 0;
  }

  private tick(): void {
    const [, , , state, end = 0, site = 0] = this.animal ?? [];
    if (state === undefined || state === AT_HOME) return;
    const [share, left] = wayOf(site, end);
    this.wayImg.width = Math.max(28, BAR * share);
    this.leftTxt.text = left > 0 ? `剩余 ${msToMMSS(left)}` : "已抵达府中";
  }

  private buy(): void {
    this.model.selectBuyProp = 0;
    WindowManager.instance.openDialog(BUY);
  }

  /** What is missing for the way is offered first. */
  private go(): void {
    const { animal, model } = this;
    const pet = allPets()[this.index];
    if (!animal || !pet) return;
    if (animal[3] === AT_HOME) {
      const site = XianfuTravelCfg.instance.ids[model.selectSite] ?? 0;
      const [gear = 0] = XianfuTravelCfg.instance.getCfgById(site)?.item ?? [];
      if (animal[6] >= model.tripsADay) {
        SystemNoticeManager.instance.addNotice("今日游历次数已用完", true);
        return;
      }
      if (model.treasureInfos(1) < model.tripCost(site)) {
        SystemNoticeManager.instance.addNotice("口粮数量不足", true);
        return;
      }
      if (gear > 0 && BagModel.instance.getItemCountById(gear) === 0) {
        this.buy();
        return;
      }
    }
    goOn(this.index, pet);
    this.close();
  }
}
