import { Grid } from "../server/scene/Grid";
import type { MapBlock } from "../src/game/map/mapBlock";

const size = { cols: 100, rows: 100, cellWidth: 32, cellHeight: 24, width: 3200, height: 2400 };

/** Stands in for the server's maps: nothing is in anybody's way. */
export function gridOf(): Grid {
  const cells = new Uint8Array(size.cols * size.rows);
  return new Grid({ ...size, cells, spawnPoints: [], gates: [] } as unknown as MapBlock);
}
