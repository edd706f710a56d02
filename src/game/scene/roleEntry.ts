import { PlayerModel } from "../../modules/player/PlayerModel";
import { TraceUtils } from "../../utils/TraceUtils";
import type { PropertyBag } from "../entity/PropertyBag";
import type { Role } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import { cellOf } from "../map/cells";
import { DEAD, IDLE } from "../roles/status";
import type { Follower } from "./messages";

/** What all units have in common that come into view. */

export const anyAngle = (): number => Math.random() * 360;

/** One that can't be made must not keep those behind it away. */
export function addAll<T extends readonly [id: number, ...rest: unknown[]]>(
  list: readonly T[] | null | undefined,
  add: (entry: T) => void,
): void {
  for (const entry of list ?? []) {
    try {
      add(entry);
    } catch (error) {
      console.error("a role can't come into view:", entry, error);
      GameCenter.instance.leaveRole(entry[0]);
    }
  }
}

export function makeRole(id: number, type: number, entry: readonly unknown[]): Role | null {
  if (!GameCenter.instance.getRole(id)) return GameCenter.instance.createRole(id, type);
  TraceUtils.log("重复进入", id, entry[1]);
  return null;
}

/** What a partner or a pet brings, whatever table it comes from. */
export function setFollower(property: PropertyBag, entry: Follower): void {
  const [id, occ, speed, life, maxLife, cell, target, angle, dead, owner] = entry;
  property.set("occ", occ);
  property.set("hp", [life, maxLife]);
  property.set("speed", speed);
  property.set("pos", cellOf(cell));
  property.set("desPos", cellOf(target));
  property.set("direction", angle || anyAngle());
  property.set("status", dead ? DEAD : IDLE);
  if (dead) property.set("died", true);
  property.set("own", owner);
  const player = PlayerModel.instance;
  if (!dead && owner === player.actorId) player.setPartnerReliveTimeByRole(id, -1);
}

/** Tells the watchers even when the status is what it was: the walk or the blow is a new one. */
export function setStatusAgain(property: PropertyBag, status: number): void {
  const isSame = property.get("status") === status;
  property.set("status", status);
  if (isSame) property.event("status", status);
}
