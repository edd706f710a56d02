import { DataCfg } from "../../src/modules/config/DataCfg";
import { IDLE } from "../../src/modules/teamBattle/messages";
import { clock } from "../game/clock";
import { eachSecond } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { people } from "../game/people";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import { isOnField, refusalOf } from "./scene";
import * as teams from "./teamBattle";

/** So many sample people look for fellows for each target. */
const OPEN_TEAMS = 3;
const ASKS_AFTER_MS = 5000;
const STARTS_AFTER_MS = 4000;
const INVITES_EACH_MS = 10 * 60_000;
const SETTLES_MS = 8000;

type Target = readonly [mapId: number, level: number];

const isLedByPeople = ({ members: [leader] }: teams.Team): boolean => !!leader && !teams.isPlayer(leader);

const waitingFor = ({ role: { serverId } }: Player, [mapId, level]: Target): teams.Team[] =>
  [...teams.allTeams].filter((team) => {
    const isMeant = team.serverId === serverId && team.target[0] === mapId && team.target[1] === level;
    return isMeant && isLedByPeople(team) && teams.playersOf(team).length === 0;
  });

/** Of the server's people some always wait for others, by themselves or as two. */
function keepOpen(player: Player, target: Target): void {
  const all = people(player.role.serverId);
  const [mapId, level] = target;
  for (let i = waitingFor(player, target).length; i < OPEN_TEAMS; i++) {
    const place = (7 * (mapId + level) + 5 * i) % all.length;
    const [leader, fellow] = [all[place], all[(place + 1) % all.length]];
    if (!leader) return;
    const team = teams.found(leader, target);
    if (fellow && i % 2 === 0) teams.join(team, fellow);
  }
}
teams.beforeListing.push(keepOpen);

/** They join who waits, and don't wait long themselves. */
function keepCompany(team: teams.Team): void {
  const [leader] = teams.playersOf(team);
  const passed = clock.now() - team.since;
  if (!leader || team.state !== IDLE || !isOnField(leader)) return;
  if (isLedByPeople(team)) {
    if (passed >= STARTS_AFTER_MS) teams.seek(team);
  } else if (!team.wasAsked && !teams.isFull(team) && passed >= ASKS_AFTER_MS) {
    team.wasAsked = true;
    const person = teams.peers(leader).find((peer) => !team.members.includes(peer));
    if (person) teams.requestsToJoin(team, person);
  }
}

const record = rolePart("teamCompany", () => ({ invitedAt: clock.now() }));

/** When each line was first seen: a client that has just come has no ear for invitations. */
const since = new WeakMap<object, number>();

function hasSettled({ session }: Player): boolean {
  if (!session) return false;
  if (!since.has(session)) since.set(session, clock.now());
  return clock.now() - (since.get(session) ?? 0) >= SETTLES_MS;
}

/** Now and then one of them calls a player to something that he may enter. */
function call(player: Player): void {
  const own = record(player);
  if (!hasSettled(player)) return;
  if (clock.now() - own.invitedAt < INVITES_EACH_MS || teams.teamOf(player) || !isOnField(player)) return;
  own.invitedAt = clock.now();
  const row = DataCfg.rows("team_target").find(
    ({ sceneID, level }) => refusalOf(player, { mapId: sceneID, level, params: [], cell: { x: 0, y: 0 } }) === 0,
  );
  if (!row) return;
  const target = [row.sceneID, row.level] as const;
  keepOpen(player, target);
  const [team] = waitingFor(player, target);
  const [inviter] = team?.members ?? [];
  if (team && inviter) teams.sendInvitation(team, inviter, player);
}

eachSecond.push(() => {
  for (const team of teams.allTeams) keepCompany(team);
  for (const player of World.instance.online) if (player.session?.isInScene) call(player);
});

/** Somebody calls him as soon as he is there. */
veteran((player) => {
  record(player).invitedAt = 0;
});
