import type { RedPoint } from "../../base/GameEvents";
import { Component } from "../../engine/ui/Component";
import { Image } from "../../engine/ui/Image";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";

const [WIDTH, HEIGHT, DOT] = [20, 60, 22];

/** Beside the bar's tabs: says that there are more in this direction, and whether one of them has news. */
export class MoreTabs extends Component {
  private readonly dot = new Image();

  constructor(readonly direction: -1 | 1) {
    super();
    const arrow = new Image();
    arrow.skin = "zhujiemian/img_zhandou_you.png";
    arrow.size(WIDTH, 26);
    arrow.pos(WIDTH / 2, HEIGHT / 2 + 6);
    arrow.pivot(WIDTH / 2, 13);
    arrow.scaleX = direction;
    this.dot.skin = "common/icon_common_hongdian.png";
    this.dot.size(DOT, DOT);
    this.dot.x = (WIDTH - DOT) / 2;
    this.size(WIDTH, HEIGHT);
    this.addChildren(arrow, this.dot);
  }

  /** Shows while tabs are out of sight, with the red points that these have. */
  tell(hidden: readonly (readonly RedPoint[])[]): void {
    this.visible = hidden.length > 0;
    RedPointCtrl.instance.registeRedPoint(this.dot, hidden.flat());
  }

  retire(): void {
    RedPointCtrl.instance.retireRedPoint(this.dot);
  }
}
