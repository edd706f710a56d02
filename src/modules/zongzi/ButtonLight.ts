import type { Component } from "../../engine/ui/Component";
import { creatEff } from "../common/creatEff";

const LAST_PICTURE = 15;
/** The button that the light is drawn for. */
const [WIDTH, HEIGHT] = [200, 74];

/** The light that runs around a button while it is worth a tap. */
export class ButtonLight {
  private readonly clip = creatEff(null, "btnLight", LAST_PICTURE);

  constructor(button: Component) {
    this.clip.mouseEnabled = false;
    this.clip.visible = false;
    const [wide, high] = [button.width / WIDTH, button.height / HEIGHT];
    button.parent?.addChild(this.clip.pos(button.x - 2 * wide, button.y - 9 * high).scale(wide, high));
  }

  show(isLit: boolean): void {
    this.clip.visible = isLit;
    if (isLit) this.clip.play();
    else this.clip.stop();
  }
}
