/*
 * Each update compares heights: while the zombie is more than REACH above the role it lowers its
 * own y, otherwise it deals a hit whenever the interval has run out. The x is left alone here.
 * Both branches keep the action running, so by itself it ends only when the role is missing or
 * dead.
 */
import { GlobalData } from "../../../base/GlobalData";
import { zombieFacts } from "../../../modules/mini_game_unit2/facts";
import { RUN, SKILL1 } from "../../avatar/AvatarConst";
import type { Role } from "../../entity/Role";
import { GameCenter } from "../../GameCenter";
import { DEAD } from "../../roles/status";
import { FAILURE, RUNNING, type Status } from "../core/BehaviorNode";
import { Action } from "./Action";

const REACH = 228;
const USUAL_SPEED = 1.5;
/** The table counts pixels for each sixtieth of a second. */
const STEPS = 60;

/** A zombie walks straight down to the height of the player's role, and hits it from there. */
export class MoveToMaster extends Action {
  private lastHit = 0;

  constructor(owner: Role) {
    super("MoveToMaster", owner);
  }

  protected override onEnter(): boolean {
    return this.owner.property.get("status") !== DEAD;
  }

  protected override onUpdate(): Status {
    const master = GameCenter.instance.getMyRole();
    const aim = master?.property.get("transform");
    if (!master || !aim || master.isDeath()) return FAILURE;
    if (this.mover.transform.y > aim.y + REACH) this.comeCloser();
    else this.hit(master);
    return RUNNING;
  }

  protected override onExit(): void {
    this.mover.stop();
  }

  private comeCloser(): void {
    const { transform } = this.mover;
    const speed = this.owner.property.get("speed") || USUAL_SPEED;
    const seconds = GameCenter.instance.getDeltaTime() / 1000;
    const avatar = this.owner.property.get("avatar");
    if (avatar?.action !== RUN) avatar?.playAction(RUN);
    // Scaling by the elapsed time keeps the pace independent of the frame rate: at speed 1.5 a
    // frame of 20 ms gives 1.5 * 60 * 0.02 = 1.8 pixels.
    transform.y -= speed * STEPS * seconds;
  }

  private hit(master: Role): void {
    const interval = zombieFacts.monster(this.owner.property.get("occ") ?? 0)?.interval ?? 0;
    const now = GlobalData.serverTime;
    // With an interval of 0, as for an unknown occ, the clock must still have moved on since the
    // last hit.
    if (now - this.lastHit <= interval) return;
    this.lastHit = now;
    zombieFacts.addHurt(master.id, this.owner.id);
    this.owner.property.get("avatar")?.playAction(SKILL1);
  }
}
