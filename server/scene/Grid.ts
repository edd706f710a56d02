import { AStar } from "../../src/game/map/AStar";
import { type Cell, FLATNESS, type Path } from "../../src/game/map/cells";
import { areaOf, contains } from "../../src/game/map/clouds";
import { type MapBlock, placeOf } from "../../src/game/map/mapBlock";
import { calPassedPoints } from "../../src/game/map/smoothPath";

const WALKABLE = 5;

const shuffled = <T>(list: readonly T[]): T[] =>
  list
    .map((item) => [Math.random(), item] as const)
    .sort(([a], [b]) => a - b)
    .map(([, item]) => item);

/** The cells of a map, as the server sees them. */
export class Grid {
  private navigator: AStar | null = null;

  constructor(private readonly block: MapBlock) {}

  isFree({ x, y }: Cell): boolean {
    const { cols, rows, cells } = this.block;
    if (!Number.isInteger(x) || !Number.isInteger(y) || x < 0 || y < 0 || x >= cols || y >= rows) return false;
    const value = cells[y * cols + x] ?? 0;
    return (value & 112) >> 4 <= WALKABLE && (value & 15) === 0;
  }

  /** Pixels. */
  distance(a: Cell, b: Cell): number {
    return Math.hypot((a.x - b.x) * this.block.cellWidth, (a.y - b.y) * this.block.cellHeight);
  }

  /** Whether a place lies in the circle that a warning marks on the ground. */
  isMarked(middle: Cell, { x, y }: Cell, radius: number): boolean {
    const { cellWidth, cellHeight } = this.block;
    return Math.hypot((x - middle.x) * cellWidth, ((y - middle.y) * cellHeight) / FLATNESS) <= radius;
  }

  /** Whether one steps on to that map from this cell. */
  isGate({ x, y }: Cell, mapId: number): boolean {
    return this.block.gates.some((gate) => gate.mapId === mapId && contains(areaOf(gate), x, y));
  }

  /** The same place counted from so many pixels further right and down. */
  shifted({ x, y }: Cell, right: number, down: number): Cell {
    return { x: x - Math.round(right / this.block.cellWidth), y: y - Math.round(down / this.block.cellHeight) };
  }

  /** Where players come in. */
  get start(): Cell {
    const place = this.block.spawnPoints[0];
    return this.nearestFree(
      place ? placeOf(place, this.block.cols) : { x: this.block.cols >> 1, y: this.block.rows >> 1 },
    );
  }

  /** A place that the map names; the start where it names none. */
  place(id: number): Cell {
    const place = this.block.spawnPoints.find((each) => each.id === id);
    return place ? this.nearestFree(placeOf(place, this.block.cols)) : this.start;
  }

  nearestFree(cell: Cell): Cell {
    for (let radius = 0; radius < Math.max(this.block.cols, this.block.rows); radius++) {
      for (let y = cell.y - radius; y <= cell.y + radius; y++) {
        for (let x = cell.x - radius; x <= cell.x + radius; x++) if (this.isFree({ x, y })) return { x, y };
      }
    }
    return cell;
  }

  /** Some free cell that lies so far from a place, with nothing in between if there is one. */
  around(cell: Cell, from: number, to: number): Cell {
    const { cellWidth, cellHeight } = this.block;
    const [columns, rows] = [Math.ceil(to / cellWidth), Math.ceil(to / cellHeight)];
    const cells: Cell[] = [];
    for (let y = cell.y - rows; y <= cell.y + rows; y++) {
      for (let x = cell.x - columns; x <= cell.x + columns; x++) {
        const distance = this.distance(cell, { x, y });
        if (distance >= from && distance <= to && this.isFree({ x, y })) cells.push({ x, y });
      }
    }
    const mixed = shuffled(cells);
    return mixed.find((place) => this.isOpen(cell, place)) ?? mixed[0] ?? this.nearestFree(cell);
  }

  /** The way round walls and water; the next step is the last of the list. */
  way(from: Cell, to: Cell): Path {
    if (!this.navigator) {
      const { cells, width, height, cellWidth, cellHeight } = this.block;
      this.navigator = new AStar();
      this.navigator.reset(cells, width, height, cellWidth, cellHeight);
    }
    const path = this.navigator.find(from.x, from.y, to.x, to.y);
    return calPassedPoints(from.x, from.y, path, (x, y) => this.isFree({ x, y }));
  }

  /** Whether a straight walk meets no wall. */
  isOpen(from: Cell, to: Cell): boolean {
    const steps = Math.max(Math.abs(to.x - from.x), Math.abs(to.y - from.y)) * 2;
    for (let i = 1; i <= steps; i++) {
      const x = Math.floor(from.x + 0.5 + ((to.x - from.x) * i) / steps);
      const y = Math.floor(from.y + 0.5 + ((to.y - from.y) * i) / steps);
      if (!this.isFree({ x, y })) return false;
    }
    return true;
  }
}
