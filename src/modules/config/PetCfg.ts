import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Pet = RowOf<"pet">;

const GRADE_ICONS = [
  "pet/icon_tiancheng.png",
  "pet/icon_benchu.png",
  "pet/icon_huasheng.png",
  "pet/icon_bianyi.png",
] as const;
/** Attack, defence, support. */
const GROUPS = [1, 2, 3];

/** Pets with their talents and stars. */
export class PetCfg {
  static get instance(): PetCfg {
    return accessor(PetCfg);
  }

  /** The icon for the power of a pet's skills. */
  static GetGradeIcon(petQuality: number, skillPower: number): string {
    const score = DataCfg.getCfgById("pet_score", petQuality)?.score ?? [];
    const grade = score.findIndex((threshold) => skillPower < threshold);
    const index = grade < 0 ? score.length - 1 : grade;
    return GRADE_ICONS[Math.min(Math.max(index, 0), GRADE_ICONS.length - 1)] ?? GRADE_ICONS[0];
  }

  private readonly pets = DataCfg.rows("pet");

  getCfgByShowId(showId: number): Pet | undefined {
    return this.pets.find((pet) => pet.showId === showId);
  }

  getCfgByOccId(occ: number): Pet | null {
    return DataCfg.getCfgById("pet", occ);
  }

  getCfgByName(name: string): Pet | undefined {
    return this.pets.find((pet) => pet.name === name);
  }

  /** Three lists: the pets that attack, defend and support. */
  getCfgPetsArr(): Pet[][] {
    return GROUPS.map((group) => this.pets.filter((pet) => pet.groupType === group));
  }

  /** The talent slots of the same three groups. */
  getCfgPetTalentArr(): number[][] {
    const talents = DataCfg.rows("pet_talent");
    return GROUPS.map((group) => [
      ...new Set(talents.filter((talent) => talent.groupType === group).map((talent) => talent.slotId)),
    ]);
  }

  /** A pet without a row for the star has no power there. */
  getHuanhuaCfgByIdAndLev(showId: number, star: number): RowOf<"pet_star"> | { readonly fighting: 0 } | null {
    const pet = this.getCfgByShowId(showId);
    return pet ? (DataCfg.getCfgByKeys("pet_star", pet.occ, star) ?? { fighting: 0 }) : null;
  }
}
