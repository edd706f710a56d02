import { PartnerCtrl } from "../partner/PartnerCtrl";
import { PetCtrl } from "../pet/PetCtrl";
import type { CompanionCtrl } from "./CompanionCtrl";

/** How shared dialogs are told whose they are. */
export const PARTNERS = 1;
export const PETS = 2;

export const ctrlOf = (whose: number): CompanionCtrl => (whose === PETS ? PetCtrl.instance : PartnerCtrl.instance);
