/*
 * Lists the prizes in the first bag's pool with their odds, worked out by oddsOf with DECIMALS. No
 * best prizes are passed in and only the first group that comes back is shown; without one the
 * list is empty.
 */
import { OddsItem } from "../commonAlert/OddsRow";
import { oddsOf } from "../commonAlert/odds";
import { ActivityCizhouWishGameModel } from "./ActivityCizhouWishGameModel";
import { ActivityCizhouWishAllRewardDialogUI } from "./ui/ActivityCizhouWishAllRewardDialogUI";

const DECIMALS = 1;

/** All that a wish can bring, and how likely. */
export class ActivityCizhouWishAllRewardDialog extends ActivityCizhouWishAllRewardDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.listReward.cell = OddsItem;
  }

  protected override setOpenParam(): void {
    const [first] = ActivityCizhouWishGameModel.instance.bottles;
    const [group] = oddsOf({ bigaward: [], pool: first?.pool ?? [] }, DECIMALS);
    this.listReward.array = group?.odds ?? [];
  }
}
