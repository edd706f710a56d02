/*
 * The patrol moves through three steps: it sets out when patrolTarget names a cell, walks, and
 * waits once the walk is over. While waiting it looks for a player on each update and succeeds
 * when one is taken as the target. Being hurt by a player can cut this short at any step: the
 * listener selects the attacker and the next update fails. Leaving the action puts the step and
 * the flag back for the next round.
 */
import { bossDungeonFacts } from "../../../modules/bossDungeon/facts";
import type { Role } from "../../entity/Role";
import { GameCenter } from "../../GameCenter";
import { cellOf } from "../../map/cells";
import { MapUtils } from "../../map/MapUtils";
import { FAILURE, RUNNING, type Status, SUCCESS } from "../core/BehaviorNode";
import { ANY, FightAction, PLAYERS } from "./FightAction";
import type { PatrolTarget } from "./PatrolTarget";

const SETS_OUT = 0;
const WALKS = 1;
const WAITS = 2;

/** Walks to a place that matters and waits there for an enemy player. */
export class PatrolRevenge extends FightAction {
  private step = SETS_OUT;
  private isStruck = false;

  constructor(
    owner: Role,
    private readonly patrolTarget: PatrolTarget,
  ) {
    super("Patrol", owner);
  }

  override dispose(): void {
    this.owner.off("hurt", this, this.toRevenge);
    this.owner.off("moveOver", this, this.moveOver);
  }

  protected override onEnter(): boolean {
    const { selectTargetType, selectTargetId } = this.player;
    if (selectTargetType !== PLAYERS || selectTargetId !== ANY) return false;
    this.owner.on("hurt", this, this.toRevenge);
    this.owner.on("moveOver", this, this.moveOver);
    return true;
  }

  protected override onUpdate(): Status {
    if (this.isStruck) return FAILURE;
    // A walk that was already running when the action began is left to finish first; only then is
    // the place asked for.
    if (this.step === SETS_OUT) return this.mover.running || this.setOut() ? RUNNING : FAILURE;
    // A walk that was stopped, or to the own cell, never says that it is over.
    if (this.step === WALKS && !this.mover.running) this.moveOver();
    return this.step === WAITS ? this.waitForPlayer() : RUNNING;
  }

  protected override onExit(): void {
    this.mover.stop();
    // The listeners are added on each entry, so they have to come off on each exit too.
    this.dispose();
    this.isStruck = false;
    this.step = SETS_OUT;
  }

  private setOut(): boolean {
    const cell = this.patrolTarget();
    if (!cell) return false;
    this.mover.moveToCoordinate(MapUtils.nearbyPathNode(cellOf(cell))[1]);
    this.step = WALKS;
    return true;
  }

  /** The target stays when the action ends: the chase of players takes it over. */
  private waitForPlayer(): Status {
    this.mover.stop();
    this.stand();
    const player = this.findPlayer();
    if (!player) return RUNNING;
    // If the player who was found can't be taken, the action fails and does not go on waiting.
    return this.take(player) ? SUCCESS : FAILURE;
  }

  private moveOver(): void {
    if (this.step === WALKS) this.step = WAITS;
  }

  private toRevenge(attackerId: number): void {
    const attacker = GameCenter.instance.getRole(attackerId);
    if (!this.fighter.testTarget(attacker) || !attacker.isPlayer() || bossDungeonFacts.autoAtk() === 0) return;
    // With a definite id selected, onEnter refuses, so the patrol doesn't begin again while this
    // attacker stays chosen.
    this.player.selectTarget(PLAYERS, attackerId);
    this.mover.stop();
    this.isStruck = true;
  }
}
