/*
 * Runs the daily copies that yield materials: entry, stars by time, rewards, sweeps and the rise
 * to the next difficulty. Each is registered twice, as a fight with copy and under its map in
 * timedCopies, from where the shared requests reach its row, sweep and grant. Both sides work on
 * one record per player and map, in which challenges and sweeps use up the same attempts.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { ShilianCfg } from "../../src/modules/config/ShilianCfg";
import { type DailyCopy, dailyCopies } from "../../src/modules/dailyDungeon/dailyCopies";
import { shareOf, sweepFees } from "../../src/modules/dailyDungeon/sweepFees";
import { starsLeft, type TimesRow } from "../../src/modules/dungeon/messages";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { materialFight } from "../fights/materialFights";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { days, renew } from "../game/periods";
import { NO_BOUND_INGOTS, NO_ROOM, NOT_OPEN, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { copy, type Run } from "./copies";
import { attemptsOf, tellTimes, timedCopies } from "./copyTimes";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { cardShare } from "./monthCard";
import { growth } from "./player";
import { pay } from "./purse";

type Rewards = readonly (readonly [itemId: number, count: number])[];

const CHALLENGES = 1;
const SWEEPS = 2;
const FIGHT_MS = 120_000;
const MOST_STARS = 3;
/** So much time each further star allows, from the third one down. */
const STAR_MS = 40_000;

/**
 * The stars belong to the current difficulty; a bestMs of 0 means no victory yet.
 */
const fresh = (difficulty = 1) => ({ difficulty, stars: 0, bestMs: 0, passed: false, used: 0, day: "" });
const progress = rolePart("dailyCopies", (): Record<number, ReturnType<typeof fresh>> => ({}));

/** Who finds a copy late begins one difficulty below his own. */
function firstFor(player: Player): number {
  const { level } = growth(player);
  // Counts the steps his level has reached: with three of them he begins at 3, with none at 1.
  const steps = DataCfg.rows("shilian").filter(({ nextLevel }) => nextLevel > 0 && nextLevel <= level);
  return Math.max(1, steps.length);
}

/** What the player has done in a copy. With each day all attempts come back. */
function recordOf(player: Player, mapId: number): ReturnType<typeof fresh> {
  // The starting difficulty is stored on first use, so a later rise in level doesn't move it.
  const record = (progress(player)[mapId] ??= fresh(firstFor(player)));
  return renew(record, "day", days(), { used: 0 });
}

const sweepsOf = (player: Player, mapId: number): number => attemptsOf(player, mapId, SWEEPS);
/**
 * On a fresh day 1 + 2 - 0 = 3. Granted attempts can take used below 0, which raises this further.
 */
const leftOf = (player: Player, mapId: number): number =>
  CHALLENGES + sweepsOf(player, mapId) - recordOf(player, mapId).used;

/** What the best victory is worth: at a difficulty that nobody has passed yet, that of the one before. */
function rewardsOf(player: Player, { mapId, material }: DailyCopy): Rewards {
  const { difficulty, stars } = recordOf(player, mapId);
  // Rising to difficulty 4 sets the stars to 0, so until it is won a sweep pays for 3 with all
  // stars.
  const [passed, best] = stars > 0 ? [difficulty, stars] : [difficulty - 1, MOST_STARS];
  const rewards = shareOf((material && ShilianCfg.instance.getCfgByLv(passed)?.[material.reward]) ?? [], best);
  // Rounds down after the card's bonus: 15 with a share of 0.1 gives 16.
  return rewards.map(([id, count]) => [id, Math.floor(count * (1 + cardShare(player)))]);
}

function rowOf(player: Player, mapId: number): TimesRow {
  const { difficulty, bestMs, stars, passed } = recordOf(player, mapId);
  const [left, sweeps] = [leftOf(player, mapId), sweepsOf(player, mapId)];
  // The time goes out in seconds, and the sweeps possible are never more than the attempts left.
  return [mapId, difficulty, 0, bestMs / 1000, stars, CHALLENGES, left, sweeps, Math.min(left, sweeps), passed, 0];
}

function sweep(player: Player, daily: DailyCopy): number {
  const left = leftOf(player, daily.mapId);
  if (!recordOf(player, daily.mapId).passed) return REFUSED;
  if (left <= 0) return NOTHING_LEFT;
  const rewards = rewardsOf(player, daily);
  // Everything that can refuse without cost is checked before the fee is paid.
  if (!hasRoom(player, rewards)) return NO_ROOM;
  const sweeps = sweepsOf(player, daily.mapId);
  // With the challenge used, 2 left of 2 sweeps gives 0, the first fee; after one sweep it is 1.
  const [fee] = sweepFees(daily.mapId, sweeps - left, sweeps);
  if (!pay(player, [[BOUND_INGOT, fee]])) return NO_BOUND_INGOTS;
  recordOf(player, daily.mapId).used++;
  give(player, rewards, TOLD);
  return 0;
}

/**
 * 41 seconds take one star off and leave 2; however long it takes, one remains.
 */
const starsAfter = (ms: number): number => Math.max(1, MOST_STARS - Math.floor(ms / STAR_MS));

/** How many stars can still be had, now and whenever there is one less. */
function tellStars(player: Player, run: Run): void {
  // The timer set below may fire after the fight is over.
  if (run.state !== "on") return;
  const stars = starsAfter(run.passedMs);
  // Time until the next star is lost, or with one star until the fight ends. At 41 seconds with 2
  // stars: 2 * 40 - 41 = 39 seconds.
  const wait = (stars > 1 ? (MOST_STARS + 1 - stars) * STAR_MS : FIGHT_MS) - run.passedMs;
  player.send(starsLeft, [stars, clock.now() + wait]);
  if (stars > 1) clock.after(wait, () => tellStars(player, run));
}

/** Fast victories have more stars; with all of them, the next difficulty opens to who is strong enough for it. */
function pass(player: Player, daily: DailyCopy, ms: number): { rewards: Rewards; more: readonly number[] } {
  const record = recordOf(player, daily.mapId);
  const stars = starsAfter(ms);
  record.used++;
  record.passed = true;
  record.bestMs = record.bestMs > 0 ? Math.min(record.bestMs, ms) : ms;
  const best = record.stars;
  // Stands in for the best only while rewardsOf reads it, so this victory is paid by its own
  // stars. The better of both is put back right after.
  record.stars = stars;
  const rewards = rewardsOf(player, daily);
  record.stars = Math.max(best, stars);
  const { nextLevel = 0 } = ShilianCfg.instance.getCfgByLv(record.difficulty) ?? {};
  const hasNext = ShilianCfg.instance.getCfgByLv(record.difficulty + 1) !== null;
  if (record.stars === MOST_STARS && hasNext && growth(player).level >= nextLevel) {
    // Must follow the rewards, which are those of the difficulty just fought. The record stays
    // passed, so sweeping goes on.
    Object.assign(record, { difficulty: record.difficulty + 1, stars: 0 });
  }
  tellTimes(player);
  return { rewards, more: [stars] };
}

for (const daily of dailyCopies.values()) {
  const { mapId, funcId, sceneType, material } = daily;
  if (!material) continue;
  copy([sceneType], {
    ms: FIGHT_MS,
    mayEnter(player, { level }) {
      // The level asked for must be exactly the current difficulty; easier ones are refused too.
      if (!isFunctionOpen(player, funcId) || level !== recordOf(player, mapId).difficulty) return NOT_OPEN;
      return leftOf(player, mapId) > 0 ? 0 : NOTHING_LEFT;
    },
    ...materialFight(mapId),
    begins: tellStars,
    won: (player, { passedMs }) => pass(player, daily, passedMs),
  });
  timedCopies.set(mapId, {
    row: (player) => rowOf(player, mapId),
    sweep: (player) => sweep(player, daily),
    // Lowers what is used instead of raising a limit, so the grant is gone when the next day sets
    // used to 0.
    grant: (player, count) => void (recordOf(player, mapId).used -= count),
  });
}

/** One copy that waits, one that can be swept, one where he is done for today. */
veteran((player) => {
  const played = [
    { difficulty: 3, stars: 2, bestMs: 52_000, passed: true, used: 0 },
    { difficulty: 2, stars: 3, bestMs: 31_000, passed: true, used: CHALLENGES },
    { difficulty: 4, stars: 1, bestMs: 95_000, passed: true, used: CHALLENGES + SWEEPS },
  ];
  const materials = [...dailyCopies.values()].filter(({ material }) => material);
  // recordOf has already set today's day, so the used counts written here last until tomorrow.
  for (const [i, record] of played.entries()) Object.assign(recordOf(player, materials[i]?.mapId ?? 0), record);
});
