/*
 * Keeps for each pet its refining level, the levels of its four pill kinds and its skill level,
 * and decides what can be refined, eaten or learnt. setPets replaces everything, sets the red
 * points and then fires the events for the views. A pet that the server didn't list counts as zero
 * throughout. The rules also read the configuration, the bag and pet stars, so check has to run
 * again when the bag or the pet list changes.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { PetModel } from "../pet/PetModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { RefinedPet } from "./messages";

export type Pill = RowOf<"pet_danyao">;
const REFINING = 902265;
export const PILLS = [1, 2, 3, 4] as const;

/** The levels to which pets were refined, and what pills have made of them. */
export class RefiningModel {
  static get instance(): RefiningModel {
    return ModulesUtil.getInstance(RefiningModel);
  }

  private pets = new Map<number, RefinedPet>();

  redDotInit(): void {
    for (const name of ["petLevelUp", "petDanyao"] as const) {
      RedPointCtrl.instance.registerFuncIDProperty(REFINING, name);
    }
  }

  setPets(pets: readonly RefinedPet[]): void {
    // Keyed by the first entry, the pet's id. The message is taken as the full list: a pet left
    // out falls back to zeros.
    this.pets = new Map(pets.map((pet) => [pet[0], pet]));
    this.check();
    GlobalData.dispatcher.event("PET_ACTIVITY_LV_UPDATE");
    GlobalData.dispatcher.event("PET_ACTIVITY_DAN_UPDATE");
  }

  getLv(petId: number): number {
    return this.pets.get(petId)?.[1] ?? 0;
  }

  pillLevel(petId: number, index: number): number {
    // Kinds are counted from 1 and the array from 0.
    return this.pets.get(petId)?.[2][index - 1] ?? 0;
  }

  getSkillLv(petId: number): number {
    return this.pets.get(petId)?.[3] ?? 0;
  }

  pillOf(petId: number, index: number): Pill | null {
    return DataCfg.getCfgByKeys("pet_danyao", petId, index);
  }

  /** How many pills of a kind the next level of the skill asks for. */
  neededPills(petId: number, index: number): number {
    // A running total and not an extra amount: with a blessing of 5 the first skill level needs 5
    // and the second 10.
    return (this.getSkillLv(petId) + 1) * (this.pillOf(petId, index)?.blessing ?? 0);
  }

  isTop(petId: number): boolean {
    // The highest skill level stands in the row of pill kind 1. A pet without that row counts as
    // at the top, which also keeps canLearn false.
    return this.getSkillLv(petId) >= (this.pillOf(petId, 1)?.level ?? 0);
  }

  canLearn(petId: number): boolean {
    // All four kinds have to reach their mark; one that lags holds the skill back.
    return !this.isTop(petId) && PILLS.every((i) => this.pillLevel(petId, i) >= this.neededPills(petId, i));
  }

  /**
   * The level stays below both the row's limit and the pet's star. At star 3 a pet stops at level
   * 3 even if the limit is 10, and a pet with no star can't start.
   */
  canRefine(petId: number): boolean {
    const row = DataCfg.getCfgById("pet_lianhua", petId);
    const [item = 0, count = 0] = row?.actItem ?? [];
    const level = this.getLv(petId);
    return (
      !!row && level < row.LvLimit && level < PetModel.instance.getPetStar(petId) && getPropCountById(item) >= count
    );
  }

  /** A pill is of use as long as the skill can still grow by it. */
  canEat(petId: number, index: number): boolean {
    const pill = this.pillOf(petId, index);
    if (!pill || PetModel.instance.getPetStar(petId) === 0) return false;
    // The cap is what the highest skill level asks for: a blessing of 5 and 4 levels give 20, and
    // from 20 on the pill is no longer offered.
    const isUseful = this.pillLevel(petId, index) < pill.blessing * (this.pillOf(petId, 1)?.level ?? 0);
    return isUseful && getPropCountById(pill.items[0]?.[0] ?? 0) > 0;
  }

  /** What its refining and its pills are worth. */
  mathFight(_kind: number, petId: number): number {
    const row = DataCfg.getCfgById("pet_lianhua", petId);
    // A skill level weighs twice a refining level: with fighting 100, level 3 and skill 2 this
    // gives 100 * (3 + 4) = 700. The kind isn't used.
    return (row?.fighting ?? 0) * (this.getLv(petId) + 2 * this.getSkillLv(petId));
  }

  /**
   * A dot lights as soon as one pet in the table qualifies; the pill dot covers both eating and
   * learning.
   */
  check(): void {
    const ids = DataCfg.rows("pet_lianhua").map(({ occ }) => occ);
    const points = RedPointCtrl.instance;
    points.setRPProperty(
      "petLevelUp",
      ids.some((id) => this.canRefine(id)),
    );
    points.setRPProperty(
      "petDanyao",
      ids.some((id) => this.canLearn(id) || PILLS.some((i) => this.canEat(id, i))),
    );
  }
}
