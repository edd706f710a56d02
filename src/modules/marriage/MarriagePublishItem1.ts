import { MarriagePublishItem } from "./MarriagePublishItem";

const [SCALE_X, SCALE_Y] = [0.76, 0.72];

/** Such a word beside somebody's name: smaller, and only to be read. */
export class MarriagePublishItem1 extends MarriagePublishItem {
  protected override initialize(): void {
    super.initialize();
    this.scale(SCALE_X, SCALE_Y);
    this.mouseEnabled = false;
  }
}
