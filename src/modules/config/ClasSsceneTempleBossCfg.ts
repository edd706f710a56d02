/*
 * Groups the rows of scene_temple_boss by layer when built, and splits a layer into bosses and
 * followers by a digit of the monster's id.
 */
import type { RowOf } from "../../../content/table";
import { groupBy, indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Monster = RowOf<"scene_temple_boss">;

/** The third digit of a monster's id tells bosses from their followers. */
const kindOf = ({ occ }: Monster): string => `${occ}`.charAt(2);
/**
 * A string, because charAt returns one: occ 402001 counts as a boss, 401001 as a follower.
 */
const BOSS = "2";

/** The monsters of the temple, by layer. */
export class ClasSsceneTempleBossCfg {
  static get instance(): ClasSsceneTempleBossCfg {
    return accessor(ClasSsceneTempleBossCfg);
  }

  readonly cfgs = DataCfg.rows("scene_temple_boss");
  /** The last row of every era. */
  readonly layerCfg: ReadonlyMap<number, Monster> = indexBy(this.cfgs, (row) => Math.floor(row.eraLevel / 100));
  /**
   * Keyed by level, whereas layerCfg is keyed by eraLevel / 100; the keys aren't interchangeable.
   */
  private readonly layers = groupBy(this.cfgs, (row) => row.level);

  GetCfgByOcc(occ: number): Monster | null {
    return DataCfg.getCfgById("scene_temple_boss", occ);
  }

  getInfoByGrade(layer: number): Monster[] | undefined {
    // Undefined for an unknown layer, while the two filtered lists below give an empty one.
    return this.layers.get(layer);
  }

  getCfgsByGrade(layer: number, grade: number): Monster | undefined {
    // Here grade is a position in the layer's rows, counted from 0.
    return this.layers.get(layer)?.[grade];
  }

  getBossInfoByGrade(layer: number): Monster[] {
    return this.layers.get(layer)?.filter((row) => kindOf(row) === BOSS) ?? [];
  }

  getXiaoGuaiInfoByGrade(layer: number): Monster[] {
    return this.layers.get(layer)?.filter((row) => kindOf(row) !== BOSS) ?? [];
  }

  getCengDictionaryKeys(): number[] {
    return [...this.layers.keys()];
  }
}
