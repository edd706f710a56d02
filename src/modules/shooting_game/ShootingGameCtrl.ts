/*
 * Ties the game to the scene. A request through shootingFacts asks for the river, entering a scene
 * that carries this game's id and a level begins it, and leaving the scene or disposing clears it.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { SceneCtrl, type SceneGuest } from "../../game/scene/SceneCtrl";
import { SceneModel } from "../../game/scene/SceneModel";
import { BaseCtrl } from "../common/BaseCtrl";
import { SHOOTING } from "../miniGame/games";
import { shootingFacts } from "./facts";
import { ShootingGameModel } from "./ShootingGameModel";

/** Opens the game when the player has come to the river, and ends it when he leaves, however he does. */
export class ShootingGameCtrl extends BaseCtrl {
  static get instance(): ShootingGameCtrl {
    return BaseCtrl.single(ShootingGameCtrl);
  }

  private readonly guest: SceneGuest = { leaveScene: () => this.left() };

  override setup(): void {
    shootingFacts.openGame = (level) => ShootingGameModel.instance.openGame(level);
    SceneCtrl.guests.push(this.guest);
    GlobalData.dispatcher.on("minigane_eterscene", this, this.entered);
  }

  override dispose(): void {
    this.left();
    SceneCtrl.guests.splice(SceneCtrl.guests.indexOf(this.guest), 1);
  }

  private entered(): void {
    const [, , , , game, level] = SceneModel.instance.enterScene ?? [];
    // Begun by the timer, not inside the event, so left can still cancel it until then. An entry
    // without a level starts nothing.
    if (game === SHOOTING && level) timer.after(0, this, this.begin, [level]);
  }

  private begin(level: number): void {
    ShootingGameModel.instance.openGame(level, true);
  }

  private left(): void {
    // A start that still waits must be dropped too, or the level would open after the player has
    // left.
    timer.clear(this, this.begin);
    ShootingGameModel.instance.clear();
  }
}
