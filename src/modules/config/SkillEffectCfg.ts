import type { RowOf } from "../../../content/table";
import { PlayerModel } from "../player/PlayerModel";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

const FEMALE = 2;

/** What a cast looks like, by skill class × 10000. */
export class SkillEffectCfg {
  static get instance(): SkillEffectCfg {
    return accessor(SkillEffectCfg);
  }

  getCfgById(id: number): RowOf<"skill_effect"> | null {
    return DataCfg.getCfgById("skill_effect", id);
  }

  /** Women may have an effect of their own. */
  getCfgClsByIdSex(id: number, occ: number): RowOf<"skill_effect"> | null {
    const row = this.getCfgById(id);
    const female = occ > 0 ? occ === FEMALE : PlayerModel.instance.isFemale();
    return row && female && row.femaleSkillID > 0 ? this.getCfgById(row.femaleSkillID) : row;
  }
}
