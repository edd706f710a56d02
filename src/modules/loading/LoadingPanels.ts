/*
 * Draws the full-screen sheets shown during a wait. The base class covers the view and centres a
 * spinner, and the two subclasses choose the effect and the colour; the white one adds a plate
 * with a message. Being put on display starts the spinner and the listening for size changes, and
 * being removed ends both, so a hidden panel costs no redraws.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { Text } from "../../engine/text/Text";
import { Component } from "../../engine/ui/Component";
import { Image } from "../../engine/ui/Image";
import { CustomClip } from "../common/CustomClip";

/** A sheet over the whole view that takes all taps, with a spinner in its middle. */
class LoadingPanel extends Component {
  protected readonly spinner: CustomClip;

  constructor(
    effect: string,
    private readonly colour: string,
  ) {
    super();
    this.mouseEnabled = true;
    this.spinner = CustomClip.createClip(effect, this, false);
    this.spinner.scale(2);
    // The anchor in the middle lets resize place the spinner by its centre: in a view of 720 by
    // 1280 it goes to 360, 640.
    this.spinner.anchorX = this.spinner.anchorY = 0.5;
    this.on("display", this, this.shown);
    this.on("undisplay", this, this.hidden);
  }

  protected resize(): void {
    const { viewWidth, viewHeight } = CommonConfig;
    this.size(viewWidth, viewHeight);
    // Without clearing, each resize would lay another half-transparent sheet over the last and
    // darken the screen further.
    this.graphics.clear();
    this.graphics.drawRect(0, 0, viewWidth, viewHeight, this.colour);
    this.spinner.pos(viewWidth / 2, viewHeight / 2);
  }

  private shown(): void {
    GlobalData.dispatcher.on("RESIZE_UI", this, this.resize);
    // The view may have changed while the panel was hidden and not listening.
    this.resize();
    this.spinner.play();
  }

  private hidden(): void {
    GlobalData.dispatcher.off("RESIZE_UI", this, this.resize);
    this.spinner.stop();
  }
}

/** Shows that something is being fetched, without darkening the screen. */
export class LoadingBlackPanel extends LoadingPanel {
  constructor() {
    // The alpha of 0 makes the sheet invisible, yet it still has the full size and takes taps.
    super("loadingBlack", "rgba(255,0,0,0)");
  }
}

/** Darkens the screen and may say what the player waits for. */
export class LoadingWhitePanel extends LoadingPanel {
  private readonly plate = new Image();
  private readonly label = new Text();

  constructor() {
    super("loadingWhite", "rgba(0,0,0,0.4)");
    this.plate.skin = "common/img_tongling_heidi1.png";
    this.plate.sizeGrid = "10,60,10,60";
    this.plate.size(420, 48);
    this.plate.centerX = 0;
    this.plate.centerY = 100;
    this.label.fontSize = 20;
    this.label.color = "#ffffff";
    this.label.align = "center";
    this.label.valign = "middle";
    this.label.size(420, 48);
    this.plate.addChild(this.label);
    this.addChild(this.plate);
  }

  showInfo(info: string): boolean {
    this.label.text = info;
    // An empty text hides the plate too, so no empty bar is left. The result tells whether a
    // message is visible.
    this.plate.visible = info !== "";
    return this.plate.visible;
  }

  /** Whether the screen below is kept from taps. */
  setModel(value: boolean): void {
    this.mouseEnabled = value;
  }
}
