/*
 * Puts the question together when the player dies, opens it, and closes it when he has risen or
 * leaves the scene. The question is kept meanwhile, so that it can be opened again if the server
 * refuses a revival. Both countdowns start from playerDeadTime, which is set here before the
 * dialog opens.
 */
import { GlobalData } from "../../base/GlobalData";
import { GameCenter } from "../../game/GameCenter";
import * as messages from "../../game/scene/messages";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneModel } from "../../game/scene/SceneModel";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { SceneCfg } from "../config/SceneCfg";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import type { CommonResultDlgVO } from "../result/CommonResultDlgVO";
import { CommonReviveUtil } from "./CommonReviveUtil";
import { guildCall } from "./guildCall";

const REVIVE_WINDOW = 52;
const REVIVE_WIDGET = 706;

/** Asks the player who has died how he wants to rise. */
export class ReviveCtrl extends BaseCtrl {
  /** What else a kind of scene says below the killer's name: a line of HTML and the gap above it. */
  static readonly sceneLines = new Map<number, (question: CommonResultDlgVO) => readonly [line: string, gap: number]>();

  static get instance(): ReviveCtrl {
    return BaseCtrl.single(ReviveCtrl);
  }

  /**
   * Null whenever there is nothing to ask, which also keeps a late refusal from opening the
   * dialog.
   */
  private question: CommonResultDlgVO | null = null;

  override setup(): void {
    Channel.instance.subscribe(messages.allDead, this, this.onAllDead);
    Channel.instance.subscribe(messages.revived, this, this.answered);
    Channel.instance.subscribe(messages.someoneRevived, this, this.risen);
    GlobalData.dispatcher.on("SCENE_LEAVE", this, this.close);
  }

  private onAllDead([roleId, price]: Replied<typeof messages.allDead>): void {
    const player = PlayerModel.instance;
    const scene = SceneModel.instance;
    const row = SceneCfg.instance.getCfgById(scene.currentSceneID);
    // Other roles' deaths, missions and scenes without a waiting time bring up no question.
    if (roleId !== player.actorId || scene.isInMission || !row?.reviveMs) return;
    const question = CommonReviveUtil.getReviveBase(row.reviveMs);
    const death = SceneCtrl.instance.units.lives.myDeadInfo;
    // Without the killer's record only the countdown is asked, even if a price was sent.
    if (death) {
      const [, killerId, killerKind, killerName] = death;
      // Undefined when the killer isn't among the roles present; then there is no place to call
      // the guild to.
      const cell = GameCenter.instance.getRole(killerId)?.property.get("pos");
      // Help needs all four: a known position, a scene that allows it, a broadcast to send and
      // someone to take it.
      if (cell && row.canCallHelp > 0 && row.helpBroadcast > 0 && guildCall.send) {
        const place = [scene.currentSceneID, scene.currentLevelID] as const;
        const killer = [killerId, killerKind, killerName, cell.x, cell.y] as const;
        // The order must fit the tuple in CompData, which ReviveCompHelp takes apart by position.
        question.addComponent("ReviveCompHelp", [row.helpBroadcast, ...place, ...killer]);
      }
      // A kind of scene without an entry adds nothing, and the target part falls back to an empty
      // line and no gap.
      const more = ReviveCtrl.sceneLines.get(row.type)?.(question) ?? [];
      question.addComponent("ReviveCompTarget", [killerKind, killerName, ...more]);
      if (price > 0) question.addComponent("ReviveCompRevive", [price, row.isInvincible]);
    }
    // Must be set before the window opens, as the dial measures from it. Server time is used here
    // and in the dial, so the two can be compared.
    player.playerDeadTime = GlobalData.serverTime;
    this.question = question;
    WindowManager.instance.open(REVIVE_WINDOW, question);
  }

  /** Who stands again must not be asked for a second life; who was refused one is asked anew, for the time that is left. */
  private answered([code]: Replied<typeof messages.revived>): void {
    // Zero means that the role has risen; other codes are refusals.
    if (code === 0) {
      this.close();
      return;
    }
    const reviveMs = SceneCfg.instance.getCfgById(SceneModel.instance.currentSceneID)?.reviveMs ?? 0;
    // With a death at 100000 and a wait of 5000 the time is over from 105000 on. A scene without a
    // row counts as a wait of 0.
    const isOver = GlobalData.serverTime >= PlayerModel.instance.playerDeadTime + reviveMs;
    // Nothing is opened twice, and after close there is no question left to repeat.
    if (this.question && !isOver && !WindowManager.instance.isOpened(REVIVE_WINDOW)) {
      WindowManager.instance.open(REVIVE_WINDOW, this.question);
    }
  }

  private risen([id]: Replied<typeof messages.someoneRevived>): void {
    if (id === PlayerModel.instance.actorId) this.close();
  }

  private close(): void {
    this.question = null;
    // Either the dialog or its folded widget may be showing, so both are closed.
    WindowManager.instance.close(REVIVE_WINDOW);
    WindowManager.instance.close(REVIVE_WIDGET);
  }
}
