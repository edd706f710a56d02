import type { RedPoint } from "../../base/GameEvents";
import type { CompanionCfg } from "../config/CompanionCfg";
import type { CompanionMessages, MemberHead } from "./messages";

type Events<Suffix extends string> = `PARTNER_${Suffix}` | `PET_${Suffix}`;
/** For attack, defence and support. */
export type PerPosition<Name extends string> = readonly [
  attack: `${Name}AtkRP`,
  defence: `${Name}DefRP`,
  support: `${Name}SupRP`,
];

/** What tells partners from pets: both are collected, raised star by star, stand at three positions and so on. */
export interface CompanionKind<M extends MemberHead = MemberHead> {
  readonly title: "伙伴" | "宠物";
  /** The function of the whole system. */
  readonly funcId: number;
  /** Those of its pages. */
  readonly functions: { readonly stars: number; readonly equips: number; readonly talents: number };
  readonly messages: CompanionMessages<M>;
  readonly cfg: { readonly instance: CompanionCfg };
  /** The sub-type of the items that activate them, which awakening takes as well. */
  readonly materials: number;
  /** What talents cost, by position. */
  readonly points: readonly [number, number, number];
  /** The global parameter with what it costs to forget them. */
  readonly resetCost: number;
  readonly events: {
    readonly positions: Events<"GROUP_DATA">;
    readonly members: Events<"LIST">;
    readonly equips: Events<"EQUIP">;
    readonly talents: Events<"TALENT_LIST">;
    readonly positionRaised: Events<"GROUP_UP_RES">;
    readonly starRaised: Events<"ACTIVE">;
    readonly equipRaised: Events<"EQUIP_UP">;
    readonly talentRaised: Events<"TALENT_UP">;
  };
  readonly redPoints: {
    readonly battle: RedPoint;
    readonly level: readonly RedPoint[];
    readonly active: readonly RedPoint[];
    readonly star: readonly RedPoint[];
    readonly equip: readonly RedPoint[];
    readonly talent: readonly RedPoint[];
  };
}

export const perPosition = <N extends string>(name: N): PerPosition<N> => [
  `${name}AtkRP`,
  `${name}DefRP`,
  `${name}SupRP`,
];

export const eventsOf = <P extends "PARTNER" | "PET">(prefix: P) =>
  ({
    positions: `${prefix}_GROUP_DATA`,
    members: `${prefix}_LIST`,
    equips: `${prefix}_EQUIP`,
    talents: `${prefix}_TALENT_LIST`,
    positionRaised: `${prefix}_GROUP_UP_RES`,
    starRaised: `${prefix}_ACTIVE`,
    equipRaised: `${prefix}_EQUIP_UP`,
    talentRaised: `${prefix}_TALENT_UP`,
  }) as const;

export const redPointsOf = (prefix: "partner" | "pet"): CompanionKind["redPoints"] => ({
  battle: `${prefix}BattleRP`,
  level: [`${prefix}UpLevelAttRP`, `${prefix}UpLevelDefRP`, `${prefix}UpLevelSupRP`],
  active: perPosition(`${prefix}Active`),
  star: perPosition(`${prefix}UpStar`),
  equip: perPosition(`${prefix}GodEquip`),
  talent: perPosition(`${prefix}Talent`),
});
