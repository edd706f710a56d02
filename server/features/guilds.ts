import { ChatChannel } from "../../src/modules/chat/messages";
import { FamilyGodLevelConfig, FamilyLevelConfig } from "../../src/modules/config/familyTables";
import { RankEmailCfg } from "../../src/modules/config/RankEmailCfg";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import * as messages from "../../src/modules/jiazu/messages";
import { HALO_LIFE } from "../../src/modules/jiazu/params";
import type { Value } from "../../src/net/codec";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { looks, looksOf } from "../scene/showRecord";
import { fightAttributes, strengthens, tellAttributes } from "./attributes";
import { circles, tellCircle } from "./chat";
import { growth } from "./player";
import { tellLooks } from "./scene";
import { type Member, Societies, type Society } from "./societies";
import { shownVips } from "./vip_new";

// What a guild is, who belongs to it, and what its members hear of it. Its services stand in files of their own.

export interface Guild extends Society {
  /** Banner, pattern and surname mark of its emblem. */
  flag: readonly [banner: number, pattern: number, surname: number];
  level: number;
  /** Towards the next level. */
  exp: number;
  /** The sect that its members should choose; 0 for none. */
  sect: number;
}

const LIFE = 2;
const NAMES = "摸金门 搬山阁 卸岭盟 发丘府 观山堂 听雷轩 寻龙社 镇魂司 归墟阁 昆仑会 青铜门 问陵堂".split(" ");
/** Levels of the sample people's guilds: the first belongs to the strongest, the last but one is full. */
const LEVELS = [6, 5, 4, 3, 1, 2];
const [SELECTIVE, FULL] = [2, 4];
const UNREACHABLE = 1_000_000_000;
/** People who are shared out evenly; those after them fill the full guild, and the last ones have none yet. */
const [SHARED, TAKEN] = [20, 27];

export const levelRow = (level: number) => FamilyLevelConfig.instance.getConfigByLevel(level);

export const guilds = new Societies<Guild>({
  name: "guilds",
  room: ({ level }) => levelRow(level)?.population ?? 0,
  fresh: () => ({ flag: [1, 1, 1], level: 1, exp: 0, sect: 0 }),
  samples: (serverId) =>
    LEVELS.map((level, i) => ({
      name: NAMES[(serverId * LEVELS.length + i) % NAMES.length] ?? "",
      members: samplesOf(serverId, i),
      level,
      flag: [i + 1, ((i + serverId) % LEVELS.length) + 1, ((i * 2) % LEVELS.length) + 1] as const,
      approves: true,
      power: i === SELECTIVE ? UNREACHABLE : 0,
      sect: i + 1,
    })),
  moved(player, guild, isIn) {
    tellGuildNews(guild, isIn ? NEWS.joined : NEWS.left, [player.role.name]);
    tellRecord(player);
    if (isIn) tellGuild(player);
    tellLooks(player);
    tellAttributes(player);
  },
  renamed: (member) => tellLooks(member),
  changed: tellMembers,
  isBusy: (guild) => services.isBusy(guild),
});

function samplesOf(serverId: number, guild: number): Member[] {
  return people(serverId).flatMap(({ id, role }, place) => {
    const own = place < SHARED ? place % LEVELS.length : place < TAKEN ? FULL : -1;
    return own === guild ? [{ id, since: role.createdAt }] : [];
  });
}

export const guildOf = (player: Player): Guild | null => guilds.of(player);

looks.push((player) => {
  const guild = guildOf(player);
  if (!guild) return {};
  const { id, name } = guild;
  return { factionId: Number(id), factionName: name, familyKeyId: id, familyName: name };
});
circles.set(ChatChannel.guild, (player) => guildOf(player)?.id ?? "");

/** A guild's level raises all members, and so do the skills and halos of its seat. */
strengthens((player) => {
  const row = levelRow(guildOf(player)?.level ?? 0);
  const seat = FamilyGodLevelConfig.instance.getConfigByLevel(row?.halllevel ?? 0);
  if (!row || !seat) return [];
  const skills = seat.skill.flatMap(([id = 0]) => SkillCfg.instance.getCfgById(id)?.tipAttrs ?? []);
  const halos = seat.expSkill.reduce((sum, [, count]) => sum + count, 0);
  return [...row.attr, ...skills, [LIFE, halos * HALO_LIFE]];
});

// ---- what is told

/** All members read it in their channel. */
export const NEWS = { joined: 901811, left: 901812, leader: 901813, level: 901814, hunt: 901815 } as const;
export function tellGuildNews({ id }: Guild, news: number, texts: readonly string[]): void {
  tellCircle(ChatChannel.guild, id, news, texts);
}

const powerOf = (person: Player): number => fightAttributes(person).convertFight();
export const guildPower = (guild: Guild): number =>
  guilds.membersOf(guild).reduce((sum, member) => sum + powerOf(member), 0);

const BY_POWER = 3;
/** What each ranking of guilds ranks them by; features add theirs. */
export const guildRankings = new Map([[BY_POWER, guildPower]]);

/** The guilds of a server that a ranking lists, the best first. */
export function rankedGuilds(rankType: number, serverId: number): { readonly guild: Guild; readonly value: number }[] {
  const least = RankEmailCfg.instance.getRankCfgByType(rankType).at(-1)?.rankCondition ?? 0;
  const worthOf = guildRankings.get(rankType) ?? (() => 0);
  return guilds
    .on(serverId)
    .map((guild) => ({ guild, value: worthOf(guild) }))
    .filter(({ value }) => value > 0 && value >= least)
    .sort((a, b) => b.value - a.value);
}

/** What services of the guild add to it. */
export const services = {
  hunt: (_guild: Guild): { readonly info: messages.Hunt | null; readonly points: number; readonly damage: number } => ({
    info: null,
    points: 0,
    damage: 0,
  }),
  huntPoints: (_guild: Guild, _member: Player): number => 0,
  gifts: (_member: Player): number => 0,
  merit: (_member: Player): number => 0,
  /** Nobody leaves while the guild fights. */
  isBusy: (_guild: Guild): boolean => false,
};

export function guildRow(guild: Guild, power: number, rank: number): messages.Guild {
  const { id, name, flag, level, exp, approves, sect, closed } = guild;
  const members = guilds.membersOf(guild);
  return [
    id,
    name,
    ...flag,
    level,
    exp,
    power,
    members.length,
    0,
    guild.power,
    approves ? 1 : 0,
    sect,
    closed ? 1 : 0,
    members[0]?.role.name ?? "",
    rank,
    levelRow(level)?.halllevel ?? 0,
    0,
    services.hunt(guild).damage,
    members[0]?.id ?? 0,
  ];
}

export const guildRows = (serverId: number): messages.Guild[] =>
  rankedGuilds(BY_POWER, serverId).map(({ guild, value }, i) => guildRow(guild, value, i + 1));

function headOf(person: Player): messages.MemberHead {
  const { headIcon = 0, headShot = 0 } = looksOf(person);
  const { id, name, sex } = person.role;
  return [id, name, sex, Number(headIcon), Number(headShot), ...shownVips(person)];
}

function memberRow(guild: Guild, member: Player): messages.Member {
  const since = guild.members.find(({ id }) => id === member.id)?.since ?? 0;
  return [
    headOf(member),
    powerOf(member),
    member.session ? 1 : 0,
    member.lastSeen,
    services.merit(member),
    services.gifts(member),
    services.huntPoints(guild, member),
    since,
  ];
}

function applicantRow(person: Player): messages.Applicant {
  const [id, name, occ, icon, frame, vip] = headOf(person);
  return [Number(id), 0, name, occ, growth(person).level, icon, frame, vip, powerOf(person)];
}

export function ownGuild(player: Player): messages.OwnGuild {
  const guild = guildOf(player);
  if (!guild) return [null, [], [], null, 0];
  const row = guildRows(guild.serverId).find(([id]) => id === guild.id) ?? null;
  const members = guilds.membersOf(guild).map((member) => memberRow(guild, member));
  // Who wants in is for the one who decides.
  const applicants = guilds.isLeader(player, guild) ? guilds.applicantsOf(guild).map(applicantRow) : [];
  const { info, points } = services.hunt(guild);
  return [row, members, applicants, info, points];
}

export const tellGuild = (player: Player): void => {
  if (player.session) player.send(messages.ownGuild, ownGuild(player));
};

/** The places of what a member has for himself; features fill theirs: `onRecord(2, merit)`. */
const places = new Map<number, (player: Player) => Value>([
  [0, (player) => guildOf(player)?.id ?? ""],
  ...[1, 5, 6, 7, 8, 9, 16].map((place) => [place, () => []] as const),
]);
const PLACES = 17;

export function onRecord(place: number, part: (player: Player) => Value): void {
  places.set(place, part);
}

export function tellRecord(player: Player): void {
  if (!player.session) return;
  const record = Array.from({ length: PLACES }, (_, place) => places.get(place)?.(player) ?? 0);
  player.send(messages.ownRecord, record as unknown as messages.OwnRecord);
}

const EACH_MS = 1000;
/** Guilds whose members have just heard, and whether there is more to tell since. */
const told = new Map<string, boolean>();

/** All members hear of a change, at once and then no more than once a second. */
function tellMembers({ id }: Pick<Guild, "id">): void {
  if (told.has(id)) {
    told.set(id, true);
    return;
  }
  const guild = guilds.get(id);
  if (!guild) return;
  told.set(id, false);
  for (const member of guilds.membersOf(guild)) {
    if (member.session) member.send(messages.guildChanged, ownGuild(member));
  }
  clock.after(EACH_MS, () => {
    const isStale = told.get(id);
    told.delete(id);
    if (isStale) tellMembers({ id });
  });
}

keepsTold((player) => {
  tellRecord(player);
  tellGuild(player);
});
