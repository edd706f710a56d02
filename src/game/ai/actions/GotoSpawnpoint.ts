/*
 * Walks the owner to the path node whose id the callback gives, and succeeds within 100 pixels of
 * it.
 */
import type { Role } from "../../entity/Role";
import type { Cell } from "../../map/cells";
import { MapUtils } from "../../map/MapUtils";
import { FAILURE, RUNNING, type Status, SUCCESS } from "../core/BehaviorNode";
import { Action } from "./Action";

const NONE = -1;
const ARRIVED = 100;

/** Walks to a named place of the map. */
export class GotoSpawnpoint extends Action {
  constructor(
    owner: Role,
    /** Asked anew each time; -1 for nowhere. */
    private readonly spawnPoint: () => number,
  ) {
    super("GotoSpawnpoint", owner);
  }

  protected override onEnter(): boolean {
    return this.spawnPoint() !== NONE;
  }

  protected override onUpdate(): Status {
    // The id is not asked during a walk, so a changed one counts only once the mover has stopped.
    if (this.mover.running) return RUNNING;
    const node = this.node;
    if (!node) return FAILURE;
    if (this.isNear(node, ARRIVED)) return SUCCESS;
    // Also reached when a walk ended short of the node; it is then begun again.
    this.mover.moveToCoordinate(node);
    return RUNNING;
  }

  protected override onExit(): void {
    this.mover.stop();
  }

  private get node(): Cell | undefined {
    const id = this.spawnPoint();
    return id === NONE ? undefined : MapUtils.getPathNode(id);
  }
}
