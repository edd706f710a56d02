/*
 * Adds the events and red points of partners and pets to the shared `GameEvents` module by
 * declaration merging. Everything here is a type, so nothing of it is left at run time. Each event
 * maps to the tuple of its arguments, and each red point to a boolean.
 */
import type { PartnerRecord } from "../partner/messages";
import type { PetRecord } from "../pet/messages";
import type { PerPosition } from "./CompanionKind";
import type { EquipRaised, StarRaised, TalentRaised } from "./messages";
import type { Equip, Position, Suit, Talents } from "./records";

/**
 * Five stems times four suffixes give twenty names, such as UpLevelAtk; `Points` then adds partner
 * or pet before and RP behind: partnerUpLevelAtkRP.
 */
type OfPositions = `${"UpLevel" | "Active" | "UpStar" | "GodEquip" | "Talent"}${"Atk" | "Att" | "Def" | "Sup"}`;
type Points = `${"partner" | "pet"}${"Battle" | OfPositions}RP` | PerPosition<"partnerFortune" | "petSkill">[number];

declare module "../../base/GameEvents" {
  interface GameEvents {
    PARTNER_GROUP_DATA: [positions: readonly Position[]];
    PARTNER_LIST: [partners: readonly PartnerRecord[]];
    PARTNER_EQUIP: [equips: readonly Equip[], suits: readonly Suit[]];
    PARTNER_TALENT_LIST: [nodes: Talents];
    /** A position has gained experience, once for each entry. */
    PARTNER_GROUP_UP_RES: [result: { readonly upList: readonly number[] }];
    PARTNER_ACTIVE: StarRaised;
    PARTNER_EQUIP_UP: EquipRaised;
    PARTNER_TALENT_UP: TalentRaised;
    PET_GROUP_DATA: [positions: readonly Position[]];
    /** The strongest first. */
    PET_LIST: [pets: readonly PetRecord[]];
    PET_EQUIP: [equips: readonly Equip[], suits: readonly Suit[]];
    PET_TALENT_LIST: [nodes: Talents];
    PET_GROUP_UP_RES: [result: { readonly upList: readonly number[] }];
    PET_ACTIVE: StarRaised;
    PET_EQUIP_UP: EquipRaised;
    PET_TALENT_UP: TalentRaised;
  }

  interface RedPoints extends Record<Points, boolean> {
    partnerAwaken: boolean;
    partnerLevelUp: boolean;
    petYokeRP: boolean;
  }
}
