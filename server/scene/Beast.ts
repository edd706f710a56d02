import type { RowOf } from "../../content/table";
import type { Cell } from "../../src/game/map/cells";
import type { Monster } from "../../src/game/scene/messages";
import { clock } from "../game/clock";
import type { Fighter } from "./Fighter";
import type { Grid } from "./Grid";
import type { Human } from "./Human";
import type { Room } from "./Room";
import { Unit } from "./Unit";

/** A boss bites for a while before it roars for the first time. */
const FIRST_ROAR_MS = 4000;
const SHIELD = 1e9;

let lastId = 200_000_000;

/** What a monster does instead of going for whoever comes near. */
export type Mind = (room: Room, beast: Beast, now: number) => void;

/** A monster in a room. */
export class Beast extends Unit {
  prey: Human | null = null;
  mind: Mind | null = null;
  /** How much harder it strikes than others of its kind. */
  rage = 1;
  /** How much of a blow hurts, once a defence has taken its part. */
  weight = 1;
  /** How much more each blow takes from it than from others of its kind. */
  frailty = 1;
  /** One blow takes no more than one of so many layers of its life, however strong it is; 0 for no such skin. */
  layers = 0;
  /** It minds nobody who doesn't strike it. */
  isPatient = false;
  /** Who takes the blows that are meant for it. */
  guard: Unit | null = null;
  /** Blows hardly scratch it. */
  isShielded = false;
  nextAttack = 0;
  /** It was led too far away and minds nobody until it is back. */
  isGoingHome = false;
  /** When the blow falls that a boss has announced; 0 for none. */
  roarsAt = 0;
  nextRoar = clock.now() + FIRST_ROAR_MS;
  readonly home: Cell;

  constructor(
    readonly row: RowOf<"monster">,
    override readonly reach: number,
    grid: Grid,
    cell: Cell,
    /** Whose wave it belongs to; null for those that belong to the place. */
    readonly wave: Fighter | null,
  ) {
    super(++lastId, grid, cell, row.life, row.speed);
    this.home = cell;
  }

  get name(): string {
    return this.row.name;
  }

  get attack(): number {
    return this.row.attack * this.rage;
  }

  get defence(): number {
    return this.isShielded ? SHIELD : this.row.defence;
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
