import { STAND } from "../../avatar/AvatarConst";
import type { EntityComponent } from "../../entity/EntityComponent";
import type { Role } from "../../entity/Role";
import type { GameCenter } from "../../GameCenter";
import type { Cell } from "../../map/cells";
import type { MapGrid } from "../../map/MapUtils";
import { LocomotorComponent } from "../../roles/LocomotorComponent";
import { BehaviorNode, type Status } from "../core/BehaviorNode";

/** Something that a role does by itself. */
export abstract class Action extends BehaviorNode {
  protected readonly mover: LocomotorComponent;

  constructor(
    name: string,
    protected readonly owner: Role,
  ) {
    super(name);
    this.mover = this.need(LocomotorComponent);
  }

  protected get center(): GameCenter {
    return this.owner.center;
  }

  protected get map(): MapGrid {
    return this.owner.center.map;
  }

  /** Finds derived components too: some scenes dress roles in their own. */
  protected need<T extends EntityComponent>(Class: abstract new (...args: never[]) => T): T {
    const component = this.owner.getComponentByCls(Class);
    if (!component) throw new Error(`${this.name} needs a ${Class.name}`);
    return component;
  }

  /** Notes for reports why the action answers so. */
  protected because(reason: number, status: Status): Status {
    this.exitReason = reason;
    return status;
  }

  /** Looks idle; a role that still walks keeps its feet moving. */
  protected stand(): void {
    const avatar = this.owner.property.get("avatar");
    if (avatar && avatar.action !== STAND && !this.mover.running) avatar.playAction(STAND);
  }

  /** Whether the role is that near to the middle of a cell, in pixels. */
  protected isNear(cell: Cell, radius: number): boolean {
    const { x, y } = this.map.getRealPosition(cell.x, cell.y);
    return this.isNearPoint({ x, y: -y }, radius);
  }

  /** The same for a point whose y runs up. */
  protected isNearPoint(point: { readonly x: number; readonly y: number }, radius: number): boolean {
    const { x, y } = this.mover.transform;
    return this.map.testDistance(x, y, point.x, point.y, radius);
  }
}
