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
    for (const bullet of this.bullets.keys()) this.test(bullet);
  }

  /** Tells whom the bullet has touched on its last step. */
  test(bullet: Bullet): void {
    const hit = this.bullets.get(bullet);
    if (!hit || !bullet.isTested) return;
    const touched = this.touched(bullet).filter((roleId) => !hit.has(roleId));
    if (touched.length === 0) return;
    for (const roleId of touched) hit.add(roleId);
    this.owner.publish("hitData", bullet.id, touched);
  }

  private addToPhyWorld(body: PhyBody, _kind: number, roleId: number, position: Body["position"]): void {
    this.bodies.set(body, { body, roleId, position });
  }

  private removeFromPhyWorld(body: PhyBody): void {
    this.bodies.delete(body);
  }

  /** On slow phones a step is longer than a body is high: all of it counts, up to whom a plain bullet ends at. */
  private touched({ x, y, previous, width, height, attackerId, missile }: Bullet): number[] {
    const found: { readonly roleId: number; readonly share: number }[] = [];
    for (const { body, roleId, position } of this.bodies.values()) {
      if (roleId === attackerId) continue;
      const across = within(previous.x - position.x, x - position.x, (body.width + width) / 2);
      const up = within(previous.y - position.y, y - position.y, (body.height + height) / 2);
      const share = Math.max(across[0], up[0], 0);
      if (share < Math.min(across[1], up[1], 1)) found.push({ roleId, share });
    }
    const goesOn = missile.penetrate !== 0 || missile.hit_check === 1;
    const end = goesOn ? 1 : Math.min(...found.map(({ share }) => share));
    return found.flatMap(({ roleId, share }) => (share <= end ? roleId : []));
  }
}

/** The shares of a way from one place to another between which it is nearer to 0 than so many pixels. */
function within(from: number, to: number, reach: number): readonly [begin: number, end: number] {
  const way = to - from;
  if (way === 0) return Math.abs(from) < reach ? [-1, 2] : [1, 0];
  const [a, b] = [(-reach - from) / way, (reach - from) / way];
  return a < b ? [a, b] : [b, a];
}
