import { timer } from "../../engine/time/Timer";
import type { Cell } from "../../game/map/cells";
import { PackageComponent } from "../../game/world/PackageComponent";
import { CoffinShow } from "../dungeon/CoffinShow";
import { QtmGameCenter } from "./QtmGameCenter";

/** The coffin behind the bronze gate: nothing flies out of it, but the level waits until it has opened. */
export class DropEffectShow extends CoffinShow {
  private callBack: (() => void) | null = null;

  bornCoffin(uid: number, occ: number, pos: Cell, callBack: () => void): void {
    this.appear(uid, occ, pos, QtmGameCenter.instance);
    this.callBack = callBack;
  }

  override remove(): void {
    super.remove();
    this.callBack = null;
  }

  protected appeared(): void {
    timer.after(PackageComponent.rewardPanelTime, this, this.end);
  }

  private end(): void {
    const { callBack } = this;
    this.remove();
    callBack?.();
  }
}
