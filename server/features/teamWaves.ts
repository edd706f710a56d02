/*
 * Runs the team copy that is fought in waves, with its attempts, its weekly ranking and the ticket
 * that buys more attempts. `begin` builds the fight of a run and tells the whole room about each
 * wave as it begins and as it is passed. The last such message is kept for each run, so that a
 * player who joins later can be told the same. At the end `won` reads the passed waves from the
 * stored fight, books them and returns the rewards.
 */
import { SceneCopyTeamCfg } from "../../src/modules/config/SceneCopyTeamCfg";
import * as messages from "../../src/modules/teamBattle/messages";
import { WAVE_COPY, WAVE_RANK, WAVE_TICKET } from "../../src/modules/teamBattle/targets";
import type { Replied } from "../../src/net/message";
import { FloorFight } from "../fights/FloorFight";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { days, renew, weeks } from "../game/periods";
import { NOT_OPEN, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { spend, uses } from "./bag";
import { copy, type Run } from "./copies";
import { attemptsOf, grantAttempts, timedCopies } from "./copyTimes";
import { isFunctionOpen } from "./functions";
import { attemptsSpent } from "./mergedFights";
import { paysPlaces } from "./paysPlaces";
import { rankings } from "./rankedBy";
import { ALL_SERVERS, standingsOf } from "./standings";
import { sumOf } from "./sumOf";
import { sales } from "./vip";

const [SCENE_TYPE, FUNCTION, PRIVILEGE] = [9, 43, 65];
const [ATTEMPTS, FRESH_AT] = [2, 5];
const RUN_MS = 3 * 60_000;
const SKIPPED = 2;
/**
 * Sent in place of a time when no wave can be skipped.
 */
const NO_DEADLINE = -1;

const record = rolePart("teamWaves", () => ({ day: "", used: 0, week: "", ofWeek: 0, best: 0 }));

/**
 * `best` is renewed by neither the day nor the week, so it lasts, while `ofWeek` starts from 0
 * with each week.
 */
function recordOf(player: Player): ReturnType<typeof record> {
  const own = renew(record(player), "day", days(FRESH_AT), { used: 0 });
  return renew(own, "week", weeks(FRESH_AT), { ofWeek: 0 });
}

const attempts = (player: Player): number => attemptsOf(player, WAVE_COPY, ATTEMPTS);

function timesOf(player: Player): messages.WaveTimes {
  const { used, best } = recordOf(player);
  return [attempts(player), attempts(player) - used, null, best];
}
const tell = (player: Player): void => player.send(messages.waveTimesChanged, timesOf(player));
answer(messages.askWaveTimes, (player) => player.send(messages.waveTimes, timesOf(player)));
keepsTold(tell);

rankings.set(WAVE_RANK, (player) => recordOf(player).ofWeek);
paysPlaces({ rankType: WAVE_RANK, period: weeks(FRESH_AT) });

function tellRecord(player: Player): void {
  const [first] = standingsOf(WAVE_RANK, ALL_SERVERS);
  // As long as nobody is ranked, the client gets an empty record instead of no answer.
  if (!first) {
    player.send(messages.waveRecord, [null, 0, ""]);
    return;
  }
  const { id, sex, name, serverId } = first.person.role;
  // A player 甲 of server 3 is shown as S3.甲.
  player.send(messages.waveRecord, [[id, sex, name], first.value, `S${serverId}.${name}`]);
}
answer(messages.askWaveRecord, tellRecord);
keepsTold(tellRecord);

/**
 * Both maps are keyed weakly by the run, so their entries need no clearing when it is over.
 */
const fights = new WeakMap<Run, FloorFight>();
const told = new WeakMap<Run, Replied<typeof messages.wave>>();

function begin(run: Run): FloorFight {
  const { instance: table } = SceneCopyTeamCfg;
  const last = table.lastWave;
  const tellWave = (now: number, done: number, skipsTo: number, deadline: number): void => {
    const news = [now, done, last, skipsTo, deadline] as const;
    told.set(run, news);
    run.room.tell(messages.wave, news);
  };
  return new FloorFight(run, {
    last,
    monsters: (wave) => table.getCfgByWare(wave)?.monsters ?? [],
    skips: (wave) => [[table.getCfgByWare(wave)?.skipMs ?? 0, SKIPPED]],
    begins(wave, start) {
      // A quick team goes on to the next wave plus two: from wave 1 to wave 4. Near the end the
      // last wave is the limit, so from wave 8 of 10 it is 10 and not 11.
      const skipsTo = Math.min(last, wave + 1 + SKIPPED);
      const skipMs = table.getCfgByWare(wave)?.skipMs ?? 0;
      // While wave n is fought, n - 1 are done. A deadline is named only if a wave lies between
      // the next one and the end: in wave 9 of 10 only the last one follows, so there is nothing
      // to skip.
      tellWave(wave, wave - 1, skipsTo, skipMs > 0 && wave + 1 < last ? start + skipMs : NO_DEADLINE);
    },
    // Skipped waves count as done: wave 1 passed with two skipped reports 3.
    passed: (_ms, wave, skipped) => tellWave(wave, wave + skipped, 0, NO_DEADLINE),
  });
}

copy([SCENE_TYPE], {
  shared: "team",
  ms: RUN_MS,
  mayEnter(player) {
    if (!isFunctionOpen(player, FUNCTION)) return NOT_OPEN;
    return recordOf(player).used < attempts(player) ? 0 : NOTHING_LEFT;
  },
  course(run) {
    const fight = begin(run);
    fights.set(run, fight);
    return fight;
  },
  // Who comes back from a lost line hears where his team is.
  begins(player, run) {
    const news = told.get(run);
    if (news) player.send(messages.wave, news);
  },
  counts: () => true,
  won(player, run) {
    const own = recordOf(player);
    const waves = fights.get(run)?.passed ?? 0;
    // Has to be worked out before `used` grows, as it depends on the attempts that are left.
    const spent = attemptsSpent(player, SCENE_TYPE, attempts(player) - own.used);
    own.used += spent;
    // The week keeps its best run and no sum, so a run for 2 attempts pays twice but ranks like
    // any other.
    own.ofWeek = Math.max(own.ofWeek, waves);
    own.best = Math.max(own.best, waves);
    tell(player);
    // Comes after the new result is booked, because the ranking reads `ofWeek`, and this run may
    // have taken the first place.
    tellRecord(player);
    const rewards = sumOf(waves, (wave) => SceneCopyTeamCfg.instance.getCfgByWare(wave)?.rewards ?? []);
    return { rewards: rewards.map(([id, count]) => [id, count * spent] as const) };
  },
});

timedCopies.set(WAVE_COPY, {
  row: (player) => [WAVE_COPY, 1, 0, 0, 0, attempts(player), attempts(player) - recordOf(player).used, 0, 0, false, 0],
  grant(player, count) {
    // Lowers what is used instead of raising the limit, and may go below zero. With the new day
    // that is lost, as `used` starts from 0 again.
    recordOf(player).used -= count;
    tell(player);
  },
});
sales.set(PRIVILEGE, [WAVE_COPY]);
uses.set(WAVE_TICKET, (player, count) => {
  // The tickets go first, so who can't pay them is granted nothing.
  if (!spend(player, [[WAVE_TICKET, count]])) return REFUSED;
  grantAttempts(player, WAVE_COPY, count);
  return 0;
});

veteran((player) => {
  Object.assign(recordOf(player), { used: 0, ofWeek: 12, best: 12 });
});
eachPerson((person, place) => {
  // The remainder of the id mixes the order a little: place 4 with id 5 gets 24 - 4 + 2 = 22
  // waves. Nobody falls below 3.
  const best = Math.max(3, 24 - place + (person.id % 3));
  Object.assign(recordOf(person), { ofWeek: best, best, used: person.id % 2 });
});
