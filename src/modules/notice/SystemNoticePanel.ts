/*
 * Draws one stroked line of text on a stretched band and sizes itself to the text at each setTxt,
 * so that the caller can centre it by its width afterwards. It takes no mouse input.
 */
import { Text } from "../../engine/text/Text";
import { Component } from "../../engine/ui/Component";
import { Image } from "../../engine/ui/Image";

const SIDE = 60;
const HEIGHT = 56;

/** The toast: one line on a band as wide as it needs. */
export class SystemNoticePanel extends Component {
  private readonly band = new Image();
  private readonly label = new Text();

  constructor() {
    super();
    this.mouseEnabled = false;
    this.band.skin = "common/img_tongling_heidi1.png";
    this.band.sizeGrid = "10,60,10,60";
    this.label.fontSize = 26;
    this.label.bold = true;
    this.label.stroke = 2;
    this.label.strokeColor = "#0a1416";
    this.addChildren(this.band, this.label);
  }

  setTxt(text: string, colour: string): void {
    this.label.text = text;
    this.label.color = colour;
    // Measured after the text is set: a text 200 wide gives a panel of 200 + 2 * 60 = 320.
    this.size(this.label.textWidth + SIDE * 2, HEIGHT);
    this.band.size(this.width, HEIGHT);
    this.label.pos(SIDE, Math.round((HEIGHT - this.label.textHeight) / 2));
  }
}
