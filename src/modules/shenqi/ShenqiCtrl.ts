/*
 * Carries requests about the shenqi records and their fragments to the server and passes the
 * replies on to the model, to the notices or to the dialog of new things. The lists of records and
 * fragments go to the model unchanged, while replies with a code report how a request went. Setup
 * subscribes first and then asks for the records once.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { ShenqiCfg } from "../config/ShenqiCfg";
import { registerShowcase, showNewAppearance } from "../growthDialogs/showcases";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { bookPicture } from "./bookPicture";
import * as messages from "./messages";
import { ShenqiModel } from "./ShenqiModel";

const RECORDS = 123;
/** How the dialog of new things calls them. */
const KIND = 11;

export class ShenqiCtrl extends BaseCtrl {
  static get instance(): ShenqiCtrl {
    return BaseCtrl.single(ShenqiCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.fragmentPlaced, this, this.getFragmentReply)
      .subscribe(messages.records, this, this.ShenqiReply)
      .subscribe(messages.recordActivated, this, this.activateShenQiReply)
      .subscribe(messages.fragments, this, this.updateFragmentList)
      .subscribe(messages.rewardTaken, this, this.giveShenQiAwardReply);
    // Lets the shared dialog find what to show for an id of this kind. An id without a row gives
    // back that missing row. With a book of 0 or less there is no name or picture, and the
    // exterior stands alone.
    registerShowcase(KIND, (id) => {
      const row = ShenqiCfg.instance.getCfgById(id);
      return (
        row && {
          exterior: row.showId,
          thing: row.book > 0 ? { name: row.name, icon: bookPicture(row.book) } : undefined,
        }
      );
    });
    // Comes after the subscriptions, so that the reply finds its handler.
    this.getShenQiInfo();
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(RECORDS, "shenqiRP");
  }

  getShenQiInfo(): void {
    Channel.instance.publish(messages.askRecords);
  }

  /**
   * The id stays wrapped in a tuple, the form in which the message is published.
   */
  equipFragment(fragment: readonly [itemId: number]): void {
    Channel.instance.publish(messages.placeFragment, fragment);
  }

  activateShenQi(): void {
    Channel.instance.publish(messages.activateRecord);
  }

  GetShenqiReward(ids: readonly [id: number]): void {
    Channel.instance.publish(messages.takeReward, ids);
  }

  // ---- what the server says

  private getFragmentReply([code]: Replied<typeof messages.fragmentPlaced>): void {
    noticeError(code);
  }

  private ShenqiReply(records: Replied<typeof messages.records>): void {
    ShenqiModel.instance.getShenQiInfoReply(records);
  }

  /** The new record has come before: it is the last one. */
  private activateShenQiReply([code]: Replied<typeof messages.recordActivated>): void {
    // With three records in the model the id shown is 2. This holds as long as ids count from 0 in
    // the order of the records, since the showcase looks up its row by that id.
    if (code === 0) showNewAppearance(ShenqiModel.instance.shenqi.length - 1, KIND);
    else noticeError(code);
  }

  private updateFragmentList(fragments: Replied<typeof messages.fragments>): void {
    ShenqiModel.instance.updateFragmentList(fragments);
  }

  /**
   * The code goes to noticeError even when it is 0, unlike the reply to an activation. Listeners
   * of SHENQI_JIHUO hear of a success and nothing else, and the event carries no id, so they have
   * to read the state for themselves.
   */
  private giveShenQiAwardReply([code]: Replied<typeof messages.rewardTaken>): void {
    noticeError(code);
    if (code === 0) GlobalData.dispatcher.event("SHENQI_JIHUO");
  }
}
