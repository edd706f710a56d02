import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { getItemSubTypeById, getItemTypeById } from "../common/itemIds";
import { getNameById } from "../common/items";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { ComposeCfg } from "../config/ComposeCfg";
import { DataCfg } from "../config/DataCfg";
import { ItemMaterialCfg } from "../config/itemTables";
import { WindowManager } from "../core/WindowManager";
import { ActiveTipSubTypeList } from "../item/ItemUtil";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { RenameModel } from "../rename/RenameModel";
import { vipFacts } from "../vip/facts";
import { offerActivation } from "./activation";
import { BagItems } from "./BagItems";
import { getCapacity, openLackPropAlert } from "./BagUtil";
import { bestForLater, betterThanWorn, isPlainPart } from "./bestGear";
import { type DelayedItem, GainNotices, type ShowRewardType } from "./GainNotices";
import { resolveItems, type SmeltReply, wearItems } from "./messages";
import { SmeltRank } from "./SmeltRank";

const ITEMS = 0;
const EQUIPMENT_BAG = 1;
const BEASTS = 9;
/** Only these bags count as having room at all; others answer how full they are. */
const BAGS_WITH_ROOM = [0, 1, 2, 3, 5, 6, 7];

const RESOLVE_SECONDS = 150021;
const WEAR_MS = 86008;
const RESOLVE_SETTING = 28;
/** Beast gear up to this quality is resolved by itself. */
const PLAIN_BEAST_GEAR = 3;

const MATERIAL = 1;
const USABLE = [2, 3];
const LIT_SUB_TYPE = 92;
const LIT_ITEM = 14050003;
const COMPOSING = 27;

const GAINS_WINDOW = 212;
/** While one of these plays, nothing is to be activated. */
const SHOWS = [471, 2670, 3105, 3106];

/** The player's items and all that the game asks of them. */
export class BagModel extends BagItems {
  static get instance(): BagModel {
    return ModulesUtil.getInstance(BagModel);
  }

  smeltLevel = 0;
  smeltExp = 0;
  /** The smelt screen goes on from page to page; the yields are shown at the end. */
  oneKeySmelt = false;
  private readonly smelting = new SmeltRank();
  private readonly gains = new GainNotices();
  private _smeltRpl: SmeltReply | null = null;
  private _isUp = false;
  private levelBefore = 0;
  /** Furnace material, copper and two more yields since they were last shown. */
  private _reciveCount = [0, 0, 0, 0];
  private readonly _getItemId = [90730001, 90330001];
  private _resolveBeastIdList: readonly number[] = [];

  override addItemsByBagId(bagId: number, records: readonly ItemRecord[]): void {
    super.addItemsByBagId(bagId, records);
    this.bagChanged(bagId);
  }

  /** Brings everything up to date that is worked out from a bag's content. */
  bagChanged(bagId: number): void {
    if (bagId === EQUIPMENT_BAG) this.setSmeltRank();
    if (bagId === ITEMS) {
      const isLit = this.getItemsByBagId(ITEMS)?.some((record) => this.checkItemRed(record)) ?? false;
      RedPointCtrl.instance.setRPProperty("bagRP", isLit);
    }
  }

  /** Free cells. Bags from 8 on have none here, so that they answer how full they are. */
  getBagEnoughById(bagId: number): number {
    return (BAGS_WITH_ROOM.includes(bagId) ? getCapacity(bagId) : 0) - (this.getItemsByBagId(bagId)?.length ?? 0);
  }

  // ---- costs

  /** Whether the player has enough; else he is told, and shown how to get more. */
  checkItemEnough(itemId: number, num: number, isShowGetWay = true, isNotice = 1): boolean {
    const held = this.getItemCountById(itemId);
    if (held >= num) return true;
    if (isShowGetWay) openLackPropAlert(itemId, num - held);
    if (isNotice === 1) SystemNoticeManager.instance.addNotice(`${getNameById(itemId)}数量不足`, true);
    return false;
  }

  checkItemsEnough(
    costs: readonly (readonly [itemId: number, num: number])[],
    isShowGetWay = true,
    isNotice = 1,
  ): boolean {
    return costs.every(([itemId, num]) => this.checkItemEnough(itemId, num, isShowGetWay, isNotice));
  }

  // ---- the best equipment

  /** By part, what can be worn and is better than what is worn. */
  getBestEquipDic(): ReadonlyMap<number, ItemRecord> {
    return betterThanWorn(this.getItemsByBagId(EQUIPMENT_BAG) ?? []);
  }

  /** What should be worn now. */
  canWearBestEquip(): number[] {
    const plain = (this.getItemsByBagId(EQUIPMENT_BAG) ?? []).filter(isPlainPart);
    return [...betterThanWorn(plain).values()].map(([, , uid]) => uid);
  }

  /** What should be kept until the player has grown. */
  cantWearBestEquip(): number[] {
    return bestForLater(this.getItemsByBagId(EQUIPMENT_BAG) ?? []).map(([, , uid]) => uid);
  }

  // ---- smelting

  get equipMaxStage(): number {
    return this.smelting.equipMaxStage;
  }

  get maxStage(): number {
    return this.smelting.maxStage;
  }

  get smeltStage(): number {
    return this.smelting.smeltStage;
  }

  /** Finds the equipment that the player doesn't need, now or later. */
  setSmeltRank(): void {
    const kept = new Set([...this.cantWearBestEquip(), ...this.canWearBestEquip()]);
    this.smelting.setSmeltRank(this.getItemsByBagId(EQUIPMENT_BAG) ?? [], kept);
    RedPointCtrl.instance.setRPProperty("smeltRP", this.getSmeltRank().length > 0);
  }

  getSmeltRank(): ItemRecord[] {
    return this.smelting.getSmeltRank();
  }

  setMaxStage(rebirth: number): void {
    this.smelting.setMaxStage(rebirth);
  }

  /** The furnace as the server tells it at the login. */
  setFurnace(level: number, exp: number): void {
    this.smeltLevel = level;
    this.smeltExp = exp;
    GlobalData.dispatcher.event("SMELT_UPDATE");
  }

  updateSmeltInfo(reply: SmeltReply): void {
    const [, level, exp, material, copper, [first, second]] = reply;
    this._smeltRpl = reply;
    if (level !== this.smeltLevel && !this._isUp) {
      this._isUp = true;
      this.levelBefore = this.smeltLevel;
    }
    this.setFurnace(level, exp);
    const yields = [material, copper, first?.[1] ?? 0, second?.[1] ?? 0];
    this._reciveCount = this._reciveCount.map((sum, i) => sum + (yields[i] ?? 0));
  }

  /** How the furnace has risen since this was last asked; null when it hasn't. */
  takeFurnaceRise(): readonly [before: number, now: number] | null {
    if (!this._isUp) return null;
    this._isUp = false;
    return [this.levelBefore, this.smeltLevel];
  }

  /** Shows what smelting has brought so far. */
  showGetAlert(): void {
    if (this.oneKeySmelt) return;
    const ids = [...this._getItemId, ...(this._smeltRpl?.[5] ?? []).map(([id]) => id)];
    const items = this._reciveCount.flatMap((count, i): ItemRecord[] => {
      const id = ids[i];
      return count > 0 && id ? [[id, count, 0, null]] : [];
    });
    if (items.length === 0) return;
    WindowManager.instance.open(GAINS_WINDOW, [items, "jiesuan/font_huishouchenggong.png"]);
    this._reciveCount = [0, 0, 0, 0];
  }

  // ---- what runs by itself

  startAutoResolveTime(): void {
    this.stopTimers();
    const seconds = BlendCfg.instance.getIntParam(RESOLVE_SECONDS)?.[0] ?? 0;
    if (seconds > 0) {
      this._resolveBeastIdList = DataCfg.rows("item_beast")
        .filter(({ inlayNumber, quality }) => inlayNumber > 0 && quality <= PLAIN_BEAST_GEAR)
        .map(({ id }) => id);
      timer.every(seconds * 1000, this, this.setAutoResolveBeastEquipItems);
    }
    const ms = BlendCfg.instance.getIntParam(WEAR_MS)?.[0] ?? 0;
    if (ms <= 0) return;
    this.wearBest();
    timer.every(ms, this, this.wearBest);
  }

  setAutoResolveBeastEquipItems(): void {
    if (RenameModel.instance.getSettingInfoByID(RESOLVE_SETTING) !== 1) return;
    const plain = (this.getItemsByBagId(BEASTS) ?? []).filter(([id]) => this._resolveBeastIdList.includes(id));
    if (plain.length === 0) return;
    Channel.instance.publish(resolveItems, [plain.map(([id, count, uid]) => [id, [uid], count] as const)]);
  }

  private wearBest(): void {
    const uids = [...this.getBestEquipDic().values()].map(([, , uid]) => uid);
    if (uids.length > 0) Channel.instance.publish(wearItems, [uids]);
  }

  private stopTimers(): void {
    timer.clear(this, this.setAutoResolveBeastEquipItems);
    timer.clear(this, this.wearBest);
  }

  reset(): void {
    this.stopTimers();
  }

  // ---- gains

  getShowRewardType(source: number): ShowRewardType {
    return this.gains.getShowRewardType(source);
  }

  /** Tells the player of one gain. `isManual`: a draw's animation has ended and lets its gains out. */
  enterBagTip(bagId: number, source: number, record: ItemRecord, isManual = false): void {
    if (!isManual && this.gains.holdBack(bagId, source, record)) return;
    if (!SHOWS.some((id) => WindowManager.instance.isOpened(id))) this.checkShowActiveItem(record);
    this.gains.announce(bagId, source, record, isManual);
  }

  clearDelayedItems(): DelayedItem[] {
    return this.gains.clearDelayedItems();
  }

  /** Offers to activate what the gained item unlocks. True when the player sees the offer now. */
  checkShowActiveItem(record: ItemRecord): boolean {
    const [id] = record;
    if (getItemTypeById(id) !== MATERIAL || !ActiveTipSubTypeList.includes(getItemSubTypeById(id))) return false;
    return this.popActiveTip(record);
  }

  popActiveTip([id]: ItemRecord): boolean {
    return offerActivation(id);
  }

  /** Whether the player should look at an item. */
  checkItemRed([id, count]: ItemRecord): boolean {
    const row = ItemMaterialCfg.instance.getItemCfgById(id);
    if (!row || PlayerModel.instance.level < row.needLevel || vipFacts.vipLevel() < row.needVip) return false;
    const type = getItemTypeById(id);
    if (USABLE.includes(type) || id === LIT_ITEM) return true;
    if (type === MATERIAL && getItemSubTypeById(id) === LIT_SUB_TYPE) return true;
    const needed = row.funcId === COMPOSING ? ComposeCfg.instance.getBagNum(id) : 0;
    return needed > 0 && count >= needed;
  }
}
