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

type Code = readonly [code: number];

// ---- joining

/** 0 applies, 1 withdraws. */
export const joinClan = request(2139002, tuple(int, int));
export const clanJoined = reply<Code>(16819066);
export const askApplicants = request(2139003, none);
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
export const clan = reply<readonly [base: ClanBase | null, governor: Member | null]>(16819075);
export const askMembers = request(2139012, none);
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
