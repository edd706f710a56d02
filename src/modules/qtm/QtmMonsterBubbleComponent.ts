/*
 * Shows a line of text above a unit's head for a configured time. The "showBubble" event leads to
 * talk, which fills the bubble, puts it on the HUD and sets the time to hide it; update then keeps
 * it over the head and closes it when that time has passed. The image is built on first need, only
 * detached when closed, and destroyed with the component.
 */
import { GlobalData } from "../../base/GlobalData";
import { Label } from "../../engine/text/Label";
import { Image } from "../../engine/ui/Image";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { headOf } from "../../game/title/headOf";
import { HUD } from "../../game/title/TitleBlock";
import { BlendCfg } from "../config/BlendCfg";

const SHOWN_MS = 303;
const [WIDTH, HEIGHT, TEXT] = [150, 84, 120];
const ABOVE_PLATE = 46;

/** What a unit says when it is asked to. */
export class QtmMonsterBubbleComponent extends RoleComponent {
  private bubble: Image | null = null;
  private readonly label = new Label();
  private isOpen = false;
  private hideTime = 0;

  override setup(): void {
    this.addAutoListener(this.owner, "showBubble", this, this.showBubble);
    this.addAutoListener(this.owner, "visible", this, this.visible);
  }

  override teardown(): void {
    this.talk(false);
  }

  override destory(): void {
    this.bubble?.destroy();
    this.bubble = null;
  }

  showBubble(text: string): void {
    this.talk(true, text);
  }

  talk(toOpen: boolean, word = ""): void {
    // An empty text closes the bubble just as a false flag does.
    this.isOpen = toOpen && word !== "";
    if (!this.isOpen) {
      this.bubble?.removeSelf();
      return;
    }
    this.bubble ??= this.makeBubble();
    this.label.text = word;
    // The setting holds the duration; 3000 hides the bubble once server time is more than 3000
    // past this moment. Speaking again starts the time anew.
    this.hideTime = GlobalData.serverTime + (BlendCfg.instance.getIntParam(SHOWN_MS)?.[0] ?? 0);
    this.center.world.publish("addToHUD", this.bubble, HUD.top);
    // Placing it at once keeps it from appearing at its old position.
    this.update();
  }

  visible(value: boolean): void {
    if (this.bubble) this.bubble.visible = value;
  }

  override update(): void {
    const avatar = this.getProp("avatar");
    if (!this.isOpen || !avatar || !this.bubble) return;
    if (GlobalData.serverTime > this.hideTime) {
      this.talk(false);
      return;
    }
    const { x, y } = headOf(avatar);
    // The bubble's height of 84 and another 46 lift it clear of the number plate.
    this.bubble.pos(x, y - HEIGHT - ABOVE_PLATE);
  }

  private makeBubble(): Image {
    const image = new Image();
    image.skin = "qingtongmen/talk_qtm_qipao.png";
    image.size(WIDTH, HEIGHT);
    image.mouseEnabled = false;
    const { label } = this;
    label.font = "SimHei";
    label.fontSize = 24;
    label.color = "#000000";
    label.align = "center";
    label.valign = "middle";
    label.size(TEXT, HEIGHT - 14);
    label.x = (WIDTH - TEXT) / 2;
    image.addChild(label);
    return image;
  }
}
