import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export type SkillRow = RowOf<"skill">;

export class SkillCfg {
  static get instance(): SkillCfg {
    return accessor(SkillCfg);
  }

  getSkillIDByLv(skillClass: number, level: number): number {
    return skillClass * 10_000 + level;
  }

  getCfgClsById(id: number): SkillRow | null {
    return DataCfg.getCfgById("skill", id);
  }
}
