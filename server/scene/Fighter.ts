import { fightAttributes } from "../features/attributes";
import { growth } from "../features/player";
import type { Player } from "../game/Player";
import type { Grid } from "./Grid";
import { Unit } from "./Unit";

const ATTACK = 1;
const LIFE = 2;
const DEFENCE = 3;
const SPEED = 300;

/** A player's role in a room. */
export class Fighter extends Unit {
  readonly coolDowns = new Map<number, number>();
  lastCast = 0;
  lastFight = 0;
  diedAt = 0;
  /** All the damage that the role has done in this room. */
  dealt = 0;
  /** He has come in and has done nothing yet; monsters leave him alone until then. */
  looksAround = false;
  /** The player's own client has the role already. */
  isShown = false;

  constructor(
    readonly player: Player,
    grid: Grid,
  ) {
    super(player.id, grid, grid.start, 1, SPEED);
    this.refresh();
  }

  /** The role may have grown stronger: it keeps its share of life. Answers whether anything has changed. */
  refresh(): boolean {
    const before = this.maxLife;
    this.maxLife = Math.max(1, Math.round(this.attribute(LIFE)));
    this.life = Math.ceil((this.life / before) * this.maxLife);
    return this.maxLife !== before;
  }

  get attack(): number {
    return this.attribute(ATTACK);
  }

  get defence(): number {
    return this.attribute(DEFENCE);
  }

  get level(): number {
    return growth(this.player).level;
  }

  private attribute(id: number): number {
    return fightAttributes(this.player).getAttrValue(id);
  }
}
