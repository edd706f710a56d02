/*
 * Runs queued broadcasts from right to left through a clipped bar. Adding one starts the run only
 * if the bar is idle; each text that has left calls run for the next, and an empty queue takes the
 * bar off its parent. Links tapped in the text go to chatFacts.
 */
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { HTMLDivElement } from "../../engine/html/HTMLDivElement";
import { Tween } from "../../engine/time/Tween";
import { Component } from "../../engine/ui/Component";
import { Image } from "../../engine/ui/Image";
import { chatFacts } from "../chat/facts";

const WIDTH = 504;
const HEIGHT = 49;
const MS_PER_PIXEL = 2000 / 151;

/** The bar at the top of the screen through which the server's broadcasts run, one after the other. */
export class ServerBroadcastPanel extends Component {
  private readonly text = new HTMLDivElement();
  private readonly waiting: string[] = [];
  private isRunning = false;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.anchorX = this.anchorY = 0.5;
    this.centerX = 0.5;
    this.top = 134 + DeviceInfoManager.getTopSafeValue();
    this.mouseThrough = this.text.mouseThrough = true;
    this.text.on("linkTap", null, (target: string) => chatFacts.followLink(target));
    this.zOrder = 5;
    const ground = new Image();
    ground.skin = "left_top/img_zjm_paomadeng.png";
    ground.size(WIDTH, HEIGHT);
    const { style } = this.text;
    style.wordWrap = false;
    style.fontSize = 24;
    style.color = "#FFFFFF";
    this.text.pos(46, 12).height = 24;
    this.addChildren(ground, this.text);
    // Clips the text to the bar, so that it is hidden while it waits at the right edge and after
    // it has passed the left one.
    this.scrollRect = { x: 0, y: 0, width: WIDTH, height: HEIGHT };
  }

  addBroadcast(html: string): void {
    this.waiting.push(html);
    if (!this.isRunning) this.run();
  }

  setTxt(html: string): void {
    this.text.innerHTML = html;
  }

  private run(): void {
    const html = this.waiting.shift();
    this.isRunning = html !== undefined;
    if (html === undefined) {
      this.removeSelf();
      return;
    }
    this.setTxt(html);
    // The width can only be read once the new text is set.
    const width = this.text.contextWidth;
    this.text.x = WIDTH;
    // The time grows with the text's own width, not with the whole way of 504 + width: 151 pixels
    // take 2000 ms, 302 take 4000 ms.
    new Tween(this.text)
      .to({ x: -width }, width * MS_PER_PIXEL)
      .onComplete(() => this.run())
      .start();
  }
}
