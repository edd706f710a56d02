import { SceneNode } from "../../engine/scene/SceneNode";
import { Tween } from "../../engine/time/Tween";
import { Avatar2D } from "./Avatar2D";
import { PartType, RUN, STAND } from "./AvatarConst";
import type { RoleAvatar } from "./RoleAvatar";

const RUN_OFF_MS = 500;
const WAY = 200;
const HALVES = [PartType.mount_back, PartType.mount_front] as const;

/** On the screen, y down. */
const AWAY: Readonly<Record<number, readonly [x: number, y: number]>> = {
  8: [0, -WAY],
  9: [WAY, -WAY],
  6: [WAY, 0],
  3: [WAY, WAY],
  2: [0, WAY],
  1: [-WAY, WAY],
  4: [-WAY, 0],
  7: [-WAY, -WAY],
};

/** This mount is cut otherwise than all others: its back half is all that shows when it comes towards the viewer. */
const SPLIT_MOUNT = 50055;
const SOUTH = [2];
const NOT_SOUTH = [8, 9, 6, 3, 1, 4, 7];

/** The directions for which half a mount has no pictures. */
export function missingDirs(mount: number, half: number): readonly number[] {
  if (mount !== SPLIT_MOUNT) return [];
  return half === PartType.mount_front ? SOUTH : NOT_SOUTH;
}

/** The own role's mount without its rider: it waits for him, and runs off when he gets down. */
export class MountAvatar extends SceneNode {
  private readonly halves = HALVES.map((half) => new Avatar2D(half));
  private readonly leaving = new Tween(this as { x: number; y: number; alpha: number }).onComplete(() =>
    this.removeSelf(),
  );

  constructor() {
    super();
    for (const [place, half] of this.halves.entries()) {
      half.z = place;
      this.addChild(half);
    }
  }

  /** Stands below the role that jumps on. */
  standBehind(avatar: RoleAvatar): void {
    this.show(avatar, STAND);
    this.leaving.stop();
  }

  /** Runs the way it looks, and fades. */
  runOff(avatar: RoleAvatar): void {
    if (this.leaving.isPlaying) return;
    this.show(avatar, RUN);
    const [x, y] = AWAY[avatar.directionD8] ?? [-WAY, -WAY];
    this.leaving.to({ x, y, alpha: 0 }, RUN_OFF_MS).start();
  }

  turnTo(dir: number): void {
    for (const half of this.halves) half.dir = dir;
  }

  private show(avatar: RoleAvatar, action: number): void {
    this.pos(0, 0);
    this.alpha = 1;
    this.turnTo(avatar.directionD8);
    for (const half of this.halves) {
      half.noResDirs = missingDirs(avatar.mount, half.partType);
      half.action = action;
      half.setFolderURL(avatar.getAvatarURL(avatar.mount, half.partType as (typeof HALVES)[number]));
    }
    avatar.effBackContainer.addChild(this);
  }
}
