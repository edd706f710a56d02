import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { PlayerModel } from "../player/PlayerModel";
import { accessor } from "./accessor";
import { BlendCfg } from "./BlendCfg";
import { DataCfg } from "./DataCfg";

const ATTRS = 22005;

/** The four refine lines of the spirit pet. */
export class PetRefineCfg {
  static get instance(): PetRefineCfg {
    return accessor(PetRefineCfg);
  }

  readonly attrIndices = BlendCfg.instance.getIntParam(ATTRS) ?? [];
  private readonly lines = groupBy(DataCfg.rows("pet_refine"), (row) => row.type);

  getCfgByTypeAndLv(type: number, level: number): RowOf<"pet_refine"> | null {
    return DataCfg.getCfgByKeys("pet_refine", type, level);
  }

  /** How far the line can go now: to the next level that asks more of the player. */
  getMaxLvByLv(type: number, level: number): number | null {
    const now = this.getCfgByTypeAndLv(type, level);
    if (!now) return null;
    if (now.needLevel > PlayerModel.instance.level) return now.level;
    const line = this.lines.get(type) ?? [];
    const next = line.slice(level + 1).find((row) => row.needLevel !== now.needLevel);
    return (next ?? line.at(-1) ?? now).level;
  }
}
