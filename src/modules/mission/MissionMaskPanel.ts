/*
 * Covers the view with a picture and the number of the current gate, then fades out and closes
 * itself. onOpened starts two tweens side by side, one that enlarges the number and one that
 * waits, fades and finally calls close. If the panel is closed sooner, onCloseed stops both. The
 * covering is worked out at opening and again at each RESIZE_UI.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import type { Box } from "../../engine/ui/Box";
import { MissionModel } from "./MissionModel";
import { MissionMaskViewUI } from "./ui/MissionMaskViewUI";

const CITY_LAYER = 2;
const [WIDTH, HEIGHT] = [720, 1280];
const GROW_MS = 400;
const STAY_MS = 1500;
const FADE_MS = 500;

/** Announces the gate that the player has entered. */
export class MissionMaskPanel extends MissionMaskViewUI {
  private growing: Tween<Box> | null = null;
  private readonly fading = new Tween<MissionMaskPanel>(this);

  protected override initialize(): void {
    super.initialize();
    this.layer = CITY_LAYER;
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
    this.centerX = this.centerY = 0;
    this.mouseEnabled = true;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RESIZE_UI", this, this.fill);
  }

  override onOpened(): void {
    super.onOpened();
    // The fading ends at alpha 0, so a panel that opens again would stay invisible without this.
    this.alpha = 1;
    this.fill();
    this.lvClip.text = `第${MissionModel.instance.curLv}关`;
    this.lvBox.scale(0.8);
    this.growing = new Tween<Box>(this.lvBox).to({ scaleX: 1.2, scaleY: 1.2 }, GROW_MS).start();
    // Closes 2000 ms after opening: 1500 of waiting and 500 of fading.
    this.fading
      .to({ alpha: 0 }, FADE_MS)
      .delay(STAY_MS)
      .onComplete(() => this.close())
      .start();
  }

  protected override onCloseed(): void {
    super.onCloseed();
    this.growing?.stop();
    this.fading.stop();
  }

  /** The picture is as high as the screen; black fills what it leaves free at the sides. */
  private fill(): void {
    // A view of 1000 by 1600 gives x -140, y -160 and scale 1.25: the picture moves to -90, -160,
    // and the black rectangle measures 1000 by 1600. A view smaller than 720 by 1280 keeps scale 1
    // and needs no black.
    const { viewWidth, viewHeight } = CommonConfig;
    const x = Math.min(0, Math.trunc((WIDTH - viewWidth) / 2));
    const y = Math.min(0, Math.trunc((HEIGHT - viewHeight) / 2));
    const scale = Math.max(1, viewHeight / HEIGHT);
    this.maskImg.scale(scale, scale);
    this.maskImg.pos((WIDTH * (1 - scale)) / 2, (HEIGHT * (1 - scale)) / 2);
    this.graphics.clear();
    if (x < 0 || y < 0) this.graphics.drawRect(x, y, WIDTH - 2 * x, HEIGHT - 2 * y, "#000000");
  }
}
