import { timer } from "../../engine/time/Timer";
import type { Role } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import type { Cell } from "../map/cells";

/** A blow that never lands holds nobody up for longer. */
const LATEST_MS = 600;

interface Death {
  readonly targetId: number;
  readonly isRepelled: boolean;
}

/** Lets the killed fall when the blow lands, not when the server says it. */
export class DamageManager {
  static readonly instance = new DamageManager();
  private readonly attackers = new Set<number>();
  private readonly deaths = new Map<number, Death[]>();

  /** A role has begun a normal attack. */
  setStartAttack(role: Role): void {
    if (this.attackers.has(role.id)) return;
    this.attackers.add(role.id);
    role.property.get("avatar")?.on("attack", this, this.landed, [role.id]);
  }

  setAttackTargetDead(killerId: number, targetId: number, isRepelled: boolean, _occ: number, _pos: Cell): void {
    const death = { targetId, isRepelled };
    this.deaths.set(killerId, [...(this.deaths.get(killerId) ?? []), death]);
    timer.after(LATEST_MS, death, () => this.show(killerId, death));
  }

  targetDieDataClear(killerId: number, targetId: number): void {
    const left = this.deaths.get(killerId)?.filter((death) => death.targetId !== targetId) ?? [];
    if (left.length > 0) this.deaths.set(killerId, left);
    else this.deaths.delete(killerId);
  }

  attackerDataClear(roleId: number): void {
    this.landed(roleId);
  }

  clearRoleData(roleId: number): void {
    this.landed(roleId);
    this.attackers.delete(roleId);
  }

  reset(): void {
    this.attackers.clear();
    this.deaths.clear();
  }

  private landed(killerId: number): void {
    for (const death of this.deaths.get(killerId) ?? []) this.show(killerId, death);
  }

  private show(killerId: number, death: Death): void {
    if (!this.deaths.get(killerId)?.includes(death)) return;
    this.targetDieDataClear(killerId, death.targetId);
    GameCenter.instance.getRole(death.targetId)?.publish("executeDead", killerId, death.isRepelled);
  }
}
