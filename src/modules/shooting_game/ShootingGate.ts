import { GlobalData } from "../../base/GlobalData";
import { ShootingTarget } from "./ShootingTarget";

const LANE = 720;

/** Lies across the whole river; who passes it begins to shoot. */
export class ShootingGate extends ShootingTarget {
  override isBuff(): boolean {
    return false;
  }

  override get isBoss(): boolean {
    return false;
  }

  override show(): void {
    this.showBoard(this.info[2], LANE);
    this.addLabel();
    this.moveTo(this.place.x, this.place.y);
  }

  pass(): void {
    this.isGone = true;
    GlobalData.dispatcher.event("shooting_gamestart");
  }
}
