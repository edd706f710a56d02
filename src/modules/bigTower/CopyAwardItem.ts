import { creatEff } from "../common/creatEff";
import { BaseItem } from "../item/BaseItem";

const LAST_PICTURE = 11;

/** A reward on the way up: it shines when it can be taken. */
export class CopyAwardItem extends BaseItem {
  private readonly shine = creatEff(null, "availability", LAST_PICTURE);

  protected override initialize(): void {
    super.initialize();
    this.needTip = this.nameVisible = false;
    this.shine.pos(-40, -40).mouseEnabled = false;
    this.addChild(this.shine);
    this.isReady = false;
  }

  set isReady(on: boolean) {
    this.shine.visible = on;
    if (on) this.shine.play();
    else this.shine.stop();
  }
}
