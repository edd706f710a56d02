/*
 * Keeps the player's role on its spot in one scene: its actions cover death, abnormal states and
 * the dance, and the joystick is forbidden from setup to teardown.
 */
import { Joystick } from "../../../modules/joystick/Joystick";
import { PlayerModel } from "../../../modules/player/PlayerModel";
import type { Role } from "../../entity/Role";
import { DEAD } from "../../roles/status";
import { AbnormalAction } from "../actions/AbnormalAction";
import { Dance } from "../actions/Dance";
import { DeathAction } from "../actions/DeathAction";
import { ANY, NOTHING } from "../actions/FightAction";
import { CONTROL, DEATH, RoleSceneAIComponent } from "./RoleSceneAIComponent";

/** At the bathing party nobody walks: one stands and dances. */
export class SwimsuitBrainComponent extends RoleSceneAIComponent {
  protected override readonly heedsRevival = true;

  constructor(owner: Role) {
    super(owner, (when) => [
      when(DEATH, new DeathAction(owner)),
      when(CONTROL, new AbnormalAction(owner)),
      new Dance(owner),
    ]);
  }

  override setup(): void {
    super.setup();
    Joystick.instance.forbid = true;
  }

  override teardown(): void {
    super.teardown();
    // The flag sits on the shared joystick and would outlive this brain if it stayed set.
    Joystick.instance.forbid = false;
  }

  override interrupt(status: number): void {
    // The base setup passes the current status through here too, so a role that comes in dead also
    // loses its target.
    if (status === DEAD) PlayerModel.instance.selectTarget(NOTHING, ANY);
    super.interrupt(status);
  }
}
