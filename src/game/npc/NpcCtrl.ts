/*
 * Turns NPC triggers and server messages into shared gathering state. A trigger is either handled
 * by a deed from npcDeeds or written to NpcModel for the gather window; gather() and
 * gatherInterrupt() only send, and the state changes when the server's gathering message arrives.
 * Besides this, a timer takes the player out of the VIP boss's scene.
 */
import { GlobalData } from "../../base/GlobalData";
import { LocalData } from "../../base/LocalData";
import { timer } from "../../engine/time/Timer";
import { BaseCtrl } from "../../modules/common/BaseCtrl";
import { NpcCfg } from "../../modules/config/NpcCfg";
import { WindowManager } from "../../modules/core/WindowManager";
import { DungeonCtrl } from "../../modules/dungeon/DungeonCtrl";
import { noticeError } from "../../modules/notice/noticeError";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { zhizunFacts } from "../../modules/shangyehua/facts";
import { Channel } from "../../net/Channel";
import { GameCenter } from "../GameCenter";
import * as messages from "../scene/messages";
import { SceneCtrl } from "../scene/SceneCtrl";
import { SceneUtil } from "../scene/SceneUtil";
import { CollectModel } from "./CollectModel";
import { NpcModel } from "./NpcModel";
import { npcDeeds } from "./npcDeeds";

/**
 * Must match the id of the gather window's row in feature.ts.
 */
const GATHER_WINDOW = 166;
/** Kinds of the player's selection. */
const CLOCK_GRACE_MS = 200;
const VIP_BOSS = 12;
const STAY_MS = 300_000;
const MONSTERS = 1;
const NPCS = 3;

/** Sets off what NPCs do: gathering, delivering, leading elsewhere. */
export class NpcCtrl extends BaseCtrl {
  static get instance(): NpcCtrl {
    return BaseCtrl.single(NpcCtrl);
  }

  /** What the role gathers from, and when it is done. */
  private work: { readonly occ: number; readonly end: number } | null = null;

  override setup(): void {
    Channel.instance
      .subscribe(messages.gathering, this, this.updateGathering)
      .subscribe(messages.gatherRefused, this, ([code]) => {
        noticeError(code);
        CollectModel.instance.stopCollect();
      });
    GlobalData.dispatcher.on("PLAYER_TRIGGER_NPC", this, this.triggered);
    GlobalData.dispatcher.on("ZD_VIPBOSS_OUT", this, this.checkVipBoss);
    // A second entry would make tellFinished visit the same guest twice.
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
  }

  gather(roleId: number, mode = 0): void {
    Channel.instance.publish(messages.gather, [roleId, mode]);
  }

  gatherInterrupt(): void {
    Channel.instance.publish(messages.stopGather);
  }

  enterScene(): void {
    this.checkVipBoss();
  }

  /** What the role was doing ends with the scene. */
  leaveScene(): void {
    this.setGathering(false, 0);
    timer.clear(this, this.outVipBoss);
  }

  /** The VIP boss's tomb is left after five minutes, unless the player skips its treasures. */
  private checkVipBoss(): void {
    // Clearing first makes each call start the stay over, and ends a running one when the player
    // now skips the treasures.
    timer.clear(this, this.outVipBoss);
    if (SceneUtil.currScene !== VIP_BOSS) return;
    if (LocalData.get("jumpGrathers") === "1" && zhizunFacts.isActive()) return;
    timer.after(STAY_MS, this, this.outVipBoss);
  }

  private outVipBoss(): void {
    void DungeonCtrl.instance.reqEnterScene();
  }

  private triggered(roleId: number): void {
    const npcId = GameCenter.instance.getRole(roleId)?.property.get("occ") ?? 0;
    const deed = npcDeeds.get(NpcCfg.instance.getCfgById(npcId)?.funcId ?? 0);
    if (deed) {
      deed(npcId);
      return;
    }
    const model = NpcModel.instance;
    // Both fields are written before the event or the opening, because GatherPanel reads them in
    // either case.
    model.triggeredNpcId = roleId;
    model.isTriggerNew = true;
    if (WindowManager.instance.isOpened(GATHER_WINDOW)) GlobalData.dispatcher.event("SCENE_TRIGGERED_NPC_UPDATE");
    else WindowManager.instance.open(GATHER_WINDOW, roleId);
  }

  private updateGathering([id, isGathering, ms]: readonly [id: number, isGathering: number, ms: number]): void {
    this.setGathering(isGathering === 1, ms);
    if (isGathering === 1) {
      this.work = { occ: GameCenter.instance.getRole(id)?.property.get("occ") ?? 0, end: GlobalData.serverTime + ms };
    } else this.tellFinished();
    const player = PlayerModel.instance;
    // A selected NPC is let go once gathering is over, but while collecting goes on the selection
    // stays.
    const isDone = isGathering === 0 && player.selectTargetType === NPCS && !CollectModel.instance.isCollecting;
    if (isDone) player.selectTarget(MONSTERS, -1);
  }

  /** The server says only that it is over: who was interrupted has not stayed to the end. */
  private tellFinished(): void {
    const { work } = this;
    // Cleared before anyone is told, so a repeated end message tells nobody.
    this.work = null;
    // With an end at 10,000 the limit is 9,800: a message at 9,850 counts as finished and one at
    // 9,700 as interrupted.
    if (!work || GlobalData.serverTime < work.end - CLOCK_GRACE_MS) return;
    for (const guest of SceneCtrl.guests) guest.finished?.(work.occ);
  }

  private setGathering(value: boolean, ms: number): void {
    const model = NpcModel.instance;
    // Stored ahead of the event, whose listeners read it. When the state stays the same, only the
    // duration changes and no event is fired.
    model.gatherMs = ms;
    if (model.isGathering === value) return;
    model.isGathering = value;
    GlobalData.dispatcher.event("SCENE_NPC_GATHER_STATE_UPDATE");
  }
}
