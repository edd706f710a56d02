/*
 * Shows a message with a single confirm button over a darkened view. The box is built once in the
 * constructor; each call of show sets the text and the answer and puts it on the stage, and
 * confirming removes it and then runs that answer.
 */
import { Stage } from "../../engine/stage/Stage";
import { Text } from "../../engine/text/Text";
import { Component } from "../../engine/ui/Component";

const WIDTH = 560;
const HEIGHT = 280;

/**
 * The message box of the connection. It is drawn from shapes alone, since it must show before any picture or table has
 * come, and above everything.
 */
export class LostInfo extends Component {
  private readonly message = new Text();
  /**
   * Belongs to the latest message; each show replaces it.
   */
  private confirmed: (() => void) | null = null;

  constructor() {
    super();
    // Pinned to all four sides, so the component follows the size of its parent and onResize
    // redraws the shade.
    this.left = this.right = this.top = this.bottom = 0;
    this.mouseEnabled = true;
    this.zOrder = 5000;
    const box = new Component();
    box.size(WIDTH, HEIGHT);
    box.centerX = box.centerY = 0;
    box.graphics.drawRoundRect(0, 0, WIDTH, HEIGHT, 16, "#183539", "#b08446");
    this.message.pos(40, 40);
    // Leaves margins of 40 at the sides and ends at 150, above the button that begins at 176.
    this.message.size(WIDTH - 80, 110);
    this.message.wordWrap = true;
    this.message.align = "center";
    this.message.valign = "middle";
    this.message.fontSize = 26;
    this.message.color = "#fff3d6";
    const button = new Component();
    button.pos((WIDTH - 200) / 2, HEIGHT - 104);
    button.size(200, 68);
    button.graphics.drawRoundRect(0, 0, 200, 68, 12, "#f5bf47", "#5b3b1c");
    const label = new Text();
    label.text = "确认";
    label.color = "#382b25";
    label.bold = true;
    label.fontSize = 28;
    label.align = "center";
    label.valign = "middle";
    label.size(200, 68);
    button.addChild(label);
    button.on("click", this, this.confirm);
    box.addChildren(this.message, button);
    this.addChild(box);
  }

  show(text: string, confirmed: () => void): void {
    this.message.text = text;
    this.confirmed = confirmed;
    Stage.instance.addChild(this);
  }

  protected override onResize(): void {
    // Shades of earlier sizes would otherwise add up and darken the view.
    this.graphics.clear();
    this.graphics.drawRect(0, 0, this.width, this.height, "rgba(0,0,0,0.6)");
  }

  private confirm(): void {
    // Removed before the answer runs, so an answer that shows the box again is not undone.
    this.removeSelf();
    this.confirmed?.();
  }
}
