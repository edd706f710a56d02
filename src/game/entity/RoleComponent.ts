import type { GameCenter } from "../GameCenter";
import type { MapGrid } from "../map/MapUtils";
import { EntityComponent } from "./EntityComponent";
import type { PropertyBag, PropertyName, RoleProperties } from "./PropertyBag";
import type { Role } from "./Role";

let lastId = 0;

/** A part of a role. */
export abstract class RoleComponent extends EntityComponent<Role> {
  /** Roles act by themselves; off while something else leads them. */
  static canExeAI = true;
  /** A scene's door is opening: roles wait until it has. */
  static isBehindDoor = false;

  /** A scene is there, or the own role in it: roles may act, unless a door still hides them. */
  static letAct(): void {
    if (!RoleComponent.isBehindDoor) RoleComponent.canExeAI = true;
  }

  private readonly ownId = ++lastId;

  get property(): PropertyBag {
    return this.owner.property;
  }

  /** The world that the role is in. */
  protected get center(): GameCenter {
    return this.owner.center;
  }

  protected get map(): MapGrid {
    return this.owner.center.map;
  }

  getID(): number {
    return this.ownId;
  }

  isMaster(): boolean {
    return this.owner.isMaster();
  }

  isPlayer(): boolean {
    return this.owner.isPlayer();
  }

  isPartner(): boolean {
    return this.owner.isPartner();
  }

  getOcc(): number {
    return this.property.get("occ") ?? 0;
  }

  getProp<K extends PropertyName>(name: K): RoleProperties[K] | undefined {
    return this.property.get(name);
  }

  /** Roles other than the own one whose casts this client reports. */
  isClientBattleRole(): boolean {
    return false;
  }
}
