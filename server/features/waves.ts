import { DataCfg } from "../../src/modules/config/DataCfg";
import { MonsterCfg } from "../../src/modules/config/MonsterCfg";
import { clock } from "../game/clock";
import type { Beast } from "../scene/Beast";
import type { Fighter } from "../scene/Fighter";
import { Room } from "../scene/Room";
import { strength } from "../scene/rooms";
import { growth } from "./player";
import { joinEquals } from "./scene";

/** Scene types. */
const WILD = [0, 11];
const SIZE = 3;
const NEXT_MS = 1500;
const NEAR = 200;
const FAR = 700;
/** The client's role goes after monsters that stand up to 1000 px away. */
const OUT_OF_SIGHT = 900;

/** Runs when a player has killed all of his wave; the gates count them. */
export const onWave: ((killer: Fighter) => void)[] = [];

/** Where a lord lives he comes himself after so many waves of his guards. */
const GUARDS = 3;
const beaten = new WeakMap<Fighter, number>();

/** In the wild monsters come to every player, wave after wave, as strong as he is. */
Room.guests.push({
  entered: (room, fighter) => {
    if (isWild(room)) clock.after(NEXT_MS, () => send(room, fighter));
  },
  left: (room, fighter) => room.remove(waveOf(room, fighter)),
  killed: (room, { wave }) => {
    if (!wave || waveOf(room, wave).some(({ isDead }) => !isDead)) return;
    beaten.set(wave, (beaten.get(wave) ?? 0) + 1);
    for (const told of onWave) told(wave);
    clock.after(NEXT_MS, () => send(room, wave));
  },
  tick: (room) => {
    if (!isWild(room)) return;
    for (const fighter of room.fighters.values()) if (!fighter.isDead && !fighter.isWalking) bringBack(room, fighter);
  },
});

/** The next wave waits for the last of this one: what is left of it out of his sight comes near him again. */
function bringBack(room: Room, fighter: Fighter): void {
  const left = waveOf(room, fighter).filter(({ isDead }) => !isDead);
  if (left.length === 0 || left.some((beast) => beast.prey || beast.distanceTo(fighter) < OUT_OF_SIGHT)) return;
  room.remove(left);
  for (const { row } of left) room.spawn(row.id, room.grid.around(fighter.cell, NEAR, FAR), fighter);
}

/** Equals are those on whom the same monsters come: one could do nothing to those of a stronger player. */
strength.of = (player, sceneId) => guardsFor(sceneId, growth(player).level);

const guardsFor = (sceneId: number, level: number): number =>
  strongest(sceneId, level, false) || strongest(0, level, false);

const isWild = ({ sceneId }: Room): boolean => WILD.includes(DataCfg.getCfgById("scene", sceneId)?.type ?? 0);

const waveOf = (room: Room, fighter: Fighter): Beast[] =>
  [...room.beasts.values()].filter(({ wave }) => wave === fighter);

function send(room: Room, fighter: Fighter): void {
  if (!room.fighters.has(fighter.id) || waveOf(room, fighter).some(({ isDead }) => !isDead)) return;
  // His next wave comes there.
  if (joinEquals(fighter.player)) return;
  const { level } = growth(fighter.player);
  const waves = beaten.get(fighter) ?? 0;
  const lord = waves > 0 && waves % (GUARDS + 1) === GUARDS ? strongest(room.sceneId, level, true) : 0;
  if (lord) {
    room.spawn(lord, room.grid.around(fighter.cell, NEAR, FAR), fighter);
    return;
  }
  const kind = guardsFor(room.sceneId, level);
  for (let i = 0; i < SIZE; i++) room.spawn(kind, room.grid.around(fighter.cell, NEAR, FAR), fighter);
}

/** Of those who live there the strongest that a player of this level can stand up to; 0 when there is none. */
function strongest(home: number, level: number, isLord: boolean): number {
  const kinds = DataCfg.rows("monster").filter(
    (row) => row.home === home && row.bossType > 0 === isLord && row.level <= Math.max(1, level),
  );
  return kinds.reduce(
    (best, row) => (row.level > (MonsterCfg.instance.getCfgById(best)?.level ?? 0) ? row.id : best),
    0,
  );
}
