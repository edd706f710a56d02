import type { AttrPair } from "../../utils/attr/attributes";
import { BagModel } from "../bag/BagModel";
import { AttrUtil, calcAttr } from "../common/AttrUtil";
import type { AppearanceRankCfg } from "../config/appearanceTables";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { SkillActiveCfg } from "../config/SkillActiveCfg";
import type { Skin, SkinCfg } from "../config/SkinCfg";
import { AppearanceRefineCfg, type Refine } from "../config/SkinRefineCfg";
import { WindowManager } from "../core/WindowManager";
import { discountGiftFacts } from "../discountGift/facts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { isMet, type OpenCondGroups } from "../funcOpen/openConditions";
import { getItemTipModelInfo } from "../item/ItemUtil";
import type { TipModel } from "../item/tipModels";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { RenameModel } from "../rename/RenameModel";
import { memberOf } from "./members";
import type { AppearanceRecord, RankRecord, RefineRecord, SkinRecord } from "./messages";
import { REFINE_KINDS } from "./refineKinds";
import { skinGroupName, skinGroupRpName } from "./skinGroups";
import type { AppearanceSystem } from "./systems";

const NEW_APPEARANCE = 252;
const SILENCED = 1;
const SPEED = 171;
const WORTH = 184;
const SLOWEST = 420;
const FASTEST = 700;
export const STARS_OF_RANK = 10;

/**
 * One appearance system: its ranks, its skins with their stars and refines, and the worn one. Everything is as the
 * server told it last.
 */
export abstract class RideCommonModel {
  readonly system: AppearanceSystem;
  readonly _cfgSkin: SkinCfg;
  readonly _cfgRank: AppearanceRankCfg;
  readonly _cfgRefine = AppearanceRefineCfg.instance;
  /** Null until the server has told it, as the skins. */
  rank: RankRecord | null = null;
  /** The fight value of the ranks. */
  fighting = 0;
  readonly huanhuaList = new Map<number, SkinRecord>();
  _skinList: AppearanceRecord[1] | null = null;
  /** The worn skin; 0 for none. */
  fazhenId = 0;
  /** The skin that was last sent to be activated or raised. */
  _huanhuaActId = 0;
  /** Missing rank material is bought by itself. */
  _bollZiDong = false;
  /** The player has seen what that costs. */
  _bollTips = false;

  constructor() {
    this.system = this.commonInit();
    this._cfgSkin = this.system.skins.instance;
    this._cfgRank = this.system.ranks.instance;
  }

  /** All that tells a system from the others. */
  protected abstract commonInit(): AppearanceSystem;

  /** The system and its skins by the function of the skins. */
  static getModelAndCfgInstance(funcId: number): readonly [RideCommonModel, SkinCfg] | readonly [null, null] {
    const model = memberOf(funcId)?.model;
    return model ? [model, model._cfgSkin] : [null, null];
  }

  // ---- what the server tells

  getRideInfoReply(record: AppearanceRecord): void {
    const [rank, skins, worn, power] = record;
    this.rank = rank;
    this._skinList = skins;
    this.fazhenId = worn;
    this.fighting = power;
    this.huanhuaList.clear();
    for (const skin of skins[1]) this.huanhuaList.set(skin[0], skin);
    this.checkRP();
  }

  // ---- what others ask

  getType(): number {
    return this.system.activeType;
  }

  getSkinInfoById(showId: number): SkinRecord | undefined {
    return this.huanhuaList.get(showId);
  }

  getActiveSkinCount(): number {
    return this.huanhuaList.size;
  }

  /** The rank as rankings count it. */
  getRankLv(): number {
    const star = this.rank?.[0] ?? -1;
    return star < 0 ? 0 : Math.floor(star / STARS_OF_RANK) + 1;
  }

  /** What all skins are worth. */
  getShenjia(): number {
    let worth = 0;
    for (const [showId, star] of this.huanhuaList.values()) worth += this.worthOf(showId, star);
    return worth;
  }

  attrsOf(showId: number, star: number): AttrPair[] {
    return this._cfgSkin.getSkinAttr(this.rowAt(showId, star), star);
  }

  worthOf(showId: number, star: number): number {
    return AttrUtil.getAttrValueByType(WORTH, this.attrsOf(showId, star));
  }

  getQualityBySkinId(showId: number): number {
    return this.rowAt(showId, 0)?.quality ?? 0;
  }

  /** The item that stands for a skin. */
  getItemInfoBySkinId(showId: number): ItemRecord | null {
    const itemId = this._cfgSkin.getItemidbyShowid(showId);
    return itemId > 0 ? [itemId, 1, 0, null] : null;
  }

  /** The active skins whose looks have a quality. */
  getActivedSkinListByQuality(quality: number): SkinRecord[] {
    return [...this.huanhuaList.values()].filter(([showId]) => ExteriorCfg.instance.getQualityById(showId) === quality);
  }

  /** The best skin that goes with a suit; 0 for none. */
  getSuitShow(suitType: number): number {
    let [best, bestQuality] = [0, -1];
    for (const [showId] of this._skinList?.[1] ?? []) {
      const row = this.rowAt(showId, 0);
      const fits = row && (row.suitType === suitType || row.suitType === 0);
      if (fits && row.quality > bestQuality) [best, bestQuality] = [showId, row.quality];
    }
    return best;
  }

  /** How much faster the worn skin carries: 2 to 4 times, 1 for skins that know no speed. */
  getSpeedRatio(): number {
    if (this.fazhenId <= 0) return 1;
    const star = this.getSkinInfoById(this.fazhenId)?.[1] ?? 1;
    const speed = AttrUtil.getAttrValueByType(SPEED, this.attrsOf(this.fazhenId, star));
    if (speed <= 0) return 1;
    return 2 + (2 * (Math.max(SLOWEST, Math.min(FASTEST, speed)) - SLOWEST)) / (FASTEST - SLOWEST);
  }

  /** What the tip of the item tells that activates a skin. */
  getItemTipInfo(showId: number): TipModel | null {
    const owned = this.getSkinInfoById(showId)?.[1] ?? 0;
    const star = owned || 1;
    const row = this.rowAt(showId, star);
    if (!row) return null;
    const attrs = this._cfgSkin.getSkinAttr(row, star);
    return {
      attrs,
      showId: row.modelId,
      power: row.fighting * star,
      shenjia: AttrUtil.getAttrValueByType(WORTH, attrs),
      type: this.system.enterFuncID,
      isActive: owned > 0,
      starLv: owned,
      itemId: this._cfgSkin.getItemidbyShowid(showId),
    };
  }

  /** All that a skin gives, its refines worked in, and whether it counts already. */
  getActiveAtttBySKinId(showId: number): [attrs: AttrPair[], isActive: boolean] {
    const skin = this.getSkinInfoById(showId);
    const star = skin?.[1] ?? 1;
    let attrs = this.attrsOf(showId, star);
    for (const [kind, level, blessing] of skin?.[3] ?? []) {
      const gains = this._cfgRefine.getCfgByTypeAndLv(showId, kind, level)?.attrs ?? [];
      attrs = calcAttr(
        attrs,
        gains.map(([id, value]) => [id, value * blessing]),
      );
    }
    return [attrs.sort(([a], [b]) => a - b), !!skin];
  }

  /** The look that the rank has brought. Reaching the star of the next one still shows the one before it. */
  getRankModelShowId(): number {
    const star = this.rank?.[0] ?? 0;
    const { showStars, showIds } = this._cfgRank;
    const next = showStars.findIndex((threshold) => star <= threshold);
    return showIds[next < 0 ? showIds.length - 1 : Math.max(0, next - 1)] ?? 0;
  }

  // ---- what can be done now

  canActiveByShowID(showId: number): boolean {
    return this.canPay(showId, this.getSkinInfoById(showId)?.[1] ?? 0);
  }

  checkCanActive(showId: number): boolean {
    return !this.getSkinInfoById(showId) && this.canPay(showId, 0) && this.isAllowed(this.rowAt(showId, 0));
  }

  checkCanUpStar(showId: number): boolean {
    const star = this.getSkinInfoById(showId)?.[1];
    return star !== undefined && this.canPay(showId, star) && this.isAllowed(this.rowAt(showId, star));
  }

  checkRefineCondition(showId: number, row: Refine | null, kind: number, _level: number, blessing: number): boolean {
    const skin = this.getSkinInfoById(showId);
    const [itemId = 0, count = 0] = row?.items ?? [];
    return (
      !!row &&
      !!skin &&
      row.humanLevel <= skin[1] &&
      BagModel.instance.getItemCountById(itemId) >= count &&
      blessing < this._cfgRefine.getMaxLvByLv(showId, kind, 0, 0, blessing)
    );
  }

  /** How far a refine kind of a skin has come. */
  refineOf(showId: number, kind: number): RefineRecord {
    return this.getSkinInfoById(showId)?.[3].find(([of]) => of === kind) ?? [kind, 0, 0];
  }

  checkRefineRp(showId: number): boolean {
    return REFINE_KINDS.some((kind) => {
      const [, level, blessing] = this.refineOf(showId, kind);
      const row = this._cfgRefine.getCfgByTypeAndLv(showId, kind, level);
      return this.checkRefineCondition(showId, row, kind, level, blessing);
    });
  }

  checkCanLvUp(showId: number): boolean {
    return this.checkRefineRp(showId);
  }

  /** Where the first skin stands that can be activated, that can get a star and that can be refined; -1 for none. */
  checkArraySelectIndex(rows: readonly Skin[]): [active: number, star: number, refine: number] {
    let [star, refine] = [-1, -1];
    for (const [i, { showId }] of rows.entries()) {
      if (this.checkCanActive(showId)) return [i, star, refine];
      if (star < 0 && this.checkCanUpStar(showId)) star = i;
      if (refine < 0 && this.checkRefineRp(showId)) refine = i;
    }
    return [-1, star, refine];
  }

  /** The tab that has something to do. */
  getBtnListSelectIndex(): number {
    if (!this._skinList) return 0;
    const found = this._cfgSkin
      .getGroupList()
      .map((group) => this.checkArraySelectIndex(this._cfgSkin.getSkinCfgByType(group)));
    for (const kind of [0, 1, 2] as const) {
      const index = found.findIndex((indexes) => indexes[kind] >= 0);
      if (index >= 0) return index;
    }
    return 0;
  }

  /** The skins of a tab that the player may see: those that he owns, and those that he could. */
  getSkinCfgByTypeWithCondition(group: number): Skin[] {
    return this._cfgSkin
      .getSkinCfgByType(group)
      .filter((row) => this.huanhuaList.has(row.showId) || this.isAllowed(row));
  }

  /** The tab of the skin that an item activates; -1 for none. */
  panDuanpingzhi(itemId: number): number {
    const showId = this._cfgSkin.getItemIdBayShowId(itemId);
    const group = showId === null ? undefined : this.rowAt(showId, 0)?.group;
    return group === undefined ? -1 : this._cfgSkin.getGroupList().indexOf(group);
  }

  // ---- red points

  /** Everything, after the server or the bag has told something new. */
  checkRP(): void {
    this.checkRPRank();
    this.checkRPSkin();
  }

  huanhuaRedPoint(): void {
    this.checkRPSkin();
  }

  /** The player can silence the ranks. */
  showRankRp(): boolean {
    const { rankFuncID, settingRpID } = this.system;
    const isSilenced = RenameModel.instance.getSettingInfoByID(settingRpID) === SILENCED;
    return FuncOpenModel.instance.getFuncIsOpen(rankFuncID) && !isSilenced;
  }

  checkRPRank(): void {
    if (!this.rank) return;
    const [star, blessing, skills] = this.rank;
    let isLit = false;
    if (this.showRankRp()) {
      const row = this._cfgRank.getRideRankCfgBySt(star);
      if (!row) return;
      const [itemId = 0, count = 1, gain = 0] = row.items;
      const uses = Math.floor(BagModel.instance.getItemCountById(itemId) / count);
      isLit = star < this._cfgRank.maxStar && uses * gain > Math.max(0, row.blessing - blessing);
    }
    RedPointCtrl.instance.setRPProperty(this.rankItemRedPoint, isLit);
    const canLearn = SkillActiveCfg.instance.getSkillListCfgByFuncId(this.system.rankFuncID).some(({ id, cost }) => {
      const [itemId = 0, count = 0] = cost;
      return !PlayerModel.instance.hasSkill(id) && BagModel.instance.getItemCountById(itemId) >= count;
    });
    RedPointCtrl.instance.setRPProperty(this.rankSkillRP, canLearn || skills.some(([, , points]) => points > 0));
  }

  checkRPSkin(): void {
    if (!this._skinList) return;
    for (const group of this._cfgSkin.getGroupList()) {
      const isLit = this._cfgSkin.getSkinCfgByType(group).some(({ showId }) => {
        const star = this.getSkinInfoById(showId)?.[1] ?? 0;
        return this.checkRefineRp(showId) || (this.isAllowed(this.rowAt(showId, star)) && this.canPay(showId, star));
      });
      RedPointCtrl.instance.setRPProperty(this.getSkinGroupRpName(this.system.skinFuncID, group), isLit);
    }
  }

  get rankItemRedPoint(): string {
    return `${this.system.prefix}_rankRP`;
  }

  /** The sky eye has none. */
  get rankSkillRP(): string {
    return this.system.prefix === "skyeye" ? "" : `skill_active_${this.system.prefix}RP`;
  }

  getSkinGroupRpName(skinFuncID: number, group: number): string {
    return skinGroupRpName(skinFuncID, group, this._cfgSkin.getGroupList());
  }

  getSkinGroupRpNameList(): string[] {
    return this._cfgSkin.getGroupList().map((group) => this.getSkinGroupRpName(this.system.skinFuncID, group));
  }

  getGroupName(labels: readonly string[], group: number): string {
    return skinGroupName(labels, group);
  }

  redDotInit(): void {
    const { rankFuncID, skinFuncID, rideAdFuncID } = this.system;
    const gift = rideAdFuncID > 0 ? discountGiftFacts.redDotOf(rideAdFuncID) : "";
    const names = [this.rankItemRedPoint, this.rankSkillRP, gift].filter((name) => name !== "");
    RedPointCtrl.instance.registerFuncIDPropertys(rankFuncID, names);
    RedPointCtrl.instance.registerFuncIDPropertys(skinFuncID, this.getSkinGroupRpNameList());
  }

  // ---- dialogs

  /** Celebrates a skin that has just been activated; its new record may be here already or not. */
  popActivateAlert(): void {
    const star = this.getSkinInfoById(this._huanhuaActId)?.[1] ?? 1;
    const itemId = star === 1 ? this._cfgSkin.getItemidbyShowid(this._huanhuaActId) : 0;
    const model = itemId > 0 ? getItemTipModelInfo([itemId, 1, 0, null]) : null;
    if (model) WindowManager.instance.openDialog(NEW_APPEARANCE, model);
  }

  private rowAt(showId: number, star: number): Skin | null {
    return this._cfgSkin.getHuanhuaCfgByIdAndLev(showId, star);
  }

  /** Whether there is a next star, and the bag holds what it costs. */
  private canPay(showId: number, star: number): boolean {
    const [itemId = 0, count = 0] = this.rowAt(showId, star)?.items ?? [];
    return !!this.rowAt(showId, star + 1) && BagModel.instance.getItemCountById(itemId) >= count;
  }

  private isAllowed(row: Skin | null): boolean {
    return !!row && isMet(row.condtion as OpenCondGroups);
  }
}
