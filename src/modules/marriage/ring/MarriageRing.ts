import type { RedPoint } from "../../../base/GameEvents";
import { BagModel } from "../../bag/BagModel";
import { MarriageRingBlessCfg } from "../../config/StarRankCfg";
import type { TipModel } from "../../item/tipModels";
import type { ItemRecord } from "../../player/messages";
import { RedPointCtrl } from "../../redPoint/RedPointCtrl";
import { MarriageChildren } from "../child/MarriageChildren";
import type { RingBless, RingSkin, RingSkins } from "../messages";
import { RingGrowth } from "./RingGrowth";
import { RING_RANK, RING_SKINS } from "./ringFace";

/** The couple's ring: its blessing, and the looks that it can take. */
export abstract class MarriageRing extends MarriageChildren {
  readonly ring = new RingGrowth();
  /** The look that was last sent to be woken or raised. */
  _huanhuaActId = 0;

  protected InitializeFaZhen(block: RingSkins | null): void {
    this.ring.keep(this.Ring_Bless_get(), block);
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

  get huanhuaList(): ReadonlyMap<number, RingSkin> {
    return this.ring.huanhuaList;
  }

  /** The look that the ring has now. */
  get fazhenId(): number {
    return this.ring.fazhenId;
  }

  set fazhenId(showId: number) {
    this.ring.fazhenId = showId;
  }

  getSkinInfoById(showId: number): RingSkin | undefined {
    return this.huanhuaList.get(showId);
  }

  /** The tab of the look that an item brings; -1 for none. */
  panDuanpingzhi(itemId: number): number {
    return this.ring.panDuanpingzhi(itemId);
  }

  /** What the tip of the item tells that brings a look. */
  getRingItemTipInfo(showId: number): TipModel | null {
    const owned = this.getSkinInfoById(showId)?.[1] ?? 0;
    const row = this.ring._cfgSkin.getHuanhuaCfgByIdAndLev(showId, owned || 1);
    if (!row) return null;
    return {
      attrs: row.attrs,
      showId: row.showId,
      power: row.fighting,
      shenjia: this.ring.worthOf(showId, owned || 1),
      type: RING_RANK,
      isActive: owned > 0,
      starLv: owned,
      itemId: this.ring._cfgSkin.getItemidbyShowid(showId),
    };
  }

  getRingItemInfoBySkinId(showId: number): ItemRecord | null {
    const itemId = this.ring._cfgSkin.getItemidbyShowid(showId);
    return itemId > 0 ? [itemId, 1, 0, null] : null;
  }

  getRingQualityBySkinId(showId: number): number {
    return this.ring._cfgSkin.getHuanhuaCfgByIdAndLev(showId, 0)?.quality ?? 0;
  }

  /** What all looks of the ring are worth. */
  getShenjia(): number {
    return this.ring.getShenjia();
  }

  checkRefineRp(showId: number): boolean {
    return this.ring.checkRefineRp(showId);
  }

  // ---- red points

  getSkinGroupRpRingNameList(): RedPoint[] {
    return this.ring._cfgSkin.getGroupList().map((group) => this.ring.getSkinGroupRpName(RING_SKINS, group));
  }

  checkRingSkinRP(): void {
    this.ring.checkRP();
  }
}
