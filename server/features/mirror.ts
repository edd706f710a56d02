import { mirrorBrings } from "../../content/rows/mirror";
import { getSkillPureIdById } from "../../src/modules/common/itemIds";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/gutongjing/messages";
import { ACTIVITY_END, edition, MIRROR_RANK, MIRROR_SCENE } from "../../src/modules/gutongjing/mirror";
import { MirrorFight } from "../fights/MirrorFight";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { eachPerson, people } from "../game/people";
import { days, months, renew, weeks } from "../game/periods";
import { NO_ROOM, NOT_OPEN, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import { looksOf } from "../scene/showRecord";
import { fightAttributes } from "./attributes";
import { countOf, give, hasRoom, spend } from "./bag";
import { copy, type Run } from "./copies";
import { isFunctionOpen, runningActivities } from "./functions";
import { TOLD } from "./gains";
import { paysPlaces } from "./paysPlaces";
import { openDay } from "./player";
import { rankings, seconds } from "./rankedBy";
import { shownVips } from "./vip_new";
import { serversOf, ZONES, zoneOf } from "./zones";

const RUN_MS = 10 * 60_000;
const [ATTEMPTS, FRESH_AT, WAVE_SCORE, LISTED] = [2, 5, 1000, 10];
const DAY = 86_400_000;
const RAIN_MS = 10 * 60_000;
const TOP_HOURS = [8, 12, 18, 20, 22];
const [NOW, LATER, TOP] = [0, 1, 2];
const [OPEN, CLOSED, FIRST_LAST_DAY] = [1, 2, 120002];

const record = rolePart("mirror", () => ({
  day: "",
  used: 0,
  week: "",
  best: 0,
  /** When he came to the top. */
  top: 0,
  /** The hour at which a sample person comes there each day. */
  topHour: 0,
  /** The zone that he backs, and when that is paid. */
  choice: 0,
  paidFrom: 0,
  weapons: {} as Record<number, number>,
}));

function recordOf(player: Player): ReturnType<typeof record> {
  const own = record(player);
  renew(own, "day", days(FRESH_AT), { used: 0 });
  return renew(own, "week", weeks(FRESH_AT), { best: 0 });
}

// ---- the second edition

const lastDay = (): number => BlendCfg.instance.getIntParam(FIRST_LAST_DAY)?.[0] ?? FIRST_LAST_DAY;
const isSecond = (player: Player): boolean =>
  openDay(player) >= lastDay() && isFunctionOpen(player, edition.normal.func);
runningActivities.set(81010, (player) => [81010, 0, 0, isSecond(player) ? CLOSED : 0, 0, []]);
for (const id of [edition.activity.func, 81101, 81102, ACTIVITY_END]) {
  runningActivities.set(id, (player) => [id, 0, 0, isSecond(player) ? OPEN : 0, months.end, []]);
}

const skillsFor = (player: Player) => DataCfg.rows(isSecond(player) ? "gutongjing_skill_activity" : "gutongjing_skill");

// ---- what it is worth

const passScore = (player: Player): number => WAVE_SCORE * recordOf(player).best;

/** All levels of a weapon count. */
function weaponScore(player: Player): number {
  const { weapons } = recordOf(player);
  return skillsFor(player).reduce((sum, { skillId, point }) => {
    const level = weapons[getSkillPureIdById(skillId)] ?? 0;
    return sum + (skillId % 10_000 === level ? point : 0);
  }, 0);
}

const scoreOf = (player: Player): number => {
  const pass = passScore(player);
  return pass > 0 ? pass + weaponScore(player) : 0;
};
rankings.set(MIRROR_RANK, scoreOf);
paysPlaces({ rankType: MIRROR_RANK, period: weeks(FRESH_AT) });
seconds.set(MIRROR_RANK, passScore);

function tell(player: Player): void {
  const { used, best, choice, paidFrom } = recordOf(player);
  const waves = DataCfg.rows("scene_copy_gutongjing").length;
  player.send(messages.mirror, [best, passScore(player), waves, weaponScore(player), ATTEMPTS - used]);
  player.send(messages.selection, [choice, 0, 0, paidFrom]);
}
answer(messages.askMirror, tell);
keepsTold(tell);

// ---- a run

const fights = new WeakMap<Run, MirrorFight>();

const weaponsOf = (player: Player): readonly (readonly [number, number])[] =>
  Object.entries(recordOf(player).weapons).map(([pureId, level]) => [Number(pureId), level] as const);

function waveOver(player: Player, wave: number, isWon: boolean): void {
  player.send(messages.wave, [wave, isWon, DataCfg.rows("scene_copy_gutongjing").length, scoreOf(player)]);
}

copy([MIRROR_SCENE], {
  shared: "team",
  ms: RUN_MS,
  mayEnter(player) {
    if (!isFunctionOpen(player, edition.normal.func)) return NOT_OPEN;
    return recordOf(player).used < ATTEMPTS ? 0 : NOTHING_LEFT;
  },
  course(run) {
    const fight = new MirrorFight(run, { weaponsOf, waveOver });
    fights.set(run, fight);
    return fight;
  },
  counts: () => true,
  won(player, run) {
    const own = recordOf(player);
    const { passed = 0 } = fights.get(run) ?? {};
    const hasPassedAll = passed === DataCfg.rows("scene_copy_gutongjing").length;
    own.used++;
    own.best = Math.max(own.best, passed);
    const isFirstToday = hasPassedAll && own.top < days(FRESH_AT).begin;
    if (hasPassedAll) own.top = clock.now();
    // Between two waves it is the next one that nobody has passed.
    if (run.has(player)) waveOver(player, hasPassedAll ? passed : passed + 1, hasPassedAll);
    tell(player);
    // The result lists only what the wave itself brings.
    if (isFirstToday) give(player, mirrorBrings.top, TOLD);
    return { rewards: DataCfg.getCfgById("scene_copy_gutongjing", passed)?.awardTips ?? [] };
  },
});

// ---- weapons

function tellSkills(player: Player): void {
  const { weapons } = recordOf(player);
  const rows = skillsFor(player);
  const pureIds = [...new Set(rows.map(({ skillId }) => getSkillPureIdById(skillId)))];
  const entries = pureIds.map((pureId): messages.SkillEntry => {
    const level = weapons[pureId] ?? 0;
    const next = rows.find(({ skillId }) => skillId === pureId * 10_000 + level + 1);
    const state = !next ? TOP : next.cost.every(([id, count]) => countOf(player, id) >= count) ? NOW : LATER;
    return [
      [pureId * 10_000 + Math.max(1, level), level],
      [pureId, state],
    ];
  });
  player.send(messages.skills, [entries]);
}
answer(messages.askSkills, tellSkills);

answer(messages.raiseSkill, (player, [pureId]) => {
  const { weapons } = recordOf(player);
  const next = skillsFor(player).find(({ skillId }) => skillId === pureId * 10_000 + (weapons[pureId] ?? 0) + 1);
  const isRaised = !!next && isFunctionOpen(player, edition.normal.func) && spend(player, next.cost);
  if (isRaised) weapons[pureId] = next.skillId % 10_000;
  tellSkills(player);
  tell(player);
  player.send(messages.skillRaised, [isRaised ? 0 : REFUSED]);
});

// ---- zones

function zonePlayer(person: Player, power: number): messages.ZonePlayer {
  const { id, name, sex, serverId } = person.role;
  const { headShot = 0, headIcon = 0 } = looksOf(person);
  return [`S${serverId}.${name}`, Number(headShot), Number(headIcon), sex, power, serverId, id, ...shownVips(person)];
}

function strongestOf(crossId: number): messages.ZonePlayer[] {
  const ids = serversOf(crossId);
  const players = World.instance.store.roles.filter(({ serverId }) => ids.includes(serverId));
  return [...ids.flatMap((id) => people(id).slice(0, LISTED)), ...players.map((role) => World.instance.take(role))]
    .map((person) => [person, fightAttributes(person).convertFight()] as const)
    .sort(([, a], [, b]) => b - a)
    .slice(0, LISTED)
    .map(([person, power]) => zonePlayer(person, power));
}

answer(messages.askZones, (player) => {
  const players = Array.from({ length: ZONES }, (_, i) => [i + 1, strongestOf(i + 1)] as const);
  const zones = players.flatMap(([crossId, [leader]]) => (leader ? [[crossId, leader] as const] : []));
  player.send(messages.zones, [zoneOf(player.role.serverId), zones, players]);
});

answer(messages.choose, (player, [crossId]) => {
  const own = recordOf(player);
  if (own.choice > 0 || crossId < 1 || crossId > ZONES || !isFunctionOpen(player, edition.normal.func)) return;
  const now = clock.now();
  Object.assign(own, { choice: crossId, paidFrom: new Date(now).setHours(0, 0, 0, 0) + DAY });
  tell(player);
});

function claimChoice(player: Player): number {
  const own = recordOf(player);
  if (own.choice === 0 || clock.now() < own.paidFrom) return REFUSED;
  if (!hasRoom(player, mirrorBrings.backed)) return NO_ROOM;
  Object.assign(own, { choice: 0, paidFrom: 0 });
  give(player, mirrorBrings.backed, TOLD);
  tell(player);
  return 0;
}
answer(messages.claimChoice, (player) => player.send(messages.choiceClaimed, [claimChoice(player)]));

// ---- who has come to the top today

/** Sample people come there every day at their hour. */
function topOf(person: Player): number {
  const { top, topHour = 0 } = record(person);
  if (topHour === 0) return top;
  const time = new Date(clock.now()).setHours(topHour, 0, 0, 0);
  return time <= clock.now() ? time : 0;
}

/** Who has come to the top since then, and when the red packets rain for it, the first one first. */
export function topsSince(
  since: number,
  serverId: number,
): (readonly [name: string, rainsAt: number, roleId: number])[] {
  const players = World.instance.store.roles.filter((role) => role.serverId === serverId);
  return [...people(serverId), ...players.map((role) => World.instance.take(role))]
    .filter((person) => topOf(person) >= since)
    .map((person) => [person.role.name, topOf(person) + RAIN_MS, person.id] as const)
    .sort((a, b) => a[1] - b[1]);
}

answer(messages.askTeams, (player) => {
  const teams = topsSince(days().begin, player.role.serverId).map(([name, time]): messages.TopTeam => [name, time]);
  player.send(messages.teams, [teams]);
});

/** One weapon can rise, one is at its top, and the zone of yesterday pays. */
veteran((player) => {
  Object.assign(recordOf(player), { used: 0, best: 6, choice: 1, paidFrom: clock.now() });
  record(player).weapons = { 2601: 2, 2602: 5, 2603: 1, 2605: 3 };
});
eachPerson((person, place) => {
  Object.assign(recordOf(person), {
    best: Math.max(1, 10 - Math.floor(place / 3)),
    weapons: { 2601: 1 + (place % 5) },
  });
  record(person).topHour = TOP_HOURS[place] ?? 0;
});
