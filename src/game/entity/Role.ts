import { GameCenter } from "../GameCenter";
import { Entity } from "./Entity";
import { PropertyBag } from "./PropertyBag";

export const MONSTER = 1;
export const PET = 2;
export const PLAYER = 3;
export const MASTER = 4;
export const NPC = 6;
export const PARTNER = 7;

/** Who is attacked first of a player and his followers. */
const SORT_VALUES: Readonly<Record<number, number>> = { [PLAYER]: 3, [MASTER]: 3, [PARTNER]: 2, [PET]: 1 };

/** A figure in the world: the player's own, others, monsters, NPCs, partners and pets. */
export class Role extends Entity {
  readonly property = new PropertyBag();

  constructor(
    readonly id: number,
    /** The world that it is in: games have worlds of their own. */
    readonly center: GameCenter = GameCenter.instance,
  ) {
    super();
  }

  get type(): number {
    return this.property.get("type") ?? 0;
  }

  isMaster(): boolean {
    return this.type === MASTER;
  }

  isPlayer(): boolean {
    return this.type === PLAYER;
  }

  isMonster(): boolean {
    return this.type === MONSTER;
  }

  isPartner(): boolean {
    return this.type === PARTNER;
  }

  isPet(): boolean {
    return this.type === PET;
  }

  isBoss(): boolean {
    return this.isMonster() && (this.property.get("bossType") ?? 0) > 0;
  }

  isDeath(): boolean {
    return this.property.get("died") === true;
  }

  canAttack(): boolean {
    const hp = this.property.get("hp");
    return this.isValid && !this.isDeath() && (!hp || hp[0] > 0) && this.property.get("visible") !== false;
  }

  getSortValue(): number {
    return SORT_VALUES[this.type] ?? 0;
  }

  getOwnID(): number {
    return this.property.get("own") ?? 0;
  }

  /** Whose side the role is on: followers stand for their player. */
  getOwnObj(): Role | undefined {
    return this.isPartner() || this.isPet() ? this.center.getRole(this.getOwnID()) : this;
  }

  getGroupType(): number {
    return this.property.get("groupType") ?? 0;
  }

  isAvatarVisible(): boolean {
    return this.property.get("avatar")?.isVisible ?? false;
  }

  isFemale(): boolean {
    return this.property.get("avatar")?.isFeMale ?? false;
  }
}
