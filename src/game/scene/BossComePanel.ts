/*
 * Opens unseen, then shows a warning band across the view and closes itself. onOpened calls appear
 * at once unless a gate is still to be announced; in that case the listener for
 * DUNGEON_GATE_ANNOUNCED does it. The fade's end closes the panel, and so does entering a scene.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { Easing, Tween } from "../../engine/time/Tween";
import { DungeonModel } from "../../modules/dungeon/DungeonModel";
import { BossComeUI } from "./ui/BossComeUI";

/** Above the main screen, and below every window that the player has opened meanwhile. */
const LAYER = 8;
const FROM_TOP = 0.29;
const APPEAR_MS = 260;
const STAY_MS = 1400;
const FADE_MS = 400;
const BAND = "rgba(58,8,8,0.72)";
const EDGE = "#c2452d";

/** Warns that a boss comes, and goes again by itself. The gate is announced first, however long its picture takes. */
export class BossComePanel extends BossComeUI {
  protected override preinitialize(): void {
    super.preinitialize();
    this.layer = LAYER;
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override initialize(): void {
    super.initialize();
    this.mouseEnabled = false;
    this.centerX = 0;
    // Anchored in its middle, the text shrinks around its centre in appear.
    this.warnTxt.anchorX = this.warnTxt.anchorY = 0.5;
    this.warnTxt.pos(this.width / 2, this.height / 2);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_GATE_ANNOUNCED", this, this.appear);
    this.addAutoListener(GlobalData.dispatcher, "SCENE_ENTER", this, this.close);
  }

  override onOpened(): void {
    super.onOpened();
    this.alpha = 0;
    if (!DungeonModel.instance.announcesGate) this.appear();
  }

  private appear(): void {
    const { viewWidth, viewHeight } = CommonConfig;
    // The panel is centred, so the band must start outside it when the view is wider: width 600 in
    // a view of 800 gives -100, and the band reaches to 700.
    const left = (this.width - viewWidth) / 2;
    this.graphics.clear();
    this.graphics.drawRect(left, 0, viewWidth, this.height, BAND);
    for (const y of [0, this.height - 3]) this.graphics.drawRect(left, y, viewWidth, 3, EDGE);
    this.top = Math.round(viewHeight * FROM_TOP);
    this.alpha = 1;
    this.warnTxt.scale(1.8);
    new Tween(this.warnTxt).to({ scaleX: 1, scaleY: 1 }, APPEAR_MS).easing(Easing.Back.Out).start();
    // Fading starts after 1400 ms and lasts 400, so the panel closes 1.8 seconds after it
    // appeared.
    new Tween<BossComePanel>(this)
      .to({ alpha: 0 }, FADE_MS)
      .delay(STAY_MS)
      .onComplete(() => this.close())
      .start();
  }
}
