/*
 * Describes the data and the message ids by which a growth line talks with the server. Records are
 * tuples, so a value is known by its position alone, and moving an entry changes the meaning of
 * those after it. lineMessages counts both id ranges up from their first numbers: for the weapon,
 * raiseLook is 2098852 + 3 = 2098855 and lookRaised is 16779216 + 4 = 16779220.
 */
import { int, type MessageId, none, reply, request, tuple } from "../../net/message";
import type { AttrPair } from "../../utils/attr/attributes";

export type SkillRecord = readonly [skillId: number, level: number];
export type LookRecord = readonly [showId: number, star: number];
/**
 * The kind counts from 0 and matches the order of soulNames.
 */
export type SoulRecord = readonly [kind: number, level: number];

/** All that the server knows of a player's growth line. */
export type LineRecord = readonly [
  level: number,
  skills: readonly SkillRecord[],
  levelPower: number,
  /** 0 while none is worn. */
  shown: number,
  looks: readonly LookRecord[],
  lookPower: number,
  lookAttrs: readonly AttrPair[],
  souls: readonly SoulRecord[],
  soulPower: number,
  soulAttrs: readonly AttrPair[],
];

/** What a growth line says to the server and hears from it. */
export interface LineMessages {
  readonly askInfo: MessageId<null>;
  readonly feed: MessageId<null>;
  readonly raiseSkill: MessageId<readonly [skillId: number]>;
  readonly raiseLook: MessageId<readonly [showId: number]>;
  readonly showLook: MessageId<readonly [showId: number]>;
  readonly raiseSoul: MessageId<readonly [kind: number]>;
  /**
   * This and changed bring a whole record; the replies after them bring a code, and lookShown the
   * look as well.
   */
  readonly info: MessageId<LineRecord>;
  readonly changed: MessageId<LineRecord>;
  readonly fed: MessageId<readonly [code: number]>;
  readonly skillRaised: MessageId<readonly [code: number]>;
  readonly lookRaised: MessageId<readonly [code: number]>;
  readonly lookShown: MessageId<readonly [code: number, shown: number]>;
  readonly soulRaised: MessageId<readonly [code: number]>;
}

/** Every line has six requests and seven replies in a row. */
export const lineMessages = (ask: number, hear: number): LineMessages => ({
  askInfo: request(ask, none),
  feed: request(ask + 1, none),
  raiseSkill: request(ask + 2, tuple(int)),
  raiseLook: request(ask + 3, tuple(int)),
  showLook: request(ask + 4, tuple(int)),
  raiseSoul: request(ask + 5, tuple(int)),
  info: reply(hear),
  changed: reply(hear + 1),
  fed: reply(hear + 2),
  skillRaised: reply(hear + 3),
  lookRaised: reply(hear + 4),
  lookShown: reply(hear + 5),
  soulRaised: reply(hear + 6),
});
