/*
 * Runs a role's state machine from its status property. A change of status goes through goToState,
 * which asks the present state whether it may be left, runs its exit and then the new state's
 * enter; the same status again runs refresh instead. Walks are handed to the locomotor and blows
 * to the combat component, and the events that end them lead back to IDLE through resetState. A
 * death comes as an event and may wait in the damage manager until the killer's blow lands.
 */
import { GlobalData } from "../../base/GlobalData";
import { AppConfig } from "../../base/platform/AppConfig";
import { SkillCfg } from "../../modules/config/SkillCfg";
import { DIE, RUN, STAND } from "../avatar/AvatarConst";
import type { Role } from "../entity/Role";
import { RoleComponent } from "../entity/RoleComponent";
import { CombatComponent } from "./CombatComponent";
import { LocomotorComponent } from "./LocomotorComponent";
import { ATTACK_STATUS, DEAD, IDLE, MOVE, NO_STATUS, REVIVED, SHOW_STATUS, STRUCK } from "./status";
import { WarningEffect } from "./WarningEffect";

/**
 * Values of moveType that walk treats apart; with any other the role goes at its own speed.
 */
const STOPS = 4;
const SPRINTS = 2;
const SPRINT_SPEED = 1000;
/**
 * A role within this distance of the reported pos walks on from where it is; one farther off is
 * put there first.
 */
const STAYS_WITHIN = 150;
const WARNINGS = 3;
const KILLED_BY_PLAYER = 1;

interface State {
  /** Whether the state may be left for another one; all may without it. */
  readonly lets?: (next: number) => boolean;
  readonly enter?: () => void;
  readonly exit?: () => void;
  readonly refresh?: () => void;
}

const dies = (next: number): boolean => next === DEAD;

/** Plays what the server says of a role: it stands, walks, fights, falls. */
export class CommonBrainComponent extends RoleComponent {
  state = NO_STATUS;
  /** Some worlds have their own ones. */
  private readonly mover = this.owner.getComponentByCls(LocomotorComponent);
  /**
   * Like the mover, looked up once during construction, so a component that joins the role later
   * isn't picked up.
   */
  private readonly fighter = this.owner.getComponentByCls(CombatComponent);
  /**
   * Blows that came during a cooldown, oldest first. Filled only with isAttackLoop.
   */
  private attacks: (readonly [targetId: number, skillId: number])[] = [];
  /** Marks the ground that the role is about to hit. */
  protected warning: WarningEffect | null = null;
  private readonly states: Readonly<Record<number, State>>;

  /**
   * With isAttackLoop, blows that come too early are queued instead of dropped. Without
   * isDeadReturn, a dead role may go over to MOVE, and its death shows as the avatar's dieEff
   * instead of a fall.
   */
  constructor(
    owner: Role,
    private readonly isAttackLoop = false,
    private readonly isDeadReturn = true,
  ) {
    super(owner);
    this.states = {
      [NO_STATUS]: {},
      [SHOW_STATUS]: {},
      [IDLE]: { enter: () => this.getProp("avatar")?.playAction(STAND) },
      [STRUCK]: { lets: (next) => next !== IDLE },
      [MOVE]: {
        // IDLE and STRUCK are refused here and in ATTACK_STATUS, so a walk or blow isn't cut short
        // by them. It ends through resetState, which interrupts.
        lets: (next) => dies(next) || next === ATTACK_STATUS,
        enter: () => this.beginWalk(),
        refresh: () => this.walk(),
        exit: () => this.endWalk(),
      },
      [ATTACK_STATUS]: {
        lets: (next) => dies(next) || next === MOVE,
        enter: () => this.attack(),
        refresh: () => this.attackAgain(),
        exit: () => this.endAttack(),
      },
      [DEAD]: { lets: (next) => !this.isDeadReturn && next === MOVE },
    };
  }

  override setup(): void {
    // Takes over the status that was set before the listener below exists.
    this.updateStatus();
    this.property.on("status", this, this.updateStatus);
    this.property.on("actorState", this, this.updateAbnormal);
    this.addAutoListener(this.owner, "readySkill", this, this.readySkill);
    this.addAutoListener(this.owner, "death", this, this.onDeathMsg);
    this.addAutoListener(this.owner, "executeDead", this, this.executeDeadShow);
  }

  override teardown(): void {
    this.property.off("status", this, this.updateStatus);
    this.property.off("actorState", this, this.updateAbnormal);
    this.removeWarning();
    // Forced, so that the exit of a walk or fight still runs and takes its listeners off the
    // owner.
    this.goToState(NO_STATUS, true);
  }

  goToState(next: number, interrupt = false): void {
    const state = this.states[this.state];
    const target = this.states[next];
    if (!target) {
      console.warn("a role has an unknown status:", next);
      return;
    }
    if (this.state === next) {
      state?.refresh?.();
      return;
    }
    // An interrupt skips this question, which is how a dead role gets back to IDLE.
    if (!interrupt && state?.lets?.(next) === false) return;
    state?.exit?.();
    this.trace(next);
    // Must come before enter, which may itself change the state: an attack without a target calls
    // resetState at once, and a later assignment would overwrite that IDLE.
    this.state = next;
    target.enter?.();
  }

  updateStatus(): void {
    const status = this.getProp("status") ?? NO_STATUS;
    // REVIVED has no entry in the table; it stands for a forced return to IDLE, even out of DEAD.
    if (status === REVIVED) this.goToState(IDLE, true);
    else this.goToState(status);
  }

  resetState(): void {
    this.attacks = [];
    this.goToState(IDLE, true);
  }

  strike(): void {
    this.goToState(STRUCK);
  }

  private trace(next: number): void {
    if (AppConfig.isRelease) return;
    if (this.isPlayer()) console.debug(`Player状态机切换 ${this.state}=>${next}`);
    if (this.isPartner()) console.debug(`Partner状态机切换 ${this.owner.getGroupType()}  ${this.state}=>${next}`);
  }

  // ---- walking

  private beginWalk(): void {
    const avatar = this.getProp("avatar");
    avatar?.playAction(avatar.getRunAction());
    this.owner.on("moveOver", this, this.resetState);
    // Whoever walks off has ended his swing, so victims still waiting for his blow fall now.
    this.center.damage.attackerDataClear(this.owner.id);
    this.walk();
  }

  private walk(): void {
    const { mover } = this;
    const pos = this.getProp("pos");
    const desPos = this.getProp("desPos");
    if (!mover || !pos || !desPos) return;
    mover.setCoordinate(pos.x, pos.y, STAYS_WITHIN);
    const moveType = this.getProp("moveType");
    if (moveType === STOPS) {
      mover.stop();
      this.resetState();
      return;
    }
    const sprints = moveType === SPRINTS;
    // Set before the walk starts, because the mover hands its speed on to the avatar when it
    // begins to run.
    mover.speed = sprints ? SPRINT_SPEED : (this.getProp("speed") ?? 0);
    this.owner.publish("sprint", sprints);
    mover.moveToCoordinate(desPos);
    const avatar = this.getProp("avatar");
    if (this.getProp("isRide")) avatar?.rider.playMountUp(false);
    else if (avatar?.rider.isRiding) avatar.playAction(RUN);
  }

  private endWalk(): void {
    const { mover } = this;
    const desPos = this.getProp("desPos");
    this.owner.off("moveOver", this, this.resetState);
    if (!mover) return;
    mover.stop();
    // Without a distance this places the role on its goal however far it had come, so a walk
    // broken off by an attack ends there too.
    if (desPos) mover.setCoordinate(desPos.x, desPos.y);
    mover.speed = this.getProp("speed") ?? 0;
    this.owner.publish("sprint", false);
  }

  // ---- fighting

  /** Listens first: a cast that is skipped is over before it returns. */
  private attack(): void {
    if (this.isAttackLoop) this.owner.on("playerCombatComplete", this, this.queueResetState);
    else this.owner.on("combatComplete", this, this.resetState);
    this.attackByData(this.getProp("battle"));
  }

  private attackAgain(): void {
    // Without a fighter this counts as ready, and attackByData then resets the state.
    if (!this.fighter?.isCooldown()) {
      this.attack();
      return;
    }
    const battle = this.getProp("battle");
    if (this.isAttackLoop && battle) this.attacks.push(battle);
  }

  private endAttack(): void {
    this.attacks = [];
    this.owner.off("playerCombatComplete", this, this.queueResetState);
    this.owner.off("combatComplete", this, this.resetState);
  }

  private queueResetState(): void {
    // With two blows queued, the first completion plays the older one, the second the other, and
    // the third returns to IDLE.
    const next = this.attacks.shift();
    if (next) this.attackByData(next);
    else this.resetState();
  }

  private attackByData(battle: readonly [targetId: number, skillId: number] | undefined): void {
    const target = battle && this.center.getRole(battle[0]);
    // A blow without data, or whose target isn't found, ends the attack instead of leaving the
    // role in it.
    if (!target || !this.fighter) {
      this.resetState();
      return;
    }
    this.fighter.setTargetByServer(target);
    this.fighter.combat(battle[1]);
  }

  // ---- falling

  private onDeathMsg(killerType: number, killerId: number, skillBaseId: number): void {
    const { owner } = this;
    const occ = this.getOcc();
    GlobalData.dispatcher.event("unit_dead_ready", [[owner.id, occ]]);
    const isRepelled = owner.isMonster() && !owner.isBoss() && killerType === KILLED_BY_PLAYER;
    const killer = this.center.getRoleAvatar(killerId);
    // The fall waits only for a normal skill of a killer whose avatar is found and needs its
    // attack frame. The damage manager then answers with executeDead, at the latest after 600 ms.
    const waits = skillBaseId > 0 && killerId > 0 && SkillCfg.isNormalSkill(skillBaseId) && killer?.isNeedAttackFrame;
    const pos = this.getProp("pos") ?? { x: 0, y: 0 };
    if (waits) this.center.damage.setAttackTargetDead(killerId, owner.id, isRepelled, occ, pos);
    else this.executeDeadShow(killerId, isRepelled);
  }

  private executeDeadShow(killerId: number, isRepelled: boolean): void {
    const { owner } = this;
    const avatar = this.getProp("avatar");
    this.removeWarning();
    const killer = this.center.getRole(killerId)?.property.get("transform");
    if (isRepelled && killer) owner.publish("repelDead", killer);
    GlobalData.dispatcher.event("unit_dead", [[owner.id, this.getOcc(), this.getProp("pos")]]);
    // Drops a death still waiting for this pair along with its timer, so it isn't shown a second
    // time.
    this.center.damage.targetDieDataClear(killerId, owner.id);
    if (!this.isDeadReturn) {
      avatar?.event("dieEff");
      return;
    }
    // The push of a repelled monster ends in its own fade, so here the fall carries no callback
    // for it.
    avatar
      ?.getActionTween(DIE)
      .onComplete(isRepelled ? null : () => this.hasFallen())
      .start();
    this.center.world.publish("castShadow", false, this.getProp("shadow"));
  }

  /** It lies on the ground. */
  protected hasFallen(): void {
    this.owner.publish("fade");
  }

  protected readySkill(skillId: number, leadTime = 0): void {
    const avatar = this.getProp("avatar");
    const row = SkillCfg.instance.getCfgClsById(skillId);
    if (!avatar || !row) return;
    this.removeWarning();
    // Position and direction are taken once; the mark doesn't follow a role that moves afterwards.
    this.warning = WarningEffect.forSkill(row, avatar.direction, leadTime);
    this.warning.pos(avatar.x, avatar.y);
    this.center.world.publish("addToLayer", WARNINGS, this.warning);
  }

  protected removeWarning(): void {
    this.warning?.destroy();
    this.warning = null;
  }

  private updateAbnormal(value: number): void {
    this.owner.publish("abnormal", value);
  }
}
