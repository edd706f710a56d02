import type { RowOf } from "../../../content/table";
import type { AttrPair } from "../../utils/attr/attributes";
import { groupBy } from "../../utils/collections/indexes";
import { DataCfg } from "./DataCfg";

export type Member = RowOf<"partner" | "pet">;
export type MemberStar = RowOf<"partner_star" | "pet_star">;
export type PositionLevel = RowOf<"partner_level" | "pet_position_level">;
export type DivineEquip = RowOf<"partner_equip" | "pet_equip">;
export type CompanionTalent = RowOf<"partner_talent" | "pet_talent">;
export type SkillOfStar = readonly [skillId: number, star: number];

/** Attack, defence, support. */
export const POSITIONS = [1, 2, 3] as const;

interface Tables {
  readonly members: "partner" | "pet";
  readonly stars: "partner_star" | "pet_star";
  readonly levels: "partner_level" | "pet_position_level";
  readonly equips: "partner_equip" | "pet_equip";
  readonly talents: "partner_talent" | "pet_talent";
}

/** Everything of one type; rows without one stand beside the system. */
const inGroups = <T extends { readonly groupType: number }>(rows: readonly T[]): T[][] =>
  POSITIONS.map((type) => rows.filter(({ groupType }) => groupType === type));

/** The tables of partners or of pets. */
export abstract class CompanionCfg {
  /** By position type from 1, in lists from 0. */
  readonly membersArr: readonly (readonly Member[])[];
  /** The slots of the talent trees in the same order. */
  readonly talentArr: readonly (readonly number[])[];
  private readonly slots: ReadonlyMap<number, readonly DivineEquip[]>;

  constructor(private readonly tables: Tables) {
    this.membersArr = inGroups<Member>(DataCfg.rows(tables.members));
    const talents: readonly CompanionTalent[] = DataCfg.rows(tables.talents);
    this.talentArr = inGroups(talents).map((rows) => [...new Set(rows.map(({ slotId }) => slotId))]);
    this.slots = groupBy<number, DivineEquip>(DataCfg.rows(tables.equips), ({ occ }) => occ);
  }

  getCfgByOccId(occ: number): Member | null {
    return DataCfg.getCfgById(this.tables.members, occ);
  }

  getStarCfg(occ: number, star: number): MemberStar | null {
    return DataCfg.getCfgByKeys(this.tables.stars, occ, star);
  }

  getLevelCfg(type: number, level: number): PositionLevel | null {
    return DataCfg.getCfgByKeys(this.tables.levels, type, level);
  }

  getEquipCfg(occ: number, slot: number): DivineEquip | null {
    return DataCfg.getCfgByKeys(this.tables.equips, occ, slot);
  }

  getEquipCfgs(occ: number): readonly DivineEquip[] {
    return this.slots.get(occ) ?? [];
  }

  getTalentCfg(slotId: number, level: number): CompanionTalent | null {
    return DataCfg.getCfgByKeys(this.tables.talents, slotId, level);
  }

  getTopTalentLevel(slotId: number): number {
    let level = 0;
    while (this.getTalentCfg(slotId, level + 1)) level++;
    return level;
  }

  /** What a member gives at a star, as its row has it. */
  abstract getSkinAttr(row: MemberStar | null, star: number): readonly AttrPair[];

  abstract getSkinPower(row: MemberStar | null, star: number): number;

  /** The skill that a star brings; 0 for none. */
  abstract getSkillOfStar(row: MemberStar | null, star: number): number;

  /** All skills of a member with the stars that bring them, in their order. */
  abstract getSkillList(occ: number): SkillOfStar[];
}
