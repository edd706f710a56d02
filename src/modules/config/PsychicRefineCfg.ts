/*
 * Hands the psychic_refine rows to the refine logic inherited from SkinRefineCfg, and finds how
 * far a blessing reaches through getMaxLvByLv with its fourth argument fixed at 0.
 */
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";
import { SkinRefineCfg } from "./SkinRefineCfg";

/** The refining of the spirit companion's skins. */
export class PsychicRefineCfg extends SkinRefineCfg {
  static get instance(): PsychicRefineCfg {
    return accessor(PsychicRefineCfg);
  }

  constructor() {
    super(DataCfg.rows("psychic_refine"));
  }

  getMaxBlessing(skinId: number, type: number, level: number, blessing: number): number {
    return this.getMaxLvByLv(skinId, type, level, 0, blessing);
  }
}
