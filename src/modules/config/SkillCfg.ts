/*
 * Finds skill rows by full id, or by class and level, which are first joined into such an id. The
 * static checks read the same rows through the shared instance.
 */
import type { RowOf } from "../../../content/table";
import { getSkillIdByPureIdAndLv, getSkillPureIdById } from "../common/itemIds";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export type SkillRow = RowOf<"skill">;

const PASSIVE = 1;
const NORMAL_ATTACK = 0;

/** Skills by their full ids: class × 10000 + level. */
export class SkillCfg {
  static get instance(): SkillCfg {
    return accessor(SkillCfg);
  }

  /**
   * Judges a skill by its first level: 50003 has class 5, so row 50001 decides. If that row is
   * missing the answer is false.
   */
  static isNormalSkill(skillId: number): boolean {
    const first = getSkillIdByPureIdAndLv(getSkillPureIdById(skillId), 1);
    return SkillCfg.instance.getCfgById(first)?.skillType === NORMAL_ATTACK;
  }

  static isPassiveSkill(skillId: number): boolean {
    return SkillCfg.instance.getCfgById(skillId)?.kind === PASSIVE;
  }

  getSkillIDByLv(skillClass: number, level: number): number {
    return getSkillIdByPureIdAndLv(skillClass, level);
  }

  getCfgById(id: number): SkillRow | null {
    return DataCfg.getCfgById("skill", id);
  }

  getCfgClsById(id: number): SkillRow | null {
    return this.getCfgById(id);
  }

  getCfgClsByLV(skillClass: number, level: number): SkillRow | null {
    return this.getCfgById(this.getSkillIDByLv(skillClass, level));
  }
}
