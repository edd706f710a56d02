/*
 * Holds the "pet_magicshow" rows as one row per id for the parent class, and by id and level for
 * lookups. The parent also gets an item and a quality for a row through the two protected methods.
 */
import type { RowOf } from "../../../content/table";
import { indexBy, nestBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { BlendCfg } from "./BlendCfg";
import { DataCfg } from "./DataCfg";
import { SkinsByItem } from "./SkinsByItem";

type Illusion = RowOf<"pet_magicshow">;

const ATTRS = 22006;

/** The illusions of the spirit pet. */
export class PetMagicShowCfg extends SkinsByItem<Illusion> {
  static get instance(): PetMagicShowCfg {
    return accessor(PetMagicShowCfg);
  }

  readonly attrIndices = BlendCfg.instance.getIntParam(ATTRS) ?? [];
  protected readonly skins = indexBy(DataCfg.rows("pet_magicshow"), (row) => row.id);
  private readonly levels = nestBy(
    DataCfg.rows("pet_magicshow"),
    (row) => row.id,
    (row) => row.level,
  );

  getShowIds(): number[] {
    return [...this.skins.keys()];
  }

  /**
   * An unknown id and a level without a row both give undefined.
   */
  getCfgByIdAndLv(id: number, level: number): Illusion | undefined {
    return this.levels.get(id)?.get(level);
  }

  getCfgsById(id: number): ReadonlyMap<number, Illusion> | undefined {
    return this.levels.get(id);
  }

  protected itemOf(row: Illusion): number | undefined {
    // The first entry of the cost is taken as the item; an empty cost gives undefined.
    return row.cost[0];
  }

  protected qualityOf(row: Illusion): number {
    return row.quality;
  }
}
