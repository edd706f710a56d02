/*
 * Encodes a map as JPEG pictures: either one row of full tiles, a file for each column from left
 * to right, or the whole map shrunk into a single picture.
 */
import { tileSize } from "../../look/world/map";
import { draw } from "../../look/world/paint";
import { worldMapOf } from "../worldMap";

export interface TilesJob {
  readonly id: number;
  /** One row of tiles, or the whole map in small. */
  readonly row: number | "small";
}

const QUALITY = 88;
const SMALL = 512;

export default function mapTiles({ id, row }: TilesJob): Uint8Array[] {
  const map = worldMapOf(id);
  const [columns, rows] = [map.width / tileSize, map.height / tileSize];
  if (row !== "small") {
    return Array.from({ length: columns }, (_, column) => map.tile(column, row).encodeSync("jpeg", QUALITY));
  }
  // The longer side becomes 512 and the other keeps its proportion: 4096 by 2048 gives a share of
  // 0.125 and a picture of 512 by 256.
  const share = SMALL / Math.max(map.width, map.height);
  const side = tileSize * share;
  const small = draw(Math.round(map.width * share), Math.round(map.height * share), (pen) => {
    for (let y = 0; y < rows; y++) {
      for (let x = 0; x < columns; x++) pen.drawImage(map.tile(x, y), x * side, y * side, side, side);
    }
  });
  return [small.encodeSync("jpeg", QUALITY)];
}
