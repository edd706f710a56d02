/*
 * Pages through the free series, from stored level 51 up to the maximum in VipNewModel.
 */
import { VipPowersDialog } from "../vip/VipPowersDialog";
import { FREE_SERIES, VipNewModel } from "./VipNewModel";

export class VipNewAlert extends VipPowersDialog {
  protected readonly prefix = "VIP";
  protected readonly first = FREE_SERIES + 1;

  protected get last(): number {
    return VipNewModel.instance.maxVipLevel;
  }
}
