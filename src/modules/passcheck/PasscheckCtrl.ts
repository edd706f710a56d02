/*
 * Carries the battle passes between the server and PassCheckModel. Setup subscribes to the answers
 * before it asks for the passes; each answer fills the model, refreshes the red points and then
 * tells the views to redraw. A claim notes its awards first, and the award window opens with them
 * once the server agrees.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { battlePasses } from "./battlePasses";
import * as messages from "./messages";
import { PassCheckModel } from "./PassCheckModel";

const AWARDS = 902321;
/**
 * Asked for at setup. 424001 and 424003 have no entry in battlePasses, so their data reaches the
 * model but checkRP doesn't look at them.
 */
const PASSES = [422001, 424001, 423001, 186001, 185001, 424003];

/** Asks for the battle passes and claims their awards. */
export class PasscheckCtrl extends BaseCtrl {
  static get instance(): PasscheckCtrl {
    return BaseCtrl.single(PasscheckCtrl);
  }

  /** What the claim that is on its way brings: the answer is nothing but a code. */
  private asked: readonly [passId: number, normal: ItemRecord[], extra: ItemRecord[]] | null = null;

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.battlePass, this, this.getTongXingZhengRes);
    channel.subscribe(messages.battlePassClaimed, this, this.getTongXingZhengRewardRes);
    channel.subscribe(messages.battlePassAwards, this, (update) => PassCheckModel.instance.updateActivityAward(update));
    for (const id of PASSES) this.getTongXingZhengReq([id]);
  }

  override redDotInit(): void {
    for (const { funcId, redPoint } of battlePasses) RedPointCtrl.instance.registerFuncIDProperty(funcId, redPoint);
  }

  getTongXingZhengReq(args: readonly [passId: number]): void {
    Channel.instance.publish(messages.askBattlePass, args);
  }

  getTongXingZhengRewardReq(args: readonly [passId: number]): void {
    const [passId] = args;
    // Must be worked out before the claim changes the states: dueOf counts only what is claimable,
    // and would find nothing once the awards are claimed.
    this.asked = [passId, ...PassCheckModel.instance.dueOf(passId)];
    Channel.instance.publish(messages.claimBattlePass, args);
  }

  private getTongXingZhengRes([progress, awards, hasToken, passId, end]: Replied<typeof messages.battlePass>): void {
    const model = PassCheckModel.instance;
    // Without progress in the answer, the record from before stays.
    if (progress) model.setActivityStats(passId, progress[0]);
    model.setActivityAwardStats(passId, awards);
    model.isOpenEx[passId] = hasToken;
    model.setActivityLimitTime(passId, end);
    model.checkRP();
    // Comes last, because the views read the level, awards, token and end from the model as soon
    // as they hear it.
    GlobalData.dispatcher.event("PASSCHECK_EVENT_ALLSTATE");
  }

  private getTongXingZhengRewardRes([code]: Replied<typeof messages.battlePassClaimed>): void {
    // A refused claim shows its error and opens no award window.
    if (code !== 0) {
      noticeError(code);
      return;
    }
    GlobalData.dispatcher.event("PASSCHECK_EVENT_AWARDGET");
    if (this.asked) WindowManager.instance.openDialog(AWARDS, this.asked);
    this.asked = null;
  }
}
