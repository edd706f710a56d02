/*
 * Points the shared awakening dialog at the controller registered for partners.
 */
import { AwakeDialog } from "../companion/AwakeDialog";
import type { CompanionCtrl } from "../companion/CompanionCtrl";
import { ctrlOf, PARTNERS } from "../companion/ctrls";

export class PartnerAwake extends AwakeDialog {
  protected get ctrl(): CompanionCtrl {
    return ctrlOf(PARTNERS);
  }
}
