/*
 * Carries partner requests to the server and hands the answers to the partner model. What all
 * companions share is inherited; added here are star-signs, story awards and the deeds of
 * awakening and refining. Replies that start with a code pass it to `noticeError`, and state
 * changes only through the model or by asking for the data again.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { ACTIVATED, SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { CompanionCtrl } from "../companion/CompanionCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { LEVEL_ROSE } from "../growthLine/successPictures";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import * as messages from "./messages";
import { PartnerModel } from "./PartnerModel";

const SHOWS_NEW_LOOKS = 517;

export class PartnerCtrl extends CompanionCtrl<messages.PartnerRecord> {
  static get instance(): PartnerCtrl {
    return BaseCtrl.single(PartnerCtrl);
  }

  get model(): PartnerModel {
    return PartnerModel.instance;
  }

  /**
   * Subscribes the partner-only replies, then lets the parent do its own setup.
   */
  override setup(): void {
    Channel.instance
      .subscribe(messages.fortunes, this, this.takeFortunes)
      .subscribe(messages.fortuneRaised, this, this.fortuneRaised)
      .subscribe(messages.storyAwardTaken, this, this.storyAwardTaken)
      .subscribe(messages.deedDone, this, this.deedDone);
    super.setup();
  }

  /**
   * Asks for everything the partner model holds: positions, partners, equipment, star-signs and
   * talents.
   */
  protected override askAll(): void {
    this.getGroupDataReq();
    this.getDataReq();
    this.getEquip();
    this.getPartnerFortune();
    this.getTalent();
  }

  /** The other growth systems count their costs anew as well. */
  protected override bagUpdateHandler(): void {
    super.bagUpdateHandler();
    GlobalData.dispatcher.event("MAGIC_WEAPON_UPDATE");
  }

  // ---- what is asked

  /** Partners stand only where their type fights. */
  setReq(id: number): void {
    Channel.instance.publish(messages.deployPartner, [id]);
  }

  getPartnerFortune(): void {
    Channel.instance.publish(messages.askFortunes, []);
  }

  /** Raises one star-sign or, with `isAuto`, all of the crest that can rise. */
  upPartnerFortune(crestId: number, slot: number, isAuto = false): void {
    const { model } = this;
    // An automatic raise needs any sign of the crest that can rise, the main one included; `slot`
    // plays no part in that check but is still sent. A single raise looks at just the given slot.
    const canRise = isAuto
      ? model.checkPartnerCanUpFortune(crestId)
      : model.checkPartnerCanUpFortuneSlot(crestId, slot);
    // The flag travels as 1 or 0. A raise that fails the check never reaches the server and ends
    // in a notice.
    if (canRise) Channel.instance.publish(messages.raiseFortune, [crestId, slot, isAuto ? 1 : 0]);
    else SystemNoticeManager.instance.addNotice("星纹激活/升阶条件不足", true);
  }

  TakePartnerStoryAwardReq(id: number, star: number): void {
    Channel.instance.publish(messages.takeStoryAward, [id, star]);
  }

  /** Awakens a partner or refines its core. */
  PartnerDoTypeReq(id: number, deed: (typeof messages.Deed)[keyof typeof messages.Deed]): void {
    Channel.instance.publish(messages.doDeed, [id, deed]);
  }

  // ---- what the server says

  protected override showActivated(id: number): void {
    // The display of a newly activated partner is held back until function 517 is open.
    if (FuncOpenModel.instance.getFuncIsOpen(SHOWS_NEW_LOOKS)) super.showActivated(id);
  }

  private takeFortunes(body: Replied<typeof messages.fortunes>): void {
    this.model.setPartnerFortuneRes(body);
  }

  private fortuneRaised(raised: messages.FortuneRaised): void {
    const [code, , , level, count] = raised;
    noticeError(code);
    // A failed raise leaves the model as it was.
    if (code !== 0) return;
    // The reply has only the sign's level and count. Its power and attributes, and signs the model
    // has no entry for yet, come with the full list asked for here.
    this.getPartnerFortune();
    this.model.setPartnerFortuneUpRes(raised);
    SuccessEffectCtrl.instance.play(LEVEL_ROSE);
    SuccessEffectCtrl.instance.play(level === 1 && count === 0 ? ACTIVATED : LEVEL_ROSE);
  }

  private storyAwardTaken([code]: Replied<typeof messages.storyAwardTaken>): void {
    noticeError(code);
    // The reply has no list of claimed awards, so the partners are asked for again, whatever the
    // code says.
    this.getDataReq();
  }

  /**
   * Reports the code and nothing else; a refined or awakened partner shows up once new partner
   * data reaches the model.
   */
  private deedDone([code]: Replied<typeof messages.deedDone>): void {
    noticeError(code);
  }

  // ---- what all companions have, by the names for partners

  readonly getPartnerEquip = this.getEquip;
}
