import { Component } from "../../engine/ui/Component";
import { Image } from "../../engine/ui/Image";

const PICTURE = "bottom_tab/floor_common_daohanglan01.png";
const [WIDTH, HEIGHT] = [980, 136];

/** The ground of the bar. On wide screens its picture goes on to both sides, every other one mirrored to hide the seams. */
export class BarGround extends Component {
  constructor() {
    super();
    this.on("resize", this, this.cover);
  }

  private cover(): void {
    const perSide = Math.max(0, Math.ceil((this.width / WIDTH - 1) / 2));
    this.destroyChildren();
    for (let i = -perSide; i <= perSide; i++) {
      const picture = new Image();
      picture.skin = PICTURE;
      picture.size(WIDTH, HEIGHT);
      picture.anchorX = 0.5;
      picture.scaleX = i % 2 === 0 ? 1 : -1;
      picture.x = Math.round(this.width / 2) + i * WIDTH;
      this.addChild(picture);
    }
  }
}
