import type { RowOf } from "../../../content/table";
import { ascending, groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Boss = RowOf<"scene_marriage_trait">;

/** The bosses that couples challenge, and what they give for the health taken from them. */
export class SceneMarriageTraitCfg {
  static get instance(): SceneMarriageTraitCfg {
    return accessor(SceneMarriageTraitCfg);
  }

  private readonly bosses = groupBy(DataCfg.rows("scene_marriage_trait"), (row) => row.type);
  private readonly awards = groupBy(DataCfg.rows("scene_marriage_trait_award"), (row) => row.level);

  /** Without a level the first boss of the trait. */
  getCfgByID(type: number, level = 0): Boss | undefined {
    const rows = this.bosses.get(type);
    return level === 0 ? rows?.[0] : rows?.find((row) => row.level === level);
  }

  getCfgsByShowid(type: number): Boss[] | undefined {
    return this.bosses.get(type);
  }

  getIds(): number[] {
    return ascending(this.bosses.keys());
  }

  /** Awards follow each other as bands; only their upper ends count. */
  getAwardCfg(level: number, percent: number): RowOf<"scene_marriage_trait_award"> | undefined {
    return this.awards.get(level)?.find(({ dropHpRange }) => (dropHpRange[1] ?? 0) >= percent);
  }
}
