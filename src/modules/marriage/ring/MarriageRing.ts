import type { RowOf } from "../../../../content/table";
import { BagModel } from "../../bag/BagModel";
import { AttrUtil } from "../../common/AttrUtil";
import { ExteriorCfg } from "../../config/ExteriorCfg";
import { MarriageRingSkinCfg } from "../../config/MarriageRingSkinCfg";
import { MarrigeRingRefineCfg, type RingRefineRow } from "../../config/marriageTables";
import { MarriageRingBlessCfg } from "../../config/StarRankCfg";
import type { TipModel } from "../../item/tipModels";
import type { ItemRecord } from "../../player/messages";
import { RedPointCtrl } from "../../redPoint/RedPointCtrl";
import { skinGroupRpName } from "../../ride/skinGroups";
import { MarriageChildren } from "../child/MarriageChildren";
import type { RingBless, RingSkin, RingSkins } from "../messages";

export const RING_RANK = 401;
export const RING_SKINS = 404;
const WORTH = 184;
const REFINE_KINDS = [1, 2, 3];

type SkinRow = RowOf<"marriage_ring_skin">;

/** The couple's ring: its blessing, and the looks that it can take. */
export abstract class MarriageRing extends MarriageChildren {
  readonly huanhuaList = new Map<number, RingSkin>();
  /** The look that the ring has now. */
  fazhenId = 0;
  /** The look that was last sent to be activated or raised. */
  _huanhuaActId = 0;

  protected InitializeFaZhen(block: RingSkins | null): void {
    this.fazhenId = block?.[0] ?? 0;
    this.huanhuaList.clear();
    for (const skin of block?.[1] ?? []) this.huanhuaList.set(skin[0], skin);
  }

  // ---- the blessing

  Ring_Bless_get(): RingBless | null {
    return this.data?.[4] ?? null;
  }

  /** The bag holds all that the present star still needs. */
  checkCanOneKeyToNextStage(): boolean {
    const [, blessing, star] = this.Ring_Bless_get() ?? [];
    const row = star === undefined ? undefined : MarriageRingBlessCfg.instance.getRingBlessCfgBySt(star);
    if (!row) return false;
    const [itemId = 0, count = 0, gain = 1] = row.items;
    const uses = Math.ceil(Math.max(0, row.expValue - (blessing ?? 0)) / gain);
    return BagModel.instance.getItemCountById(itemId) >= uses * count;
  }

  checkRingRankRP(): void {
    const star = this.Ring_Bless_get()?.[2] ?? 0;
    const isLit = star < MarriageRingBlessCfg.instance.maxStar && this.checkCanOneKeyToNextStage();
    RedPointCtrl.instance.setRPProperty("ringRankRP", isLit);
  }

  // ---- the looks

  Ring_Skin_getHuanhuaList(): ReadonlyMap<number, RingSkin> {
    return this.huanhuaList;
  }

  Ring_Skin_getHuanhua(showId: number): RingSkin | undefined {
    return this.huanhuaList.get(showId);
  }

  getSkinInfoById(showId: number): RingSkin | undefined {
    return this.huanhuaList.get(showId);
  }

  private levelOf(showId: number): number {
    return this.getSkinInfoById(showId)?.[1] ?? 0;
  }

  getRingActivedSkinListByQuality(quality: number): RingSkin[] {
    return [...this.huanhuaList.values()].filter(([showId]) => ExteriorCfg.instance.getQualityById(showId) === quality);
  }

  /** One row for each look of a group. */
  Ring_Skin_getSkinCfgByTypeWithCondition(group: number): SkinRow[] {
    const rows = [...MarriageRingSkinCfg.instance.getSkinCfgs().values()].map((levels) => levels.get(0));
    return rows.filter((row): row is SkinRow => row?.group === group);
  }

  /** The tab of the look that an item brings; -1 for none. */
  panDuanpingzhi(itemId: number): number {
    const cfg = MarriageRingSkinCfg.instance;
    const showId = cfg.getItemIdBayShowId(itemId);
    const group = showId === null ? undefined : cfg.getHuanhuaCfgByIdAndLev(showId, 0)?.group;
    return group === undefined ? -1 : cfg.getGroupList().indexOf(group);
  }

  /** What the tip of the item tells that brings a look. */
  getRingItemTipInfo(showId: number): TipModel | null {
    const owned = this.levelOf(showId);
    const row = MarriageRingSkinCfg.instance.getHuanhuaCfgByIdAndLev(showId, owned || 1);
    if (!row) return null;
    return {
      attrs: row.attrs,
      showId: row.showId,
      power: row.fighting,
      shenjia: AttrUtil.getAttrValueByType(WORTH, row.attrs),
      type: RING_RANK,
      isActive: owned > 0,
      starLv: owned,
      itemId: this.ringItemOf(showId),
    };
  }

  private ringItemOf(showId: number): number {
    return MarriageRingSkinCfg.instance.getHuanhuaCfgByIdAndLev(showId, 0)?.items[0] ?? 0;
  }

  getRingItemInfoBySkinId(showId: number): ItemRecord | null {
    const itemId = this.ringItemOf(showId);
    return itemId > 0 ? [itemId, 1, 0, null] : null;
  }

  getRingQualityBySkinId(showId: number): number {
    return MarriageRingSkinCfg.instance.getHuanhuaCfgByIdAndLev(showId, 0)?.quality ?? 0;
  }

  /** What all looks of the ring are worth. */
  getShenjia(): number {
    let worth = 0;
    for (const [showId, level] of this.huanhuaList.values()) {
      const row = MarriageRingSkinCfg.instance.getHuanhuaCfgByIdAndLev(showId, level);
      worth += AttrUtil.getAttrValueByType(WORTH, row?.attrs ?? []);
    }
    return worth;
  }

  /** Whether a look can be refined further in a way whose level has this row. */
  checkRefineCondition(showId: number, row: RingRefineRow | null): boolean {
    if (!row || this.levelOf(showId) < Math.max(1, row.ringLevel)) return false;
    const [itemId = 0, count = 0] = row.items;
    const next = MarrigeRingRefineCfg.instance.getCfgByTypeAndLv(showId, row.type, row.level + 1);
    return !!next && BagModel.instance.getItemCountById(itemId) >= count;
  }

  checkRefineRp(showId: number): boolean {
    const refines = this.getSkinInfoById(showId)?.[3] ?? [];
    return REFINE_KINDS.some((kind) => {
      const level = refines.find(([of]) => of === kind)?.[1] ?? 0;
      return this.checkRefineCondition(showId, MarrigeRingRefineCfg.instance.getCfgByTypeAndLv(showId, kind, level));
    });
  }

  // ---- red points

  getSkinGroupRpRingNameList(): string[] {
    const groups = MarriageRingSkinCfg.instance.getGroupList();
    return groups.map((group) => skinGroupRpName(RING_SKINS, group, groups));
  }

  checkRingSkinRP(): void {
    const groups = MarriageRingSkinCfg.instance.getGroupList();
    const growing = groups.filter((group) =>
      this.Ring_Skin_getSkinCfgByTypeWithCondition(group).some(({ showId }) => this.canRaise(showId)),
    );
    RedPointCtrl.instance.setRPProperty("ringSkinRP", growing.length > 0);
    for (const group of groups) {
      RedPointCtrl.instance.setRPProperty(skinGroupRpName(RING_SKINS, group, groups), growing.includes(group));
    }
  }

  private canRaise(showId: number): boolean {
    const level = this.levelOf(showId);
    const cfg = MarriageRingSkinCfg.instance;
    const [itemId = 0, count = 0] = cfg.getHuanhuaCfgByIdAndLev(showId, level)?.items ?? [];
    return !!cfg.getHuanhuaCfgByIdAndLev(showId, level + 1) && BagModel.instance.getItemCountById(itemId) >= count;
  }
}
