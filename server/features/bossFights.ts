import { BOSS_HOME, CLOUD_DREAM, CROSS_BOSSES, FIELD_BOSSES, HOLY_DOMAIN } from "../../src/modules/dungeon/bossPlaces";
import { Room } from "../scene/Room";
import { type Boss, bossesFor, tellBosses } from "./bosses";
import { ground } from "./scene";

const here = new WeakMap<Room, readonly Boss[]>();

ground([FIELD_BOSSES, BOSS_HOME, CLOUD_DREAM, HOLY_DOMAIN], { shared: "server" });
ground([CROSS_BOSSES], { shared: "world" });

Room.guests.push({
  entered: (room, { player }) => {
    if (!here.has(room)) {
      const isHere = ({ mapId, level }: Boss): boolean => mapId === room.sceneId && level === room.level;
      here.set(room, bossesFor(player).filter(isHere));
    }
    for (const boss of here.get(room) ?? []) boss.contenders = room.fighters.size;
  },
  tick: (room) => {
    for (const boss of here.get(room) ?? []) if (!boss.isDead && !boss.beast) boss.appear(room);
  },
  left: (room) => {
    for (const boss of here.get(room) ?? []) {
      boss.contenders = room.fighters.size;
      if (room.fighters.size === 0) boss.rest();
    }
  },
  killed: (room, beast, killer) => {
    const boss = here.get(room)?.find((other) => other.beast === beast);
    if (!boss) return;
    boss.fall(killer.player ?? undefined);
    tellBosses([boss]);
  },
});
