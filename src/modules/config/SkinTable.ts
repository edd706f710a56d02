import type { AttrPair } from "../../utils/attr/attributes";
import { ascending } from "../../utils/collections/indexes";
import { SkinsByItem } from "./SkinsByItem";

/** What every skin has that is raised star by star; a row costs what leads to the next star. */
export interface SkinRow {
  readonly showId: number;
  readonly group: number;
  readonly quality: number;
  /** [item id, count] */
  readonly items: readonly number[];
  /** Groups of [kind, value], as those that open functions. */
  readonly condtion: readonly (readonly (readonly number[])[])[];
  readonly modelId: number;
  /** Of one star, as the attributes. */
  readonly fighting: number;
  readonly attrs: readonly AttrPair[];
  /** HTML: where it comes from. */
  readonly tips?: string;
}

/** Skins by their looks and stars. */
export abstract class SkinTable<Row extends SkinRow = SkinRow> extends SkinsByItem<Row> {
  /** As they are before they are owned, in the order in which they show. */
  protected abstract override readonly skins: ReadonlyMap<number, Row>;

  abstract getHuanhuaCfgByIdAndLev(showId: number, star: number): Row | null;

  getGroupList(): number[] {
    return ascending(new Set([...this.skins.values()].map(({ group }) => group)));
  }

  /** The skins of a tab as they are before they are owned. */
  getSkinCfgByType(group: number): Row[] {
    return [...this.skins.values()].filter((row) => row.group === group);
  }

  /** A row's attributes count once for each star. */
  getSkinAttr(row: Row | null | undefined, star: number): AttrPair[] {
    return row?.attrs.map(([id, value]): AttrPair => [id, value * star]) ?? [];
  }

  /** The item that activates a skin; 0 for skins of other systems. */
  getItemidbyShowid(showId: number): number {
    return this.skins.get(showId)?.items[0] ?? 0;
  }

  protected itemOf(row: Row): number | undefined {
    return row.items[0];
  }

  protected qualityOf(row: Row): number {
    return row.quality;
  }
}
