/*
 * Carries the forge's and the box's requests to the server and spreads the answers. Forging and
 * dismantling answers play an effect and raise RUNE_COMPOSE, which resets an open ComposePanel.
 * The contents of the box reach the model only through the box message. Changes of the bag have
 * both red dots worked out again.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { RuneComposeModel } from "./RuneComposeModel";
import { FORGED, TAKEN_APART } from "./successPictures";

const [FORGE, BOX] = [901322, 901311];
const FIRST_CHECK_MS = 1500;

export class RuneComposeCtrl extends BaseCtrl {
  static get instance(): RuneComposeCtrl {
    return BaseCtrl.single(RuneComposeCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    const model = RuneComposeModel.instance;
    const { dispatcher } = GlobalData;
    channel.subscribe(messages.runeComposed, this, ([code]) => {
      // Any other code ends here without a notice, and the panel keeps its chosen runes.
      if (code !== 0) return;
      SuccessEffectCtrl.instance.play(FORGED);
      dispatcher.event("RUNE_COMPOSE");
      model.checkDazaoRp();
    });
    channel.subscribe(messages.runeDismantled, this, ([code]) => {
      if (code !== 0) return;
      SuccessEffectCtrl.instance.play(TAKEN_APART);
      dispatcher.event("RUNE_COMPOSE");
    });
    channel.subscribe(messages.box, this, (box) => model.initBox(box));
    for (const done of [messages.stagedUp, messages.stageDismantled]) {
      // Success needs no step here: the places and the stage are replaced when a box message
      // comes.
      channel.subscribe(done, this, ([code]) => {
        if (code !== 0) noticeError(code);
      });
    }
    channel.subscribe(messages.risenUp, this, ([code]) => {
      if (code !== 0) noticeError(code);
      else dispatcher.event("RUNE_STAGE_UPDATE");
    });
    // Asked for after the subscriptions above, so that the answer finds its listener.
    this.ReqRuneStageData();
    // The model is passed as the caller because checkDazaoRp() works on its own fields.
    timer.after(FIRST_CHECK_MS, model, model.checkDazaoRp);
    dispatcher.on("BAG_UPDATE", this, () => timer.callLater(this, this.checkRP));
  }

  override redDotInit(): void {
    // The names must match the keys in RedPoints and those the model sets, or the dot never
    // follows the state.
    RedPointCtrl.instance.registerFuncIDProperty(FORGE, "rune_dazaoRP");
    RedPointCtrl.instance.registerFuncIDProperty(BOX, "rune_baoxiaRP");
  }

  /**
   * The bag's runes are given by number and the inlaid ones by rune id, as ComposePanel.forge()
   * splits them.
   */
  ComposeRune(args: readonly [recipe: number, uids: readonly number[], inlaid: readonly number[]]): void {
    Channel.instance.publish(messages.composeRune, args);
  }

  DismantleRune(args: readonly [uids: readonly number[]]): void {
    Channel.instance.publish(messages.dismantleRune, args);
  }

  ReqRuneStageData(): void {
    Channel.instance.publish(messages.askBox);
  }

  RuneStageUp(args: readonly [place: number, uid: number]): void {
    Channel.instance.publish(messages.stageUp, args);
  }

  RuneRiseUp(): void {
    Channel.instance.publish(messages.riseUp);
  }

  RuneStageDismant(args: readonly [place: number]): void {
    Channel.instance.publish(messages.stageDismantle, args);
  }

  private checkRP(): void {
    RuneComposeModel.instance.checkDazaoRp();
    RuneComposeModel.instance.checkBaoxiaRp();
  }
}
