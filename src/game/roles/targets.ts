import { MonsterResCfg } from "../../modules/config/MonsterResCfg";
import type { Role } from "../entity/Role";
import { MapUtils } from "../map/MapUtils";

const USUAL_REACH = 250;

/** Whether a role can be aimed at: it is in the world, and not the one that aims. */
export function isTarget(owner: Role, target: Role | null | undefined): target is Role {
  if (!target?.isValid) return false;
  if (target !== owner) return true;
  console.error("target is self", owner.id);
  return false;
}

/** Whether a target is near enough; without a radius its kind says how near that is. */
export function isInRange(owner: Role, target: Role | null | undefined, radius: number): boolean {
  if (!isTarget(owner, target)) return false;
  const [from, to] = [owner.property.get("transform"), target.property.get("transform")];
  if (!from || !to) return false;
  return MapUtils.testDistance(from.x, from.y, to.x, to.y, radius >= 0 ? radius : reachOf(target));
}

function reachOf(target: Role): number {
  const occ = target.property.get("occ") ?? 0;
  return (target.isMonster() && MonsterResCfg.instance.getCfgById(occ)?.reach) || USUAL_REACH;
}
