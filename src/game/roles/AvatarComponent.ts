import { Tween } from "../../engine/time/Tween";
import { AvatarConst, DIE, ModelType, STAND } from "../avatar/AvatarConst";
import type { Role } from "../entity/Role";
import { AvatarOwner } from "./AvatarOwner";
import { LocomotorComponent } from "./LocomotorComponent";
import { DEAD, IDLE, REVIVED } from "./status";

const FEMALE = 2;
const KNOCK_MS = 200;
/** Places of the parts in the look that the server tells. */
const [CLOTHES, WEAPON, WING, MOUNT, TATTOO, AURA] = [0, 1, 2, 3, 4, 5];

/** A player as he is dressed. */
export class AvatarComponent extends AvatarOwner {
  /** The role is being pushed. */
  berepelFlag = false;
  private lies = false;
  private readonly push = new Tween(this.avatar as { posX: number; posY: number });

  constructor(owner: Role, layer: number) {
    super(owner, layer, ModelType.player);
    this.avatar.isMaster = this.isMaster();
    this.avatar.isNeedAttackFrame = true;
  }

  override setup(): void {
    super.setup();
    this.property.on("exterior", this, this.dress);
    this.property.on("psychicId", this, this.transform);
    this.property.on("direction", this, this.face);
    this.property.on("status", this, this.updateStatus);
    if (this.getProp("status") === DEAD) this.lie();
    this.addAutoListener(this.owner, "berepel", this, this.berepel);
  }

  override teardown(): void {
    this.property.off("exterior", this, this.dress);
    this.property.off("psychicId", this, this.transform);
    this.property.off("direction", this, this.face);
    this.property.off("status", this, this.updateStatus);
    this.push.stop();
    super.teardown();
  }

  protected dress(): void {
    const { avatar } = this;
    const look = this.getProp("exterior") ?? [];
    const career = this.getOcc();
    avatar.isFeMale = career === FEMALE;
    avatar.career = career;
    avatar.clothes = look[CLOTHES] || career;
    avatar.weapon = look[WEAPON] ?? 0;
    avatar.wing = look[WING] ?? 0;
    avatar.mount = look[MOUNT] ?? 0;
    avatar.wenshen = look[TATTOO] ?? 0;
    avatar.aura = look[AURA] ?? 0;
    this.transform();
    this.face();
  }

  private transform(): void {
    this.avatar.tongling = this.getProp("psychicId") ?? 0;
  }

  private face(): void {
    this.avatar.direction = this.getProp("direction") ?? 0;
  }

  /** The state machine of other players lets them fall; the own role has none. All of them rise here. */
  private updateStatus(status: number): void {
    if (status === DEAD) {
      this.lies = true;
      if (this.isMaster()) this.fall();
    } else if (this.lies && (status === IDLE || status === REVIVED)) {
      this.lies = false;
      this.avatar.playAction(STAND);
      // Its fall has taken it away without a word to us.
      this.castShadow(false);
      this.checkShadow();
    }
  }

  private fall(): void {
    this.owner.getComponent(LocomotorComponent)?.stop();
    this.avatar.getActionTween(DIE).start();
    this.castShadow(false);
  }

  /** Who was dead before he came into view has fallen already. */
  private lie(): void {
    this.lies = true;
    this.avatar.playAction(DIE);
    this.avatar.progress = 1;
    this.castShadow(false);
  }

  /** A push ends before the next wall. */
  private berepel(dir: number, distance: number): void {
    const { x, y } = AvatarConst.getDirDirValue1(dir);
    const { posX, posY } = this.avatar;
    const target = { posX: posX + x * distance, posY: posY + y * distance };
    const cell = this.map.getPosition(target.posX, -target.posY);
    if (!this.map.isCanMove(cell.x, cell.y)) return;
    this.berepelFlag = true;
    const end = (): void => {
      this.berepelFlag = false;
    };
    this.push.to(target, KNOCK_MS).onComplete(end).onStop(end).start();
  }
}
