import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { checkNeedSmeltTip } from "../bag/BagUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { registerOpenCondition } from "../funcOpen/openConditions";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerCtrl } from "../player/PlayerCtrl";
import { actionPreviewModel } from "../preview/actionPreviewModel";
import { teamBattleFacts } from "../teamBattle/facts";
import { MissionModel } from "./MissionModel";
import * as messages from "./messages";

const [MISSION_WINDOW, LADDER_SEARCH] = [19, 207];
const CHALLENGED_FROM_MAIN_SCREEN = 32001;
const GATES_PASSED = 2;
/** A request that is neither granted nor refused no longer keeps others back. */
const ANSWER_MS = 3000;

/** Leads the player from gate to gate. */
export class MissionCtrl extends BaseCtrl {
  static get instance(): MissionCtrl {
    return BaseCtrl.single(MissionCtrl);
  }

  private isAsking = false;

  override setup(): void {
    Channel.instance
      .subscribe(messages.gates, this, this.getCopyTianguanReply)
      .subscribe(messages.gatePassed, this, this.updateTianguanCopy)
      .subscribe(messages.wavesKilled, this, this.updateKillMonstetWare);
    GlobalData.dispatcher.on("SCENE_ENTER", this, this.answered);
    GlobalData.dispatcher.on("PANEL_CLOSE", this, this.panelClosed);
    registerOpenCondition(GATES_PASSED, {
      reached: () => MissionModel.instance.curLv - 1,
      text: (gate) => `通关第${gate}关开启`,
    });
    this.getCopyTianguan();
    PlayerCtrl.instance.getServerDay();
  }

  private panelClosed(windowId: number): void {
    if (windowId === LADDER_SEARCH) timer.callLater(this, this.tryAuto);
  }

  getCopyTianguan(): void {
    Channel.instance.publish(messages.askGates);
  }

  private getCopyTianguanReply([[passed, awardLvs], waves]: Replied<typeof messages.gates>): void {
    const model = MissionModel.instance;
    model.curLv = passed + 1;
    model.curWare = waves;
    model.awardLvs = awardLvs;
  }

  private updateTianguanCopy([[passed, awardLvs]]: Replied<typeof messages.gatePassed>): void {
    const model = MissionModel.instance;
    if (model.curLv === passed) actionPreviewModel.instance._tianGuaIsUp = true;
    model.curLv = passed + 1;
    model.awardLvs = awardLvs;
    GlobalData.dispatcher.event("FUNC_OPEN_UPDATE", [[]]);
  }

  private updateKillMonstetWare([waves]: Replied<typeof messages.wavesKilled>): void {
    MissionModel.instance.curWare = waves;
  }

  // ---- the challenge

  /** Enters a gate. Automatic mode ends when the equipment must be recycled first. */
  challenge(mapId: number): void {
    if (checkNeedSmeltTip()) {
      timer.afterFrames(1, this, this.cancelAuto);
      return;
    }
    WindowManager.instance.close(MISSION_WINDOW);
    this.isAsking = true;
    timer.after(ANSWER_MS, this, this.answered);
    void DungeonCtrl.instance.reqEnterScene(mapId);
  }

  /** The challenge button of the main screen. */
  challengeOrTell(): void {
    if (this.hasOwnWindow) WindowManager.instance.open(MISSION_WINDOW);
    else this.tryChallenge();
  }

  /** Says what is missing while the gate is closed. */
  tryChallenge(): void {
    const { gate, curWare, isGateOpen, auto } = MissionModel.instance;
    if (SceneModel.instance.isInMission) SystemNoticeManager.instance.addNotice("正在闯关中", true);
    else if (gate && isGateOpen && !auto) this.challenge(gate.mapId);
    else if (gate && !isGateOpen) {
      SystemNoticeManager.instance.addNotice(`还需击杀${gate.waves - curWare}波怪物，才能开启闯关`, true);
    }
  }

  /** The way from a task to the gate: silent while the gate is closed. */
  challengeIfOpen(): void {
    const { gate, isGateOpen, auto } = MissionModel.instance;
    if (!gate) return;
    if (this.hasOwnWindow) WindowManager.instance.open(MISSION_WINDOW);
    else if (isGateOpen && !auto) this.challenge(gate.mapId);
  }

  /** In automatic mode the next gate is challenged as soon as it opens. */
  tryAuto(): void {
    const { gate, auto, isGateOpen } = MissionModel.instance;
    const isFree = SceneUtil.isCommonScene && !SceneModel.instance.isInMission && !this.isAsking;
    // Whoever looks for an opponent on the ladder meets him first.
    const isMeeting = WindowManager.instance.isOpened(LADDER_SEARCH);
    if (!auto || !gate || !isGateOpen || !isFree || isMeeting) return;
    // Whoever waits for his team isn't asked again and again.
    if (teamBattleFacts.isWaiting()) this.cancelAuto();
    else this.challenge(gate.mapId);
  }

  async toggleAuto(): Promise<void> {
    if (teamBattleFacts.isWaiting() && !(await teamBattleFacts.leave())) return;
    const model = MissionModel.instance;
    if (model.gate) {
      model.auto = !model.auto;
      this.tryAuto();
    } else SystemNoticeManager.instance.addNotice("已挑战完所有关卡", true);
  }

  cancelAuto(): void {
    MissionModel.instance.auto = false;
  }

  /** The server has let the player in, or refused him. */
  answered(): void {
    timer.clear(this, this.answered);
    this.isAsking = false;
  }

  /** Far gates are challenged from a window of their own. */
  private get hasOwnWindow(): boolean {
    return MissionModel.instance.curLv > (BlendCfg.instance.getIntParam(CHALLENGED_FROM_MAIN_SCREEN)?.[0] ?? 0);
  }
}
