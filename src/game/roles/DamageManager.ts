import { timer } from "../../engine/time/Timer";
import type { Role } from "../entity/Role";
import type { GameCenter } from "../GameCenter";
import type { Cell } from "../map/cells";

/** A blow that never lands holds nobody up for longer. */
const LATEST_MS = 600;

interface Death {
  readonly killerId: number;
  readonly targetId: number;
  readonly isRepelled: boolean;
}

/** Lets the killed fall when the blow lands, not when the server says it. */
export class DamageManager {
  /** Whose blow has yet to land. */
  private readonly swinging = new Set<number>();
  private readonly deaths = new Set<Death>();

  constructor(private readonly center: GameCenter) {}

  /** A role has begun a normal attack. */
  setStartAttack(role: Role): void {
    this.swinging.add(role.id);
    role.property.get("avatar")?.once("attack", this, this.landed, [role.id]);
  }

  setAttackTargetDead(killerId: number, targetId: number, isRepelled: boolean, _occ: number, _pos: Cell): void {
    const death = { killerId, targetId, isRepelled };
    this.deaths.add(death);
    if (this.swinging.has(killerId)) timer.after(LATEST_MS, death, () => this.show(death));
    else this.show(death);
  }

  targetDieDataClear(killerId: number, targetId: number): void {
    this.drop((death) => death.killerId === killerId && death.targetId === targetId);
  }

  attackerDataClear(roleId: number): void {
    this.landed(roleId);
  }

  /** Without the killer nobody waits any longer; who has left himself falls no more. */
  clearRoleData(roleId: number): void {
    this.drop(({ targetId }) => targetId === roleId);
    this.landed(roleId);
  }

  reset(): void {
    this.swinging.clear();
    this.drop(() => true);
  }

  private landed(killerId: number): void {
    this.swinging.delete(killerId);
    for (const death of this.deaths) if (death.killerId === killerId) this.show(death);
  }

  private show(death: Death): void {
    const { killerId, targetId, isRepelled } = death;
    this.drop((other) => other === death);
    this.center.getRole(targetId)?.publish("executeDead", killerId, isRepelled);
  }

  private drop(isDropped: (death: Death) => boolean): void {
    for (const death of this.deaths) {
      if (!isDropped(death)) continue;
      this.deaths.delete(death);
      timer.clearOwner(death);
    }
  }
}
