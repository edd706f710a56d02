/*
 * Starts a dance whenever the body component's action holds a positive number, and otherwise
 * idles. It answers RUNNING each time, so it never ends by itself.
 */
import { SKILL1, STAND } from "../../avatar/AvatarConst";
import type { Role } from "../../entity/Role";
import { SwimsuitAvatarComponent } from "../../roles/SwimsuitAvatarComponent";
import { RUNNING, type Status } from "../core/BehaviorNode";
import { Action } from "./Action";

const DANCES = -1;

/** Stands at the party, and dances after a catch. */
export class Dance extends Action {
  private readonly body = this.need(SwimsuitAvatarComponent);

  constructor(owner: Role) {
    super("Revenge", owner);
  }

  protected override onEnter(): boolean {
    this.body.getRoot().playAction(STAND);
    return true;
  }

  protected override onUpdate(): Status {
    const { body } = this;
    if (body.action <= 0) return RUNNING;
    // Action 1 plays SKILL1 itself, action 3 plays SKILL1 + 2.
    const dance = SKILL1 + body.action - 1;
    // A negative number keeps the next updates from starting the dance again; onComplete puts back
    // 0.
    body.action = DANCES;
    body
      .getRoot()
      .getActionTween(dance)
      .onComplete(() => {
        body.action = 0;
        body.getRoot().playAction(STAND);
      })
      .start();
    return RUNNING;
  }

  protected override onExit(): void {
    this.mover.stop();
  }
}
