/*
 * Links the server's messages about the nine floors to the model and the windows. Setup subscribes
 * first and then asks for the climb, so the answer finds its handler. Replies are stored in
 * NineModel, whose setters tell the open windows, and some replies also open a window or change
 * the player's target.
 */
import type { Dead } from "../../game/scene/messages";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { ReviveCtrl } from "../revive/ReviveCtrl";
import * as messages from "./messages";
import { NineModel } from "./NineModel";
import { CLEARED, DEFEAT, RANKS, RESULT } from "./nineWindows";

const LAST_BUT_ONE = 8;
const [TO_THE_TOP, HIGHER] = [1, 2];
const [NOBODY, MONSTERS, PLAYERS] = [0, 1, 2];
const GAP = 8;

/** Speaks for the player in the climb of nine floors. */
export class NineCtrl extends BaseCtrl {
  static get instance(): NineCtrl {
    return BaseCtrl.single(NineCtrl);
  }

  private get model(): NineModel {
    return NineModel.instance;
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.ranks, this, this.getNineCopyRankReply)
      .subscribe(messages.climb, this, this.updateNineCopy)
      .subscribe(messages.climbChanged, this, this.updateNineCopy)
      .subscribe(messages.promoted, this, this.scenePromote)
      .subscribe(messages.score, this, this.updateScore)
      .subscribe(messages.settled, this, (settled) => WindowManager.instance.open(RESULT, settled))
      .subscribe(messages.found, this, this.reqSearchObjReply);
    // The check keeps a second setup from adding this guest twice, which would report each death
    // twice.
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
    // The function reads the model when it is called, so the line gives the lives of that moment,
    // or 0 before the climb is known.
    ReviveCtrl.sceneLines.set(messages.NINE_SCENE, () => {
      const [lives = 0] = this.model.nineCopy ?? [];
      return [`剩余生命：<span style="color:#2be45e">${lives}</span>`, GAP];
    });
    this.getNineCopy();
  }

  getNineCopy(): void {
    Channel.instance.publish(messages.askClimb);
  }

  getNineCopyRank(): void {
    Channel.instance.publish(messages.askRanks);
  }

  /** Asks for the nearest player or monster of the floor. */
  reqSearchObj(kind: number): void {
    Channel.instance.publish(messages.search, [kind]);
  }

  /** The feed tells of every kill in view. */
  died([id, killer]: Dead): void {
    // Deaths in other scenes are of no concern here.
    if (SceneUtil.currScene !== messages.NINE_SCENE) return;
    // Stored before the window opens, because the panel reads it from the model on opening.
    this.model.defeatInfo = [id, killer];
    WindowManager.instance.open(DEFEAT);
  }

  private getNineCopyRankReply([rows]: Replied<typeof messages.ranks>): void {
    this.model.ranks = rows;
    WindowManager.instance.open(RANKS);
  }

  /**
   * Serves both the answer to getNineCopy and later changes; each replaces the climb as a whole.
   */
  private updateNineCopy([climb]: Replied<typeof messages.climb>): void {
    this.model.nineCopy = climb;
  }

  private updateScore(score: Replied<typeof messages.score>): void {
    this.model.score = score;
  }

  /** Nobody fights on while he reads that he may go up. */
  private scenePromote(promoted: Replied<typeof messages.promoted>): void {
    this.model.scenePromote = promoted;
    // With 8 in the second field the window gets TO_THE_TOP, as only the ninth floor is left; with
    // 3 it gets HIGHER.
    WindowManager.instance.open(CLEARED, promoted[1] === LAST_BUT_ONE ? TO_THE_TOP : HIGHER);
    // Kind 0 with id -1 drops the target.
    PlayerModel.instance.selectTarget(NOBODY, -1);
  }

  /** Who was found is chosen when he is in view. */
  private reqSearchObjReply(found: Replied<typeof messages.found>): void {
    this.model.searchObj = found;
    const [id, , kind] = found;
    // Someone found but out of view gives -1: the hunt is then for his kind, with no one named.
    // Other kinds leave the target as it is.
    const target = SceneModel.instance.getRoleByObjId(id) ? id : -1;
    if (kind === messages.A_PLAYER) PlayerModel.instance.selectTarget(PLAYERS, target);
    else if (kind === messages.A_MONSTER) PlayerModel.instance.selectTarget(MONSTERS, target);
  }
}
