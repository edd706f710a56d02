/*
 * Runs one level on the client. Entering places the partners, plays a dialogue if the level has
 * one, waits for the monsters' pictures and only then sets the start time. From there a loop per
 * frame adds up the played time, sends each wave when it is due and opens the choice of buffs
 * after a rise in level. Hits come in through addHurt, which works out damage, death, exp and the
 * end of the run. The pause flag stops both the loop and the brains, and leaveGame has to put all
 * of this back, since the instance is shared by all runs.
 */
import type { RowOf } from "../../../content/table";
import { SOUTH as SOUTH_VIEW } from "../../base/animation/directions";
import { GlobalData } from "../../base/GlobalData";
import { loader } from "../../engine/loader/LoaderManager";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { ZombieHumanBrainComponent } from "../../game/ai/brains/ZombieHumanBrainComponent";
import { ZombieMonsterBrainComponent } from "../../game/ai/brains/ZombieMonsterBrainComponent";
import { AvatarConst, ModelType, RUN, SKILL1 } from "../../game/avatar/AvatarConst";
import { GameCenter } from "../../game/GameCenter";
import { MapUtils } from "../../game/map/MapUtils";
import { DEAD } from "../../game/roles/status";
import type { Follower, Monster } from "../../game/scene/messages";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { ModulesUtil } from "../common/ModulesUtil";
import { getRandomInt } from "../common/numbers";
import { DataCfg } from "../config/DataCfg";
import { MiniGameCfg } from "../config/MiniGameCfg";
import { MiniZombieCfg } from "../config/MiniZombieCfg";
import { WindowManager } from "../core/WindowManager";
import { ZOMBIES } from "../miniGame/games";
import { hasFigures, whenDrawn } from "../miniGame/whenDrawn";
import { PlayerModel } from "../player/PlayerModel";
import { SoundCtrl } from "../sound/SoundCtrl";
import { TaskModel } from "../task/TaskModel";
import { MiniZombieBuffModel } from "./MiniZombieBuffModel";
import { MiniZombieBuffPool } from "./MiniZombieBuffPool";
import { MiniZombieGameModel } from "./MiniZombieGameModel";
import { MiniZombieSkillModel } from "./MiniZombieSkillModel";

const [CHOICE, DEFEAT, VICTORY, STORY] = [260017, 260015, 260016, 415];
const [SPEED, NORTH, SOUTH, BY_PLAYER] = [300, 270, 90, 1];
/**
 * The first monster gets 420000001. The counter behind it is not set back between runs, so a late
 * reference to an old monster can't meet a new one.
 */
const FIRST_UNIT = 420_000_000;

/** A run against the dead: they come by the clock, and all hits, deaths and choices are this client's own. */
export class MiniZombieGameCtrl {
  static get instance(): MiniZombieGameCtrl {
    return ModulesUtil.getInstance(MiniZombieGameCtrl);
  }

  /**
   * 0 means that the run has not begun; the loop idles until it is set.
   */
  private startT = 0;
  private loopTime = 0;
  /**
   * The level up to which choices were given. It begins at 1, so reaching level 1 brings no choice
   * and reaching level 2 brings the first.
   */
  private passLevel = 1;
  private isPaused = false;
  /**
   * Id of the dialogue that holds up the start, 0 when none does.
   */
  private waitDialogue = 0;
  /**
   * Times of the waves already sent in this run.
   */
  private readonly monsterTimeMap = new Set<number>();
  private chooseBuffFlag = false;
  private units = 0;
  private isHidden = false;

  private get model(): MiniZombieGameModel {
    return MiniZombieGameModel.instance;
  }

  /** Server time since the begin. */
  get runTime(): number {
    return this.startT > 0 ? GlobalData.serverTime - this.startT : 0;
  }

  /** How long the dead have been coming, in ms; it stands while the player chooses. */
  get waveTime(): number {
    return this.loopTime;
  }

  get pause(): boolean {
    return this.isPaused;
  }

  /**
   * The brains read a static flag, so it outlives the run; leaveGame goes through this setter to
   * set them going again.
   */
  set pause(value: boolean) {
    this.isPaused = value;
    ZombieHumanBrainComponent.execute = ZombieMonsterBrainComponent.execute = !value;
  }

  // ---- begin and end

  enterGame(): void {
    this.isPaused = false;
    timer.eachFrame(this, this.onLoop);
    GlobalData.dispatcher.on("dialoge_complete", this, this.dialogueOver);
    Stage.instance.on("visibilitychange", this, this.visibilityChanged);
    // Place 0 is the player's own figure, so with three avatars the partners get the places 1 and
    // 2.
    for (const [i, avatarId] of this.model.avatars.slice(1).entries()) this.addPartners(avatarId, i + 1);
    TaskModel.instance.removeTaskNpc();
    const [delay = 0, dialogue = 0] = MiniZombieCfg.instance.getLvCfg(this.model.lvlId)?.dialogueInfo ?? [];
    this.waitDialogue = dialogue;
    // The timer belongs to this object, so clearOwner in leaveGame also drops a dialogue that has
    // not opened yet. Without a dialogue the run starts at once.
    if (dialogue > 0) timer.after(Math.max(0, delay), this, () => WindowManager.instance.open(STORY, dialogue));
    else this.start();
  }

  leaveGame(): void {
    timer.clearOwner(this);
    GlobalData.dispatcher.off("dialoge_complete", this, this.dialogueOver);
    Stage.instance.off("visibilitychange", this, this.visibilityChanged);
    // Closing the choice calls its callback, which lifts the pause; the lines below then reset the
    // rest in any case.
    WindowManager.instance.close(CHOICE);
    this.startT = this.loopTime = this.waitDialogue = 0;
    this.passLevel = 1;
    this.chooseBuffFlag = this.isHidden = false;
    this.pause = false;
    this.monsterTimeMap.clear();
    this.model.clear();
    MiniZombieBuffModel.instance.clear();
    MiniZombieSkillModel.instance.clear();
    MiniZombieBuffPool.instance.clear();
  }

  /**
   * Collects the running and striking pictures of every monster in the level's waves, so that none
   * has to be loaded when it first appears.
   */
  private start(): void {
    const pictures = MiniZombieCfg.instance.getLvDetailCfg(this.model.lvlId).flatMap(({ unitId }) => {
      const { res = 0 } = MiniZombieCfg.instance.getMonsterCfg(unitId) ?? {};
      const folder = AvatarConst.getAvatarPath(res, ModelType.monster);
      return [RUN, SKILL1].map((action) => folder + AvatarConst.getFileName(action, SOUTH_VIEW));
    });
    // A choice comes suddenly, and nobody chooses by an empty frame.
    loader.load(DataCfg.rows("mini_zombie_buff").map(({ icon }) => MiniZombieCfg.instance.getIconUrl(icon)));
    // The loop has been running since enterGame, but does nothing until this callback sets startT.
    // Slow loading therefore costs the player no time.
    whenDrawn(this, pictures, hasFigures, () => {
      this.startT = GlobalData.serverTime;
    });
  }

  private dialogueOver(id: number): void {
    // Other dialogues raise the same event; only the awaited one may start the run, and only once.
    if (this.waitDialogue === 0 || id !== this.waitDialogue) return;
    this.waitDialogue = 0;
    GlobalData.dispatcher.off("dialoge_complete", this, this.dialogueOver);
    this.start();
  }

  /** Nobody loses while he looks at something else. */
  private visibilityChanged(onScreen: boolean): void {
    const isHidden = !onScreen;
    // A run already paused by a window is left alone when the page is hidden. isHidden then stays
    // false, so coming back changes nothing either and the game does not go on behind the open
    // window.
    if (isHidden === this.isHidden || (isHidden && this.isPaused)) return;
    this.isHidden = isHidden;
    this.pause = isHidden;
  }

  // ---- who comes

  addPartners(avatarId: number, assistPos: number, exterior = 0): void {
    const skill = MiniZombieCfg.instance.getAvatarCfg(avatarId)?.skill ?? 0;
    // The avatar id is the partner's unit id too, so his skills are found later by the id of the
    // attacker.
    if (skill > 0) MiniZombieSkillModel.instance.addSkill(skill, avatarId);
    const pos = this.model.getAssistPos(assistPos);
    const { actorId } = PlayerModel.instance;
    const partner: Follower = [avatarId, avatarId, SPEED, 1, 1, pos, pos, NORTH, 0, actorId];
    SceneCtrl.instance.zombies.addZombiePartners([partner]);
    if (exterior > 0) SceneCtrl.instance.zombies.updateZombieExterior(avatarId, exterior);
  }

  addMonster({ position: [left = 0, right = left], unitId, blood }: RowOf<"mini_zombie_wave">): void {
    // One number in position fixes the column, two give a range to draw from, and an empty list
    // means column 0.
    const column = MapUtils.getPosValue(getRandomInt(left, right));
    this.units++;
    // Life comes from the wave, not from the monster's own row, so the same monster can be tougher
    // in a later wave.
    const unit = this.getMonsterUnit(FIRST_UNIT + this.units, unitId, blood, [column, 0], SOUTH);
    SceneCtrl.instance.zombies.addZombieMonster([unit]);
  }

  getMonsterUnit(uid: number, monsterId: number, hp: number, pos: Monster[5], dir: number): Monster {
    return [uid, monsterId, 0, hp, hp, pos, pos, dir, 0, 0, 0];
  }

  private onLoop(): void {
    if (this.startT === 0 || this.isPaused) return;
    // Only frames that are not paused count, so waveTime falls behind runTime with every choice.
    this.loopTime += GameCenter.instance.getDeltaTime();
    for (const wave of MiniZombieCfg.instance.getLvDetailCfg(this.model.lvlId)) {
      // A wave at 3000 is passed over until loopTime reaches 3000, then sent once. A long frame
      // can send several. The time is the key, so the waves of a level need different times.
      if (wave.time > this.loopTime || this.monsterTimeMap.has(wave.time)) continue;
      this.monsterTimeMap.add(wave.time);
      this.addMonster(wave);
    }
    // Checked before the level below, so the window opens in the frame after the rise, when the
    // hits of that frame are done with.
    if (this.chooseBuffFlag) {
      this.chooseBuffFlag = false;
      this.pause = true;
      WindowManager.instance.openDialog(CHOICE, [
        () => {
          this.pause = false;
        },
      ]);
    }
    if (this.model.level > this.passLevel) {
      // Takes over the level itself instead of adding one: a jump from 1 to 3 within one frame
      // gives one choice, not two.
      this.passLevel = this.model.level;
      this.chooseBuffFlag = true;
    }
    MiniZombieBuffModel.instance.update();
  }

  // ---- hits

  addHurt(targetId: number, attackerId: number, skillId = 0): void {
    const center = GameCenter.instance;
    const [target, attacker] = [center.getRole(targetId), center.getRole(attackerId)];
    // Several missiles may reach the same target. Once it is dead the later ones end here, so its
    // exp is counted once.
    if (!target || !attacker || target.isDeath()) return;
    if (attacker.isMonster()) {
      const row = MiniZombieCfg.instance.getMonsterCfg(attacker.property.get("occ") ?? 0);
      if (!row) return;
      // No monster id is passed on, so a death by a monster's hand can't be taken for that of the
      // boss.
      this.hit(targetId, attackerId, row.dmg, skillId);
      GlobalData.dispatcher.event("MINI_GAME_ZOMBIE_UPDATE_HP");
      return;
    }
    // The record already holds the chosen buffs. An attacker who doesn't own the skill does no
    // harm.
    const skill = MiniZombieSkillModel.instance.getSkillById(skillId, attackerId);
    if (!skill) return;
    const monsterId = target.property.get("occ") ?? 0;
    const sound = MiniZombieCfg.instance.getSkillCfg(skillId)?.soundName;
    // Exp is given for the kill alone, not for the single hits.
    if (this.hit(targetId, attackerId, skill.attack, skillId, monsterId)) {
      this.model.addExp(MiniZombieCfg.instance.getMonsterCfg(monsterId)?.exp ?? 0);
    }
    if (sound) SoundCtrl.instance.playSoundByName(sound);
  }

  /** Tells whether the target has died of it. */
  private hit(targetId: number, attackerId: number, damage: number, skillId: number, monsterId = 0): boolean {
    const [life, most] = GameCenter.instance.getRole(targetId)?.property.get("hp") ?? [0, 0];
    // Life 30 and damage 50 leave 0, and the record reports 30 as the harm done, not 50.
    const left = Math.max(0, life - damage);
    SceneCtrl.instance.units.lives.broadcastZombieHp([
      [[targetId, most, left, Math.min(damage, life), 0, skillId, attackerId, 0]],
    ]);
    if (left > 0) return false;
    // The dead must be announced first: broadcastDead looks the role up, and broadcastLeave takes
    // it off the screen.
    this.broadcastDead(targetId, attackerId);
    this.broadcastLeave(targetId, monsterId);
    return true;
  }

  broadcastDead(deadId: number, killerId: number): void {
    const role = GameCenter.instance.getRole(deadId);
    // The properties are set before the event, so whoever hears of the death already finds the
    // role dead.
    role?.property.set("died", true);
    role?.property.set("status", DEAD);
    role?.publish("death", BY_PLAYER, killerId, 1);
  }

  broadcastLeave(unitId: number, monsterId = 0): void {
    const { lvlId, hasReward } = this.model;
    const leave = (): void => {
      GlobalData.dispatcher.event("minigane_leavescene", ZOMBIES);
    };
    // The player's figure is not sent off the screen. The run stands still behind the window until
    // its callback raises the leave event.
    if (unitId === PlayerModel.instance.actorId) {
      this.pause = true;
      WindowManager.instance.openDialog(DEFEAT, [ZOMBIES, lvlId, hasReward, leave]);
      return;
    }
    SceneCtrl.instance.units.broadcastLeaveScreen([[unitId]]);
    // The boss decides the level: with his death it is won, even if other monsters are alive or
    // waves still due. Everybody else just disappears.
    if (monsterId !== MiniZombieCfg.instance.getBossId(lvlId)) return;
    this.pause = true;
    const rewards = hasReward ? (MiniGameCfg.instance.getRewardsShow(ZOMBIES, lvlId) ?? []) : [];
    WindowManager.instance.openDialog(VICTORY, [ZOMBIES, lvlId, hasReward, rewards, leave]);
  }
}
