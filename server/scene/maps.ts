/*
 * Keeps one Grid for each drawn map and finds a scene's grid through the `res` of its config row,
 * so takeMaps has to run before gridOf.
 */
import { mapBlockOf } from "../../src/game/map/mapBlock";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { Grid } from "./Grid";

const grids = new Map<number, Grid>();

/** The drawn maps by their numbers; many scenes may share one. */
export function takeMaps(blocks: ReadonlyMap<number, Uint8Array>): void {
  for (const [id, block] of blocks) grids.set(id, new Grid(mapBlockOf(block)));
}

export function gridOf(sceneId: number): Grid {
  // Without a row or a `res` it asks for map 0.
  const grid = grids.get(SceneCfg.instance.getCfgById(sceneId)?.res ?? 0);
  if (!grid) throw new Error(`scene ${sceneId} has no map`);
  return grid;
}
