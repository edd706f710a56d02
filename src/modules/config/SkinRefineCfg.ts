import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessorOf } from "./accessor";
import { DataCfg } from "./DataCfg";

export type Refine = RowOf<"appearance_refine">;

/** The refine kinds of skins; every level of a kind ends at a cap of blessing. */
export class SkinRefineCfg {
  private readonly lines: ReadonlyMap<number, readonly Refine[]>;

  constructor(rows: readonly Refine[]) {
    this.lines = groupBy(rows, (row) => row.type);
  }

  /** The line of a skin's refine kind. */
  getRealType(skinId: number, type: number): number {
    return skinId * 10_000 + type;
  }

  getCfgByTypeAndLv(skinId: number, type: number, level: number): Refine | null {
    return this.lineOf(skinId, type).find((row) => row.level === (level || 1)) ?? null;
  }

  /** The next cap above a blessing; neither level nor star changes it. */
  getMaxLvByLv(skinId: number, type: number, _level: number, _star: number, blessing: number): number {
    const line = this.lineOf(skinId, type);
    return (line.find((row) => row.blessing > blessing) ?? line.at(-1))?.blessing ?? 0;
  }

  private lineOf(skinId: number, type: number): readonly Refine[] {
    return this.lines.get(this.getRealType(skinId, type)) ?? [];
  }
}

/** All six appearance systems refine their skins by one table. */
export const AppearanceRefineCfg = accessorOf(
  class extends SkinRefineCfg {
    constructor() {
      super(DataCfg.rows("appearance_refine"));
    }
  },
);
