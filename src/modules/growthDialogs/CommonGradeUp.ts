/*
 * Shows a rise as the old grade, an arrow and the new grade, then hands the gains to the base
 * class. The nodes are built once, and each opening only changes their texts.
 */
import { Text } from "../../engine/text/Text";
import { Image } from "../../engine/ui/Image";
import { GrowthResult } from "./GrowthResult";
import type { GradeUp } from "./results";

/** A rank has reached its next grade. */
export class CommonGradeUp extends GrowthResult {
  private readonly before = this.grade(110, 44);
  private readonly now = this.grade(390, 76);

  protected override initialize(): void {
    super.initialize();
    this.headImg.skin = "resources/icon/title/font_shengjiechenggong.png";
    const arrow = new Image();
    arrow.skin = "common/icon_common_jiantou.png";
    // The middle of the arrow is at 360, and the texts span 110 to 330 and 390 to 610, so the row
    // is symmetric in the 720 wide box.
    arrow.pos(336, 31).size(48, 48);
    this.riseBox.addChildren(this.before, arrow, this.now);
  }

  protected override setOpenParam(result: GradeUp | null): void {
    if (!result) return;
    // The record holds the new grade alone: 3 shows as 2阶 and 3阶.
    this.before.text = `${result.grade - 1}阶`;
    this.now.text = `${result.grade}阶`;
    this.showGains(result);
  }

  private grade(x: number, size: number): Text {
    const text = new Text();
    text.font = "font_title";
    text.fontSize = size;
    text.align = "center";
    text.valign = "middle";
    text.pos(x, 0).size(220, 110);
    return text;
  }
}
