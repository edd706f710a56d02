import type { Role } from "../../game/entity/Role";

/** Tells how much life somebody has left, from 0 to 1, now and whenever it changes. */
export class LifeFollower {
  private role: Role | null = null;

  constructor(private readonly tell: (share: number) => void) {}

  follow(role: Role | null): void {
    if (role === this.role) return;
    this.role?.property.off("hp", this, this.look);
    this.role = role;
    role?.property.on("hp", this, this.look);
    if (role) this.look();
  }

  private look(): void {
    const [now, most] = this.role?.property.get("hp") ?? [0, 1];
    this.tell(Math.min(1, Math.max(0, now / most)));
  }
}
