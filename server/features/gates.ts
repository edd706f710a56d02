import { life } from "../../src/game/scene/messages";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { SceneCopyLanyuanChuangguanCfg } from "../../src/modules/config/SceneCopyLanyuanChuangguanCfg";
import { SceneCopyTianguanCfg } from "../../src/modules/config/SceneCopyTianguanCfg";
import { copyEnded, entryRefused, fightBegins, ownStatistics } from "../../src/modules/dungeon/messages";
import { askGates, gatePassed, gates, type Passed, wavesKilled } from "../../src/modules/mission/messages";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { Room } from "../scene/Room";
import { give } from "./bag";
import { changeInPlace, doors, visitOf } from "./scene";
import { onWave } from "./waves";

const FIELD = 0;
const GATE = 1;
const GATE_CLOSED = 11041;
const LEAVE_AFTER = 10303;
const GRACE_MS = 5000;
const FIGHT_MS = 60_000;
const [NEAR, FAR] = [220, 380];
const SETTLEMENT = 1;

const progress = rolePart("gates", () => ({ passed: 0, waves: 0 }));

veteran((player) => {
  progress(player).passed = Math.min(150, DataCfg.rows("scene_copy_tianguan").length - 1);
});

/** Hears of every gate that is passed. */
export const onGate: ((player: Player, gate: number) => void)[] = [];
export const passedGates = (player: Player): number => progress(player).passed;

const typeOf = (sceneId: number): number => SceneCfg.instance.getSceneType(sceneId);
const passedOf = (player: Player): Passed => [progress(player).passed, []];
const nextGate = (player: Player) => SceneCopyTianguanCfg.instance.getCfgByLv(progress(player).passed + 1);

answer(askGates, (player) => player.send(gates, [passedOf(player), progress(player).waves]));

onWave.push(({ player }) => {
  const role = progress(player);
  const needed = nextGate(player)?.waves ?? 0;
  if (role.waves >= needed) return;
  role.waves++;
  player.send(wavesKilled, [role.waves]);
});

interface Fight {
  readonly field: Room;
  /** Keeps the end of the fight, or of the result, from coming. */
  stop: () => void;
  isOver: boolean;
}

/** Who fights in which gate. */
const fights = new Map<Room, Fight & { readonly player: Player }>();

/** Gates lie in the field: the map stays, only who is there changes. */
doors.push((player, mapId) => {
  const visit = visitOf(player);
  if (!visit) return false;
  const fight = fights.get(visit.room);
  if (typeOf(mapId) === GATE) enter(player, mapId);
  else if (fight) leave(visit.room);
  else return typeOf(mapId) === FIELD && mapId === visit.room.sceneId;
  return true;
});

function enter(player: Player, mapId: number): void {
  const visit = visitOf(player);
  const gate = nextGate(player);
  const role = progress(player);
  const isOpen = gate?.mapId === mapId && role.waves >= gate.waves;
  if (!visit || !gate || !isOpen || visit.fighter.isDead || typeOf(visit.room.sceneId) !== FIELD) {
    player.send(entryRefused, [GATE_CLOSED]);
    return;
  }
  // A count that stayed full would open the gate again from within.
  role.waves = 0;
  player.send(wavesKilled, [0]);
  const room = new Room(mapId, visit.room.grid);
  const stop = clock.after(FIGHT_MS, () => settle(room, false));
  fights.set(room, { player, field: visit.room, stop, isOver: false });
  const fighter = changeInPlace(player, room);
  player.send(life, [fighter.life, fighter.maxLife, fighter.id]);
  player.send(fightBegins, [clock.now() + FIGHT_MS]);
  room.spawn(gate.boss, room.grid.around(fighter.cell, NEAR, FAR));
}

function settle(room: Room, hasWon: boolean): void {
  const fight = fights.get(room);
  if (!fight || fight.isOver) return;
  const { player } = fight;
  fight.isOver = true;
  fight.stop();
  const won = hasWon ? pass(player) : [];
  player.send(ownStatistics, [[0, player.role.sex, visitOf(player)?.fighter.dealt ?? 0], [], null]);
  player.send(copyEnded, [hasWon, won]);
  const wait = (BlendCfg.instance.getIntParam(LEAVE_AFTER)?.[0] ?? 0) + GRACE_MS;
  fight.stop = clock.after(wait, () => leave(room));
}

function pass(player: Player): readonly (readonly [id: number, count: number])[] {
  const gate = ++progress(player).passed;
  player.send(gatePassed, [passedOf(player)]);
  for (const told of onGate) told(player, gate);
  const row = SceneCopyLanyuanChuangguanCfg.instance.getCfgByLv(gate);
  const won = [...(row?.rewards ?? []), ...(row?.bigReward ?? []), ...(row?.chapterReward ?? [])];
  give(player, won, SETTLEMENT);
  return won;
}

function leave(room: Room): void {
  const fight = fights.get(room);
  if (!fight) return;
  const { player, field } = fight;
  const fighter = changeInPlace(player, field);
  player.send(life, [fighter.life, fighter.maxLife, fighter.id]);
}

Room.guests.push({
  killed: (room) => settle(room, true),
  tick: (room) => {
    if (!fights.has(room)) return;
    for (const fighter of room.fighters.values()) {
      // His client comes back to the field, and hears nothing more of the gate.
      if (!fighter.player.session?.isInScene) room.leave(fighter);
      else if (fighter.isDead) settle(room, false);
    }
  },
  left: (room) => {
    fights.get(room)?.stop();
    fights.delete(room);
  },
});
