import { Tween } from "../../engine/time/Tween";
import { AvatarClip } from "../widgets/AvatarClip";
import type { LineModel } from "./LineModel";

const CENTRE = { x: 360, y: 350 };
const SWAY = 20;
const SWAY_MS = 1000;
const SHOWS_ITSELF = 21;

/** A look of the line as large as the screen allows. */
export class LineStage extends AvatarClip {
  private readonly sway = new Tween(this as { y: number })
    .to({ y: CENTRE.y - SWAY }, SWAY_MS)
    .repeat(Infinity)
    .yoyo();

  protected override initialize(): void {
    super.initialize();
    this.mouseEnabled = false;
  }

  /** Puts it in its place; what floats begins to. */
  rest(model: LineModel): void {
    this.still();
    this.pos(CENTRE.x, CENTRE.y);
    if (model.line.floats) this.sway.start();
  }

  still(): void {
    this.sway.stop();
  }

  showLook(model: LineModel, showId: number): void {
    this.reset(model.stillOf(showId));
    this.setActionType(SHOWS_ITSELF);
  }

  protected override onDestroy(): void {
    this.still();
    super.onDestroy();
  }
}
