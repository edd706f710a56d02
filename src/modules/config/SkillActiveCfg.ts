import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Activation = RowOf<"skill_active">;

const keyOf = (funcId: number, subKey: number): string => `${funcId}_${subKey}`;

/** How skills are learnt, by the function that teaches them. */
export class SkillActiveCfg {
  static get instance(): SkillActiveCfg {
    return accessor(SkillActiveCfg);
  }

  private readonly byFunction = groupBy(DataCfg.rows("skill_active"), (row) => keyOf(row.funcId, row.subKey));

  getSkillListCfgByFuncId(funcId: number, subKey = 0): Activation[] {
    return this.byFunction.get(keyOf(funcId, subKey)) ?? [];
  }

  /** The skills that the tip of a function's main skill lists with it. */
  getSkillListInfoByFuncId(funcId: number, subKey = 0): number[] {
    return this.getSkillListCfgByFuncId(funcId, subKey).map(({ id }) => id);
  }

  getSkillById(skillId: number): Activation | null {
    return DataCfg.getCfgById("skill_active", skillId);
  }
}
