/*
 * Fades a white panel in and out again, and keeps the own role from acting meanwhile. Enter starts
 * the first tween, whose end starts the second. The role is halted when the first begins, and
 * resume lets it go, called at the end of the second and by a timer.
 */
import { timer } from "../../engine/time/Timer";
import { Easing, Tween } from "../../engine/time/Tween";
import { BaseCtrl } from "../../modules/common/BaseCtrl";
import { LayerManager } from "../../modules/layer/LayerManager";
import { RoleComponent } from "../entity/RoleComponent";
import { UnlockWhitePanel } from "./UnlockWhitePanel";

const FADE_MS = 1000;
const LONGEST_PAUSE_MS = 2000;

/** White light over the screen when a map opens. The own role waits meanwhile. */
export class UnlockSceneCtrl extends BaseCtrl {
  static get instance(): UnlockSceneCtrl {
    return BaseCtrl.single(UnlockSceneCtrl);
  }

  private readonly panel = new UnlockWhitePanel();
  private readonly show = new Tween(this.panel).to({ bgAlpha: 1 }, FADE_MS).easing(Easing.Quintic.Out);
  private readonly hide = new Tween(this.panel).to({ bgAlpha: 0 }, FADE_MS).easing(Easing.Quintic.In);

  constructor() {
    super();
    this.show.onStart(() => {
      LayerManager.instance.addToNoticeLayer(this.panel);
      RoleComponent.canExeAI = false;
    });
    this.show.onComplete(() => this.hide.start());
    this.hide.onComplete(() => {
      this.panel.removeSelf();
      this.resume();
    });
  }

  Enter(): void {
    // Both tweens stop before the light goes back to 0, so a second call in mid-fade begins anew.
    this.hide.stop();
    this.show.stop();
    this.panel.bgAlpha = 0;
    this.show.start();
    timer.after(LONGEST_PAUSE_MS, this, this.resume);
  }

  private resume(): void {
    RoleComponent.letAct();
  }
}
