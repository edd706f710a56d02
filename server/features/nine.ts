/*
 * Runs the timed climb through the floors of a shared scene. Entering makes a player a climber
 * with a floor, score and lives; kills feed earn, which lifts him when the score suffices, and
 * deaths take lives. The climbers collection is the state that entry checks, ranks, revival and
 * payment read. Room ticks keep beasts and a rival at hand for who is alone. When the time is
 * over, climbers are paid by floor and rank, and only then is the state cleared.
 */
import { copyMonsterId } from "../../content/copyMonster";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { SceneCopyNineCfg } from "../../src/modules/config/SceneCopyNineCfg";
import * as messages from "../../src/modules/nine/messages";
import { clock } from "../game/clock";
import { Entrants } from "../game/Entrants";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { NOT_OPEN, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { Beast } from "../scene/Beast";
import { fightOn, PLAYERS } from "../scene/enemies";
import type { Fighter } from "../scene/Fighter";
import { Human } from "../scene/Human";
import { FOES, Led } from "../scene/Led";
import { Room } from "../scene/Room";
import type { Unit } from "../scene/Unit";
import { give } from "./bag";
import { reachedTop } from "./climbTops";
import { nextFloors } from "./copies";
import { isFunctionOpen } from "./functions";
import { LISTED } from "./gains";
import { gatherable } from "./gathering";
import { sendLetter } from "./mail";
import { growth, openDay } from "./player";
import { ground, rises, unfinished, visitOf } from "./scene";
import { eachHalfHour, isOpen, leadOut, timedScene } from "./timedScenes";

const { NINE_SCENE, YOUNG, OLD, YOUNG_DAYS } = messages;
const [FUNCTION, CHEST] = [120, 14];
/**
 * A beast is worth 10 points and a player 30; a floor is kept filled with 6 beasts.
 */
const [LIVES, BEASTS, FOR_BEAST, FOR_PLAYER] = [5, 6, 10, 30];
const [NEAR, FAR] = [250, 700];
const RIVAL_MS = 15_000;
/**
 * The first sample person needs 4 minutes to the top and each next one a minute more, so the
 * eighth needs 11.
 */
const [SAMPLES, FASTEST_MS, NEXT_MS] = [8, 4 * 60_000, 60_000];
const NO_LIVES = 50231;
/** For who isn't there any more when it ends. */
const LETTER = 2;

/** How far somebody has come since the climb began. It is forgotten with its end. */
interface State {
  floor: number;
  score: number;
  lives: number;
  since: number;
  /** When he came to the top; 0 for who hasn't. */
  toppedAt: number;
}
const fresh = (): State => ({ floor: 1, score: 0, lives: LIVES, since: clock.now(), toppedAt: 0 });
/** Who has set off, and is to be paid at the end. */
const climbers = new Entrants<State>("climb");
/**
 * For who hasn't set off this is a new object that nobody keeps: changes to it are lost until it
 * is put into climbers.
 */
const stateOf = (player: Player): State => climbers.get(player) ?? fresh();

const mapFor = (player: Player): number => (openDay(player) > YOUNG_DAYS ? OLD : YOUNG);
const top = (): number => SceneCopyNineCfg.instance.maxLv;
function climbOf(player: Player): messages.Climb {
  const { lives, floor } = stateOf(player);
  return [lives, LIVES, floor];
}
answer(messages.askClimb, (player) => player.send(messages.climb, [climbOf(player)]));
keepsTold((player) => player.send(messages.climbChanged, [climbOf(player)]));

/** Sample people set off with the first player, and the strongest of them climbs fastest. */
function samplesOf(serverId: number, since: number): (readonly [Player, State])[] {
  return people(serverId)
    .slice(0, SAMPLES)
    .map((person, i) => {
      const needs = FASTEST_MS + i * NEXT_MS;
      // With 9 floors, the first sample person is at share 0.5 after 2 minutes and so on floor 1 +
      // 4 = 5. The share stops at 1, and the top is reached only then.
      const share = Math.min(1, (clock.now() - since) / needs);
      const floor = 1 + Math.floor((top() - 1) * share);
      return [person, { ...fresh(), floor, toppedAt: share < 1 ? 0 : since + needs }];
    });
}

/** Who is on top by the order of coming there, the others by floor and score. */
function places(serverId: number): messages.Place[] {
  const players = [...climbers].filter(([{ role }]) => role.serverId === serverId);
  // The floor outweighs the score as long as scores stay below 100000: floor 3 with 40 points is
  // 300040, floor 2 with 900 is 200900.
  const worth = ({ floor, score }: State): number => floor * 1e5 + score;
  if (players.length === 0) return [];
  // The sample people are timed from the earliest climber of this server. Without climbers there
  // is no start, hence the empty list above.
  const begun = Math.min(...players.map(([, { since }]) => since));
  return [...players, ...samplesOf(serverId, begun)]
    .sort(([, a], [, b]) => (a.toppedAt && b.toppedAt ? a.toppedAt - b.toppedAt : worth(b) - worth(a)))
    .map(([{ role }], i) => [role.id, role.name, role.name, 0, i + 1] as const);
}
/**
 * Places count from 1, so 0 means that the player isn't in the list.
 */
const placeOf = (player: Player, rows: readonly messages.Place[]): number =>
  rows.find(([id]) => id === player.id)?.[4] ?? 0;

answer(messages.askRanks, (player) => player.send(messages.ranks, [places(player.role.serverId)]));

answer(messages.search, (player, [kind]) => {
  const visit = visitOf(player);
  if (!visit) return;
  const { room, fighter } = visit;
  const units: Unit[] = kind === messages.A_PLAYER ? room.humans : [...room.beasts.values()];
  // The searcher himself is among the humans of the room and would be nearest at distance 0, so he
  // is left out, as are the dead.
  const [nearest] = units
    .filter((unit) => unit !== fighter && !unit.isDead)
    .sort((a, b) => fighter.distanceTo(a) - fighter.distanceTo(b));
  player.send(messages.found, [nearest?.id ?? -1, 0, kind]);
});

// ---- the floors

const isClimb = ({ sceneId }: Room): boolean => SceneCfg.instance.getSceneType(sceneId) === NINE_SCENE;
fightOn([NINE_SCENE], PLAYERS);
ground([NINE_SCENE], {
  shared: "server",
  mayEnter(player, { mapId, level }) {
    const { floor, lives } = stateOf(player);
    if (!isFunctionOpen(player, FUNCTION) || !isOpen(NINE_SCENE)) return NOT_OPEN;
    if (lives <= 0) return NO_LIVES;
    // Just the floor he has reached is open to him, neither a lower nor a higher one.
    return mapId === mapFor(player) && level === floor ? 0 : REFUSED;
  },
});
const floorOf = (player: Player) => ({ mapId: mapFor(player), level: stateOf(player).floor });
nextFloors.set(NINE_SCENE, floorOf);
/** Who has lost his line before he has gone up goes on on the next floor. */
unfinished.push((player, left) => {
  // climbers is asked directly here, because stateOf would give full lives to somebody who never
  // set off.
  const climbs = left && isClimb(left.room) && isOpen(NINE_SCENE) && (climbers.get(player)?.lives ?? 0) > 0;
  return climbs ? floorOf(player) : undefined;
});
rises.set(NINE_SCENE, (player) => stateOf(player).lives > 0);

function earn(player: Player, gain: number): void {
  // Who isn't a climber earns nothing, so callers needn't check.
  const state = climbers.get(player);
  if (!state) return;
  const need = SceneCopyNineCfg.instance.getCfgByLevel(state.floor)?.score ?? 0;
  state.score += gain;
  player.send(messages.score, [state.score, gain]);
  // On the top floor points still add up, but there is nowhere to rise.
  if (state.floor >= top() || state.score < need) return;
  state.floor++;
  // Points beyond the need are dropped: with a need of 100, a score of 90 and a gain of 30 lead to
  // the next floor with 0.
  state.score = 0;
  let order = 0;
  if (state.floor === top()) {
    // The time must be set before the places are worked out, since those on top are ordered by it.
    state.toppedAt = clock.now();
    order = placeOf(player, places(player.role.serverId));
    reachedTop(player);
  }
  player.send(messages.climbChanged, [climbOf(player)]);
  player.send(messages.promoted, [0, state.floor - 1, order]);
}

/** Somebody of about his strength, so that nobody climbs alone. */
function bringRival(room: Room, fighter: Fighter): void {
  const { level } = growth(fighter.player);
  const others = people(fighter.player.role.serverId).filter((person) => growth(person).level <= level);
  // One of the first five whose level isn't above his. If nobody fits, the index is 0, the person
  // undefined, and no rival comes.
  const person = others[Math.floor(Math.random() * Math.min(5, others.length))];
  if (person) room.lead(person, FOES, room.grid.around(fighter.cell, NEAR, FAR));
}

const nextRival = new WeakMap<Room, number>();

Room.guests.push({
  entered(room, { player }) {
    if (!isClimb(room) || !isOpen(NINE_SCENE)) return;
    // Below the top the room's npcs are hidden. The list is copied first, so hiding one can't
    // disturb the loop.
    if (room.level < top()) for (const npc of [...room.npcs.values()]) room.showNpc(npc, false);
    // Each entry puts the rival off again by 15 seconds.
    nextRival.set(room, clock.now() + RIVAL_MS);
    // The first entry stores the new state; on later floors the same object is stored again, so
    // score and lives carry on.
    climbers.set(player, stateOf(player));
    player.send(messages.score, [stateOf(player).score, 0]);
  },
  tick(room) {
    if (!isClimb(room)) return;
    const [fighter] = room.fighters.values();
    // An empty floor is left alone: no beasts are added and no rival is brought.
    if (!fighter) return;
    // Counts up from what is there: with 4 beasts in the room, 2 are spawned.
    for (let i = room.beasts.size; i < BEASTS; i++) {
      room.spawn(copyMonsterId(YOUNG, room.level), room.grid.around(room.grid.start, NEAR, FAR));
    }
    if (room.fighters.size > 1 || room.led.size > 0 || clock.now() < (nextRival.get(room) ?? 0)) return;
    // After a rival has been brought, the next may come 30 seconds later at the earliest, and not
    // while one is still led here or a second fighter is present.
    nextRival.set(room, clock.now() + 2 * RIVAL_MS);
    bringRival(room, fighter);
  },
  killed(room, beast, killer) {
    if (isClimb(room) && beast instanceof Beast && killer.player) earn(killer.player, FOR_BEAST);
  },
  fell(room, dead, killer) {
    if (!isClimb(room)) return;
    if (killer instanceof Human && killer.player) earn(killer.player, FOR_PLAYER);
    // The killer is rewarded even for a led rival, but a led one has no lives to lose.
    if (dead instanceof Led || !dead.player) return;
    stateOf(dead.player).lives--;
    dead.player.send(messages.climbChanged, [climbOf(dead.player)]);
  },
});

gatherable(CHEST, {
  finds: () => SceneCopyNineCfg.instance.getCfgByLevel(top())?.chest ?? [],
  duration: () => SceneCopyNineCfg.instance.getCfgByLevel(top())?.gatherMs ?? 0,
});

// ---- the end

type Tiers = readonly (readonly [first: number, rewards: readonly (readonly [number, number])[]])[];
const tierAt = (tiers: Tiers, rank: number): Tiers[number][1] =>
  (tiers.findLast(([first]) => first <= rank) ?? tiers.at(-1))?.[1] ?? [];

timedScene(NINE_SCENE, {
  hours: eachHalfHour(5),
  awaits: true,
  over(inside) {
    for (const [player, { floor }] of climbers) {
      const rows = places(player.role.serverId);
      const rank = placeOf(player, rows);
      const row = SceneCopyNineCfg.instance.getLvData(mapFor(player), floor);
      // Rank counts on the top floor alone; lower floors pay their first tier to everybody.
      const rewards = floor === top() ? tierAt(row?.floorRewards ?? [], rank) : (row?.floorRewards[0]?.[1] ?? []);
      // Who is still inside gets the items and the result at once. The others, offline or gone
      // out, get a letter.
      if (inside.includes(player)) {
        give(player, rewards, LISTED);
        player.send(messages.settled, [0, rows, floor, rank]);
      } else sendLetter(player, LETTER, [rank, "九层楼兰"], rewards);
    }
    leadOut(NINE_SCENE, inside);
    // The climbers are copied before clearing, as they are still to be told. Telling them
    // afterwards makes climbOf report a fresh climb, with 5 lives on floor 1.
    const all = [...climbers];
    climbers.clear();
    for (const [player] of all) player.send(messages.climbChanged, [climbOf(player)]);
  },
});
