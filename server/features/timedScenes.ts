import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { CLOUD_DREAM } from "../../src/modules/dungeon/bossPlaces";
import { type SceneState, sceneStates } from "../../src/modules/dungeon/messages";
import { resultMs } from "../../src/modules/result/resultMs";
import { eventOver } from "../../src/modules/yunmeng/messages";
import { clock } from "../game/clock";
import { eachSecond, keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { World, worldPart } from "../game/World";
import { enterScene, homeOf, refusalOf, unfinished, visitOf } from "./scene";

type Items = readonly (readonly [itemId: number, count: number])[];
/** The time for which something is open, or will be next. */
type Hours = (now: number) => readonly [start: number, end: number];

export interface TimedScene {
  readonly hours: Hours;
  /** Who has lost his line there comes back to it while it is open. */
  readonly awaits?: boolean;
  /** It closes; these are still there. Without a word they stay. */
  over?(inside: readonly Player[]): void;
}

const MINUTE = 60_000;
const DAY_MINUTES = 24 * 60;
const HALF_HOURS = DAY_MINUTES / 30;
const ANNOUNCED_MS = 10 * MINUTE;
const GRACE_MS = 5000;
export const TREASURE_DROP = 17;
const [ANNOUNCED, OPEN, OVER] = [1, 2, 3] as const;

const scenes = new Map<number, TimedScene>();

/** Opens the maps of a scene type by the clock. All players hear when they are announced, open and over. */
export function timedScene(sceneType: number, scene: TimedScene): void {
  scenes.set(sceneType, scene);
  spans.delete(sceneType);
}

/** Opens at these minutes of every day. */
export function openAt(minutes: readonly number[], ms: number): Hours {
  return (now) => {
    const start = [-DAY_MINUTES, 0, DAY_MINUTES]
      .flatMap((day) => minutes.map((minute) => new Date(now).setHours(0, day + minute, 0, 0)))
      .find((each) => each + ms > now);
    if (start === undefined) throw new Error("a timed scene has no hours");
    return [start, start + ms];
  };
}

/** Opens twice an hour, so that nobody waits long: so many minutes after the full and the half hour. */
export const eachHalfHour = (minute: number, ms = 10 * MINUTE): Hours =>
  openAt(
    Array.from({ length: HALF_HOURS }, (_, i) => 30 * i + minute),
    ms,
  );

/** What `hours` has told at a time holds until the end that it names. */
const spans = new Map<number, { readonly since: number; readonly span: readonly [start: number, end: number] }>();

function spanOf(sceneType: number, now: number): readonly [start: number, end: number] {
  const last = spans.get(sceneType);
  if (last && last.since <= now && now < last.span[1]) return last.span;
  const span = scenes.get(sceneType)?.hours(now) ?? [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  spans.set(sceneType, { since: now, span });
  return span;
}

/** Whether the scenes of a type are announced, open or over, and when that changes. */
function stateOf(sceneType: number): SceneState {
  const now = clock.now();
  const [start, end] = spanOf(sceneType, now);
  if (start <= now) return [sceneType, 0, OPEN, end];
  return [sceneType, 0, start - now <= ANNOUNCED_MS ? ANNOUNCED : OVER, start];
}

export const isOpen = (sceneType: number): boolean => stateOf(sceneType)[2] === OPEN;

const all = (): SceneState[] => [...scenes.keys()].map(stateOf);

const isIn = (player: Player, sceneType: number): boolean =>
  SceneCfg.instance.getSceneType(visitOf(player)?.room.sceneId ?? 0) === sceneType;

/** Brings those who are still there back to the field, once they have read the result. */
export function leadOut(sceneType: number, players: readonly Player[]): void {
  clock.after(resultMs(sceneType) + GRACE_MS, () => {
    for (const player of players) if (player.session && isIn(player, sceneType)) enterScene(player, homeOf(player));
  });
}

unfinished.push((player, left) => {
  if (!left) return undefined;
  const { sceneId, level } = left.room;
  const sceneType = SceneCfg.instance.getSceneType(sceneId);
  if (!scenes.get(sceneType)?.awaits || !isOpen(sceneType)) return undefined;
  // What he has left is over when it has opened anew since.
  if (left.since < spanOf(sceneType, clock.now())[0]) return undefined;
  const place = { mapId: sceneId, level, params: [], cell: { x: 0, y: 0 } };
  return refusalOf(player, place) === 0 ? place : undefined;
});

/** Kept, so that what was open when the server went is over when it comes back too late. */
const known = worldPart("timedScenes", () => ({ states: [] as readonly SceneState[] }));

/** Everybody hears of a change. */
function look(): void {
  const states = all();
  const before = new Map(known().states.map((each) => [each[0], each]));
  const hasEnded = ([type, , state]: SceneState): boolean => {
    const [, , last, end] = before.get(type) ?? [];
    return last === OPEN && (state !== OPEN || (end ?? 0) <= clock.now());
  };
  const changed = states.filter((each) => each[2] !== before.get(each[0])?.[2] || hasEnded(each));
  if (changed.length === 0) return;
  known().states = states;
  World.instance.store.changed();
  for (const each of changed) {
    const [type] = each;
    if (!hasEnded(each)) continue;
    scenes.get(type)?.over?.(World.instance.online.filter((player) => isIn(player, type)));
  }
  for (const player of World.instance.online) player.send(sceneStates, [states]);
}

eachSecond.push(look);
keepsTold((player) => player.send(sceneStates, [all()]));

// ---- scenes that end with what everybody has won there

const gains = new Map<number, Map<Player, Items>>();

/** What players have won since a scene has opened. The next time begins with nothing. */
export function gainsIn(sceneType: number): Map<Player, Items> {
  const own = gains.get(sceneType) ?? new Map<Player, Items>();
  gains.set(sceneType, own);
  return own;
}

for (const [type, minute] of [
  [CLOUD_DREAM, 0],
  [TREASURE_DROP, 15],
] as const) {
  timedScene(type, {
    hours: eachHalfHour(minute),
    over(inside) {
      const won = gainsIn(type);
      for (const player of inside) player.send(eventOver, [type, won.get(player) ?? []]);
      won.clear();
      leadOut(type, inside);
    },
  });
}
