/*
 * Turns each trial into a copy that can be entered, fought for a minute and settled, and into a
 * timed copy that can also be swept or granted more attempts. All these ways share one record per
 * player and map, with the best score and the attempts used today. Starting a run creates the
 * fight that fits the map and keeps it under that run; settling looks it up again to read the
 * score. Sweeping skips the fight and pays out the best score for a fee.
 */
import { trialBonus, trialBonusAt } from "../../content/plan/economy";
import { dailyCopies } from "../../src/modules/dailyDungeon/dailyCopies";
import { sweepFees } from "../../src/modules/dailyDungeon/sweepFees";
import type { TimesRow } from "../../src/modules/dungeon/messages";
import { type Trial, trials } from "../../src/modules/lilian/trials";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { BloodFight } from "../fights/BloodFight";
import { EssenceFight } from "../fights/EssenceFight";
import { GoldFight } from "../fights/GoldFight";
import type { TrialFight } from "../fights/TrialFight";
import { type Player, rolePart } from "../game/Player";
import { days, renew } from "../game/periods";
import { NO_BOUND_INGOTS, NO_ROOM, NOT_OPEN, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { copy, type Run, type Settlement } from "./copies";
import { attemptsOf, tellTimes, timedCopies } from "./copyTimes";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { attemptsSpent } from "./mergedFights";
import { growth } from "./player";
import { pay } from "./purse";

const [GOLD, ESSENCE, BLOOD] = [2051, 2061, 2391];
const FIGHTS: Readonly<Record<number, new (run: Run, currency: number) => TrialFight>> = {
  [GOLD]: GoldFight,
  [ESSENCE]: EssenceFight,
  [BLOOD]: BloodFight,
};

const ATTEMPTS = 2;
const FIGHT_MS = 60_000;

/**
 * `used` may fall below zero, since a grant subtracts from it. With 2 attempts a day and one grant
 * before any fight it is -1, which leaves 2 - (-1) = 3.
 */
const fresh = () => ({ best: 0, used: 0, day: "" });
const progress = rolePart("trials", (): Record<number, ReturnType<typeof fresh>> => ({}));

/** What the player has reached in a trial. With each day all attempts come back. */
function recordOf(player: Player, mapId: number): ReturnType<typeof fresh> {
  const record = (progress(player)[mapId] ??= fresh());
  // A new day resets the used attempts alone; the best score stays, so a sweep is possible without
  // fighting first that day.
  return renew(record, "day", days(), { used: 0 });
}

const allOf = (player: Player, mapId: number): number => attemptsOf(player, mapId, ATTEMPTS);
const leftOf = (player: Player, mapId: number): number => allOf(player, mapId) - recordOf(player, mapId).used;

function rowOf(player: Player, mapId: number): TimesRow {
  const { best } = recordOf(player, mapId);
  const left = leftOf(player, mapId);
  // Granted attempts can leave more than the usual total, so the larger number is shown: with 3
  // left of 2 the row says 3 of 3.
  return [mapId, 1, 0, best, 0, Math.max(allOf(player, mapId), left), left, 0, 0, best > 0, 0];
}

/**
 * The currency follows the score, the bonus follows the player's level. `times` multiplies both,
 * so a score of 100 settled for two attempts brings 200.
 */
const rewardsOf = (player: Player, { mapId, currency }: Trial, score: number, times = 1): Settlement["rewards"] => [
  [currency, score * times],
  [trialBonus(mapId), trialBonusAt(growth(player).level) * times],
];

/** Brings what the best run has brought. */
function sweep(player: Player, trial: Trial): number {
  const { mapId } = trial;
  const record = recordOf(player, mapId);
  // All that can refuse comes before the attempt is counted, and paying comes last of it, so a
  // full bag costs no ingots and a failed payment no attempt.
  if (record.best === 0) return REFUSED;
  if (leftOf(player, mapId) <= 0) return NOTHING_LEFT;
  const rewards = rewardsOf(player, trial, record.best);
  if (!hasRoom(player, rewards)) return NO_ROOM;
  // The fee depends on how many attempts are used. Grants can make that negative, so it is held at
  // 0, and the first fee of the list is the one for the next sweep.
  const [fee] = sweepFees(mapId, Math.max(0, record.used), allOf(player, mapId));
  if (!pay(player, [[BOUND_INGOT, fee]])) return NO_BOUND_INGOTS;
  record.used++;
  give(player, rewards, TOLD);
  return 0;
}

for (const trial of trials.values()) {
  const { mapId, currency } = trial;
  const { funcId = 0, sceneType = 0 } = dailyCopies.get(mapId) ?? {};
  // Held weakly, so a fight can go together with its run and nobody has to remove the entry.
  const fights = new WeakMap<Run, TrialFight>();

  const settle = (player: Player, run: Run): Settlement => {
    const score = fights.get(run)?.score ?? 0;
    const record = recordOf(player, mapId);
    // One fight may stand for several attempts. The number is asked before `used` changes, as it
    // is worked out from what is left.
    const spent = attemptsSpent(player, sceneType, leftOf(player, mapId));
    // Read before the record is raised, because the settlement reports the former best next to the
    // new score.
    const { best } = record;
    record.used += spent;
    record.best = Math.max(best, score);
    tellTimes(player);
    // A score of 0 brings no rewards, not even the bonus, but its attempts are spent all the same.
    return { rewards: score > 0 ? rewardsOf(player, trial, score, spent) : [], more: [score, best] };
  };

  copy([sceneType], {
    ms: FIGHT_MS,
    isTrial: true,
    mayEnter(player) {
      if (!isFunctionOpen(player, funcId)) return NOT_OPEN;
      return leftOf(player, mapId) > 0 ? 0 : NOTHING_LEFT;
    },
    course(run) {
      // A trial without a fight of its own is fought as the gold one.
      const fight = new (FIGHTS[mapId] ?? GoldFight)(run, currency);
      fights.set(run, fight);
      return fight;
    },
    won: settle,
  });
  timedCopies.set(mapId, {
    row: (player) => rowOf(player, mapId),
    sweep: (player) => sweep(player, trial),
    grant: (player, count) => void (recordOf(player, mapId).used -= count),
  });
}

/** One trial waits, one can be swept once more, one is done for today. */
veteran((player) => {
  // One attempt of two is left here, and with a best score above 0 it can be swept; the next
  // record has used both.
  Object.assign(recordOf(player, ESSENCE), { best: 6800, used: ATTEMPTS - 1 });
  Object.assign(recordOf(player, BLOOD), { best: 2450, used: ATTEMPTS });
});
