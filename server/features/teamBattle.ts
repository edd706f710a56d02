/*
 * Keeps the teams in which up to three go into a copy together, and answers the client's requests
 * about them. A team is founded, gathers members by invitation or request, then passes from IDLE
 * through SEEKS and STARTS into the copy, with a per-second pass making the timed steps. allTeams
 * holds the living teams and teamBy leads from a player to his own, so the two have to change
 * together. Handlers work out a refusal code, send it, and act when it is 0. Sample people sit in
 * members but never in teamBy.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/teamBattle/messages";
import { showRow } from "../game/card";
import { clock } from "../game/clock";
import { eachSecond, keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { people, personOf } from "../game/people";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { World } from "../game/World";
import { FRIENDS } from "../scene/Led";
import { Room } from "../scene/Room";
import { teams as fellows } from "../scene/rooms";
import { looksOf } from "../scene/showRecord";
import { fightAttributes } from "./attributes";
import { isMissed, runOf } from "./copies";
import { timedCopies } from "./copyTimes";
import { shownDragon } from "./gauntlet";
import { guildOf } from "./guilds";
import { partnerOf } from "./marriage";
import { go, isOnField, refusalOf } from "./scene";
import { vipLevel } from "./vip";

const SEATS = 3;
/**
 * Key of the BlendCfg parameter whose first number is the countdown in seconds.
 */
const COUNTDOWN = 10705;
/**
 * So long a team waits for others before fill gives the free seats to whoever can be found.
 */
const SEEK_MS = 3000;
/** So long a lost line doesn't cost a place in a team. */
const PATIENCE_MS = 15_000;
const LISTED = 12;
/**
 * What a team may send in all: found sets it, and each successful invite takes one away.
 */
const INVITATIONS = 20;
const [NEAR, FAR] = [80, 200];

const NO_TEAM = 25509;
const [GONE, FULL, NOT_LEADER, BUSY, ALREADY_IN] = [50221, 50222, 50223, 50224, 50225];

type Target = readonly [mapId: number, level: number];

/** Some who want to go into a copy together. It lasts as long as its players do. */
export interface Team {
  /** Below 0, so that it is nobody's id. */
  readonly id: number;
  readonly serverId: number;
  /** Players and sample people, the leader first. */
  members: Player[];
  /**
   * What the team is listed under and invites for; a match for something else changes the goal and
   * leaves this alone.
   */
  target: Target;
  /** Where it is going now; mostly, but not always, its target. */
  goal: Target;
  requests: Player[];
  state: messages.MatchState;
  /** When the state, or who belongs to it, last changed. */
  since: number;
  invitations: number;
  /** A sample person has asked to join: one is enough. */
  wasAsked: boolean;
}

export const allTeams = new Set<Team>();
/**
 * Filled for players alone, so teamOf gives undefined for a sample person even while he has a
 * seat. Whoever must know about sample people has to look through members.
 */
const teamBy = new WeakMap<Player, Team>();
/**
 * Lowered before use, so the ids run -1, -2, -3.
 */
let latest = 0;

export const isPlayer = ({ role }: Player): boolean => role.account !== "";
export const teamOf = (player: Player): Team | undefined => teamBy.get(player);
export const playersOf = ({ members }: Team): Player[] => members.filter(isPlayer);
export const isFull = ({ members }: Team): boolean => members.length >= SEATS;
/**
 * Leadership is nothing but the first place in members, so any reordering of that array can hand
 * it on.
 */
const leads = (player: Player, { members: [leader] }: Team): boolean => leader === player;
const powerOf = (person: Player): number => fightAttributes(person).convertFight();

// Team ids are negative, so a team's key can't meet the id of a player who goes alone. The leader
// here is the first real player, since a sample person may hold the first place.
fellows.keyOf = (player) => teamOf(player)?.id ?? player.id;
fellows.leaderOf = (player) => teamOf(player)?.members.find(isPlayer) ?? player;

const switchesOf = rolePart("teamBattle", () => ({ autoJoin: false, autoAccept: false }));

// ---- what is told

/** A member as his fellows see him. Who is married has the smaller id of the couple. */
function memberOf(person: Player, isLeader: boolean): messages.Member {
  const { id, name, sex } = person.role;
  const partner = partnerOf(person);
  // The row is copied before fields are overwritten, so that the array showRow returned stays as
  // it was.
  const look = Object.assign([...showRow(person)], {
    11: shownDragon(person),
    [messages.GUILD_ID]: looksOf(person).familyKeyId || "",
    [messages.GUILD_LEVEL]: guildOf(person)?.level ?? 0,
    [messages.MARRIAGE_ID]: partner ? Math.min(id, partner.id) : 0,
  });
  return [id, name, sex, null, null, powerOf(person), null, null, isLeader, look as unknown as messages.Member[9]];
}

const rowsOf = ({ members }: Team): messages.Member[] => members.map((member, i) => memberOf(member, i === 0));

function tellMembers(team: Team): void {
  // The whole list is sent on every change, built once for all receivers; a client replaces its
  // list and needs no differences.
  const rows = rowsOf(team);
  for (const player of playersOf(team)) player.send(messages.members, [rows]);
}

const tellNoTeam = (player: Player): void => player.send(messages.members, [[]]);

function tellRequests(team: Team): void {
  const rows = team.requests.map((person): messages.Request => {
    const { headIcon = 0, headShot = 0 } = looksOf(person);
    const { id, sex, name } = person.role;
    return [id, sex, name, powerOf(person), Number(headIcon), Number(headShot)];
  });
  team.members[0]?.send(messages.requests, [0, rows]);
}

function setState(team: Team, state: messages.MatchState): void {
  team.state = state;
  // Also restarts the clock that the seeking and the countdown are measured by, even when the
  // state stays the same.
  team.since = clock.now();
  for (const player of playersOf(team)) player.send(messages.matchState, [state]);
}

// ---- coming and going

const isTarget = ([mapId, level]: Target): boolean => DataCfg.getCfgByKeys("team_target", mapId, level) !== null;

/** Without a level it is the first one. */
export function targetAt(mapId: number, level = 0): Target {
  // Level 0 takes the first row of the map. With no matching row the level comes back as it was
  // asked, and isTarget then refuses the pair.
  const row = DataCfg.rows("team_target").find((each) => each.sceneID === mapId && (!level || each.level === level));
  return [mapId, row?.level ?? level];
}

export function found(leader: Player, target: Target): Team {
  const team: Team = {
    id: --latest,
    serverId: leader.role.serverId,
    members: [],
    target,
    goal: target,
    requests: [],
    state: messages.IDLE,
    since: clock.now(),
    invitations: INVITATIONS,
    wasAsked: false,
  };
  // The team is registered before its founder joins, and join then enters him in teamBy and tells
  // him the target and the list.
  allTeams.add(team);
  join(team, leader);
  return team;
}

/** The newcomer hears first what it is all about. */
export function join(team: Team, person: Player): void {
  // Checks neither seats nor membership: callers ask joinRefusal or count the seats first. Whoever
  // has found a place is taken off the request lists of all teams, so no other leader can still
  // accept him.
  for (const other of allTeams) other.requests = other.requests.filter((asking) => asking !== person);
  // Sent before the newcomer is added, so that only the others hear of his coming.
  for (const player of playersOf(team)) player.send(messages.memberMoved, [[person.role.name, messages.JOINED]]);
  team.members.push(person);
  // A newcomer restarts the wait: someone who joins after 2 of the 3 seconds of seeking gives the
  // team 3 more.
  team.since = clock.now();
  if (isPlayer(person)) {
    teamBy.set(person, team);
    person.send(messages.targetChanged, [0, ...team.target]);
  }
  tellMembers(team);
  if (team.state !== messages.IDLE && isPlayer(person)) person.send(messages.matchState, [team.state]);
}

/** Why nobody can come into a team now; 0 when it waits for others. */
function closedBy(team: Team | undefined): number {
  // Membership in allTeams is checked because callers may have held the team over a delay in which
  // it ended. A team that seeks is still open; one that counts down or has a player in a copy is
  // not.
  if (!team || !allTeams.has(team)) return GONE;
  if (isFull(team)) return FULL;
  return team.state === messages.STARTS || playersOf(team).some(runOf) ? BUSY : 0;
}

/**
 * The look through members is needed for sample people, whom teamOf doesn't know.
 */
const joinRefusal = (team: Team | undefined, person: Player): number =>
  closedBy(team) || (teamOf(person) || team?.members.includes(person) ? ALREADY_IN : 0);

/** The end of its leader is a team's end, unless others still fight in its copy: then the next one leads. */
function leave(team: Team, person: Player, move: typeof messages.LEFT | typeof messages.KICKED): void {
  // Has to be read before the filter, which moves somebody else into the first place.
  const wasLeader = leads(person, team);
  team.members = team.members.filter((member) => member !== person);
  teamBy.delete(person);
  const players = playersOf(team);
  // With only sample people left the team ends. If a player who doesn't lead goes, it stays; if
  // the leader goes, it stays only while one of the remaining players has a run in a copy.
  const goesOn = players.length > 0 && (!wasLeader || players.some(runOf));
  if (!goesOn) {
    disband(team);
    return;
  }
  // Players move ahead of sample people, so the next leader is a player. The sort is stable and
  // keeps the order among them.
  if (wasLeader) team.members.sort((a, b) => Number(isPlayer(b)) - Number(isPlayer(a)));
  // A seat has come free, so a running search or countdown is called off.
  if (team.state !== messages.IDLE) setState(team, messages.IDLE);
  if (move === messages.LEFT) {
    for (const player of players) player.send(messages.memberMoved, [[person.role.name, messages.LEFT]]);
  }
  tellMembers(team);
}

export function disband(team: Team): void {
  allTeams.delete(team);
  // Someone who has just left is no longer in members and hears nothing from here; the handler of
  // leaveTeam sends him his empty list.
  for (const player of playersOf(team)) {
    teamBy.delete(player);
    player.send(messages.disbanded, []);
    tellNoTeam(player);
  }
}

answer(messages.createTeam, (player, target) => {
  // targetAt turns level 0 into a real level, both for the check and for the team that is founded.
  const code = teamOf(player) ? ALREADY_IN : isTarget(targetAt(...target)) ? 0 : REFUSED;
  player.send(messages.teamCreated, [code]);
  if (code === 0) found(player, targetAt(...target));
});

answer(messages.disbandTeam, (player) => {
  const team = teamOf(player);
  const code = !team ? NO_TEAM : leads(player, team) ? 0 : NOT_LEADER;
  player.send(messages.teamDisbanded, [code]);
  if (team && code === 0) disband(team);
});

answer(messages.leaveTeam, (player) => {
  const team = teamOf(player);
  player.send(messages.teamLeft, [team ? 0 : NO_TEAM]);
  if (team) leave(team, player, messages.LEFT);
  tellNoTeam(player);
});

answer(messages.kickMember, (player, [id]) => {
  const team = teamOf(player);
  // The leader can't name himself here: that ends as GONE, and leaving is another request.
  const member = team?.members.find((each) => each.id === id && each !== player);
  const code = !team ? NO_TEAM : !leads(player, team) ? NOT_LEADER : !member ? GONE : runOf(member) ? BUSY : 0;
  player.send(messages.memberKicked, [code]);
  if (!team || !member || code !== 0) return;
  leave(team, member, messages.KICKED);
  if (!isPlayer(member)) return;
  member.send(messages.memberMoved, [[member.role.name, messages.KICKED]]);
  // leave told only those who remain, so the one sent away gets his empty list here.
  tellNoTeam(member);
});

answer(messages.changeTarget, (player, target) => {
  const team = teamOf(player);
  const code = !team
    ? NO_TEAM
    : !leads(player, team)
      ? NOT_LEADER
      : team.state !== messages.IDLE || playersOf(team).some(runOf)
        ? BUSY
        : isTarget(target)
          ? 0
          : REFUSED;
  if (!team || code !== 0) {
    player.send(messages.targetChanged, [code, ...target]);
    return;
  }
  team.target = team.goal = target;
  for (const member of playersOf(team)) member.send(messages.targetChanged, [0, ...target]);
});

// ---- invitations and requests

/** Sample people take their time to answer, and say yes. */
const ANSWER_MS = 1500;

export function sendInvitation(team: Team, inviter: Player, guest: Player): void {
  const { headIcon = 0, headShot = 0 } = looksOf(inviter);
  const { id, name, sex } = inviter.role;
  guest.send(messages.invitation, [0, team.id, id, name, team.target[0], sex, Number(headIcon), Number(headShot)]);
}

const byId = (id: number): Team | undefined => [...allTeams].find((team) => team.id === id);

answer(messages.invite, (player, [, id]) => {
  const team = teamOf(player);
  const guest = personOf(id);
  // Sample people can always be reached; a player needs an open session.
  const isThere = guest && (!isPlayer(guest) || guest.session !== null);
  const code = !team ? NO_TEAM : !isThere ? GONE : team.invitations <= 0 ? REFUSED : joinRefusal(team, guest);
  player.send(messages.invited, [code, id]);
  if (!team || !guest || code !== 0) return;
  // Only an invitation that passed the checks is counted, so a refusal costs nothing.
  player.send(messages.invitationsLeft, [--team.invitations]);
  // A sample guest answers 1.5 seconds later, when the seat may be taken or the team gone, so the
  // refusal is worked out again before he joins.
  if (isPlayer(guest)) sendInvitation(team, player, guest);
  else clock.after(ANSWER_MS, () => void (joinRefusal(team, guest) === 0 && join(team, guest)));
});

answer(messages.acceptInvitation, (player, [teamId, mapId]) => {
  const team = byId(teamId);
  // The state of the team is judged before that of the player, so a full team answers FULL even to
  // someone who is not on the field.
  const code = joinRefusal(team, player) || (isOnField(player) ? 0 : BUSY);
  player.send(messages.invitationAccepted, [code, team?.target[0] ?? mapId]);
  if (team && code === 0) join(team, player);
});

answer(messages.askToJoin, (player, [mapId, teamId]) => {
  const team = byId(teamId);
  const own = teamOf(player);
  // Who waits alone may look elsewhere.
  const isFree = !own || (own !== team && own.members.length === 1);
  // ALREADY_IN is left out for someone alone in another team, because accept gives that team up
  // for him.
  const code = isFree ? closedBy(team) : ALREADY_IN;
  player.send(messages.askedToJoin, [code, team?.target[0] ?? mapId]);
  if (!team || code !== 0) return;
  if (!team.requests.includes(player)) team.requests.push(player);
  const [leader] = team.members;
  // A player who leads gets the request to decide on; a sample leader takes him in by himself
  // after a moment.
  if (leader && isPlayer(leader)) tellRequests(team);
  else clock.after(ANSWER_MS, () => void accept(team, player));
});

/** Whoever was alone in a team of his own gives it up. */
function accept(team: Team, person: Player): number {
  // The request must still stand: join strikes it from all lists when the person finds a seat
  // elsewhere in the meantime.
  if (!allTeams.has(team) || !team.requests.includes(person)) return GONE;
  team.requests = team.requests.filter((asking) => asking !== person);
  const own = teamOf(person);
  // This comes before joinRefusal, which would otherwise answer ALREADY_IN. disband isn't used, as
  // it would tell him that his team has ended just before the new one is shown.
  if (own && own !== team && own.members.length === 1) {
    allTeams.delete(own);
    teamBy.delete(person);
  }
  if (isPlayer(person) && (!person.session || !isOnField(person))) return GONE;
  const code = joinRefusal(team, person);
  if (code === 0) join(team, person);
  return code;
}

answer(messages.answerRequest, (player, [isWelcome, id]) => {
  const team = teamOf(player);
  const person = team?.requests.find((asking) => asking.id === id);
  const code = !team ? NO_TEAM : !leads(player, team) ? NOT_LEADER : !person ? GONE : 0;
  if (!team || !person || code !== 0) {
    player.send(messages.requestAnswered, [code]);
    return;
  }
  const answered = isWelcome ? accept(team, person) : 0;
  // For a welcome accept has already struck the request; a declined one goes here.
  team.requests = team.requests.filter((asking) => asking !== person);
  player.send(messages.requestAnswered, [answered]);
  tellRequests(team);
});

export function requestsToJoin(team: Team, person: Player): void {
  // No check for duplicates: the caller sees to it that a person asks once.
  team.requests.push(person);
  tellRequests(team);
}

const tellSwitches = (player: Player): void => {
  const { autoJoin, autoAccept } = switchesOf(player);
  player.send(messages.switches, [autoJoin, autoAccept]);
};
answer(messages.setSwitches, (player, [autoJoin, autoAccept]) => {
  Object.assign(switchesOf(player), { autoJoin, autoAccept });
  tellSwitches(player);
});

// ---- who could come

/** Sample people, those first who are about as strong. */
export function peers(player: Player): Player[] {
  const power = powerOf(player);
  const distance = (person: Player): number => Math.abs(powerOf(person) - power);
  // Sorted as a copy, so the list that people returned keeps its order. For a power of 1000,
  // someone with 900 (distance 100) comes before someone with 1300 (distance 300).
  return [...people(player.role.serverId)].sort((a, b) => distance(a) - distance(b));
}

const ofServer = ({ role }: Player): Player[] =>
  World.instance.online.filter((other) => other.role.serverId === role.serverId && other.id !== role.id);

const candidates: Readonly<Record<number, (player: Player) => Player[]>> = {
  // Players stand before sample people, which matters because askInvitables cuts the list at
  // LISTED.
  [messages.OF_SERVER]: (player) => [...ofServer(player), ...peers(player)],
  [messages.OF_GUILD]: (player) => {
    const guild = guildOf(player);
    return guild ? [...ofServer(player), ...peers(player)].filter((other) => guildOf(other) === guild) : [];
  },
  [messages.SPOUSE]: (player) => {
    const partner = partnerOf(player);
    return partner && (!isPlayer(partner) || partner.session) ? [partner] : [];
  },
};

answer(messages.askInvitables, (player, [kind, mapId]) => {
  const own = teamOf(player)?.members ?? [];
  // A kind without an entry gives an empty list. Both tests are needed: teamOf rules out players
  // of any team, own rules out the sample people of this one.
  const free = (candidates[kind]?.(player) ?? []).filter((person) => !own.includes(person) && !teamOf(person));
  const rows = free.slice(0, LISTED).map((person): messages.Invitable => {
    const { headIcon = 0, headShot = 0 } = looksOf(person);
    const { id, sex, name } = person.role;
    const left = timedCopies.get(mapId)?.row(person)[6] ?? 0;
    return [kind, id, sex, name, powerOf(person), Number(headIcon), Number(headShot), vipLevel(person), 0, left];
  });
  player.send(messages.invitables, [kind, rows]);
});

/** Adds to the teams that wait for a target, before they are listed. */
export const beforeListing: ((player: Player, target: Target) => void)[] = [];

answer(messages.askTeams, (player, [mapId, level]) => {
  const target = targetAt(mapId, level);
  // Runs before the teams are gathered below, so that those added by the hooks are in the same
  // answer.
  if (isTarget(target)) for (const add of beforeListing) add(player, target);
  // Level 0 takes in all levels of the map. The player's own team is listed even when it is full
  // or busy.
  const waiting = [...allTeams].filter(
    (team) =>
      team.serverId === player.role.serverId &&
      team.target[0] === mapId &&
      (!level || team.target[1] === level) &&
      (team === teamOf(player) || closedBy(team) === 0),
  );
  player.send(messages.waitingTeams, [waiting.map((team) => [team.id, rowsOf(team)] as const)]);
});

// ---- matching and starting

/** Why one of the players can't go where the team wants to; 0 when all can. */
function startRefusal(players: readonly Player[], [mapId, level]: Target): number {
  // Stops at the first player who can't go and returns his reason, so one is enough to hold the
  // whole team back.
  for (const player of players) {
    if (!isOnField(player)) return BUSY;
    const code = refusalOf(player, { mapId, level, params: [], cell: { x: 0, y: 0 } });
    if (code > 0) return code;
  }
  return 0;
}

/** Who has no team founds one. A window of the client waits for the end of this, so a refusal tells that too. */
function match(player: Player, goal: Target): void {
  const own = teamOf(player);
  const players = own ? playersOf(own) : [player];
  const isMine = !own || leads(player, own);
  const code = !isMine ? NOT_LEADER : isTarget(goal) ? startRefusal(players, goal) : REFUSED;
  // A repeated request during a search only hears the present state; the clock isn't restarted. A
  // refusal is sent in addition when there is one.
  if (code > 0 || (own && own.state !== messages.IDLE)) {
    if (code > 0) player.send(messages.matchRefused, [code]);
    player.send(messages.matchState, [own?.state ?? messages.IDLE]);
    return;
  }
  // Founded only after all checks, so a refused player isn't left with a team.
  const team = own ?? found(player, goal);
  team.goal = goal;
  setState(team, isFull(team) ? messages.STARTS : messages.SEEKS);
}

answer(messages.beginMatch, match);
answer(messages.startMatch, (player, [mapId]) => {
  // The client names only the map. If it is the map of the team's target, that level is kept: with
  // level 3 chosen it stays 3. For another map, 0 makes targetAt take the first level.
  const [ownMap, level] = teamOf(player)?.target ?? [0, 0];
  match(player, targetAt(mapId, ownMap === mapId ? level : 0));
});
export const seek = (team: Team): void => setState(team, isFull(team) ? messages.STARTS : messages.SEEKS);

answer(messages.stopMatch, (player) => {
  const team = teamOf(player);
  const code = !team ? NO_TEAM : leads(player, team) ? 0 : NOT_LEADER;
  player.send(messages.matchStopped, [code]);
  if (team && code === 0) setState(team, messages.IDLE);
});

/** Others who look for the same come first, then sample people. */
function fill(team: Team): void {
  const isSame = ({ goal: [mapId, level] }: Team): boolean => mapId === team.goal[0] && level === team.goal[1];
  for (const other of allTeams) {
    const fits = other !== team && other.state === messages.SEEKS && other.serverId === team.serverId && isSame(other);
    // Another team's players come together or not at all: with 2 members here, a team of one
    // player fits (3), a team of two does not (4). Its sample people stay behind and aren't
    // counted.
    if (!fits || playersOf(other).length + team.members.length > SEATS) continue;
    const newcomers = playersOf(other);
    // The old team and its entries go before anyone joins, so that no player belongs to two teams.
    // Removing from a Set while looping over it is allowed.
    allTeams.delete(other);
    for (const player of newcomers) teamBy.delete(player);
    for (const player of newcomers) join(team, player);
  }
  const [leader] = playersOf(team);
  const rest = leader ? peers(leader).filter((person) => !team.members.includes(person)) : [];
  // Whatever seats are left go to the sample people nearest in strength to the first player; with
  // none left the slice is empty.
  for (const person of rest.slice(0, SEATS - team.members.length)) join(team, person);
}

function start(team: Team): void {
  const players = playersOf(team);
  // Whoever has been taken along decides what comes next.
  team.members = [...players, ...team.members.filter((member) => !isPlayer(member))];
  tellMembers(team);
  // Asked again although match did so, because a player may have gone elsewhere during the
  // countdown. One refusal keeps all of them back, and each is told.
  const code = startRefusal(players, team.goal);
  // Before they leave: the window that waits would lie over the fight.
  setState(team, messages.IDLE);
  const [mapId, level] = team.goal;
  for (const player of players) {
    if (code > 0) player.send(messages.matchRefused, [code]);
    else go(player, { mapId, level, params: [], cell: { x: 0, y: 0 } });
  }
}

/**
 * Without the parameter the countdown is 0, and the team starts at the next pass.
 */
const countdownMs = (): number => (BlendCfg.instance.getIntParam(COUNTDOWN)?.[0] ?? 0) * 1000;

/** Nobody tells when a line is lost: the place is kept for a while, and as long as others fight on for him. */
function dropMissing(team: Team): void {
  for (const player of playersOf(team)) {
    // Three things must hold: no session, no fight that goes on for him, and more than 15 seconds
    // away; at exactly 15 he still has his seat.
    if (!player.session && !isMissed(player) && clock.now() - player.offlineSince > PATIENCE_MS) {
      leave(team, player, messages.LEFT);
    }
  }
}

eachSecond.push(() => {
  for (const team of allTeams) {
    dropMissing(team);
    const passed = clock.now() - team.since;
    // dropMissing may just have ended this team, which must then be neither filled nor started.
    if (!allTeams.has(team)) continue;
    if (team.state === messages.SEEKS && passed >= SEEK_MS) {
      fill(team);
      // The team goes on even if seats stayed empty. Setting the state restarts the clock, so the
      // full countdown runs from here.
      setState(team, messages.STARTS);
    } else if (team.state === messages.STARTS && passed >= countdownMs()) start(team);
  }
});

// ---- in the copy

/** Where their team mates have come already. */
const joined = new WeakSet<Room>();

/** Sample people come with the first player of their team. */
Room.guests.push({
  entered: (room, { player, cell }) => {
    const team = teamOf(player);
    // The goal is compared, not the target, since the goal is where start sent them. The mark on
    // the room keeps the second player from bringing the same sample people again.
    if (!team || team.goal[0] !== room.sceneId || joined.has(room)) return;
    joined.add(room);
    for (const person of team.members) {
      if (!isPlayer(person)) room.lead(person, FRIENDS, room.grid.around(cell, NEAR, FAR));
    }
  },
});

keepsTold((player) => {
  const team = teamOf(player);
  tellSwitches(player);
  if (!team) {
    tellNoTeam(player);
    return;
  }
  // The target goes before the members, in the same order as in join.
  player.send(messages.targetChanged, [0, ...team.target]);
  player.send(messages.members, [rowsOf(team)]);
  player.send(messages.matchState, [team.state]);
});
