import { bossDungeonFacts } from "../../../modules/bossDungeon/facts";
import { dungeonFacts } from "../../../modules/dungeon/facts";
import type { Role } from "../../entity/Role";
import { GameCenter } from "../../GameCenter";
import { type Cell, cellOf } from "../../map/cells";
import { FAILURE, RUNNING, type Status } from "../core/BehaviorNode";
import { ANY, FightAction, MONSTERS, NOTHING } from "./FightAction";

const NONE = -1;
const BOSS = 1;

/** What the role is at. */
const TO_BOSS = 0;
const AT_BOSS = 1;
const STRIKES_BACK = 2;
const TO_MONSTERS = 3;
const AT_MONSTER = 4;
const IDLE = 5;

/** Fights the bosses of a scene, and its monsters while no boss lives; strikes back at players in between. */
export class KillMonster extends FightAction {
  private step = IDLE;

  constructor(
    owner: Role,
    private readonly radius: number,
  ) {
    super("KillMonster", owner);
  }

  override dispose(): void {
    this.owner.off("hurt", this, this.toRevenge);
  }

  protected override onEnter(): boolean {
    this.owner.on("hurt", this, this.toRevenge);
    if (this.player.selectTargetType !== MONSTERS) this.player.selectTargetType = NOTHING;
    return true;
  }

  protected override onUpdate(): Status {
    if (this.fighter.isCooldown()) return RUNNING;
    if (this.isAtWork() || this.fightsBoss() || this.fightsMonster()) {
      this.tryCombat();
      return RUNNING;
    }
    if (this.hasLiveBoss()) {
      this.tryGoHome();
      return RUNNING;
    }
    return this.goToMonsters() ? RUNNING : FAILURE;
  }

  protected override onExit(): void {
    this.enter(IDLE);
    this.dispose();
  }

  /** Bosses and players are fought to the end, as long as they stay near; a monster only while no boss is there. */
  private isAtWork(): boolean {
    if (!this.fighter.isValidTarget() || !this.fighter.isValidRange(this.radius)) return false;
    return this.step === AT_BOSS || this.step === STRIKES_BACK || (this.step === AT_MONSTER && !this.hasLiveBoss());
  }

  private fightsBoss(): boolean {
    return this.hasLiveBoss() && this.fight(AT_BOSS, this.getLiveBoss());
  }

  /** On the way to a living boss the role passes monsters by. */
  private fightsMonster(): boolean {
    return (!this.hasLiveBoss() || this.isValidRadius()) && this.fight(AT_MONSTER, this.getTarget());
  }

  private fight(step: number, role: Role | undefined): boolean {
    if (!this.fighter.testTarget(role)) return false;
    if (this.fighter.target !== role) {
      this.letGo();
      this.fighter.setTarget(role);
    }
    this.step = step;
    return true;
  }

  private enter(step: number): void {
    this.letGo();
    this.step = step;
  }

  private tryGoHome(): void {
    const place = this.getBossPos();
    if (!place || this.isValidRadius()) {
      this.stand();
      return;
    }
    if (this.step !== TO_BOSS) {
      this.enter(TO_BOSS);
      bossDungeonFacts.selectLastBoss = this.wantedBoss();
    }
    if (!this.mover.running) this.mover.moveToCoordinate(place);
  }

  /** Monsters in view but far away are walked to. */
  private goToMonsters(): boolean {
    const place = this.getTarget(Number.POSITIVE_INFINITY)?.property.get("transform");
    if (!place) return false;
    if (this.step !== TO_MONSTERS) this.enter(TO_MONSTERS);
    if (!this.mover.running) this.mover.moveToAndRun(place.x, place.y);
    return true;
  }

  private hasLiveBoss(): boolean {
    return dungeonFacts.getLiveBoss() !== NONE;
  }

  /** The chosen boss while it lives, else any other. */
  private wantedBoss(): number {
    const chosen = this.chosenBoss();
    return chosen !== NONE && dungeonFacts.getLiveBoss(chosen) !== NONE ? chosen : dungeonFacts.getLiveBoss();
  }

  private chosenBoss(): number {
    const { selectTargetType, selectTargetId } = this.player;
    return selectTargetType === MONSTERS && selectTargetId !== ANY ? selectTargetId : NONE;
  }

  /** The role waits for the chosen boss rather than take another one. */
  private getLiveBoss(): Role | undefined {
    return this.findMonster(this.radius, this.wantedBoss());
  }

  private getBossPos(): Cell | null {
    const cell = dungeonFacts.getBossCell(this.wantedBoss());
    return cell ? cellOf(cell) : null;
  }

  /** Near the living boss, or at least nowhere that could be nearer. */
  private isValidRadius(): boolean {
    const place = this.getBossPos();
    return place === null || this.isNear(place, this.radius);
  }

  private getTarget(radius = this.radius): Role | undefined {
    return this.findMonster(radius, 0, bossDungeonFacts.autoAtkPlayer() ? BOSS : undefined);
  }

  private toRevenge(attackerId: number): void {
    if (this.step === STRIKES_BACK || bossDungeonFacts.autoAtk() === 0) return;
    const attacker = GameCenter.instance.getRole(attackerId);
    if (attacker?.isPlayer()) this.fight(STRIKES_BACK, attacker);
  }
}
