/*
 * Lists the other humans of the scene, read afresh each second while the window is open, as it
 * listens to no event.
 */
import { SceneModel } from "../../game/scene/SceneModel";
import { PlayerModel } from "../player/PlayerModel";
import { NinePlayersAlertUI } from "./ui/NinePlayersAlertUI";

const SECOND = 1000;

/** Who else climbs on this floor. */
export class NinePlayersAlert extends NinePlayersAlertUI {
  override onOpened(): void {
    super.onOpened();
    this.timerLoop(SECOND, this, this.update);
    this.update();
  }

  override onClosed(type?: string): void {
    this.clearTimer(this, this.update);
    super.onClosed(type);
  }

  private update(): void {
    const { actorId } = PlayerModel.instance;
    // The sixth field of a human starts with his id, which serves to leave the player out.
    const others = SceneModel.instance.humans.filter(([, , , , , [id]]) => id !== actorId);
    this.list.array = others;
    this.imgNone.visible = others.length === 0;
  }
}
