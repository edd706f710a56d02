import { GlobalData } from "../../base/GlobalData";
import { loader } from "../../engine/loader/LoaderManager";
import { timer } from "../../engine/time/Timer";
import { goTo } from "../../game/scene/messages";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { Channel } from "../../net/Channel";
import type { Value } from "../../net/codec";
import type { Replied } from "../../net/message";
import { checkNeedSmeltTip } from "../bag/BagUtil";
import { alert } from "../common/alerts";
import { BaseCtrl } from "../common/BaseCtrl";
import { SceneCfg } from "../config/SceneCfg";
import { WindowManager } from "../core/WindowManager";
import { MissionCtrl } from "../mission/MissionCtrl";
import { MissionModel } from "../mission/MissionModel";
import { noticeError } from "../notice/noticeError";
import type { ItemRecord } from "../player/messages";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { LOST, WON } from "../result/resultWindows";
import { teamBattleFacts } from "../teamBattle/facts";
import { DungeonModel } from "./DungeonModel";
import * as messages from "./messages";

const FIELD = 0;
const GATE = 1;
const LAST_GATE_OF_NINE = 56;
const FIGHT_PANEL = 28;
const GATE_BANNER = 900901;
const GATE_PICTURE = "resources/batch_image/gate_bronzeHall.jpg";
const BANNER_AFTER_MS = 200;

type Cell = readonly [column: number, row: number];
type Way = readonly [mapId: number, level: number, params: readonly Value[], checksBag: boolean];

/** The way into every copy and out of it. */
export class DungeonCtrl extends BaseCtrl {
  static get instance(): DungeonCtrl {
    return BaseCtrl.single(DungeonCtrl);
  }

  sceneType = FIELD;
  /** Where the player wants to go once he has left the copy that he is in. */
  private target: Way | null = null;

  override setup(): void {
    Channel.instance
      .subscribe(messages.fightBegins, this, this.broadcastBeginCombat)
      .subscribe(messages.ownStatistics, this, this.keepStatistics)
      .subscribe(messages.copyEnded, this, this.showResult)
      .subscribe(messages.entryRefused, this, this.entryRefused);
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
    this.target = null;
  }

  /** Asks the server for another map; map 0 leads out of the copy. */
  async reqEnterScene(
    mapId = 0,
    level = 1,
    params: readonly Value[] = [],
    checkBag = true,
    pos: Cell = [0, 0],
    needConfirm = true,
  ): Promise<void> {
    const row = SceneCfg.instance.getCfgById(mapId);
    if (mapId !== 0 && !row) return;
    if (SceneUtil.isCommonScene && teamBattleFacts.isWaiting() && !(await teamBattleFacts.leave())) return;
    if (!row || !this.givesUpAnother(row.type)) {
      if (mapId === 0 || !checkBag || !checkNeedSmeltTip()) this.ask(mapId, level, params, pos);
      return;
    }
    const leave = (): void => {
      this.target = [mapId, level, params, checkBag];
      MissionModel.instance.auto = false;
      this.ask(0, 1, params, pos);
    };
    const question = ` 是否放弃挑战，<br/>前往<span style="color:#ade555">${row.name}</span>？`;
    if (needConfirm) alert("温馨提示", question, [leave]);
    else leave();
  }

  checkGotoTargetCopy(): boolean {
    return this.target !== null;
  }

  gotoTargetCopy(): void {
    const { target } = this;
    this.target = null;
    if (target) void this.reqEnterScene(...target);
  }

  /** The player has come to a map: what belongs to a fight there opens, what belonged to the last one closes. */
  enterScene(mapId: number): void {
    this.sceneType = SceneCfg.instance.getSceneType(mapId);
    this.closeDungeonUI();
    if (this.sceneType === GATE) {
      WindowManager.instance.open(FIGHT_PANEL);
      timer.after(BANNER_AFTER_MS, this, this.showMissionMaskPanel);
    } else if (this.sceneType === FIELD && this.checkGotoTargetCopy()) this.gotoTargetCopy();
  }

  closeDungeonUI(): void {
    timer.clear(this, this.showMissionMaskPanel);
    for (const id of [FIGHT_PANEL, GATE_BANNER, WON, LOST]) WindowManager.instance.close(id);
  }

  /** Moving between fields, and from one floor to the next of the same kind, gives nothing up. */
  private givesUpAnother(type: number): boolean {
    const current = SceneUtil.currScene;
    const leavesCopy = current !== FIELD && current !== LAST_GATE_OF_NINE && current !== type;
    return leavesCopy || SceneModel.instance.isInMission;
  }

  private ask(mapId: number, level: number, params: readonly Value[], pos: Cell): void {
    Channel.instance.publish(goTo, [mapId, level, params, pos]);
  }

  /** The banner comes with its picture, or not at all when the fight is over before. */
  private showMissionMaskPanel(): void {
    loader.load(GATE_PICTURE, () => {
      const isFighting = SceneModel.instance.isInMission && DungeonModel.instance.fightEnd > 0;
      if (isFighting) WindowManager.instance.open(GATE_BANNER);
    });
  }

  private broadcastBeginCombat([ms]: Replied<typeof messages.fightBegins>): void {
    DungeonModel.instance.fightEnd = GlobalData.serverTime + ms;
  }

  private keepStatistics(statistics: Replied<typeof messages.ownStatistics>): void {
    DungeonModel.instance._PlayerAndMoreStatisticsRes = statistics;
  }

  private showResult([hasWon, won]: Replied<typeof messages.copyEnded>): void {
    DungeonModel.instance.fightEnd = 0;
    const rewards = won.map(([id, count]): ItemRecord => [id, count, 0, null]);
    if (hasWon) WindowManager.instance.open(WON, [CommonResultUtil.getResultLanyuan(rewards)]);
    else WindowManager.instance.open(LOST, [CommonResultUtil.getResultLose(rewards)]);
  }

  private entryRefused([code]: Replied<typeof messages.entryRefused>): void {
    noticeError(code);
    this.target = null;
    MissionModel.instance.auto = false;
    MissionCtrl.instance.answered();
  }
}
