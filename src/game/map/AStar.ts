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

const NONE = -1;
/** The cell is the end of a link: a path over it must name it. */
const KEPT = 1 << 31;
const MOST_STEPS = 30_000;
const LARGEST = 0x7fffffff;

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
/** The place of a link, behind the neighbours. */
const LINKED = OffsetList.length;
const EVERYWHERE = Uint8Array.from([...OffsetList.keys(), LINKED]);
/**
 * Where to look from a cell, by the step that led to it: what also borders on the cell before was reached from there
 * already, and no more dearly.
 */
const AHEAD = [-1, 0, 1].flatMap((dy) =>
  [-1, 0, 1].map((dx) =>
    EVERYWHERE.filter((way) => {
      const [x, y] = OffsetList[way] ?? [9, 9];
      return Math.abs(dx + x) > 1 || Math.abs(dy + y) > 1;
    }),
  ),
);
const COLUMNS = Int8Array.from(OffsetList, ([dx]) => dx);
const ROWS = Int8Array.from(OffsetList, ([, dy]) => dy);
const COSTS = Uint8Array.from([...OffsetList.map(([, , cost]) => cost), 0]);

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
  private nodes = new Int32Array();
  /** The open nodes as a heap, and beside each what it is ordered by: looking that up in the store takes longer. */
  private open = new Int32Array();
  private keys = new Int32Array();
  private openCount = 0;
  /** From a node to its neighbours, in words. */
  private steps = new Int32Array();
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
    const nodes = new Int32Array(this.limitX * this.limitY * WORDS);
    this.nodes = nodes;
    this.steps = Int32Array.from(OffsetList, ([dx, dy]) => (this.limitX * dy + dx) * WORDS);
    this.open = new Int32Array(this.limitX * this.limitY);
    this.keys = new Int32Array(this.limitX * this.limitY + 1);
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
      nodes[source + VALUE] = this.word(source, VALUE) | KEPT;
      nodes[target + VALUE] = this.word(target, VALUE) | KEPT;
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
    this.openCount = 0;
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
    const { limitX, limitY, openID, closeID, steps } = this;
    const barred = filterAreaId > 0 ? filterAreaId : -1;
    const test = checkCloud ? this.clouds : null;
    const startColumn = this.word(start, X);
    const startRow = this.word(start, Y);
    let best = start;
    let bestH = Math.abs(endRow - startRow) * DOWN + Math.abs(endColumn - startColumn) * ACROSS;
    this.pushToOpen(startColumn, startRow, 0, bestH, NONE);
    for (let count = 1; this.openCount > 0 && count < MOST_STEPS; count++) {
      const node = this.popFromOpen();
      if (node === end) return this.buildPath(node, path);
      const x = nodes[node + X] as number;
      const y = nodes[node + Y] as number;
      const costSoFar = nodes[node + G] as number;
      const ahead = this.aheadOf(node);
      const isInside = x > 0 && y > 0 && x < limitX - 1 && y < limitY - 1;
      for (let i = 0; i < ahead.length; i++) {
        const way = ahead[i] as number;
        const next = way === LINKED ? (nodes[node + LINK] as number) : node + (steps[way] as number);
        if (next === NONE) continue;
        if (!isInside && way !== LINKED && !this.has(x + (COLUMNS[way] as number), y + (ROWS[way] as number))) continue;
        const value = nodes[next + VALUE] as number;
        const area = (value & 112) >> 4;
        if (area > motion || (value & 15) > auth || area === barred) continue;
        const mark = nodes[next + MARK] as number;
        if (mark === closeID) continue;
        const column = nodes[next + X] as number;
        const row = nodes[next + Y] as number;
        if (test?.(column, row)) continue;
        const g = costSoFar + (COSTS[way] as number);
        if (mark === openID) {
          if (g >= (nodes[next + G] as number)) continue;
          nodes[next + PARENT] = node;
          nodes[next + G] = g;
          nodes[next + F] = g + (nodes[next + H] as number);
          this.shiftUp(nodes[next + HEAP_PLACE] as number, next);
          continue;
        }
        const h = Math.abs(endRow - row) * DOWN + Math.abs(endColumn - column) * ACROSS;
        this.enter(next, g, h, node);
        if (h < bestH) {
          bestH = h;
          best = next;
        }
      }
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
      if (turns || this.word(candidate, VALUE) < 0) {
        result.push(this.cell(candidate));
        kept = candidate;
      }
      candidate = next;
    }
    return result;
  }

  /** Whether the cell is either end of a link. */
  isNeedKeep({ x, y }: Cell): boolean {
    return this.word(this.at(x, y), VALUE) < 0;
  }

  pushToOpen(x: number, y: number, g: number, h: number, parent: number): number {
    const node = this.at(x, y);
    this.enter(node, g, h, parent);
    return node;
  }

  private enter(node: number, g: number, h: number, parent: number): void {
    const { nodes } = this;
    nodes[node + G] = g;
    nodes[node + H] = h;
    nodes[node + F] = g + h;
    nodes[node + PARENT] = parent;
    nodes[node + MARK] = this.openID;
    this.shiftUp(this.openCount++, node);
  }

  popFromOpen(): number {
    const top = this.open[0] as number;
    const last = this.open[--this.openCount] as number;
    if (this.openCount > 0) this.shiftDown(0, last);
    this.nodes[top + MARK] = this.closeID;
    return top;
  }

  private shiftUp(from: number, node: number): void {
    const { nodes, open, keys } = this;
    const f = nodes[node + F] as number;
    let i = from;
    while (i > 0) {
      const above = (i - 1) >> 1;
      const key = keys[above] as number;
      if (key <= f) break;
      const parent = open[above] as number;
      open[i] = parent;
      keys[i] = key;
      nodes[parent + HEAP_PLACE] = i;
      i = above;
    }
    open[i] = node;
    keys[i] = f;
    nodes[node + HEAP_PLACE] = i;
  }

  /** Nearly every node that is moved down came from the bottom: it goes back there and rises to its place. */
  private shiftDown(from: number, node: number): void {
    const { nodes, open, keys, openCount } = this;
    // A last node without a neighbour must not lose to what an earlier one has left there.
    keys[openCount] = LARGEST;
    let i = from;
    for (let child = 2 * i + 1; child < openCount; child = 2 * i + 1) {
      // The sign tells which of the two is less, without a branch that nobody can foresee.
      child += ((keys[child + 1] as number) - (keys[child] as number)) >>> 31;
      const below = open[child] as number;
      open[i] = below;
      keys[i] = keys[child] as number;
      nodes[below + HEAP_PLACE] = i;
      i = child;
    }
    this.shiftUp(i, node);
  }

  private isUsable(x: number, y: number, { motion, auth, filterAreaId, clouds }: Request): boolean {
    const value = this.word(this.at(x, y), VALUE);
    const area = (value & 112) >> 4;
    const isFree = area <= motion && (value & 15) <= auth && (filterAreaId <= 0 || area !== filterAreaId);
    return isFree && !clouds?.(x, y);
  }

  private aheadOf(node: number): Uint8Array {
    const parent = this.word(node, PARENT);
    // A link costs nothing: from its end everything is nearer than before.
    if (parent === NONE || this.word(parent, LINK) === node) return EVERYWHERE;
    const dx = this.word(node, X) - this.word(parent, X);
    const dy = this.word(node, Y) - this.word(parent, Y);
    return AHEAD[3 * dy + dx + 4] ?? EVERYWHERE;
  }

  private has(x: number, y: number): boolean {
    return x >= 0 && y >= 0 && x < this.limitX && y < this.limitY;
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
