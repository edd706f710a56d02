/*
 * Shows short texts in boxes that are built on demand and used again. A call to show takes a box
 * from the free list or has make build one, fills it and fades it out; the end of the fade puts it
 * back on the list.
 */
import { Stage } from "../../engine/stage/Stage";
import { Text } from "../../engine/text/Text";
import { Tween } from "../../engine/time/Tween";
import { Image } from "../../engine/ui/Image";

const MOST = 3;
const WIDTH = 545;
const HEIGHT = 57;

/** Short messages over the login screen; a fourth at a time is dropped. */
export class Toasts {
  private readonly free: Image[] = [];
  private made = 0;

  show(text: string, duration = WIDTH, fontSize = 22, color = "#ffffff"): void {
    const box = this.free.shift() ?? this.make();
    if (!box) return;
    const label = box.getChildByName("txt") as Text;
    label.text = text;
    label.fontSize = fontSize;
    label.color = color;
    // A box that was used before comes back with alpha 0 from its last fade.
    box.alpha = 1;
    Stage.instance.addChild(box);
    const done = (): void => {
      box.removeSelf();
      this.free.push(box);
    };
    new Tween(box).to({ alpha: 0 }, duration).delay(1000).onComplete(done).start();
  }

  private make(): Image | null {
    if (this.made === MOST) return null;
    const box = new Image();
    box.skin = "login/btn_xfy_xq.png";
    box.size(WIDTH, HEIGHT);
    box.centerX = 0;
    // Counted before made goes up, so the three boxes stand at -65, 0 and 65 and keep their rows.
    box.centerY = (this.made - 1) * (HEIGHT + 8);
    box.zOrder = 3000;
    const label = new Text();
    label.name = "txt";
    label.size(WIDTH, HEIGHT);
    label.align = "center";
    label.valign = "middle";
    box.addChild(label);
    this.made++;
    return box;
  }
}
