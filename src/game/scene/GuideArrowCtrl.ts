/*
 * Keeps one hidden container in the UI layer and turns and moves it every frame while there is a
 * target. setup makes the container, Enter sets the target and starts the frames, Over ends both,
 * and onFrame does the geometry in screen coordinates.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";
import { Image } from "../../engine/ui/Image";
import { BaseCtrl } from "../../modules/common/BaseCtrl";
import { segmentsIntr } from "../../modules/common/segments";
import { LayerManager } from "../../modules/layer/LayerManager";
import { GameCenter } from "../GameCenter";
import type { Cell } from "../map/cells";
import { CameraComponent } from "../world/CameraComponent";

const DEGREES = 180 / Math.PI;

/** Points from the player's role to a place that lies left or right of the screen. */
export class GuideArrowCtrl extends BaseCtrl {
  static get instance(): GuideArrowCtrl {
    return BaseCtrl.single(GuideArrowCtrl);
  }

  private container: Sprite | null = null;
  private target: Readonly<Cell> | null = null;
  /**
   * Both ends are reused in each frame. The upper y stays 0, so together they form a vertical line
   * over the full height of the view.
   */
  private readonly upper: Cell = { x: 0, y: 0 };
  private readonly lower: Cell = { x: 0, y: 0 };

  override setup(): void {
    if (this.container) return;
    this.container = new Sprite();
    this.container.visible = false;
    this.container.mouseEnabled = false;
    LayerManager.instance.addToMidUILayer(this.container);
  }

  override dispose(): void {
    this.Over();
    this.container?.destroy();
    this.container = null;
  }

  /** Shows the way to a place in pixels of the map. */
  Enter(target: Readonly<Cell>): void {
    // The picture is added at the first Enter only; later calls just change the target.
    if (this.container?.numChildren === 0) this.container.addChild(arrow());
    this.target = target;
    timer.eachFrame(this, this.onFrame);
  }

  Over(): void {
    this.target = null;
    timer.clear(this, this.onFrame);
    if (this.container) this.container.visible = false;
  }

  private onFrame(): void {
    const { container, target } = this;
    const role = GameCenter.instance.getMyRole()?.property.get("transform");
    if (!container || !target) return;
    // Without a role or camera the arrow hides, but the frames go on and it returns with them.
    const camera = role && GameCenter.instance.world.getComponent(CameraComponent);
    if (!camera) {
      container.visible = false;
      return;
    }
    const to = camera.getUIPos({ x: target.x, y: -target.y });
    const from = camera.getUIPos(role);
    // Screen y grows downwards, so a place equally far right and down gives 45 degrees.
    container.rotation = Math.atan2(to.y - from.y, to.x - from.x) * DEGREES;
    const { viewWidth, viewHeight } = CommonConfig;
    const edge = Math.floor(viewWidth / 4);
    container.visible = to.x <= 0 || to.x >= viewWidth;
    if (!container.visible) return;
    this.upper.x = this.lower.x = to.x <= 0 ? edge : viewWidth - edge;
    this.lower.y = viewHeight;
    // The arrow stands where the way from role to place crosses the line. When they don't cross
    // within the view's height, it keeps its last position and only turns.
    const place = segmentsIntr(to, from, this.upper, this.lower);
    if (place) container.pos(place.x, place.y);
  }
}

function arrow(): Image {
  const image = new Image();
  image.skin = "common/btn_tips_jiantou.png";
  // The container turns about this point of the picture.
  image.pivot(30, 20);
  return image;
}
