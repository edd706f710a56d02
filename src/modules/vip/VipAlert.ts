/*
 * Shows the powers dialog for SVIP levels, from 1 to the model's highest.
 */
import { VipModel } from "./VipModel";
import { VipPowersDialog } from "./VipPowersDialog";

export class VipAlert extends VipPowersDialog {
  protected readonly prefix = "SVIP";
  protected readonly first = 1;

  protected get last(): number {
    return VipModel.instance.maxVipLevel;
  }
}
