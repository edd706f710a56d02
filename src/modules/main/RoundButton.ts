import { Tween } from "../../engine/time/Tween";
import { RoundButtonUI } from "./ui/RoundButtonUI";

const LEAN = 20;
const SWING_MS = 300;

/** A round button in the lower half of the main screen. */
export class RoundButton extends RoundButtonUI {
  private swinging: Tween<RoundButton> | null = null;

  set skin(value: string) {
    this.icon.skin = value;
  }

  set label(value: string) {
    this.labelTxt.text = value;
  }

  /** Swings from side to side to be seen. */
  set swings(value: boolean) {
    if (value === (this.swinging !== null)) return;
    this.swinging?.stop();
    this.swinging = null;
    this.rotation = value ? -LEAN : 0;
    if (!value) return;
    const way = new Tween<RoundButton>(this).to({ rotation: LEAN }, SWING_MS);
    this.swinging = way.repeat(Number.POSITIVE_INFINITY).yoyo().start();
  }

  protected override onDestroy(): void {
    this.swings = false;
    super.onDestroy();
  }
}
