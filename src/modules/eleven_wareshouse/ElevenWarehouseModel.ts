import type { SetMember } from "../../../content/tables/eleven_warehouse";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { worthOf } from "../common/worth";
import { ElevenWarehouseCfg, type SetLevel } from "../config/ElevenWarehouseCfg";
import type { Skin } from "../config/SkinCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { memberOf } from "../ride/members";
import { ElevenWarehouseCtrl } from "./ElevenWarehouseCtrl";
import { ElevenWarehouseUtil, SetKind, WAREHOUSE } from "./ElevenWarehouseUtil";
import { memberStars } from "./memberStars";
import { FINISHED, LIGHTING, LIT, READY, REWARD_WAITS, type SetRecord } from "./messages";
import { isWardrobeSet, levelOf, type Member, memberAs, membersOf, wardrobeSystems } from "./setMembers";

/** Sets of these ids count otherwise. */
const OTHER_SETS = 5;
const MEMBERS_OF_SUIT = 3;

/** The sets that the player completes with what he has collected: as the server has told them last. */
export class ElevenWarehouseModel {
  static get instance(): ElevenWarehouseModel {
    return ModulesUtil.getInstance(ElevenWarehouseModel);
  }

  /** By sets. Those that nobody has begun have no record. */
  readonly _AllDate = new Map<number, SetRecord>();

  private get cfg(): ElevenWarehouseCfg {
    return ElevenWarehouseCfg.instance;
  }

  take(records: readonly SetRecord[]): void {
    for (const record of records) this._AllDate.set(record[0], record);
    this.checkRP2();
  }

  // ---- where a set stands

  /** The level that is worked on; 0 where there is none. */
  getkeyidbyid(setId: number): number {
    const level = this._AllDate.get(setId)?.[3] ?? 1;
    return this.cfg.getCfgByID(setId).find(({ keyId }) => levelOf(keyId) === level)?.keyId ?? 0;
  }

  getCurrentRow(setId: number): SetLevel | null {
    return this.cfg.getCfgByKeyId(this.getkeyidbyid(setId));
  }

  getDatabykeyid(keyId: number): SetRecord | undefined {
    return this._AllDate.get(this.cfg.getCfgByKeyId(keyId)?.Id ?? 0);
  }

  getRewardState(keyId: number): number {
    const [, state = LIGHTING, , level = 1] = this.getDatabykeyid(keyId) ?? [];
    if (levelOf(keyId) < level) return FINISHED;
    return levelOf(keyId) === level ? state : LIGHTING;
  }

  /** How many rewards of a set wait to be claimed. */
  gekRewredCountbyid(setId: number): number {
    return this.cfg.getCfgByID(setId).filter(({ keyId }) => this.getRewardState(keyId) === REWARD_WAITS).length;
  }

  /** The state of a member at a level: above 1 it is lit. */
  getActiveprogressById2(keyId: number, memberId: number): number {
    const [, , , level = 1, members = []] = this.getDatabykeyid(keyId) ?? [];
    if (levelOf(keyId) !== level) return levelOf(keyId) < level ? LIT : 0;
    return members.find(([id]) => id === memberId)?.[1][0] ?? 0;
  }

  getActiveprogressById3(keyId: number, memberId: number): boolean {
    return this.getActiveprogressById2(keyId, memberId) < LIT;
  }

  /** How many members of a level count. */
  getActiveprogress(keyId: number): number {
    const row = this.cfg.getCfgByKeyId(keyId);
    if (row && [FINISHED, REWARD_WAITS].includes(this.getRewardState(keyId))) return row.targetNum;
    const record = this.getDatabykeyid(keyId);
    if (!record) return 0;
    const [id, state, lit, reached] = record;
    const level = levelOf(keyId);
    if (Math.floor(id / 10_000) === OTHER_SETS)
      return level === (state === REWARD_WAITS ? reached : reached + 1) ? lit : 0;
    return level === reached ? lit : 0;
  }

  /** The same of the wardrobe, where members count as soon as the player has them; nothing for a broken row. */
  getActiveprogressYigui(keyId: number): number | undefined {
    const row = this.cfg.getCfgByKeyId(keyId);
    if (row && [FINISHED, REWARD_WAITS].includes(this.getRewardState(keyId))) return row.targetNum;
    const entries = row?.conditionParam.slice(0, MEMBERS_OF_SUIT) ?? [];
    if (!row || entries.length < MEMBERS_OF_SUIT || row.jump.length < MEMBERS_OF_SUIT) return undefined;
    return this.getPro_yigui(entries);
  }

  /** The power of all levels that count. */
  getFight(setId: number): number {
    const record = this._AllDate.get(setId);
    if (!record) return 0;
    const [, state, , reached] = record;
    const counts = ({ keyId }: SetLevel): boolean =>
      levelOf(keyId) < reached || (levelOf(keyId) === reached && state >= READY);
    const levels = this.cfg.getCfgByID(setId).filter(counts);
    return levels.reduce((sum, { attr }) => sum + worthOf(attr), 0);
  }

  // ---- what the player has of it

  /** Whether the player has what the level wants, and has not lit it yet. */
  canLight(row: SetLevel, { id, star }: Member): boolean {
    const owned = memberStars.get(row.conType)?.starOf(id) ?? 0;
    return owned > 0 && owned >= star && this.getActiveprogressById3(row.keyId, id);
  }

  private canLightAny(row: SetLevel): boolean {
    return membersOf(row).some((member) => this.canLight(row, member));
  }

  /** How many of these members of the wardrobe the player has at their stars. */
  getPro_yigui(entries: readonly SetMember[]): number {
    return entries.filter(([funcId, [showId = 0, star = 0]]) => {
      const owned = this.getFashionStarKv(funcId, showId);
      return owned > 0 && owned >= star;
    }).length;
  }

  getFashionStarKv(funcId: number, showId: number): number {
    const system = wardrobeSystems[funcId];
    return (system && memberOf(system.skinFuncID)?.model.getSkinInfoById(showId)?.[1]) ?? 0;
  }

  getFashionCondition(entries: readonly SetMember[]): [all: boolean, reached: number, total: number] {
    const reached = entries.filter(([funcId, [showId = 0, star = 0]]) => this.getFashionStarKv(funcId, showId) >= star);
    return [reached.length >= entries.length, reached.length, entries.length];
  }

  /** The row of a skin that stands in the wardrobe. */
  getSkinCfg(showId: number, star: number): Skin | null {
    for (const { skins } of Object.values(wardrobeSystems)) {
      const row = skins.instance.getHuanhuaCfgByIdAndLev(showId, star);
      if (row) return row;
    }
    return null;
  }

  /** The sets of a group of the wardrobe. */
  getGroupItems(groupId: number): number[] {
    const rows = this.cfg.getCfgByType(ElevenWarehouseUtil[0].data_type).filter(({ group }) => group === groupId);
    return [...new Set(rows.map(({ Id }) => Id))];
  }

  // ---- red points

  checkRP2(): void {
    for (const { data_type, func, type_rpstr } of ElevenWarehouseUtil) {
      const isOpen = [WAREHOUSE, func].every((id) => FuncOpenModel.instance.getFuncIsOpen(id));
      const isLit = isOpen && this.cfg.getSetIds(data_type).some((setId) => this.checkRedStateById(setId));
      RedPointCtrl.instance.setRPProperty(type_rpstr, isLit);
    }
  }

  checkRedStateById(setId: number): boolean {
    const row = this.getCurrentRow(setId);
    if (!row || row.attr.length === 0) return false;
    const state = this.getRewardState(row.keyId);
    if (!isWardrobeSet(setId)) return state === READY || state === REWARD_WAITS || this.canLightAny(row);
    return state === READY ? this.canPay(row) : state === LIGHTING && this.getRedPointByID(setId)[0];
  }

  /** Whether all members of a set of the wardrobe wait to be lit, and how good the set is. */
  getRedPointByID(setId: number): [isReady: boolean, quality: number] {
    const row = this.getCurrentRow(setId);
    let [quality, count] = [1, 0];
    for (const [place, entry] of (row?.conditionParam ?? []).slice(0, MEMBERS_OF_SUIT).entries()) {
      const { id, star } = memberAs(setId, entry);
      const skin = this.getSkinCfg(id, star);
      if (!skin) continue;
      if (place === 0) quality = skin.quality;
      if (this.getActiveprogressById3(row?.keyId ?? 0, id)) count += this.getPro_yigui([entry]);
    }
    return [!!row && count >= row.conditionParam.length, quality];
  }

  /** Whether a group of the wardrobe has something to do, and in which set. */
  isGroupRed(groupId: number): [isRed: boolean, setId: number] {
    const found = this.getGroupItems(groupId).find((setId) => {
      const keyId = this.getkeyidbyid(setId);
      return keyId > 0 && (this.getRewardState(keyId) === READY || this.getRedPointByID(setId)[0]);
    });
    return found === undefined ? [false, -1] : [true, found];
  }

  /** Whether a collectible waits to be lit in its set. */
  checkCangpinRp(row: SetLevel): boolean {
    return row.conType === SetKind.collectible && this.canLightAny(row);
  }

  /** Whether the bag holds what the level costs. */
  canPay({ costitem: [cost] }: SetLevel): boolean {
    return !cost || BagModel.instance.getItemCountById(cost[0]) >= cost[1];
  }

  // ---- what the player asks for

  net_Rewared(keyId: number): void {
    console.debug("领奖回复", keyId);
    const notices = SystemNoticeManager.instance;
    const state = this.getRewardState(keyId);
    if (!this.cfg.getCfgByKeyId(keyId)) notices.addNotice("数据异常", true);
    else if (state === LIGHTING) notices.addNotice("没有激活,无法领取奖励");
    else if (state === FINISHED) notices.addNotice("奖励已领取");
    else ElevenWarehouseCtrl.instance.ReqElevenWarehouseAward(keyId);
  }

  /** Claims what waits in a set. */
  net_RewaredByGroup(setId: number): void {
    this.net_Rewared(this.getkeyidbyid(setId));
  }

  /** Activates a level whose members are all lit. */
  net_Active(keyId: number): void {
    if (this.getRewardState(keyId) === READY) ElevenWarehouseCtrl.instance.ReqElevenWarehouseLevelUp(keyId);
  }
}
