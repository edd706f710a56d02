import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { FamilyHuntCfg, JzHuntTimesCfg } from "../../src/modules/config/huntTables";
import { MonsterCfg } from "../../src/modules/config/MonsterCfg";
import * as messages from "../../src/modules/jiazu/messages";
import { GIFTS_TAKEN, HUNT, HUNT_MAP, HUNT_SCENE, P } from "../../src/modules/jiazu/params";
import { summed } from "../../src/utils/summed";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { dayPart, days } from "../game/periods";
import { NO_ROOM, NOT_OPEN, NOTHING_LEFT, REFUSED, SOLD_OUT, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { World, worldPart } from "../game/World";
import { give, hasRoom, spend } from "./bag";
import { copy, fightsIn, type Run, STILL_FIGHTING } from "./copies";
import { deed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { LISTED, TOLD } from "./gains";
import { type Guild, guildOf, guilds, NEWS, onRecord, services, tellGuild, tellGuildNews, tellRecord } from "./guilds";
import { No } from "./societies";
import { sendsUnclaimed } from "./unclaimed";

type Items = readonly (readonly [itemId: number, count: number])[];

/** The day of the hunt begins in the morning. */
const FRESH_AT = 5;
const FIGHT_MS = 90_000;
/** So often a day a member can give somebody one more hunt. */
const GIFTS_GIVEN = 3;
const GIFTS_FULL = 43220;

const hunted = deed("guildHunt");
const param = (id: number, place = 0): number => BlendCfg.instance.getIntParam(id)?.[place] ?? 0;

// ---- what the guild has reached

interface Hunt {
  day: string;
  level: number;
  /** How the level has changed this morning. */
  change: number;
  /** Who earned most yesterday. */
  best: string;
  damage: number;
  points: Record<number, number>;
  log: [name: string, points: number][];
}

const hunts = worldPart("guildHunts", (): Record<string, Hunt> => ({}));
const fresh = (level = 1): Hunt => ({
  day: days(FRESH_AT).name,
  level,
  change: 0,
  best: "",
  damage: 0,
  points: {},
  log: [],
});

const clamp = (level: number): number =>
  Math.min(FamilyHuntCfg.instance.highest, Math.max(FamilyHuntCfg.instance.lowest, level));

/** What the sample people have earned by this hour: each hunts when the day is so far on. */
function sampleHunts(guild: Guild, until: number): { readonly name: string; readonly points: number }[] {
  const samples = guilds.membersOf(guild).filter(({ role }) => role.account === "");
  return samples.flatMap(({ id, role }) => {
    const times = Math.floor((until + (id % 5)) / 8);
    return times > 0 ? [{ name: role.name, points: times * (6 + (id % 7)) }] : [];
  });
}

const DAY_HOURS = 24;
/** A day that ended while the server was away has no more of them. */
const hoursOfDay = (): number => Math.min(DAY_HOURS, (clock.now() - days(FRESH_AT).begin) / 3_600_000);

const pointsOf = (guild: Guild, hunt: Hunt, hours = hoursOfDay()): number =>
  [...Object.values(hunt.points), ...sampleHunts(guild, hours).map(({ points }) => points)].reduce((a, b) => a + b, 0);

/** The hunt of this day. Yesterday's points decide about its level. */
function huntOf(guild: Guild): Hunt {
  const all = hunts();
  const old = (all[guild.id] ??= fresh());
  if (old.day === days(FRESH_AT).name) return old;
  // Guilds that are no more hunt no more.
  for (const id of Object.keys(all)) if (!guilds.get(id)) delete all[id];
  const [keeps, raises, raisesTwice] = FamilyHuntCfg.instance.thresholds;
  const points = pointsOf(guild, old, DAY_HOURS);
  const step = points < keeps ? -1 : points < raises ? 0 : points < raisesTwice ? 1 : 2;
  const level = clamp(old.level + step);
  const ranked = guilds.membersOf(guild).sort((a, b) => (old.points[b.id] ?? 0) - (old.points[a.id] ?? 0));
  const best = ranked.find(({ id }) => (old.points[id] ?? 0) > 0)?.role.name ?? "";
  World.instance.store.changed();
  return (all[guild.id] = { ...fresh(level), change: level - old.level, best });
}

const bossOf = (level: number) => FamilyHuntCfg.instance.getConfig(HUNT_MAP, level);
const lifeOf = (level: number): number => MonsterCfg.instance.getCfgById(bossOf(level)?.occ ?? 0)?.life ?? 0;

services.hunt = (guild) => {
  const hunt = huntOf(guild);
  const samples = sampleHunts(guild, hoursOfDay());
  const byPeople = samples.reduce((sum, { points }) => sum + points, 0);
  return {
    info: [hunt.level, 0, [...hunt.log, ...samples.map(({ name, points }) => [name, points] as const)]],
    points: pointsOf(guild, hunt),
    damage: hunt.damage + Math.floor((byPeople / param(P.huntValues)) * lifeOf(hunt.level)),
  };
};
services.huntPoints = (guild, { id }) => huntOf(guild).points[id] ?? 0;

// ---- what each member has

const today = dayPart(
  "guildHunt",
  () => ({ used: 0, bought: 0, received: 0, given: 0, hits: [] as number[], boxes: [] as number[], isTold: false }),
  FRESH_AT,
);
const ever = rolePart("guildHunts", () => ({ best: 0, times: 0 }));

function huntsLeft(player: Player): number {
  const { used, bought, received } = today(player);
  return Math.max(0, param(P.hunts) + bought + received - used);
}

services.gifts = (member) => today(member).received;
onRecord(3, (player) => ever(player).best);
onRecord(4, (player) => ever(player).times);
onRecord(6, (player) => today(player).hits);
onRecord(10, huntsLeft);
onRecord(11, (player) => today(player).bought);
onRecord(12, (player) => GIFTS_GIVEN - today(player).given);
onRecord(16, (player) => today(player).boxes);

/** What a blow after the other is worth: a share of the boss's life, within bounds. */
function worthOf(damage: number, level: number): number {
  const [most, least] = [param(P.huntValues), param(P.huntValues, 1)];
  const life = lifeOf(level);
  return damage <= 0 || life <= 0 ? 0 : Math.min(most, Math.max(least, Math.floor((damage / life) * most)));
}

/** Counts hunts that have dealt so much each, and answers what they bring. */
function count(player: Player, guild: Guild, damage: number, times = 1): Items {
  const hunt = huntOf(guild);
  const own = today(player);
  const points = worthOf(damage, hunt.level) * times;
  hunt.points[player.id] = (hunt.points[player.id] ?? 0) + points;
  hunt.damage += damage * times;
  hunt.log.unshift([player.role.name, points]);
  const before = own.used;
  own.used += times;
  ever(player).times += times;
  hunted(player, times);
  const reached = JzHuntTimesCfg.instance.getIds.filter((need) => need > before && need <= own.used);
  const extra = reached.flatMap((need) => JzHuntTimesCfg.instance.getConfig(need)?.award ?? []);
  const each = (bossOf(hunt.level)?.award ?? []).map(([id, amount]) => [id, amount * times] as const);
  guilds.changed(guild);
  if (points > 0) tellGuildNews(guild, NEWS.hunt, [player.role.name, `${points}`]);
  tellRecord(player);
  // The result tells the new points: the guild has to be there before it.
  tellGuild(player);
  return [...each, ...extra];
}

// ---- hunting

function refusal(player: Player, level: number): number {
  const guild = guildOf(player);
  if (!guild) return No.stranger;
  if (!isFunctionOpen(player, HUNT) || huntOf(guild).level !== level) return NOT_OPEN;
  return huntsLeft(player) > 0 ? 0 : NOTHING_LEFT;
}

const dealtIn = (run: Run, player: Player): number => run.room.fighters.get(player.id)?.dealt ?? 0;

copy([HUNT_SCENE], {
  ms: FIGHT_MS,
  mayEnter: (player, { level }) => refusal(player, level),
  waves: (run) => [[bossOf(run.level)?.occ ?? 0]],
  counts: () => true,
  won(player, run) {
    const guild = guildOf(player);
    const dealt = dealtIn(run, player);
    if (!guild || dealt <= 0) return { rewards: [] };
    ever(player).best = Math.max(ever(player).best, dealt);
    return { rewards: count(player, guild, dealt) };
  },
});

answer(messages.sweepHunt, (player, [times]) => {
  const guild = guildOf(player);
  const { best } = ever(player);
  const award = guild ? (bossOf(huntOf(guild).level)?.award ?? []) : [];
  const code =
    !guild || best === 0 || times < 1
      ? REFUSED
      : fightsIn(player, HUNT_MAP)
        ? STILL_FIGHTING
        : times > huntsLeft(player)
          ? NOTHING_LEFT
          : hasRoom(player, award)
            ? 0
            : NO_ROOM;
  if (code === 0 && guild) {
    const rewards = count(player, guild, best, times);
    give(player, rewards, LISTED);
    player.send(messages.huntRewards, [rewards]);
  }
  player.send(messages.huntSwept, [code]);
});

answer(messages.buyHunt, (player) => {
  const own = today(player);
  const code = !guildOf(player)
    ? No.stranger
    : own.bought >= param(P.huntsForSale)
      ? SOLD_OUT
      : spend(player, [[param(P.huntPrice), param(P.huntPrice, 1)]])
        ? 0
        : TOO_POOR;
  if (code === 0) {
    own.bought++;
    tellRecord(player);
  }
  player.send(messages.huntBought, [code]);
});

answer(messages.giveHunt, (player, [memberId]) => {
  const guild = guildOf(player);
  const member = guild && guilds.membersOf(guild).find(({ id }) => id === memberId);
  const own = today(player);
  const isFull = !!member && today(member).received >= GIFTS_TAKEN;
  const code =
    !member || member === player ? No.stranger : isFull ? GIFTS_FULL : own.given < GIFTS_GIVEN ? 0 : NOTHING_LEFT;
  if (code === 0 && guild && member) {
    own.given++;
    today(member).received++;
    tellRecord(player);
    tellRecord(member);
    guilds.changed(guild);
  }
  player.send(messages.huntGiven, [code]);
});

// ---- rewards

/** What the guild's damage has earned a member and he hasn't taken. */
function hitsDue(player: Player, guild: Guild) {
  const { damage } = services.hunt(guild);
  return DataCfg.rows("jz_hunt_hit").filter(({ id, need }) => damage >= need && !today(player).hits.includes(id));
}

/** The same for the boxes of its points, each with its place. */
function boxesDue(player: Player, guild: Guild) {
  const hunt = huntOf(guild);
  const { needScores = [], award = [] } = DataCfg.getCfgById("family_hunt_award", hunt.level) ?? {};
  const points = pointsOf(guild, hunt);
  return needScores
    .map((need, place) => ({ need, place, award }))
    .filter(({ need, place }) => points >= need && !today(player).boxes.includes(place));
}

answer(messages.claimHit, (player, [id]) => {
  const guild = guildOf(player);
  const due = guild && hitsDue(player, guild).find((row) => row.id === id);
  if (due) {
    today(player).hits.push(id);
    give(player, due.award, TOLD);
    tellRecord(player);
  }
  player.send(messages.hitClaimed, [due ? 0 : REFUSED]);
});

answer(messages.claimHuntScore, (player, [box]) => {
  const guild = guildOf(player);
  const due = guild && boxesDue(player, guild).find(({ place }) => place === box);
  if (due) {
    today(player).boxes.push(box);
    give(player, due.award, TOLD);
    tellRecord(player);
  }
  player.send(messages.huntScoreClaimed, [due ? 0 : REFUSED]);
});

/** Who has hunted himself needn't come before the morning for his share. */
sendsUnclaimed(days(FRESH_AT), "帮会围猎", (player) => {
  const guild = guildOf(player);
  if (!guild || today(player).used === 0) return [];
  return summed([...hitsDue(player, guild), ...boxesDue(player, guild)].flatMap(({ award }) => award));
});

/** Once in each hunt a member hears how it has begun. */
answer(messages.askHuntTips, (player) => {
  const guild = guildOf(player);
  if (!guild || today(player).isTold) return;
  today(player).isTold = true;
  const { change, best } = huntOf(guild);
  player.send(messages.huntTips, [change, best]);
});

const OWN_LEVEL = 4;

/** He has hunted twice today: one box is taken, and the next one waits. */
veteran((player) => {
  const guild = guildOf(player);
  if (!guild || player.role.account === BACHELOR) return;
  const hunt = huntOf(guild);
  hunt.level = OWN_LEVEL;
  const life = lifeOf(hunt.level);
  Object.assign(hunt, { damage: life * 2, points: { [player.id]: 90 }, log: [[player.role.name, 20]] });
  Object.assign(today(player), { used: 1, hits: [1], boxes: [0], isTold: true });
  Object.assign(ever(player), { best: Math.round(life * 0.9), times: 12 });
});
