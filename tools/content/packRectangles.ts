/**
 * Packs rectangles by keeping a line of level steps, from left to right, that tells how far down
 * each stretch of the page is taken. packRectangles tries seven page widths with one shared order;
 * for each, fill puts a rectangle where lowest finds room, then has raise lay its lower edge over
 * the line. The page of least area within the limit wins. Places stand at the index of their size
 * in the input, not in the order of packing.
 */
export interface Size {
  readonly width: number;
  readonly height: number;
}
export interface Place {
  readonly x: number;
  readonly y: number;
}

/** A level part of the line that all rectangles so far have reached. */
interface Step {
  readonly x: number;
  readonly y: number;
  readonly width: number;
}

/** Finds room for rectangles in the smallest page that holds them; nothing when even the largest does not. */
export function packRectangles(
  sizes: readonly Size[],
  largest: number,
): (Size & { places: readonly Place[] }) | undefined {
  const area = sizes.reduce((sum, { width, height }) => sum + width * height, 0);
  const widest = Math.max(4, ...sizes.map(({ width }) => width));
  const order = sizes.map((_, i) => i).sort((a, b) => compare(sizes[a], sizes[b]));
  let best: (Size & { places: readonly Place[] }) | undefined;
  for (const stretch of [0.7, 0.85, 1, 1.1, 1.25, 1.5, 2]) {
    // Rounded up to a multiple of four, unless `largest` cuts it: an area of 10000 at 0.7 gives
    // 70, so 72.
    const width = Math.min(largest, Math.ceil(Math.max(widest, Math.sqrt(area) * stretch) / 4) * 4);
    const packed = fill(sizes, order, width);
    if (packed.height <= largest && (!best || packed.width * packed.height < best.width * best.height)) best = packed;
  }
  return best;
}

/** Tall ones first, then wide ones. */
const compare = (a?: Size, b?: Size): number =>
  (b?.height ?? 0) - (a?.height ?? 0) || (b?.width ?? 0) - (a?.width ?? 0);

function fill(
  sizes: readonly Size[],
  order: readonly number[],
  pageWidth: number,
): Size & { places: readonly Place[] } {
  let line: Step[] = [{ x: 0, y: 0, width: pageWidth }];
  const places: Place[] = [];
  let height = 0;
  for (const i of order) {
    const size = sizes[i];
    if (!size) continue;
    const place = lowest(line, size, pageWidth);
    places[i] = place;
    height = Math.max(height, place.y + size.height);
    line = raise(line, place, size);
  }
  return { width: pageWidth, height, places };
}

/** Where the rectangle's lower edge comes out highest on the page; of equal ones, where it leaves the least gap below. */
function lowest(line: readonly Step[], { width }: Size, pageWidth: number): Place {
  // A rectangle wider than the page keeps this infinite y; the page's height becomes infinite too,
  // and packRectangles refuses that width.
  let best = { x: 0, y: Number.POSITIVE_INFINITY };
  let leastGap = Number.POSITIVE_INFINITY;
  for (const [i, { x }] of line.entries()) {
    if (x + width > pageWidth) break;
    const under: Step[] = [];
    for (let j = i; j < line.length; j++) {
      const step = line[j];
      if (!step || step.x >= x + width) break;
      under.push(step);
    }
    const y = Math.max(...under.map((step) => step.y));
    // Ten wide over steps at y 5 (6 wide) and y 3 (8 wide) rests at 5 and wastes 2 * 4 = 8.
    const gap = under.reduce((sum, step) => sum + (y - step.y) * Math.min(step.width, x + width - step.x), 0);
    if (y < best.y || (y === best.y && gap < leastGap)) [best, leastGap] = [{ x, y }, gap];
  }
  return best;
}

function raise(line: readonly Step[], { x, y }: Place, { width, height }: Size): Step[] {
  const next: Step[] = [];
  for (const step of line) {
    const end = step.x + step.width;
    if (step.x < x) next.push({ ...step, width: Math.min(end, x) - step.x });
    // Just one step holds x, so the new edge goes in once, between what is left of it and what is
    // right; the line stays sorted and without holes.
    if (step.x <= x && end > x) next.push({ x, y: y + height, width });
    if (end > x + width) {
      const from = Math.max(step.x, x + width);
      next.push({ x: from, y: step.y, width: end - from });
    }
  }
  return next;
}
