/*
 * Decides who may enter the team tomb, books what a run costs and pays, and hands out the goals of
 * the week. A player's counts lie in one record, read through recordOf, which renews those of the
 * day and the week first. When a run ends, `won` takes the floors from the fight that `course` has
 * stored for it, books attempts and floors, and returns the rewards. Rankings, goals and messages
 * to the client read the same record.
 */
import { AcientTombCfg } from "../../src/modules/config/AcientTombCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/teamacient/messages";
import { TEAM_TOMB } from "../../src/modules/teamacient/teamTomb";
import type { FloorFight } from "../fights/FloorFight";
import { teamTombFight } from "../fights/teamTombFight";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { eachPerson, personOf } from "../game/people";
import { days, renew, weeks } from "../game/periods";
import { NO_ROOM, NOT_OPEN, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { copy, type Run } from "./copies";
import { attemptsOf, timedCopies } from "./copyTimes";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { guildRankings } from "./guilds";
import { attemptsSpent } from "./mergedFights";
import { paysPlaces } from "./paysPlaces";
import { rankings } from "./rankedBy";
import { sumOf } from "./sumOf";
import { sendsUnclaimed } from "./unclaimed";
import { sales } from "./vip";

const [SCENE_TYPE, FUNCTION, PRIVILEGE, CUMULATED_RANK, GUILD_RANK] = [33, 222, 97, 53, 54];
const RUN_MS = 40 * 60_000;
const ATTEMPTS = 2;
const FRESH_AT = 5;

const record = rolePart("teamTomb", () => ({
  day: "",
  used: 0,
  week: "",
  cumulated: 0,
  best: 0,
  bestEver: 0,
  claimed: [0, 0] as [number, number],
}));

/**
 * Callers go through here and not through `record`, or they would see counts of a day or week that
 * is over. Attempts follow the day, the rest follows the week, and bestEver is in neither list, so
 * it stays. The literal makes a new `claimed` array at each call, so players don't share one.
 */
function recordOf(player: Player): ReturnType<typeof record> {
  const own = record(player);
  renew(own, "day", days(FRESH_AT), { used: 0 });
  return renew(own, "week", weeks(FRESH_AT), { cumulated: 0, best: 0, claimed: [0, 0] });
}

const attempts = (player: Player): number => attemptsOf(player, TEAM_TOMB, ATTEMPTS);

function tell(player: Player): void {
  const { used, cumulated, best, bestEver, claimed } = recordOf(player);
  player.send(messages.tomb, [attempts(player) - used, attempts(player), cumulated, best, bestEver, claimed]);
}

answer(messages.askTomb, tell);
keepsTold(tell);
rankings.set(CUMULATED_RANK, (player) => recordOf(player).cumulated);
paysPlaces({ rankType: CUMULATED_RANK, period: weeks(FRESH_AT) });
/** A guild is as good as the best run of its members this week. */
guildRankings.set(GUILD_RANK, ({ members }) =>
  Math.max(0, ...members.flatMap(({ id }) => personOf(id) ?? []).map((member) => recordOf(member).best)),
);

// ---- a run

const fights = new WeakMap<Run, FloorFight>();

copy([SCENE_TYPE], {
  shared: "team",
  ms: RUN_MS,
  mayEnter(player) {
    if (!isFunctionOpen(player, FUNCTION)) return NOT_OPEN;
    // 0 stands for no refusal, here as in `claim`.
    return recordOf(player).used < attempts(player) ? 0 : NOTHING_LEFT;
  },
  course(run) {
    const fight = teamTombFight(run);
    fights.set(run, fight);
    return fight;
  },
  // A run that ends because a floor took too long is settled like others, even with no floor
  // passed.
  counts: () => true,
  won(player, run) {
    const own = recordOf(player);
    const floors = fights.get(run)?.passed ?? 0;
    // The attempts that are left have to be taken before `used` grows below. A merged run may
    // spend several of them.
    const spent = attemptsSpent(player, SCENE_TYPE, attempts(player) - own.used);
    const sum = sumOf(floors, (floor) => AcientTombCfg.instance.getLevelReward(floor));
    const rewards = sum.map(([id, count]) => [id, count * spent] as const);
    own.used += spent;
    // The sum grows by every attempt spent, the best doesn't: 6 floors for 2 attempts add 12 here
    // and count as 6 below. The record is read when the run ends, so a run over the turn of the
    // week counts for the new one.
    own.cumulated += floors * spent;
    own.best = Math.max(own.best, floors);
    own.bestEver = Math.max(own.bestEver, floors);
    tell(player);
    // Who is no longer in the run gets his rewards booked but no result to look at.
    if (run.has(player)) player.send(messages.tombSettled, [0, floors, 0, rewards]);
    return { rewards };
  },
});

timedCopies.set(TEAM_TOMB, {
  row: (player) => [TEAM_TOMB, 1, 0, 0, 0, attempts(player), attempts(player) - recordOf(player).used, 0, 0, false, 0],
  grant(player, count) {
    // May go below zero, which is how more than the usual attempts are kept: with 2 a day and none
    // used, a grant of 1 makes `used` -1 and leaves 3. The next day sets it to 0, so what was
    // granted and not used is gone.
    recordOf(player).used -= count;
    tell(player);
  },
});
// Adds to what is already listed for this privilege; setting the list alone would drop those
// entries.
sales.set(PRIVILEGE, [...(sales.get(PRIVILEGE) ?? []), TEAM_TOMB]);

// ---- the goals of the week

const placeOf = (type: number): 0 | 1 => (type === messages.CUMULATED ? 0 : 1);

/** The goals that are reached and not claimed yet. */
function dueOf(player: Player) {
  const { cumulated, best, claimed } = recordOf(player);
  // `claimed` holds the condition of the last goal taken, for each of the two types. With a sum of
  // 34 and a mark of 10, the goals above 10 and up to 34 are due.
  return DataCfg.rows("acient_goal").filter(({ type, condition }) => {
    const reached = type === messages.CUMULATED ? cumulated : best;
    return condition > claimed[placeOf(type)] && condition <= reached;
  });
}

sendsUnclaimed(weeks(FRESH_AT), "组队古墓", (player) => dueOf(player).flatMap(({ reward }) => reward));

function claim(player: Player, type: number): number {
  // Takes the first due row in table order. Rows of a type have to rise by condition, because the
  // mark set below hides all that lie under it.
  const goal = dueOf(player).find((row) => row.type === type);
  if (!goal) return REFUSED;
  if (!hasRoom(player, goal.reward)) return NO_ROOM;
  recordOf(player).claimed[placeOf(type)] = goal.condition;
  give(player, goal.reward, TOLD);
  tell(player);
  return 0;
}

answer(messages.claimGoal, (player, [type]) => player.send(messages.goalClaimed, [claim(player, type)]));

/** One goal can be claimed, the other one is near. */
veteran((player) => {
  Object.assign(recordOf(player), { used: 1, cumulated: 34, best: 12, bestEver: 17, claimed: [10, 10] });
});
eachPerson((person, place) => {
  // Place 3 gets 88 - 15 = 73 floors and a best of 25. Far down the list both stop at 0.
  Object.assign(recordOf(person), { cumulated: Math.max(0, 88 - 5 * place), best: Math.max(0, 28 - place) });
});
