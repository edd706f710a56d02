import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import type { AttrPair } from "../../utils/attr/attributes";
import { BagModel } from "../bag/BagModel";
import { AttrUtil, calcAttr } from "../common/AttrUtil";
import { getItemSubTypeById, getItemTypeById } from "../common/itemIds";
import { getItemQualityById } from "../common/items";
import { type CompanionCfg, type Member, type MemberStar, POSITIONS } from "../config/CompanionCfg";
import type { TipModel } from "../item/tipModels";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { CompanionKind } from "./CompanionKind";
import type { EquipEntry, MemberHead, Points, PositionEntry, SuitEntry, TalentEntry } from "./messages";
import {
  type Equip,
  emptyPosition,
  equipOf,
  type Position,
  positionOf,
  type Suit,
  suitOf,
  type Talents,
  talentOf,
} from "./records";

const MATERIAL = 1;
const MATERIAL_BAG = 8;
const WORTH = 184;
const PLAIN_SLOTS = 3;
const FOURTH_SLOT = 4;

/** What keeps a talent from rising. */
export const Obstacle = { none: 0, points: 1, top: 2, other: 3 } as const;
export type Obstacle = (typeof Obstacle)[keyof typeof Obstacle];

export interface PowerAttr {
  readonly power: number;
  readonly attr: readonly AttrPair[];
}

const held = (itemId: number): number => BagModel.instance.getItemCountById(itemId);
const holds = ([itemId = 0, count = 0]: readonly number[]): boolean => held(itemId) >= count;
const sumOf = (lists: readonly (readonly AttrPair[])[]): AttrPair[] => lists.reduce<AttrPair[]>(calcAttr, []);

/** What the server last told of the partners or the pets, and what can be done with them now. */
export abstract class CompanionModel<M extends MemberHead = MemberHead> {
  /** Of all members together. */
  attrAll: readonly AttrPair[] = [];
  protected positions: readonly Position[] | null = null;
  protected _members: readonly M[] | null = null;
  private equips: readonly Equip[] = [];
  private suits: readonly Suit[] = [];
  private talentPoints: Points | null = null;
  talents: Talents = new Map();

  constructor(readonly kind: CompanionKind<M>) {}

  get cfg(): CompanionCfg {
    return this.kind.cfg.instance;
  }

  // ---- what the server tells

  setGroupData(entries: readonly PositionEntry[]): void {
    this.positions = entries.map(positionOf).sort((a, b) => a.groupType - b.groupType);
    GlobalData.dispatcher.event(this.kind.events.positions, [this.positions]);
    this.checkRP();
  }

  setListData(members: readonly M[]): void {
    this._members = members;
    this.attrAll = sumOf(members.map(([, , , attrs]) => attrs));
    this.tellMembers();
    this.checkRP();
  }

  protected abstract tellMembers(): void;

  setEquipRes(equips: readonly EquipEntry[], suits: readonly SuitEntry[]): void {
    this.equips = equips.map(equipOf);
    this.suits = suits.map(suitOf);
    GlobalData.dispatcher.event(this.kind.events.equips, [this.equips, this.suits]);
    this.checkUpEquipRP();
  }

  setTalentRes([nodes, points]: readonly [nodes: readonly TalentEntry[], points: Points]): void {
    this.talents = new Map(nodes.map((node) => [node[0], talentOf(node)]));
    this.updateTalentPointspoints(points);
    this.checkTalentRP();
    GlobalData.dispatcher.event(this.kind.events.talents, [this.talents]);
  }

  /** Tells what has been gained since the last time. */
  updateTalentPointspoints(points: Points): void {
    const before = new Map(this.talentPoints);
    const gains = points.flatMap(([itemId, count]) => {
      const gain = count - (before.get(itemId) ?? count);
      return gain > 0 ? [[itemId, gain, 0, null] as const] : [];
    });
    if (gains.length > 0) DropNoticeManager.instance.addItems(gains);
    this.talentPoints = points;
  }

  // ---- who there is

  /** Null while the server hasn't told of any position. */
  getGroupDataByGroup(type: number): Position | null {
    if (!this.positions) return null;
    return this.positions.find(({ groupType }) => groupType === type) ?? emptyPosition(type);
  }

  /** Null before the first list has come. */
  get members(): readonly M[] | null {
    return this._members;
  }

  getData(id: number): M | null {
    return this._members?.find(([occ]) => occ === id) ?? null;
  }

  /** 0 for who isn't owned. */
  getStar(id: number): number {
    return this.getData(id)?.[1] ?? 0;
  }

  /** Where a member stands; 0 for nowhere. */
  getPositionOf(id: number): number {
    return this.positions?.find(({ groupMember }) => groupMember === id)?.groupType ?? 0;
  }

  getMembersOf(type: number): readonly Member[] {
    return this.cfg.membersArr[type - 1] ?? [];
  }

  getTotalPower(): number {
    return (this._members ?? []).reduce((sum, [, , power]) => sum + power, 0);
  }

  getTotalNum(): number {
    return this._members?.length ?? 0;
  }

  getShenjia(): number {
    return AttrUtil.getAttrValueByType(WORTH, this.attrAll);
  }

  // ---- stars

  /** Whether the bag pays a star of a member; star 1 is the activation. */
  checkCanUpStar(id: number, star: number): boolean {
    const row = this.cfg.getStarCfg(id, star);
    if (!row) return false;
    if (row.actItem.length > 0) return holds(row.actItem);
    return row.awake.every(([quality, count]) => this.countMaterials(quality) >= count);
  }

  /** The materials of a quality that awakening can take. */
  private countMaterials(quality: number): number {
    return this.getMaterials().reduce(
      (sum, [itemId, count]) => (getItemQualityById(itemId) === quality ? sum + count : sum),
      0,
    );
  }

  /** All records of awakening materials. */
  getMaterials(): readonly (readonly [itemId: number, count: number, ...more: unknown[]])[] {
    const records = BagModel.instance.getItemsByBagId(MATERIAL_BAG) ?? [];
    return records.filter(([id]) => getItemTypeById(id) === MATERIAL && getItemSubTypeById(id) === this.kind.materials);
  }

  /** The first of a type who isn't owned and can be activated with an item. */
  getItemsByGroups(type: number): Member | null {
    return this.getMembersOf(type).find(({ occ }) => this.getStar(occ) === 0 && this.canBuyStar(occ, 1)) ?? null;
  }

  /** Whether a star is bought with an item, and the bag has it. */
  protected canBuyStar(id: number, star: number): boolean {
    const item = this.cfg.getStarCfg(id, star)?.actItem ?? [];
    return item.length > 0 && holds(item);
  }

  /** The first of a type who can take the next star now. */
  abstract getItemsCanUpStarGroups(type: number): Member | null;

  getPowerAttrStar(id: number): PowerAttr & { readonly isActive: boolean } {
    const own = this.getData(id);
    if (own) return { power: own[2], attr: own[3], isActive: true };
    const first = this.cfg.getStarCfg(id, 1);
    return { power: first?.fighting ?? 0, attr: this.cfg.getSkinAttr(first, 1), isActive: false };
  }

  /** What the tip of an item tells of the member whom it activates. */
  getItemTipInfo(id: number): TipModel | null {
    const member = this.cfg.getCfgByOccId(id);
    const owned = this.getStar(id);
    const star = owned || 1;
    const row: MemberStar | null = this.cfg.getStarCfg(id, star);
    if (!member || !row) return null;
    const attrs = this.cfg.getSkinAttr(row, star);
    return {
      attrs,
      showId: member.showId,
      power: this.cfg.getSkinPower(row, star),
      shenjia: AttrUtil.getAttrValueByType(WORTH, attrs),
      type: this.kind.functions.stars,
      isActive: owned > 0,
      starLv: owned,
      itemId: 0,
    };
  }

  // ---- positions

  /** What a position still waits for; "" for one where somebody can stand. */
  getPositionTip(_type: number): string {
    return "";
  }

  /** Whether somebody stands there who could take another level. */
  protected hasNextLevel(type: number, _level: number): boolean {
    return (this.getGroupDataByGroup(type)?.groupMember ?? 0) > 0;
  }

  checkGroupCanLevelUp(type: number, level: number): boolean {
    const row = this.cfg.getLevelCfg(type, level);
    if (!row || !this.hasNextLevel(type, level)) return false;
    if (row.items.length > 0 && holds(row.items)) return true;
    return row.speItems.length > 0 && row.speItems.every(holds);
  }

  /** Whether the bag fills what is left of the level. */
  checkGroupCanLevelUpOneKey(type: number, level: number): boolean {
    const row = this.cfg.getLevelCfg(type, level);
    if (!row || !this.hasNextLevel(type, level) || row.items.length === 0) return false;
    const [itemId = 0, count = 1, exp = 0] = row.items;
    return (held(itemId) / count) * exp >= row.nextNeedExp - (this.getGroupDataByGroup(type)?.groupExp ?? 0);
  }

  /** The position where a member could stand now; 0 for none. */
  abstract checkCanBattle(id: number): number;

  /** Who should stand at the positions from 1 on; 0 where nobody better is there. */
  abstract getReplaceBattleList(): readonly [number, number, number];

  // ---- divine equipment

  getEquip(id: number, slot: number): Equip | null {
    return this.equips.find((equip) => equip.occ === id && equip.slot === slot) ?? null;
  }

  /** Whether the bag completes the next star of a slot. */
  checkCanUpEquipSlot(id: number, slot: number): boolean {
    const row = this.cfg.getEquipCfg(id, slot);
    const { star = 0, curCount = 0 } = this.getEquip(id, slot) ?? {};
    return !!row && star < row.star && holds([row.costItemId, row.needCount - curCount]);
  }

  /** Only who is owned can be dressed. */
  checkCanUpEquip(id: number): boolean {
    return this.getStar(id) > 0 && this.cfg.getEquipCfgs(id).some(({ slot }) => this.checkCanUpEquipSlot(id, slot));
  }

  getEquipSuitStar(id: number): readonly [star: number, isTop: boolean] {
    const own = this.equips.filter(({ occ }) => occ === id);
    const needed = this.cfg.getEquipCfg(id, FOURTH_SLOT) ? FOURTH_SLOT : PLAIN_SLOTS;
    const isTop = own.length > 0 && own.every(({ slot, star }) => star === this.cfg.getEquipCfg(id, slot)?.star);
    return [own.length < needed ? 0 : Math.min(...own.map(({ star }) => star)), isTop];
  }

  getPowerAttrEquip(id: number): PowerAttr {
    const own = this.equips.filter(({ occ }) => occ === id);
    return {
      power: own.reduce((sum, { fighting }) => sum + fighting, 0),
      attr: sumOf(own.flatMap(({ attr, actAttr }) => [attr, actAttr])),
    };
  }

  /** What a slot gives now, or with its first star. */
  getEquipTip(id: number, slot: number): readonly AttrPair[] {
    const own = this.getEquip(id, slot);
    const row = this.cfg.getEquipCfg(id, slot);
    return sumOf(own && own.star > 0 ? [own.attr, own.actAttr] : [row?.attrs ?? [], row?.actAttrs ?? []]);
  }

  // ---- talents

  getPetTalentPoint(itemId: number): number {
    return this.talentPoints?.find(([id]) => id === itemId)?.[1] ?? 0;
  }

  checkCanUpTalent(slotId: number): Obstacle {
    const next = this.cfg.getTalentCfg(slotId, (this.talents.get(slotId)?.level ?? 0) + 1);
    if (!next) return Obstacle.top;
    const isReady = next.reqId === 0 || (this.talents.get(next.reqId)?.level ?? -1) >= next.reqLevel;
    if (!isReady) return Obstacle.other;
    const [itemId = 0, needed = 0] = next.costItemId;
    return this.getPetTalentPoint(itemId) >= needed ? Obstacle.none : Obstacle.points;
  }

  // ---- red points

  abstract checkRP(): void;

  /** Lights the point of each position for which something holds. */
  protected lightEach(names: readonly RedPoint[], isLit: (type: (typeof POSITIONS)[number]) => boolean): void {
    for (const type of POSITIONS) RedPointCtrl.instance.setRPProperty(names[type - 1] ?? "", isLit(type));
  }

  checkUpLevelRP(): void {
    const { battle, level, active } = this.kind.redPoints;
    const redPoints = RedPointCtrl.instance;
    redPoints.setRPProperty(
      battle,
      this.getReplaceBattleList().some((id) => id > 0),
    );
    for (const { groupType, groupLevel, groupMember } of this.positions ?? []) {
      redPoints.setRPProperty(level[groupType - 1] ?? "", this.checkGroupCanLevelUp(groupType, groupLevel));
      const canActivate = groupMember === 0 && this.getItemsByGroups(groupType) !== null;
      redPoints.setRPProperty(active[groupType - 1] ?? "", canActivate);
    }
  }

  checkUpStarRP(): void {
    this.lightEach(this.kind.redPoints.star, (type) =>
      this.getMembersOf(type).some(({ occ }) => this.hasStarNews(occ)),
    );
  }

  /** Whether the star-up page has something to do for a member. */
  hasStarNews(id: number): boolean {
    return this.checkCanUpStar(id, this.getStar(id) + 1);
  }

  checkUpEquipRP(): void {
    this.lightEach(this.kind.redPoints.equip, (type) =>
      this.getMembersOf(type).some(({ occ }) => this.checkCanUpEquip(occ)),
    );
  }

  checkTalentRP(): void {
    this.lightEach(this.kind.redPoints.talent, (type) =>
      (this.cfg.talentArr[type - 1] ?? []).some((slotId) => this.checkCanUpTalent(slotId) === Obstacle.none),
    );
  }
}
