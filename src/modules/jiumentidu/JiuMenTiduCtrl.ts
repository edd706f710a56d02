/*
 * Connects the server's messages about the contest and the meeting with the model, the event
 * dispatcher and the dialogs. Each answer is first stored in JiuMenTiduModel and then announced,
 * so that listeners read fresh data; fight results go straight to a dialog. The req methods only
 * send and return nothing: what comes of them arrives through the subscriptions made in setup. The
 * controller also remembers a visit to the meeting, to show its closing dialog once the player is
 * back.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { pownerNumToString } from "../common/numbers";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FactionModel } from "../faction/FactionModel";
import { codeDispose, noticeError } from "../notice/noticeError";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { EndedKind, endedRankings } from "../soaring_rank/endedRankings";
import { jiumentiduFacts } from "./facts";
import { FIELD_SCENE, FIGHT_SCENE, PANEL_FUNC } from "./governors";
import { JiuMenTiduModel } from "./JiuMenTiduModel";
import * as messages from "./messages";
import { BOSS_RESULT, CLOSING, FACES, FIGHT_RESULT } from "./tiduWindows";

/**
 * RUNNING is the scene state compared in enterScene; the other two are the list types given to the
 * closing dialog and turned back into a flag by isAcross.
 */
const [RUNNING, OWN_SERVER, ALL_SERVERS] = [2, 0, 1];

/** Speaks for the player in the contest of the governors, and in the meeting. */
export class JiuMenTiduCtrl extends BaseCtrl {
  static get instance(): JiuMenTiduCtrl {
    return BaseCtrl.single(JiuMenTiduCtrl);
  }

  /** He has been to the meeting that runs: its end is told to him. */
  private hasAttended = false;

  private get model(): JiuMenTiduModel {
    return JiuMenTiduModel.instance;
  }

  override setup(): void {
    const { dispatcher } = GlobalData;
    const { instance: windows } = WindowManager;
    // A new setup forgets an earlier visit, so no closing dialog is carried over.
    this.hasAttended = false;
    // Subscriptions come before anything is asked for, as the requests have no other way to
    // receive an answer. A successful gotReady stays silent; only a code other than 0 is reported.
    Channel.instance
      .subscribe(messages.contest, this, (contest) => {
        this.model.contest = contest;
        this.model.tell("JIUMEN_TIDU_PNL_UPDATE");
      })
      .subscribe(messages.gotReady, this, ([code]) => code !== 0 && noticeError(code))
      .subscribe(messages.worshipped, this, this.worshipped)
      .subscribe(messages.duelBegins, this, () => this.model.showPvPConfirm())
      .subscribe(messages.bossResult, this, (result) => windows.openDialog(BOSS_RESULT, result))
      .subscribe(messages.fightResult, this, (result) => windows.openDialog(FIGHT_RESULT, result))
      .subscribe(messages.waits, this, ([robbery, boss]) => {
        [this.model.xiangmoPvpCD, this.model.xiangmoPveCD] = [robbery, boss];
        dispatcher.event("JIUMEN_TIDU_XIANGMO_ENTER_CD_REPLY");
      })
      .subscribe(messages.ownLog, this, ([rows]) => {
        this.model.xiangmoGetLogs = rows;
        dispatcher.event("JIUMEN_TIDU_XIANGMO_GET_LOG_REPLY");
      })
      .subscribe(messages.report, this, ([rows]) => {
        this.model.xiangmoGetBattleLogs = rows;
        dispatcher.event("JIUMEN_TIDU_XIANGMO_GET_BATTLE_LOG_REPLY");
      })
      .subscribe(messages.ranks, this, ([rows]) => {
        this.model.xiangmoRanks = rows;
        dispatcher.event("JIUMEN_TIDU_XIANGMO_GET_RANK_REPLY");
      })
      .subscribe(messages.crossRanks, this, ([rows]) => {
        this.model.xiangmoCrossRanks = rows;
        dispatcher.event("JIUMEN_TIDU_XIANGMO_GET_CROSS_RANK_REPLY");
      })
      .subscribe(messages.robbery, this, this.robberyAnswered);
    // Nobody is led to the governor before the contest has opened to him.
    RedPointCtrl.instance.registeOneFuncId("factionTiduRP", PANEL_FUNC);
    // Handed over as a function, so the start is worked out when it is asked for and not fixed at
    // setup.
    jiumentiduFacts.bossStart = () => this.model.getTimeInfo(true)[0];
    // Setup may run again; the check keeps this controller in the list once.
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
    this.registerClosing();
  }

  /** What the dialog shows that tells the end of the meeting. */
  private registerClosing(): void {
    const { model } = this;
    const isAcross = (type: number): boolean => type === ALL_SERVERS;
    // The entry holds functions that read the model at call time, so ranks that arrive after setup
    // are still found.
    endedRankings.set(EndedKind.meeting, {
      title: "降魔大会",
      // The world list is offered only while the player's server is in the cross-server meeting.
      lists: () => [[OWN_SERVER, "本服排行"] as const, ...(model.isAcross ? [[ALL_SERVERS, "世界排行"] as const] : [])],
      holderOf(type, rank) {
        // The holder is sought by the place written in the row, not by its position in the array;
        // a place nobody holds gives null.
        const row = model.ranksOf(isAcross(type)).find(([, , , , place]) => place === rank);
        return row ? { id: row[0], name: row[2] } : null;
      },
      // The reward table is keyed by type and rank together; a rank without a row yields an empty
      // list.
      rewardsOf: (type, rank) =>
        DataCfg.getCfgByKeys("xiangmo_rank", model.rewardType(isAcross(type)), rank)?.reward ?? [],
      // A player missing from the list gets rank 0 and a score of 0.
      own(type) {
        const row = model.ownRank(isAcross(type));
        return { rank: row?.[4] ?? 0, value: `积分：${pownerNumToString(row?.[5] ?? 0)}` };
      },
    });
  }

  /** Back on the field, the player reads how the meeting has ended. */
  enterScene(): void {
    // Both the field and the fight count as attending, so going from one to the other doesn't end
    // the visit.
    if ([FIELD_SCENE, FIGHT_SCENE].includes(SceneUtil.currScene)) this.hasAttended = true;
    else if (this.hasAttended && SceneUtil.isCommonScene) {
      const [, , state] = DungeonModel.instance.getCopySceneStateByType(FIELD_SCENE) ?? [];
      // While the meeting still runs the mark is kept, and the next entry into a common scene
      // checks again. An unknown state counts as ended.
      if (state === RUNNING) return;
      // Cleared before the dialog opens, so later scene changes don't show it again.
      this.hasAttended = false;
      WindowManager.instance.openDialog(CLOSING, [0]);
    }
  }

  /**
   * The flag is set before the red point is checked and the event sent, because both lead to code
   * that looks at whether worship is still left.
   */
  private worshipped([code]: Replied<typeof messages.worshipped>): void {
    codeDispose(code, "膜拜成功");
    if (code !== 0) return;
    FactionModel.instance.hasWorshipped = true;
    FactionModel.instance.checkTiduRP();
    this.model.tell("JIUMEN_TIDU_WarShip_UPDATE");
  }

  /**
   * The fight's two faces are stored before the event and the dialog, which takes no parameter and
   * so depends on the model. An answer lacking either side is treated like a refusal and opens
   * nothing.
   */
  private robberyAnswered([code, own, other]: Replied<typeof messages.robbery>): void {
    if (code !== 0 || !own || !other) {
      noticeError(code);
      return;
    }
    this.model.faces = [own, other];
    GlobalData.dispatcher.event("JIUMEN_TIDU_XIANGMO_SELECT_ENEMY_REPLY");
    WindowManager.instance.openDialog(FACES);
  }

  // ---- requests

  reqNineDoorINfo(): void {
    PlayerRankingCtrl.instance.ask(messages.askContest);
  }

  reqNineDoorReady(): void {
    Channel.instance.publish(messages.getReady);
  }

  reqNineDoorWorship(): void {
    Channel.instance.publish(messages.worship);
  }

  reqXiangMoEnterCD(): void {
    Channel.instance.publish(messages.askWaits);
  }

  reqXiangMoGetLog(): void {
    Channel.instance.publish(messages.askOwnLog);
  }

  reqXiangMoGetBattleLog(): void {
    Channel.instance.publish(messages.askReport);
  }

  XiangMoGetRank(): void {
    Channel.instance.publish(messages.askRanks);
  }

  XiangMoGetCrossRank(): void {
    Channel.instance.publish(messages.askCrossRanks);
  }

  reqXiangMoSelectEnemyId(id: number): void {
    Channel.instance.publish(messages.rob, [id]);
  }
}
