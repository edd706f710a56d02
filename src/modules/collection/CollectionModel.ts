import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import type { AttrPair } from "../../utils/attr/attributes";
import { BagModel } from "../bag/BagModel";
import { AttrUtil, calcAttr } from "../common/AttrUtil";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { collectionIdentifyCfg, collectionIdentifyLevelCfg } from "../config/collectionIdentifyCfg";
import { collectionSkinCfg } from "../config/collectionSkinCfg";
import { ItemMaterialCfg } from "../config/itemTables";
import { AppearanceRefineCfg } from "../config/SkinRefineCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import type { TipModel } from "../item/tipModels";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { memberOf } from "../ride/members";
import { systems } from "../ride/systems";
import { collectionCtrl } from "./collectionCtrl";
import { APPRAISAL_LEVEL, GROUPS_OF_KIND, groupRedPoint, kindOf, kinds } from "./kinds";
import {
  type CollectionData,
  type CollectionRecord,
  type OwnedCollections,
  type SlotRecord,
  SlotState,
} from "./messages";

const WORTH = 184;
const TIP_TYPE = 386;
/** Unique pieces: they activate themselves when they are found. */
const SELF_ACTIVATING: readonly number[] = [18860020, 18860043, 18860033, 18860004];
const SELF_ACTIVATING_SKINS = 400070;
const ACTIVATE_AFTER_MS = 500;
/** The first that knows the skin and hasn't it yet takes it. */
const SKIN_SYSTEMS = [systems.ride, systems.magicweapon, systems.outfit, systems.back];

/** The player's collectibles and what he has given to be appraised, as the server told it last. */
export class CollectionModel {
  static get instance(): CollectionModel {
    return ModulesUtil.getInstance(CollectionModel);
  }

  readonly huanhuaList = new Map<number, CollectionRecord>();
  /** The power of all collectibles. */
  fighting = 0;
  attrAll: readonly AttrPair[] = [];
  /** Null until the server has told it. */
  _identifyArry: readonly SlotRecord[] | null = null;
  _level = 0;
  /** So much of an appraisal one payment saves. */
  _speedTime = 0;
  _nullNum = 0;
  _nowItem: SlotRecord | null = null;
  /** What waits for its appraisal. */
  _items: readonly number[] = [];
  /** The collectible that activates itself next. */
  _id = 0;
  private owned: OwnedCollections | null = null;

  reset(): void {
    timer.clearOwner(this);
  }

  // ---- what the server tells

  dataInit([owned, slots, , , , [level, speedMs]]: CollectionData): void {
    this._identifyArry = slots;
    this._level = level;
    this._speedTime = speedMs;
    this._nullNum = slots.filter(([, , itemId]) => itemId === 0).length;
    this._nowItem = slots.findLast(([state, , , end]) => state === SlotState.running && end !== 0) ?? null;
    this._items = slots.flatMap(([state, , itemId]) => (state === SlotState.waiting && itemId > 0 ? [itemId] : []));
    this.InitializeFaZhen(owned);
    this.checkRP();
    this.attrAll = owned[3] ?? this.attrAll;
    GlobalData.dispatcher.event("COLLECTION_UPDATE");
  }

  InitializeFaZhen(owned: OwnedCollections): void {
    this.owned = owned;
    this.huanhuaList.clear();
    for (const record of owned[1]) this.huanhuaList.set(record[0], record);
    this.fighting = owned[2];
  }

  levelUp(): void {
    GlobalData.dispatcher.event("COLLECTION_LEVELUP");
  }

  // ---- what others ask

  getSkinInfoById(showId: number): CollectionRecord | null | undefined {
    return this.owned ? (this.huanhuaList.get(showId) ?? null) : undefined;
  }

  getActiveSkinCount(): number {
    return this.huanhuaList.size;
  }

  getShenjia(): number {
    return AttrUtil.getAttrValueByType(WORTH, this.attrAll);
  }

  /** The place among its kind's groups of what an item activates; -1 for none. */
  panDuanpingzhi(itemId: number): number {
    const group = collectionSkinCfg.instance.getpingZhiBayShowId(itemId);
    return group === null ? -1 : (group - 1) % GROUPS_OF_KIND;
  }

  getSkinCfgByTypeWithCondition(group: number) {
    return collectionSkinCfg.instance.getSkinCfgByType(group);
  }

  /** What the player holds and can have appraised; of one kind, or with 0 of all. */
  getListData(key: number): number[] {
    const ids = collectionIdentifyCfg.instance.getIds();
    const wanted = key > 0 ? (ids.get(key) ?? []) : [...ids.values()].flat();
    return wanted.filter((id) => getPropCountById(id) > 0);
  }

  /** Whether the bag holds what it costs to activate it or to give it a star. */
  canActiveByShowID(showId: number): boolean {
    const [itemId = 0, count = 0] = this.rowOf(showId)?.items ?? [];
    return itemId > 0 && BagModel.instance.getItemCountById(itemId) >= count;
  }

  getActiveAtttBySKinId(showId: number): AttrPair[] {
    const [, star = 0, , refines = []] = this.getSkinInfoById(showId) ?? [];
    let attrs: AttrPair[] = collectionSkinCfg.instance.getSkinAttr(this.rowOf(showId), star);
    for (const [type, level] of refines) {
      attrs = calcAttr(attrs, AppearanceRefineCfg.instance.getCfgByTypeAndLv(showId, type, level)?.attrs ?? []);
    }
    return attrs.sort(([a], [b]) => a - b);
  }

  /** What the tip of the item tells that activates a collectible. */
  getItemTipInfo(showId: number): TipModel | null {
    const row = this.rowOf(showId);
    if (!row) return null;
    const owned = this.getSkinInfoById(showId)?.[1] ?? 0;
    const star = owned || 1;
    const attrs = collectionSkinCfg.instance.getSkinAttr(row, star);
    return {
      attrs,
      showId: row.collectionId,
      power: row.fighting * star,
      shenjia: AttrUtil.getAttrValueByType(WORTH, attrs),
      type: TIP_TYPE,
      isActive: owned > 0,
      starLv: owned,
      itemId: row.items[0] ?? 0,
    };
  }

  private rowOf(showId: number) {
    return collectionSkinCfg.instance.getHuanhuaCfgByIdAndLev(showId, 0);
  }

  // ---- red points

  checkRP(): void {
    const light = (name: RedPoint, isLit: boolean): void => RedPointCtrl.instance.setRPProperty(name, isLit);
    light("collectionRP", this._identifyArry?.some(([state]) => state === SlotState.done) ?? false);
    if (!this._identifyArry) return;
    const cfg = collectionSkinCfg.instance;
    const lit = [...cfg.getGroup().keys()].filter((group) =>
      cfg.getSkinCfgByType(group).some(({ collectionId }) => this.canActiveByShowID(collectionId)),
    );
    for (const group of cfg.getGroup().keys()) light(groupRedPoint(group), lit.includes(group));
    const [attributes, awards, peculiar] = kinds;
    for (const kind of [attributes, peculiar])
      light(
        kind.redPoint,
        lit.some((group) => kindOf(group) === kind),
      );
    light(awards.redPoint, false);
    light("collectionLvUpRP", this.canRaiseLevel());
    light("collectionAddRP", this._nullNum > 0 && this.getListData(0).length > 0);
  }

  /** Lights only when something would be left over. */
  private canRaiseLevel(): boolean {
    const [cost] = collectionIdentifyLevelCfg.instance.getCfg(this._level)?.items ?? [];
    return !!cost && FuncOpenModel.instance.getFuncIsOpen(APPRAISAL_LEVEL) && getPropCountById(cost[0]) > cost[1];
  }

  // ---- what activates itself

  /** Hears of every item that the player has just gained. */
  autoActive([itemId, count]: ItemRecord): void {
    const row = SELF_ACTIVATING.includes(itemId) ? this.rowOf(itemId) : null;
    if (row && count >= (row.items[1] ?? 0) && !this.getSkinInfoById(itemId)) {
      this._id = itemId;
      timer.after(ACTIVATE_AFTER_MS, this, this.active);
    }
    if (BlendCfg.instance.getIntParam(SELF_ACTIVATING_SKINS)?.includes(itemId)) this.activateSkin(itemId, count);
  }

  active(): void {
    collectionCtrl.instance.RiseCollectionLevel(this._id);
  }

  private activateSkin(itemId: number, count: number): void {
    const showId = ItemMaterialCfg.instance.getItemCfgById(itemId)?.params[0] ?? 0;
    const system = SKIN_SYSTEMS.find(({ skins, skinFuncID }) => {
      const row = skins.instance.getHuanhuaCfgByIdAndLev(showId, 0);
      return row && count >= (row.items[1] ?? 0) && !memberOf(skinFuncID)?.model.getSkinInfoById(showId);
    });
    if (system) memberOf(system.skinFuncID)?.addRideSkin(showId);
  }
}
