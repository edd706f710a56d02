import { DataCfg } from "../../src/modules/config/DataCfg";
import { MonsterCfg } from "../../src/modules/config/MonsterCfg";
import { clock } from "../game/clock";
import type { Beast } from "../scene/Beast";
import type { Fighter } from "../scene/Fighter";
import { Room } from "../scene/Room";
import { growth } from "./player";

/** Scene types. */
const WILD = [0, 10];
const SIZE = 3;
const NEXT_MS = 1500;
const NEAR = 200;
const FAR = 700;

/** Runs when a player has killed all of his wave; the gates count them. */
export const onWave: ((killer: Fighter) => void)[] = [];

/** On the field and in the tomb monsters come to every player, wave after wave, as strong as he is. */
Room.guests.push({
  entered: (room, fighter) => {
    if (isWild(room)) clock.after(NEXT_MS, () => send(room, fighter));
  },
  left: (room, fighter) => room.remove(waveOf(room, fighter)),
  killed: (room, { wave }) => {
    if (!wave || waveOf(room, wave).some(({ isDead }) => !isDead)) return;
    for (const told of onWave) told(wave);
    clock.after(NEXT_MS, () => send(room, wave));
  },
});

const isWild = ({ sceneId }: Room): boolean => WILD.includes(DataCfg.getCfgById("scene", sceneId)?.type ?? 0);

const waveOf = (room: Room, fighter: Fighter): Beast[] =>
  [...room.beasts.values()].filter(({ wave }) => wave === fighter);

function send(room: Room, fighter: Fighter): void {
  if (!room.fighters.has(fighter.id) || waveOf(room, fighter).some(({ isDead }) => !isDead)) return;
  const kind = kindFor(growth(fighter.player).level);
  for (let i = 0; i < SIZE; i++) room.spawn(kind, room.grid.around(fighter.cell, NEAR, FAR), fighter);
}

/** The strongest ordinary monster that a player of this level can stand up to. */
function kindFor(level: number): number {
  const kinds = DataCfg.rows("monster").filter((row) => row.bossType === 0 && row.level <= Math.max(1, level));
  return kinds.reduce(
    (best, row) => (row.level > (MonsterCfg.instance.getCfgById(best)?.level ?? 0) ? row.id : best),
    0,
  );
}
