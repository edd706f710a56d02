/*
 * Sends the passport's three requests and routes its three replies. A passport record goes to the
 * model, which tells the views; the senders return nothing, so callers learn of results only
 * through that event.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { codeDispose } from "../notice/noticeError";
import { ActivityCizhouPassportModel } from "./ActivityCizhouPassportModel";
import * as messages from "./messages";

/** Speaks with the server of the festival's passport. */
export class ActivityGalaxyPassportCtr extends BaseCtrl {
  static get instance(): ActivityGalaxyPassportCtr {
    return BaseCtrl.single(ActivityGalaxyPassportCtr);
  }

  override setup(): void {
    // Both claim replies carry just a code and leave the model alone. Claimed marks and score
    // change when the next passport record arrives.
    const sayHow = ([code]: readonly [code: number]): void => codeDispose(code, "领取成功");
    Channel.instance
      .subscribe(messages.passport, this, (info: messages.PassportInfo) =>
        ActivityCizhouPassportModel.instance.UpDatePassportTaskInfo(info),
      )
      .subscribe(messages.groupClaimed, this, sayHow)
      .subscribe(messages.taskCompleted, this, sayHow);
  }

  BibleInfoReq(): void {
    Channel.instance.publish(messages.askPassport);
  }

  BibleRewardReq(group: number): void {
    Channel.instance.publish(messages.claimGroup, [group]);
  }

  BibleTaskComplete(taskId: number): void {
    Channel.instance.publish(messages.completeTask, [taskId]);
  }
}
