import { GlobalData } from "../../base/GlobalData";
import { BaseCtrl } from "../../modules/common/BaseCtrl";
import { WindowManager } from "../../modules/core/WindowManager";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { Channel } from "../../net/Channel";
import { neighbours } from "../ai/neighbours";
import * as messages from "../scene/messages";
import { SceneCtrl } from "../scene/SceneCtrl";
import { CollectModel } from "./CollectModel";
import { NpcModel } from "./NpcModel";

const GATHER_WINDOW = 166;
/** Kinds of the player's selection. */
const MONSTERS = 1;
const NPCS = 3;

/** Sets off what NPCs do: gathering, delivering, leading elsewhere. */
export class NpcCtrl extends BaseCtrl {
  static get instance(): NpcCtrl {
    return BaseCtrl.single(NpcCtrl);
  }

  override setup(): void {
    neighbours.isGathering = () => NpcModel.instance.isGathering;
    Channel.instance.subscribe(messages.gathering, this, this.updateGathering);
    GlobalData.dispatcher.on("PLAYER_TRIGGER_NPC", this, this.triggered);
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
  }

  gather(roleId: number, mode = 0): void {
    Channel.instance.publish(messages.gather, [roleId, mode]);
  }

  gatherInterrupt(): void {
    Channel.instance.publish(messages.stopGather);
  }

  /** What the role was doing ends with the scene. */
  leaveScene(): void {
    this.setGathering(false, 0);
  }

  private triggered(roleId: number): void {
    const model = NpcModel.instance;
    model.triggeredNpcId = roleId;
    model.isTriggerNew = true;
    if (WindowManager.instance.isOpened(GATHER_WINDOW)) GlobalData.dispatcher.event("SCENE_TRIGGERED_NPC_UPDATE");
    else WindowManager.instance.open(GATHER_WINDOW, roleId);
  }

  private updateGathering([, isGathering, ms]: readonly [id: number, isGathering: number, ms: number]): void {
    this.setGathering(isGathering === 1, ms);
    const player = PlayerModel.instance;
    const isDone = isGathering === 0 && player.selectTargetType === NPCS && !CollectModel.instance.isCollecting;
    if (isDone) player.selectTarget(MONSTERS, -1);
  }

  private setGathering(value: boolean, ms: number): void {
    const model = NpcModel.instance;
    model.gatherMs = ms;
    if (model.isGathering === value) return;
    model.isGathering = value;
    GlobalData.dispatcher.event("SCENE_NPC_GATHER_STATE_UPDATE");
  }
}
