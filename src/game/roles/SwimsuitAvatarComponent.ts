import { ModelType } from "../avatar/AvatarConst";
import type { Role } from "../entity/Role";
import { AvatarOwner } from "./AvatarOwner";

const [MAN, WOMAN] = [20000001, 20000002];

/** A player in bathing clothes. */
export class SwimsuitAvatarComponent extends AvatarOwner {
  /** A dance that is asked for: 0 none, 1 and 2 the two dances, -1 while one is danced. */
  action = 0;

  constructor(owner: Role, layer: number) {
    super(owner, layer, ModelType.player);
    this.avatar.isMaster = this.isMaster();
    this.avatar.fighting = true;
  }

  override setup(): void {
    super.setup();
    this.avatar.fighting = true;
  }

  protected dress(): void {
    this.avatar.clothes = this.getOcc() === 1 ? MAN : WOMAN;
    this.avatar.direction = this.getProp("direction") ?? 0;
  }

  /** Nobody throws a shadow on the water. */
  protected override castShadow(): void {}
}
