import type { Cell } from "../../src/game/map/cells";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import type { Grid } from "./Grid";
import { Human } from "./Human";
import type { Unit } from "./Unit";

/** Camps of led roles, where no feature has camps of its own. */
export const [FRIENDS, FOES] = [0, 1] as const;

const LOOKS_ABOUT_MS = 1500;

/** A role that the server leads. */
export class Led extends Human {
  override readonly player = null;
  prey: Unit | null = null;
  readonly wakesAt = clock.now() + LOOKS_ABOUT_MS;

  constructor(
    person: Player,
    grid: Grid,
    private readonly side: number,
    cell: Cell,
  ) {
    super(person, grid);
    this.cell = cell;
  }

  override get camp(): number {
    return this.side;
  }
}
