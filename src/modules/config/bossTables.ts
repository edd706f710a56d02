/*
 * Finds bosses in three tables: by key through DataCfg, or by scanning the rows for a boss id or
 * an era. Field bosses store an eraLevel from which eraOf takes the era, whereas cross bosses
 * store a range of eras.
 */
import type { RowOf } from "../../../content/table";
import { indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export class SceneCopySingleBossCfg {
  static get instance(): SceneCopySingleBossCfg {
    return accessor(SceneCopySingleBossCfg);
  }

  /** Counts levels from 0. */
  getCfgByLv(index: number): RowOf<"scene_copy_single_boss"> | null {
    return DataCfg.getCfgById("scene_copy_single_boss", index);
  }
}

export type FieldBoss = RowOf<"scene_multi_boss">;

export class SceneMultiBossCfg {
  static get instance(): SceneMultiBossCfg {
    return accessor(SceneMultiBossCfg);
  }

  readonly cfgs = DataCfg.rows("scene_multi_boss");
  /** A row for each era, which is a layer of its own. */
  readonly layerCfg: ReadonlyMap<number, FieldBoss> = indexBy(this.cfgs, eraOf);

  getCfgByLv(level: number): FieldBoss | null {
    return DataCfg.getCfgById("scene_multi_boss", level);
  }

  getCfgByBossId(bossId: number): FieldBoss | null {
    // The boss id is held in occ; when rows share one, the first in the table wins.
    return this.cfgs.find(({ occ }) => occ === bossId) ?? null;
  }

  getCfgsByEra(era: number): readonly FieldBoss[] {
    return this.cfgs.filter((row) => eraOf(row) === era);
  }
}

/**
 * An eraLevel of 305 is era 3. The field layerCfg above uses this constant, which works because
 * the instance is made on request, after the module has run to its end.
 */
export const eraOf = ({ eraLevel }: Pick<FieldBoss, "eraLevel">): number => Math.floor(eraLevel / 100);

export type CrossBoss = RowOf<"scene_cross_boss">;

export class SceneCrossBossCfg {
  static get instance(): SceneCrossBossCfg {
    return accessor(SceneCrossBossCfg);
  }

  readonly cfgs = DataCfg.rows("scene_cross_boss");

  getCfgByMapIdAndLv(mapId: number, level: number): CrossBoss | null {
    return DataCfg.getCfgByKeys("scene_cross_boss", mapId, level);
  }

  getCfgByBossId(bossId: number): CrossBoss | null {
    return this.cfgs.find(({ occ }) => occ === bossId) ?? null;
  }

  /** The first one that serves an era. */
  getCfgByEra(era: number): CrossBoss | null {
    // Both ends belong to the range. Missing ends count as 0, so an empty range serves era 0
    // alone.
    const serves = ({ era: [first = 0, last = 0] }: CrossBoss): boolean => first <= era && era <= last;
    return this.cfgs.find(serves) ?? null;
  }
}
