/*
 * Drops the waypoints that a straight line over free cells makes needless, changing the list in
 * place. calPassedPoints works from the tail, where the next step is, towards index 0 and asks
 * seesThrough whether a shortcut holds.
 */
import type { Cell, Path } from "./cells";

type Passable = (column: number, row: number) => boolean;

/** Whether one can walk straight from the middle of one cell to the middle of another. */
function seesThrough(startX: number, startY: number, endX: number, endY: number, isFree: Passable): boolean {
  const [sx, sy, tx, ty] = [startX + 0.5, startY + 0.5, endX + 0.5, endY + 0.5];
  if (startX === endX) {
    for (let row = Math.min(startY, endY); row <= Math.max(startY, endY); row++) if (!isFree(startX, row)) return false;
    return true;
  }
  const slope = (ty - sy) / (tx - sx);
  const rise = sy - slope * sx;
  const right = tx > sx ? 1 : -1;
  const down = ty > sy ? 1 : -1;
  let before = sy;
  // From (0,0) to (2,1) slope is 0.5 and rise 0.25, so the columns give y as 0.25, 0.75 and 1.25
  // and test (0,0), (1,0) and (2,1).
  for (let x = Math.floor(sx); right > 0 ? x < tx : x > tx; x += right) {
    const y = slope * x + rise;
    // On a level walk row equals y at once, so nothing is divided by a slope of 0.
    for (let row = Math.floor(before) + 0.5; down > 0 ? row < y : row > y; row += down) {
      if (!isFree(Math.floor((row - rise) / slope), Math.floor(row))) return false;
    }
    before = y;
    if (!isFree(x, Math.floor(y))) return false;
  }
  return true;
}

/** Takes out of a path what a straight walk can skip. Its end always stays. */
export function calPassedPoints(
  startX: number,
  startY: number,
  path: Path,
  isFree: Passable,
  isKept: (cell: Cell) => boolean = () => false,
): Path {
  let [fromX, fromY, kept] = [startX, startY, 0];
  while (path.length >= kept + 2) {
    const at = path.length - 1 - kept;
    const next = path[at - 1];
    const current = path[at];
    if (!next || !current) break;
    if (!isKept(current) && seesThrough(fromX, fromY, next.x, next.y, isFree)) {
      // kept stays as it is, so the next round tries a longer shortcut from the same spot.
      path.splice(at, 1);
    } else {
      fromX = current.x;
      fromY = current.y;
      kept++;
    }
  }
  return path;
}
