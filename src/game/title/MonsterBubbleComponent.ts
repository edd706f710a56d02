/*
 * Shows a random line from the monster's table over its head when the status becomes SHOW_STATUS,
 * for a time read from the blend table. talk opens and closes the bubble; while it is open, update
 * keeps it over the head and closes it once the server time has passed endTime. Background and
 * text are made when first needed, taken off the HUD between lines and destroyed with the
 * component.
 */
import { GlobalData } from "../../base/GlobalData";
import { HTMLDivElement } from "../../engine/html/HTMLDivElement";
import { Image } from "../../engine/ui/Image";
import { BlendCfg } from "../../modules/config/BlendCfg";
import { MonsterResCfg } from "../../modules/config/MonsterResCfg";
import { RoleComponent } from "../entity/RoleComponent";
import { SHOW_STATUS } from "../roles/status";
import { headOf } from "./headOf";
import { HUD } from "./TitleBlock";

const SHOWN_MS = 303;
const WIDTH = 288;
const EDGE = 12;

/** What a boss says when it appears. */
export class MonsterBubbleComponent extends RoleComponent {
  private background: Image | null = null;
  private text: HTMLDivElement | null = null;
  private showTime = 0;
  private endTime = 0;
  private isOpen = false;

  override setup(): void {
    // Without the parameter the time is 0, and the bubble closes as soon as the server time moves
    // on.
    this.showTime = BlendCfg.instance.getIntParam(SHOWN_MS)?.[0] ?? 0;
    this.addAutoListener(this.owner, "visible", this, this.visible);
    // Not added through addAutoListener, so teardown has to take it off by hand.
    this.property.on("status", this, this.updateStatus);
    // The status may have been set before the listener was there, and that change would go
    // unheard.
    this.updateStatus(this.getProp("status") ?? 0);
  }

  override teardown(): void {
    this.property.off("status", this, this.updateStatus);
    this.talk(false);
  }

  override destory(): void {
    this.background?.destroy();
    this.text?.destroy();
  }

  override update(): void {
    if (!this.isOpen) return;
    if (GlobalData.serverTime > this.endTime) {
      this.talk(false);
      return;
    }
    const avatar = this.getProp("avatar");
    if (!avatar || !this.background) return;
    const head = headOf(avatar);
    const x = head.x - WIDTH / 2;
    const y = head.y - this.background.height;
    this.background.pos(x, y);
    this.text?.pos(x + EDGE, y + EDGE);
  }

  talk(open: boolean): void {
    const line = open ? this.getTalkStr() : "";
    // A monster without lines ends up here just as a call to close does, so no empty bubble
    // appears.
    this.isOpen = line !== "";
    if (!this.isOpen) {
      this.background?.removeSelf();
      this.text?.removeSelf();
      return;
    }
    this.background ??= makeBackground();
    this.text ??= makeText();
    this.text.innerHTML = line;
    // The height can be read only after the line is in. The background follows it: a text 60 high
    // gives 84.
    this.text.height = this.text.contextHeight;
    this.background.height = this.text.height + EDGE * 2;
    this.endTime = GlobalData.serverTime + this.showTime;
    // Both in one layer: the text lies on its ground.
    this.center.world.publish("addToHUD", this.background, HUD.top);
    this.center.world.publish("addToHUD", this.text, HUD.top);
    // Puts both nodes over the head at once instead of leaving them at their old place until the
    // next update.
    this.update();
  }

  /** One of the monster's lines, each as likely as the others. */
  getTalkStr(): string {
    const lines = MonsterResCfg.instance.getCfgById(this.getOcc())?.lines ?? [];
    // With no lines the index is 0 and finds nothing, which becomes the empty text.
    return lines[Math.floor(Math.random() * lines.length)] ?? "";
  }

  visible(value: boolean): void {
    for (const node of [this.background, this.text]) if (node) node.visible = value;
  }

  private updateStatus(status: number): void {
    if (status === SHOW_STATUS) this.talk(true);
  }
}

function makeBackground(): Image {
  const image = new Image();
  image.skin = "common_sg/mask_dz_shuxing.png";
  image.sizeGrid = "20,20,20,20";
  image.width = WIDTH;
  image.mouseEnabled = false;
  return image;
}

function makeText(): HTMLDivElement {
  const text = new HTMLDivElement();
  text.style.fontSize = 24;
  text.color = "#eaf8ff";
  text.width = WIDTH - EDGE * 2;
  text.mouseEnabled = false;
  return text;
}
