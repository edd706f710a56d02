import { STAND } from "../../avatar/AvatarConst";
import type { EntityComponent } from "../../entity/EntityComponent";
import type { Role } from "../../entity/Role";
import type { Cell } from "../../map/cells";
import { MapUtils } from "../../map/MapUtils";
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

  protected stand(): void {
    this.owner.property.get("avatar")?.playAction(STAND);
  }

  /** Whether the role is that near to the middle of a cell. */
  protected isNear(cell: Cell, radius: number): boolean {
    const { x, y } = this.mover.transform;
    const middle = MapUtils.getRealPosition(cell.x, cell.y);
    return MapUtils.testDistance(x, -y, middle.x, middle.y, radius);
  }
}
