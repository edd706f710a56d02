/*
 * Keeps the family's children by id and answers questions about them for the windows: looks,
 * power, worth, skills, cards and red points. keepChildren copies the child list out of the data,
 * and most lookups start from that map; battle places are read straight from the data. A child
 * that isn't in the map has star 0, and the star picks the config row. What can be paid is checked
 * against the bag at the time of the call.
 */
import type { RowOf } from "../../../../content/table";
import type { RedPoint } from "../../../base/GameEvents";
import { BagModel } from "../../bag/BagModel";
import { AttrUtil } from "../../common/AttrUtil";
import { ExteriorCfg } from "../../config/ExteriorCfg";
import { MarriageChildSkinCfg } from "../../config/MarriageChildSkinCfg";
import { MarriageChildStarCfg } from "../../config/MarriageChildStarCfg";
import type { TipModel } from "../../item/tipModels";
import type { ItemRecord } from "../../player/messages";
import { RedPointCtrl } from "../../redPoint/RedPointCtrl";
import { skinGroupRpName } from "../../ride/skinGroups";
import { CardItem, type CardVO } from "../../widgets/CardItem";
import { MarriageData } from "../MarriageData";
import type { Child, WarSlot } from "../messages";

export const CHILDREN = 402;
const WORTH = 184;

type ChildRow = RowOf<"marriage_child_star">;

/** The children of the family: who is there, who helps in battle, and who can grow. */
export abstract class MarriageChildren extends MarriageData {
  private readonly children = new Map<number, Child>();

  protected keepChildren(): void {
    // Has to run whenever the data is replaced, or the map keeps the old stars. Clearing first
    // drops children missing from the new list; no data leaves it empty.
    this.children.clear();
    for (const child of this.data?.[3] ?? []) this.children.set(child[0], child);
  }

  Child_getById(childId: number): Child | undefined {
    return this.children.get(childId);
  }

  private starOf(childId: number): number {
    return this.Child_getById(childId)?.[1] ?? 0;
  }

  /** Slots count from 1. */
  Child_Gotowar_get(slot: number): WarSlot | undefined {
    // Each record is slot, unlocked, child; undefined when there is no data or no such slot.
    return this.data?.[2].find(([of]) => of === slot);
  }

  /**
   * The star is the one to be reached, not the present one.
   */
  Child_checkCanUpStar(childId: number, star: number): boolean {
    const stars = MarriageChildStarCfg.instance;
    // A row holds the price of leaving its star: to reach star 3, the items of row 2 are paid and
    // row 3 must exist.
    const items = stars.getCfgById(childId, star - 1)?.items ?? [];
    // The test for an empty list matters, since every() on it is true and the top star would seem
    // payable.
    if (!stars.getCfgById(childId, star) || items.length === 0) return false;
    return items.every(([id, count]) => BagModel.instance.getItemCountById(id) >= count);
  }

  private canGrow(childId: number): boolean {
    // A child not at home asks for star 1, so this also tells who can be brought home.
    return this.Child_checkCanUpStar(childId, this.starOf(childId) + 1);
  }

  /** How a child looks. */
  Child_getExterior(childId: number): RowOf<"exterior"> | null {
    const showId = MarriageChildStarCfg.instance.getCfgById(childId, this.starOf(childId))?.showId;
    // A show id of 0 falls back to the child's own id, as a missing one does.
    return ExteriorCfg.instance.getCfgById(showId || childId);
  }

  getPartnerTotalNum(): number {
    return this.children.size;
  }

  getPartnerTotalPower(): number {
    let power = 0;
    for (const [id, star] of this.children.values()) {
      // A child whose row is missing adds 0 instead of breaking the sum.
      power += MarriageChildStarCfg.instance.getCfgById(id, star)?.fight ?? 0;
    }
    return power;
  }

  /** What all children are worth. */
  getShenJia(): number {
    let worth = 0;
    for (const [id, star] of this.children.values()) {
      const row = MarriageChildSkinCfg.instance.getHuanhuaCfgByIdAndLev(id, star);
      worth += AttrUtil.getAttrValueByType(WORTH, row?.attrs ?? []);
    }
    return worth;
  }

  /** What the tip of the item tells that brings a child. */
  getChildItemTipInfo(showId: number): TipModel | null {
    const skins = MarriageChildSkinCfg.instance;
    // The way goes from the look to its first row, to the child, to its star; an unknown look ends
    // at child 0.
    const childId = skins.getCfgsByShowid(showId)?.[0]?.ID ?? 0;
    const owned = this.starOf(childId);
    // A child not at home is described by its values at star 1.
    const row = skins.getCfgByShowid(showId, owned || 1);
    if (!row) return null;
    return {
      attrs: row.attrs,
      showId: row.showId,
      power: row.fighting,
      shenjia: AttrUtil.getAttrValueByType(WORTH, row.attrs),
      type: CHILDREN,
      isActive: owned > 0,
      starLv: owned,
      itemId: this.itemOf(childId),
    };
  }

  private itemOf(childId: number): number {
    // The first item of the row of star 0 is the one that brings the child; 0 if there is none.
    return MarriageChildStarCfg.instance.getCfgById(childId, 0)?.items[0]?.[0] ?? 0;
  }

  getChildItemInfoBySkinId(showId: number): ItemRecord | null {
    const itemId = this.itemOf(MarriageChildSkinCfg.instance.getCfgsByShowid(showId)?.[0]?.ID ?? 0);
    return itemId > 0 ? [itemId, 1, 0, null] : null;
  }

  getChildQualityBySkinId(showId: number): number {
    return ExteriorCfg.instance.getQualityById(showId);
  }

  /** The children of a quality group, as cards. */
  getChileListByGroup(group: number): CardVO<ChildRow>[] {
    const stars = MarriageChildStarCfg.instance;
    return stars.getIds().flatMap((id) => {
      const star = this.starOf(id);
      const row = stars.getCfgById(id, star);
      const look = this.Child_getExterior(id);
      // An empty array makes flatMap leave the child out, also when it has no row for its star.
      if (row?.group !== group) return [];
      const picture = `assets/icon/skin/${look?.icon ?? ""}.png`;
      // Without a look the group number serves as quality.
      const quality = look?.quality ?? group;
      return [CardItem.GetItemVO(quality, star, picture, star === 0, false, row, this.canGrow(id), look?.name)];
    });
  }

  /** The skills that a child comes to know, each with the first star that brings it. */
  Child_getSkillList(childId: number): Map<number, readonly [skillId: number, star: number]> {
    const skills = new Map<number, readonly [number, number]>();
    for (const { star, skill } of MarriageChildStarCfg.instance.getCfgsById(childId) ?? []) {
      const [id = 0] = skill;
      // The first row with a skill wins: rows of stars 1, 2 and 3 with skills 7, 7 and 8 give 7
      // from star 1 and 8 from star 3. The rows must therefore come in ascending order of star.
      if (id > 0 && !skills.has(id)) skills.set(id, [id, star]);
    }
    return skills;
  }

  /** The skill that a star has brought; 0 for none. */
  skillGainedAt(childId: number, star: number): number {
    // Matches the exact star: in that example star 2 gives 0, since skill 7 was known before.
    return [...this.Child_getSkillList(childId).values()].find(([, from]) => from === star)?.[0] ?? 0;
  }

  // ---- red points

  getSkinGroupRpNameList(): RedPoint[] {
    const groups = MarriageChildStarCfg.instance.getGroupList();
    return groups.map((group) => skinGroupRpName(CHILDREN, group, groups));
  }

  /** A place is free, and somebody at home to take it. */
  checkChildBattleRP(): boolean {
    // Returns the result and also stores it as a red point, so asking has a side effect.
    const slots = this.data?.[2] ?? [];
    const fighting = new Set(slots.map(([, , child]) => child));
    const isFree = slots.some(([, unlocked, child]) => unlocked === 1 && child <= 0);
    // A free place alone isn't enough: with children 1 and 2 both fighting, an open third place
    // stays dark.
    const isLit = isFree && [...this.children.keys()].some((id) => !fighting.has(id));
    RedPointCtrl.instance.setRPProperty("childBattleRP", isLit);
    return isLit;
  }

  checkChildStarRP(): void {
    const stars = MarriageChildStarCfg.instance;
    const groups = stars.getGroupList();
    // The groups with at least one child that can come home or grow.
    const growing = new Set(
      stars
        .getIds()
        .filter((id) => this.canGrow(id))
        .map((id) => stars.getCfgById(id, 0)?.group),
    );
    RedPointCtrl.instance.setRPProperty("childStarRP", growing.size > 0);
    for (const group of groups) {
      // Every group is written, false included, so that a dot goes out once its children can't
      // grow any more.
      RedPointCtrl.instance.setRPProperty(skinGroupRpName(CHILDREN, group, groups), growing.has(group));
    }
  }
}
