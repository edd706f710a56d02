import type { RedPoint } from "../../base/GameEvents";
import type { AttrPair } from "../../utils/attr/attributes";
import { BagModel } from "../bag/BagModel";
import { AttrUtil, calcAttr } from "../common/AttrUtil";
import type { Refine, SkinRefineCfg } from "../config/SkinRefineCfg";
import type { SkinRow, SkinTable } from "../config/SkinTable";
import type { StarRankCfg } from "../config/StarRankCfg";
import { WindowManager } from "../core/WindowManager";
import { isMet, type OpenCondGroups } from "../funcOpen/openConditions";
import { getItemTipModelInfo } from "../item/ItemUtil";
import { rankAt } from "./growth";
import type { RankRecord, RefineRecord, SkinRecord } from "./messages";
import { REFINE_KINDS } from "./refineKinds";
import { skinGroupName, skinGroupRpName } from "./skinGroups";

const NEW_APPEARANCE = 252;
const WORTH = 184;

/** What leads from one star of a rank to the next. */
export interface RankRow {
  readonly star: number;
  /** So much fills the star. */
  readonly blessing: number;
  /** [item id, count of one use, blessing that it brings]; nothing at the last star. */
  readonly items: readonly number[];
  readonly skill: readonly number[];
  readonly showId: number;
  readonly attrs: readonly AttrPair[];
}

/**
 * Something that rises through ranks of ten stars, and has skins that are collected, raised star by star and refined.
 * Everything is as the server told it last.
 */
export abstract class GrowthModel<Skin extends SkinRow = SkinRow, Rank extends RankRow = RankRow> {
  abstract readonly _cfgSkin: SkinTable<Skin>;
  abstract readonly _cfgRank: StarRankCfg<Rank>;
  abstract readonly _cfgRefine: SkinRefineCfg;
  /** Null until the server has told it, as the skins. */
  rank: RankRecord | null = null;
  /** The fight value of the ranks. */
  fighting = 0;
  readonly huanhuaList = new Map<number, SkinRecord>();
  /** The worn skin; 0 for none. */
  fazhenId = 0;
  /** Missing rank material is bought by itself. */
  _bollZiDong = false;
  /** The player has seen what that costs. */
  _bollTips = false;

  /** All red points, after the server or the bag has told something new. */
  abstract checkRP(): void;

  protected keepSkins(skins: readonly SkinRecord[]): void {
    this.huanhuaList.clear();
    for (const skin of skins) this.huanhuaList.set(skin[0], skin);
  }

  getSkinInfoById(showId: number): SkinRecord | undefined {
    return this.huanhuaList.get(showId);
  }

  getActiveSkinCount(): number {
    return this.huanhuaList.size;
  }

  /** The rank as rankings count it. */
  getRankLv(): number {
    return rankAt(this.rank?.[0] ?? -1);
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
    if (!this.rank) return 0;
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

  getSkinGroupRpName(skinFuncID: number, group: number): RedPoint {
    return skinGroupRpName(skinFuncID, group, this._cfgSkin.getGroupList());
  }

  getGroupName(labels: readonly string[], group: number): string {
    return skinGroupName(labels, group);
  }

  /** Whether the player wants to be told that he can pay for a star. */
  showRankRp(): boolean {
    return true;
  }

  /** Shows a new skin to the player who has just activated it. */
  present(showId: number): void {
    const itemId = this._cfgSkin.getItemidbyShowid(showId);
    const model = itemId > 0 ? getItemTipModelInfo([itemId, 1, 0, null]) : null;
    if (model) WindowManager.instance.openDialog(NEW_APPEARANCE, model);
  }

  protected rowAt(showId: number, star: number): Skin | null {
    return this._cfgSkin.getHuanhuaCfgByIdAndLev(showId, star);
  }

  /** Whether there is a next star, and the bag holds what it costs. */
  protected canPay(showId: number, star: number): boolean {
    const [itemId = 0, count = 0] = this.rowAt(showId, star)?.items ?? [];
    return itemId > 0 && !!this.rowAt(showId, star + 1) && BagModel.instance.getItemCountById(itemId) >= count;
  }

  protected isAllowed(row: Skin | null): boolean {
    return !!row && isMet(row.condtion as OpenCondGroups);
  }
}
