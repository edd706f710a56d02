/*
 * Answers what players ask of guilds, from founding and leading to donations and rewards. The
 * rules of membership lie with guilds; the handlers here find the player's guild, check, pay and
 * change, and return a code that is sent as the reply. Donations raise the guild and count for the
 * day, tasks bring merit for the week, and the claims are measured by these counters. The
 * functions given to onRecord read the same counters, so the member's record is told again after a
 * donation or a claim.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { FamilyDonatedConfig, FamilyFlagConfig } from "../../src/modules/config/familyTables";
import * as messages from "../../src/modules/jiazu/messages";
import {
  DONATION_TOKEN,
  FOR_DONATIONS,
  FOR_LEVEL,
  FOUNDING_TOKEN,
  P,
  RENAMING_PAPER,
} from "../../src/modules/jiazu/params";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { summed } from "../../src/utils/summed";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { people } from "../game/people";
import { dayPart, days, weekPart, weeks } from "../game/periods";
import { NOTHING_LEFT, REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { tellAttributes } from "./attributes";
import { countOf, give, spend } from "./bag";
import { DayTasks } from "./dayTasks";
import { deed } from "./deeds";
import { LISTED, TOLD } from "./gains";
import {
  type Guild,
  guildOf,
  guildRows,
  guilds,
  levelRow,
  NEWS,
  onRecord,
  ownGuild,
  services,
  tellGuild,
  tellGuildNews,
  tellRecord,
} from "./guilds";
import { amountOf } from "./purse";
import { No } from "./societies";
import { sendsUnclaimed } from "./unclaimed";
import { vipLevel } from "./vip";

type Items = readonly (readonly [itemId: number, count: number])[];

const VIP_TOO_LOW = 43212;
const SECTS = 6;
/**
 * Three days in milliseconds.
 */
const FORGIVEN_MS = 3 * 86_400_000;
/** The three parts of an emblem are the groups of their table. */
const EMBLEM = [1, 2, 3];

/** [item or currency, count] */
const price = (id: number): Items => {
  // A missing parameter or a count of 0 gives an empty price instead of an entry that asks for
  // nothing.
  const [item = 0, count = 0] = BlendCfg.instance.getIntParam(id) ?? [];
  return count > 0 ? [[item, count]] : [];
};

/** Does what a member asks of his guild, and answers how it went. */
function answerCode<T extends Body>(
  asked: MessageId<T>,
  reply: MessageId<readonly [code: number]>,
  act: (player: Player, body: T) => number,
): void {
  // The act runs before its code is sent, so news that it sends itself arrives ahead of the reply.
  answer(asked, (player, body) => player.send(reply, [act(player, body)]));
}

// ---- founding and joining

answer(messages.askGuilds, (player) => player.send(messages.guilds, [0, guildRows(player.role.serverId)]));
answer(messages.askOwnRecord, tellRecord);
answer(messages.askOwnGuild, tellGuild);

function found(player: Player, name: string, flag: Guild["flag"]): number {
  // The order matters: first the name, then the right to found, then the payment, so a refused
  // founder loses nothing.
  const refusal = guilds.nameRefusal(name, player.role.serverId);
  if (refusal) return refusal;
  const hasToken = countOf(player, FOUNDING_TOKEN) > 0;
  // A token stands in for both the VIP level and the price. Without one the founder needs both,
  // and a missing parameter asks for no level.
  if (!hasToken && vipLevel(player) < (BlendCfg.instance.getIntParam(P.foundingVip)?.[0] ?? 0)) return VIP_TOO_LOW;
  if (!spend(player, hasToken ? [[FOUNDING_TOKEN, 1]] : price(P.foundingCost))) return TOO_POOR;
  guilds.found(player, name, { flag });
  return 0;
}

function rename(player: Player, guild: Guild, name: string, flag: Guild["flag"]): number {
  if (!guilds.isLeader(player, guild)) return No.notLeader;
  // A guild may keep its name and change only its emblem; its own name would otherwise count as
  // taken. The price is the same either way.
  const refusal = name === guild.name ? 0 : guilds.nameRefusal(name, guild.serverId);
  if (refusal) return refusal;
  if (!spend(player, price(P.renamingCost))) return TOO_POOR;
  // Set before the renaming, so whatever that sets off finds the new emblem in place.
  guild.flag = flag;
  guilds.rename(guild, name);
  return 0;
}

answerCode(messages.create, messages.created, (player, [name, ...flag]) => {
  // Each part must exist in its own group: 1, 2, 3 needs piece 1 in the first group, piece 2 in
  // the second and piece 3 in the third.
  const isKnown = EMBLEM.every((group, i) =>
    FamilyFlagConfig.instance.getCfgByGrp(group).some(({ sId }) => sId === flag[i]),
  );
  const guild = guildOf(player);
  // One request serves both ends: who has a guild renames it, who has none founds one.
  return !isKnown ? REFUSED : guild ? rename(player, guild, name, flag) : found(player, name, flag);
});

answerCode(messages.apply, messages.applied, (player, [ids]) => guilds.apply(player, ids));

answer(messages.decide, (player, [[applicant], isWelcome]) => {
  const guild = guildOf(player);
  // A player without a guild hears the same as a member who doesn't lead. The list may carry
  // several applicants, but only its first is decided on.
  const code = guild && guilds.isLeader(player) ? guilds.decide(guild, applicant, isWelcome === 1) : No.notLeader;
  player.send(messages.decided, [code, code === 0 ? ownGuild(player) : null]);
});

answerCode(messages.set, messages.settled, (player, [power, approves, closed, sect]) => {
  const guild = guildOf(player);
  if (!guild || !guilds.isLeader(player, guild)) return No.notLeader;
  // A sect runs from 0 to 6, both included; the power asked for has no upper limit here.
  if (power < 0 || sect < 0 || sect > SECTS) return REFUSED;
  // The switches arrive as numbers, and nothing but 1 means yes.
  Object.assign(guild, { power, approves: approves === 1, closed: closed === 1, sect });
  guilds.changed(guild);
  return 0;
});

// ---- leaving and leading

/** The guild hears who leads it now. */
function led(member: Player, code: number): number {
  // The change was made before this runs, since its code is already an argument, so leaderOf names
  // the new leader.
  const guild = guildOf(member);
  if (code === 0 && guild) tellGuildNews(guild, NEWS.leader, [guilds.leaderOf(guild)?.role.name ?? ""]);
  return code;
}

answerCode(messages.quit, messages.left, (player) => guilds.quit(player));
answerCode(messages.dissolve, messages.dissolved, (player) => guilds.dissolve(player));
answerCode(messages.handOver, messages.handedOver, (player, [member]) => led(player, guilds.handOver(player, member)));
answer(messages.remove, (player, [member]) => {
  // The guild is sent along only after a success, and read after the removal, so the list no
  // longer holds the member.
  const code = guilds.remove(player, member);
  player.send(messages.removed, [code, code === 0 ? ownGuild(player) : null]);
});

answerCode(messages.impeach, messages.impeached, (player) => {
  const guild = guildOf(player);
  const leader = guild && guilds.leaderOf(guild);
  // Nobody can impeach himself, and a guild whose leader isn't found is refused too.
  if (!guild || !leader || leader === player) return REFUSED;
  // With an open session the leader counts as seen now, whatever lastSeen says. Otherwise two days
  // away still protect him, and from exactly three days on the member who asks takes his place.
  const lastSeen = leader.session ? clock.now() : leader.lastSeen;
  return clock.now() - lastSeen < FORGIVEN_MS ? No.leaderIsHere : led(player, guilds.lead(guild, player.id));
});

// ---- donations

const today = dayPart("guildDay", () => ({
  /** How often each donation was made. */
  donations: {} as Record<number, number>,
  taken: [] as number[],
}));
const donated = deed("guildDonation");

/**
 * Adds up the kinds of donation: four of one and one of another make 5, which the rewards are
 * measured by.
 */
const timesOf = (player: Player): number => Object.values(today(player).donations).reduce((sum, n) => sum + n, 0);
// Keys of an object are text, so the ids are turned back into numbers.
onRecord(1, (player) => Object.entries(today(player).donations).map(([id, count]) => [Number(id), count]));
onRecord(8, (player) => today(player).taken);

/** What a guild learns raises it as many levels as it carries. */
function teach(guild: Guild, exp: number): void {
  const before = guild.level;
  guild.exp += exp;
  // What is left over counts for the next level. With needs of 300 and 500, a guild of level 1
  // with 250 that learns 600 has 850, then 550 at level 2, then 50 at level 3. A need of 0, or no
  // row, means the last level: the loop stops and the experience just gathers.
  for (let need = levelRow(guild.level)?.nextExp ?? 0; need > 0 && guild.exp >= need; ) {
    guild.exp -= need;
    guild.level++;
    need = levelRow(guild.level)?.nextExp ?? 0;
  }
  // Comes before the early return, because the experience has changed even without a new level.
  guilds.changed(guild);
  if (guild.level === before) return;
  tellGuildNews(guild, NEWS.level, [`${guild.level}`]);
  // Told once after the loop, however many levels were gained, and only to members who are
  // playing.
  for (const member of guilds.membersOf(guild)) if (member.session) tellAttributes(member);
}

/**
 * The id may name an item or a currency, so both are asked and the larger amount holds.
 */
const owned = (player: Player, itemId: number): number => Math.max(countOf(player, itemId), amountOf(player, itemId));

/** Answers what it brought; null when the day's are made or something is short. */
function donateOnce(player: Player, guild: Guild, id: number): Items | typeof NOTHING_LEFT | typeof TOO_POOR {
  const row = FamilyDonatedConfig.instance.getConfigByLevel(id);
  const { donations } = today(player);
  // A limit of 0 means none. A donation that doesn't exist gets the same answer as one used up.
  if (!row || (row.limit > 0 && (donations[id] ?? 0) >= row.limit)) return NOTHING_LEFT;
  const [item = 0, count = 1] = row.constItem;
  // Some donations take whatever the player owns: with 17 pieces at 5 each that is 3 times, so 15
  // go and 2 stay. The others are made once.
  const times = row.allDonate === 1 ? Math.floor(owned(player, item) / count) : 1;
  // Zero times is stopped before paying, or a donation of nothing would count for the day.
  if (times < 1 || !spend(player, [[item, count * times]])) return TOO_POOR;
  const gained = row.rewardItem.map(([reward, each]) => [reward, each * times] as const);
  // Counts as one donation towards limit and rewards, even if it took the price several times;
  // only gains and experience are multiplied.
  donations[id] = (donations[id] ?? 0) + 1;
  give(player, gained, LISTED);
  teach(guild, row.exp * times);
  donated(player);
  return gained;
}

/** Each as often as limit and purse allow; without a limit once. */
function donateAll(player: Player, guild: Guild): Items | typeof NOTHING_LEFT | typeof TOO_POOR {
  const gains: Items[] = [];
  let isPoor = false;
  for (const { id, limit } of FamilyDonatedConfig.instance.table) {
    // An unlimited donation gets one try. Those already made today need no reckoning here, as
    // donateOnce answers NOTHING_LEFT at the limit.
    for (let i = 0; i < Math.max(1, limit); i++) {
      const gained = donateOnce(player, guild, id);
      // What has no limit is never all made: without its item there is just nothing to give.
      if (gained === TOO_POOR && limit > 0) isPoor = true;
      // A number is a refusal and a list is a gain. The refusal ends this kind only, and the next
      // one still gets its turn.
      if (typeof gained === "number") break;
      gains.push(gained);
    }
  }
  // Any gain makes the whole a success, even if other kinds were too dear. The same reward from
  // several donations is told as one sum.
  if (gains.length > 0) return summed(gains.flat());
  return isPoor ? TOO_POOR : NOTHING_LEFT;
}

answer(messages.donate, (player, [id]) => {
  const guild = guildOf(player);
  // An id of 0 asks for all kinds together.
  const gained = !guild ? No.stranger : id === 0 ? donateAll(player, guild) : donateOnce(player, guild, id);
  if (typeof gained === "number" || !guild) {
    player.send(messages.donated, [typeof gained === "number" ? gained : REFUSED, id, [], 0, 0]);
    return;
  }
  // The record goes ahead of the reply, so the client knows the new counts when it hears of the
  // success.
  tellRecord(player);
  player.send(messages.donated, [0, id, gained, guild.exp, guild.level]);
});

// ---- tasks and what can be claimed

const week = weekPart("guildWeek", () => ({ merit: 0, taken: [] as number[] }));
/**
 * Kept with the role and not with the guild, so a change of guild doesn't pay for the same level
 * again.
 */
const forEver = rolePart("guild", () => ({ levels: [] as number[] }));
const tasks = new DayTasks("guildTasks", () => DataCfg.rows("family_task"));

// The merit is kept here, so the module of the guilds gets it through this function.
services.merit = (member) => week(member).merit;
onRecord(2, (player) => week(player).merit);
onRecord(5, (player) => week(player).taken);
onRecord(7, (player) => tasks.records(player));
onRecord(9, (player) => forEver(player).levels);
tasks.onProgress((player, [, state]) => {
  // Only what can be claimed now is news.
  if (state === 1 && guildOf(player)) tellRecord(player);
});

/** Pays what a member has earned, once; his record comes first. */
function claims(
  asked: MessageId<readonly [id: number]>,
  reply: MessageId<readonly [code: number]>,
  take: (player: Player, guild: Guild, id: number) => Items | null,
): void {
  answerCode(asked, reply, (player, [id]) => {
    const guild = guildOf(player);
    // The take function must note the claim itself before it returns the award; null means nothing
    // is due. Without a guild it isn't even called.
    const award = guild && take(player, guild, id);
    if (!award) return REFUSED;
    give(player, award, TOLD);
    tellRecord(player);
    return 0;
  });
}

/**
 * Adds to the very array it is given, so callers must pass the stored list and not a copy, or the
 * reward could be claimed again.
 */
function takeOnce(taken: number[], id: number, isEarned: boolean, award: Items): Items | null {
  if (!isEarned || taken.includes(id)) return null;
  taken.push(id);
  return award;
}

// Collects what donations have earned but nobody claimed. It uses the same counter, list and need
// as the claim of a donation reward, so both tests must change together. A player without a guild
// gets nothing.
sendsUnclaimed(days(), "帮会捐献", (player) => {
  const { taken } = today(player);
  const due = DataCfg.rows("family_reward").filter(
    ({ id, kind, need }) => kind === FOR_DONATIONS && timesOf(player) >= need && !taken.includes(id),
  );
  return guildOf(player) ? due.flatMap(({ award }) => award) : [];
});
// The same for the week, measured by merit: 260 covers each row that asks for 260 or less.
sendsUnclaimed(weeks(), "帮会功勋", (player) => {
  const { merit, taken } = week(player);
  const due = DataCfg.rows("family_task_week").filter(({ id, expReq }) => merit >= expReq && !taken.includes(id));
  return guildOf(player) ? due.flatMap(({ rewardItem }) => rewardItem) : [];
});

claims(messages.claimTask, messages.taskClaimed, (player, guild, id) => {
  const due = tasks.dueOf(player, id);
  if (!due) return null;
  // Claimed before the merit is added and the award returned, so the task is settled by the time
  // it pays.
  tasks.claim(player, due);
  week(player).merit += due.exp;
  // A member's merit is part of what the guild knows of him, so its growth is reported as a change
  // of the guild.
  guilds.changed(guild);
  return due.award;
});

claims(messages.claimWeek, messages.weekClaimed, (player, _guild, id) => {
  const row = DataCfg.getCfgById("family_task_week", id);
  return row && takeOnce(week(player).taken, id, week(player).merit >= row.expReq, row.rewardItem);
});

/**
 * Rewards for levels and for donations share one table. Checking the kind keeps an id of one from
 * being claimed through the request of the other, where it would be measured by the wrong number.
 */
const rewardOf = (kind: number, id: number) => {
  const row = DataCfg.getCfgById("family_reward", id);
  return row?.kind === kind ? row : null;
};

claims(messages.claimLevel, messages.levelClaimed, (player, guild, id) => {
  const row = rewardOf(FOR_LEVEL, id);
  // The guild's level at the moment of the claim decides, so a new member may take rewards for
  // levels reached before he came.
  return row && takeOnce(forEver(player).levels, id, guild.level >= row.need, row.award);
});

claims(messages.claimDonation, messages.donationClaimed, (player, _guild, id) => {
  const row = rewardOf(FOR_DONATIONS, id);
  return row && takeOnce(today(player).taken, id, timesOf(player) >= row.need, row.award);
});

// ---- who has come far

const OWN_PLACE = 5;

/** He leads the sixth guild of his server; the last of the sample people want to join it. */
veteran((player) => {
  const guild = guilds.on(player.role.serverId)[OWN_PLACE];
  // The bachelor stays without a guild, and on a server with fewer than six guilds nothing
  // happens.
  if (!guild || player.role.account === BACHELOR) return;
  // He has to be a member before he can lead.
  guilds.join(player, guild);
  guilds.lead(guild, player.id);
  // Gathered after he has joined, so he isn't among his own applicants.
  const homeless = people(player.role.serverId).filter((person) => !guildOf(person));
  const applications = homeless.map(({ id }) => id);
  Object.assign(guild, { name: "摸金盟", level: 5, exp: 6200, sect: 3, approves: false, applications });
  // Four donations and one more make 5 for the day, and one reward for them is already taken.
  Object.assign(today(player), { donations: { 1: 4, 2: 1 }, taken: [101] });
  Object.assign(week(player), { merit: 260, taken: [1] });
  forEver(player).levels = [2, 3];
  give(
    player,
    [
      [DONATION_TOKEN, 8],
      [RENAMING_PAPER, 1],
    ],
    LISTED,
  );
});
