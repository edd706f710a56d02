/*
 * Stretches a ground picture, a bar strip and a translucent layer behind a screen that is wider
 * than GROUND_WIDTH. theme picks the two pictures and fit lays everything out, so both are needed
 * before it looks right.
 */
import { Component } from "../../engine/ui/Component";
import { Image } from "../../engine/ui/Image";
import { BAR_HEIGHT, GROUND_GRID, GROUND_WIDTH, GROUND_Y } from "./BottomTab";

const BELOW = 30;
const SHADE = "rgba(4,10,14,0.45)";

/** On wide screens the ground of panels and their bar goes on at both sides, in the shade. */
export class SideGround extends Component {
  private readonly ground = new Image();
  private readonly bar = new Image();
  private readonly shade = new Component();

  constructor() {
    super();
    this.ground.sizeGrid = GROUND_GRID;
    this.addChildren(this.ground, this.bar, this.shade);
  }

  theme(ground: string, bar: string): void {
    this.ground.skin = ground;
    this.bar.skin = bar;
  }

  fit(width: number, height: number, barY: number): void {
    this.visible = width > GROUND_WIDTH;
    // While hidden, the parts keep their last sizes; the next wide call sets them all anew.
    if (!this.visible) return;
    this.ground.size(width, height + BELOW);
    this.bar.pos(0, barY + GROUND_Y);
    this.bar.size(width, BAR_HEIGHT - 12);
    // Otherwise each resize would lay one more translucent rectangle on the last.
    this.shade.graphics.clear();
    this.shade.graphics.drawRect(0, 0, width, height, SHADE);
  }
}
