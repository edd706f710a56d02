/*
 * Follows a questionnaire from offer to reward. The server's offer sets the id, check code and
 * rewards, WenJuan_Alert opens it, and SDKManager.onAsked leads to the claim. When the claim
 * succeeds the id is emptied, and with it hasWenjuan, on which the rest of the game relies through
 * wenjuanFacts.
 */
import { GlobalData } from "../../base/GlobalData";
import { SDKManager } from "../../base/platform/SDKManager";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { formatItemData } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { wenjuanFacts } from "./facts";
import * as messages from "./messages";

const QUESTIONNAIRE = 77000;
const GAINS = 212;
const CLAIMED = 1;

/** Questions that the player answers outside the game, for a reward. */
export class WenjuanCtrl extends BaseCtrl {
  static get instance(): WenjuanCtrl {
    return BaseCtrl.single(WenjuanCtrl);
  }

  /** "" while there is none. */
  wenjuanID = "";
  checkID = "";
  items: readonly (readonly [itemId: number, count: number])[] = [];
  getList: readonly (readonly [id: string, claimed: number])[] = [];

  get hasWenjuan(): boolean {
    return this.wenjuanID !== "";
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.questionnaireStates, this, this.onRepData)
      .subscribe(messages.questionnaireClaimed, this, this.onRepAward)
      .subscribe(messages.questionnaireOffered, this, this.QuestionInfoData);
    // The fact is replaced by a function, not a value, so it follows wenjuanID as it changes.
    wenjuanFacts.hasWenjuan = () => this.hasWenjuan;
    SDKManager.onAsked = () => this.reqAward();
    this.wenjuanID = "";
    // Asked only after the three subscriptions above, so that handlers are in place when the
    // answers come.
    this.reqData();
  }

  reqData(): void {
    Channel.instance.publish(messages.askQuestionnaires);
  }

  /** The player is back from the questions. */
  reqAward(): void {
    // Nothing is sent when there is no questionnaire or the list marks this one as claimed.
    const isClaimed = this.getList.some(([id, claimed]) => id === this.wenjuanID && claimed === CLAIMED);
    if (this.hasWenjuan && !isClaimed) Channel.instance.publish(messages.claimQuestionnaire, [this.wenjuanID]);
  }

  private onRepData([states]: Replied<typeof messages.questionnaireStates>): void {
    this.getList = states;
  }

  private QuestionInfoData([id, checkCode, isOffered, rewards]: Replied<typeof messages.questionnaireOffered>): void {
    this.wenjuanID = isOffered ? id : "";
    // A withdrawn offer keeps the old check code; the empty wenjuanID alone marks that there is
    // none.
    if (isOffered) this.checkID = checkCode;
    this.items = rewards ?? [];
    GlobalData.dispatcher.event("LEFT_TOP_FUNCBTN_REFESH");
  }

  private onRepAward([code]: readonly [code: number]): void {
    // On failure the id stays, so the claim can be sent again.
    if (code !== 0) {
      noticeError(code);
      return;
    }
    // Emptied before the refresh event, so that whoever then asks hasWenjuan gets false.
    this.wenjuanID = "";
    WindowManager.instance.closeByActionId(QUESTIONNAIRE);
    // The rewards shown come from the offer, since the reply has only a code; items must therefore
    // not be cleared above.
    WindowManager.instance.open(GAINS, [formatItemData(this.items)]);
    GlobalData.dispatcher.event("LEFT_TOP_FUNCBTN_REFESH");
  }
}
