import type { RowOf } from "../../../content/table";
import { indexBy, nestBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { BlendCfg } from "./BlendCfg";
import { DataCfg } from "./DataCfg";
import { SkinsByItem } from "./SkinsByItem";

type Illusion = RowOf<"pet_fazhen">;

const CIRCLE_ATTRS = 22009;

/** Illusions that rise by levels; tables of several kinds have the same columns for them. */
export abstract class IllusionCfg extends SkinsByItem<Illusion> {
  protected readonly skins: ReadonlyMap<number, Illusion>;
  private readonly levels: ReadonlyMap<number, ReadonlyMap<number, Illusion>>;

  constructor(
    readonly cfgs: readonly Illusion[],
    /** The attributes that the sum of all illusions is shown with. */
    readonly huanhuaAttrIndices: readonly number[],
  ) {
    super();
    this.skins = indexBy(cfgs, (row) => row.id);
    this.levels = nestBy(
      cfgs,
      (row) => row.id,
      (row) => row.level,
    );
  }

  getHuanhuaCfgByIdAndLev(id: number, level: number): Illusion | null {
    return this.levels.get(id)?.get(level) ?? null;
  }

  getSkinCfgByType(quality: number): Illusion[] {
    return [...this.skins.values()].filter((row) => row.quality === quality);
  }

  protected itemOf(row: Illusion): number | undefined {
    return row.cost[0];
  }

  protected qualityOf(row: Illusion): number {
    return row.quality;
  }
}

/** The magic circles of pets. */
export class PetFazhenCfg extends IllusionCfg {
  static get instance(): PetFazhenCfg {
    return accessor(PetFazhenCfg);
  }

  constructor() {
    super(DataCfg.rows("pet_fazhen"), BlendCfg.instance.getIntParam(CIRCLE_ATTRS) ?? []);
  }

  /** The circles of the qualities 3, 4 and 5. */
  getSkinsArr(): number[][] {
    return [3, 4, 5].map((quality) => this.getSkinCfgByType(quality).map(({ id }) => id));
  }
}
