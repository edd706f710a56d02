import { ATTACK } from "../avatar/AvatarConst";
import { GameCenter } from "../GameCenter";
import { CombatComponent } from "./CombatComponent";

let lastShot = 0;

/** In the zombie game casts are shots; the bullets decide what they hit. */
export class ZombieHumanCombatComponent extends CombatComponent {
  override combat(skillId: number): void {
    if (skillId <= 0 || !this.target) return;
    this.play(this.isMaster() ? this.getPlayerActionID() : ATTACK);
    this.faceTarget();
    GameCenter.instance.world.publish("launchBullet", this.owner.id, this.target.id, skillId, ++lastShot);
  }
}
