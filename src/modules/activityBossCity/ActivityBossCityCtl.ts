/*
 * Connects the server's messages on the wave challenge with the model and sends the player's
 * requests. Answers flow one way: a message reaches setup's handlers, the model stores it and
 * fires events, and the views redraw from there. Most requests expect a code back, and an error
 * code becomes a notice. It also watches skins and recharges, because both can change the bonus
 * that the ranking shows.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { cityWavesFacts } from "../activity_cizhou/facts";
import { BaseCtrl } from "../common/BaseCtrl";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { codeDispose, noticeError } from "../notice/noticeError";
import { PlayerModel } from "../player/PlayerModel";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { ActivityBossCityModel, isSameBonus } from "./ActivityBossCityModel";
import * as messages from "./messages";
import { WAVES, WAVES_MAP, WAVES_RANK } from "./places";

/** Speaks with the server about the wave challenge. */
export class ActivityBossCityCtl extends BaseCtrl {
  static get instance(): ActivityBossCityCtl {
    return BaseCtrl.single(ActivityBossCityCtl);
  }

  override setup(): void {
    const model = (): ActivityBossCityModel => ActivityBossCityModel.instance;
    Channel.instance
      .subscribe(messages.PomoGetInfoRes, this, (info) => {
        model().PomoGetInfoRes(info);
        // Must follow the model's update, since it compares the ranking with the total worked out
        // from the new info.
        this.renewRanking();
      })
      .subscribe(messages.PomoSetSkinRes, this, ([code]) => noticeError(code))
      .subscribe(messages.PomoGetRewardRes, this, ([code]) => noticeError(code))
      .subscribe(messages.PomoTaskRewardRes, this, ([code, taskId]) => {
        // Only a success marks the task as taken; on an error the model stays as it was and the
        // player sees a notice.
        if (code === 0) model().PomoTaskRewardRes(taskId);
        else noticeError(code);
      })
      .subscribe(messages.PomoSweepCopyRes, this, ([code]) => codeDispose(code, "扫荡成功"))
      .subscribe(messages.PomoCopyResolution, this, (settled) => model().PomoCopyResolution(settled))
      .subscribe(messages.wave, this, ([wave, end]) => model().waveBegins(wave, end));
    GlobalData.dispatcher.on("MAGIC_WEAPON_UPDATE", this, this.skinsChanged);
    GlobalData.dispatcher.on("UPDATE_RECHARGE_INFO", this, this.renewRanking);
    cityWavesFacts.onSceneStart = () => model().onSceneStart();
    FuncOpenCtrl.instance.registeFuncReq(WAVES, messages.PomoGetInfo);
    // Asks once right away, so the red points can be worked out before any window of the challenge
    // is opened.
    this.PomoGetInfo();
  }

  /** The ranking tells everybody's bonus: it is asked for again when it still tells the player's old one. */
  private renewRanking(): void {
    const ranked = PlayerRankingModel.instance.getRanksByType(WAVES_RANK, 0) ?? [];
    const own = ranked.find(([id]) => id === PlayerModel.instance.actorId);
    const bonus = ActivityBossCityModel.instance.getTotalBuffValue();
    // Position 9 of a ranking row holds the bonus. A player who is not ranked causes no request,
    // and neither does a tiny rounding difference.
    if (own && !isSameBonus(own[9], bonus)) PlayerRankingCtrl.instance.getRank(WAVES_RANK, 0);
  }

  /** Another skin may be the best to have on duty. At login each system tells of its own. */
  private skinsChanged(): void {
    const model = ActivityBossCityModel.instance;
    // Put off instead of done inside the event, as the red points go through the skins of each
    // listed system.
    timer.callLater(model, model.updateRp);
  }

  /** Leads into the copy. */
  challenge(): void {
    // Forgets the wave and the end time of an earlier run before the next one starts, so the level
    // falls back to the initial one until a wave begins.
    ActivityBossCityModel.instance.clearSceneInfo();
    void DungeonCtrl.instance.reqEnterScene(WAVES_MAP, 1);
  }

  PomoGetInfo(): void {
    Channel.instance.publish(messages.PomoGetInfo);
  }

  PomoSetSkinOneKey(fightArr: readonly number[]): void {
    Channel.instance.publish(messages.PomoSetSkin, [fightArr]);
  }

  PomoSetSkinSingle(skinId: number, funcId: number): void {
    const model = ActivityBossCityModel.instance;
    const slot = model.getFightIndexByFuncId(funcId);
    // The server takes the whole list, so one change is sent as a copy with a single slot
    // replaced: [11, 0, 33] with skin 44 in slot 1 becomes [11, 44, 33]. A system that is not
    // listed has slot -1, which matches nothing, so the list goes out unchanged.
    this.PomoSetSkinOneKey(model.getPomoFightList().map((id, i) => (i === slot ? skinId : id)));
  }

  PomoGetReward(id: number): void {
    Channel.instance.publish(messages.PomoGetReward, [id]);
  }

  PomoTaskReward(id: number): void {
    Channel.instance.publish(messages.PomoTaskReward, [id]);
  }

  PomoSweepCopy(): void {
    Channel.instance.publish(messages.PomoSweepCopy);
  }
}
