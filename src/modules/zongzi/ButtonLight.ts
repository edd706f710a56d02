import type { Component } from "../../engine/ui/Component";
import { creatEff } from "../common/creatEff";

const LAST_PICTURE = 15;

/** The light that runs around a button while it is worth a tap. */
export class ButtonLight {
  private readonly clip = creatEff(null, "btnLight", LAST_PICTURE);

  constructor(button: Component) {
    this.clip.mouseEnabled = false;
    this.clip.visible = false;
    button.parent?.addChild(this.clip.pos(button.x - 2, button.y - 9));
  }

  show(isLit: boolean): void {
    this.clip.visible = isLit;
    if (isLit) this.clip.play();
    else this.clip.stop();
  }
}
