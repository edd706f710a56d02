/*
 * Carries rune traffic between the server and the rest of the game. Incoming rune states go into
 * RuneModel, whose save tells the views, while results of single actions become events or error
 * notices. The sending methods keep no state, but inlay takes its slot from the model, so that
 * must be set first.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { RuneModel } from "./RuneModel";

const RUNES = 163;

export class RuneCtrl extends BaseCtrl {
  static get instance(): RuneCtrl {
    return BaseCtrl.single(RuneCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    const { dispatcher } = GlobalData;
    // The full state and later changes have the same shape, and both replace what the model holds.
    for (const state of [messages.runes, messages.runesChanged]) {
      channel.subscribe(state, this, (runes) => RuneModel.instance.save(runes));
    }
    channel.subscribe(messages.inlaid, this, ([code, slot]) => {
      if (code === 0) dispatcher.event("RUNE_INALY_SUCCEED", slot);
      else noticeError(code);
    });
    channel.subscribe(messages.resolved, this, ([code]) => {
      if (code === 0) dispatcher.event("RUNE_RESOLVE_SUCCEED");
      else noticeError(code);
    });
    // Success needs no step here; these replies matter only when they bring an error code.
    for (const done of [messages.refined, messages.filtersSet, messages.autoResolved]) {
      channel.subscribe(done, this, ([code]) => {
        if (code !== 0) noticeError(code);
      });
    }
    // Items held and tower progress both decide whether a slot needs attention. The check is put
    // off rather than run inside the event.
    for (const event of ["BAG_UPDATE", "RUNE_COPY_UPDATE"] as const) {
      dispatcher.on(event, this, () => timer.callLater(this, this.checkRP));
    }
    // Asked last, when the handlers for the answer are in place.
    channel.publish(messages.askRunes);
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(RUNES, "runeRP");
  }

  runeRefine(args: readonly [slot: number]): void {
    Channel.instance.publish(messages.refine, args);
  }

  /**
   * The slot is not a parameter: whoever opens the choice must have set currClickPit before, or
   * the rune goes to another slot.
   */
  inlay(uid: number): void {
    Channel.instance.publish(messages.inlay, [RuneModel.instance.currClickPit, uid]);
  }

  resolveRune(units: readonly (readonly [uid: number, count: number])[]): void {
    Channel.instance.publish(messages.resolve, [units]);
  }

  setResolveRuneFlag(args: readonly [filters: readonly number[]]): void {
    Channel.instance.publish(messages.setFilters, args);
  }

  autoResolveRune(): void {
    Channel.instance.publish(messages.autoResolve);
  }

  private checkRP(): void {
    RuneModel.instance.checkRP();
  }
}
