/*
 * Finds a way over a square grid with A*. The map of nodes knows each cell that was reached, and
 * the heap holds the open ones by f, the cost so far plus the estimate. Each turn closes the best
 * open node and reaches out to its neighbours, until the end itself is taken out; the way is then
 * read back through the parents.
 */
import type { Cell } from "../src/game/map/cells";

interface Node extends Cell {
  g: number;
  f: number;
  parent: Node | null;
  isClosed: boolean;
}

/**
 * A step sideways costs 4, up or down 3, and diagonally hypot(4, 3) = 5. The filter drops the step
 * that stays in place.
 */
const STEPS = [-1, 0, 1]
  .flatMap((dy) => [-1, 0, 1].map((dx) => ({ dx, dy, cost: Math.hypot(dx * 4, dy * 3) })))
  .filter(({ cost }) => cost > 0);

/** A heap as every textbook has it. */
class Heap {
  private readonly nodes: Node[] = [];

  get size(): number {
    return this.nodes.length;
  }

  push(node: Node): void {
    this.nodes.push(node);
    this.rise(this.nodes.length - 1);
  }

  pop(): Node {
    const top = this.nodes[0] as Node;
    // Needs a node to be there, which find makes sure of by asking for the size. When the last
    // node is also the top, nothing is put back.
    const last = this.nodes.pop() as Node;
    if (this.nodes.length > 0) {
      this.nodes[0] = last;
      this.sink(0);
    }
    return top;
  }

  /** The node has become better. */
  update(node: Node): void {
    // The caller has already lowered f, so the node can only move up.
    this.rise(this.nodes.indexOf(node));
  }

  private rise(from: number): void {
    let at = from;
    while (at > 0) {
      const above = (at - 1) >> 1;
      if (this.f(above) <= this.f(at)) return;
      this.swap(at, above);
      at = above;
    }
  }

  private sink(from: number): void {
    let at = from;
    for (let least = 2 * at + 1; least < this.nodes.length; least = 2 * at + 1) {
      if (least + 1 < this.nodes.length && this.f(least + 1) < this.f(least)) least++;
      // Among equals the moved node goes on sinking, whereas rise stops at an equal parent.
      if (this.f(at) < this.f(least)) return;
      this.swap(at, least);
      at = least;
    }
  }

  private f(at: number): number {
    return (this.nodes[at] as Node).f;
  }

  private swap(a: number, b: number): void {
    [this.nodes[a], this.nodes[b]] = [this.nodes[b] as Node, this.nodes[a] as Node];
  }
}

/** The search for a way as textbooks write it down: objects for cells, a heap, the game's own costs and estimate. */
export class PlainSearch {
  constructor(
    private readonly size: number,
    private readonly isWall: (x: number, y: number) => boolean,
  ) {}

  /** Every cell from the end back to the start; empty when there is no way. */
  find(start: Cell, end: Cell): Cell[] {
    const nodes = new Map<number, Node>();
    const open = new Heap();
    // A diagonal still to go counts 4 + 3 = 7 here, against 5 for the step itself, so the estimate
    // may lie above the true rest.
    const estimate = ({ x, y }: Cell): number => Math.abs(end.x - x) * 4 + Math.abs(end.y - y) * 3;
    const reach = (x: number, y: number, g: number, parent: Node | null): void => {
      const key = y * this.size + x;
      const known = nodes.get(key);
      if (known && (known.isClosed || known.g <= g)) return;
      const f = g + estimate({ x, y });
      if (known) {
        // Changes the very object that the heap holds, so its place must be put right at once.
        Object.assign(known, { g, f, parent });
        open.update(known);
      } else {
        const node = { x, y, g, f, parent, isClosed: false };
        nodes.set(key, node);
        open.push(node);
      }
    };
    reach(start.x, start.y, 0, null);
    while (open.size > 0) {
      const node = open.pop();
      node.isClosed = true;
      if (node.x === end.x && node.y === end.y) return wayTo(node);
      for (const { dx, dy, cost } of STEPS) {
        const [x, y] = [node.x + dx, node.y + dy];
        // A diagonal step asks only about its target, so it may pass between two walls that touch
        // at a corner.
        if (x < 0 || y < 0 || x >= this.size || y >= this.size || this.isWall(x, y)) continue;
        reach(x, y, node.g + cost, node);
      }
    }
    return [];
  }
}

function wayTo(end: Node): Cell[] {
  const way: Cell[] = [];
  for (let node: Node | null = end; node; node = node.parent) way.push(node);
  return way;
}
