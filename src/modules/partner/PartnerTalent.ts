/*
 * Points the shared talent page at the partners' controller; the rest is inherited.
 */
import { CompanionTalent } from "../companion/CompanionTalent";
import { PartnerCtrl } from "./PartnerCtrl";

export class PartnerTalent extends CompanionTalent {
  protected get ctrl(): PartnerCtrl {
    return PartnerCtrl.instance;
  }
}
