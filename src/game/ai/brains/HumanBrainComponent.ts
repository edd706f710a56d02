import type { Role } from "../../entity/Role";
import { RoleComponent } from "../../entity/RoleComponent";
import { CONTROLLED } from "../../roles/status";
import { AbnormalAction } from "../actions/AbnormalAction";
import { ChaseAndAttack } from "../actions/ChaseAndAttack";
import { DeathAction } from "../actions/DeathAction";
import { neighbours } from "../neighbours";
import { switches } from "../switches";
import { CONTROL, DEATH, RoleSceneAIComponent } from "./RoleSceneAIComponent";

const SIGHT = 1000;

/** The mind of the player's role wherever no scene brings its own: it finds its way and its enemies. */
export class HumanBrainComponent extends RoleSceneAIComponent {
  constructor(owner: Role) {
    super(owner, (when) => [
      when(DEATH, new DeathAction(owner)),
      when(CONTROL, new AbnormalAction(owner)),
      new ChaseAndAttack(owner, SIGHT),
    ]);
  }

  static get isOpenAutoFight(): boolean {
    return switches.isOpenAutoFight;
  }

  static set isOpenAutoFight(value: boolean) {
    switches.isOpenAutoFight = value;
  }

  static get execute(): boolean {
    return switches.execute;
  }

  static set execute(value: boolean) {
    switches.execute = value;
  }

  override update(): void {
    if (!RoleComponent.canExeAI || !switches.execute || this.isSteered) return;
    this.tree.run();
  }

  /** Something else takes the role over. */
  abort(): void {
    this.tree.abort();
  }

  /** The player's finger leads, as long as the role can walk at all. */
  private get isSteered(): boolean {
    const isHeld = ((this.getProp("actorState") ?? 0) & CONTROLLED) !== 0;
    return neighbours.steering.isMoving() && !this.owner.isDeath() && !isHeld;
  }
}
