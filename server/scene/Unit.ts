import type { Cell, Path } from "../../src/game/map/cells";
import { clock } from "../game/clock";
import type { Grid } from "./Grid";

interface Walk {
  readonly from: Cell;
  readonly to: Cell;
  readonly start: number;
  readonly ms: number;
}

/** Something in a room that has a place and a life. */
export abstract class Unit {
  abstract readonly name: string;
  abstract readonly attack: number;
  abstract readonly defence: number;
  /** Large bodies are struck from further away. */
  readonly reach: number = 0;
  life: number;
  rides = false;
  private place: Cell;
  private way: Walk | null = null;
  /** What is left of its way behind the step that it takes now. */
  private legs: Path = [];

  constructor(
    readonly id: number,
    readonly grid: Grid,
    place: Cell,
    public maxLife: number,
    public speed: number,
  ) {
    this.place = place;
    this.life = maxLife;
  }

  get isDead(): boolean {
    return this.life <= 0;
  }

  /** Where the unit is now; on its way that follows from the time. */
  get cell(): Cell {
    const { way } = this;
    if (!way) return this.place;
    const share = (clock.now() - way.start) / way.ms;
    if (share >= 1) {
      this.place = way.to;
      this.way = null;
      return this.place;
    }
    const between = (a: number, b: number): number => Math.round(a + (b - a) * share);
    return { x: between(way.from.x, way.to.x), y: between(way.from.y, way.to.y) };
  }

  set cell(value: Cell) {
    this.place = value;
    this.way = null;
    this.legs = [];
  }

  get target(): Cell {
    return this.way?.to ?? this.place;
  }

  get isWalking(): boolean {
    return this.cell !== this.target;
  }

  walkTo(to: Cell): void {
    const from = this.cell;
    const ms = (this.grid.distance(from, to) / this.speed) * 1000;
    this.place = from;
    this.way = ms > 0 ? { from, to, start: clock.now(), ms } : null;
  }

  /** Sets out on a way round walls and water. */
  goTo(cell: Cell): void {
    this.legs = this.grid.way(this.cell, cell);
    this.goOn();
  }

  /** Sets out on the next part of its way; false when it has arrived. */
  goOn(): boolean {
    const next = this.legs.pop();
    if (next) this.walkTo(next);
    return next !== undefined;
  }

  distanceTo(other: Unit): number {
    return this.grid.distance(this.cell, other.cell);
  }
}
