import { DataCfg } from "../../src/modules/config/DataCfg";
import { SceneCopyLanyuanChuangguanCfg } from "../../src/modules/config/SceneCopyLanyuanChuangguanCfg";
import { SceneCopyTianguanCfg } from "../../src/modules/config/SceneCopyTianguanCfg";
import { askGates, gatePassed, gates, type Passed, wavesKilled } from "../../src/modules/mission/messages";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { copy } from "./copies";
import { deed, mark } from "./deeds";
import { reached } from "./functions";
import { isOnField, visitOf } from "./scene";
import { onWave } from "./waves";

type Item = readonly [itemId: number, count: number];

const GATE = 1;
/** A kind of condition that opens functions. */
const GATES_PASSED = 2;
const GATE_CLOSED = 11041;
const FIGHT_MS = 60_000;

const progress = rolePart("gates", () => ({ passed: 0, waves: 0 }));

veteran((player) => {
  progress(player).passed = Math.min(150, DataCfg.rows("scene_copy_tianguan").length - 1);
});

eachPerson((person, place) => {
  progress(person).passed = Math.max(1, 60 - 2 * place);
});

/** Hears of every gate that is passed. */
export const onGate: ((player: Player, gate: number) => void)[] = [];
export const passedGates = (player: Player): number => progress(player).passed;
reached.set(GATES_PASSED, passedGates);
mark("gates", passedGates);
const gateWon = deed("gate");

/** Features that add something to what a gate brings. */
export const gateGifts: ((player: Player, gate: number) => readonly Item[])[] = [];

const passedOf = (player: Player): Passed => [progress(player).passed, []];
const nextGate = (player: Player) => SceneCopyTianguanCfg.instance.getCfgByLv(progress(player).passed + 1);

function countWaves(player: Player, waves: number): void {
  progress(player).waves = waves;
  player.send(wavesKilled, [waves]);
}

answer(askGates, (player) => player.send(gates, [passedOf(player), progress(player).waves]));

onWave.push(({ player }) => {
  const { waves } = progress(player);
  if (waves < (nextGate(player)?.waves ?? 0)) countWaves(player, waves + 1);
});

copy([GATE], {
  isInPlace: true,
  ms: FIGHT_MS,
  mayEnter(player, { mapId }) {
    const gate = nextGate(player);
    const isOpen = gate?.mapId === mapId && progress(player).waves >= gate.waves;
    return isOpen && isOnField(player) && !visitOf(player)?.fighter.isDead ? 0 : GATE_CLOSED;
  },
  waves: ({ leader }) => [[nextGate(leader)?.boss ?? 0]],
  // A count that stayed full would open the gate again from within.
  begins: (player) => countWaves(player, 0),
  won: (player) => ({ rewards: passGate(player) }),
});

/** Answers what the gate brings. */
export function passGate(player: Player): Item[] {
  const gate = ++progress(player).passed;
  player.send(gatePassed, [passedOf(player)]);
  for (const told of onGate) told(player, gate);
  gateWon(player);
  const row = SceneCopyLanyuanChuangguanCfg.instance.getCfgByLv(gate);
  const gifts = gateGifts.flatMap((gift) => gift(player, gate));
  return [...(row?.rewards ?? []), ...(row?.bigReward ?? []), ...(row?.chapterReward ?? []), ...gifts];
}
