import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { skillsOf } from "../features/skills";
import { isEnemy } from "./enemies";
import { chase, REACH, strike } from "./fight";
import type { Led } from "./Led";
import type { Room } from "./Room";
import type { Unit } from "./Unit";

/** A kind of skills. */
const ACTIVE = 2;
const SIGHT = 1000;
const STRIKE_MS = 700;

/** A led role fights the nearest enemy to the end, with the best skill that is ready. */
export function leadHuman(room: Room, led: Led, now: number): void {
  if (now < led.wakesAt) return;
  if (led.prey?.isDead) led.prey = null;
  led.prey ??= nearestEnemy(room, led);
  const { prey } = led;
  if (!prey) return;
  if (led.distanceTo(prey) > REACH) {
    if (!led.isWalking) chase(room, led, prey, REACH);
    return;
  }
  if (led.isWalking) {
    const { cell } = led;
    led.cell = cell;
    room.moved(led, true);
  }
  if (now - led.lastCast < STRIKE_MS) return;
  // Arts that only make strong have no blow of their own.
  const skill = skillsOf(led.person).findLast(
    ([id, level]) => (led.coolDowns.get(id) ?? 0) <= now && SkillCfg.instance.getCfgClsByLV(id, level)?.kind === ACTIVE,
  );
  if (skill) strike(room, led, skill[0], prey.id);
}

function nearestEnemy(room: Room, led: Led): Unit | null {
  const near = [...room.humans, ...room.beasts.values()].flatMap((unit) => {
    const distance = led.distanceTo(unit);
    return !unit.isDead && distance <= SIGHT && isEnemy(room, led, unit) ? [{ unit, distance }] : [];
  });
  return near.sort((a, b) => a.distance - b.distance)[0]?.unit ?? null;
}
