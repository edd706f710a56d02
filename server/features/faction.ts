/*
 * Runs the clans of a server on top of `Societies`, which keeps members and applications; added
 * here are posts, notices, recruiting and the messages about them. An officer's request passes
 * through `manage`, which asks for a right, or through `changeMember`, which compares two posts.
 * Both return a code, and on 0 they call `clans.changed` and then `tellAll`, so that members who
 * are online see the result. The association differs in that it takes everybody and its head is
 * `governor`, not the leader; `headOf` settles which of the two counts.
 */
import { words } from "../../content/words";
import { ChatChannel } from "../../src/modules/chat/messages";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { FactionCfg } from "../../src/modules/config/FactionCfg";
import * as messages from "../../src/modules/faction/messages";
import {
  actionsOf,
  FOUNDING,
  LONGEST_NAME,
  LONGEST_NOTICE,
  type MemberAction,
  mayAs,
  postsInOrder,
  RIGHTS,
  type Right,
  weightedLength,
} from "../../src/modules/faction/rules";
import { CLAN_CONTRIBUTION } from "../../src/modules/player/currencies";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { eachPerson, people, personOf } from "../game/people";
import { REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { World } from "../game/World";
import { looksOf } from "../scene/showRecord";
import { fightAttributes } from "./attributes";
import { give, spend } from "./bag";
import { post } from "./chat";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";
import { amountOf, earn, ownTotals } from "./purse";
import { No, Societies, type Society } from "./societies";
import { vipLevel } from "./vip";

const { Post, NO_CLAN } = messages;
const CLAN = 158;
const RECRUITING = 901802;
const NOT_YET = 43231;
const POST_TAKEN = 43232;
const HOUR = 3_600_000;
/** How many of a clan can hold a post. */
const SEATS: Readonly<Record<number, number>> = { [Post.viceLeader]: 1, [Post.guardian]: 2 };
/** The bits of the rights that the server asks for. */
const May = { notice: 2, name: 3, admit: 6, recruit: 7 } as const satisfies Record<string, Right>;

export interface Clan extends Society {
  /** The association takes everybody; who governs it is decided by contest. */
  isMain: boolean;
  /** Who holds post 1 of the association, and how many terms he has won; 0 for nobody. */
  governor: number;
  terms: number;
  /** When he has come into office. */
  governsSince: number;
  /** Posts beside the first, by the ids of their holders. */
  posts: Record<number, number>;
  notice: string;
  tagline: string;
  icon: number;
  /** All that its members have contributed. */
  exp: number;
  /** When it may recruit again. */
  coolDown: number;
}

/** What a member has learnt, and whether he wants to be invited. */
export const factionPart = rolePart("faction", () => ({ isMuted: false, skills: {} as Record<number, number> }));

const parameter = (id: number, index = 0): number => BlendCfg.instance.getIntParam(id)?.[index] ?? 0;

// ---- the clans of a server

const ASSOCIATION = "九龙协会";
/** The places of the sample people who belong to each. */
const SAMPLES = [
  { name: ASSOCIATION, isMain: true, places: [0, 3, 6, 9, 12, 15, 18, 21], exp: 4000 },
  { name: "听风阁", places: [1, 4, 7, 10, 13, 16], exp: 2500, tagline: "闻风而动，千里同归。", approves: true },
  { name: "长生殿", places: [2, 5, 8, 11, 14], exp: 1500, power: 1_000_000_000 },
  { name: "碧落盟", places: [17, 20, 23, 26], exp: 300, tagline: "新朋旧友，皆是同路人。" },
] as const;

export const clans = new Societies<Clan>({
  name: "clans",
  room: (clan) =>
    clan.isMain ? Number.POSITIVE_INFINITY : (FactionCfg.instance.getCfgByLv(levelOf(clan))?.mostMembers ?? 0),
  fresh: () => ({
    isMain: false,
    governor: 0,
    terms: 0,
    governsSince: clock.now(),
    posts: {},
    notice: "",
    tagline: "",
    icon: 0,
    exp: 0,
    coolDown: 0,
  }),
  samples: (serverId) =>
    SAMPLES.map(({ places, ...own }, icon) => {
      // Places without a person drop out, and the posts go by what is left: for places 1, 4, 7 and
      // 10 the second person becomes vice leader and the next two guardians. The first gets no
      // post here.
      const ids = places.flatMap((place) => people(serverId)[place]?.id ?? []);
      const [, vice = 0, first = 0, second = 0] = ids;
      const posts = { [vice]: Post.viceLeader, [first]: Post.guardian, [second]: Post.guardian };
      const notice = "九门同气，守望相助。每日宝藏与诛仙，莫要错过！";
      return { ...own, icon, notice, posts, members: ids.map((id) => ({ id, since: clock.now() })) };
    }),
  moved(player, clan, isIn) {
    // Who leaves has to lose his post and the governorship here, or `postOf` would give them back
    // to him when he returns.
    if (!isIn) delete clan.posts[player.id];
    if (!isIn && clan.governor === player.id) clan.governor = 0;
    tellOwn(player);
  },
  changed(clan) {
    for (const member of online(clan)) {
      tellOwn(member);
      if (may(member, May.admit)) tellApplicants(member);
    }
  },
});

const online = (clan: Clan): Player[] => clans.membersOf(clan).filter((member) => member.session);

/** The one that takes everybody. */
export const associationOf = (serverId: number): Clan | undefined => clans.on(serverId).find(({ isMain }) => isMain);

/**
 * Takes the last row whose `exp` is reached, so the rows must be in rising order. If levels 1 to 3
 * need 0, 1000 and 3000, a clan with 2500 has level 2.
 */
export function levelOf({ exp }: Clan): number {
  return DataCfg.rows("faction").findLast((row) => row.exp <= exp)?.lv ?? 1;
}

const headOf = (clan: Clan): number => (clan.isMain ? clan.governor : (clans.leaderOf(clan)?.id ?? 0));

/**
 * The head is asked for before `posts`, so he needs no entry there, and a member without an entry
 * holds `Post.member`. Passing null is not the same as leaving `clan` out: null gives `NO_CLAN`,
 * while a missing argument makes it look up the player's clan.
 */
export function postOf(player: Player, clan = clans.of(player)): number {
  if (!clan) return NO_CLAN;
  return headOf(clan) === player.id ? Post.leader : (clan.posts[player.id] ?? Post.member);
}

const may = (player: Player, right: Right): boolean =>
  mayAs(BlendCfg.instance.getIntParam(RIGHTS) ?? [], postOf(player), right);

/** The days and terms of a new governor count from now on. */
function install(clan: Clan, governor: number): void {
  Object.assign(clan, { governor, terms: 1, governsSince: clock.now() });
}

/** The contest of the governors gives the association its head. */
export function setGovernor(serverId: number, playerId: number): void {
  const clan = associationOf(serverId);
  if (!clan) return;
  // Winning again adds a term and leaves `governsSince` alone; another winner starts with one
  // term. The winner's former post goes, because being the head takes its place.
  if (clan.governor === playerId) clan.terms++;
  else install(clan, playerId);
  delete clan.posts[playerId];
  clans.changed(clan);
  tellAll(clan);
}

/** Rewards of the clan count for it, too, where they are contributions. */
export function reward(player: Player, items: readonly (readonly [itemId: number, count: number])[], source: number) {
  const clan = clans.of(player);
  // 50 contributions and 3 of some other item add 50 to the clan's `exp`, from which its level is
  // derived; the player gets both.
  if (clan) clan.exp += items.reduce((sum, [id, count]) => (id === CLAN_CONTRIBUTION ? sum + count : sum), 0);
  give(player, items, source);
}

// ---- what is told

/** Whether a member may still worship the governor today: the contest decides. */
export const worship = { isLeft: (_player: Player): boolean => false };

/**
 * The fields go by position, and `tellMembers` relies on three of them: 1 is the contribution, 4
 * the post and 12 whether the person is online. Moving a field breaks the sorting there as well as
 * what the client reads.
 */
function memberRow(person: Player, clan: Clan): messages.Member {
  const { id, role } = person;
  const { headIcon = 0, headShot = 0 } = looksOf(person);
  const [icon, frame] = [Number(headIcon), Number(headShot)];
  const power = fightAttributes(person).convertFight();
  return [
    id,
    amountOf(person, CLAN_CONTRIBUTION),
    null,
    null,
    postOf(person, clan),
    [id, null, role.name, role.sex, null, vipLevel(person), null, null, power, null, 0, icon, frame],
    null,
    [id, role.sex, null, null, null, null, null, frame, icon],
    clan.governor === id ? clan.terms : 0,
    null,
    null,
    worship.isLeft(person),
    person.session !== null,
    person.lastSeen,
  ];
}

export function tellOwn(player: Player): void {
  if (!player.session) return;
  const clan = clans.of(player);
  // The fifth field is the opposite of `approves`: true when applicants are examined. Outside a
  // clan level, cool-down and power are 0.
  player.send(messages.ownClan, [
    postOf(player, clan),
    amountOf(player, CLAN_CONTRIBUTION),
    clan ? levelOf(clan) : 0,
    clan?.coolDown ?? 0,
    clan ? !clan.approves : false,
    clan?.power ?? 0,
    skillsOf(player),
  ]);
}

/** Each skill at the level that the player has of it; rows of one skill follow each other. */
export function skillsOf(player: Player): number[] {
  // The row of level 0 stands for the skill, and its id is the key in `skills`. A skill whose
  // first row is 500, learnt to level 3, is sent as 503.
  const first = DataCfg.rows("faction_skill").filter(({ level }) => level === 0);
  return first.map(({ id }) => id + (factionPart(player).skills[id] ?? 0));
}

function tellClan(player: Player): void {
  const clan = clans.of(player);
  // The strength of all members together, offline ones included. `clan.power` is something else:
  // the limit that officers set.
  const power = clan ? clans.membersOf(clan).reduce((sum, one) => sum + fightAttributes(one).convertFight(), 0) : 0;
  const governor = clan && personOf(headOf(clan));
  player.send(messages.clan, [
    clan && [clan.name, clan.notice, null, null, null, null, power],
    governor ? memberRow(governor, clan) : null,
  ]);
}

function tellMembers(player: Player): void {
  const clan = clans.of(player);
  const rows = clan ? clans.membersOf(clan).map((member) => memberRow(member, clan)) : [];
  // The post decides first, and the larger contribution breaks a tie. Holders of a post are sent
  // twice, in the first list and again among those online or offline.
  const byPost = [...rows].sort((a, b) => postsInOrder.indexOf(a[4]) - postsInOrder.indexOf(b[4]) || b[1] - a[1]);
  player.send(messages.members, [
    byPost.filter((row) => row[4] !== Post.member),
    byPost.filter((row) => row[12]),
    byPost.filter((row) => !row[12]),
  ]);
}

function tellClans(player: Player): void {
  const all = clans.on(player.role.serverId);
  player.send(messages.clans, [
    all
      .filter(({ closed }) => !closed)
      .map((clan): messages.ListedClan => {
        // The head can be nobody, as in an association without a governor; then the fixed text
        // stands in place of a name.
        const leader = personOf(headOf(clan))?.role.name ?? "虚位以待";
        const count = clans.membersOf(clan).length;
        return [Number(clan.id), clan.name, leader, levelOf(clan), count, clan.power, clan.tagline, clan.icon];
      }),
    all.filter(({ applications }) => applications.includes(player.id)).map(({ id }) => Number(id)),
  ]);
}

function tellApplicants(player: Player): void {
  const clan = clans.of(player);
  // Somebody without the right gets an empty list, not silence, so a client that had a list before
  // loses it along with the post.
  const isAsked = clan !== null && may(player, May.admit);
  const rows = (isAsked ? clans.applicantsOf(clan) : []).map((person): messages.Applicant => {
    const { id, role } = person;
    const { headIcon = 0, headShot = 0 } = looksOf(person);
    const power = fightAttributes(person).convertFight();
    return [
      id,
      role.name,
      growth(person).level,
      power,
      0,
      vipLevel(person),
      role.sex,
      Number(headIcon),
      Number(headShot),
    ];
  });
  player.send(messages.applicants, [rows]);
}

ownTotals.push((player, itemId) => {
  if (itemId !== CLAN_CONTRIBUTION) return false;
  tellOwn(player);
  return true;
});
keepsTold((player) => {
  tellOwn(player);
  tellApplicants(player);
  // Whom they may worship, and whether they still may.
  if (clans.of(player)) {
    tellClan(player);
    tellMembers(player);
  }
});
answer(messages.askClan, tellClan);
answer(messages.askMembers, tellMembers);
answer(messages.askClans, tellClans);
answer(messages.askApplicants, tellApplicants);

/** Those who have the clan's pages open see what has changed. */
function tellAll(clan: Clan): void {
  for (const member of online(clan)) {
    tellClan(member);
    tellMembers(member);
  }
}

// ---- joining

answer(messages.joinMainClan, (player) => {
  const clan = associationOf(player.role.serverId);
  // The code is settled before anything changes: no association or a closed function comes first,
  // then an existing membership. No application is made, since the association takes everybody.
  const code = !clan || !isFunctionOpen(player, CLAN) ? REFUSED : clans.of(player) ? No.member : 0;
  if (clan && code === 0) {
    clans.join(player, clan);
    tellClan(player);
    tellMembers(player);
  }
  player.send(messages.mainClanJoined, [code]);
});

answer(messages.joinClan, (player, [clanId, flag]) => {
  // A flag of 0 applies, another value withdraws. The list follows even after a refusal and shows
  // where his applications stand.
  player.send(messages.clanJoined, [flag === 0 ? apply(player, clanId) : withdraw(player, clanId)]);
  tellClans(player);
});

const apply = (player: Player, clanId: number): number =>
  isFunctionOpen(player, CLAN) ? clans.apply(player, [`${clanId}`]) : REFUSED;

function withdraw(player: Player, clanId: number): number {
  const clan = clans.get(`${clanId}`);
  if (!clan?.applications.includes(player.id)) return No.stranger;
  clan.applications = clan.applications.filter((id) => id !== player.id);
  clans.changed(clan);
  return 0;
}

/**
 * Blank text is refused, and a listed word counts even inside a longer one.
 */
const isClean = (text: string): boolean => text.trim() !== "" && !words.some((word) => text.includes(word));

function nameRefusal(player: Player, name: string): number {
  if (weightedLength(name) > parameter(LONGEST_NAME)) return No.badName;
  return clans.nameRefusal(name, player.role.serverId);
}

answer(messages.foundClan, (player, [name]) => player.send(messages.clanFounded, [found(player, name)]));

function found(player: Player, name: string): number {
  if (!isFunctionOpen(player, CLAN) || vipLevel(player) < parameter(FOUNDING, 2)) return REFUSED;
  const refusal = clans.of(player) ? No.member : nameRefusal(player, name);
  if (refusal !== 0) return refusal;
  // Paying comes after the other refusals, so a bad name costs nothing. The founding row holds the
  // currency, the price and the VIP level that is asked for: [INGOT, 500, 0] means 500 ingots from
  // VIP level 0 on.
  if (!spend(player, [[parameter(FOUNDING), parameter(FOUNDING, 1)]])) return TOO_POOR;
  clans.found(player, name);
  tellClan(player);
  return 0;
}

/** What an officer does; the clan hears of it when it is done. */
function manage(player: Player, right: Right, act: (clan: Clan) => number): number {
  const clan = clans.of(player);
  if (!clan || !may(player, right)) return No.notLeader;
  // `act` must leave the clan as it was when it returns a refusal, because then nobody is told of
  // a change.
  const code = act(clan);
  if (code === 0) {
    clans.changed(clan);
    tellAll(clan);
  }
  return code;
}

answer(messages.answerApplicant, (player, [id, isWelcome]) => {
  player.send(messages.applicantAnswered, [manage(player, May.admit, (clan) => clans.decide(clan, id, isWelcome))]);
});

answer(messages.setExamine, (player, [examine]) => {
  const code = manage(player, May.admit, (clan) => {
    // The client says whether to examine, the clan keeps whether it admits without that, hence the
    // negation.
    clan.approves = !examine;
    return 0;
  });
  player.send(messages.examineSet, [code]);
});

answer(messages.setLimit, (player, [power]) => {
  const code = manage(player, May.admit, (clan) => {
    clan.power = Math.max(0, power);
    return 0;
  });
  player.send(messages.limitSet, [code]);
});

answer(messages.muteInvitations, (player, [isMuted]) => {
  factionPart(player).isMuted = isMuted;
});

/** Sample people without a clan hear of it, too, and think about it. */
const THINK_MS = 4000;
const MOST_SAMPLES = 2;

answer(messages.recruit, (player) => {
  const code = manage(player, May.recruit, (clan) => {
    // A call at 10:00 sets `coolDown` to 11:00: another at 10:59 gives `NOT_YET`, one at exactly
    // 11:00 passes.
    if (clan.coolDown > clock.now()) return NOT_YET;
    clan.coolDown = clock.now() + HOUR;
    post(player, ChatChannel.own, RECRUITING, [clan.name], [Number(clan.id)]);
    for (const other of World.instance.online) {
      const isMeant = other.role.serverId === clan.serverId && isFunctionOpen(other, CLAN) && !clans.of(other);
      if (isMeant && !factionPart(other).isMuted) other.send(messages.invitation, [Number(clan.id), clan.name]);
    }
    const free = people(clan.serverId).filter((person) => !clans.of(person) && !clan.applications.includes(person.id));
    // The application comes four seconds later and its code is dropped, so nobody hears of it if
    // it is refused by then.
    for (const person of free.slice(0, MOST_SAMPLES)) clock.after(THINK_MS, () => void clans.apply(person, [clan.id]));
    return 0;
  });
  player.send(messages.recruited, [code]);
});

// ---- offices

function manageMember(player: Player, id: number, action: MemberAction): number {
  const clan = clans.of(player);
  const member = personOf(id);
  // This also turns away an officer who names himself, so nobody can dismiss or demote himself
  // here.
  if (!clan || !member || member === player || clans.of(member) !== clan) return No.stranger;
  if (!actionsOf(postOf(player), postOf(member)).includes(action)) return No.notLeader;
  if (action === "dismiss") return clans.part(member, clan);
  // Seats are counted before anything is changed. There is one for a vice leader and two for
  // guardians; posts without an entry in `SEATS` have no bound.
  const holders = clans.membersOf(clan).filter((one) => clan.posts[one.id] === action);
  if (holders.length >= (SEATS[action] ?? Number.POSITIVE_INFINITY)) return POST_TAKEN;
  // A person holds one post at most, so the old entry goes first, and being a plain member is the
  // lack of an entry. A new leader gets none either, because `headOf` knows him.
  delete clan.posts[id];
  if (action !== Post.leader) {
    if (action !== Post.member) clan.posts[id] = action;
    return 0;
  }
  // In a plain clan the leadership moves within `Societies`; in the association the new governor
  // starts with one term.
  if (!clan.isMain) return clans.lead(clan, id);
  install(clan, id);
  return 0;
}

function changeMember(player: Player, id: number, action: MemberAction): number {
  const clan = clans.of(player);
  const code = manageMember(player, id, action);
  if (clan && code === 0) {
    clans.changed(clan);
    tellAll(clan);
  }
  return code;
}

answer(messages.setPost, (player, [id, newPost]) => {
  // The number comes from the client; this check turns unknown posts away and makes the cast below
  // hold.
  const isPost = postsInOrder.includes(newPost);
  player.send(messages.postSet, [isPost ? changeMember(player, id, newPost as MemberAction) : REFUSED]);
});
answer(messages.dismiss, (player, [id]) => player.send(messages.dismissed, [changeMember(player, id, "dismiss")]));

answer(messages.setNotice, (player, [notice]) => {
  const code = manage(player, May.notice, (clan) => {
    // Plain `length` here, whereas names are measured with `weightedLength`. `isClean` refuses an
    // empty notice, too.
    if (notice.length > parameter(LONGEST_NOTICE) || !isClean(notice)) return No.badName;
    clan.notice = notice;
    return 0;
  });
  player.send(messages.noticeSet, [code]);
});

answer(messages.setName, (player, [name]) => {
  const code = manage(player, May.name, (clan) => {
    const refusal = nameRefusal(player, name);
    if (refusal === 0) clans.rename(clan, name);
    return refusal;
  });
  player.send(messages.nameSet, [code]);
});

// ---- sample people

eachPerson((person, place) => earn(person, [[CLAN_CONTRIBUTION, 40 * (32 - place)]], 0));

/** He helps to lead the association, and somebody waits for his answer. */
veteran((player) => {
  const clan = associationOf(player.role.serverId);
  if (!clan || player.role.account === BACHELOR) return;
  clans.join(player, clan);
  // There is one seat for a vice leader, so the sample person who holds it gives way before the
  // player gets it.
  clan.posts = Object.fromEntries(Object.entries(clan.posts).filter(([, held]) => held !== Post.viceLeader));
  clan.posts[player.id] = Post.viceLeader;
  // Read after the player has joined, so that he is not among them; the first three replace
  // whatever applications there were.
  const free = people(clan.serverId).filter((person) => !clans.of(person));
  clan.applications = free.slice(0, 3).map(({ id }) => id);
});
