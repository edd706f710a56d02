import type { RowOf } from "../../content/table";
import type { Cell } from "../../src/game/map/cells";
import type { Monster } from "../../src/game/scene/messages";
import type { Fighter } from "./Fighter";
import type { Grid } from "./Grid";
import { Unit } from "./Unit";

let lastId = 200_000_000;

/** A monster in a room. */
export class Beast extends Unit {
  prey: Fighter | null = null;
  nextAttack = 0;
  readonly home: Cell;

  constructor(
    readonly row: RowOf<"monster">,
    readonly reach: number,
    grid: Grid,
    cell: Cell,
    /** Whose wave it belongs to; null for those that belong to the place. */
    readonly wave: Fighter | null,
  ) {
    super(++lastId, grid, cell, row.life, row.speed);
    this.home = cell;
  }

  get record(): Monster {
    const { cell, target, row } = this;
    return [
      this.id,
      row.id,
      this.speed,
      this.life,
      this.maxLife,
      [cell.x, cell.y],
      [target.x, target.y],
      0,
      row.level,
      0,
      0,
    ];
  }
}
