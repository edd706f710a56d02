import type { RowOf } from "../../../content/table";
import { nestBy } from "../../utils/collections/indexes";
import { getSkillPureIdById } from "../common/itemIds";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Level = RowOf<"pet_feed">;

/** The feeding levels of the spirit pet and the skills that they unlock. */
export class PetFeedCfg {
  static get instance(): PetFeedCfg {
    return accessor(PetFeedCfg);
  }

  readonly cfgs = DataCfg.rows("pet_feed");
  private readonly bySkill = nestBy(
    this.cfgs.filter(({ skill }) => skill.length > 0),
    ({ skill }) => getSkillPureIdById(skill[0] ?? 0),
    ({ skill }) => skill[1] ?? 0,
  );
  readonly skillIds: readonly number[] = [...this.bySkill.keys()];

  getPetFeedCfgByLv(level: number): Level | null {
    return DataCfg.getCfgById("pet_feed", level);
  }

  getLvTableBySkillId(skillId: number): ReadonlyMap<number, Level> | undefined {
    return this.bySkill.get(skillId);
  }

  /** The next level above this one with a skill. */
  getNextSkillCfgByLv(level: number): Level | null {
    return this.cfgs.find((row) => row.level > level && row.skill.length > 0) ?? null;
  }
}
