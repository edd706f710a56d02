import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { CLOUD_DREAM } from "../../src/modules/dungeon/bossPlaces";
import { type SceneState, sceneStates } from "../../src/modules/dungeon/messages";
import { resultMs } from "../../src/modules/result/resultMs";
import { eventOver } from "../../src/modules/yunmeng/messages";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { onEntry } from "../game/requests";
import { World } from "../game/World";
import { enterScene, homeOf, visitOf } from "./scene";

type Items = readonly (readonly [itemId: number, count: number])[];

const MINUTE = 60_000;
/** They come back twice an hour, so that nobody waits long. */
const PERIOD = 30 * MINUTE;
const OPEN_MS = 10 * MINUTE;
const ANNOUNCED_MS = 10 * MINUTE;
const GRACE_MS = 5000;
export const TREASURE_DROP = 17;
const [ANNOUNCED, OPEN, OVER] = [1, 2, 3] as const;

/** When they open, in ms after the full and the half hour. */
const starts: Readonly<Record<number, number>> = { [CLOUD_DREAM]: 0, [TREASURE_DROP]: 15 * MINUTE };

/** Whether the scenes of a type are announced, open or over, and when that changes. */
function stateOf(sceneType: number): SceneState {
  const now = clock.now();
  const passed = (now - (starts[sceneType] ?? 0)) % PERIOD;
  if (passed < OPEN_MS) return [sceneType, 0, OPEN, now - passed + OPEN_MS];
  return [sceneType, 0, passed < PERIOD - ANNOUNCED_MS ? OVER : ANNOUNCED, now - passed + PERIOD];
}

export const isOpen = (sceneType: number): boolean => stateOf(sceneType)[2] === OPEN;

const all = (): SceneState[] => Object.keys(starts).map((type) => stateOf(Number(type)));

const gains = new Map<number, Map<Player, Items>>();

/**
 * What players have won since a scene has opened. Who is there when it closes reads it and is brought back to the field;
 * the next time begins with nothing.
 */
export function gainsIn(sceneType: number): Map<Player, Items> {
  const own = gains.get(sceneType) ?? new Map<Player, Items>();
  gains.set(sceneType, own);
  return own;
}

function close(sceneType: number): void {
  const inside = (player: Player): boolean =>
    SceneCfg.instance.getSceneType(visitOf(player)?.room.sceneId ?? 0) === sceneType;
  const players = World.instance.online.filter(inside);
  const won = gainsIn(sceneType);
  for (const player of players) player.send(eventOver, [sceneType, won.get(player) ?? []]);
  won.clear();
  clock.after(resultMs(sceneType) + GRACE_MS, () => {
    for (const player of players) if (player.session && inside(player)) enterScene(player, homeOf(player));
  });
}

let known: readonly SceneState[] = [];

/** Everybody hears of a change; nobody is told while nobody is there. */
function look(): void {
  const states = all();
  const changed = states.filter(([, , state], i) => state !== known[i]?.[2]);
  const closed = changed.filter(
    ([type, , state]) => state !== OPEN && known.some(([old, , was]) => old === type && was === OPEN),
  );
  known = states;
  if (changed.length === 0) return;
  for (const [type] of closed) close(type);
  for (const player of World.instance.online) player.send(sceneStates, [states]);
}

onEntry((player) => {
  if (known.length === 0) {
    known = all();
    clock.every(1000, look);
  }
  player.send(sceneStates, [all()]);
});
