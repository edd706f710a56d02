/*
 * Takes the server's messages about the estate, writes them into the state inherited from
 * EstateState and derives red points and reminders from it. Handlers store the data first, then
 * fire events on GlobalData.dispatcher and recheck the points that depend on it. Where gains are
 * announced, the old amounts are compared before storing, because storing overwrites them. The
 * check methods set points through RedPointCtrl, while the reminder getters yield a code or
 * undefined and are gathered by checkAllRPEvent. Several checks share the estate's own point, so
 * their order matters.
 */
import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { getTimeTypeAndTime } from "../common/timeFormats";
import {
  XianfuAnimalCfg,
  XianfuBuildCfg,
  XianfuCfg,
  XianfuDecorateCfg,
  XianfuHandBookCfg,
  XianfuSkillCfg,
  XianfuTravelCfg,
} from "../config/estateTables";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { APOTHECARY, FENG_SHUI, FURNACES, GARDEN, HERBS, producers, RATIONS, STOVE } from "./buildings";
import { EstateState } from "./EstateState";
import { type Decoration, effectValue, slotOf } from "./fengShui";
import type * as messages from "./messages";
import { AT_HOME, BACK, DONE, IDLE, SMELTED } from "./messages";
import { XianfuCtrl } from "./XianfuCtrl";

export const LEVEL_UP = "resources/icon/title/font_shengjichenggong.png";
/** After ten hours a yield wants to be taken. */
export const LONG_WORK = 36_000_000;

const ESTATE_RP = "xianfuShengjiRP";
/**
 * The position is the type handed to getIdsByType in checkHandBookRP, so the order must match the
 * types in the table.
 */
export const HANDBOOK_RPS = [
  "xianfuBlueHandBookRP",
  "xianfuVioletHandBookRP",
  "xianfuOrangeHandBookRP",
  "xianfuRedHandBookRP",
] as const;
/**
 * The position is the tab handed to getDecorations, so a name must not change its place.
 */
export const DECORATION_RPS = ["xianfuArticleRP_0", "xianfuArticleRP_1", "xianfuArticleRP_2"] as const;

/** Reminders beside those of events, which are 1 to 4. */
const [HARVEST, SMELTED_NOW, CAN_SMELT, ANIMAL_BACK, ANIMAL_IDLE] = [5, 6, 7, 8, 9];

/**
 * Hands the value back, so that a check can set its point and return the result in one step.
 */
const light = (name: RedPoint, isOn: boolean): boolean => {
  RedPointCtrl.instance.setRPProperty(name, isOn);
  return isOn;
};

/** The player's estate: applies what the server tells, and knows what there is to do. */
export class XianfuModel extends EstateState {
  static get instance(): XianfuModel {
    return ModulesUtil.getInstance(XianfuModel);
  }

  // ---- what the server tells

  getXianFuInfoReply([lv, herbs, rations, fengShui, done, activity, grades, ...used]: messages.EstateInfo): void {
    this.lv = lv;
    this.taskSchedule = activity;
    this.activeGrade = grades;
    // The position is the key in treasures: 0 herbs, 1 rations, 2 done, 3 feng shui, and the used
    // amounts from 4 on. The message has done and fengShui the other way round, so they are
    // swapped here.
    this.store([herbs, rations, done, fengShui, ...used]);
    GlobalData.dispatcher.event("XIANFU_SHENGJI_UPDATE");
    GlobalData.dispatcher.event("XIANFU_BUILD_UPDATE");
    this.checkShengjiRP();
    this.checkTaskRP();
  }

  updateInfo([lv, done, grades]: messages.EstateLevel): void {
    this.lv = lv;
    this.treasures.set(2, done);
    this.activeGrade = grades;
    GlobalData.dispatcher.event("XIANFU_SHENGJI_UPDATE");
    this.checkShengjiRP();
    this.checkTaskRP();
    // Reaching a level listed in PetOpenLv opens an animal, whose record is then asked for; for
    // other levels the lookup gives undefined and nothing is sent.
    const animal = XianfuCfg.instance.PetOpenLv.get(lv);
    if (animal !== undefined) XianfuCtrl.instance.getSpiritAnimalTravel([animal]);
  }

  updateProduceCoin([herbs, rations, fengShui, activity, ...used]: messages.EstateProduce): void {
    const amounts = [
      [0, HERBS, herbs],
      [1, RATIONS, rations],
      [3, FENG_SHUI, fengShui],
    ] as const;
    // Must run before store replaces the old amounts. With 100 herbs held and 130 reported, the
    // gain is 30; an amount not known before is compared with itself and gives no gain.
    const gains = amounts.map(([index, item, now]) => gain(item, now - (this.treasures.get(index) ?? now)));
    DropNoticeManager.instance.addItems(gains.flat());
    // This message has no value for key 2, so the old one is passed through to keep the later
    // amounts at their keys.
    this.store([herbs, rations, this.treasures.get(2), fengShui, ...used]);
    this.taskSchedule = activity;
    GlobalData.dispatcher.event("XIANFU_SHENGJI_UPDATE");
    GlobalData.dispatcher.event("XIANFU_BUILD_UPDATE");
    this.checkShengjiRP();
    this.checkTaskRP();
  }

  private store(treasures: readonly (number | undefined)[]): void {
    // An undefined amount leaves the stored one as it is, rather than wiping it.
    for (const [index, amount] of treasures.entries()) if (amount !== undefined) this.treasures.set(index, amount);
  }

  updateXianFuFengShuiInfo([level, ids]: messages.FengShui): void {
    // A fengshuiLv of -1 means that no level is known yet, so the first message plays no effect.
    // The comparison has to come before the new level is stored.
    if (this.fengshuiLv > -1 && this.fengshuiLv < level) SuccessEffectCtrl.instance.play(LEVEL_UP);
    this.fengshuiLv = level;
    const rows = XianfuDecorateCfg.instance;
    for (const [i, id] of ids.entries()) {
      this.fengshuiResList[i] = id;
      const row = rows.getCfgById(id);
      if (row) this.fengshuiAddAttr(row, rows.getCfgById(id + 1));
    }
    this.checkArticleRP();
    GlobalData.dispatcher.event("XIANFU_WIND_WATER_UPTATE");
  }

  /** Of several decorations with the same effect the last one counts. */
  fengshuiAddAttr(row: Decoration, next: Decoration | null): void {
    // At the highest stage there is no next row, so the row stands in for its own successor. The
    // effect is a pair of the field of this model to set and its value.
    const effect = effectValue(row, next ?? row);
    if (effect) this[effect[0]] = effect[1];
  }

  getIllustratedHandbookReply([entries, materials]: messages.Handbook): void {
    // Entries are merged one by one, so ids that the message leaves out keep their level.
    for (const [id, level] of entries) this.handBook[id] = level;
    for (const [id, held] of materials) this.handBookRes[id] = held;
    this.checkHandBookRP();
    GlobalData.dispatcher.event("HAND_BOOK_UPDATE");
  }

  updateIllustratedHandbook(handbook: messages.Handbook): void {
    // Worked out before the reply below overwrites handBookRes. A material not held before counts
    // from 0, so its whole amount is a gain.
    const gains = handbook[1].flatMap(([id, held]) => gain(id, held - (this.handBookRes[id] ?? 0)));
    DropNoticeManager.instance.addItems(gains);
    this.getIllustratedHandbookReply(handbook);
  }

  saveBuildings(records: readonly messages.Building[]): void {
    // The server time of arrival is kept beside the record, so that the time passed since then can
    // be worked out.
    for (const record of records) this.buildings.set(record[0], [record, GlobalData.serverTime]);
    GlobalData.dispatcher.event("XIANFU_BUILD_UPDATE");
    this.checkShengjiRP();
  }

  saveAnimals(records: readonly messages.Animal[]): void {
    // Animals are keyed by the second field of their record, unlike buildings and tasks, which use
    // the first.
    for (const record of records) this.animals.set(record[1], record);
    GlobalData.dispatcher.event("XIANFU_PET_UPDATE");
    this.checkShengjiRP();
  }

  saveTasks(tasks: readonly messages.EstateTask[]): void {
    for (const task of tasks) this.taskList.set(task[0], task);
    GlobalData.dispatcher.event("XIANFU_TASK_UPDATE");
    this.checkTaskRP();
  }

  saveSkills(ids: readonly number[]): void {
    this.skillList = ids;
    GlobalData.dispatcher.event("XIANFU_SKILL_UPDATE");
    this.checkShengjiRP();
  }

  saveEvent(event: messages.EstateEvent | null): void {
    this.xianfuEvent = event;
    GlobalData.dispatcher.event("XIANFU_EVENT_UPDATE");
  }

  // ---- red points

  /** The first check may put the estate's own point out, the others only light it. */
  checkShengjiRP(): void {
    this.checkShengjiOnlyRP();
    this.checkZaoShenGuoRP();
    this.checkBaiCaoPuRP();
    this.checkZhiYaoTaiRP();
    this.checkMengChongWuRP();
  }

  checkShengjiOnlyRP(): boolean {
    // A level of 0 says too little to judge by, so the point keeps its present value and is only
    // read.
    if (this.lv === 0) return RedPointCtrl.instance.getRPProperty("xianfuShengjiOnlyRP");
    const isOn = this.canLearn() || this.canRise();
    light(ESTATE_RP, isOn);
    return light("xianfuShengjiOnlyRP", isOn);
  }

  /** Once something has been learnt, only that is looked at. */
  private canLearn(): boolean {
    const rows = XianfuSkillCfg.instance;
    if (!this.skillList) return false;
    if (this.skillList.length === 0) return this.lv >= rows.firstLv;
    return this.skillList.some((id) => this.lv >= (rows.getCfgBySkillId(id + 1)?.level ?? Number.POSITIVE_INFINITY));
  }

  private canRise(): boolean {
    const rows = XianfuCfg.instance;
    // Without a row for the next level the estate is at its top and cannot rise. The tasks to
    // fulfil are those of the present level; an empty list counts as fulfilled.
    if (!rows.getCfgByLv(this.lv + 1)) return false;
    const tasks = rows.getCfgByLv(this.lv)?.[0]?.tasks ?? [];
    return tasks.every(([type = 0, target = 0]) => this.treasureInfos(type) >= target);
  }

  checkZaoShenGuoRP(): boolean {
    return this.checkProducer(STOVE);
  }

  checkBaiCaoPuRP(): boolean {
    return this.checkProducer(GARDEN);
  }

  private checkProducer(type: number): boolean {
    const name = producers[type]?.redPoint ?? "";
    const ran = this.ranFor(type);
    // With no running time known, the point is left as it was instead of being put out.
    if (ran === undefined) return RedPointCtrl.instance.getRPProperty(name);
    return this.lightWithEstate(name, ran >= LONG_WORK);
  }

  checkZhiYaoTaiRP(): boolean {
    return this.lightWithEstate("xianfuZhiYaoTai", this.getBuildInfo(APOTHECARY)?.[3] === SMELTED);
  }

  /** Animals come in their order: behind the first that is missing there are none. */
  checkMengChongWuRP(): boolean {
    const here = XianfuAnimalCfg.instance.ids.map((id) => this.getPetInfos(id));
    const missing = here.indexOf(undefined);
    // Cut at the first gap: if the second of three animals is missing, only the first is looked
    // at. Without a gap the end is undefined and slice takes them all.
    const isBack = here.slice(0, missing < 0 ? undefined : missing).some((animal) => animal?.[3] === BACK);
    return this.lightWithEstate("xianfuMengChongWu", isBack);
  }

  private lightWithEstate(name: RedPoint, isOn: boolean): boolean {
    // Lights the shared point but does not clear it, since another check may have lit it for its
    // own reason.
    if (isOn) light(ESTATE_RP, true);
    return light(name, isOn);
  }

  checkTaskRP(): boolean {
    const canClaim = [...this.taskList.values()].some(([, , state]) => state === DONE);
    // A grade is named by its position among the thresholds. With thresholds 20 and 50, a schedule
    // of 50 and grade 0 already in activeGrade, grade 1 keeps the point lit.
    const isReached = this.taskActivesValue.some(
      (need, i) => this.taskSchedule >= need && !this.activeGrade.includes(i),
    );
    return light("xianfuTaskRP", canClaim || isReached);
  }

  checkHandBookRP(): void {
    const rows = XianfuHandBookCfg.instance;
    for (const [type, name] of HANDBOOK_RPS.entries()) {
      // An entry not yet held counts as level 0. It must be payable at its present level and have
      // a row for the next, so a finished entry lights nothing.
      const canRaise = (id: number): boolean => {
        const level = this.handBook[id] ?? 0;
        return this.canPayEntry(id, level) && rows.getCfgByIdAndLv(id, level + 1) !== null;
      };
      light(name, rows.getIdsByType(type).some(canRaise));
    }
  }

  checkArticleRP(): boolean {
    // All tabs are mapped before the result is formed; a direct some would stop at the first hit
    // and leave the later points stale.
    const lit = DECORATION_RPS.map((name, tab) => light(name, this.getDecorations(tab).some(canRaiseDecoration)));
    return lit.includes(true);
  }

  /** How long a building has to work before its yield can be taken. */
  firstYieldHint(type: number, work: string): string {
    return `${work}达到${getTimeTypeAndTime(this.stageOutput[type] ?? 0)}才可领取收益`;
  }

  /** The decorations of a tab as they stand now. */
  getDecorations(tab: number): number[] {
    // A decoration's id changes as it is raised while its slot stays, so the held ids are looked
    // up by slot. A slot with nothing held falls back to the id from the table.
    const held = new Map(this.fengshuiResList.map((id) => [slotOf(id), id]));
    return XianfuDecorateCfg.instance.getIdsByBigType(tab).map((id) => held.get(slotOf(id)) ?? id);
  }

  // ---- reminders

  /** Each has a number; what has come up since the last look is told. */
  checkAllRPEvent(): void {
    const event = this.checkEventRP();
    // Kinds above 1 push all other reminders aside, and kind 3 is remembered as code 2. As
    // eventIds then holds this code alone, the ordinary reminders count as new once the event is
    // over.
    if (event > 1) {
      const isNew = !this.eventIds.includes(event - 1);
      if (isNew) this.eventIds = [event - 1];
      light("xianfuEventRP", true);
      if (isNew) GlobalData.dispatcher.event("XIANFU_ALL_RP_EVENT");
      return;
    }
    const codes = [
      event === 1 ? 0 : undefined,
      this.julingEvent,
      this.lianzhiEvent,
      this.lianzhiHaveTime,
      this.petEvent,
      this.petHaveTime,
    ].filter((code) => code !== undefined);
    light("xianfuEventRP", codes.length > 0);
    // Compared before the list is replaced. A code that has dropped out is forgotten, so it is
    // told again when it returns.
    const isNew = codes.some((code) => !this.eventIds.includes(code));
    this.eventIds = codes;
    if (isNew) GlobalData.dispatcher.event("XIANFU_ALL_RP_EVENT");
    else this.checkShengjiRP();
  }

  /** The kind of what goes on now; 0 for nothing. */
  checkEventRP(): number {
    const [kind = 0, , end = 0] = this.xianfuEvent ?? [];
    // An event whose end has passed counts as none, even while its record is still stored.
    return end > GlobalData.serverTime ? kind : 0;
  }

  get julingEvent(): number | undefined {
    return [STOVE, GARDEN].some((type) => (this.ranFor(type) ?? 0) >= LONG_WORK) ? HARVEST : undefined;
  }

  get lianzhiEvent(): number | undefined {
    return FURNACES.some((type) => this.getBuildInfo(type)?.[3] === SMELTED) ? SMELTED_NOW : undefined;
  }

  get lianzhiHaveTime(): number | undefined {
    // One idle furnace with one affordable product is enough. A furnace without a record has no
    // state and is passed over.
    const canStart = FURNACES.some((type) => {
      const [, level = 0, , state] = this.getBuildInfo(type) ?? [];
      if (state !== IDLE) return false;
      const products = XianfuBuildCfg.instance.getCfgByIdAndLv(type, level)?.products ?? [];
      return products.some(([, , material = 0, needed = 0]) => getPropCountById(material) >= needed);
    });
    return canStart ? CAN_SMELT : undefined;
  }

  get petEvent(): number | undefined {
    return [...this.animals.values()].some(([, , , state]) => state === BACK) ? ANIMAL_BACK : undefined;
  }

  /**
   * Needs both an animal at home with trips left today and enough rations, held under key 1, for
   * at least one site.
   */
  get petHaveTime(): number | undefined {
    const isFree = [...this.animals.values()].some(
      ([, , , state, , , trips]) => state === AT_HOME && trips < this.tripsADay,
    );
    const canPay = XianfuTravelCfg.instance.ids.some((site) => this.treasureInfos(1) >= this.tripCost(site));
    return isFree && canPay ? ANIMAL_IDLE : undefined;
  }

  get tripsADay(): number {
    return this._maxRuningCount + this.maxRuningCountAddValue;
  }

  /** The rations that a trip takes. */
  tripCost(site: number): number {
    const [, amount = 0] = XianfuTravelCfg.instance.getCfgById(site)?.cost ?? [];
    // The reduction is in percent and the result is rounded down: 30 rations with a reduction of
    // 15 give 25.5, so 25 are taken.
    return Math.floor(amount * (1 - this.travelConsumeReduceValue * 0.01));
  }
}

/**
 * A loss or an unchanged amount yields an empty list, which vanishes when the gains are flattened.
 */
const gain = (item: number, amount: number): ItemRecord[] => (amount > 0 ? [[item, amount, 0, null]] : []);

/**
 * The next stage of a decoration has id + 1; without such a row it is finished, however much
 * material is in the bag.
 */
export function canRaiseDecoration(id: number): boolean {
  const rows = XianfuDecorateCfg.instance;
  const [material = 0, needed = 0] = rows.getCfgById(id)?.cost ?? [];
  return rows.getCfgById(id + 1) !== null && BagModel.instance.getItemCountById(material) >= needed;
}
