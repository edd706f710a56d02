/*
 * Runs each server's daily contest for the post of governor. Strikes at the boss add up in the
 * day's contest; when the boss's time is over, endBoss pays the places and picks the pair for the
 * duel. From then on lookAfter, run every second, opens the stage, calls the two, begins their
 * fight and ends it when time runs out or the stage is empty. Whichever way it ends, decide closes
 * the contest once and installs the winner. The contest is a part of the world, while the clock of
 * a running duel lives in the duels map of this module.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { copyEnded, fightBegins } from "../../src/modules/dungeon/messages";
import {
  BOSS_FUNC,
  BOSS_MAP,
  BOSS_SCENE,
  COUNTDOWN,
  DUEL_MAP,
  DUEL_SCENE,
  PANEL_FUNC,
} from "../../src/modules/jiumentidu/governors";
import * as messages from "../../src/modules/jiumentidu/messages";
import { getSceneLimitTimeInfo } from "../../src/modules/jiumentidu/sceneLimitTime";
import { CLAN_CONTRIBUTION } from "../../src/modules/player/currencies";
import { clock } from "../game/clock";
import { eachSecond } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { people, personOf } from "../game/people";
import { dayPart, days } from "../game/periods";
import { NOT_OPEN, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import type { Session } from "../game/Session";
import { veteran } from "../game/veteran";
import { World, worldPart } from "../game/World";
import { boosts } from "../scene/boosts";
import { ALL, fightOn } from "../scene/enemies";
import { Fighter } from "../scene/Fighter";
import { revive } from "../scene/fight";
import { FOES } from "../scene/Led";
import { Room } from "../scene/Room";
import { showRecord } from "../scene/showRecord";
import { servers } from "../servers";
import { fightAttributes } from "./attributes";
import { give } from "./bag";
import { associationOf, clans, setGovernor, worship } from "./faction";
import { isFunctionOpen, runningActivities } from "./functions";
import { LISTED, TOLD } from "./gains";
import { shownDragon } from "./gauntlet";
import { counts } from "./jiumenwar";
import { sendLetter, sendMail } from "./mail";
import { ground, visitOf } from "./scene";
import { tellActivities } from "./schedule";
import { isOpen, leadOut, timedScene } from "./timedScenes";

const HALF_HOUR = 30 * 60_000;
const DAY = 86_400_000;
const [RUNS, ENDED] = [1, 0];
/** What everybody has from a new governor. */
const FOR_ALL = 83001;
const [PLACE_LETTER, PRIZE_LETTER] = [2, 5];
const NOT_AWAITED = 50241;
const WORSHIP_BRINGS = 30;
const SHOWN = 50;
/** Who hasn't said that he is ready by then fights all the same; who hasn't come to the stage then is led. */
const [READY_MS, COMING_MS, DUEL_MS] = [5 * 60_000, 40_000, 3 * 60_000];
const [NEAR, FAR] = [220, 380];

type Items = readonly (readonly [itemId: number, count: number])[];

/** A day's contest on a server. The governor himself is kept by the clans. */
const contests = worldPart("governors", () => ({ servers: {} as Record<number, Contest> }));
interface Contest {
  day: string;
  /**
   * Keyed by player id and filled by strikes only; what sample people have done is worked out anew
   * in ranked.
   */
  damage: Record<number, number>;
  /** Who fights for the post, the governor first. */
  pair: number[];
  /**
   * Ids out of the pair, each at most once.
   */
  ready: number[];
  /**
   * Closes the contest for the day: lookAfter, getReady and decide all stop at it.
   */
  isDecided: boolean;
  /**
   * Counts decided contests and goes on from day to day, so the daily reset in contestOf leaves it
   * out.
   */
  term: number;
}

/**
 * Resets lazily: the first call on a new day empties the contest in place, so a contest fetched
 * earlier remains the same object. Its damage, pair and ready are replaced, though, and mustn't be
 * held across days.
 */
function contestOf(serverId: number): Contest {
  const all = contests().servers;
  const today = days().name;
  const own = (all[serverId] ??= { day: "", damage: {}, pair: [], ready: [], isDecided: false, term: 0 });
  if (own.day !== today) Object.assign(own, { day: today, damage: {}, pair: [], ready: [], isDecided: false });
  return own;
}

const hours = (kind: number) => getSceneLimitTimeInfo(kind, clock.now());
/**
 * The start belongs to the window, the end doesn't.
 */
const runs = (kind: number): boolean => {
  const [start, end] = hours(kind);
  return start <= clock.now() && clock.now() < end;
};

/**
 * The order matters: a decided contest is off season even while the hours of the duel still run,
 * so that has to be asked before DUEL.
 */
function phaseOf(serverId: number): messages.Phase {
  if (runs(BOSS_SCENE)) return messages.BOSS;
  if (contestOf(serverId).isDecided) return messages.OFF_SEASON;
  if (runs(DUEL_SCENE)) return messages.DUEL;
  // The stage opens before the boss comes again.
  return hours(DUEL_SCENE)[0] < hours(BOSS_SCENE)[0] ? messages.BREAK : messages.OFF_SEASON;
}

const powerOf = (person: Player): number => fightAttributes(person).convertFight();

/** The association is governed by one of its own. Who belongs to no clan joins it with his victory. */
const mayGovern = (person: Player): boolean => clans.of(person)?.isMain ?? true;

// ---- who leads

/** Sample people strike along all day long, as hard as they are strong. */
function damageOfSample(person: Player): number {
  const [start, end] = hours(BOSS_SCENE);
  // When the next hours of the boss lie beyond today, today's fight is over and the share is full.
  // Otherwise it grows with the time passed: with a power of 1000, halfway through, it is 1000 *
  // 40 * 0.5 = 20000. Before the start it is 0, and ranked drops the person.
  const isToday = start < days().end;
  const share = !isToday ? 1 : Math.max(0, Math.min(1, (clock.now() - start) / (end - start)));
  return Math.floor(powerOf(person) * 40 * share);
}

/**
 * Merges the stored strikes of players with the computed ones of the first 12 sample people,
 * strongest first. Ids that no longer lead to a person fall out. Since samples depend on the
 * clock, two calls can differ; take the list once where places have to agree.
 */
function ranked(serverId: number): (readonly [person: Player, damage: number])[] {
  const players = Object.entries(contestOf(serverId).damage).flatMap(([id, damage]) => {
    const person = personOf(Number(id));
    return person ? [[person, damage] as const] : [];
  });
  const samples = people(serverId)
    .slice(0, 12)
    .map((person) => [person, damageOfSample(person)] as const);
  return [...players, ...samples].filter(([, damage]) => damage > 0).sort(([, a], [, b]) => b - a);
}

function rowOf(person: Player, rank: number, damage: number): messages.Contestant {
  const { id, name, serverId } = person.role;
  const clan = associationOf(serverId);
  const { ready } = contestOf(serverId);
  const governs = clan?.governor === id;
  const show = Object.assign([...showRecord(person)], { 32: shownDragon(person) }) as never;
  // The day of taking office counts as the first: two days and a few hours later this gives 3.
  const held = governs ? Math.floor((clock.now() - clan.governsSince) / DAY) + 1 : 0;
  return [id, null, name, null, rank, null, damage, show, governs ? clan.terms : 0, held, ready.includes(id) ? 1 : 0];
}

function contestFor({ role: { serverId } }: Player): messages.Contest {
  const own = contestOf(serverId);
  const all = ranked(serverId);
  const rows = all.slice(0, SHOWN).map(([person, damage], i) => rowOf(person, i + 1, damage));
  const phase = phaseOf(serverId);
  const governorId = associationOf(serverId)?.governor ?? 0;
  // Out of season only the governor stands there. Otherwise it is the pair, and while that is
  // still empty, the governor takes the first place by way of the fallback below.
  const [first = 0, second = 0] = phase === messages.OFF_SEASON ? [governorId] : own.pair;
  const shown = (id: number): messages.Contestant | null => {
    const person = id > 0 ? personOf(id) : undefined;
    // Somebody of the pair may be missing from the rows sent, which end at SHOWN; he then gets a
    // row with rank 0 and damage 0.
    return person ? (rows.find((row) => row[0] === id) ?? rowOf(person, 0, 0)) : null;
  };
  return [own.term, phase, rows, shown(first || governorId), shown(second), 0];
}
const tell = (player: Player): void => player.send(messages.contest, contestFor(player));
answer(messages.askContest, tell);

const onlineOf = (serverId: number): Player[] => World.instance.online.filter(({ role }) => role.serverId === serverId);

/** The activity names the boss in the last half hour before it comes. */
const announces = (): boolean => {
  // True from 30 minutes before the start up to, but not including, the start itself: 31 minutes
  // before it is still false, and once the boss is there it is false again.
  const [start] = hours(BOSS_SCENE);
  return start > clock.now() && start - clock.now() <= HALF_HOUR;
};
runningActivities.set(COUNTDOWN, (player) => {
  const isOn = announces() && isFunctionOpen(player, PANEL_FUNC);
  return [COUNTDOWN, 0, 0, isOn ? RUNS : ENDED, isOn ? hours(BOSS_SCENE)[0] : 0, []];
});

// ---- the boss

const isIn = (room: Room, sceneType: number): boolean => SceneCfg.instance.getSceneType(room.sceneId) === sceneType;

ground([BOSS_SCENE], {
  shared: "server",
  mayEnter: (player) => (isFunctionOpen(player, BOSS_FUNC) && isOpen(BOSS_SCENE) ? 0 : NOT_OPEN),
});

Room.guests.push({
  entered(room, { player }) {
    if (!isIn(room, BOSS_SCENE)) return;
    const occ = DataCfg.getCfgById("scene_copy_ninedoor_monster", BOSS_MAP)?.occ ?? 0;
    // Whoever enters while no beast is there brings the boss; those who follow find it and share
    // it.
    if (room.beasts.size === 0) room.spawn(occ, room.grid.start);
    // Late comers get the time that is left, not the full length.
    player.send(fightBegins, [hours(BOSS_SCENE)[1] - clock.now()]);
  },
  struck(room, _beast, by, amount) {
    if (!isIn(room, BOSS_SCENE) || !by.player) return;
    // Credited to the server of who strikes, under his id. Blows without a player behind them have
    // been left out above.
    const { damage } = contestOf(by.player.role.serverId);
    damage[by.id] = (damage[by.id] ?? 0) + amount;
  },
});

/**
 * A condition with one number means just that rank, with two a range including both ends: [4, 10]
 * covers ranks 4 to 10, [1] only the first. A rank in no row brings nothing.
 */
const rewardAt = (rank: number): Items =>
  DataCfg.rows("ninedoor_rank_reward").find(({ condition: [first = 0, last = first] }) => first <= rank && rank <= last)
    ?.reward ?? [];

/** Everybody has what his place is worth, there or by letter; the best who may govern challenges the governor. */
function endBoss(serverId: number, inside: readonly Player[]): void {
  // Taken once, so that the prizes and the choice of rivals rest on the same order.
  const all = ranked(serverId);
  const own = contestOf(serverId);
  for (const [i, [person, damage]] of all.entries()) {
    // Who is skipped here still holds his place: the fourth in the list is paid as fourth, even if
    // the three before him get nothing.
    if (person.role.account === "") continue;
    const rewards = rewardAt(i + 1);
    // Those present see their result even when their place brings nothing; those absent get a
    // letter only if there is something in it.
    if (inside.includes(person)) {
      give(person, rewards, LISTED);
      person.send(messages.bossResult, [i + 1, damage, rewards]);
    } else if (rewards.length > 0) sendLetter(person, PLACE_LETTER, [i + 1, "九龙总督"], rewards);
  }
  // Whose account has begun a new role is gone.
  const governor = personOf(associationOf(serverId)?.governor ?? 0)?.id ?? 0;
  // Keeps the order of the ranking, so the first rival is the one who struck hardest among those
  // eligible.
  const rivals = all.flatMap(([person]) => (person.id !== governor && mayGovern(person) ? person.id : []));
  // The governor is in the duel without having struck at all. With governor 7 and the ranking 9,
  // 7, 4 the pair is 7 and 9; with the post vacant and all three eligible it is 9 and 7.
  own.pair = governor > 0 ? [governor, ...rivals.slice(0, 1)] : rivals.slice(0, 2);
  // Without a rival there is nothing to fight for.
  if (own.pair.length < 2) decide(serverId, own.pair[0] ?? 0);
  World.instance.store.changed();
  for (const player of onlineOf(serverId)) tell(player);
}

timedScene(BOSS_SCENE, {
  hours: (now) => getSceneLimitTimeInfo(BOSS_SCENE, now),
  awaits: true,
  // Each server is settled on its own, also one with nobody inside, for its pair has to be found
  // all the same. Leading out comes last, after the prizes have been handed over on the spot.
  over(inside) {
    for (const { server_id } of servers) {
      endBoss(
        server_id,
        inside.filter(({ role }) => role.serverId === server_id),
      );
    }
    leadOut(BOSS_SCENE, inside);
  },
});

// ---- the duel

/** Also spouses fight for the post. */
fightOn([DUEL_SCENE], ALL);
/** Since when the two are awaited, and since when they fight; who has been asked to come, on which line. */
const duels = new Map<number, { readonly since: number; begun: number; readonly asked: Set<Session | null> }>();

ground([DUEL_SCENE], {
  shared: "server",
  mayEnter({ id, role }) {
    // The entry in duels is the key to the stage: lookAfter sets it when the two are called, and
    // decide takes it away.
    if (!duels.has(role.serverId)) return NOT_OPEN;
    return contestOf(role.serverId).pair.includes(id) ? 0 : NOT_AWAITED;
  },
});
timedScene(DUEL_SCENE, { hours: (now) => getSceneLimitTimeInfo(DUEL_SCENE, now), awaits: true });

/**
 * Asks whoever is awaited on the stage, and isn't there, whether he comes; again after a new login. Clients close their
 * questions while a map loads, so his has to be there.
 */
function call(player: Player): void {
  const { id, role, session } = player;
  const duel = duels.get(role.serverId);
  const room = visitOf(player)?.room;
  // Remembered by session and not by player, so a new login, being a new session, is asked once
  // more.
  if (!duel || duel.asked.has(session) || !contestOf(role.serverId).pair.includes(id)) return;
  if (!room?.fighters.has(id) || room.sceneId === DUEL_MAP) return;
  // Marked only once both checks are passed. Who is still loading stays unmarked and is asked when
  // he enters his next room.
  duel.asked.add(session);
  player.send(messages.duelBegins, []);
}
// Entering any room is the second chance for whoever couldn't be asked when lookAfter called.
Room.guests.push({ entered: (_room, { player }) => call(player) });

answer(messages.getReady, (player) => {
  const own = contestOf(player.role.serverId);
  const isAwaited = own.pair.includes(player.id) && !own.isDecided;
  // Saying it twice leaves one entry and is answered as a success both times.
  if (isAwaited && !own.ready.includes(player.id)) own.ready.push(player.id);
  player.send(messages.gotReady, [isAwaited ? 0 : REFUSED]);
  // The readiness is part of the rows, so everybody online on the server gets the contest anew.
  for (const other of onlineOf(player.role.serverId)) tell(other);
});

/**
 * Finds the stage through the people online who stand on it. Without such a player the result is
 * undefined, and beginDuel and lookAfter take that for an empty stage.
 */
const stageOf = (serverId: number): Room | undefined =>
  onlineOf(serverId)
    .map((player) => visitOf(player)?.room)
    .find((room) => room?.sceneId === DUEL_MAP);

/** The whole server celebrates a new governor. */
function giveToAll(serverId: number): void {
  const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(FOR_ALL) ?? [];
  for (const role of World.instance.store.roles) {
    const person = role.serverId === serverId ? personOf(role.id) : undefined;
    if (person) sendMail(person, "全服大礼", "新任九龙总督与全服同庆，请领取贺礼！", [[itemId, count]]);
  }
}

/** The winner governs from now on, and both hear how it went. Who has gone to another clan meanwhile has given up. */
function decide(serverId: number, bestId: number): void {
  const own = contestOf(serverId);
  const clan = associationOf(serverId);
  if (own.isDecided || !clan) return;
  // Tries the best first, then the pair in order, and takes the first who still exists and may
  // govern. With best 9 and the pair 7 and 9, number 7 wins if 9 has changed clans. If nobody is
  // left, the id is 0.
  const winner = [bestId, ...own.pair].map(personOf).find((person) => person && mayGovern(person));
  const winnerId = winner?.id ?? 0;
  const room = stageOf(serverId);
  // Set before anything is paid, so that another call for the same contest returns at the check
  // above.
  own.isDecided = true;
  own.term++;
  duels.delete(serverId);
  // Has to be read before setGovernor, as it compares the winner with the governor so far. A
  // defended post counts one more, a new governor begins with 0.
  const wins = clan.governor === winnerId ? clan.terms + 1 : 0;
  const last = DataCfg.rows("ninedoor_captain_reward").length - 1;
  // Wins beyond the table stay at its last row: with five rows and seven wins the id looked up is
  // 4.
  const rewards = DataCfg.getCfgById("ninedoor_captain_reward", Math.min(last, wins))?.reward ?? [];
  // A post that fell to a lone candidate was no duel and doesn't count for the league.
  for (const id of own.pair.length > 1 ? own.pair : []) {
    const person = personOf(id);
    if (person) counts(person, id === winnerId);
  }
  // mayGovern also lets people without a clan through, so they join here before they become
  // governor.
  if (winner && !clans.of(winner)) clans.join(winner, clan);
  setGovernor(serverId, winnerId);
  // Copied into a list of its own, for it is needed again for the letter and for leading everybody
  // out.
  const inside = [...(room?.fighters.values() ?? [])].map(({ player }) => player);
  for (const player of inside) {
    const hasWon = player.id === winnerId;
    if (hasWon) give(player, rewards, LISTED);
    player.send(copyEnded, [hasWon, hasWon ? rewards : [], []]);
  }
  // Whoever won on the stage already has the prize from the loop above; the letter is for a winner
  // who wasn't there.
  if (winner && winner.role.account !== "" && !inside.includes(winner)) {
    sendLetter(winner, PRIZE_LETTER, ["九龙总督争夺"], rewards);
  }
  // Only a change of governor is celebrated, not a defence.
  if (wins === 0) giveToAll(serverId);
  for (const led of room?.led.values() ?? []) room?.dismiss(led);
  leadOut(DUEL_SCENE, inside);
  for (const player of onlineOf(serverId)) tell(player);
}

/** Without anybody on the stage strength decides. */
function stronger([first = 0, second = 0]: readonly number[]): number {
  const [a, b] = [personOf(first), personOf(second)];
  return a && (!b || powerOf(a) >= powerOf(b)) ? first : second;
}

function beginDuel(serverId: number, pair: readonly number[]): void {
  const room = stageOf(serverId);
  // Nobody came in time, so there is no room to fight in and strength settles it at once.
  if (!room) {
    decide(serverId, stronger(pair));
    return;
  }
  for (const id of pair) {
    // Who is missing on a stage that exists is led in his place, set down between NEAR and FAR
    // from its start.
    const absent = room.fighters.has(id) ? undefined : personOf(id);
    if (absent) room.lead(absent, FOES, room.grid.around(room.grid.start, NEAR, FAR));
  }
  room.tell(fightBegins, [DUEL_MS]);
}

/**
 * Moves the duel one step per call: no entry in duels means waiting for readiness, an entry with
 * begun at 0 means waiting on the stage, and a later begun means they fight.
 */
function lookAfter(serverId: number): void {
  const own = contestOf(serverId);
  if (own.isDecided || own.pair.length < 2 || !runs(DUEL_SCENE)) return;
  const now = clock.now();
  const duel = duels.get(serverId);
  // Somebody whose role is gone passes as a player here, so the waiting times run out for him
  // instead of being skipped.
  const isPlayer = (id: number): boolean => personOf(id)?.role.account !== "";
  const areReady = own.pair.every((id) => own.ready.includes(id) || !isPlayer(id));
  if (!duel) {
    // Both ready means it starts on the next second; otherwise it starts five minutes after the
    // hours of the duel began.
    if (!areReady && now - hours(DUEL_SCENE)[0] < READY_MS) return;
    // Has to be there before call, which does nothing without an entry.
    duels.set(serverId, { since: now, begun: 0, asked: new Set() });
    for (const player of onlineOf(serverId)) call(player);
    return;
  }
  const room = stageOf(serverId);
  // If neither of the pair is a player, nobody is waited for and this is true at once, even
  // without a room.
  const haveCome = own.pair.filter(isPlayer).every((id) => room?.fighters.has(id));
  if (duel.begun === 0 && (haveCome || now - duel.since > COMING_MS)) {
    // Set before beginDuel, since fell lets a death decide only once begun is above 0.
    duel.begun = now;
    beginDuel(serverId, own.pair);
  } else if (duel.begun > 0 && (!room || now - duel.begun > DUEL_MS)) {
    // Compares shares of life, not points: 200 of 400 beats 300 of 1000. With nobody on the stage
    // the powers decide.
    const [best] = [...(room?.humans ?? [])].sort((a, b) => b.life / b.maxLife - a.life / a.maxLife);
    decide(serverId, best?.id ?? stronger(own.pair));
  }
}

Room.guests.push({
  fell(room, dead) {
    if (!isIn(room, DUEL_SCENE)) return;
    const { serverId } = dead.person.role;
    const winner = contestOf(serverId).pair.find((id) => id !== dead.id);
    // A fall before the duel has begun decides nothing, and the Fighter gets up again.
    if (winner && (duels.get(serverId)?.begun ?? 0) > 0) decide(serverId, winner);
    else if (dead instanceof Fighter) revive(room, dead, null);
  },
});

let wasAnnounced = false;
eachSecond.push(() => {
  for (const { server_id } of servers) lookAfter(server_id);
  // Only a change is told: once when the half hour begins and once when it ends, rather than every
  // second.
  if (announces() === wasAnnounced) return;
  wasAnnounced = !wasAnnounced;
  for (const player of World.instance.online) tellActivities(player);
});

// ---- the governor

const worships = dayPart("governorWorship", () => ({ isDone: false }));
// Hung on the shared worship object, so other features can ask without knowing governors. It takes
// a member of the association, a governor in office other than himself, and no worship yet today.
worship.isLeft = (player) => {
  const clan = clans.of(player);
  return !!clan?.isMain && clan.governor > 0 && clan.governor !== player.id && !worships(player).isDone;
};
answer(messages.worship, (player) => {
  // Asked once and kept, for after isDone is set the same question would be answered with no and
  // the player told REFUSED.
  const isLeft = worship.isLeft(player);
  if (isLeft) {
    worships(player).isDone = true;
    give(player, [[CLAN_CONTRIBUTION, WORSHIP_BRINGS]], TOLD);
  }
  player.send(messages.worshipped, [isLeft ? 0 : REFUSED]);
});

boosts.push((person) => {
  const clan = associationOf(person.role.serverId);
  if (clan?.governor !== person.id) return 0;
  const rows = DataCfg.rows("ninedoor_captain_reward");
  // The number of terms picks the row directly and stops at the last one. With four rows, terms 2
  // reads index 2 and terms 9 reads index 3.
  return rows[Math.min(rows.length - 1, clan.terms)]?.attack ?? 0;
});

/** He has struck the guardian as hard as the third of the others. */
veteran((player) => {
  const { serverId } = player.role;
  const own = contestOf(serverId);
  const clan = associationOf(serverId);
  const [first] = people(serverId);
  if (clan && first && clan.governor === 0) {
    setGovernor(serverId, first.id);
    // Written after setGovernor, so these values stand whatever that call has set. Two days back
    // shows as the third day in rowOf.
    Object.assign(clan, { terms: 3, governsSince: clock.now() - 2 * DAY });
    own.term = 12;
  }
  // Stays 1000 below the full day's damage of the third sample person: a power of 5000 gives
  // 199000 against 200000. With fewer than three people his own power is used.
  own.damage[player.id] = Math.floor(powerOf(people(serverId)[2] ?? player) * 40) - 1000;
});
