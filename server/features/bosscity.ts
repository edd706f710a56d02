/*
 * Runs the boss cities: who may enter, which bosses and crystals are there, and what they bring.
 * Kills and gathered crystals draw on a daily allowance and, through one shared reward step, feed
 * the player's bag, his guild's weekly points and the energy common to all. That energy decides at
 * each opening of the last city whether it has crystals. The first city stands apart, since its
 * bosses pay without limit and add nothing to guilds or energy. Changes are written first and told
 * to players afterwards.
 */
import { guildSlots } from "../../src/modules/bosscity/guildSlots";
import * as messages from "../../src/modules/bosscity/messages";
import { openingAt, openingsOf } from "../../src/modules/bosscity/openings";
import {
  ACTIVITY_POINTS,
  BOSS,
  CRYSTAL,
  CRYSTALS,
  cities,
  DRAGON_CRYSTALS,
  GUILD_RANKS,
  LOCAL_MAP,
  OTHER_WORLD_SCENE,
  P,
} from "../../src/modules/bosscity/places";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { MonsterCfg } from "../../src/modules/config/MonsterCfg";
import { NpcCfg } from "../../src/modules/config/NpcCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { type CityUnit, SceneCopyJingJueCfg } from "../../src/modules/config/SceneCopyJingJueCfg";
import { type BossRow, bosses } from "../../src/modules/dungeon/messages";
import type { DropRecord, FightRecord } from "../../src/modules/sixkarmacopy/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { dayPart, renew, weeks } from "../game/periods";
import { NOT_OPEN } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World, worldPart } from "../game/World";
import { fightOn, PLAYERS } from "../scene/enemies";
import { Human } from "../scene/Human";
import { Room } from "../scene/Room";
import { looksOf } from "../scene/showRecord";
import { give } from "./bag";
import { Boss, bossesFor, bossRows, follow, moreBosses, WORLD } from "./bosses";
import { type Fallen, onFallen, spoilsOf } from "./bossFights";
import { contested } from "./bossRivals";
import { deed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { gatherable } from "./gathering";
import { type Guild, guildOf, guilds } from "./guilds";
import { paysPlaces } from "./paysPlaces";
import { enterScene, ground, homeOf } from "./scene";
import { timedScene } from "./timedScenes";

const FRESH_AT = 5;
/**
 * Scene types, not map ids; cityOf leads from a map id to its city and so to one of these.
 */
const [LOCAL, OUTER, INNER, OTHER] = [52, 53, 54, 55];
const CRYSTAL_MS = 120_000;
const MOST_RECORDS = 30;
const [KILLED, TAKEN] = [1, 2];
const SETTLEMENT = 1;
const RARE = 4;
const [CLOSED, NO_CRYSTALS] = [11082, 11084];
const DAY = 86_400_000;
/** Below the ids of real players. */
const FIRST_PLAYER = 2_000_000;

const table = (): SceneCopyJingJueCfg => SceneCopyJingJueCfg.instance;
const param = (id: number): readonly number[] => BlendCfg.instance.getIntParam(id) ?? [];
const cityOf = (mapId: number) => cities.find((city) => city.mapId === mapId);
/**
 * Looks at the digit for ten thousands: 1243567 gives 124 and then 4, which is rare, while 1233567
 * gives 3 and isn't.
 */
const isRare = ([id]: readonly [number, number]): boolean => Math.floor(id / 10_000) % 10 >= RARE;

// ---- what a player may still win today

const record = dayPart("bosscity", () => ({ used: [0, 0, 0] as [number, number, number], drops: [] as DropRecord[] }));
/** Places in what is left: kills, crystals, and those of the dragon. */
const [KILLS, GATHERS, DRAGONS] = [0, 1, 2] as const;

/**
 * Allowances of 10, 5 and 3 with [3, 1, 2] used leave [7, 4, 1]. It never falls below 0, and an
 * allowance that isn't configured counts as 0.
 */
const leftOf = (player: Player): messages.Left =>
  [KILLS, GATHERS, DRAGONS].map((kind) =>
    Math.max(0, (param(P.allowances)[kind] ?? 0) - record(player).used[kind]),
  ) as unknown as messages.Left;

/**
 * Keeps just the rare part of what a unit brings, so many kills leave no record at all.
 */
function remember(player: Player, { mapId, occ, objType, tipsAward }: CityUnit): void {
  const { drops } = record(player);
  const kind = objType === CRYSTAL ? TAKEN : KILLED;
  const found = tipsAward.filter(isRare);
  drops.push(...found.map(([id, count]): DropRecord => [clock.now(), mapId, occ, kind, id, count]));
  // New records are at the end, so the oldest go: of 33 the first three. With fewer than 30 the
  // count is negative and splice removes nothing.
  drops.splice(0, drops.length - MOST_RECORDS);
}

// ---- what belongs to all: the energy of the last city, and the points of guilds

const shared = worldPart("bosscity", () => ({
  energy: 0,
  used: 0,
  gathered: 0,
  /** The opening that runs or has been last, and whether it has crystals. */
  opening: 0,
  hasCrystals: false,
  week: "",
  points: {} as Record<string, number>,
}));
/**
 * Read and write points through this call, so that renew can start an empty list with a new week.
 * Callers change the returned object itself.
 */
const points = (): Record<string, number> => renew(shared(), "week", weeks(FRESH_AT), { points: {} }).points;

/** With each opening it turns out whether there is energy enough for crystals; they pay for themselves. */
function hasCrystals(): boolean {
  const all = shared();
  const [start = 0] = openingAt(clock.now()) ?? [];
  if (start === 0) return false;
  // The start time marks an opening as settled, so its costs are taken once, however often this is
  // asked. Between openings nothing changes.
  if (all.opening !== start) {
    const [forOpening = 0, forCrystals = 0] = [param(P.openEnergy)[0], param(P.gatherEnergy)[0]];
    all.opening = start;
    // What is used can't exceed what there is: with energy 50, used 45 and a cost of 10 it stops
    // at 50.
    all.used = Math.min(all.energy, all.used + forOpening);
    // With 30 gathered and a cost of 20 there are crystals, and 10 remain towards the next
    // opening. With 15 there are none, and the 15 are kept.
    all.hasCrystals = all.gathered >= forCrystals;
    if (all.hasCrystals) all.gathered -= forCrystals;
  }
  return all.hasCrystals;
}

function tellLimits(player: Player): void {
  const { energy, used, gathered } = shared();
  player.send(messages.limits, [energy, used, gathered, leftOf(player), hasCrystals() ? 1 : 0]);
}

/** Guilds of sample people hunt, too: more with each day of the week. */
function pointsOf(guild: Guild): number {
  // The id of the first member decides. A guild without members counts as led, too.
  const led = (guild.members[0]?.id ?? 0) < FIRST_PLAYER;
  const days = 1 + (clock.now() - weeks(FRESH_AT).begin) / DAY;
  // Days run on in fractions: two and a half days into the week, days is 3.5, and a led guild of
  // level 5 has 5 * 22 * 3.5 = 385 points besides those it has earned.
  return (points()[guild.id] ?? 0) + (led ? Math.round(guild.level * 22 * days) : 0);
}
const rankedOf = (serverId: number): readonly Guild[] =>
  guilds
    .on(serverId)
    .filter((guild) => pointsOf(guild) > 0)
    .sort((a, b) => pointsOf(b) - pointsOf(a));

/**
 * The player's own total goes separately, because the list leaves out guilds without points;
 * without a guild it is 0.
 */
function tellGuilds(player: Player): void {
  const rows = rankedOf(player.role.serverId).map((guild): messages.GuildPoints => {
    return [guild.id, pointsOf(guild), guild.name, guilds.leaderOf(guild)?.role.name ?? ""];
  });
  player.send(messages.guilds, [rows]);
  const own = guildOf(player);
  player.send(messages.guildPoints, [own ? pointsOf(own) : 0]);
}

/**
 * Sends the fallen bosses of the first city with the time of their return, the player's own finds,
 * and the fights that all players share. `fights` is declared further down, so this can't be
 * called while the module is still loading.
 */
function tellCity(player: Player): void {
  const fallen = bossesFor(player).filter(({ mapId, isDead }) => mapId === LOCAL_MAP && isDead);
  const locals = fallen.map(({ occ, revives }) => [table().getAreaIdByLocalBossId(occ), revives] as const);
  player.send(messages.city, [locals, 0, record(player).drops, fights]);
}

answer(messages.askCity, tellCity);
answer(messages.askLimits, tellLimits);
answer(messages.askGuilds, tellGuilds);
keepsTold((player) => {
  if (!isFunctionOpen(player, cities[0]?.funcId ?? 0)) return;
  // What is left of the day shows with the city.
  tellLimits(player);
  tellCity(player);
});

paysPlaces({
  rankType: GUILD_RANKS,
  period: weeks(FRESH_AT),
  // Each server fills its places by itself. A place without a guild pays nobody; otherwise each
  // member gets the place and the points of the whole guild, not a share of them.
  places: (_, serverIds) =>
    serverIds
      .flatMap((id) => guildSlots(rankedOf(id), pointsOf))
      .flatMap(([place, guild]) =>
        guild ? guilds.membersOf(guild).map((person) => ({ person, value: pointsOf(guild), place })) : [],
      ),
});

/** Tasks can ask for what is done in each city. */
const killedIn = new Map(cities.map(({ mapId }) => [mapId, deed(`cityBoss${mapId}`)]));
const gatheredIn = new Map(cities.map(({ mapId }) => [mapId, deed(`cityCrystal${mapId}`)]));

/** What a boss or a crystal is worth to who has taken it, and to his guild. */
function reward(player: Player, unit: CityUnit, kind: 0 | 1 | 2): void {
  const guild = guildOf(player);
  // Counted before anything is sent, so the messages below show the new rest. Whether any
  // allowance is left has to be checked by the caller.
  record(player).used[kind]++;
  give(player, [...unit.tipsAward, [ACTIVITY_POINTS, unit.activityPoint]], SETTLEMENT);
  remember(player, unit);
  // Points belong to the guild he is in now; without one they go to nobody.
  if (guild) points()[guild.id] = (points()[guild.id] ?? 0) + unit.familyPoint;
  // Kills pay for openings, gathering of either kind pays for the crystals in them.
  if (kind === KILLS) shared().energy++;
  else shared().gathered++;
  player.send(messages.leftChanged, [leftOf(player)]);
  tellLimits(player);
  tellCity(player);
  tellGuilds(player);
}

// ---- who may go where

const levelsOf = (mapId: number): number =>
  Math.max(
    1,
    ...table()
      .getUnitGroupByMapId(mapId)[1]
      .map(({ level }) => level),
  );

/**
 * The level must lie between 1 and the highest among the city's units. Only the last city also
 * depends on the hour, and that is asked last, so an unknown or locked place is refused as not
 * open rather than closed.
 */
function mayEnter(player: Player, { mapId, level }: { readonly mapId: number; readonly level: number }): number {
  const city = cityOf(mapId);
  if (!city || level < 1 || level > levelsOf(mapId) || !isFunctionOpen(player, city.funcId)) return NOT_OPEN;
  return city.sceneType === OTHER && !openingAt(clock.now()) ? CLOSED : 0;
}
ground([LOCAL, OUTER], { shared: "server", mayEnter });
// Must agree with isShared, which puts the bosses and crystals of these two cities under WORLD.
ground([INNER, OTHER], { shared: "world", mayEnter });
fightOn([OUTER, INNER, OTHER], PLAYERS);
// A player who is alone in these cities can meet a rival; the first city stays without.
for (const type of [OUTER, INNER, OTHER]) contested.add(type);

timedScene(OTHER_WORLD_SCENE, {
  hours(now) {
    // Tomorrow's openings are added so that one is found after today's last. Comparing the end
    // rather than the start also finds an opening that is running now.
    const next = [...openingsOf(now), ...openingsOf(now + DAY)].find(([, end]) => end > now);
    return next ?? [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  },
  over(inside) {
    // Nobody may stay once the opening is over.
    for (const player of inside) enterScene(player, homeOf(player));
  },
});

// ---- bosses

const isShared = (mapId: number): boolean => [INNER, OTHER].includes(cityOf(mapId)?.sceneType ?? 0);

moreBosses.push((serverId) =>
  cities.flatMap(({ mapId, sceneType }) => {
    // Called for a server or for WORLD, and each city answers to one sort: a shared city yields
    // bosses only for WORLD, another only for a server. Otherwise the same boss would exist twice.
    if (isShared(mapId) !== (serverId === WORLD)) return [];
    const units = table().getUnitGroupByMapId(mapId)[1];
    return units.flatMap(({ occ, level, objType }) => {
      // Crystals are units, too, but become no Boss; nor does a unit without a monster row.
      const monster = objType === BOSS ? MonsterCfg.instance.getCfgById(occ) : null;
      return monster ? [new Boss(monster, sceneType, mapId, level, serverId)] : [];
    });
  }),
);

/** In the first city everybody gets something who has helped, as often as he likes. */
spoilsOf.set(LOCAL, ({ boss, room, ranked }) => {
  const rewards = table().getCfgByOccId(boss.occ)?.tipsAward ?? [];
  for (const [person] of ranked) {
    // Whoever has left the room before the boss fell gets nothing.
    if (!room.fighters.has(person.id)) continue;
    give(person, rewards, SETTLEMENT);
    killedIn.get(boss.mapId)?.(person);
  }
});

/**
 * Everyone who has dealt damage, is still there and has kills left gets the full reward, whatever
 * his place in the ranking. Without kills left the deed for tasks doesn't count either.
 */
function share({ boss, room, ranked }: Fallen): void {
  const unit = table().getCfgByOccId(boss.occ);
  for (const [person] of ranked) {
    if (!unit || !room.fighters.has(person.id) || leftOf(person)[KILLS] <= 0) continue;
    reward(person, unit, KILLS);
    killedIn.get(unit.mapId)?.(person);
  }
}
for (const type of [OUTER, INNER, OTHER]) spoilsOf.set(type, share);

onFallen.push(({ boss }) => {
  // tellCity lists fallen bosses of this map alone, so other deaths would change nothing in it.
  if (boss.mapId !== LOCAL_MAP) return;
  for (const player of World.instance.online) if (boss.isKnownTo(player)) tellCity(player);
});

// ---- crystals

interface Empty {
  readonly until: number;
  readonly by: Player;
}
/** Those that are gone, by their servers and kinds. */
const empty = new Map<string, Empty[]>();
/**
 * In shared cities all servers have one key and so see the same crystals; elsewhere each server
 * has its own. Server 3 and unit 7001 give "3 7001".
 */
const keyOf = (player: Player, unit: CityUnit): string =>
  `${isShared(unit.mapId) ? WORLD : player.role.serverId} ${unit.occ}`;

/** A kind of crystal is away when all of it on the map are. */
function crystalRow(player: Player, unit: CityUnit): BossRow {
  const standing = (SceneCfg.instance.getCfgById(unit.mapId)?.npcs ?? []).filter(([id]) => id === unit.occ);
  const [, cell = [0, 0]] = standing[0] ?? [];
  // Entries that have run out may still be in the list, so they are left out at each reading.
  const gone = (empty.get(keyOf(player, unit)) ?? []).filter(({ until }) => until > clock.now());
  const isAway = gone.length >= standing.length;
  // New takers are added at the end, so this is the latest one, shown even while other crystals of
  // the kind still stand.
  const { by } = gone.at(-1) ?? {};
  const { headIcon = 0, headShot = 0 } = by ? looksOf(by) : {};
  const taker: BossRow[1] = by ? [by.role.name, Number(headIcon), Number(headShot), by.role.sex] : ["", 0, 0, 0];
  // The first to return ends the absence: if all three are taken at 0, 30 and 50 seconds, the kind
  // is away from second 50 and back at second 120.
  const revives = isAway ? Math.min(...gone.map(({ until }) => until)) : 0;
  return [unit.occ, taker, [isAway, isAway ? 0 : 1, revives, 0, 0, 1], [...cell], 1];
}

const crystals = (): CityUnit[] =>
  cities.flatMap(({ mapId }) =>
    table()
      .getUnitGroupByMapId(mapId)[1]
      .filter(({ objType }) => objType === CRYSTAL),
  );
/**
 * The function of the second city opens the crystals of all cities.
 */
const knowsCrystals = (player: Player): boolean => isFunctionOpen(player, cities[1]?.funcId ?? 0);
bossRows.push((player) => (knowsCrystals(player) ? crystals().map((unit) => crystalRow(player, unit)) : []));

for (const npcFunction of [CRYSTALS, DRAGON_CRYSTALS]) {
  const kind = npcFunction === CRYSTALS ? GATHERS : DRAGONS;
  gatherable(npcFunction, {
    comesBack: CRYSTAL_MS,
    refusal(_player, [, npcId]) {
      const isOther = cityOf(table().getCfgByOccId(npcId)?.mapId ?? 0)?.sceneType === OTHER;
      // Only crystals of the last city depend on the energy.
      return isOther && !hasCrystals() ? NO_CRYSTALS : 0;
    },
    finds(player, [, npcId]) {
      const unit = table().getCfgByOccId(npcId);
      if (!unit || !NpcCfg.instance.getCfgById(npcId)) return [];
      const key = keyOf(player, unit);
      const known = (empty.get(key) ?? []).filter(({ until }) => until > clock.now());
      // Storing the filtered list also clears out entries that have run out.
      empty.set(key, [...known, { until: clock.now() + CRYSTAL_MS, by: player }]);
      // Who follows a crystal waits for it elsewhere.
      const tellRow = (): void => {
        // One row serves all who share the key, because the player matters to crystalRow only
        // through keyOf.
        const row = crystalRow(player, unit);
        for (const person of World.instance.online) {
          if (knowsCrystals(person) && keyOf(person, unit) === key) person.send(bosses, [[row]]);
        }
      };
      tellRow();
      // By then the entry has run out, so the row made anew no longer counts this crystal as gone.
      clock.after(CRYSTAL_MS + 1, tellRow);
      // With the allowance used up the crystal is still gone for everybody, but brings neither
      // reward nor deed.
      if (leftOf(player)[kind] > 0) {
        reward(player, unit, kind);
        gatheredIn.get(unit.mapId)?.(player);
      }
      // reward has handed everything over already, so nothing more is found here.
      return [];
    },
  });
}

// ---- what has happened

/** The latest fights of all players. */
const fights: FightRecord[] = [];

Room.guests.push({
  fell: ({ sceneId }, { person: victim }, killer) => {
    // Only deaths in a city at the hand of a Human are kept; those whom a boss strikes down
    // aren't.
    if (!cityOf(sceneId) || !(killer instanceof Human)) return;
    const { person } = killer;
    fights.push([clock.now(), sceneId, person.id, person.role.name, victim.id, victim.role.name]);
    fights.splice(0, fights.length - MOST_RECORDS);
  },
});

/** He follows a unit of each city, one of which lies there, has found something, and has made himself enemies. */
veteran((player) => {
  record(player).used = [3, 1, 2];
  // A city without units adds none.
  const firsts = cities.flatMap(({ mapId }) => table().getUnitGroupByMapId(mapId)[1].slice(0, 1));
  follow(
    player,
    firsts.map(({ occ }) => occ),
  );
  for (const unit of firsts) remember(player, unit);
  bossesFor(player)
    .find(({ occ }) => occ === firsts[0]?.occ)
    ?.fall(people(player.role.serverId)[0]);
  const [first, second] = people(player.role.serverId);
  // The list is common to all, so it is filled only while empty, and only if there are two people
  // to put in it.
  if (!first || !second || fights.length > 0) return;
  const sign = ({ role }: Player) => [role.id, role.name] as const;
  for (const [i, [killer, victim]] of [[player, second] as const, [first, player] as const].entries()) {
    // The first fight lies 18 minutes back on map 3001, the second 9 minutes on 3002. The older
    // comes first, as the trimming of the list expects.
    fights.push([clock.now() - (2 - i) * 540_000, 3001 + i, ...sign(killer), ...sign(victim)]);
  }
});
