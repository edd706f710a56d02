/*
 * Connects the mailbox to the server: requests go out through Channel, and replies are written
 * into EmailModel. On setup and after each login it asks for the mailbox, fetches the mails whose
 * uuids the model hands back, and stores them as they arrive. Two flags in the model, getAttach
 * for taking and deleteEmail for deleting, keep a second request of the same kind from going out
 * before the first is answered.
 */
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { authenticated } from "../login/messages";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { EmailModel } from "./EmailModel";
import * as messages from "./messages";

const MAIL = 901755;
const NO_ROOM = 12002;

export class EmailCtrl extends BaseCtrl {
  static get instance(): EmailCtrl {
    return BaseCtrl.single(EmailCtrl);
  }

  /**
   * Subscribes before the first request, so that its reply finds a listener.
   */
  override setup(): void {
    Channel.instance
      .subscribe(messages.mailBox, this, this.boxArrived)
      .subscribe(messages.mails, this, this.mailsArrived)
      .subscribe(messages.mailStates, this, this.statesChanged)
      .subscribe(messages.mailTaken, this, this.taken)
      .subscribe(messages.mailsDeleted, this, this.mailsDeleted)
      .subscribe(messages.newMail, this, this.mailCame)
      .subscribe(messages.deletionAnswered, this, this.deletionAnswered)
      .subscribe(authenticated, this, this.connectedAgain);
    this.requestEmailCount();
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(MAIL, "emailRP");
  }

  requestEmailCount(): void {
    Channel.instance.publish(messages.askMails);
  }

  GetEmails(uuid: string): void {
    Channel.instance.publish(messages.fetchMail, [uuid]);
  }

  /**
   * Marks the mail in the model at once, without waiting for an answer.
   */
  readEmail(uuid: string): void {
    Channel.instance.publish(messages.readMail, [uuid]);
    EmailModel.instance.emailStateChange(uuid);
  }

  /** Takes what lies in one mail, unless another request is on its way. */
  getAward(uuid: string): void {
    const model = EmailModel.instance;
    if (model.getAttach) return;
    // isChoose and chooseUuid record that one particular mail is being taken; getAwardAll clears
    // isChoose instead.
    model.getAttach = model.isChoose = true;
    model.chooseUuid = uuid;
    Channel.instance.publish(messages.takeMail, [uuid]);
  }

  getAwardAll(): void {
    const model = EmailModel.instance;
    // Shares its flag with getAward, so taking one mail and taking all exclude each other.
    if (model.getAttach) return;
    model.getAttach = true;
    model.isChoose = false;
    Channel.instance.publish(messages.takeAll);
  }

  oneKeyDelete(): void {
    const model = EmailModel.instance;
    // Holds until deletionAnswered or a new login clears the flag; the list of deleted mails
    // doesn't clear it.
    if (model.deleteEmail) return;
    model.deleteEmail = true;
    Channel.instance.publish(messages.deleteMails);
  }

  private boxArrived([uuids]: readonly [readonly string[]]): void {
    // Sends one request for each uuid that the model returns, and none if it returns none.
    for (const uuid of EmailModel.instance.emailUuidUpdate(false, uuids)) this.GetEmails(uuid);
  }

  private mailsArrived([mails]: readonly [readonly messages.Mail[]]): void {
    EmailModel.instance.emailListUpdate(mails);
  }

  private statesChanged([changes]: Replied<typeof messages.mailStates>): void {
    EmailModel.instance.emailChangeAttach(changes);
  }

  private mailCame([mail]: readonly [messages.Mail]): void {
    EmailModel.instance.addUuidAndEmailData(mail);
  }

  private taken([code]: readonly [code: number]): void {
    const model = EmailModel.instance;
    // Cleared before the code is looked at, so a refusal also allows another try.
    model.getAttach = false;
    // On success isChoose keeps its value; only a failure resets it below.
    if (code === 0) return;
    // Full bags say so themselves.
    if (code !== NO_ROOM || canAddItemsByBagIdCount(model.getEmailUnRecevieItems())) noticeError(code);
    model.isChoose = false;
  }

  private mailsDeleted([uuids]: readonly [readonly string[]]): void {
    EmailModel.instance.emailDeleteChange(uuids);
    // An empty list means that nothing was deleted, and the player is told so.
    if (uuids.length === 0) SystemNoticeManager.instance.addNotice("没有可删除的邮件");
  }

  private deletionAnswered([code]: readonly [code: number]): void {
    EmailModel.instance.deleteEmail = false;
    if (code !== 0) noticeError(code);
  }

  /** What was asked over a lost line may never be answered. */
  private connectedAgain(): void {
    // Without this a flag set before the line broke could stay up, and every later take or delete
    // would return early.
    EmailModel.instance.getAttach = EmailModel.instance.deleteEmail = false;
    this.requestEmailCount();
  }
}
