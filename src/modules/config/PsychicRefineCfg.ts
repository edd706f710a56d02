import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The refining of the spirit companion's skins. */
export class PsychicRefineCfg {
  static get instance(): PsychicRefineCfg {
    return accessor(PsychicRefineCfg);
  }

  private readonly lines = groupBy(DataCfg.rows("psychic_refine"), (row) => row.type);

  /** The line of a skin's refine kind. */
  getRealType(skinId: number, type: number): number {
    return skinId * 10_000 + type;
  }

  getCfgByTypeAndLv(skinId: number, type: number, level: number): RowOf<"psychic_refine"> | null {
    return DataCfg.getCfgByKeys("psychic_refine", this.getRealType(skinId, type), level || 1);
  }

  /** The next cap above a blessing. */
  getMaxBlessing(skinId: number, type: number, _level: number, blessing: number): number | undefined {
    const line = this.lines.get(this.getRealType(skinId, type));
    return (line?.find((row) => row.blessing > blessing) ?? line?.at(-1))?.blessing;
  }
}
