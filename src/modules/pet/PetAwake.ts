/*
 * Binds the shared awake dialog to the pets by giving it their controller.
 */
import { AwakeDialog } from "../companion/AwakeDialog";
import type { CompanionCtrl } from "../companion/CompanionCtrl";
import { ctrlOf, PETS } from "../companion/ctrls";

export class PetAwake extends AwakeDialog {
  protected get ctrl(): CompanionCtrl {
    return ctrlOf(PETS);
  }
}
