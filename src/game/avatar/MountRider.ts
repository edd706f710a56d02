import { ExteriorCfg } from "../../modules/config/ExteriorCfg";
import { JUMP_UP, PartType, RIDE, RUN } from "./AvatarConst";
import { MountAvatar, missingDirs } from "./MountAvatar";
import type { RoleAvatar } from "./RoleAvatar";

const HEAD = 130;
const RIDER_HEAD = 200;
/** Where riders sit when a mount doesn't say it. */
const Offset_moto = 60;
const Offset_horse = 100;
const Offset_daxia = 150;

/** Gets a role on its mount and down again. */
export class MountRider {
  private _isUp = false;
  private mountAvatar: MountAvatar | null = null;

  constructor(private readonly avatar: RoleAvatar) {}

  /** The role sits, or is on its way up. */
  get isUp(): boolean {
    return this._isUp;
  }

  /** The mount has wheels. */
  get isMoto(): boolean {
    return ExteriorCfg.instance.getCfgClsById(this.avatar.mount)?.isMoto === 1;
  }

  get isRiding(): boolean {
    return this.avatar.action === RIDE;
  }

  playMountUp(playUp = true): void {
    const { avatar } = this;
    if (this.isRiding || avatar.tongling > 0 || avatar.mount <= 0) return;
    if (avatar.action === JUMP_UP) return;
    if (avatar.isMaster) this.mountAvatar ??= new MountAvatar();
    const row = ExteriorCfg.instance.getCfgClsById(avatar.clothes);
    if (!playUp || row?.nothaveMotoUp === 1 || avatar.isHeroSuit) {
      this.mountUp();
      return;
    }
    avatar
      .getActionTween(JUMP_UP)
      .onComplete(() => this.mountUp())
      .start();
    this.lift();
    this.mountAvatar?.standBehind(avatar);
  }

  /** Shows the mount while the role rides. */
  checkShowMount(): void {
    const { avatar } = this;
    const hasMount = avatar.tongling === 0 && avatar.mount > 0;
    if (!hasMount && (this.isRiding || (this._isUp && avatar.action === JUMP_UP))) {
      // What it sat on has gone from below it: it goes on on foot.
      this.mountDown();
      avatar.playAction(RUN);
      return;
    }
    if (!this.isRiding) {
      if (avatar.action !== JUMP_UP) this.mountDown();
      return;
    }
    for (const half of [PartType.mount_front, PartType.mount_back] as const) {
      const part = avatar.getPartByType(half, true);
      if (!part) continue;
      part.noResDirs = missingDirs(avatar.mount, half);
      part.visible = true;
      avatar.setModelURL(avatar.mount, half);
    }
    avatar.sortParts();
    avatar.tattooVisible = false;
  }

  mountDown(): void {
    if (!this._isUp) return;
    const { avatar } = this;
    this._isUp = false;
    for (const half of [PartType.mount_front, PartType.mount_back] as const) {
      const part = avatar.getPartByType(half);
      if (!part) continue;
      part.visible = false;
      // A mount can't do what the role does on foot.
      part.setFolderURL(null);
    }
    avatar.headAt(HEAD);
    avatar.resetPartsByPos(0, 0);
    avatar.tattooVisible = true;
    avatar.sortParts();
    if (avatar.mount > 0) this.mountAvatar?.runOff(avatar);
    else this.mountAvatar?.removeSelf();
  }

  /** Lifts the rider to where his mount wants him. */
  resetPartPos(): void {
    const seat = this.avatar.getPartByType(PartType.mount_front)?.offsetPt;
    if (!this.isRiding || !seat) return;
    if (seat.x === 0 && seat.y === 0) this.avatar.resetPartsByPos(0, this.defaultHeight);
    else this.avatar.resetPartsByPos(this.avatar.isFlipX ? -seat.x : seat.x, seat.y);
  }

  directionChanged(dir: number): void {
    this.mountAvatar?.turnTo(dir);
    this.resetPartPos();
  }

  private mountUp(): void {
    this.mountAvatar?.removeSelf();
    this.lift();
    this.avatar.playAction(RIDE);
  }

  /** Until the mount says where its rider sits. */
  private lift(): void {
    this._isUp = true;
    this.avatar.headAt(RIDER_HEAD);
    this.avatar.resetPartsByPos(0, this.defaultHeight);
  }

  private get defaultHeight(): number {
    if (this.avatar.isHeroSuit) return Offset_daxia;
    return this.isMoto ? Offset_moto : Offset_horse;
  }
}
