/*
 * Dresses a spirit animal for which "occ" is itself the clothes to wear, with no table between; a
 * missing direction counts as 0.
 */
import { ModelType } from "../avatar/AvatarConst";
import type { Role } from "../entity/Role";
import { AvatarOwner } from "./AvatarOwner";

/** A spirit animal of the estate. */
export class SuperPetAvatarComponent extends AvatarOwner {
  constructor(owner: Role, layer: number) {
    super(owner, layer, ModelType.player);
  }

  protected dress(): void {
    this.avatar.clothes = this.getOcc();
    this.avatar.direction = this.getProp("direction") ?? 0;
  }
}
