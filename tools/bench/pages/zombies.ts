import { MONSTER, type Role } from "../../../src/game/entity/Role";
import { GameCenter } from "../../../src/game/GameCenter";
import { DataCfg } from "../../../src/modules/config/DataCfg";
import { MiniZombieGameCtrl } from "../../../src/modules/mini_game_unit2/MiniZombieGameCtrl";

const [MUCH, PAPER, KINDS] = [1e9, 1, [1, 2, 3, 4]];
/** From where they come into view to where they would strike. */
const [HIGHEST, LOWEST] = [-260, -1150];

const dead = (): Role[] =>
  GameCenter.instance.roleIds.flatMap((id) => {
    const role = GameCenter.instance.getRole(id);
    return role?.type === MONSTER ? [role] : [];
  });

/** So many of them at once; nobody falls while it is measured. */
export function gather(count: number): void {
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
