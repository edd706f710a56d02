/*
 * Runs the daily realm of an element and ranks players, guilds and zones by the floors passed in a
 * week. The end of a run adds to the player's record, from which come the entries left, the
 * targets that can be claimed and the weekly rankings. Zones are ordered by the sum of their
 * players' floors, and that order decides which tier of rewards a zone's players and guilds
 * compete for. Nothing of the order is stored: it is worked out whenever it is asked for.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/fivewalk/messages";
import {
  ELEMENTS,
  GUILD_RANK,
  GUILD_REWARDS,
  GUILD_SHARE,
  PLAYER_RANK,
  PLAYER_REWARDS,
  REALM_FUNC,
  REALM_SCENE,
} from "../../src/modules/fivewalk/realm";
import { FIVE_ELEMENTS } from "../../src/modules/teamBattle/targets";
import { RealmFight } from "../fights/RealmFight";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { days, renew, weeks } from "../game/periods";
import { NO_ROOM, NOT_OPEN, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { looksOf } from "../scene/showRecord";
import { give, hasRoom } from "./bag";
import { copy, type Run, runOf } from "./copies";
import { timedCopies } from "./copyTimes";
import { ownLists } from "./crossRanks";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { gatherable } from "./gathering";
import { guildPlace, rankGuilds, sharers } from "./guildRanks";
import { type Guild, guildOf, guilds } from "./guilds";
import { attemptsSpent, isMerged, merge } from "./mergedFights";
import { paysPlaces } from "./paysPlaces";
import { rankings } from "./rankedBy";
import { ALL_SERVERS, rankRow, standingsOf } from "./standings";
import { serversOf, ZONES, zoneOf } from "./zones";

const [ORDER, ENTRIES] = [280001, 280005];
const RUN_MS = 45 * 60_000;
const [FRESH_AT, TOKEN_FUNCTION, DAY] = [5, 15, 86_400_000];
const zoneIds = Array.from({ length: ZONES }, (_, i) => i + 1);

const record = rolePart("fivewalk", () => ({
  day: "",
  used: 0,
  week: "",
  ofWeek: 0,
  runs: 0,
  best: 0,
  /** Of each element. */
  lords: {} as Record<number, number>,
  tokens: {} as Record<number, number>,
  claimed: [] as number[],
}));

function recordOf(player: Player): ReturnType<typeof record> {
  // Two clocks run here: the used entries start anew with the day of FRESH_AT, the floors with the
  // week. Runs, best, lords, tokens and claims are kept for good. Readers come through this
  // function, since the bare record may still hold the counts of a period that is over.
  const own = renew(record(player), "day", days(FRESH_AT), { used: 0 });
  // The week is paid on Sunday at midnight.
  return renew(own, "week", weeks(), { ofWeek: 0 });
}

/**
 * Without the setting there are no entries, and nobody gets in.
 */
const entries = (): number => BlendCfg.instance.getIntParam(ENTRIES)?.[0] ?? 0;
const leftOf = (player: Player): number => Math.max(0, entries() - recordOf(player).used);

/** The elements rule in turn, a day each. */
export function realmOfDay(): number {
  const order = BlendCfg.instance.getIntParam(ORDER) ?? ELEMENTS;
  // The start of a day needn't be a whole multiple of DAY, so the quotient is rounded to get a
  // number that grows by one a day. 20000.67 becomes 20001, which in an order of five leaves 1 and
  // picks the second element.
  return order[Math.round(days().begin / DAY) % order.length] ?? 1;
}

function tellRealm(player: Player): void {
  player.send(messages.realm, [realmOfDay(), 0, isMerged(player, REALM_SCENE), leftOf(player)]);
}

function tellTargets(player: Player): void {
  const { runs, best, lords, tokens, claimed } = recordOf(player);
  const counters = (counted: Record<number, number>): messages.Counter[] =>
    Object.entries(counted).map(([element, count]) => [Number(element), count]);
  player.send(messages.targets, [runs, best, counters(lords), counters(tokens), claimed]);
}

keepsTold((player) => {
  tellRealm(player);
  tellTargets(player);
});
answer(messages.askTargets, tellTargets);
answer(messages.merge, (player, [wanted]) => {
  player.send(messages.merged, [merge(player, REALM_SCENE, wanted)]);
  tellRealm(player);
});

// ---- a run

const fights = new WeakMap<Run, RealmFight>();

copy([REALM_SCENE], {
  shared: "team",
  ms: RUN_MS,
  mayEnter(player) {
    if (!isFunctionOpen(player, REALM_FUNC)) return NOT_OPEN;
    return leftOf(player) > 0 ? 0 : NOTHING_LEFT;
  },
  course(run) {
    const fight = new RealmFight(run, realmOfDay(), { lordFell });
    // Kept by run, so that the start, the gathered tokens and the end all find the same fight; the
    // weak map lets it go with the run.
    fights.set(run, fight);
    return fight;
  },
  begins: (_player, run) => fights.get(run)?.tellTokens(),
  counts: () => true,
  won(player, run) {
    const fight = fights.get(run);
    const own = recordOf(player);
    const { passedFloors: floors = 0, realm = 0 } = fight ?? {};
    // Must be read before used grows, as it depends on the entries that are left.
    const spent = attemptsSpent(player, REALM_SCENE, leftOf(player));
    own.used += spent;
    own.runs += spent;
    // A run that spends 3 attempts and passes 5 floors adds 15 to the week and 3 to the runs,
    // while best sees just the 5.
    own.ofWeek += floors * spent;
    own.best = Math.max(own.best, floors);
    tellRealm(player);
    tellTargets(player);
    // Who is no longer in the run still has it counted, but gets no closing messages.
    if (run.has(player)) {
      player.send(messages.runOver, [0, floors, realm, spent]);
      player.send(messages.floorOver, [run.passedMs, floors, 0, fight?.shares ?? []]);
    }
    // Where the table has no row for the realm and the floors, the rewards are empty; otherwise
    // each count is multiplied by the attempts spent.
    const rewards = DataCfg.getCfgByKeys("scene_copy_five_elements_level", realm, floors)?.package ?? [];
    return { rewards: rewards.map(([itemId, count]) => [itemId, count * spent] as const) };
  },
});

function lordFell(player: Player, element: number): void {
  const { lords } = recordOf(player);
  lords[element] = (lords[element] ?? 0) + 1;
}

gatherable(TOKEN_FUNCTION, {
  comesBack: 0,
  finds(player, npc) {
    const run = runOf(player);
    const { tokens } = recordOf(player);
    const element = DataCfg.getCfgById("npc", npc[1])?.element ?? 0;
    tokens[element] = (tokens[element] ?? 0) + 1;
    if (run) fights.get(run)?.gathered(player, npc);
    // A token goes into the fight and the counters, not into the bag.
    return [];
  },
});

timedCopies.set(FIVE_ELEMENTS, {
  row: (player) => [FIVE_ELEMENTS, 1, 0, 0, 0, entries(), leftOf(player), 0, 0, false, 0],
  grant(player, count) {
    // May go below zero, and this is how extra entries are kept: with 2 entries and none used, a
    // grant of 1 makes used -1 and leaves 3. They go with the day, when used returns to 0.
    recordOf(player).used -= count;
    tellRealm(player);
  },
});

// ---- what is achieved

function claim(player: Player, id: number): number {
  const row = DataCfg.getCfgById("five_elements_target", id);
  const { runs, best, lords, tokens, claimed } = recordOf(player);
  if (!row || claimed.includes(id)) return REFUSED;
  const [type, kind = 0, need = 0] = row.nodes;
  // Nodes of [1, 2, 10] ask for a best of 10 floors, [2, 3, 5] for five fallen lords of element 3;
  // any other type looks at the tokens. What was never counted is undefined and passes as 0 below.
  const reached = type === 1 ? [runs, best][kind - 1] : (type === 2 ? lords : tokens)[kind];
  if ((reached ?? 0) < need) return REFUSED;
  if (!hasRoom(player, row.rewards)) return NO_ROOM;
  claimed.push(id);
  give(player, row.rewards, TOLD);
  tellTargets(player);
  return 0;
}
answer(messages.claimTarget, (player, [id]) => player.send(messages.targetClaimed, [claim(player, id)]));

// ---- players, guilds and zones by the floors of a week

const floorsOf = (player: Player): number => recordOf(player).ofWeek;
/**
 * Counts the members that the guild has now, so whoever leaves takes his floors of the week with
 * him.
 */
const floorsOfGuild = (guild: Guild): number =>
  guilds.membersOf(guild).reduce((sum, member) => sum + floorsOf(member), 0);

interface ZoneStanding {
  readonly zone: number;
  readonly levels: number;
  readonly first: Player;
}

/** The zones in their order. One in which nobody has passed a floor has no place yet. */
function rankedZones(): ZoneStanding[] {
  return zoneIds
    .flatMap((zone): ZoneStanding[] => {
      // The sum covers whoever the standings list, and the head of that list speaks for the zone
      // in the message to the client.
      const all = standingsOf(PLAYER_RANK, serversOf(zone));
      const levels = all.reduce((sum, { value }) => sum + value, 0);
      return all[0] ? [{ zone, levels, first: all[0].person }] : [];
    })
    .sort((a, b) => b.levels - a.levels);
}

/** Which rewards count in the player's zone: 0 for those of the first one. Without a place it is the last. */
function tierOf(player: Player): number {
  // Places count from 0 here, and findIndex gives -1 for a zone that isn't ranked.
  const place = rankedZones().findIndex(({ zone }) => zone === zoneOf(player.role.serverId));
  return place < 0 ? ZONES - 1 : place;
}

answer(messages.askZones, (player) => {
  const rows = rankedZones().map(({ zone, levels, first }, i): messages.Zone => {
    const { headIcon = 0, headShot = 0 } = looksOf(first);
    const { id, name, sex } = first.role;
    return [id, sex, name, 0, i + 1, levels, 0, Number(headIcon), Number(headShot), zone];
  });
  player.send(messages.zones, [zoneOf(player.role.serverId), rows]);
});

rankings.set(PLAYER_RANK, floorsOf);
ownLists.set(PLAYER_RANK, (player) => {
  const servers = serversOf(zoneOf(player.role.serverId));
  // The places are read under the reward type of the zone's tier but sent under PLAYER_RANK, so
  // the list has one type whatever the tier. The guilds below do the same.
  const places = standingsOf(PLAYER_REWARDS + tierOf(player), servers);
  return [[PLAYER_RANK, places.map((standing) => rankRow(PLAYER_RANK, standing))], floorsOf(player)];
});
ownLists.set(GUILD_RANK, (player) => {
  const servers = serversOf(zoneOf(player.role.serverId));
  const own = guildOf(player);
  const places = rankGuilds(GUILD_REWARDS + tierOf(player), servers, floorsOfGuild);
  // A player without a guild sees the list with 0 as his own value.
  return [[GUILD_RANK, places.map(guildPlace)], own ? floorsOfGuild(own) : 0];
});

const helpers = sharers((member) => floorsOf(member) >= GUILD_SHARE);

for (const [tier] of zoneIds.entries()) {
  // A function and not a list, because the order of the zones changes during the week: the servers
  // are looked up each time places are asked for. A tier that no zone holds asks for zone 0, which
  // isn't among the ids.
  const serversAt = (): number[] => serversOf(rankedZones()[tier]?.zone ?? 0);
  const [ofPlayers, ofGuilds] = [PLAYER_REWARDS + tier, GUILD_REWARDS + tier];
  const together = [ALL_SERVERS];
  rankings.set(ofPlayers, floorsOf);
  paysPlaces({ rankType: ofPlayers, period: weeks(), together, places: (type) => standingsOf(type, serversAt()) });
  paysPlaces({
    rankType: ofGuilds,
    period: weeks(),
    together,
    // Turns each guild's place into places for its members, as sharers picks them by the floors
    // they passed themselves.
    places: (type) => rankGuilds(type, serversAt(), floorsOfGuild).flatMap(helpers),
  });
}

/** One target can be claimed, others have been or are still far. */
veteran((player) => {
  // Goes through recordOf first, so that day and week are set; on a bare record the next read
  // would start a new week and wipe these floors.
  Object.assign(recordOf(player), { ofWeek: 236, runs: 34, best: 17, claimed: [1, 2, 5, 6] });
  Object.assign(record(player), { lords: { 1: 21, 2: 14, 3: 9, 4: 16, 5: 12 }, tokens: { 1: 8, 2: 11, 3: 4, 5: 6 } });
});
eachPerson((person, place) => {
  // The id spreads the values a little: place 3 with id 10 has 612 - 72 - 3 = 537 floors and a
  // best of 25.
  Object.assign(recordOf(person), { ofWeek: Math.max(0, 612 - 24 * place - (person.id % 7)), best: 28 - (place % 20) });
});
