/*
 * Runs a team copy with numbered difficulties, in which a group of bosses is to be killed within
 * three minutes. The leader's progress decides which difficulty may be entered, while attempts are
 * the player's own and renew daily. Won or lost, a run ends in settle, which spends attempts,
 * updates the best result and the clear, and returns the rewards. Progress lives in one role part,
 * and the client messages, the timed copies row and the list of first kills are derived from it.
 */
import { SKY_EYE } from "../../src/modules/bigTower/ladderMaps";
import { SceneSkyEyeBossCfg, type SkyEyeBoss } from "../../src/modules/config/SceneSkyEyeBossCfg";
import { type FirstKill, firstKills, skyEye } from "../../src/modules/lilian/messages";
import { SkyEyeFight } from "../fights/SkyEyeFight";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { eachPerson, people } from "../game/people";
import { days, renew } from "../game/periods";
import { NOT_OPEN, NOTHING_LEFT } from "../game/refusals";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import { teams } from "../scene/rooms";
import { copy, type Run, type Settlement } from "./copies";
import { attemptsOf, timedCopies } from "./copyTimes";
import { isFunctionOpen } from "./functions";
import { attemptsSpent } from "./mergedFights";
import { growth } from "./player";
import { sales } from "./vip";

const [FUNCTION, SCENE_TYPE, PRIVILEGE] = [109, 64, 97];
const ATTEMPTS = 2;
const FIGHT_MS = 180_000;

const NOT_YET = 11048;
const TOO_YOUNG = 50201;

/** `first` tells when each difficulty was cleared for the first time. */
const progress = rolePart("skyEyeTrial", () => ({
  cleared: 0,
  used: 0,
  day: "",
  best: {} as Record<number, number>,
  first: {} as Record<number, number>,
}));

/**
 * Only the used attempts are tied to the day; clears, best results and first times stay. Whoever
 * reads or changes used has to come through here, or yesterday's attempts would still count.
 */
function record(player: Player): ReturnType<typeof progress> {
  return renew(progress(player), "day", days(), { used: 0 });
}

const attempts = (player: Player): number => attemptsOf(player, SKY_EYE, ATTEMPTS);

const bossesOf = (level: number): readonly SkyEyeBoss[] =>
  SceneSkyEyeBossCfg.instance.getSkyEyeTableDatas().get(level) ?? [];

function tell(player: Player): void {
  const { cleared, used, best } = record(player);
  // Lists the bosses beaten in the next difficulty as 1 to n: with cleared at 2 and best[3] at 3
  // it is [1, 2, 3], and without a result it is empty.
  const stages = Array.from({ length: best[cleared + 1] ?? 0 }, (_, i) => i + 1);
  player.send(skyEye, [[cleared, 0, attempts(player), attempts(player) - used, stages]]);
}

/** Of everybody on the server, who was the first to clear each difficulty. */
function tellFirstKills(player: Player): void {
  const { serverId } = player.role;
  const roles = World.instance.store.roles.filter((role) => role.serverId === serverId);
  const all = [...people(serverId), ...roles.map((role) => World.instance.take(role))];
  const records = [...SceneSkyEyeBossCfg.instance.getSkyEyeTableDatas().keys()].flatMap((level): FirstKill[] => {
    const when = (person: Player): number => progress(person).first[level] ?? Number.POSITIVE_INFINITY;
    // The asking player is only the seed of the search, so a difficulty nobody has cleared ends at
    // infinity and yields no row. The strict comparison keeps the one found earlier when two times
    // are equal.
    const first = all.reduce((best, person) => (when(person) < when(best) ? person : best), player);
    return when(first) < Number.POSITIVE_INFINITY ? [[SKY_EYE, level, 0, first.role.name, 0, 0, first.role.sex]] : [];
  });
  player.send(firstKills, [0, records]);
}

/** Each boss that was killed leaves one of the rewards. */
function settle(player: Player, { level, killed }: Run): Settlement {
  const own = record(player);
  const bosses = bossesOf(level);
  // Has to be read before best is raised below, otherwise no run could count as a record.
  const isRecord = killed > (own.best[level] ?? 0);
  const spent = attemptsSpent(player, SCENE_TYPE, attempts(player) - own.used);
  own.used += spent;
  own.best[level] = Math.max(killed, own.best[level] ?? 0);
  if (killed >= bosses.length) {
    // Who was led past a difficulty has yet to clear it.
    if (level === own.cleared + 1) own.cleared = level;
    own.first[level] ??= clock.now();
    tellFirstKills(player);
  }
  tell(player);
  // The first boss row holds the rewards for the whole difficulty. Three kills out of five with
  // two attempts spent give the first three entries, each with its count doubled.
  const spoils = (bosses[0]?.tipsAward ?? []).slice(0, killed);
  return {
    rewards: spoils.map(([id, count]) => [id, count * spent] as const),
    more: [killed, bosses.length, Number(isRecord)],
  };
}

copy([SCENE_TYPE], {
  shared: "team",
  ms: FIGHT_MS,
  mayEnter(player, { level }) {
    const { used } = record(player);
    // It is the leader who knows the way.
    const { cleared } = record(teams.leaderOf(player));
    const [first] = bossesOf(level);
    if (!first || !isFunctionOpen(player, FUNCTION)) return NOT_OPEN;
    if (growth(player).rebirth < first.eraLevel) return TOO_YOUNG;
    // With a leader who has cleared 4, difficulty 5 is open and 6 is not, whatever the player
    // himself has cleared.
    if (level > cleared + 1) return NOT_YET;
    return used < attempts(player) ? 0 : NOTHING_LEFT;
  },
  course: (run) => new SkyEyeFight(run, SceneSkyEyeBossCfg.instance.getSkyEyeOccArr(SKY_EYE, run.level)),
  counts: ({ killed }) => killed > 0,
  won: settle,
  lost: settle,
});

timedCopies.set(SKY_EYE, {
  row(player) {
    const { cleared, used } = record(player);
    return [SKY_EYE, cleared + 1, 0, 0, 0, attempts(player), attempts(player) - used, 0, 0, cleared > 0, 0];
  },
  grant(player, count) {
    // Granting lowers the used count, which may fall below zero: 2 attempts with used at -1 leave
    // 3. What isn't spent is gone when record renews the day.
    record(player).used -= count;
    tell(player);
  },
});
// Appends, so that copies already listed under the privilege stay.
sales.set(PRIVILEGE, [...(sales.get(PRIVILEGE) ?? []), SKY_EYE]);

keepsTold((player) => {
  tell(player);
  tellFirstKills(player);
});

veteran((player) => {
  Object.assign(record(player), { cleared: 2, best: { 1: 5, 2: 5, 3: 3 }, used: 1 });
});

eachPerson((person, place) => {
  // The people at places 0 to 2 become first clearers of difficulties 1 to 3, dated by when their
  // roles were created.
  if (place < 3) progress(person).first = { [place + 1]: person.role.createdAt };
});
