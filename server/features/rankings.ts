/*
 * Answers the client's questions about rankings: the lists, a player's own place, the looks of a
 * listed person and the parts of his power. Standings are made from value functions which this
 * code and other features enter in a shared map under the ranking's number. On top of them lie the
 * daily likes and the milestones, which the first of a ranking reaches for his server and each
 * player claims for himself. Gates and copies can change who is first, so they set off a new look
 * at the milestones for those online.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/rankingList/messages";
import { POWER_PARTS } from "../../src/modules/rankingList/powerParts";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { personOf } from "../game/people";
import { days, renew } from "../game/periods";
import { REFUSED } from "../game/refusals";
import { answer, onEntry } from "../game/requests";
import { World } from "../game/World";
import { looksOf } from "../scene/showRecord";
import { servers } from "../servers";
import { fightAttributes, powerFrom } from "./attributes";
import { give } from "./bag";
import { onDeed } from "./deeds";
import { TOLD } from "./gains";
import { onGate, passedGates } from "./gates";
import { guildRankings, rankedGuilds } from "./guilds";
import { incomePerHour } from "./idleIncome";
import { cardShare } from "./monthCard";
import { growth } from "./player";
import { rankings } from "./rankedBy";
import { rankRow, type Standing, standingsOf } from "./standings";

/**
 * Limits both the list and the place told to a player, so nobody hears of a place that the list
 * doesn't show.
 */
const LISTED = 50;
const [THIS_SERVER, BIG_GROUP] = [0, 2];
const [POWER, LEVEL, TOMB] = [1, 2, 16777216];
const LIKES_A_DAY = 3;
const ALREADY_LIKED = 44301;
const NOTHING_THERE = 44302;

// These run when the module loads; the same functions later give a player's own value in placeOf.
rankings.set(POWER, (player) => fightAttributes(player).convertFight());
rankings.set(LEVEL, (player) => growth(player).level);
rankings.set(TOMB, passedGates);

/**
 * The ids of claimed milestones stay for good, while the likes hold only for the day noted beside
 * them.
 */
const own = rolePart("rankings", () => ({ taken: [] as number[], day: "", liked: {} as Record<number, number> }));

/** What today's likes are; those of other days are over. */
function likesOf(player: Player): Record<number, number> {
  return renew(own(player), "day", days(), { liked: {} }).liked;
}

const likesLeft = (player: Player): number =>
  Math.max(0, LIKES_A_DAY - Object.values(likesOf(player)).reduce((sum, count) => sum + count, 0));

/** The servers that are ranked together: one, those of a zone, or all. */
function serversOf(serverId: number, serverType: number): readonly number[] {
  // A type that is neither this server nor the big group falls through to the zone: the servers
  // whose zone equals that of the given one.
  const { zone } = servers.find((server) => server.server_id === serverId) ?? {};
  const together = servers.filter((server) => serverType === BIG_GROUP || server.zone === zone);
  return serverType === THIS_SERVER ? [serverId] : together.map(({ server_id }) => server_id);
}

const ranked = (player: Player, rankType: number, serverType: number): readonly Standing[] =>
  standingsOf(rankType, serversOf(player.role.serverId, serverType));

answer(messages.askRank, (player, [rankType, serverType]) => {
  if (guildRankings.has(rankType)) {
    // Guilds are taken from the player's own server whatever type was asked for; the type is only
    // sent back.
    const listed = rankedGuilds(rankType, player.role.serverId);
    const rows = listed.map(({ guild, value }) => [guild.id, guild.name, value] as const);
    player.send(messages.guildRanks, [rankType, serverType, rows]);
    return;
  }
  const rows = ranked(player, rankType, serverType).slice(0, LISTED);
  player.send(messages.rank, [rankType, serverType, rows.map((row) => rankRow(rankType, row))]);
});

/** Where somebody stands, from 1, or 0 for who isn't listed; and by what. */
export function placeOf(player: Player, rankType: number, serverType = THIS_SERVER): [place: number, value: number] {
  // Within this function the name hides the role part above. The place comes from the standings,
  // but the value is worked out afresh, so a player in place 51 gets 0 as his place and still his
  // true value.
  const own = ranked(player, rankType, serverType).find(({ person }) => person.id === player.id);
  return [own && own.place <= LISTED ? own.place : 0, rankings.get(rankType)?.(player) ?? 0];
}

answer(messages.askOwnRank, (player, [rankType, serverType]) => {
  player.send(messages.ownRank, [rankType, ...placeOf(player, rankType, serverType)]);
});

answer(messages.askRankLook, (player, [, actorId]) => {
  const person = personOf(actorId);
  // An unknown id gets no answer at all.
  if (!person) return;
  const shown = looksOf(person);
  // Looks that a person lacks become 0; the client reads this message by position, so the order
  // counts.
  const [clothes, weapon, wing, tattoo] = [shown.clothes, shown.weapon, shown.wing, shown.tattoo].map((id) =>
    Number(id ?? 0),
  ) as [number, number, number, number];
  const { sex } = person.role;
  player.send(messages.rankLook, [
    [null, clothes, weapon, wing, null, null, null, sex, 0, 0, null, 0, tattoo],
    actorId,
  ]);
});

answer(messages.askBreakdown, (player) => {
  // The powers go out without names, in the order of POWER_PARTS.
  const power = POWER_PARTS.map((part) => powerFrom(player, part));
  const tomb = rankings.get(TOMB)?.(player) ?? 0;
  // Secretaries raise nobody's experience here.
  player.send(messages.breakdown, [0, [tomb, incomePerHour(player)?.exp ?? 0, cardShare(player), 0], power]);
});

// ---- likes and milestones

function tellRecord(player: Player): void {
  // Object keys come back as strings, so the categories are made numbers again.
  const likes = Object.entries(likesOf(player)).map(([category, count]) => [Number(category), count] as const);
  player.send(messages.ownRecord, [own(player).taken, likes, likesLeft(player)]);
}

answer(messages.askOwnRecord, tellRecord);
keepsTold(tellRecord);

answer(messages.like, (player, [category, actorId]) => {
  const row = DataCfg.rows("rank_sign").find(({ id }) => id === category);
  const likes = likesOf(player);
  // One like for each category, and no more than three a day over all of them. It is worked out
  // before the like is noted; afterwards a successful like would look like a repeated one.
  const isFree = !likes[category] && likesLeft(player) > 0;
  if (row && isFree && personOf(actorId)) likes[category] = 1;
  // ALREADY_LIKED also answers a new category when the day's likes are used up.
  const code = !row || !personOf(actorId) ? REFUSED : isFree ? 0 : ALREADY_LIKED;
  player.send(messages.liked, [code, category, likesLeft(player)]);
});

/** The milestones that the best of a ranking have passed. */
function reachedBy(player: Player, serverType: number) {
  return DataCfg.rows("rank_top")
    .filter((row) => row.serverType === serverType)
    .flatMap(({ id, rankType, value }) => {
      // Only the first in the ranking counts: with a milestone at 50 and a best value of 49
      // nothing is reached, whoever else is close.
      const [first] = ranked(player, rankType, serverType);
      if (!first || first.value < value) return [];
      return [[first.person.id, first.person.role.name, first.person.role.lastLogin, id] as const];
    });
}

/**
 * What each player was last told, as joined milestone ids. It is held in memory only and goes when
 * the Player object does.
 */
const known = new WeakMap<Player, string>();

/** Tells a player what the best of his server have reached, when that is news to him. */
function tellMilestones(player: Player): void {
  const reached = reachedBy(player, THIS_SERVER);
  const news = reached.map(([, , , id]) => id).join();
  if (known.get(player) === news) return;
  known.set(player, news);
  player.send(messages.milestones, [THIS_SERVER, reached]);
}
onEntry((player) => {
  // Forgetting the last news makes sure that the list is sent on every entry, even an empty one,
  // since undefined differs from an empty string.
  known.delete(player);
  tellMilestones(player);
});
function tellServer({ role: { serverId } }: Player): void {
  // One player's progress can make news for all on his server, so each of them is checked, not
  // only him.
  for (const player of World.instance.online) if (player.role.serverId === serverId) tellMilestones(player);
}
onGate.push(tellServer);
/** The tower is a copy. */
onDeed.push((player, name) => {
  if (name === "copy") tellServer(player);
});

answer(messages.claimMilestones, (player, [serverType, rankType]) => {
  const { taken } = own(player);
  // The server type is checked here alone: the rows below are matched by the ids that reachedBy
  // found for it.
  const reached = new Set(reachedBy(player, serverType).map(([, , , id]) => id));
  const rows = DataCfg.rows("rank_top").filter(
    (row) => row.rankType === rankType && reached.has(row.id) && !taken.includes(row.id),
  );
  const rewards = rows.flatMap(({ award }) => award);
  // One request claims all that is due in this ranking. The ids are noted before anything is
  // given, so a second request finds nothing.
  taken.push(...rows.map(({ id }) => id));
  if (rewards.length > 0) give(player, rewards, TOLD);
  // The code depends on the rows, not on the rewards: a milestone without an award still counts as
  // claimed.
  player.send(messages.milestonesClaimed, [rows.length > 0 ? 0 : NOTHING_THERE, rewards]);
});
