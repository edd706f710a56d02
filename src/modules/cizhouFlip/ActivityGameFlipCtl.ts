/*
 * Carries the card game's requests to the server and its answers back to the model and the panel.
 * A board or a plain flip goes into the model first, and a second later an event lets the panel
 * turn the next card. A flip that finds the big reward takes another path: it leaves the model
 * alone, shows the reward dialog and then the gains, and the new state comes with a later board.
 * Refused requests show an error, and a refused flip also tells the panel to stop.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { summed } from "../../utils/summed";
import type { ActivityBigRewardShowDialogInfo } from "../activity_cizhou/rewardDialogs";
import { BaseCtrl } from "../common/BaseCtrl";
import { formatItemData } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ActivityGameFlipModel } from "./ActivityGameFlipModel";
import * as messages from "./messages";

/**
 * Window ids. The panel uses the same numbers for the choice and the gains, so both files must
 * change together.
 */
const [CHOICE, BIG_REWARD, GAINS] = [2671, 2673, 212];
/**
 * TIMES is the key of a parameter with two numbers, read in celebrate. NEXT_MS is the pause before
 * the next automatic turn, long enough to see the last one.
 */
const [TIMES, NEXT_MS] = [140007, 1000];

/** Turns cards of the board, as the server knows them. */
export class ActivityGameFlipCtl extends BaseCtrl {
  static get instance(): ActivityGameFlipCtl {
    return BaseCtrl.single(ActivityGameFlipCtl);
  }

  override setup(): void {
    // The handlers are in place before the board is asked for, so that its answer finds them.
    Channel.instance
      .subscribe(messages.board, this, this.boardTold)
      .subscribe(messages.bigChosen, this, this.bigChosen)
      .subscribe(messages.flipped, this, this.flipped);
    this.askBoard();
  }

  override redDotInit(): void {
    ActivityGameFlipModel.instance.redDotInit();
  }

  askBoard(): void {
    Channel.instance.publish(messages.askBoard);
  }

  welfareWallChosseBigRewardReq(itemId: number): void {
    Channel.instance.publish(messages.chooseBig, [itemId]);
  }

  /**
   * With isAuto set, the currency may pay for missing cost items; it is the state of the panel's
   * buying box and has nothing to do with automatic turning.
   */
  welfareWallSmashingReq(index: number, isAuto: boolean): void {
    Channel.instance.publish(messages.flip, [index, isAuto]);
  }

  /** It comes anew when the line is back, and no reply to what was asked before. */
  private boardTold(board: messages.Board): void {
    ActivityGameFlipModel.instance.updateWallPnlInfo(board);
    timer.after(NEXT_MS, this, this.goOn);
  }

  /** However many cards were turned meanwhile, only one follows by itself. */
  private goOn(): void {
    GlobalData.dispatcher.event("ActivityMiniGame_FlipNormalReward");
  }

  /**
   * The choice window is closed only on success, so after a refusal the player can pick again. The
   * chosen reward itself is not stored here; it is read from the board record.
   */
  private bigChosen([code]: readonly [code: number]): void {
    if (code !== 0) {
      noticeError(code);
      return;
    }
    WindowManager.instance.close(CHOICE);
    SystemNoticeManager.instance.addNotice("本层大奖已选中");
  }

  private flipped([code, cells, isBig]: Replied<typeof messages.flipped>): void {
    if (code !== 0) {
      noticeError(code);
      GlobalData.dispatcher.event("ActivityMiniGame_FlipRefused");
      return;
    }
    if (isBig) {
      this.celebrate(cells);
      return;
    }
    // Only the newly opened cells arrive here and are added to those known, unlike boardTold,
    // which replaces the whole record.
    ActivityGameFlipModel.instance.updateWallInfo(cells);
    timer.after(NEXT_MS, this, this.goOn);
  }

  private celebrate(cells: readonly messages.OpenCell[]): void {
    // The defaults hold both when the parameter is missing and when it has fewer than two numbers.
    const [closeCD = 5, shownMs = 0] = BlendCfg.instance.getIntParam(TIMES) ?? [];
    const [id, count] = ActivityGameFlipModel.instance.bigReward ?? [0, 0];
    const info: ActivityBigRewardShowDialogInfo = {
      desc: "同时获得全部剩余奖励",
      bigReward: [id, count, 0, null],
      closeCD,
      // Runs when the reward dialog calls it, so the gains open after it and not on top of it.
      // Closing the gains is what lets the panel move on.
      closeHandler: () => WindowManager.instance.open(GAINS, [gainsOf(cells), null, shownMs]),
    };
    // Sent before the dialog opens, so the panel is already holding back the next layer while the
    // dialogs are up.
    GlobalData.dispatcher.event("ActivityMiniGame_FlipBigReward", [cells]);
    WindowManager.instance.openDialog(BIG_REWARD, [info]);
  }
}

/** Up to a whole board at once: equal things are one. */
function gainsOf(cells: readonly messages.OpenCell[]) {
  // Cells without an item are dropped before the rest are summed.
  return formatItemData(summed(cells.flatMap(([, item]) => (item ? [item] : []))));
}
