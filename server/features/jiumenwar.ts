/*
 * Keeps a weekly league out of the points that counts adds to a person. The answer to askLeague
 * derives everything from these points on demand, as a list of players, of guilds or of groups, so
 * no ranking is stored that could go stale.
 */
import * as messages from "../../src/modules/jiumenwar/messages";
import type { Player } from "../game/Player";
import { eachPerson, people } from "../game/people";
import { weekPart } from "../game/periods";
import { answer } from "../game/requests";
import { World } from "../game/World";
import { looksOf } from "../scene/showRecord";
import { shownDragon } from "./gauntlet";
import { guildOf, guilds } from "./guilds";

const [WON, LOST] = [3, 1];
const [SHOWN, IN_A_GROUP] = [50, 4];

const thisWeek = weekPart("league", () => ({ points: 0 }));

/** Duels and robberies of the week count for the league: also lost ones, for who fights comes further than who doesn't. */
export function counts(player: Player, hasWon: boolean): void {
  thisWeek(player).points += hasWon ? WON : LOST;
}

/**
 * Joins the roles of the store with the sample people of the server. Who has no points this week
 * isn't in it.
 */
function playersOf(serverId: number): Player[] {
  const roles = World.instance.store.roles.filter((role) => role.serverId === serverId);
  return [...roles.map((role) => World.instance.take(role)), ...people(serverId)]
    .filter((person) => thisWeek(person).points > 0)
    .sort((a, b) => thisWeek(b).points - thisWeek(a).points);
}

function lookOf(person: Player): messages.Look {
  const { clothes = 0, weapon = 0, wing = 0, tattoo = 0 } = looksOf(person);
  const { sex, name } = person.role;
  const worn = [Number(clothes), Number(weapon), Number(wing)] as const;
  return [null, ...worn, sex, name, null, null, null, null, null, shownDragon(person), Number(tattoo)];
}

function guildsOf(serverId: number) {
  const worth = guilds.on(serverId).map((guild) => {
    // A guild is worth the sum of its present members' points, so they take them along when they
    // change guilds.
    const points = guilds.membersOf(guild).reduce((sum, member) => sum + thisWeek(member).points, 0);
    return [guild, points] as const;
  });
  return worth.filter(([, points]) => points > 0).sort(([, a], [, b]) => b - a);
}

answer(messages.askLeague, (player, [kind]) => {
  const { serverId } = player.role;
  const players = playersOf(serverId);
  const [first] = players;
  // Compares objects, so it relies on World.take handing out the very player who asks. Who isn't
  // listed gets 0.
  const ownPlace = players.indexOf(player) + 1;
  if (kind === messages.GUILDS) {
    const all = guildsOf(serverId);
    // Here too, no guild or a guild without points ends up as 0.
    const own = all.findIndex(([guild]) => guild === guildOf(player)) + 1;
    const leader = all[0] && guilds.leaderOf(all[0][0]);
    const rows = all.slice(0, SHOWN).map(([{ name }, points]) => [name, points, []] as const);
    player.send(messages.league, [kind, rows, leader ? lookOf(leader) : null, own]);
    return;
  }
  const rows = players.slice(0, SHOWN).map((person) => [person.role.name, thisWeek(person).points, []] as const);
  if (kind !== messages.GROUPS) {
    player.send(messages.league, [kind, rows, first ? lookOf(first) : null, ownPlace]);
    return;
  }
  // Neighbours in the ranking form a group of four: ten rows make three groups, the last with two
  // people. The first gives the group its name and points, the others only their names; the own
  // place remains that among single players.
  const groups = Array.from({ length: Math.ceil(rows.length / IN_A_GROUP) }, (_, i) => {
    const [best = ["", 0, []] as const, ...others] = rows.slice(i * IN_A_GROUP, (i + 1) * IN_A_GROUP);
    return [best[0], best[1], others.map(([name]) => name)] as const;
  });
  player.send(messages.league, [kind, groups, null, ownPlace]);
});

eachPerson((person, place) => {
  // Later places get less, but never nothing, or they would drop out of the list: place 5 has 30,
  // and from place 20 on it is 1.
  thisWeek(person).points = Math.max(1, 40 - 2 * place);
});
