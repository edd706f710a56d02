/*
 * Shows the rewards of a draw with one button that draws the same number again. It serves two
 * windows, and the number under which it was opened decides which ticket is counted and which
 * controller gets the next request.
 */
import { openLackPropAlert } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { DrawResult } from "../commonAlert/DrawResult";
import type { Prize } from "../commonAlert/openAlert";
import type { ItemRecord } from "../player/messages";
import { ActivityCizhouIdentifyGameCtrl } from "./ActivityCizhouIdentifyGameCtrl";
import { ActivityCizhouWishGameCtrl } from "./ActivityCizhouWishGameCtrl";
import { ActivityCizhouWishGameModel } from "./ActivityCizhouWishGameModel";

const STONES = 2691;

/** What stones or wishes have brought, with the way to go on. */
export class DrawGains extends DrawResult {
  protected override setOpenParam(param: unknown): void {
    // Opened without a parameter, it shows no rewards and a count of 0.
    const [count, rewards] = (param ?? [0, []]) as readonly [count: number, rewards: readonly Prize[]];
    const isStone = this.dialogId === STONES;
    const ticket = isStone
      ? ActivityCizhouIdentifyGameCtrl.instance.ticket
      : (ActivityCizhouWishGameModel.instance.bottles[0]?.cost[0]?.[0] ?? 0);
    // Runs at the tap, so it counts the tickets held by then. Each draw takes one ticket, so the
    // count is compared with them directly.
    const draw = (): void => {
      if (getPropCountById(ticket) < count) openLackPropAlert(ticket, 1);
      else if (isStone) ActivityCizhouIdentifyGameCtrl.instance.reqActivityGameDrawReward(0, count);
      else ActivityCizhouWishGameCtrl.instance.reqActivityGameBottleLottery(count);
    };
    const items = rewards.map(([id, each]): ItemRecord => [id, each, 0, null]);
    // The base dialog gets the rewards and a single button, whose cost is the ticket times the
    // count.
    super.setOpenParam([items, [{ label: `再来${count}次`, cost: [ticket, count], draw }]]);
  }
}
