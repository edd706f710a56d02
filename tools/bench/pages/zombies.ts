import { timer } from "../../../src/engine/time/Timer";
import { ZombieHumanBrainComponent } from "../../../src/game/ai/brains/ZombieHumanBrainComponent";
import { MONSTER, type Role } from "../../../src/game/entity/Role";
import { GameCenter } from "../../../src/game/GameCenter";
import { DataCfg } from "../../../src/modules/config/DataCfg";
import { zombieFacts } from "../../../src/modules/mini_game_unit2/facts";
import { MiniZombieGameCtrl } from "../../../src/modules/mini_game_unit2/MiniZombieGameCtrl";
import { MiniZombieGameModel } from "../../../src/modules/mini_game_unit2/MiniZombieGameModel";

const [MUCH, PAPER, KINDS] = [1e9, 1, [1, 2, 3, 4]];
/** From where they come into view to where they would strike; who walks from above the middle doesn't get there. */
const [HIGHEST, MIDDLE, LOWEST] = [-260, -700, -1150];
const SECONDS = 2;

const dead = (): Role[] =>
  GameCenter.instance.roleIds.flatMap((id) => {
    const role = GameCenter.instance.getRole(id);
    return role?.type === MONSTER ? [role] : [];
  });

/** So many of them at once; nobody falls while it is measured, and no choice stops the run. */
export function gather(count: number): void {
  MiniZombieGameModel.instance.addExp = () => {};
  const own = GameCenter.instance.getMyRole();
  own?.property.set("hp", [MUCH, MUCH]);
  for (let i = 0; i < count; i++) {
    const [wave] = DataCfg.rows("mini_zombie_wave");
    if (wave) MiniZombieGameCtrl.instance.addMonster({ ...wave, unitId: KINDS[i % KINDS.length] ?? 1, blood: MUCH });
  }
}

/** They stand all over the alley again, and shots fly at them. */
export function shoot(count: number): void {
  const own = GameCenter.instance.getMyRole();
  const all = dead();
  for (const role of all) {
    const place = role.property.get("transform");
    if (place) place.y = HIGHEST + Math.random() * (LOWEST - HIGHEST);
  }
  for (let i = 0; i < count; i++) {
    GameCenter.instance.world.publish("launchBullet", own?.id, all[i % all.length]?.id, PAPER, i);
  }
}

/** How many pixels they come in a second, and how many of the shots hit, at so many frames a second. */
export function pace(rate: number, shots: number): { readonly speed: number; readonly hits: number } {
  const own = GameCenter.instance.getMyRole()?.id;
  const places = dead().flatMap((role) => role.property.get("transform") ?? []);
  const pass = (): void => {
    for (let i = 0; i < SECONDS * rate; i++) timer.advance(1000 / rate, 1000 / rate);
  };
  const { addHurt } = zombieFacts;
  let hits = 0;
  zombieFacts.addHurt = (_, attacker) => {
    if (attacker === own) hits++;
  };
  ZombieHumanBrainComponent.execute = false;
  // What was shot before is gone by then.
  pass();
  hits = 0;
  const from = places.map((place, i) => (place.y = HIGHEST + ((MIDDLE - HIGHEST) * i) / places.length));
  for (const role of dead().slice(0, shots)) GameCenter.instance.world.publish("launchBullet", own, role.id, PAPER, 0);
  pass();
  const way = places.reduce((sum, { y }, i) => sum + (from[i] ?? y) - y, 0);
  zombieFacts.addHurt = addHurt;
  ZombieHumanBrainComponent.execute = true;
  return { speed: way / places.length / SECONDS, hits };
}
