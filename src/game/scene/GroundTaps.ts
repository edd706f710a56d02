import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { Stage } from "../../engine/stage/Stage";
import { BaseCtrl } from "../../modules/common/BaseCtrl";
import { Joystick } from "../../modules/joystick/Joystick";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { chooseTarget } from "../ai/targetChoosers";
import { NPC, PLAYER, type Role } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import type { Cell } from "../map/cells";
import { MapUtils } from "../map/MapUtils";
import { LocomotorComponent } from "../roles/LocomotorComponent";
import { CONTROLLED } from "../roles/status";
import { CameraComponent } from "../world/CameraComponent";

const NPCS = 3;
const HALF_A_BODY = 45;

/** Taps that no window took go to the world: to the NPC or the enemy who stands there, else the player's role walks to the place. */
export class GroundTaps extends BaseCtrl {
  static get instance(): GroundTaps {
    return BaseCtrl.single(GroundTaps);
  }

  override setup(): void {
    Stage.instance.off("click", this, this.tapped);
    Stage.instance.on("click", this, this.tapped);
  }

  /** Where the role is on its way to, in pixels of the world; null when it goes nowhere that the player has tapped. */
  get aim(): Readonly<Cell> | null {
    return GameCenter.instance.getMyRole()?.getComponent(LocomotorComponent)?.sentTo ?? null;
  }

  /** Walks as near to a point as the map allows. */
  walkTo(point: Readonly<Cell>): void {
    const role = GameCenter.instance.getMyRole();
    const mover = role?.getComponent(LocomotorComponent);
    if (!role || !mover || !canWalk(role)) return;
    const { x, y } = mover.transform;
    const end = MapUtils.getCanMovePos(x, y, point.x, -point.y);
    if (!end) return;
    mover.stop();
    mover.moveToAndRun(end.x, end.y, true, true);
    if (mover.running) mover.sentTo = point;
  }

  private tapped({ target, stageX, stageY }: PointerInfo): void {
    if (target !== Stage.instance || !GameCenter.isLoadScene || !GameCenter.hasWorld()) return;
    const point = GameCenter.instance.world.getComponent(CameraComponent)?.toWorld(stageX, stageY);
    if (!point) return;
    const npc = roleAt(point, NPC);
    if (npc) {
      npc.publish("click");
      PlayerModel.instance.selectTarget(NPCS, npc.property.get("occ") ?? 0);
      return;
    }
    const rival = roleAt(point, PLAYER, (role) => role.canAttack() && GameCenter.instance.isRoleEnemy(role));
    if (rival) {
      chooseTarget(rival);
      return;
    }
    if (PlayerModel.instance.selectTargetType === NPCS) PlayerModel.instance.hunt();
    this.walkTo(point);
  }
}

const canWalk = (role: Role): boolean =>
  !role.isDeath() && !Joystick.instance.forbid && ((role.property.get("actorState") ?? 0) & CONTROLLED) === 0;

/** Whose body lies under a point; what stands over his head may belong to it. */
export function roleAt(
  { x, y }: Readonly<Cell>,
  type: number,
  fits = (_role: Role): boolean => true,
  center = GameCenter.instance,
  above = 0,
): Role | undefined {
  return center.filterNearbyRole(x, -y, Number.POSITIVE_INFINITY, type, (role) => {
    const avatar = role.property.get("avatar");
    if (!avatar?.visible || !fits(role)) return false;
    return Math.abs(avatar.x - x) < HALF_A_BODY && y <= avatar.y && y >= avatar.y + avatar.title.y - above;
  });
}
