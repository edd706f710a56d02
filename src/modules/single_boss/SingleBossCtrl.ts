/*
 * Links the server's messages about bosses to two models, the personal one and the story one,
 * which are handled alike. setup subscribes to the replies, requstData asks for both lists, and
 * sweep sends the request for a whole kind.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { MessageId } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { ZongZiBossModel } from "../zongzi/ZongZiBossModel";
import type { BossCopies } from "./BossCopies";
import * as messages from "./messages";
import { SingleBossModel } from "./SingleBossModel";

type Copies = MessageId<readonly [list: readonly messages.BossCopy[]]>;

/** Bosses that one meets alone: the personal ones and those of the story. */
export class SingleBossCtrl extends BaseCtrl {
  static get instance(): SingleBossCtrl {
    return BaseCtrl.single(SingleBossCtrl);
  }

  override setup(): void {
    this.take(messages.personalBosses, messages.personalBossesChanged, () => SingleBossModel.instance);
    this.take(messages.storyBosses, messages.storyBossesChanged, () => ZongZiBossModel.instance);
    // The answer to a sweep changes no model here; new numbers reach the models through the list
    // messages.
    Channel.instance.subscribe(messages.bossesSwept, this, ([code]) => noticeError(code));
  }

  override requstData(): void {
    SingleBossModel.instance.refreshData();
    ZongZiBossModel.instance.refreshData();
  }

  sweep(kind: number): void {
    Channel.instance.publish(messages.sweepBosses, [kind]);
  }

  private take(all: Copies, changed: Copies, model: () => BossCopies): void {
    Channel.instance
      .subscribe(all, this, ([list]) => {
        // This assignment runs a setter, which also updates the red point and fires the event for
        // open pages.
        model().SingleBossCopy = list;
      })
      .subscribe(changed, this, ([list]) => {
        model().UpdateSingleBossCopy = list;
      });
    // Level and monthly pass both decide whether a boss is open, so the red point can change
    // without a new list. Before the first full list setDotDic does nothing.
    for (const event of ["PLAYER_UPDATE_LEVEL", "MONTHLY_PASS_UPDATE_REPLY"] as const) {
      GlobalData.dispatcher.on(event, this, () => model().setDotDic());
    }
  }
}
