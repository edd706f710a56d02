import type { Role } from "../../game/entity/Role";
import { LocomotorComponent } from "../../game/roles/LocomotorComponent";

const HERO_SPEED = 300;

/** Behind the bronze gate everybody walks straight, and the server hears nothing of it. */
export class QtmLocomotorComponent extends LocomotorComponent {
  constructor(owner: Role) {
    super(owner, false);
  }

  protected override setupMaster(): void {
    if (this.speed <= 0) this.speed = HERO_SPEED;
  }
}
