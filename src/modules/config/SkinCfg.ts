import type { RowOf } from "../../../content/table";
import type { AttrPair } from "../../utils/attr/attributes";
import { ascending } from "../../utils/collections/indexes";
import { DataCfg } from "./DataCfg";
import { SkinsByItem } from "./SkinsByItem";

export type Skin = RowOf<"appearance_skin">;

/** The skins of one appearance system, by their looks and stars. */
export class SkinCfg extends SkinsByItem<Skin> {
  protected readonly skins: ReadonlyMap<number, Skin>;

  constructor(
    /** The function of the skins. */
    private readonly system: number,
  ) {
    super();
    const rows = DataCfg.rows("appearance_skin").filter((row) => row.system === system && row.level === 0);
    this.skins = new Map(rows.sort((a, b) => a.sort - b.sort).map((row) => [row.showId, row]));
  }

  getGroupList(): number[] {
    return ascending(new Set([...this.skins.values()].map(({ group }) => group)));
  }

  /** The skins of a tab as they are before they are owned. */
  getSkinCfgByType(group: number): Skin[] {
    return [...this.skins.values()].filter((row) => row.group === group);
  }

  getHuanhuaCfgByIdAndLev(showId: number, level: number): Skin | null {
    const row = DataCfg.getCfgByKeys("appearance_skin", showId, level);
    return row?.system === this.system ? row : null;
  }

  /** A row's attributes count once for each star. */
  getSkinAttr(row: Skin | null | undefined, level: number): AttrPair[] {
    return row?.attrs.map(([id, value]): AttrPair => [id, value * level]) ?? [];
  }

  /** The item that activates a skin; 0 for skins of other systems. */
  getItemidbyShowid(showId: number): number {
    return this.skins.get(showId)?.items[0] ?? 0;
  }

  protected itemOf(row: Skin): number | undefined {
    return row.items[0];
  }

  protected qualityOf(row: Skin): number {
    return row.quality;
  }
}
