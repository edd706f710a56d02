/*
 * Indexes the scene_home_boss rows once by layer and by NPC, and answers lookups from these maps
 * or from the table itself. A layer's number is the level of its rows, so the two words mean the
 * same here.
 */
import type { RowOf } from "../../../content/table";
import { groupBy, indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Boss = RowOf<"scene_home_boss">;

/** The bosses at home, by layer. */
export class SceneHomeBossCfg {
  static get instance(): SceneHomeBossCfg {
    return accessor(SceneHomeBossCfg);
  }

  private readonly rows = DataCfg.rows("scene_home_boss");
  private readonly layers = groupBy(this.rows, (row) => row.level);
  private readonly byNpc = indexBy(this.rows, (row) => row.npcId);
  /** The row that stands for each layer in the list of layers. */
  readonly layerCfg: ReadonlyMap<number, Boss> = indexBy(
    this.rows.filter((row) => row.tempRewards.length > 0),
    (row) => row.level,
  );

  /** Counts layers from 0. */
  getCfgByLayer(index: number): Boss[] | undefined {
    // Index 0 reads layer 1, unlike getCfgByFirstLayer, which takes the layer's own number.
    return this.layers.get(index + 1);
  }

  getCfgByFirstLayer(layer: number): Boss | undefined {
    return this.layers.get(layer)?.[0];
  }

  getTotalLayerCfg(): Boss[] {
    // Keeps the first row of each layer, whereas layerCfg picks rows by their tempRewards, so the
    // two can name different bosses for one layer.
    return [...this.layers.values()].flatMap((rows) => rows.slice(0, 1));
  }

  getCfgByBossId(bossId: number): Boss | null {
    return DataCfg.getCfgById("scene_home_boss", bossId);
  }

  getCfgByNpcId(npcId: number): Boss | undefined {
    return this.byNpc.get(npcId);
  }

  /**
   * Several rows may share a map and level; the first in table order is given.
   */
  getCfgByMapIdAndLevel(mapId: number, level: number): Boss | null {
    return this.rows.find((row) => row.mapId === mapId && row.level === level) ?? null;
  }
}
