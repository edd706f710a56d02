/*
 * Draws a white rectangle of the configured view size whenever "display" is heard, and fades it
 * through one number that also becomes the component's alpha.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { Component } from "../../engine/ui/Component";

/** A white sheet over the whole view. */
export class UnlockWhitePanel extends Component {
  private opacity = 0;

  constructor() {
    super();
    this.mouseEnabled = false;
    this.on("display", this, this.cover);
  }

  get bgAlpha(): number {
    return this.opacity;
  }

  set bgAlpha(value: number) {
    this.opacity = this.alpha = value;
  }

  private cover(): void {
    const { viewWidth, viewHeight } = CommonConfig;
    // Without this, every display would add one more rectangle.
    this.graphics.clear();
    this.graphics.drawRect(0, 0, viewWidth, viewHeight, "#ffffff");
  }
}
