/*
 * Carries the traffic between the server and MagicPositionModel for ranks, their daily tasks,
 * salary and rewards. Requests go out through the public methods; records that come back go into
 * the model, and answers to claims become events or error notices. A rise in rank is remembered
 * here until it can be announced outside a mission.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneModel } from "../../game/scene/SceneModel";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ItemRenderNoticeManager } from "../widgets/ItemRenderNoticeManager";
import { MagicPositionModel, RANKS } from "./MagicPositionModel";
import * as messages from "./messages";

const RISEN = 901302;

export class MagicPositionCtrl extends BaseCtrl {
  static get instance(): MagicPositionCtrl {
    return BaseCtrl.single(MagicPositionCtrl);
  }

  /** A rank that the player hasn't been told of yet. */
  private risenTo = 0;

  /**
   * Subscribes before asking for the standing, so that the handler is in place when the answer
   * arrives.
   */
  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.standing, this, this.getXianweiInfoReply);
    channel.subscribe(messages.standingChanged, this, this.updateXianweiAll);
    channel.subscribe(messages.taskChanged, this, this.updateXianweiTask);
    channel.subscribe(messages.taskClaimed, this, this.getXianweiTaskAwardReply);
    channel.subscribe(messages.salaryClaimed, this, this.getXianweiDayAwardReply);
    channel.subscribe(messages.rewardClaimed, this, this.GetPositionAwardReply);
    FuncOpenCtrl.instance.registeFuncReq(RANKS, messages.askStanding);
    // Entering a scene is the second chance for a rise that was held back during a mission.
    GlobalData.dispatcher.on("SCENE_ENTER", this, this.announce);
    this.getXianweiInfo();
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(RANKS, "magicPositionRP");
  }

  getXianweiInfo(): void {
    Channel.instance.publish(messages.askStanding);
  }

  getTaskAward(taskId: number): void {
    Channel.instance.publish(messages.claimTask, [taskId]);
  }

  getDailyAward(rankId: number): void {
    Channel.instance.publish(messages.claimSalary, [rankId]);
  }

  GetPositionAward(rankId: number): void {
    Channel.instance.publish(messages.claimReward, [rankId]);
  }

  /**
   * The first standing only fills the model. It announces nothing, so logging in with a rank
   * doesn't celebrate it.
   */
  private getXianweiInfoReply(standing: messages.Standing): void {
    MagicPositionModel.Instance.dataInit(standing);
  }

  private updateXianweiAll(standing: messages.Standing): void {
    const model = MagicPositionModel.Instance;
    model.updateData(standing);
    // Read after updateData, since the flag has to speak of the standing just taken in.
    if (!model.isLevelUp) return;
    // Keeps just the latest rank: rising to 3 and then to 4 within one mission opens a single
    // dialog, for 4.
    this.risenTo = model.position;
    this.announce();
  }

  /** In a gate the fight comes first. */
  private announce(): void {
    // 0 means that nothing is waiting, which is the usual case on entering a scene.
    if (this.risenTo === 0 || SceneModel.instance.isInMission) return;
    WindowManager.instance.openDialog(RISEN, this.risenTo);
    // Without this, every later scene would open the same dialog again.
    this.risenTo = 0;
  }

  private updateXianweiTask([task]: readonly [messages.TaskRecord]): void {
    MagicPositionModel.Instance.updataXianweiTask(task);
  }

  /**
   * Success only raises an event. On failure the row index set by MagicPositionItem before its
   * request is cleared before the notice.
   */
  private getXianweiTaskAwardReply([code]: readonly [code: number]): void {
    if (code === 0) {
      GlobalData.dispatcher.event("MAGIC_POSITION_GET_AWARD");
      return;
    }
    // Its row has nothing to show.
    ItemRenderNoticeManager.instance.index = null;
    noticeError(code);
  }

  /**
   * Success has no event of its own here, unlike with the other two claims.
   */
  private getXianweiDayAwardReply([code]: readonly [code: number]): void {
    noticeError(code);
  }

  /**
   * A claimed rank reward raises its own event, apart from the one for tasks.
   */
  private GetPositionAwardReply([code]: readonly [code: number]): void {
    if (code === 0) GlobalData.dispatcher.event("MAGIC_POSITION_JUMP");
    else noticeError(code);
  }
}
