/*
 * Picks the player's target when the scene is entered and whenever humans or monsters arrive.
 * Against players the choice is left to PlayerModel's hunt; against a guard the monsters are
 * searched for one that is alive. Nothing happens outside the sparring scene, without a match, or
 * before the player's own role exists.
 */
import { GlobalData } from "../../../base/GlobalData";
import { GameCenter } from "../../../game/GameCenter";
import { SceneModel } from "../../../game/scene/SceneModel";
import { SceneUtil } from "../../../game/scene/SceneUtil";
import { BaseCtrl } from "../../common/BaseCtrl";
import { WindowManager } from "../../core/WindowManager";
import { PlayerModel } from "../../player/PlayerModel";
import { MarriageModel } from "../MarriageModel";
import { Match } from "../messages";
import { Marriage2v2Model } from "./Marriage2v2Model";
import { SPARRING_SCENE } from "./maps";

const MATCH_WINDOW = 2418;
const [NO_TARGET, PLAYERS] = [0, 2];
const ANYBODY = -1;

/** Chooses whom the player goes for when the couple fights. */
export class Marriage2v2Ctrl extends BaseCtrl {
  static get instance(): Marriage2v2Ctrl {
    return BaseCtrl.single(Marriage2v2Ctrl);
  }

  override setup(): void {
    const { dispatcher } = GlobalData;
    dispatcher.on("SCENE_ADD_HUMANS", this, this.updateSceneRoles);
    dispatcher.on("SCENE_ADD_MONSTERS", this, this.updateSceneRoles);
    dispatcher.on("SCENE_ENTER", this, this.enterScene);
  }

  /** The opponents are here: nobody is looked for any more. */
  private enterScene(): void {
    if (SceneUtil.currScene === SPARRING_SCENE) WindowManager.instance.close(MATCH_WINDOW);
    this.updateSceneRoles();
  }

  private updateSceneRoles(): void {
    const match = MarriageModel.instance._CopyMarriageSparringDataReplyResult;
    if (SceneUtil.currScene !== SPARRING_SCENE || match <= Match.none || !GameCenter.instance.getMyRole()) return;
    if (match !== Match.monster) {
      PlayerModel.instance.hunt(PLAYERS);
      return;
    }
    for (const [id, monsterId] of SceneModel.instance.monsters) {
      const role = GameCenter.instance.getRole(id);
      if (!role) continue;
      // The first entry of hp is the life left; a role without hp counts as dead.
      const [life = 0] = role.property.get("hp") ?? [];
      if (life > 0) {
        Marriage2v2Model.instance.setSelectTarget(role, monsterId);
        return;
      }
      // A dead monster clears the target, but the search goes on. With lives 0 and 50, the target
      // is dropped first and then set to the second monster, which ends the loop.
      PlayerModel.instance.selectTarget(NO_TARGET, ANYBODY);
    }
  }
}
