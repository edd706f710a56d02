import { CLOUD_DREAM } from "../../src/modules/dungeon/bossPlaces";
import { type SceneState, sceneStates } from "../../src/modules/dungeon/messages";
import { clock } from "../game/clock";
import { onEntry } from "../game/requests";
import { World } from "../game/World";

const MINUTE = 60_000;
/** They come back twice an hour, so that nobody waits long. */
const PERIOD = 30 * MINUTE;
const OPEN_MS = 10 * MINUTE;
const ANNOUNCED_MS = 10 * MINUTE;
const TREASURE = 17;
export const [ANNOUNCED, OPEN, OVER] = [1, 2, 3] as const;

/** When they open, in ms after the full and the half hour. */
const starts: Readonly<Record<number, number>> = { [CLOUD_DREAM]: 0, [TREASURE]: 15 * MINUTE };

/** Whether the scenes of a type are announced, open or over, and when that changes. */
export function stateOf(sceneType: number): SceneState {
  const now = clock.now();
  const passed = (now - (starts[sceneType] ?? 0)) % PERIOD;
  if (passed < OPEN_MS) return [sceneType, 0, OPEN, now - passed + OPEN_MS];
  return [sceneType, 0, passed < PERIOD - ANNOUNCED_MS ? OVER : ANNOUNCED, now - passed + PERIOD];
}

const all = (): SceneState[] => Object.keys(starts).map((type) => stateOf(Number(type)));

/** Hears of scenes that have just opened or closed. */
export const onSceneState: ((state: SceneState) => void)[] = [];
let known = "";

/** Everybody hears of a change. Nobody has to be told while nobody is there. */
function look(): void {
  const states = all();
  const now = String(states.map(([, , state]) => state));
  if (now === known) return;
  known = now;
  for (const state of states) for (const told of onSceneState) told(state);
  for (const player of World.instance.online) player.send(sceneStates, [states]);
}

let looks = false;
onEntry((player) => {
  if (!looks) clock.every(1000, look);
  looks = true;
  player.send(sceneStates, [all()]);
});
