import { EntityComponent } from "../entity/EntityComponent";
import type { Bullet } from "./Bullet";

/** A rectangle around the point that it follows. */
export interface PhyBody {
  readonly width: number;
  readonly height: number;
}

interface Body {
  readonly body: PhyBody;
  readonly roleId: number;
  /** Moved by whoever has put the body here; y runs up. */
  readonly position: { readonly x: number; readonly y: number };
}

/** Tells which roles a bullet touches. */
export class PhysicsComponent extends EntityComponent {
  private readonly bodies = new Map<PhyBody, Body>();
  /** Flying bullets, and whom each of them has hit already. */
  private readonly bullets = new Map<Bullet, Set<number>>();

  override setup(): void {
    this.owner.on("addToPhyWorld", this, this.addToPhyWorld);
    this.owner.on("removeFromPhyWorld", this, this.removeFromPhyWorld);
  }

  override teardown(): void {
    this.owner.off("addToPhyWorld", this, this.addToPhyWorld);
    this.owner.off("removeFromPhyWorld", this, this.removeFromPhyWorld);
  }

  watch(bullet: Bullet): void {
    this.bullets.set(bullet, new Set());
  }

  forget(bullet: Bullet): void {
    this.bullets.delete(bullet);
  }

  override update(): void {
    for (const [bullet, hit] of this.bullets) {
      if (!bullet.isTested) continue;
      const touched = this.touched(bullet).filter((roleId) => !hit.has(roleId));
      if (touched.length === 0) continue;
      for (const roleId of touched) hit.add(roleId);
      this.owner.publish("hitData", bullet.id, touched);
    }
  }

  private addToPhyWorld(body: PhyBody, _kind: number, roleId: number, position: Body["position"]): void {
    this.bodies.set(body, { body, roleId, position });
  }

  private removeFromPhyWorld(body: PhyBody): void {
    this.bodies.delete(body);
  }

  private touched({ x, y, width, height, attackerId }: Bullet): number[] {
    return [...this.bodies.values()].flatMap(({ body, roleId, position }) => {
      const across = Math.abs(position.x - x) < (body.width + width) / 2;
      const down = Math.abs(position.y - y) < (body.height + height) / 2;
      return across && down && roleId !== attackerId ? [roleId] : [];
    });
  }
}
