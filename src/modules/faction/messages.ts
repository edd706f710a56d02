/*
 * Declares the messages that the clan exchanges with the server, each request with the fields it
 * sends and each reply with the type of what comes back. The data are tuples read by position, and
 * a name such as unused2 gives the index of a place that is kept but not used. Where a request has
 * its answer here, the reply's number is the request's plus 14680064: 2139002 is answered by
 * 16819066. ownClan, invitation and inspirations have no request beside them, and muteInvitations
 * has no reply.
 */
import { bool, int, none, reply, request, text, tuple } from "../../net/message";

/** What each member may do in the clan. */
export const Post = { member: 0, leader: 1, viceLeader: 2, guardian: 3 } as const;
/** Who belongs to no clan has no post in one. */
export const NO_CLAN = -1;

/** Who a member is; null where the server doesn't know him any more. */
export type MemberBase = readonly [
  id: number,
  unused1: null,
  name: string,
  occ: number,
  unused4: null,
  svip: number,
  unused6: null,
  unused7: null,
  power: number,
  unused9: null,
  freeVip: number,
  headIcon: number,
  headFrame: number,
];

/**
 * The head frame comes before the icon here, the other way round than in MemberBase; both are
 * numbers, so a mix-up would still compile.
 */
export type MemberLook = readonly [
  id: number,
  occ: number,
  unused2: null,
  unused3: null,
  unused4: null,
  unused5: null,
  unused6: null,
  headFrame: number,
  headIcon: number,
];

/**
 * managed destructures the first six places, so id, contribution, post and base must keep theirs.
 * base and look can each be null and need a check before they are indexed.
 */
export type Member = readonly [
  id: number,
  contribution: number,
  unused2: null,
  unused3: null,
  post: number,
  base: MemberBase | null,
  unused6: null,
  look: MemberLook | null,
  /** Terms that the governor has won. */
  terms: number,
  unused9: null,
  unused10: null,
  /** May still worship the governor today. */
  canWorship: boolean,
  isOnline: boolean,
  lastLogout: number,
];

/**
 * power is at index 6, and the four unused places before it keep it there.
 */
export type ClanBase = readonly [
  name: string,
  notice: string,
  unused2: null,
  unused3: null,
  unused4: null,
  unused5: null,
  power: number,
];

/** A clan that can be joined. */
export type ListedClan = readonly [
  id: number,
  name: string,
  leader: string,
  level: number,
  members: number,
  leastPower: number,
  tagline: string,
  icon: number,
];

/** Who has applied. */
export type Applicant = readonly [
  id: number,
  name: string,
  level: number,
  power: number,
  freeVip: number,
  svip: number,
  occ: number,
  headIcon: number,
  headFrame: number,
];

/**
 * A lone code still comes in a tuple, so it is read at index 0. wheelTurned and boxOpened put
 * their code first as well.
 */
type Code = readonly [code: number];

// ---- joining

/** 0 applies, 1 withdraws. */
export const joinClan = request(2139002, tuple(int, int));
export const clanJoined = reply<Code>(16819066);
export const askApplicants = request(2139003, none);
/**
 * The list is wrapped in a tuple with a single place, so it is found at index 0 and is not the
 * reply itself. wins, ownBoxes and boxesToHelp are built the same way.
 */
export const applicants = reply<readonly [readonly Applicant[]]>(16819067);
export const setExamine = request(2139004, tuple(bool));
export const examineSet = reply<Code>(16819068);
export const recruit = request(2139005, none);
export const recruited = reply<Code>(16819069);
/** True: no more invitations. */
export const muteInvitations = request(2139006, tuple(bool));
export const joinMainClan = request(2139013, none);
export const mainClanJoined = reply<Code>(16819077);
export const askClans = request(2139026, none);
/**
 * appliedTo holds plain numbers and not rows, so the details of such a clan have to be looked up
 * in the first list.
 */
export const clans = reply<readonly [clans: readonly ListedClan[], appliedTo: readonly number[]]>(16819090);
export const foundClan = request(2139027, tuple(text));
export const clanFounded = reply<Code>(16819091);
export const answerApplicant = request(2139028, tuple(int, bool));
export const applicantAnswered = reply<Code>(16819092);
export const setLimit = request(2139029, tuple(int));
export const limitSet = reply<Code>(16819093);
export const invitation = reply<readonly [clanId: number, name: string]>(16819096);

// ---- members and offices

export const setPost = request(2139007, tuple(int, int));
export const postSet = reply<Code>(16819071);
export const dismiss = request(2139008, tuple(int));
export const dismissed = reply<Code>(16819072);
export const setNotice = request(2139009, tuple(text));
export const noticeSet = reply<Code>(16819073);
export const setName = request(2139010, tuple(text));
export const nameSet = reply<Code>(16819074);
export const askClan = request(2139011, none);
/**
 * Either half can be null, the clan's base as well as its governor, so each needs its own check.
 */
export const clan = reply<readonly [base: ClanBase | null, governor: Member | null]>(16819075);
export const askMembers = request(2139012, none);
/**
 * All three lists hold the same kind of row, so the compiler would not notice if two of them were
 * swapped.
 */
export const members =
  reply<readonly [offices: readonly Member[], online: readonly Member[], away: readonly Member[]]>(16819076);

/** What the player is in his clan, whenever something of it changes. */
export const ownClan =
  reply<
    readonly [
      post: number,
      contribution: number,
      level: number,
      /** When the clan may recruit again. */
      coolDown: number,
      examine: boolean,
      limit: number,
      skills: readonly number[],
    ]
  >(16819095);

// ---- the wheel of welfare

type Items = readonly (readonly [itemId: number, count: number])[];

export const askWheel = request(2139022, none);
/**
 * FactionWealPanel reads dialInfo by these same positions: blessing at 0, awards at 2, free draws
 * at 3.
 */
export const wheel = reply<readonly [blessing: number, unused1: null, awards: number, freeDraws: number]>(16819086);
export const askWins = request(2139023, none);
export const wins = reply<readonly [readonly (readonly [name: string, itemId: number, count: number])[]]>(16819087);
/** One or ten draws. */
export const turnWheel = request(2139024, tuple(int));
/** Cells count from 1. */
export const wheelTurned = reply<readonly [code: number, cells: readonly number[]]>(16819088);
export const claimBlessing = request(2139025, none);
export const blessingClaimed = reply<Code>(16819089);

// ---- skills

export const raiseSkill = request(2139030, tuple(int));
export const skillRaised = reply<Code>(16819094);

// ---- treasure boxes

export const BoxState = {
  found: 0,
  /** Waits for somebody who helps. */
  dug: 1,
  /** Opens by itself, in its time. */
  helped: 2,
  ready: 3,
} as const;
/**
 * The union of the four values 0 to 3. Type and constant share a name, so one import brings both.
 */
export type BoxState = (typeof BoxState)[keyof typeof BoxState];

/**
 * cost is a list of pairs, so it can name several items at once.
 */
export type TreasureBox = readonly [
  id: number,
  ownerId: number,
  quality: number,
  state: BoxState,
  ownerName: string,
  occ: number,
  headIcon: number,
  headFrame: number,
  /** When it is open, while somebody has helped. */
  end: number,
  helper: string,
  /** The clan has been asked for help. */
  hasAsked: boolean,
  cost: Items,
];

export const askBoxCounters = request(2139014, none);
/**
 * The count sits at index 3, behind three places that are not used.
 */
export const boxCounters = reply<readonly [unused0: null, unused1: null, unused2: null, helped: number]>(16819078);
export const askOwnBoxes = request(2139015, none);
export const ownBoxes = reply<readonly [readonly TreasureBox[]]>(16819079);
export const askBoxesToHelp = request(2139016, none);
export const boxesToHelp = reply<readonly [readonly TreasureBox[]]>(16819080);
export const digBox = request(2139033, tuple(int));
export const boxDug = reply<Code>(16819097);
export const askForHelp = request(2139034, tuple(int));
export const helpAsked = reply<Code>(16819098);
export const helpWithBox = request(2139035, tuple(int, int));
export const boxHelped = reply<Code>(16819099);
export const openBox = request(2139036, tuple(int));
/**
 * Rewards are bare pairs of item id and count; an ItemRecord, as FactionWealPanel builds it, has
 * two more places: [id, count, 0, null].
 */
export const boxOpened = reply<readonly [code: number, rewards: Items]>(16819100);
export const speedUpBox = request(2139037, tuple(int, int));
export const boxSpedUp = reply<Code>(16819101);
export const refreshBoxes = request(2139038, none);
export const boxesRefreshed = reply<Code>(16819102);

// ---- the clan's boss

export const askCopy = request(2139017, none);
/** How long the player can still fight there today. */
export const copyTime = reply<readonly [leftMs: number]>(16819081);
export const addCopyTime = request(2139018, tuple(int, int));
export const copyTimeAdded = reply<Code>(16819082);
/** 0 with copper, 1 with ingots. */
export const inspire = request(2139019, tuple(int));
export const inspired = reply<Code>(16819083);
/**
 * The first place is itself a pair, so copper is at index 1 and ingots at 2.
 */
export const inspirations =
  reply<readonly [shares: readonly [byLevel: number, byAll: number], copper: number, ingots: number]>(16819103);
export const askDamage = request(2139020, none);
/**
 * claimed is a list because rewards are claimed one at a time, each claimDamage carrying a single
 * number.
 */
export const damage = reply<readonly [dealt: number, level: number, claimed: readonly number[]]>(16819084);
export const claimDamage = request(2139021, tuple(int));
export const damageClaimed = reply<Code>(16819085);
