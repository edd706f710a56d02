/*
 * Holds the player's star-signs and answers what can be raised, awakened, refined or claimed for
 * partners. Members, positions, equipment and talents live in the shared companion model;
 * star-signs are kept here and replaced, never changed in place. Incoming data updates the state
 * and then fires events from which views redraw. The same checks feed the red points, the views
 * and the controller, so a changed rule shows in all of them.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { AttrPair } from "../../utils/attr/attributes";
import { BagModel } from "../bag/BagModel";
import { calcAttr } from "../common/AttrUtil";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { perPosition } from "../companion/CompanionKind";
import { CompanionModel, type PowerAttr } from "../companion/CompanionModel";
import type { Member } from "../config/CompanionCfg";
import { DataCfg } from "../config/DataCfg";
import { PartnerCfg } from "../config/PartnerCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { FortuneEntry, FortuneRaised, PartnerRecord } from "./messages";
import { partners } from "./partners";

/** A star-sign of a crest; slot 0 is the main one. */
export interface Fortune {
  readonly crestId: number;
  readonly slot: number;
  readonly level: number;
  /** Items paid toward the next level. */
  readonly curCount: number;
  readonly fighting: number;
  readonly attr: readonly AttrPair[];
}

export const FORTUNE_RED_POINTS = perPosition("partnerFortune");
export const AWAKEN_RED_POINT = "partnerAwaken";
export const CORE_RED_POINT = "partnerLevelUp";

export class PartnerModel extends CompanionModel<PartnerRecord> {
  static get instance(): PartnerModel {
    return ModulesUtil.getInstance(PartnerModel);
  }

  private fortunes: readonly Fortune[] = [];

  constructor() {
    super(partners);
  }

  override get cfg(): PartnerCfg {
    return PartnerCfg.instance;
  }

  protected tellMembers(): void {
    // Before any partners have arrived listeners get an empty list, not null.
    GlobalData.dispatcher.event("PARTNER_LIST", [this.members ?? []]);
  }

  /** The level of a partner's refined core. */
  getLv(id: number): number {
    // The core level is the tenth value of the record; a partner who isn't owned has 0.
    return this.getData(id)?.[9] ?? 0;
  }

  // ---- who stands where: each at the position of the own type

  checkCanBattle(id: number): number {
    const type = this.cfg.getCfgByOccId(id)?.groupType ?? 0;
    return this.positions?.some(({ groupType, groupMember }) => groupType === type && groupMember === 0) ? type : 0;
  }

  /**
   * Names the strongest owned partner for each of the three positions, or 0 where nothing needs to
   * change.
   */
  getReplaceBattleList(): readonly [number, number, number] {
    const best = (type: number): number => {
      const own = (this.members ?? []).filter(([id]) => this.cfg.getCfgByOccId(id)?.groupType === type);
      // Compares the third value of the records. On a tie the earlier one stays, so powers of 500,
      // 700 and 700 pick the second partner.
      const strongest = own.reduce<PartnerRecord | null>((top, each) => (top && top[2] >= each[2] ? top : each), null);
      const id = strongest?.[0] ?? 0;
      // 0 when the strongest already stands there, and also when the player owns nobody of that
      // type.
      return this.getGroupDataByGroup(type)?.groupMember === id ? 0 : id;
    };
    return [best(1), best(2), best(3)];
  }

  // ---- stars, stories, awakening

  getItemsCanUpStarGroups(type: number): Member | null {
    // Asks about the star after the current one: a partner at star 2 is checked for star 3.
    return this.getMembersOf(type).find(({ occ }) => this.checkCanUpStar(occ, this.getStar(occ) + 1)) ?? null;
  }

  getItemsStoryCanAwardGroups(type: number): Member | null {
    return this.getMembersOf(type).find(({ occ }) => this.checkPartnerStoryCanAward(occ)) ?? null;
  }

  checkPartnerStoryCanAward(id: number): boolean {
    const own = this.getData(id);
    if (!own) return false;
    const [, star, , , , , claimed] = own;
    // Each star pays on its own. At star 3 with 1 and 2 claimed, the award of star 3 still counts,
    // while that of star 4 doesn't yet.
    return this.cfg.getStarStoryAwardCfgByOcc(id).some((row) => row.star <= star && !claimed.includes(row.star));
  }

  /**
   * An unclaimed story award counts as star news too, though no star can be raised.
   */
  override hasStarNews(id: number): boolean {
    return super.hasStarNews(id) || this.checkPartnerStoryCanAward(id);
  }

  isAwakenId(id: number): RowOf<"partner_awaken"> | null {
    return DataCfg.getCfgById("partner_awaken", id);
  }

  canAwaken(id: number): boolean {
    // The star is the second value and the awakened mark the eighth; a partner who isn't owned
    // gets 0 for both and fails the star check.
    const [, star = 0, , , , , , awakened = 0] = this.getData(id) ?? [];
    const row = this.isAwakenId(id);
    return row !== null && star > 0 && awakened === 0 && star >= row.condition;
  }

  /** Whether the core can be refined by another level; it never gets ahead of the star. */
  checkCanRefine(id: number): boolean {
    const row = DataCfg.getCfgById("partner_lianhua", id);
    const [itemId = 0, count = 0] = row?.actItem ?? [];
    const star = this.getStar(id);
    // The star must be strictly higher: at star 3 a core of level 2 can still be refined, one of
    // level 3 can't. The items for it must be in hand as well.
    return row !== null && star > 0 && star > this.getLv(id) && getPropCountById(itemId) >= count;
  }

  // ---- star-signs

  setPartnerFortuneRes([entries]: readonly [entries: readonly FortuneEntry[]]): void {
    // The message is the complete list, so signs missing from it are dropped.
    this.fortunes = entries.map(([crestId, slot, level, curCount, fighting, attr]) => ({
      crestId,
      slot,
      level,
      curCount,
      fighting,
      attr,
    }));
    // Has to come before the event, because the star-sign page picks its position by these red
    // points when it hears it.
    this.checkFortuneRP();
    GlobalData.dispatcher.event("PARTNER_FORTUNE_LIST", [this.fortunes]);
  }

  setPartnerFortuneUpRes(raised: FortuneRaised): void {
    const [code, crestId, slot, level, curCount] = raised;
    if (code > 0) return;
    // Only level and count are new here; power and attributes stay as they were until the next
    // full list. A sign without an entry isn't added.
    this.fortunes = this.fortunes.map((each) =>
      each.crestId === crestId && each.slot === slot ? { ...each, level, curCount } : each,
    );
    GlobalData.dispatcher.event("PARTNER_FORTUNE_LIST", [this.fortunes]);
    GlobalData.dispatcher.event("PARTNER_FORTUNE_UP", raised);
  }

  /** The crests of a position. */
  getPartnerFortuneList(type: number): readonly number[] {
    // Positions count from 1, the config list from 0; an unknown position has no crests.
    return this.cfg.getCfgPartnerFortuneIDList()[type - 1] ?? [];
  }

  getFortuneData(crestId: number, slot: number): Fortune | null {
    return this.fortunes.find((each) => each.crestId === crestId && each.slot === slot) ?? null;
  }

  private subSignsOf(crestId: number): readonly { readonly slot: number }[] {
    // Drops the first slot of the config list, which is taken to be the main sign.
    return this.cfg.getCfgPartnerFortuneSlotList(crestId).slice(1);
  }

  /** The level that all sub-signs have reached, how many are above it, and how many there are. */
  getFortuneLowLvl(crestId: number): readonly [lowest: number, above: number, count: number] {
    // A sub-sign without an entry counts as level 0, so one sign not yet activated holds the
    // common level at 0.
    const levels = this.subSignsOf(crestId).map(({ slot }) => this.getFortuneData(crestId, slot)?.level ?? 0);
    // Without sub-signs the lowest level is -1, which also keeps the main sign from rising, as
    // even level 0 isn't below it.
    const lowest = levels.length > 0 ? Math.min(...levels) : -1;
    return [lowest, levels.filter((level) => level > lowest).length, levels.length];
  }

  /** The main star-sign never rises above the weakest sub-sign. */
  checkPartnerCanUpFortuneSlot(crestId: number, slot: number): boolean {
    const row = this.cfg.getFortuneCfg(crestId, slot);
    const { level = 0, curCount = 0 } = this.getFortuneData(crestId, slot) ?? {};
    // Refuses signs without config, signs at their top level, and a main sign level with the
    // weakest sub-sign. With sub-signs at 3 and 4, a main sign at 2 may rise but one at 3 may not.
    if (!row || level >= row.level || (slot === 0 && level >= this.getFortuneLowLvl(crestId)[0])) return false;
    // What is already paid counts: with 10 needed and 4 paid, 6 in the bag are enough.
    return BagModel.instance.getItemCountById(row.costItemId) >= row.needCount - curCount;
  }

  /** Whether a sub-sign can rise or, unless only they are asked for, the main star-sign. */
  checkPartnerCanUpFortune(crestId: number, withMain = true): boolean {
    const canRise = ({ slot }: { readonly slot: number }): boolean => this.checkPartnerCanUpFortuneSlot(crestId, slot);
    return this.subSignsOf(crestId).some(canRise) || (withMain && canRise({ slot: 0 }));
  }

  getPartnerPowerAttrFortune(crestId: number): PowerAttr {
    const own = this.fortunes.filter((each) => each.crestId === crestId);
    // Adds up power and attributes over all signs of the crest, the main one included; a crest
    // without entries gives 0 and an empty list.
    return {
      power: own.reduce((sum, { fighting }) => sum + fighting, 0),
      attr: own.reduce<readonly AttrPair[]>((sum, { attr }) => calcAttr(sum, attr), []),
    };
  }

  /** What a star-sign gives now, or with its first level. */
  getPartnerFortuneTipDataByID(crestId: number, slot: number): readonly AttrPair[] {
    return this.getFortuneData(crestId, slot)?.attr ?? this.cfg.getFortuneCfg(crestId, slot)?.attrs ?? [];
  }

  // ---- red points

  checkRP(): void {
    this.checkUpLevelRP();
    this.checkUpStarRP();
    this.checkUpEquipRP();
    this.checkFortuneRP();
    this.checkTalentRP();
    this.checkAwakenRP();
  }

  checkFortuneRP(): void {
    // One light per position, on as soon as any of its crests has a sign that can rise.
    this.lightEach(FORTUNE_RED_POINTS, (type) =>
      this.getPartnerFortuneList(type).some((crestId) => this.checkPartnerCanUpFortune(crestId)),
    );
  }

  checkAwakenRP(): void {
    const owned = (this.members ?? []).map(([id]) => id);
    // The checks are passed as bare methods and would lose `this`, so `call` gives it back.
    const isAny = (can: (id: number) => boolean): boolean => owned.some((id) => can.call(this, id));
    RedPointCtrl.instance.setRPProperty(CORE_RED_POINT, isAny(this.checkCanRefine));
    RedPointCtrl.instance.setRPProperty(AWAKEN_RED_POINT, isAny(this.canAwaken));
  }

  // ---- what all companions have, by the names for partners

  readonly getPartnerDataByPartnerID = this.getData;
  /**
   * These names refer to the same functions as the shared ones, read once when the instance is
   * made. They aren't bound here, so call them on the model instead of passing them on alone.
   */
  readonly setPartnerTalentRes = this.setTalentRes;
  readonly getPartnerEquip = this.getEquip;
  readonly getPartnerTotalPower = this.getTotalPower;
  readonly getPartnerTotalNum = this.getTotalNum;
}
