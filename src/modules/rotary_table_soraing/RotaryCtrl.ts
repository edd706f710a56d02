/*
 * Carries a wheel's requests to the server and its answers into the model. A subclass supplies the
 * messages and the model, so the same code serves several wheels. Requests return nothing; answers
 * come through the subscriptions made in setup, are stored in the model and then announced by the
 * model's own events.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { tellIfLeft } from "../bag/BagUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import type { Lucky, Note, WheelMessages, WheelState } from "./messages";
import type { RotaryModel } from "./RotaryModel";

/** Turns a treasure wheel. */
export abstract class RotaryCtrl extends BaseCtrl {
  protected abstract readonly messages: WheelMessages;
  protected abstract get model(): RotaryModel;

  override setup(): void {
    // Read here and not in a constructor, since a subclass's fields aren't set yet while the base
    // constructor runs.
    const { messages, model } = this;
    const channel = Channel.instance;
    const { dispatcher } = GlobalData;
    // The model sends the update event itself, unlike the answers below.
    channel.subscribe(messages.state, this, (state: WheelState) => model.update(state));
    channel.subscribe(messages.lucky, this, ([rows]: readonly [readonly Lucky[]]) => {
      model.svrBroadcastList = rows;
      dispatcher.event(model.events.lucky);
    });
    channel.subscribe(messages.record, this, ([notes]: readonly [readonly Note[]]) => {
      model.PayRewardNoteList = notes;
      dispatcher.event(model.events.record);
    });
    channel.subscribe(messages.drawn, this, this.drawn);
    // A claim's answer brings just a code; a milestone's new state has to come with a state
    // message.
    channel.subscribe(messages.claimed, this, ([code]: readonly [number]) => noticeError(code));
  }

  GetDuobaoInfo(): void {
    Channel.instance.publish(this.messages.ask);
  }

  GetDuobaoServerBroadcast(): void {
    Channel.instance.publish(this.messages.askLucky);
  }

  /** 0 draws once, 1 ten times. */
  DuobaoRun(kind: 0 | 1): void {
    Channel.instance.publish(this.messages.draw, [kind]);
  }

  GetDuobaoNotes(): void {
    Channel.instance.publish(this.messages.askRecord);
  }

  GetDuobaoReward(grade: number): void {
    Channel.instance.publish(this.messages.claim, [grade]);
  }

  /**
   * A refused draw leaves the former notes in place and sends no drawn event, so a waiting panel
   * is released by its own timer.
   */
  private drawn([code, notes, best]: readonly [number, readonly Note[], readonly number[]]): void {
    if (code !== 0) {
      noticeError(code);
      return;
    }
    // Both lists must be stored before the event, as the panel reads them while handling it.
    this.model.getNoteList = notes;
    this.model.getNoteListGj = best;
    GlobalData.dispatcher.event(this.model.events.drawn);
    tellIfLeft(this.model.events.drawn, notes);
  }
}
