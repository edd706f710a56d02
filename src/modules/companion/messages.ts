import type { Value } from "../../net/codec";
import { int, listOf, type MessageId, none, orNull, reply, request, tuple } from "../../net/message";
import type { AttrPair } from "../../utils/attr/attributes";

export type PositionEntry = readonly [
  groupType: number,
  level: number,
  unused: null,
  exp: number,
  /** Who stands there; 0 for nobody. */
  member: number,
  power: number,
  skills: readonly (readonly [skillId: number, level: number])[] | null,
  attrs: readonly AttrPair[],
];

/** What partners and pets have in common at the head of their records. */
export type MemberHead = readonly [
  id: number,
  star: number,
  power: number,
  attrs: readonly AttrPair[],
  ...own: readonly Value[],
];

export type EquipEntry = readonly [
  occ: number,
  slot: number,
  star: number,
  /** Items paid toward the next star. */
  count: number,
  power: number,
  attr: readonly AttrPair[],
  actAttr: readonly AttrPair[],
];

/** Once every slot of a member is active, the lowest star of its slots. */
export type SuitEntry = readonly [
  occ: number,
  star: number,
  attr: readonly AttrPair[],
  skill: readonly number[],
  power: number,
];

export type TalentEntry = readonly [slotId: number, level: number, power: number, skill: readonly number[]];
export type Points = readonly (readonly [itemId: number, count: number])[];

/** What partners and pets say to the server, and what they hear from it. */
export interface CompanionMessages<M extends MemberHead = MemberHead> {
  readonly askPositions: MessageId<null>;
  readonly askMembers: MessageId<null>;
  /** `auto` 1 fills the whole level. */
  readonly raisePosition: MessageId<readonly [type: number, auto: number]>;
  /** Activation or the next star; awakening materials go as a list of items, one for each piece. */
  readonly raiseStar: MessageId<readonly [id: number, materials: readonly number[] | null]>;
  readonly askEquips: MessageId<readonly []>;
  /** Slot 0 feeds every slot. */
  readonly raiseEquip: MessageId<readonly [id: number, slot: number]>;
  readonly askTalents: MessageId<readonly []>;
  readonly raiseTalent: MessageId<readonly [slotId: number]>;
  readonly resetTalents: MessageId<readonly [type: number]>;

  readonly positions: MessageId<readonly [positions: readonly PositionEntry[]]>;
  readonly members: MessageId<MembersBody<M>>;
  /** The experience of each payment; a lucky one stands there twice. */
  readonly positionRaised: MessageId<readonly [code: number, gains: readonly number[]]>;
  readonly deployed: MessageId<readonly [code: number]>;
  readonly starRaised: MessageId<StarRaised>;
  readonly equips: MessageId<readonly [equips: readonly EquipEntry[], suits: readonly SuitEntry[]]>;
  readonly equipRaised: MessageId<EquipRaised>;
  readonly talents: MessageId<readonly [nodes: readonly TalentEntry[], points: Points]>;
  readonly talentRaised: MessageId<TalentRaised>;
  readonly talentsReset: MessageId<readonly [code: number]>;
}

/** Pets tell their egg too: 1 once it has hatched. */
export type MembersBody<M extends MemberHead> =
  readonly [members: readonly M[]] | readonly [members: readonly M[], hatched: number];
export type StarRaised = readonly [code: number, id: number, star: number];
export type EquipRaised = readonly [code: number, id: number, slot: number, star: number, count: number];
export type TalentRaised = readonly [code: number, slotId: number, level: number];

/** The requests from `ask` on, those of the talents from `askTalents` on, and the replies from two ids on as well. */
export const companionMessages = <M extends MemberHead>(
  ask: number,
  askTalents: number,
  hear: number,
  hearTalents: number,
): CompanionMessages<M> => ({
  askPositions: request(ask, none),
  askMembers: request(ask + 1, none),
  raisePosition: request(ask + 2, tuple(int, int)),
  raiseStar: request(ask + 4, tuple(int, orNull(listOf(int)))),
  askEquips: request(ask + 6, tuple()),
  raiseEquip: request(ask + 7, tuple(int, int)),
  askTalents: request(askTalents, tuple()),
  raiseTalent: request(askTalents + 1, tuple(int)),
  resetTalents: request(askTalents + 2, tuple(int)),
  positions: reply(hear),
  members: reply(hear + 1),
  positionRaised: reply(hear + 2),
  deployed: reply(hear + 3),
  starRaised: reply(hear + 4),
  equips: reply(hear + 6),
  equipRaised: reply(hear + 7),
  talents: reply(hearTalents),
  talentRaised: reply(hearTalents + 1),
  talentsReset: reply(hearTalents + 2),
});
