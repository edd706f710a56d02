/*
 * Fills in what SkinsByItem needs for collectibles: the skins by collection id, and the item and
 * quality of a row. As rows don't differ by level, the level comes in only when getSkinAttr scales
 * the attributes.
 */
import type { RowOf } from "../../../content/table";
import { ascending, indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { BlendCfg } from "./BlendCfg";
import { DataCfg } from "./DataCfg";
import { SkinsByItem } from "./SkinsByItem";

type Collection = RowOf<"collection_skin">;

const ATTRS = 22010;

/** Collectibles: one row serves all levels of a collection. */
export class collectionSkinCfg extends SkinsByItem<Collection> {
  static get instance(): collectionSkinCfg {
    return accessor(collectionSkinCfg);
  }

  readonly huanhuaAttrIndices = BlendCfg.instance.getIntParam(ATTRS) ?? [];
  protected readonly skins = indexBy(DataCfg.rows("collection_skin"), (row) => row.collectionId);
  /**
   * Rows without a group name are skipped; if several rows name a group, the last name stays.
   */
  private readonly groupNames: ReadonlyMap<number, string> = new Map(
    DataCfg.rows("collection_skin").flatMap(({ group, groupName }) => (groupName ? [[group, groupName] as const] : [])),
  );

  getSkinCfgByType(group: number): Collection[] {
    return [...this.skins.values()].filter((row) => row.group === group);
  }

  /**
   * Takes the level but ignores it, so callers get the same row for any level.
   */
  getHuanhuaCfgByIdAndLev(id: number, _level: number): Collection | undefined {
    return this.skins.get(id);
  }

  getGroupName(group: number): string | undefined {
    return this.groupNames.get(group);
  }

  getGroup(): ReadonlyMap<number, string> {
    return this.groupNames;
  }

  idArry(): number[] {
    return ascending(this.skins.keys());
  }

  /**
   * Grows in proportion to the level: a value of 50 is 150 at level 3 and 0 at level 0. No row
   * gives an empty list.
   */
  getSkinAttr(row: Collection | null | undefined, level: number): [attrId: number, value: number][] {
    return row?.attrs.map(([attrId, value]) => [attrId, value * level]) ?? [];
  }

  protected itemOf(row: Collection): number | undefined {
    return row.items[0];
  }

  /** The group of a collection is its quality too. */
  protected qualityOf(row: Collection): number {
    return row.group;
  }
}
