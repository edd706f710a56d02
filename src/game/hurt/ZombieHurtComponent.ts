import { BY_OWN_ROLE, HurtComponent } from "./HurtComponent";

/** Whoever shoots at zombies does it for the player: all their numbers look like his own. */
export class ZombieHurtComponent extends HurtComponent {
  protected override hurt(source: number, skillId: number, amount: number, flags: number): void {
    super.hurt(source, skillId, amount, flags | BY_OWN_ROLE);
  }
}
