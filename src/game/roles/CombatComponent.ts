/*
 * Holds whom a role fights and plays its casts. setTarget and clearTarget keep the held role and
 * the listeners on it in step, so a target that dies or leaves is dropped. combat() checks the
 * skill, starts the action, turns the role, strikes the target, shows the effects and, for the own
 * role or a client battle role, reports the cast. When the action's tween completes, completed()
 * publishes that the cast has ended; a skipped cast goes straight there.
 */
import type { RowOf } from "../../../content/table";
import { timer } from "../../engine/time/Timer";
import { SkillCfg } from "../../modules/config/SkillCfg";
import { SkillEffectCfg } from "../../modules/config/SkillEffectCfg";
import { WindowManager } from "../../modules/core/WindowManager";
import { RenameModel } from "../../modules/rename/RenameModel";
import { ATTACK, AvatarConst, STAND } from "../avatar/AvatarConst";
import type { Role } from "../entity/Role";
import { RoleComponent } from "../entity/RoleComponent";
import { SceneUtil } from "../scene/SceneUtil";
import { LocomotorComponent } from "./LocomotorComponent";
import { isInRange, isTarget } from "./targets";

const COOLDOWN_MS = 600;
const NO_SKILL = -1;
/**
 * Numbers of the settings that hide effects when they are not 0, for the own role and for others.
 */
const OWN_EFFECTS = 7;
const OTHER_EFFECTS = 4;
const TARGET_WINDOW = 45;
const QUIET_MONSTER = 1900200;
const SCENE_WITHOUT_WINDOW = 62;
const BOMB_GAME = 61;

/** Whom a role fights, and its casts: action, facing, effects, and the word that a cast has ended. */
export class CombatComponent extends RoleComponent {
  /** Off while something forbids the player to fight. */
  static enableMyBattle = true;

  private held: Role | null = null;
  private coolUntil = 0;
  private loopIndex = 0;

  get target(): Role | null {
    return this.held;
  }

  override teardown(): void {
    this.clearTarget();
  }

  setTarget(role: Role | null | undefined): void {
    if (this.held === (role ?? null)) return;
    this.clearTarget();
    // The old target is gone by now even if the new one fails the test, so no outdated target
    // stays.
    if (!this.testTarget(role)) return;
    this.held = role;
    role.on("death", this, this.clearTarget);
    role.on("leave", this, this.clearTarget);
    if (this.isMaster() && this.isShownInWindow(role)) {
      WindowManager.instance.open(TARGET_WINDOW, [role.id, role.property.get("occ") ?? 0]);
    }
  }

  /** The server has named the target of a cast. */
  setTargetByServer(role: Role): void {
    this.setTarget(role);
  }

  clearTarget(): void {
    const old = this.held;
    this.held = null;
    old?.off("death", this, this.clearTarget);
    old?.off("leave", this, this.clearTarget);
  }

  testTarget(role: Role | null | undefined): role is Role {
    return isTarget(this.owner, role);
  }

  isValidTarget(): boolean {
    // Tested again, because a role that could be fought when it was set may since have changed.
    return this.held !== null && this.testTarget(this.held);
  }

  isValidRange(radius = -1): boolean {
    return this.held !== null && isInRange(this.owner, this.held, radius);
  }

  isCooldown(): boolean {
    return timer.now < this.coolUntil;
  }

  combat(skillId: number): void {
    if (this.isMaster() && !CombatComponent.enableMyBattle) return;
    if (!skillId) {
      console.error("skill id is error");
      return;
    }
    const row = skillId === NO_SKILL ? null : SkillCfg.instance.getCfgClsByLV(skillId, 1);
    // Only players are skipped for want of a valid target, unless the skill's freeCast is above 0;
    // a skill without a row counts as 0.
    const isSkipped = this.isPlayer() && !this.isValidTarget() && (row?.freeCast ?? 0) <= 0;
    if (skillId === NO_SKILL || isSkipped) {
      // coolUntil equals now, so isCooldown is false at once, and whoever waits for the end of the
      // cast still hears of it.
      this.coolUntil = timer.now;
      this.completed();
      return;
    }
    const effect = this.effectOf(skillId);
    if (!effect) return;
    const isNormal = row?.skillType === 0;
    this.play(this.actionOf(effect));
    // The turn comes before showCast, which launches the effects in the avatar's direction.
    this.faceTarget();
    this.held?.publish("strike", this.owner, skillId);
    this.showCast(effect);
    if (isNormal) this.center.damage.setStartAttack(this.owner);
    if (this.isMaster() || this.isClientBattleRole()) this.reportCast(skillId);
  }

  protected reportCast(skillId: number): void {
    this.owner.publish("useSkill", this.held?.id ?? 0, skillId);
  }

  /** The look of a cast without its blow. */
  combatEffect(skillId: number): void {
    const effect = this.isMaster() ? this.effectOf(skillId) : null;
    if (!effect) return;
    // No target is struck and nothing is reported, but the action still ends in completed().
    this.play(this.getPlayerActionID());
    this.showCast(effect);
  }

  /** Normal attacks take turns. */
  getLoopSkillActionID(psychic = false): number {
    const actions = psychic ? AvatarConst.tonglingActionAry : AvatarConst.actionAry;
    // With three actions the index runs 0, 1, 2 and back to 0. One beyond the list, as actionOf or
    // a shorter list can leave it, starts again at 0.
    const index = this.loopIndex < actions.length ? this.loopIndex : 0;
    this.loopIndex = (index + 1) % actions.length;
    return actions[index] ?? ATTACK;
  }

  private effectOf(skillId: number): RowOf<"skill_effect"> | null {
    const row = SkillEffectCfg.instance.getCfgClsByIdSex(skillId * 10_000, this.getOcc());
    if (!row) console.error("不存在的技能 SkillEffect：", skillId);
    return row;
  }

  protected play(action: number): void {
    this.getProp("avatar")
      ?.getActionTween(action)
      .onComplete(() => this.completed())
      .start();
    // The cooldown counts from the start of the action, not from its end.
    this.coolUntil = timer.now + COOLDOWN_MS;
  }

  private actionOf({ action }: RowOf<"skill_effect">): number {
    if (!this.isMaster() && !this.isPlayer()) return ATTACK;
    if (action <= 0) return this.getPlayerActionID();
    const id = AvatarConst.getSkillTypeByIndex(action);
    // The next normal attack goes on behind the skill.
    this.loopIndex = AvatarConst.getSkillIndex(id, this.isPsychic) + 1;
    return id;
  }

  protected getPlayerActionID(): number {
    return this.getLoopSkillActionID(this.isPsychic);
  }

  private get isPsychic(): boolean {
    return (this.getProp("psychicId") ?? 0) > 0;
  }

  protected faceTarget(): void {
    if (!this.held) return;
    const { x = 0, y = 0 } = this.held.property.get("transform") ?? {};
    this.owner.getComponent(LocomotorComponent)?.directionTo(x, y);
  }

  private showCast({ shakeChance, shakeStrength, shake_data, effects, effect2 }: RowOf<"skill_effect">): void {
    const { world } = this.center;
    const avatar = this.getProp("avatar");
    // The draw is 0 to 99, so a chance of 30 shakes on 0 to 29, while 0 never shakes and 100
    // always does.
    if (this.isMaster() && Math.floor(Math.random() * 100) < shakeChance) {
      world.publish("shakeCamera", true, shakeStrength, shake_data);
    }
    const setting = this.isMaster() ? OWN_EFFECTS : OTHER_EFFECTS;
    // The shake above does not depend on this setting.
    if (!avatar || RenameModel.instance.getSettingInfoByID(setting) !== 0 || !this.owner.isAvatarVisible()) return;
    const [usual = 0, hero = 0] = effects;
    // Effects [501, 0] give 501 even in a hero suit; [501, 502] give 502 there.
    const id = avatar.isHeroSuit && hero !== 0 ? hero : usual;
    const { transform, directionD8 } = avatar;
    if (id !== 0) world.publish("launchEffect2d", 0, `${id}`, transform, directionD8);
    if (effect2 > 0) world.publish("launchEffect2d", 1, `${effect2}`, transform, directionD8);
  }

  private completed(): void {
    const avatar = this.getProp("avatar");
    if (!this.isMaster() && !this.isPlayer()) {
      avatar?.playAction(STAND);
      this.owner.publish("combatComplete");
      return;
    }
    // With a living target no STAND is played, so the next attack can follow on directly.
    if (!this.held || this.held.isDeath()) avatar?.playAction(STAND);
    this.owner.publish("playerCombatComplete");
  }

  protected isShownInWindow(role: Role): boolean {
    // Players appear in the window only in BOMB_GAME, bosses in every scene but one, QUIET_MONSTER
    // excepted.
    if (role.isPlayer()) return SceneUtil.currScene === BOMB_GAME;
    const isBoss = role.isBoss() && role.property.get("occ") !== QUIET_MONSTER;
    return isBoss && SceneUtil.currScene !== SCENE_WITHOUT_WINDOW;
  }
}
