import type { Cell, Path } from "./cells";

/** Words of a node in the store. */
const X = 0;
const Y = 1;
const VALUE = 2;
const G = 3;
const H = 4;
const F = 5;
const PARENT = 6;
const HEAP_PLACE = 7;
const MARK = 8;
const LINK = 9;
const WORDS = 10;

const NONE = 0xffffffff;
/** The cell is the end of a link: a path over it must name it. */
const KEPT = 0x80000000;
const MOST_STEPS = 30_000;

const ACROSS = 4;
const DOWN = 3;
const DIAGONAL = 5;

/** Neighbours in the order in which they are tried: column, row, cost. */
const OffsetList = [
  [-1, -1, DIAGONAL],
  [0, -1, DOWN],
  [1, -1, DIAGONAL],
  [-1, 0, ACROSS],
  [1, 0, ACROSS],
  [-1, 1, DIAGONAL],
  [0, 1, DOWN],
  [1, 1, DIAGONAL],
] as const;
const COLUMNS = Int8Array.from(OffsetList, ([dx]) => dx);
const ROWS = Int8Array.from(OffsetList, ([, dy]) => dy);
const COSTS = Uint8Array.from(OffsetList, ([, , cost]) => cost);

/** A one-way step between two cells, however far apart. */
export interface Bridge {
  readonly sourX: number;
  readonly sourY: number;
  readonly desX: number;
  readonly desY: number;
}

type CloudTest = (column: number, row: number) => boolean;

/** Who wants to walk: what he may step on. */
interface Request {
  readonly motion: number;
  readonly auth: number;
  readonly filterAreaId: number;
  readonly clouds: CloudTest | null;
}

/**
 * Finds ways on the cells of a map. All nodes live in one array that is never cleared: marks of earlier searches are
 * told from those of this one by their number.
 */
export class AStar {
  limitX = 0;
  limitY = 0;
  private nodes = new Uint32Array();
  private open: number[] = [];
  private closeID = 0;
  private openID = 0;
  private clouds: CloudTest | null = null;

  set cloudCallBack(test: CloudTest | null) {
    this.clouds = test;
  }

  reset(
    mapData: Uint8Array,
    width: number,
    height: number,
    cellWidth: number,
    cellHeight: number,
    bridgeInfo: readonly Bridge[] = [],
  ): void {
    this.limitX = Math.floor(width / cellWidth);
    this.limitY = Math.floor(height / cellHeight);
    const nodes = new Uint32Array(this.limitX * this.limitY * WORDS);
    this.nodes = nodes;
    this.closeID = this.openID = 0;
    let cell = 0;
    let node = 0;
    for (let y = 0; y < this.limitY; y++) {
      for (let x = 0; x < this.limitX; x++, node += WORDS) {
        nodes[node + X] = x;
        nodes[node + Y] = y;
        nodes[node + VALUE] = mapData[cell++] ?? 0;
        nodes[node + LINK] = NONE;
      }
    }
    for (const { sourX, sourY, desX, desY } of bridgeInfo) {
      const source = this.at(sourX, sourY);
      const target = this.at(desX, desY);
      nodes[source + VALUE] = (this.word(source, VALUE) | KEPT) >>> 0;
      nodes[target + VALUE] = (this.word(target, VALUE) | KEPT) >>> 0;
      nodes[source + LINK] = target;
    }
  }

  /** The way from start to end, or as near to the end as one can get. */
  find(
    startX: number,
    startY: number,
    endX: number,
    endY: number,
    motion = 5,
    auth = 0,
    result: Path | null = null,
    filterAreaId = 0,
    checkCloud = false,
  ): Path {
    const path = result ?? [];
    const { nodes } = this;
    const request: Request = { motion, auth, filterAreaId, clouds: checkCloud ? this.clouds : null };
    this.open.length = 0;
    this.closeID = this.openID + 1;
    this.openID += 2;
    const start = this.findReplacer(startX, startY, startX, startY, motion, auth, filterAreaId, checkCloud);
    const end =
      start === NONE
        ? NONE
        : this.findReplacer(this.word(start, X), this.word(start, Y), endX, endY, motion, auth, filterAreaId);
    if (end === NONE) return this.buildPath(NONE, path);
    const endColumn = this.word(end, X);
    const endRow = this.word(end, Y);
    const estimate = (x: number, y: number): number => Math.abs(endRow - y) * DOWN + Math.abs(endColumn - x) * ACROSS;
    const startH = estimate(this.word(start, X), this.word(start, Y));
    let best = this.pushToOpen(this.word(start, X), this.word(start, Y), 0, startH, NONE);
    let bestH = startH;
    const reach = (next: number, g: number, parent: number): void => {
      const value = nodes[next + VALUE] as number;
      const area = (value & 112) >> 4;
      if (area > motion || (value & 15) > auth || (filterAreaId > 0 && area === filterAreaId)) return;
      const mark = nodes[next + MARK] as number;
      if (mark === this.closeID) return;
      const x = nodes[next + X] as number;
      const y = nodes[next + Y] as number;
      if (request.clouds?.(x, y)) return;
      if (mark === this.openID) {
        if (g >= (nodes[next + G] as number)) return;
        nodes[next + PARENT] = parent;
        nodes[next + G] = g;
        nodes[next + F] = g + (nodes[next + H] as number);
        this.shiftUp(nodes[next + HEAP_PLACE] as number, next);
        return;
      }
      const h = estimate(x, y);
      this.pushToOpen(x, y, g, h, parent);
      if (h < bestH) {
        bestH = h;
        best = next;
      }
    };
    for (let steps = 1; this.open.length > 0 && steps < MOST_STEPS; steps++) {
      const node = this.popFromOpen();
      if (node === end) return this.buildPath(node, path);
      const x = nodes[node + X] as number;
      const y = nodes[node + Y] as number;
      const g = nodes[node + G] as number;
      for (let i = 0; i < 8; i++) {
        const column = x + (COLUMNS[i] as number);
        const row = y + (ROWS[i] as number);
        if (column < 0 || row < 0 || column >= this.limitX || row >= this.limitY) continue;
        reach((this.limitX * row + column) * WORDS, g + (COSTS[i] as number), node);
      }
      const link = nodes[node + LINK] as number;
      if (link !== NONE) reach(link, g, node);
    }
    return this.buildPath(best, path);
  }

  /**
   * The cell that stands for an end that can't be stepped on: of the nearest ring around it the one nearest to the
   * start. NONE when the whole map is closed.
   */
  findReplacer(
    startX: number,
    startY: number,
    endX: number,
    endY: number,
    motion: number,
    auth: number,
    filterAreaId: number,
    checkCloud = false,
  ): number {
    const wanted = this.at(endX, endY);
    const value = this.word(wanted, VALUE);
    const area = (value & 112) >> 4;
    if ((area <= motion && (value & 15) <= auth) || (filterAreaId > 0 && area === filterAreaId)) return wanted;
    const request: Request = { motion, auth, filterAreaId, clouds: checkCloud ? this.clouds : null };
    let nearest = NONE;
    let least = Number.POSITIVE_INFINITY;
    const test = (x: number, y: number): void => {
      if (x < 0 || y < 0 || x >= this.limitX || y >= this.limitY || !this.isUsable(x, y, request)) return;
      const distance = Math.abs(startY - y) * DOWN + Math.abs(startX - x) * ACROSS;
      if (distance >= least) return;
      least = distance;
      nearest = this.at(x, y);
    };
    for (let radius = 1; nearest === NONE && radius <= Math.max(this.limitX, this.limitY); radius++) {
      for (let x = endX - radius; x <= endX + radius; x++) test(x, endY - radius);
      for (let x = endX - radius; x <= endX + radius; x++) test(x, endY + radius);
      for (let y = endY - radius + 1; y < endY + radius; y++) test(endX - radius, y);
      for (let y = endY - radius + 1; y < endY + radius; y++) test(endX + radius, y);
    }
    return nearest;
  }

  /** The way that leads to a node: the end, the turning points and what must be named, but not the start. */
  buildPath(node: number, result: Path): Path {
    result.length = 0;
    if (node === NONE || this.word(node, PARENT) === NONE) return result;
    let kept = node;
    let candidate = this.word(node, PARENT);
    result.push(this.cell(node));
    for (let next = this.word(candidate, PARENT); next !== NONE; next = this.word(candidate, PARENT)) {
      const turns = direction(this.cell(kept), this.cell(candidate), this.cell(next)) !== 0;
      if (turns || this.word(candidate, VALUE) >= KEPT) {
        result.push(this.cell(candidate));
        kept = candidate;
      }
      candidate = next;
    }
    return result;
  }

  /** Whether the cell is either end of a link. */
  isNeedKeep({ x, y }: Cell): boolean {
    return this.word(this.at(x, y), VALUE) >= KEPT;
  }

  pushToOpen(x: number, y: number, g: number, h: number, parent: number): number {
    const { nodes } = this;
    const node = this.at(x, y);
    nodes[node + PARENT] = parent;
    nodes[node + G] = g;
    nodes[node + H] = h;
    nodes[node + F] = g + h;
    nodes[node + MARK] = this.openID;
    this.open.push(node);
    this.shiftUp(this.open.length - 1, node);
    return node;
  }

  popFromOpen(): number {
    const top = this.open[0] as number;
    const last = this.open.pop() as number;
    if (this.open.length > 0) this.shiftDown(0, last);
    this.nodes[top + MARK] = this.closeID;
    return top;
  }

  private shiftUp(from: number, node: number): void {
    const { nodes, open } = this;
    const f = nodes[node + F] as number;
    let i = from;
    while (i > 0) {
      const above = (i - 1) >> 1;
      const parent = open[above] as number;
      if ((nodes[parent + F] as number) <= f) break;
      open[i] = parent;
      nodes[parent + HEAP_PLACE] = i;
      i = above;
    }
    open[i] = node;
    nodes[node + HEAP_PLACE] = i;
  }

  private shiftDown(from: number, node: number): void {
    const { nodes, open } = this;
    const f = nodes[node + F] as number;
    const count = open.length;
    let i = from;
    for (let child = 2 * i + 1; child < count; child = 2 * i + 1) {
      const right = child + 1;
      if (
        right < count &&
        (nodes[(open[right] as number) + F] as number) < (nodes[(open[child] as number) + F] as number)
      ) {
        child = right;
      }
      const below = open[child] as number;
      if (f < (nodes[below + F] as number)) break;
      open[i] = below;
      nodes[below + HEAP_PLACE] = i;
      i = child;
    }
    open[i] = node;
    nodes[node + HEAP_PLACE] = i;
  }

  private isUsable(x: number, y: number, { motion, auth, filterAreaId, clouds }: Request): boolean {
    const value = this.word(this.at(x, y), VALUE);
    const area = (value & 112) >> 4;
    const isFree = area <= motion && (value & 15) <= auth && (filterAreaId <= 0 || area !== filterAreaId);
    return isFree && !clouds?.(x, y);
  }

  private at(x: number, y: number): number {
    return (this.limitX * y + x) * WORDS;
  }

  private word(node: number, field: number): number {
    return this.nodes[node + field] ?? 0;
  }

  private cell(node: number): Cell {
    return { x: this.word(node, X), y: this.word(node, Y) };
  }
}

/** 0 when the three lie on one line. */
export const direction = (start: Cell, end: Cell, target: Cell): number =>
  (start.x - target.x) * (end.y - target.y) - (end.x - target.x) * (start.y - target.y);
