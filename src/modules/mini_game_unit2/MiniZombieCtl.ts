/*
 * Switches the client from its usual screen to the game against the dead and back. A scene record
 * goes into the model first, then the scene event opens the screen and starts the run one timer
 * step later. Leaving by the game's own event or through another scene change ends in the same
 * clean-up, which one flag keeps from doing its work twice. At setup the shared facts object also
 * gets its functions, so code holding just that object reaches the models behind it.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import type { EnterScene } from "../../game/scene/messages";
import { SceneCtrl, type SceneGuest } from "../../game/scene/SceneCtrl";
import { SceneModel } from "../../game/scene/SceneModel";
import { BaseCtrl } from "../common/BaseCtrl";
import { DataCfg } from "../config/DataCfg";
import { MiniZombieCfg } from "../config/MiniZombieCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { bareScreen } from "../miniGame/bareScreen";
import { ZOMBIES } from "../miniGame/games";
import { zombieFacts } from "./facts";
import { MiniZombieGameCtrl } from "./MiniZombieGameCtrl";
import { MiniZombieGameModel } from "./MiniZombieGameModel";
import { MiniZombieSkillModel } from "./MiniZombieSkillModel";
import { ZombieCDModel } from "./ZombieCDModel";

const SCREEN = 1003;

/** Turns the screen into that of the game against the dead, and back. */
export class MiniZombieCtl extends BaseCtrl {
  static get instance(): MiniZombieCtl {
    return BaseCtrl.single(MiniZombieCtl);
  }

  private isOpen = false;

  private readonly guest: SceneGuest = {
    entering: (record: EnterScene) => {
      MiniZombieGameModel.instance.enterScene = record;
    },
    // Who comes out in another way than by the end of the run, too.
    leaveScene: () => this.clear(),
  };

  override setup(): void {
    SceneCtrl.guests.push(this.guest);
    GlobalData.dispatcher.on("minigane_eterscene", this, this.entered);
    GlobalData.dispatcher.on("minigane_leavescene", this, this.closeZombieGame);
    const cfg = MiniZombieCfg.instance;
    const skills = (): MiniZombieSkillModel => MiniZombieSkillModel.instance;
    // The functions look their models up when they are called, not here. `satisfies` lets the type
    // check fail if a member that zombieFacts requires is left out.
    Object.assign(zombieFacts, {
      monster: (occ) => cfg.getMonsterCfg(occ),
      avatar: (id) => cfg.getAvatarCfg(id),
      belongMap: (mapId) => cfg.belongMap(mapId),
      convertHumanShowReply: (record) => MiniZombieGameModel.instance.convertHumanShowReply(record),
      addHurt: (target, attacker, skill) => MiniZombieGameCtrl.instance.addHurt(target, attacker, skill),
      skills: (unitId) => skills().getSkills(unitId),
      isSkillInCD: (skillId) => ZombieCDModel.instance.isSkillInCD(skillId),
      setClientCD: (skillId, ms) => ZombieCDModel.instance.setClientCD(skillId, ms),
      skill: (skillId) => cfg.getSkillCfg(skillId),
      missile: (id) => DataCfg.getCfgById("mini_zombie_bullet", id),
      bulletNumber: (skillId, attacker) => skills().getSkillById(skillId, attacker)?.bullet_number ?? 1,
    } satisfies typeof zombieFacts);
  }

  /**
   * The guest is taken out by identity, so it has to be the same object that setup() pushed.
   */
  override dispose(): void {
    this.clear();
    SceneCtrl.guests.splice(SceneCtrl.guests.indexOf(this.guest), 1);
  }

  private entered(): void {
    // The start is put off to the timer, and until it fires clear() can still call it back.
    if (SceneModel.instance.enterScene?.[4] === ZOMBIES) timer.after(0, this, this.openZombieGame);
  }

  private openZombieGame(): void {
    this.isOpen = true;
    WindowManager.instance.open(SCREEN);
    bareScreen(true);
    MiniZombieGameCtrl.instance.enterGame();
  }

  private closeZombieGame(game: number): void {
    // A second leave event finds isOpen false and stops here, so the request for the scene goes
    // out once.
    if (game !== ZOMBIES || !this.isOpen) return;
    this.clear();
    void DungeonCtrl.instance.reqEnterScene(0);
  }

  private clear(): void {
    // This comes before the check of isOpen: an opening that still waits has not set the flag yet,
    // and would otherwise bring up the screen after the player has gone.
    timer.clear(this, this.openZombieGame);
    if (!this.isOpen) return;
    // Lowered before the closing calls, so if the scene change runs clear() again, it stops at the
    // check above.
    this.isOpen = false;
    WindowManager.instance.close(SCREEN);
    bareScreen(false);
    MiniZombieGameCtrl.instance.leaveGame();
  }
}
