/*
 * Holds the state of one appearance system and derives from it what tips, suits and red points
 * need. Each server record replaces rank, skins, worn skin and power together, and then all red
 * points are worked out again. The config tables come from the system that commonInit names, while
 * payment, permission and refine checks are inherited from GrowthModel. Until the first record
 * arrives, the rank and skin red points are left untouched.
 */
import type { RowOf } from "../../../content/table";
import type { RedPoint } from "../../base/GameEvents";
import { BagModel } from "../bag/BagModel";
import { AttrUtil } from "../common/AttrUtil";
import type { AppearanceRankCfg } from "../config/appearanceTables";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { SkillActiveCfg } from "../config/SkillActiveCfg";
import type { Skin, SkinCfg } from "../config/SkinCfg";
import { AppearanceRefineCfg } from "../config/SkinRefineCfg";
import { discountGiftFacts } from "../discountGift/facts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import type { TipModel } from "../item/tipModels";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { RenameModel } from "../rename/RenameModel";
import { GrowthModel } from "./GrowthModel";
import { memberOf } from "./members";
import type { AppearanceRecord, SkinRecord } from "./messages";
import type { AppearanceSystem } from "./systems";

/**
 * The value of the player's setting that turns the rank red point off.
 */
const SILENCED = 1;
const WORTH = 184;

/** One appearance system. */
export abstract class RideCommonModel extends GrowthModel<Skin, RowOf<"appearance_rank">> {
  readonly system: AppearanceSystem;
  readonly _cfgSkin: SkinCfg;
  readonly _cfgRank: AppearanceRankCfg;
  readonly _cfgRefine = AppearanceRefineCfg.instance;
  /**
   * The skin part of the last record as it came, with the skin records at index 1. Null means that
   * no record has arrived yet, which an empty huanhuaList could not tell.
   */
  _skinList: AppearanceRecord[1] | null = null;
  /** The skin that was last sent to be activated or raised. */
  _huanhuaActId = 0;

  constructor() {
    super();
    // This runs before the field initialisers of a subclass, so commonInit must not rely on fields
    // declared there.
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
    // Rank and skins must both be in place before checkRP, which reads them.
    this.keepSkins(skins[1]);
    this.checkRP();
  }

  // ---- what others ask

  getType(): number {
    return this.system.activeType;
  }

  getQualityBySkinId(showId: number): number {
    // Quality is read from the row of star 0, so it can be asked for skins that the player does
    // not own; an unknown skin gives 0.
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
    // Starting at -1 lets a skin of quality 0 win. Suit type 0 in a row fits every suit, and among
    // equals the first stays: qualities 3, 5, 5 give the second skin.
    let [best, bestQuality] = [0, -1];
    for (const [showId] of this._skinList?.[1] ?? []) {
      const row = this.rowAt(showId, 0);
      const fits = row && (row.suitType === suitType || row.suitType === 0);
      if (fits && row.quality > bestQuality) [best, bestQuality] = [showId, row.quality];
    }
    return best;
  }

  /** What the tip of the item tells that activates a skin. */
  getItemTipInfo(showId: number): TipModel | null {
    const owned = this.getSkinInfoById(showId)?.[1] ?? 0;
    // A skin that is not owned is previewed with the values of star 1, while starLv still tells 0
    // and isActive false.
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

  // ---- red points

  override checkRP(): void {
    this.checkRPRank();
    this.checkRPSkin();
  }

  huanhuaRedPoint(): void {
    this.checkRPSkin();
  }

  /** The player can silence the ranks. */
  override showRankRp(): boolean {
    // The red point needs an open rank function as well as a setting that is not silenced.
    const { rankFuncID, settingRpID } = this.system;
    const isSilenced = RenameModel.instance.getSettingInfoByID(settingRpID) === SILENCED;
    return FuncOpenModel.instance.getFuncIsOpen(rankFuncID) && !isSilenced;
  }

  checkRPRank(): void {
    // Without a rank there is nothing to judge, so both red points keep their state.
    if (!this.rank) return;
    const [star, blessing, skills] = this.rank;
    // Stays false for silenced ranks and is still written below, which puts out a point that was
    // lit before.
    let isLit = false;
    if (this.showRankRp()) {
      const row = this._cfgRank.getRideRankCfgBySt(star);
      if (!row) return;
      // The last star has no items; the fallback count of 1 then avoids a division by zero, and
      // the gain of 0 keeps the point dark.
      const [itemId = 0, count = 1, gain = 0] = row.items;
      const uses = Math.floor(BagModel.instance.getItemCountById(itemId) / count);
      // Only whole uses count, and they must bring more than is missing. With 25 items at 10 a use
      // and 30 blessing each, 2 uses bring 60: that lights the point when 50 are missing, but not
      // when 60 are.
      isLit = star < this._cfgRank.maxStar && uses * gain > Math.max(0, row.blessing - blessing);
    }
    RedPointCtrl.instance.setRPProperty(this.rankItemRedPoint, isLit);
    // Lit by a skill that is not yet learnt and whose cost the bag holds, or by an owned skill
    // with points above 0.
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
        // Star 0 stands for a skin that is not owned, so one payment check covers both activation
        // and the next star.
        const star = this.getSkinInfoById(showId)?.[1] ?? 0;
        return this.checkRefineRp(showId) || (this.isAllowed(this.rowAt(showId, star)) && this.canPay(showId, star));
      });
      RedPointCtrl.instance.setRPProperty(this.getSkinGroupRpName(this.system.skinFuncID, group), isLit);
    }
  }

  get rankItemRedPoint(): RedPoint {
    return `${this.system.prefix}_rankRP`;
  }

  /** The sky eye has none. */
  get rankSkillRP(): RedPoint {
    return this.system.prefix === "skyeye" ? "" : `skill_active_${this.system.prefix}RP`;
  }

  getSkinGroupRpNameList(): RedPoint[] {
    return this._cfgSkin.getGroupList().map((group) => this.getSkinGroupRpName(this.system.skinFuncID, group));
  }

  redDotInit(): void {
    const { rankFuncID, skinFuncID, rideAdFuncID } = this.system;
    // A system without a discount gift yields an empty name here, and the filter below drops it,
    // as it does the missing skill point.
    const gift = rideAdFuncID > 0 ? discountGiftFacts.redDotOf(rideAdFuncID) : "";
    const names = [this.rankItemRedPoint, this.rankSkillRP, gift].filter((name) => name !== "");
    RedPointCtrl.instance.registerFuncIDPropertys(rankFuncID, names);
    RedPointCtrl.instance.registerFuncIDPropertys(skinFuncID, this.getSkinGroupRpNameList());
  }

  // ---- dialogs

  /** Presents a skin that has just been activated; its new record may be here already or not. */
  popActivateAlert(): void {
    // A skin without a record counts as star 1 and is presented; from star 2 on no dialog opens.
    const star = this.getSkinInfoById(this._huanhuaActId)?.[1] ?? 1;
    if (star === 1) this.present(this._huanhuaActId);
  }
}
