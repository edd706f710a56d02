/*
 * Runs the meeting in which players gather points by challenging a boss or robbing each other.
 * From the shared field they go into copies for the fight itself; won and lost both lead to
 * settle, which books the points, and robs moves them between two contestants. Sample people join
 * in by chance every few seconds, without a real fight. When the field closes, fights still on are
 * broken off, places are paid by letter, the final ranks are shown, and only then is the shared
 * list of contestants emptied.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import {
  ALL_SERVERS_FROM,
  CHALLENGE_MAP,
  FIELD_MAP,
  FIELD_SCENE,
  FIGHT_SCENE,
  MEETING_FUNC,
  ROBBERY_MAP,
  THIRDS,
  thirdsTaken,
} from "../../src/modules/jiumentidu/governors";
import * as messages from "../../src/modules/jiumentidu/messages";
import { clock } from "../game/clock";
import { Entrants } from "../game/Entrants";
import { eachSecond } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { people, personOf } from "../game/people";
import { NOT_OPEN, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { World } from "../game/World";
import { showRecord } from "../scene/showRecord";
import { copy, type Run, runOf } from "./copies";
import { isFunctionOpen } from "./functions";
import { shownDragon } from "./gauntlet";
import { guildOf } from "./guilds";
import { counts } from "./jiumenwar";
import { sendLetter } from "./mail";
import { openDay } from "./player";
import { go, ground, homes, visitOf } from "./scene";
import { ALL_SERVERS } from "./standings";
import { eachHalfHour, isOpen, leadOut, timedScene } from "./timedScenes";

const [BOSS_WAIT_MS, ROB_WAIT_MS, SAFE_MS] = [60_000, 30_000, 60_000];
/** So long the two see each other before they fight. */
const FACE_MS = 3000;
const FIGHT_MS = 45_000;
/** For each third of the boss's life, and the share that a robbery moves. */
const [A_THIRD, ROBBED] = [500, 0.1];
/** The boss is as strong as who challenges it: so many of his blows take its life. */
const BLOWS = 45;
const [KEPT_REPORTS, SAMPLES, SAMPLE_MS] = [50, 8, 9000];
const [OWN_SERVER, WORLD] = [1, 2];
const LETTER = 2;
const [SAFE, TOO_EARLY] = [50242, 50243];
const BEGINS_AT = 20;

/** How somebody stands in the meeting. All is forgotten with its end. */
interface State {
  points: number;
  /**
   * This and the next two are moments of the clock, not durations; 0 lies in the past and so means
   * at once.
   */
  safeUntil: number;
  nextBoss: number;
  nextRobbery: number;
  /** The id of whom he is about to rob, or 0. */
  aim: number;
  /**
   * Each entry holds the other one's name, the points and who began it: 0 if he attacked, 1 if he
   * was attacked.
   */
  log: messages.OwnLog[];
}
const contestants = new Entrants<State>("meeting");
let reports: messages.Report[] = [];

/**
 * Asking makes somebody a contestant with 0 points. Code that only wants to look uses
 * contestants.get instead, so that it doesn't enrol him.
 */
function stateOf(player: Player): State {
  let state = contestants.get(player);
  if (!state) {
    state = { points: 0, safeUntil: 0, nextBoss: 0, nextRobbery: 0, aim: 0, log: [] };
    contestants.set(player, state);
  }
  return state;
}

// ---- who leads

function rowsFor(isMeant: (person: Player) => boolean): messages.MeetingRank[] {
  // Ranks are counted among those let through by isMeant, so the same person can be first on his
  // server and tenth among all. Without points nobody is listed.
  return [...contestants]
    .filter(([person, { points }]) => points > 0 && isMeant(person))
    .sort(([, a], [, b]) => b.points - a.points)
    .map(([person, { points, safeUntil }], i): messages.MeetingRank => {
      const { id, name, serverId } = person.role;
      const guild = guildOf(person)?.id ?? "";
      return [id, null, name, null, i + 1, points, null, null, null, safeUntil, serverId, guild];
    });
}
const rowsOfServer = (serverId: number): messages.MeetingRank[] => rowsFor(({ role }) => role.serverId === serverId);

answer(messages.askRanks, (player) => player.send(messages.ranks, [rowsOfServer(player.role.serverId)]));
answer(messages.askCrossRanks, (player) => player.send(messages.crossRanks, [rowsFor(() => true)]));
answer(messages.askReport, (player) => player.send(messages.report, [reports]));
answer(messages.askOwnLog, (player) => player.send(messages.ownLog, [contestants.get(player)?.log ?? []]));

const tellWaits = (player: Player): void => {
  const { nextRobbery = 0, nextBoss = 0 } = contestants.get(player) ?? {};
  player.send(messages.waits, [nextRobbery, nextBoss]);
};
answer(messages.askWaits, tellWaits);

function note(attacker: Player, defender: Player | null, points: number): void {
  const [by, of] = [attacker.role.name, defender?.role.name ?? ""];
  // A new list each time, oldest first, from which the oldest fall out beyond 50.
  reports = [...reports, [by, of, points] as const].slice(-KEPT_REPORTS);
  stateOf(attacker).log.push([of, points, 0]);
  if (defender) stateOf(defender).log.push([by, points, 1]);
  for (const player of World.instance.online) {
    const sceneId = visitOf(player)?.room.sceneId ?? 0;
    // Only people on the three maps of the meeting get the reports unasked.
    if ([FIELD_MAP, CHALLENGE_MAP, ROBBERY_MAP].includes(sceneId)) player.send(messages.report, [reports]);
  }
}

/** What the winner takes leaves the other one. */
function robs(attacker: Player, defender: Player, hasWon: boolean): number {
  const [own, other] = [stateOf(attacker), stateOf(defender)];
  // A tenth, rounded down: from 1234 points 123 change hands, and from fewer than 10 none. So the
  // loser can't fall below zero.
  const points = hasWon ? Math.floor(other.points * ROBBED) : 0;
  own.points += points;
  other.points -= points;
  counts(attacker, hasWon);
  counts(defender, !hasWon);
  // Only a robbery that succeeded protects its victim; who fends one off can be attacked again at
  // once.
  if (hasWon) other.safeUntil = clock.now() + SAFE_MS;
  note(attacker, defender, points);
  return points;
}

// ---- the field

ground([FIELD_SCENE], {
  shared: "world",
  mayEnter: (player) => (isFunctionOpen(player, MEETING_FUNC) && isOpen(FIELD_SCENE) ? 0 : NOT_OPEN),
});
homes.set(FIGHT_SCENE, () => (isOpen(FIELD_SCENE) ? FIELD_MAP : 0));

/** Sample people of all servers take part: each of them fights now and then. */
let nextSample = 0;
function letSampleFight(): void {
  const all = ALL_SERVERS.flatMap((id) => people(id).slice(0, SAMPLES));
  const person = all[Math.floor(Math.random() * all.length)];
  if (!person) return;
  // Worth robbing is who has more than 500 points and isn't protected at the moment.
  const rivals = [...contestants].filter(([other, { points, safeUntil }]) => {
    return other !== person && points > A_THIRD && safeUntil < clock.now();
  });
  const [rival] = rivals[Math.floor(Math.random() * rivals.length)] ?? [];
  // With a rival at hand four in ten turns are robberies, half of them won. Every other turn is a
  // challenge of the boss.
  if (rival && Math.random() < 0.4) robs(person, rival, Math.random() < 0.5);
  else {
    // Rounding up makes whole thirds: if THIRDS is 3, a random 0.5 gives 2 thirds and so 1000
    // points.
    const points = A_THIRD * Math.ceil(Math.random() * THIRDS);
    stateOf(person).points += points;
    note(person, null, points);
  }
}
eachSecond.push(() => {
  const now = clock.now();
  // Nothing happens while nobody is online; the time that passes then isn't made up for.
  if (!isOpen(FIELD_SCENE) || now < nextSample || World.instance.online.length === 0) return;
  // Who comes late finds others there.
  for (let i = [...contestants].length === 0 ? SAMPLES * 2 : 1; i > 0; i--) letSampleFight();
  nextSample = now + SAMPLE_MS;
});

answer(messages.rob, (player, [id]) => {
  const own = stateOf(player);
  const other = personOf(id);
  const guild = guildOf(player);
  // Looked up without enrolling: who hasn't taken part yet has nothing to take and can't be
  // robbed.
  const target = other && contestants.get(other);
  // The check for a guild comes first, for two people without one would otherwise count as members
  // of the same.
  const isFair = target && other !== player && !(guild && guildOf(other) === guild);
  const now = clock.now();
  const isThere = visitOf(player)?.room.sceneId === FIELD_MAP && isOpen(FIELD_SCENE);
  // The first reason that holds is told: not allowed, then too early, then the protection of the
  // other one.
  const code = !isFair || !isThere ? REFUSED : own.nextRobbery > now ? TOO_EARLY : target.safeUntil > now ? SAFE : 0;
  if (code > 0 || !other) {
    player.send(messages.robbery, [code, null, null]);
    return;
  }
  // Carries the choice over to the copy: mayEnter, waves and settle read it there.
  own.aim = id;
  // Runs from the announcement, so the three seconds face to face and the fight itself are part of
  // the 30.
  own.nextRobbery = now + ROB_WAIT_MS;
  const look = (person: Player) => Object.assign([...showRecord(person)], { 32: shownDragon(person) }) as never;
  player.send(messages.robbery, [0, look(player), look(other)]);
  clock.after(FACE_MS, () => {
    // Who has logged out during those seconds isn't moved.
    if (player.session) go(player, { mapId: ROBBERY_MAP, level: 1, params: [], cell: { x: 0, y: 0 } });
  });
});

// ---- the fights

const isRobbery = (run: Run): boolean => run.room.sceneId === ROBBERY_MAP;

/** All who stand in the fight hear how it has ended. */
function settle(player: Player, run: Run, hasWon: boolean): void {
  const own = stateOf(player);
  const aim = personOf(own.aim);
  // Used up with the fight, so going into the robbery map again takes a new request.
  own.aim = 0;
  let points = 0;
  // If the victim is gone by now, nothing is moved and nothing noted.
  if (isRobbery(run)) points = aim ? robs(player, aim, hasWon) : 0;
  else {
    const [boss] = run.room.beasts.values();
    // A boss that is no longer in the room counts as beaten and brings all thirds; otherwise its
    // remaining share of life decides.
    const thirds = boss ? thirdsTaken(boss.life / boss.maxLife) : THIRDS;
    points = A_THIRD * thirds;
    own.points += points;
    note(player, null, points);
  }
  // A challenge passes as won as soon as one third is taken, even if the boss survived. A robbery
  // has to be won outright.
  const isWon = isRobbery(run) ? hasWon : points > 0;
  if (run.has(player)) {
    player.send(messages.fightResult, [isWon, [null, null, null, null, aim?.role.name ?? "", points]]);
  }
}

copy([FIGHT_SCENE], {
  ms: FIGHT_MS,
  mayEnter(player, { mapId }) {
    if (!isOpen(FIELD_SCENE) || !isFunctionOpen(player, MEETING_FUNC)) return NOT_OPEN;
    const own = stateOf(player);
    if (mapId === ROBBERY_MAP) return own.aim > 0 ? 0 : REFUSED;
    if (own.nextBoss > clock.now()) return TOO_EARLY;
    // Being let in starts the wait of 60 seconds, so this isn't a mere check: calling it just to
    // ask would cost the player his turn.
    own.nextBoss = clock.now() + BOSS_WAIT_MS;
    return 0;
  },
  waves(run) {
    const aim = personOf(stateOf(run.leader).aim);
    // The only opponent in a robbery is the person aimed at. The leader's aim has to last until
    // here, as settle clears it.
    if (isRobbery(run)) return aim ? [[aim]] : [];
    return [[DataCfg.getCfgById("scene_copy_xiangmo_pve", CHALLENGE_MAP)?.occ ?? 0]];
  },
  comes(run, beasts) {
    const [fighter] = run.room.fighters.values();
    // An attack of 2000 gives the boss 90000 life. The lower bound of 1 keeps it from standing
    // there with no life when there is no attack to go by.
    for (const beast of beasts) beast.life = beast.maxLife = Math.round(Math.max(1, fighter?.attack ?? 1) * BLOWS);
  },
  won(player, run) {
    settle(player, run, true);
    // The points are the gain here; what they are worth is paid by payPlaces at the end.
    return { rewards: [] };
  },
  lost(player, run) {
    settle(player, run, false);
    return { rewards: [] };
  },
});

// ---- the end

const prize = (type: number, rank: number) => DataCfg.getCfgByKeys("xiangmo_rank", type, rank)?.reward ?? [];

/** Places are paid on the own server and, once that is old enough, among all as well. */
function payPlaces(): void {
  // Also holds players whose server is too young for this prize. They get nothing from it but keep
  // their place, so nobody moves up for them.
  const world = rowsFor(() => true);
  for (const [person, { points }] of contestants) {
    if (person.role.account === "" || points <= 0) continue;
    const isOwn = ([id]: messages.MeetingRank): boolean => id === person.id;
    // Index 4 of a row is the rank. Not found gives 0, which brings no prize and no letter.
    const own = rowsOfServer(person.role.serverId).find(isOwn)?.[4] ?? 0;
    const all = openDay(person) >= ALL_SERVERS_FROM ? (world.find(isOwn)?.[4] ?? 0) : 0;
    for (const [type, name, rank] of [
      [OWN_SERVER, "降魔大会本服", own],
      [WORLD, "降魔大会世界", all],
    ] as const) {
      const rewards = rank > 0 ? prize(type, rank) : [];
      if (rewards.length > 0) sendLetter(person, LETTER, [rank, name], rewards);
    }
  }
}

timedScene(FIELD_SCENE, {
  hours: eachHalfHour(BEGINS_AT),
  awaits: true,
  over(inside) {
    // A fight that is still on counts as far as it has come.
    for (const [player] of [...contestants]) {
      const run = runOf(player);
      if (run && [CHALLENGE_MAP, ROBBERY_MAP].includes(run.room.sceneId)) run.breakOff();
    }
    payPlaces();
    const attended = [...contestants].map(([person]) => person).filter(({ session }) => session);
    // The set keeps who has both taken part and stands in the field from getting the lists twice.
    for (const player of new Set([...attended, ...inside])) {
      player.send(messages.ranks, [rowsOfServer(player.role.serverId)]);
      player.send(messages.crossRanks, [rowsFor(() => true)]);
    }
    leadOut(FIELD_SCENE, inside);
    // Only now, since the prizes and both lists above are still worked out from it.
    contestants.clear();
    reports = [];
  },
});
