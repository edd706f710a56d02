/*
 * Lets a waiting unit strike when the hero who has chosen it comes into reach. A timer compares
 * the two places ten times a second from setup to teardown, and a change from far to near sets the
 * battle property and goes to the attack state. Its fall is published as deathEnd.
 */
import { timer } from "../../engine/time/Timer";
import { CommonBrainComponent } from "../../game/roles/CommonBrainComponent";
import { ATTACK_STATUS } from "../../game/roles/status";
import { QtmSceneCfg } from "../config/QtmSceneCfg";
import { QtmPlayerModel } from "./QtmPlayerModel";

const LOOK_MS = 100;
/**
 * The same distances as in QtmCombatComponent, so that both sides find each other in reach
 * together.
 */
const [REACH, BOSS_REACH] = [64, 128];
const CLASS = 10_000;

/** Somebody who waits behind the gate: he strikes once when the hero who has chosen him comes close. */
export class QtmCommonBrainComponent extends CommonBrainComponent {
  private _isAttack = false;

  override setup(): void {
    super.setup();
    timer.every(LOOK_MS, this, this.testDistance);
  }

  override teardown(): void {
    timer.clear(this, this.testDistance);
    super.teardown();
  }

  private testDistance(): void {
    if (QtmPlayerModel.instance.selectTargetId !== this.owner.id || this.owner.isDeath()) return;
    const [hero, own] = [this.center.getMyRole()?.property.get("transform"), this.getProp("transform")];
    if (!hero || !own) return;
    const reach = this.getProp("bossType") === 1 ? BOSS_REACH : REACH;
    this.strikeWhenNear(this.map.testDistance(own.x, own.y, hero.x, hero.y, reach));
  }

  /**
   * Acts on the change, not on the state: while the hero stays near, later looks return at once.
   * Once a look finds him out of reach, coming back counts anew.
   */
  private strikeWhenNear(value: boolean): void {
    if (value === this._isAttack) return;
    this._isAttack = value;
    const skill = QtmSceneCfg.instance.getMonster(this.owner.id)?.monsterSkill ?? 0;
    if (!value || skill <= 0) return;
    // Drops the last four digits of the configured number: 1230045 becomes 123. It is set before
    // the state changes, so that the attack finds it.
    this.property.set("battle", [QtmPlayerModel.instance.actorId, Math.floor(skill / CLASS)]);
    this.goToState(ATTACK_STATUS);
  }

  /** The level goes on when he lies there. */
  protected override hasFallen(): void {
    super.hasFallen();
    this.owner.publish("deathEnd", this.owner.id);
  }
}
