import type { RowOf } from "../../../content/table";
import { indexBy, nestBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { BlendCfg } from "./BlendCfg";
import { DataCfg } from "./DataCfg";
import { SkinsByItem } from "./SkinsByItem";

type Illusion = RowOf<"pet_fazhen">;

const CIRCLE_ATTRS = 22009;
const FASHION_ATTRS = 22012;
const PILLAR_ATTRS = 22014;

/** Illusions that rise by levels; each kind has a table of its own with the same columns. */
abstract class IllusionCfg extends SkinsByItem<Illusion> {
  protected readonly skins: ReadonlyMap<number, Illusion>;
  private readonly levels: ReadonlyMap<number, ReadonlyMap<number, Illusion>>;

  constructor(
    readonly cfgs: readonly Illusion[],
    protected readonly attrs: readonly number[],
  ) {
    super();
    this.skins = indexBy(cfgs, (row) => row.id);
    this.levels = nestBy(
      cfgs,
      (row) => row.id,
      (row) => row.level,
    );
  }

  getCfgByShowIdAndLevel(id: number, level: number): Illusion | null {
    return this.levels.get(id)?.get(level) ?? null;
  }

  getCfgsByQuality(quality: number): Illusion[] {
    return [...this.skins.values()].filter((row) => row.quality === quality);
  }

  protected itemOf(row: Illusion): number | undefined {
    return row.cost[0];
  }

  protected qualityOf(row: Illusion): number {
    return row.quality;
  }
}

const attrsOf = (parameter: number): readonly number[] => BlendCfg.instance.getIntParam(parameter) ?? [];

/** The magic circles of pets. */
export class PetFazhenCfg extends IllusionCfg {
  static get instance(): PetFazhenCfg {
    return accessor(PetFazhenCfg);
  }

  constructor() {
    super(DataCfg.rows("pet_fazhen"), attrsOf(CIRCLE_ATTRS));
  }

  get huanhuaAttrIndices(): readonly number[] {
    return this.attrs;
  }

  getHuanhuaCfgByIdAndLev(id: number, level: number): Illusion | null {
    return this.getCfgByShowIdAndLevel(id, level);
  }

  getSkinCfgByType(quality: number): Illusion[] {
    return this.getCfgsByQuality(quality);
  }

  /** The circles of the qualities 3, 4 and 5. */
  getSkinsArr(): number[][] {
    return [3, 4, 5].map((quality) => this.getCfgsByQuality(quality).map(({ id }) => id));
  }
}

export class FashionMagicShowCfg extends IllusionCfg {
  static get instance(): FashionMagicShowCfg {
    return accessor(FashionMagicShowCfg);
  }

  constructor() {
    super(DataCfg.rows("fashion_magicshow"), attrsOf(FASHION_ATTRS));
  }

  get attrIds(): readonly number[] {
    return this.attrs;
  }
}

/** The illusions of the pillars of heaven. */
export class TianZhuMagicShowCfg extends IllusionCfg {
  static get instance(): TianZhuMagicShowCfg {
    return accessor(TianZhuMagicShowCfg);
  }

  constructor() {
    super(DataCfg.rows("tianzhu_magicshow"), attrsOf(PILLAR_ATTRS));
  }

  get attrIndices(): readonly number[] {
    return this.attrs;
  }
}
