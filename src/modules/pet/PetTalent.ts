/*
 * Hands the inherited talent window the pets' controller and its settings for cancelling; the rest
 * is inherited.
 */
import type { CancelInfo } from "../common/alerts";
import { CompanionTalent } from "../companion/CompanionTalent";
import { PetCtrl } from "./PetCtrl";

export class PetTalent extends CompanionTalent {
  protected override readonly cancelInfo: CancelInfo = [null, null, true];

  protected get ctrl(): PetCtrl {
    return PetCtrl.instance;
  }
}
