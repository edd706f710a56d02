import { int, listOf, none, reply, request, text, tuple } from "../../net/message";

const [ASKED, TOLD] = [2138952, 0x1003200];
type Item = readonly [itemId: number, count: number];

/** A guild in the list of all, or the player's own. */
export type Guild = readonly [
  id: string,
  name: string,
  /** Its emblem. */
  banner: number,
  pattern: number,
  surname: number,
  level: number,
  exp: number,
  power: number,
  members: number,
  unused9: 0,
  /** What applicants need; 0 for nothing. */
  minPower: number,
  /** 1: lets in by itself whoever may apply. */
  approves: number,
  /** 0: none chosen. */
  sect: number,
  /** 1: nobody may apply. */
  closed: number,
  leader: string,
  /** By power; 0 for none. */
  rank: number,
  godLevel: number,
  unused17: 0,
  /** What the hunters have dealt since five in the morning. */
  huntDamage: number,
  leaderId: number,
];

export type MemberHead = readonly [
  /** "" in a row that only fills the list. */
  id: number | "",
  name: string,
  occ: number,
  icon: number,
  frame: number,
  svip: number,
  vip: number,
];
export type Member = readonly [
  head: MemberHead,
  power: number,
  online: number,
  /** Milliseconds. */
  lastSeen: number,
  merit: number,
  /** Hunting attempts that others have given him today. */
  gifts: number,
  huntPoints: number,
  since: number,
];

export type Applicant = readonly [
  id: number,
  unused1: 0,
  name: string,
  occ: number,
  level: number,
  icon: number,
  frame: number,
  vip: number,
  power: number,
];

/** How the hunt stands: its level and who has earned what. */
export type Hunt = readonly [level: number, unused1: 0, log: readonly (readonly [name: string, points: number])[]];

/** 0 not yet, 1 can be claimed, 2 claimed. */
export type TaskRow = readonly [id: number, state: number, progress: number];

/** What the player himself has in his guild. */
export type OwnRecord = readonly [
  /** "" without a guild. */
  guildId: string,
  donations: readonly (readonly [id: number, count: number])[],
  /** This week's merit. */
  merit: number,
  bestHunt: number,
  /** Above 0 the hunt can be swept. */
  hunts: number,
  weekTaken: readonly number[],
  hitsTaken: readonly number[],
  tasks: readonly TaskRow[],
  donationsTaken: readonly number[],
  levelsTaken: readonly number[],
  huntsLeft: number,
  huntsBought: number,
  giftsLeft: number,
  unused13: 0,
  unused14: 0,
  levelBoxTaken: number,
  scoresTaken: readonly number[],
];

export type OwnGuild = readonly [
  guild: Guild | null,
  members: readonly Member[],
  applicants: readonly Applicant[],
  hunt: Hunt | null,
  huntPoints: number,
];
type Answered = readonly [code: number];
const answered = (place: number) => reply<Answered>(TOLD + place);

export const askGuilds = request(ASKED + 1, none);
export const guilds = reply<readonly [code: number, guilds: readonly Guild[]]>(TOLD + 0x01);

export const askOwnRecord = request(ASKED + 2, none);
export const ownRecord = reply<OwnRecord>(TOLD + 0x20);

export const askOwnGuild = request(ASKED + 3, none);
export const ownGuild = reply<OwnGuild>(TOLD + 0x02);
/** The same, whenever something of it has changed. */
export const guildChanged = reply<OwnGuild>(TOLD + 0x0b);

/** Founds a guild, or renames the one that the player leads. */
export const create = request(ASKED + 4, tuple(text, int, int, int));
export const created = answered(0x03);

export const apply = request(ASKED + 5, tuple(listOf(text, 200)));
export const applied = answered(0x04);

/** 1 lets the applicant in, 0 sends him away. */
export const decide = request(ASKED + 6, tuple(tuple(int), int));
export const decided = reply<readonly [code: number, guild: OwnGuild | null]>(TOLD + 0x05);

export const remove = request(ASKED + 7, tuple(int));
export const removed = reply<readonly [code: number, guild: OwnGuild | null]>(TOLD + 0x06);

export const dissolve = request(ASKED + 8, none);
export const dissolved = answered(0x07);

export const quit = request(ASKED + 9, none);
export const left = answered(0x08);

/** [lowest power, lets in by itself, nobody may apply, sect] */
export const set = request(ASKED + 10, tuple(int, int, int, int));
export const settled = answered(0x09);

export const impeach = request(ASKED + 11, none);
export const impeached = answered(0x0a);

/** 0: each as often as limit and purse allow. */
export const donate = request(ASKED + 12, tuple(int));
export const donated = reply<readonly [code: number, id: number, gained: readonly Item[], exp: number, level: number]>(
  TOLD + 0x21,
);

export const claimLevel = request(ASKED + 13, tuple(int));
export const levelClaimed = answered(0x22);
export const claimTask = request(ASKED + 14, tuple(int));
export const taskClaimed = answered(0x23);
export const claimWeek = request(ASKED + 15, tuple(int));
export const weekClaimed = answered(0x24);

export const claimHuntTimes = request(ASKED + 16, tuple(int));
export const huntTimesClaimed = answered(0x25);
export const claimHit = request(ASKED + 17, tuple(int));
export const hitClaimed = answered(0x26);
export const buyHunt = request(ASKED + 18, none);
export const huntBought = answered(0x27);
export const sweepHunt = request(ASKED + 19, tuple(int));
export const huntSwept = answered(0x28);

export const handOver = request(ASKED + 20, tuple(int));
export const handedOver = answered(0x29);

export const claimDonation = request(ASKED + 21, tuple(int));
export const donationClaimed = answered(0x33);

/** Gives a member one more attempt at the hunt. */
export const giveHunt = request(ASKED + 22, tuple(int));
export const huntGiven = answered(0x34);
export const claimHuntLevel = request(ASKED + 23, none);
export const huntLevelClaimed = answered(0x35);
export const claimHuntScore = request(ASKED + 24, tuple(int));
export const huntScoreClaimed = answered(0x36);
export const askHuntTips = request(ASKED + 25, none);
export const huntTips = reply<readonly [levelChange: number, best: string]>(TOLD + 0x37);
/** What sweeps of the hunt have brought. */
export const huntRewards = reply<readonly [rewards: readonly Item[]]>(TOLD + 0x38);
