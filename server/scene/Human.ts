import { fightAttributes } from "../features/attributes";
import { growth } from "../features/player";
import type { Player } from "../game/Player";
import { boosts, lifeBoosts } from "./boosts";
import type { Grid } from "./Grid";
import { looksOf } from "./showRecord";
import { Unit } from "./Unit";

const ATTACK = 1;
const LIFE = 2;
const DEFENCE = 3;
const ART_DAMAGE = 61;
const SPEED = 300;

/** A role in a room, whoever leads it. */
export abstract class Human extends Unit {
  /** Who leads it; null for the server. */
  abstract readonly player: Player | null;
  readonly coolDowns = new Map<number, number>();
  lastCast = 0;
  lastFight = 0;
  diedAt = 0;
  /** All the damage that the role has done in this room. */
  dealt = 0;
  /** What inspirations add to the attack, as a share of it; for as long as the role is in this room. */
  inspired = 0;
  /** Nothing hurts. */
  isGuarded = false;
  /** Who has come in and has done nothing yet is left alone. */
  looksAround = false;

  constructor(
    /** Whose looks, skills and strength the role has. */
    readonly person: Player,
    grid: Grid,
  ) {
    super(person.id, grid, grid.start, 1, SPEED);
    this.refresh();
  }

  /** The role may have grown stronger: it keeps its share of life. Answers whether anything has changed. */
  refresh(): boolean {
    const before = this.maxLife;
    const share = lifeBoosts.reduce((sum, boost) => sum + boost(this.person), 1);
    this.maxLife = Math.max(1, Math.round(this.attribute(LIFE) * share));
    this.life = Math.ceil((this.life / before) * this.maxLife);
    return this.maxLife !== before;
  }

  get name(): string {
    return this.person.role.name;
  }

  get attack(): number {
    return this.attribute(ATTACK) * boosts.reduce((share, boost) => share + boost(this.person), 1 + this.inspired);
  }

  /** What secret arts do more, as a share. */
  get artDamage(): number {
    return this.attribute(ART_DAMAGE);
  }

  get defence(): number {
    return this.attribute(DEFENCE);
  }

  get level(): number {
    return growth(this.person).level;
  }

  /** On whose side the role is where camps fight. */
  get camp(): number {
    return Number(looksOf(this.person).camp ?? 0);
  }

  private attribute(id: number): number {
    return fightAttributes(this.person).getAttrValue(id);
  }
}
