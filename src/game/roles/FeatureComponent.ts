/*
 * Watches how near the player's own role is to an NPC and opens or closes what that NPC offers. A
 * timer on the avatar runs the distance test, and isOpen turns its repeated answers into single
 * openings and closings. A trigger event takes a separate way and is passed on with the NPC's id.
 */
import { GlobalData } from "../../base/GlobalData";
import { NpcCfg } from "../../modules/config/NpcCfg";
import { WindowManager } from "../../modules/core/WindowManager";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { STAND } from "../avatar/AvatarConst";
import type { Place } from "../avatar/Place";
import { RoleComponent } from "../entity/RoleComponent";
import { GameCenter } from "../GameCenter";
import { MapUtils } from "../map/MapUtils";
import { SceneUtil } from "../scene/SceneUtil";

const NPC_WINDOW = 166;
const BOMB_SCENE = 61;
const TEST_MS = 100;

/** Offers what an NPC can do to the player who comes near it. */
export class FeatureComponent extends RoleComponent {
  private distance = 0;
  private isOpen = false;
  private player: Place | undefined;

  override setup(): void {
    this.distance = NpcCfg.instance.getCfgById(this.getOcc())?.distance ?? 0;
    this.isOpen = false;
    if (this.distance > 0) {
      const holder = this.owner.getOwnID();
      // An NPC held by another player gets neither the distance test nor the trigger listener
      // below.
      if (holder !== 0 && holder !== PlayerModel.instance.actorId) return;
      this.testDistance();
      this.getProp("avatar")?.timerLoop(TEST_MS, this, this.testDistance);
    }
    this.addAutoListener(this.owner, "trigger", this, this.onTrigger);
  }

  override teardown(): void {
    this.close();
    this.getProp("avatar")?.clearTimer(this, this.testDistance);
  }

  private testDistance(): void {
    // Looked for again on each test until the own role exists, then kept; the later tests read its
    // current position from the same object.
    this.player ??= GameCenter.instance.getMyRole()?.property.get("transform");
    const place = this.getProp("transform");
    if (!this.player || !place) return;
    if (MapUtils.testDistance(this.player.x, this.player.y, place.x, place.y, this.distance)) this.open();
    else this.close();
  }

  private open(): void {
    if (this.isOpen) return;
    this.isOpen = true;
    const { id } = this.owner;
    if (SceneUtil.currScene === BOMB_SCENE) GlobalData.dispatcher.event("JIZU_GAME_GATHER", [id, this.getOcc()]);
    else WindowManager.instance.open(NPC_WINDOW, id);
  }

  private close(): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    // What was opened depends on the scene, and that isn't remembered, so both the window and the
    // gathering are ended.
    WindowManager.instance.close(NPC_WINDOW);
    GlobalData.dispatcher.event("JIZU_GAME_GATHER");
  }

  private onTrigger(): void {
    // The own role takes its standing pose before the event goes out.
    GameCenter.instance.getMyRoleAvatar()?.playAction(STAND);
    GlobalData.dispatcher.event("PLAYER_TRIGGER_NPC", this.owner.id);
  }
}
