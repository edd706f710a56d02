/*
 * Names the five pet tables for CompanionCfg and adds the lookups that pets need. The methods that
 * take a star row expect the caller to have found it, and turn null into 0 or an empty list.
 * Lookups by showId or name scan the pets and give the first match.
 */
import type { RowOf } from "../../../content/table";
import type { AttrPair } from "../../utils/attr/attributes";
import { accessor } from "./accessor";
import { CompanionCfg, type MemberStar, type SkillOfStar } from "./CompanionCfg";
import { DataCfg } from "./DataCfg";

type Pet = RowOf<"pet">;

const GRADE_ICONS = [
  "pet/icon_tiancheng.png",
  "pet/icon_benchu.png",
  "pet/icon_huasheng.png",
  "pet/icon_bianyi.png",
] as const;

/** Pets with their talents and stars. */
export class PetCfg extends CompanionCfg {
  static get instance(): PetCfg {
    return accessor(PetCfg);
  }

  /** The icon for the power of a pet's skills. */
  static GetGradeIcon(petQuality: number, skillPower: number): string {
    const score = DataCfg.getCfgById("pet_score", petQuality)?.score ?? [];
    // The comparison is strict: with thresholds 100, 200 and 300, a power of 150 gives index 1 and
    // 200 gives index 2.
    const grade = score.findIndex((threshold) => skillPower < threshold);
    // A power that reaches the last threshold stays in the last grade. An empty score list gives
    // -1 here, which the clamp below lifts to 0.
    const index = grade < 0 ? score.length - 1 : grade;
    return GRADE_ICONS[Math.min(Math.max(index, 0), GRADE_ICONS.length - 1)] ?? GRADE_ICONS[0];
  }

  readonly getCfgPetsArr = () => this.membersArr;
  readonly getCfgPetTalentArr = () => this.talentArr;
  private readonly pets = DataCfg.rows("pet");

  constructor() {
    super({
      members: "pet",
      stars: "pet_star",
      levels: "pet_position_level",
      equips: "pet_equip",
      talents: "pet_talent",
    });
  }

  override getStarCfg(occ: number, star: number): RowOf<"pet_star"> | null {
    return DataCfg.getCfgByKeys("pet_star", occ, star);
  }

  /**
   * The row's values count as they stand, without multiplying by the star.
   */
  getSkinAttr(row: MemberStar | null): readonly AttrPair[] {
    return row?.attrs ?? [];
  }

  getSkinPower(row: MemberStar | null): number {
    return row?.fighting ?? 0;
  }

  getSkillOfStar(row: MemberStar | null): number {
    return row?.skill[0] ?? 0;
  }

  /** A skill that several stars name comes with the first of them. */
  getSkillList(occ: number): SkillOfStar[] {
    const rows = DataCfg.rows("pet_star").filter((row) => row.occ === occ && row.skill.length > 0);
    const skills = [...new Set(rows.map(({ skill: [id = 0] }) => id))];
    // Taking the minimum makes row order irrelevant: a skill on stars 5 and 2 is listed with 2.
    return skills.map((id) => [id, Math.min(...rows.filter(({ skill }) => skill[0] === id).map(({ star }) => star))]);
  }

  getCfgByShowId(showId: number): Pet | undefined {
    return this.pets.find((pet) => pet.showId === showId);
  }

  getCfgByName(name: string): Pet | undefined {
    return this.pets.find((pet) => pet.name === name);
  }

  /** A pet without a row for the star has no power there. */
  getHuanhuaCfgByIdAndLev(showId: number, star: number): RowOf<"pet_star"> | { readonly fighting: 0 } | null {
    // Stars are keyed by occ, so the showId has to be turned into a pet first. Null means that no
    // pet has this showId.
    const pet = this.getCfgByShowId(showId);
    return pet ? (DataCfg.getCfgByKeys("pet_star", pet.occ, star) ?? { fighting: 0 }) : null;
  }
}
